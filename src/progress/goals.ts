import { WorkoutType } from '../model/Workout';
import type { AchievementId } from './AchievementId';
import type { Standing } from './Standing';

/** How far the user is, and how far they have to get. */
export type Goal = (standing: Standing) => { count: number; target: number };

export const level =
  (target: number): Goal =>
  ({ currentLevel }) => ({ count: currentLevel, target });

/** By its priority. */
export const rank =
  (target: number): Goal =>
  ({ currentRank }) => ({ count: currentRank.priority, target });

export const stepsOf =
  (id: AchievementId, target: number): Goal =>
  ({ achievements }) => ({ count: achievements.find(one => one.id === id)?.completedSteps ?? 0, target });

export const workouts =
  (target: number): Goal =>
  ({ workoutsCompleted }) => ({ count: workoutsCompleted, target });

export const plans =
  (target: number): Goal =>
  ({ plansCompleted }) => ({ count: plansCompleted, target });

export const hours =
  (target: number): Goal =>
  ({ hoursExercised }) => ({ count: hoursExercised, target });

export const repetitions =
  (target: number): Goal =>
  ({ repetitionsPerformed }) => ({ count: repetitionsPerformed, target });

export const everyBuiltInWorkout: Goal = ({ workoutListStore }) => {
  const all = workoutListStore.getIncluded(WorkoutType.COMMON);
  return { count: all.filter(({ completions }) => completions.length > 0).length, target: all.length };
};
