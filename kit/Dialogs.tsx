import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../src/dependencies/useDependencies';
import { SupportedLanguage } from '../src/edition/languages';
import { DialogState } from '../src/model/DialogState';
import { Assets } from '../src/resources/Assets';
import { ButtonOutlined } from '../src/ui/ButtonOutlined';
import { ConfirmationDialog } from '../src/ui/ConfirmationDialog';
import { Dialog } from '../src/ui/Dialog';
import { VideoDialog } from '../src/ui/media/VideoDialog';
import { Padding } from '../src/ui/Padding';
import { Exhibit } from './Exhibit';
import { Inputs } from './Inputs';

export const Dialogs = () => {
  const { environmentService } = useDependencies();
  const [states] = useState(() => ({
    question: new DialogState(),
    page: new DialogState(),
    guide: new DialogState(),
    intro: new DialogState(),
  }));
  const intro = Assets.video(environmentService.buildFlavor, SupportedLanguage.en_GB).intro as number;
  return (
    <Exhibit title="Dialogs">
      <View style={styles.row}>
        <ButtonOutlined label="Question" onPress={states.question.open} />
        <ButtonOutlined label="Full screen" onPress={states.page.open} />
        <ButtonOutlined label="Guide" onPress={states.guide.open} />
        <ButtonOutlined label="Intro" onPress={states.intro.open} />
      </View>
      <ConfirmationDialog
        state={states.question}
        title="Delete workout?"
        warning="The workout and its completions are gone for good."
        icon="delete"
        label="Delete"
        onConfirm={states.question.close}
      />
      <Dialog state={states.page} title="settings" fullscreen>
        <Padding style={styles.page}>
          <Inputs />
        </Padding>
      </Dialog>
      <VideoDialog state={states.guide} url="film" canSkip />
      <VideoDialog state={states.intro} source={intro} fullscreen canSkip onEnd={states.intro.close} />
    </Exhibit>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  page: { flexGrow: 1 },
});
