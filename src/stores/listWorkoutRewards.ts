import type { FinishedWorkout } from '../progress/assessWorkout';
import { getWorkoutRewards } from '../progress/rewards';
import { Translations } from '../services/Translations';
import type { ProgressionSource } from './NotificationStore';

/** What a finished workout earns, line by line, as the user reads it. */
export function listWorkoutRewards(workout: FinishedWorkout): ProgressionSource[] {
  const { completion, duration, repetitions } = getWorkoutRewards(workout);
  const exercised = Translations.application('progress_source_duration_exercised');
  const performed = Translations.application('progress_source_reps_performed');
  return [
    { label: Translations.application('progress_source_workout_completed'), xpReward: completion },
    { label: exercised.replace('$minutes', String(workout.minutes)), xpReward: duration },
    { label: performed.replace('$reps', String(workout.repetitions)), xpReward: repetitions },
  ];
}
