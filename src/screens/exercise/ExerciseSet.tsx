import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../app/useDependencies';
import type { WorkoutSet } from '../../model/WorkoutSet';
import { Translations } from '../../services/Translations';
import { Text } from '../../ui/Text';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';
import { ExerciseCard } from './ExerciseCard';

interface Props {
  set: WorkoutSet;
}

const corner = 6;

export const ExerciseSet = observer(({ set }: Props) => {
  const { environmentService, navigationStore } = useDependencies();
  const { colors, text } = useTheme();
  const { exercises } = set;
  const fontSize = environmentService.getAdjustedFontSize(14);
  const maxHeight = environmentService.isTablet ? 140 : 100;
  return (
    <View style={{ marginBottom: environmentService.getAdjustedSpacings(24) }}>
      <View style={styles.header}>
        <Text style={{ fontSize, color: text.secondary }}>{Translations.application(set.label)}</Text>
        <Text style={{ fontSize, color: colors.brand }}>{getRounds(set)}</Text>
      </View>
      {exercises.map((exercise, index) => {
        const top = index === 0 ? corner : 0;
        const bottom = index === exercises.length - 1 ? corner : 0;
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may stand twice.
            key={`${exercise.id}${index}`}
            hasWords
            onPress={() => navigationStore.selectExerciseAndNavigate(exercise, set)}
            style={index > 0 && styles.next}
          >
            <ExerciseCard
              exercise={exercise}
              workoutSet={set}
              style={{
                maxHeight,
                borderTopLeftRadius: top,
                borderTopRightRadius: top,
                borderBottomLeftRadius: bottom,
                borderBottomRightRadius: bottom,
              }}
            />
          </Touchable>
        );
      })}
    </View>
  );
});

function getRounds({ cleanSet, rounds }: WorkoutSet) {
  if (!cleanSet) return Translations.application('mixed_set');
  return `${rounds} ${Translations.application(rounds > 1 ? 'rounds' : 'round')}`;
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  next: { marginTop: 8 },
});
