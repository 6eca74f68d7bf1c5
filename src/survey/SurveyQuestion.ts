import type { Edition } from '../edition/Edition';
import type { SurveyAnswers } from './answers';
import { type Input, RangeInput, type Selectable } from './inputs';

/** How a question stands in the questionnaire. */
export interface QuestionTraits {
  readonly input: () => Input;
  /** The key of its texts, films and stored answers, where it isn't the question's own key. */
  readonly id?: string;
  /** A test against time: its page shows the stopwatch. */
  readonly needsTimer?: boolean;
  /** In which types and editions, if not in all. */
  readonly isAsked?: (survey: SurveyAnswers, edition: Edition) => boolean;
  /**
   * After which answers to other questions, if it depends on any. Until then it stands greyed on its page, or has none
   * if it would be alone there; it needs no answer, and one that it had doesn't count.
   */
  readonly isEnabled?: (survey: SurveyAnswers) => boolean;
}

export class SurveyQuestion {
  readonly id: string;
  readonly input: Input;
  readonly needsTimer: boolean;

  constructor(
    key: string,
    private readonly traits: QuestionTraits,
  ) {
    this.id = traits.id ?? key;
    this.input = traits.input();
    this.needsTimer = traits.needsTimer ?? false;
  }

  shouldBeExcluded(survey: SurveyAnswers, edition: Edition) {
    return this.traits.isAsked?.(survey, edition) === false;
  }

  isDisabled(survey: SurveyAnswers) {
    return this.traits.isEnabled?.(survey) === false;
  }

  /** Of several choices, none is an answer too. */
  get isAnswered() {
    return this.input.value !== undefined;
  }

  get answer() {
    return toAnswer(this.input.value);
  }

  /** What counts before anything is answered. */
  get startAnswer() {
    return toAnswer(this.input.startValue);
  }

  /** What the cycles compare; nothing while a scale has no answer. */
  get score() {
    const { answer } = this;
    if (Array.isArray(answer)) return answer.length;
    return answer === undefined && this.input instanceof RangeInput ? undefined : Number(answer ?? 0);
  }
}

/** As the rules of the training plan read it: a choice is its id. */
function toAnswer(value: unknown) {
  if (Array.isArray(value)) return value.map(({ id }: Selectable) => id);
  return typeof value === 'object' ? (value as Selectable).id : value;
}
