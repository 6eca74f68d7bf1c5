import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { chosenByArrowKeys } from '../../ui/chosenByArrowKeys';
import { Headline } from '../../ui/Headline';
import { Label } from '../../ui/Label';
import { Paragraph } from '../../ui/Paragraph';
import { useTheme } from '../../ui/theme/useTheme';
import { ConfirmRow } from './ConfirmRow';
import type { PlanSubmission } from './PlanSubmission';
import { SelectableCard } from './SelectableCard';
import { SurveySubmitActionType } from './SurveySubmitActionType';

const choices = [
  { action: SurveySubmitActionType.START_NEXT_CYCLE, title: 'start_new_cycle' },
  { action: SurveySubmitActionType.ADJUST_CURRENT_CYCLE, title: 'adjust_current_plan' },
] as const;

/** A new cycle, or the current one with another plan. */
export const CycleChoice = observer(({ submission }: { submission: PlanSubmission }) => {
  const { surveyStore } = useDependencies();
  const { colors } = useTheme();
  return (
    <>
      <View
        {...chosenByArrowKeys}
        role="radiogroup"
        aria-label={Translations.application('create_training_plan')}
        style={styles.choices}
      >
        {choices.map(({ action, title }) => (
          <SelectableCard
            key={action}
            isSelected={submission.action === action}
            onPress={() => submission.selectAction(action)}
            style={styles.card}
          >
            <Headline small>{Translations.application(title)}</Headline>
            {submission.recommendedAction === action && (
              <Label style={{ color: colors.green }}>{Translations.application('recommended').toUpperCase()}</Label>
            )}
            <Paragraph>{Translations.application(`${title}_description`)}</Paragraph>
          </SelectableCard>
        ))}
      </View>
      <ConfirmRow
        label={Translations.application('confirm')}
        disabled={!surveyStore.canSubmit}
        onConfirm={submission.confirmSelection}
      />
    </>
  );
});

const styles = StyleSheet.create({
  choices: { gap: 12 },
  card: { padding: 14, gap: 4 },
});
