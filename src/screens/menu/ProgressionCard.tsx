import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Text } from '../../ui/Text';
import { TitledCard } from '../../ui/TitledCard';
import { useTheme } from '../../ui/theme/useTheme';

/** What the user has done so far, in three numbers. */
export const ProgressionCard = observer(() => {
  const { progressionStore } = useDependencies();
  const { achievementProgress, achievementsDialog, hoursExercised, workoutsCompleted } = progressionStore;
  return (
    <TitledCard
      labelTitle={Translations.application('progress')}
      labelAction={Translations.application('achievements')}
      onPress={achievementsDialog.open}
    >
      <View style={styles.row}>
        <Total value={`${achievementProgress}%`} unit="ACHIEVEMENTS" />
        <Total value={String(workoutsCompleted)} unit="WORKOUTS" />
        <Total value={formatHours(hoursExercised)} unit="HOURS TRAINED" />
      </View>
    </TitledCard>
  );
});

const Total = ({ value, unit }: { value: string; unit: string }) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  return (
    <View style={styles.total}>
      <Text style={{ fontSize: environmentService.getAdjustedFontSize(28) }}>{value}</Text>
      <Text style={[styles.unit, { fontSize: environmentService.getAdjustedFontSize(10), color: text.tertiary }]}>
        {unit}
      </Text>
    </View>
  );
};

/** Rounded down, as the achievement for them counts: 15 hours and 58 minutes are not 16 here and 15 there. */
const formatHours = (hours: number) => (Math.floor(hours * 10) / 10).toFixed(1);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { alignItems: 'center', flexShrink: 1 },
  unit: { textAlign: 'center' },
});
