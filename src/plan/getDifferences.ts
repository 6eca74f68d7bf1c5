import type { WorkoutOfPlan } from '../model/WorkoutOfPlan';

/** What a new plan changes on one day of its first week. Both lists hold ids of exercises. */
export interface PlanDifference {
  /** Counted from 1. */
  day: number;
  newExercises: string[];
  removedExercises: string[];
}

/** One entry for each day that either plan has. */
export function getDifferences(before: readonly WorkoutOfPlan[], after: readonly WorkoutOfPlan[]): PlanDifference[] {
  const firstWeek = [...before, ...after].filter(({ week }) => week === 1);
  const days = Math.max(0, ...firstWeek.map(({ day = 0 }) => day));
  return Array.from({ length: days }, (_, index) => {
    const day = index + 1;
    const earlier = getExerciseIds(before, day);
    const later = getExerciseIds(after, day);
    return {
      day,
      newExercises: later.filter(id => !earlier.includes(id)),
      removedExercises: earlier.filter(id => !later.includes(id)),
    };
  });
}

const getExerciseIds = (plan: readonly WorkoutOfPlan[], day: number) =>
  plan.find(workout => workout.week === 1 && workout.day === day)?.uniqueExercises.map(({ id }) => id) ?? [];
