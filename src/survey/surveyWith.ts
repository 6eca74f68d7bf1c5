import { type Answers, type SurveyAnswers, SurveyType } from './answers';

/** A questionnaire with just these answers, which stay as they are. */
export const surveyWith = (answers: Partial<Answers>, type = SurveyType.BASIC): SurveyAnswers => ({
  type,
  isBasic: type === SurveyType.BASIC,
  isAdvanced: type === SurveyType.ADVANCED,
  answer: question => answers[question],
});
