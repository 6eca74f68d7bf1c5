import { Translations } from '../services/Translations';
import type { FinishedWorkout } from './assessWorkout';

const WORKOUT_XP_REWARD = 250;
/** For every minute. */
const DURATION_XP_REWARD = 1;
const REPETITION_XP_REWARD = 1;
export const PLAN_XP_REWARD = 500;
/** For every step. */
export const ACHIEVEMENT_XP_REWARD = 1000;

/** What a finished workout earns, line by line. */
export function getWorkoutRewards({ minutes, repetitions }: FinishedWorkout) {
  const duration = Translations.application('progress_source_duration_exercised');
  const reps = Translations.application('progress_source_reps_performed');
  return [
    { label: Translations.application('progress_source_workout_completed'), xpReward: WORKOUT_XP_REWARD },
    { label: duration.replace('$minutes', String(minutes)), xpReward: minutes * DURATION_XP_REWARD },
    { label: reps.replace('$reps', String(repetitions)), xpReward: repetitions * REPETITION_XP_REWARD },
  ];
}
