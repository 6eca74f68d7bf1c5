import type { SurveyAnswers } from './answers';

const pains = ['arm_pain', 'foot_pain', 'hip_pain', 'knee_pain', 'lower_back_problems', 'shoulder_pain'] as const;

/** Where it hurts, by the questions that ask so. */
export const listPains = (survey: SurveyAnswers): string[] => pains.filter(question => survey.answer(question));
