import { AchievementId } from './AchievementId';
import { level, rank, stepsOf } from './goals';
import { Rank } from './Rank';

const { BuiltDifferent, ForgingAPlan, JackOfAllTrades, PersevereWhenOthersGiveUp } = AchievementId;
const { PracticeMakesPerfect, StickingToThePlan, TooEasy, WorkingOut } = AchievementId;

/** The lowest first. Each but the first two asks for the one below it. */
export const createRanks = () => [
  new Rank('beginner', 1),
  new Rank('intermediate', 2, level(10), stepsOf(ForgingAPlan, 3)),
  new Rank('enthusiast', 3, rank(2), level(20), stepsOf(PracticeMakesPerfect, 1), stepsOf(TooEasy, 1)),
  new Rank('expert', 4, rank(3), level(30), stepsOf(StickingToThePlan, 2), stepsOf(WorkingOut, 2)),
  new Rank(
    'master',
    5,
    rank(4),
    level(40),
    stepsOf(PersevereWhenOthersGiveUp, 3),
    stepsOf(PracticeMakesPerfect, 2),
    stepsOf(JackOfAllTrades, 1),
  ),
  new Rank('grandmaster', 6, rank(5), level(50), stepsOf(BuiltDifferent, 1)),
];
