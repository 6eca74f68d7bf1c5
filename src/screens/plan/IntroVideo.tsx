import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Assets } from '../../resources/Assets';
import { VideoDialog } from '../../ui/media/VideoDialog';

/** Opens the martial-arts edition at each start, until the user has seen it to its end. */
export const IntroVideo = observer(() => {
  const { environmentService, settingsStore } = useDependencies();
  const { buildFlavor, isFlavorVarno } = environmentService;
  const { introVideoDialog, introWatched, selectedLanguage, toggleIntroWatched } = settingsStore;
  if (!isFlavorVarno || introWatched) return null;
  const finish = () => {
    introVideoDialog.close();
    toggleIntroWatched();
  };
  return (
    <VideoDialog
      fullscreen
      state={introVideoDialog}
      label={Configuration.metadata(buildFlavor).name}
      source={Assets.video(buildFlavor, selectedLanguage.id).intro}
      onEnd={finish}
    />
  );
});
