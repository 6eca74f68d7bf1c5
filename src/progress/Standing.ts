import type { Workout, WorkoutType } from '../model/Workout';

/** Where the user stands: all that ranks and achievements ask for. */
export interface Standing {
  readonly currentLevel: number;
  readonly currentRank: { readonly priority: number };
  readonly achievements: readonly { readonly id: string; readonly completedSteps: number }[];
  readonly hoursExercised: number;
  readonly repetitionsPerformed: number;
  readonly workoutsCompleted: number;
  readonly plansCompleted: number;
  readonly workoutListStore: { getIncluded(type: WorkoutType): readonly Workout[] };
}
