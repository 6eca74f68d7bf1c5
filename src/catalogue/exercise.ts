import { Exercise, type ExerciseClass, type ExerciseKind, type Prescription } from '../model/Exercise';
import { ExerciseIndex } from '../model/ExerciseIndex';

type Traits = Omit<ExerciseKind, 'id' | 'easier' | 'harder' | 'handOn'>;

/**
 * The class of one exercise. Take it as it is, or extend it with the rules by which it enters a training plan.
 * In a planned day it has the place that bears its id, if `plan` doesn't name another.
 */
export function exercise(id: string, { plan, ...traits }: Traits = {}): ExerciseClass {
  const index = ExerciseIndex[id as keyof typeof ExerciseIndex];
  const kind: ExerciseKind = { id, ...traits, plan: plan && { index, ...plan } };

  return class extends Exercise {
    static readonly kind = kind;

    constructor(prescription?: Prescription) {
      super(kind, prescription);
    }
  };
}
