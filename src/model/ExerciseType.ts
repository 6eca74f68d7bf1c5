export enum ExerciseType {
  STRETCH = 'stretch',
  TRIGGER = 'trigger',
  STRENGTH = 'strength',
  SKILL = 'skill',
  STRETCH_AND_STRENGTH = 'stretch_and_strength',
  SKILL_AND_STRENGTH = 'skill_and_strength',
  SKILL_TENNIS = 'skill_tennis',
  SKILL_KARATE = 'skill_karate',
  KATA = 'kata',
  SKILL_TRICKING = 'skill_tricking',
  SKILL_GYMNASTICS = 'skill_gymnastics',
  SKILL_MMA = 'skill_mma',
}
