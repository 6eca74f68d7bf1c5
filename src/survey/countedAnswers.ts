import type { Answers } from './answers';
import { questionPages } from './questions';
import type { SurveyRecord } from './SurveyRecord';
import { surveyWith } from './surveyWith';

/** What is stored of a questionnaire, without the answers that others have made needless. */
export function countedAnswers({ questions }: SurveyRecord) {
  const stored: Partial<Answers> = Object.fromEntries(questions.map(({ id, value }) => [id, value]));
  const survey = surveyWith(stored);
  return questions.filter(({ id }) => conditions.get(id)?.(survey) !== false);
}

const conditions = new Map(
  questionPages.flatMap(page => Object.entries(page)).map(([key, { id = key, isEnabled }]) => [id, isEnabled]),
);
