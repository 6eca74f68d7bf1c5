import type { FinishedWorkout } from './assessWorkout';

const WORKOUT_XP_REWARD = 250;
/** For every minute. */
const DURATION_XP_REWARD = 1;
const REPETITION_XP_REWARD = 1;
export const PLAN_XP_REWARD = 500;
/** For every step. */
export const ACHIEVEMENT_XP_REWARD = 1000;

/** What a finished workout earns, and for what. */
export const getWorkoutRewards = ({ minutes, repetitions }: FinishedWorkout) => ({
  completion: WORKOUT_XP_REWARD,
  duration: minutes * DURATION_XP_REWARD,
  repetitions: repetitions * REPETITION_XP_REWARD,
});
