import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { Padding } from '../../ui/Padding';
import { Paragraph } from '../../ui/Paragraph';

/** Where the questionnaire ends. */
export const Submission = observer(() => {
  const { environmentService, surveyStore } = useDependencies();
  const { canSubmit, hasNextPage, submissionDialog, survey } = surveyStore;
  if (hasNextPage) return null;
  // While a plan is being made, its dialog has the word.
  const isUnchanged = !canSubmit && !submissionDialog.isVisible && survey.isValid(environmentService);
  return (
    <Padding style={styles.submission}>
      {isUnchanged && <Paragraph>{Translations.application('nothing_changed')}</Paragraph>}
      <ButtonFilled
        label={Translations.application('create_training_plan')}
        disabled={!canSubmit}
        onPress={submissionDialog.open}
        width="100%"
      />
    </Padding>
  );
});

const styles = StyleSheet.create({
  submission: { paddingVertical: 12, gap: 12 },
});
