import type { ExerciseClass, ExerciseKind } from '../model/Exercise';

/** Makes neighbours of the exercises, easiest first. `handOn` is what a step gives the neighbour: the effort, if not said otherwise. */
export function ladder(exercises: readonly ExerciseClass[], handOn?: ExerciseKind['handOn']) {
  exercises.forEach(({ kind }, step) => {
    kind.easier = exercises[step - 1];
    kind.harder = exercises[step + 1];
    kind.handOn = handOn;
  });
  return exercises;
}

/** Keeps the side that a plan chose when the user makes the exercise easier or harder. */
export const withSide: ExerciseKind['handOn'] = ({ kind, rpe, laterality }) => ({
  rpe,
  laterality: kind.takesSide ? laterality : undefined,
});
