import type { Exercise } from '../src/model/Exercise';

/** Makes objects with the exercise's values and rules that no view can follow: the floor for what an exercise may cost. */
export function toPlainMaker(exercise: Exercise) {
  const { id, kind, laterality, duration, repetitions, rpe, planParameters, difficulty, rotation } = exercise;
  const values = { id, kind, laterality, duration, repetitions, rpe, difficulty, rotation };
  const rules = {
    shouldBeIncluded: exercise.shouldBeIncluded,
    shouldBeExcluded: exercise.shouldBeExcluded,
    adjustPlan(this: { planParameters: object }, changes: object) {
      Object.assign(this.planParameters, changes);
    },
  };
  return () => Object.assign(Object.create(rules), values, { planParameters: { ...planParameters } }) as Exercise;
}
