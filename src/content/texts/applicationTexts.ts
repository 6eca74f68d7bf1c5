import { equipment } from './application/equipment';
import { exerciseDetails } from './application/exerciseDetails';
import { guides } from './application/guides';
import { katas } from './application/katas';
import { mainInterface } from './application/mainInterface';
import { progress } from './application/progress';
import { questionnaire } from './application/questionnaire';
import { ranksAndAchievements } from './application/ranksAndAchievements';
import { trainingPlan } from './application/trainingPlan';
import { trainingSession } from './application/trainingSession';
import { workoutBuilder } from './application/workoutBuilder';
import { workoutLists } from './application/workoutLists';
import type { LocalizedText } from './LocalizedText';

/** A text that stands in two parts is the later one's. */
const texts = {
  ...mainInterface,
  ...exerciseDetails,
  ...trainingPlan,
  ...questionnaire,
  ...trainingSession,
  ...progress,
  ...workoutBuilder,
  ...katas,
  ...equipment,
  ...ranksAndAchievements,
  ...guides,
  ...workoutLists,
};

export type ApplicationTextKey = keyof typeof texts;

/** The texts of the interface. A key written out in code is checked; one made from data may lack its text. */
export const ApplicationTexts: Record<ApplicationTextKey, LocalizedText> & Partial<Record<string, LocalizedText>> =
  texts;
