import { Achievement } from './Achievement';
import { AchievementId } from './AchievementId';
import { everyBuiltInWorkout, type Goal, hours, level, plans, repetitions, workouts } from './goals';

/** Nothing to count: the progression store completes the step when it happens. */
const event: Goal = () => ({ count: 0, target: 1 });

/** In the order in which they are shown and stored. */
export const createAchievements = () => [
  new Achievement(AchievementId.WorkingOut, workouts(10), workouts(50), workouts(100)),
  // A new cycle, an adjusted plan, a finished workout of the plan.
  new Achievement(AchievementId.ForgingAPlan, event, event, event),
  new Achievement(AchievementId.StickingToThePlan, plans(1), plans(3), plans(6)),
  new Achievement(AchievementId.PersevereWhenOthersGiveUp, hours(10), hours(25), hours(50)),
  new Achievement(AchievementId.PracticeMakesPerfect, repetitions(1000), repetitions(2500), repetitions(10_000)),
  // A workout with one exercise made harder, with each, with the hardest variation of each.
  new Achievement(AchievementId.TooEasy, event, event, event),
  new Achievement(AchievementId.ClimbingTheMountain, level(10), level(50), level(100)),
  new Achievement(AchievementId.JackOfAllTrades, everyBuiltInWorkout),
  new Achievement(AchievementId.BuiltDifferent, workouts(200)),
];
