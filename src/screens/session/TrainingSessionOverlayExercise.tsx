import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Exercise } from '../../model/Exercise';
import { Translations } from '../../services/Translations';
import { Circle } from '../../ui/Circle';
import { Surface } from '../../ui/theme/Surface';
import { canRotate, rotate } from '../exercise/cameraAngles';
import { ExerciseDifficultySelector } from '../exercise/ExerciseDifficultySelector';
import { SessionActions } from './SessionActions';
import { SessionAmount } from './SessionAmount';
import { SessionBadge } from './SessionBadge';
import { SessionExerciseName } from './SessionExerciseName';
import { useSessionFrame } from './useSessionFrame';

/** What to do, how much of it, and the way on. Between the buttons the pages can be swiped. */
export const TrainingSessionOverlayExercise = observer(() => {
  const { currentStage, currentExercise } = useDependencies().trainingSessionStore;
  if (currentStage !== 'workout' || !currentExercise) return null;
  return (
    <Surface color="white">
      <CurrentExercise exercise={currentExercise} />
    </Surface>
  );
});

const CurrentExercise = ({ exercise }: { exercise: Exercise }) => {
  const { isUpright, scale, buttonScale, wordsHeight } = useSessionFrame();
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.layer,
        {
          paddingTop: Math.max(12 * scale, top),
          paddingBottom: Math.max(18 * scale, bottom),
          paddingLeft: Math.max(20 * scale, left),
          paddingRight: Math.max(20 * scale, right),
        },
      ]}
    >
      <TopRow exercise={exercise} />
      <View
        pointerEvents="box-none"
        style={isUpright ? [styles.uprightWords, { minHeight: wordsHeight - 18 * scale }] : styles.words}
      >
        <View pointerEvents="box-none" style={styles.exercise}>
          <SessionExerciseName exercise={exercise} />
          {/* The name stays in its place above, with or without it. */}
          <View pointerEvents="box-none" style={[styles.difficulty, { height: 34 * scale }]}>
            <ExerciseDifficultySelector exercise={exercise} ofTrainingSession scale={buttonScale} />
          </View>
        </View>
        <View pointerEvents="box-none" style={styles.progress}>
          <View pointerEvents="none" style={styles.amount}>
            <SessionBadge />
            <SessionAmount exercise={exercise} />
          </View>
          <SessionActions />
        </View>
      </View>
    </View>
  );
};

const TopRow = observer(({ exercise }: { exercise: Exercise }) => {
  const { navigationStore } = useDependencies();
  const { scale } = useSessionFrame();
  const variation = exercise.difficultyAdjustedVariation;
  const sizes = { size: 46 * scale, iconSize: 32 * scale };
  return (
    <View pointerEvents="box-none" style={styles.topRow}>
      <Circle
        {...sizes}
        label={Translations.application('close')}
        iconName="close"
        backgroundColor="transparent"
        onPress={navigationStore.navigateBack}
      />
      <Circle
        {...sizes}
        label={Translations.application('change_angle')}
        iconName="360"
        disabled={!canRotate(variation)}
        onPress={() => rotate(variation)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
  topRow: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 24 },
  uprightWords: { justifyContent: 'space-between' },
  exercise: { flexShrink: 1 },
  difficulty: { alignSelf: 'flex-start', justifyContent: 'flex-end' },
  amount: { alignItems: 'flex-end', gap: 8 },
  progress: { alignItems: 'flex-end', gap: 8 },
});
