/** The heading of a set. */
export enum WorkoutCategory {
  WARMUP = 'warmup',
  WORKOUT = 'workout',
  COOLDOWN = 'cooldown',
}
