import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { WorkoutSet } from '../../model/WorkoutSet';
import { Translations } from '../../services/Translations';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';
import { ExerciseCards } from './ExerciseCards';
import { getRounds } from './getRounds';

interface Props {
  set: WorkoutSet;
}

export const ExerciseSet = observer(({ set }: Props) => {
  const { environmentService, navigationStore } = useDependencies();
  const { colors, text } = useTheme();
  const fontSize = environmentService.getAdjustedFontSize(14);
  return (
    <View style={{ marginBottom: environmentService.getAdjustedSpacings(24) }}>
      <View style={styles.header}>
        <Text style={{ fontSize, color: text.secondary }}>{Translations.application(set.label)}</Text>
        <Text style={{ fontSize, color: colors.brand }}>{getRounds(set)}</Text>
      </View>
      <ExerciseCards set={set} onPress={exercise => navigationStore.selectExerciseAndNavigate(exercise, set)} />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
});
