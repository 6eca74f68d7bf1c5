import type { DifficultyPreference, Workout } from '../model/Workout';

/** What the user did with a workout, as it is stored. */
export interface WorkoutEntry {
  workoutId: string;
  /** Times in milliseconds. */
  completions: number[];
  difficulties: DifficultyPreference[];
}

/** An exercise that stands twice in a set is listed once: both are made easier or harder together. */
export const toWorkoutEntry = ({ id, completions, sets }: Workout): WorkoutEntry => ({
  workoutId: id,
  completions: [...completions],
  difficulties: sets.flatMap(({ exercises }, setIndex) =>
    exercises
      .filter((exercise, index) => exercises.findIndex(({ id }) => id === exercise.id) === index)
      .map(exercise => ({ setIndex, exerciseId: exercise.id, difficulty: exercise.difficulty })),
  ),
});

/** Takes whatever is stored and leaves out what can't be read. Fails if that is all the difficulties. */
export function applyWorkoutEntry(workout: Workout, { completions, difficulties }: Partial<WorkoutEntry>) {
  workout.setCompletions(Array.isArray(completions) ? completions.filter(Number.isFinite) : []);
  if (!Array.isArray(difficulties)) throw new TypeError('Its difficulties are missing.');
  workout.applyDifficultyPreferences(difficulties.filter(preference => Number.isInteger(preference?.difficulty)));
}
