import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { VideoDialog } from '../../ui/media/VideoDialog';

/** Plays the guide that was asked for on this page. One that is still on its way when the page closes is dropped. */
export const GuideVideoDialog = observer(() => {
  const { guidesStore } = useDependencies();
  useEffect(() => guidesStore.closeVideoDialog, [guidesStore]);
  return <VideoDialog state={guidesStore.videoDialog} url={guidesStore.currentUrl} canSkip />;
});
