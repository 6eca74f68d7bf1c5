import { type Workout, WorkoutType } from '../model/Workout';
import { WorkoutOfPlan } from '../model/WorkoutOfPlan';

/** What a finished workout counts for, as plain data: it can be stored and credited later, without the workout. */
export interface FinishedWorkout {
  /** By estimate. How long the user really took plays no part. */
  minutes: number;
  repetitions: number;
  isOfPlan: boolean;
  /** Steps of the achievement for making it harder, counted from 1. */
  tooEasySteps: number[];
}

export const assessWorkout = (workout: Workout): FinishedWorkout => ({
  minutes: Math.round(workout.estimatedDuration / 60),
  repetitions: workout.repetitions,
  isOfPlan: workout instanceof WorkoutOfPlan,
  tooEasySteps: workout.type === WorkoutType.COMMON ? getTooEasySteps(workout) : [],
});

function getTooEasySteps({ sets }: Workout) {
  const exercises = sets.flatMap(set => set.exercises);
  const isOneHarder = exercises.some(({ difficulty }) => difficulty > 0);
  const isEachHarder = exercises.every(exercise => exercise.difficulty > 0 || !exercise.getHarderVariation());
  const isEachHardest = exercises.every(exercise => !exercise.canIncreaseDifficulty);
  return [isOneHarder, isEachHarder, isEachHardest].flatMap((isDone, index) => (isDone ? index + 1 : []));
}
