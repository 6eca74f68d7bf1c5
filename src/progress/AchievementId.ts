/** Stored in the user's progress: an id never changes. */
export enum AchievementId {
  WorkingOut = 'working-out',
  ForgingAPlan = 'forging-a-plan',
  StickingToThePlan = 'sticking-to-the-plan',
  PersevereWhenOthersGiveUp = 'persevere-when-others-give-up',
  PracticeMakesPerfect = 'practice-makes-perfect',
  TooEasy = 'too-easy',
  ClimbingTheMountain = 'climbing-the-mountain',
  JackOfAllTrades = 'jack-of-all-trades',
  BuiltDifferent = 'built-different',
}
