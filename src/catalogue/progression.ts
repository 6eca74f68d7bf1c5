import type { BodyRegion } from '../model/BodyRegion';
import type { ExerciseClass } from '../model/Exercise';
import type { ExerciseType } from '../model/ExerciseType';
import type { ProgressionEntry } from '../model/Progression';

/** The workouts that users build store the id: a progression that is renamed must be given its old one. */
export const progression = (
  name: string,
  type: ExerciseType | readonly ExerciseType[],
  bodyRegion: readonly BodyRegion[],
  exercises: readonly ExerciseClass[],
  id = `${name.toLowerCase().replaceAll(/[ -]/g, '_')}_progression`,
): ProgressionEntry => ({ id, name, exerciseType: [type].flat(), bodyRegion, exercises });
