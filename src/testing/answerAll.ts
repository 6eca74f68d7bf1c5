import type { Edition } from '../edition/Edition';
import { RangeInput, SingleSelectionInput, YesNoInput } from '../survey/inputs';
import type { Survey } from '../survey/Survey';

/** Answers all that is asked and still open, as a healthy user of little strength would. */
export function answerAll(survey: Survey, edition: Edition) {
  for (const question of survey.pages(edition).flat()) {
    const { input } = question;
    if (question.isAnswered || question.isDisabled(survey)) continue;
    if (input instanceof YesNoInput) input.setValue(false);
    else if (input instanceof SingleSelectionInput) input.setValue(input.selectables[0]);
    else input.setValue(input instanceof RangeInput ? 3 : 8);
  }
}
