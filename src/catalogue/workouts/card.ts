import type { Exercise } from '../../model/Exercise';
import { type WorkoutRecord, WorkoutType } from '../../model/Workout';
import { WorkoutCategory } from '../../model/WorkoutCategory';
import { WorkoutSet } from '../../model/WorkoutSet';

type BodyRegion =
  'full_body' | 'upper_body' | 'lower_body' | 'core' | 'lower_back_region' | 'arms_wrists' | 'ankle_region';

type Category = 'cardio' | 'conditioning' | 'cooldown' | 'mobility' | 'partner' | 'skill' | 'warmup';

export const card = (id: string, category: Category, bodyRegion: BodyRegion, sets: WorkoutSet[]): WorkoutRecord => ({
  id,
  category,
  bodyRegion,
  type: WorkoutType.COMMON,
  sets,
});

export const warmup = (rounds: number, exercises: Exercise[]) =>
  new WorkoutSet({ label: WorkoutCategory.WARMUP, rounds, exercises });

export const workout = (rounds: number, exercises: Exercise[]) =>
  new WorkoutSet({ label: WorkoutCategory.WORKOUT, rounds, exercises });
