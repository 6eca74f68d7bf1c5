import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { type Text as NativeText, StyleSheet, View } from 'react-native';
import { Files } from '../../content/media/Files';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import type { SurveyQuestion } from '../../survey/SurveyQuestion';
import { Headline } from '../../ui/Headline';
import { HelpButton } from '../../ui/HelpButton';
import { Inactive } from '../../ui/Inactive';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { useTheme } from '../../ui/theme/useTheme';
import { AnswerControl } from './AnswerControl';
import { chooseMedia } from './chooseMedia';
import { QuestionWords } from './QuestionWords';

interface Props {
  question: SurveyQuestion;
  headlineRef?: Ref<NativeText>;
}

export const Question = observer(({ question, headlineRef }: Props) => {
  const { surveyStore } = useDependencies();
  const { colors } = useTheme();
  const text = Translations.question(question.id);
  return (
    <Inactive when={question.isDisabled(surveyStore.survey)}>
      <View style={styles.title}>
        <Headline ref={headlineRef} style={{ color: colors.brand }}>
          {text.name}
        </Headline>
        <ExplanationIcon questionId={question.id} />
      </View>
      <QuestionWords question={text.question} />
      <Spacer spacing={Spacing.S20} />
      <AnswerControl questionId={question.id} input={question.input} />
      <Spacer spacing={Spacing.S20} />
    </Inactive>
  );
});

/** Opens the film in which the trainer explains the question. */
const ExplanationIcon = observer(({ questionId }: { questionId: string }) => {
  const { environmentService, settingsStore, surveyStore } = useDependencies();
  const media = Files.question(questionId);
  const { explanationUrl } = chooseMedia(media, environmentService, settingsStore.selectedLanguage.id);
  if (!explanationUrl) return null;

  const explain = () => {
    surveyStore.stopSoundOfCurrentPage();
    surveyStore.setCurrentExplanationUrl(explanationUrl);
    surveyStore.explanationsDialog.open();
  };
  return <HelpButton subject={Translations.question(questionId).name} size={18} onPress={explain} />;
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
