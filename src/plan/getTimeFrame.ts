import { type SurveyAnswers, TrainingDurationAdvancedAnswer, TrainingDurationBasicAnswer } from '../survey/answers';

interface TimeFrame {
  /** How long a training day may take, in seconds. Only what warms up for its last exercise may go beyond. */
  budget: number;
  /** Among how many days the exercises are dealt out: long days repeat sooner. */
  dealtDays: 2 | 4;
}

export function getTimeFrame(survey: SurveyAnswers): TimeFrame {
  if (survey.isBasic) {
    switch (survey.answer('training_duration_basic')) {
      case TrainingDurationBasicAnswer.THIRTY_MINUTES:
        return { budget: 1980, dealtDays: 4 };
      case TrainingDurationBasicAnswer.SIXTY_MINUTES:
        return { budget: 3600, dealtDays: 2 };
    }
  } else if (survey.answer('training_duration_advanced') === TrainingDurationAdvancedAnswer.NINETY_MINUTES) {
    return { budget: 5400, dealtDays: 2 };
  }
  return { budget: 3600, dealtDays: 4 };
}
