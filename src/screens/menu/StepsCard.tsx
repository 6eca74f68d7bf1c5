import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Step } from '../../progress/Step';
import type { StepList } from '../../progress/StepList';
import { Translations } from '../../services/Translations';
import { Card } from '../../ui/Card';
import { headingLevel } from '../../ui/headingLevel';
import { ProgressSteps } from '../../ui/notifications/ProgressSteps';
import { Paragraph } from '../../ui/Paragraph';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  goal: StepList<Step>;
  /** Takes the steps' place. */
  remark?: string;
}

/** A rank or an achievement, with all that it takes. */
export const StepsCard = observer(({ goal, remark }: Props) => {
  const { environmentService } = useDependencies();
  const { colors } = useTheme();
  const title = Translations.applicationByName(goal.title);
  const look = { fontSize: environmentService.getAdjustedFontSize(18), color: colors.brand };
  return (
    <>
      <Card style={styles.card}>
        <Text {...headingLevel(2)} style={[styles.title, look]}>
          {remark ? title : `${title} (${goal.completedSteps}/${goal.totalSteps})`}
        </Text>
        <Spacer spacing={Spacing.S16} />
        {remark ? <Paragraph>{remark}</Paragraph> : <ProgressSteps steps={goal.steps} />}
      </Card>
      <Spacer spacing={Spacing.S12} />
    </>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'column', padding: 15 },
  title: { fontFamily: 'Roboto-Medium' },
});
