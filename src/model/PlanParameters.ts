import type { ExerciseIndex } from './ExerciseIndex';

/** Importance when a plan fills a day: the lowest value comes first. */
export enum ExercisePriority {
  PAIN,
  HIGH,
  MEDIUM,
  PERFORMANCE_1,
  PERFORMANCE_2,
  OPTIONAL_1,
  OPTIONAL_2,
}

/** The band of test results that an exercise serves. */
export enum ExerciseDifficulty {
  HIGH,
  MEDIUM,
  LOW,
}

export type Equipment =
  | 'box'
  | 'dumbbells'
  | 'jump_rope'
  | 'mini_band'
  | 'piece_of_fabric'
  | 'stick'
  | 'thera_band'
  | 'trigger_ball'
  | 'trigger_roll'
  | 'trigger_roll_or_ball'
  | 'trx_or_rings'
  | 'weight';

/** How an exercise enters a training plan. */
export interface PlanParameters {
  /** Its place within a planned day. */
  index?: ExerciseIndex;
  priority?: ExercisePriority;
  difficulty?: ExerciseDifficulty;
  sets?: number;
  equipment?: readonly Equipment[];
  /** The ratio of the estimated one-repetition maximum to the body weight from which the heavy prescription applies. */
  highIntensityThreshold?: number;
  /** In kilograms. */
  additionalWeight?: number;
}
