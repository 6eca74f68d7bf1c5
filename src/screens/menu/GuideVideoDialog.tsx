import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { VideoDialog } from '../../ui/media/VideoDialog';

/** Plays the guide that was asked for on this page, and only here: it ends with the page. */
export const GuideVideoDialog = observer(() => {
  const { videoDialog, currentUrl } = useDependencies().guidesStore;
  useEffect(() => videoDialog.close, [videoDialog]);
  return <VideoDialog state={videoDialog} url={currentUrl} canSkip />;
});
