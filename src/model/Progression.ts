import type { BodyRegion } from './BodyRegion';
import type { Exercise, ExerciseClass } from './Exercise';
import type { ExerciseType } from './ExerciseType';

/** A progression as the catalogue lists it. */
export interface ProgressionEntry {
  /** Stored in the workouts that users build. */
  readonly id: string;
  readonly name: string;
  readonly exerciseType: readonly ExerciseType[];
  readonly bodyRegion: readonly BodyRegion[];
  /** Easiest first. */
  readonly exercises: readonly ExerciseClass[];
}

/** The exercises of one skill, easiest first, for a user to choose from. */
export class Progression {
  readonly id: string;
  readonly name: string;
  readonly exerciseType: readonly ExerciseType[];
  readonly bodyRegion: readonly BodyRegion[];
  private made?: Exercise[];

  constructor(private readonly entry: ProgressionEntry) {
    this.id = entry.id;
    this.name = entry.name;
    this.exerciseType = entry.exerciseType;
    this.bodyRegion = entry.bodyRegion;
  }

  get exerciseCount() {
    return this.entry.exercises.length;
  }

  /** Made when first read: most listed progressions are never opened. */
  get exercises(): readonly Exercise[] {
    this.made ??= this.entry.exercises.map((Each, position) =>
      Object.assign(new Each({ rpe: 8 }), { progressionId: this.id, exerciseProgressionNumber: position }),
    );
    return this.made;
  }
}
