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
  /** Always, if not given. A question that isn't asked takes no page. */
  readonly isAsked?: (survey: SurveyAnswers, edition: Edition) => boolean;
  /** Always, if not given. Until then the question stands greyed on its page and needs no answer. */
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

  /** As the rules of the training plan read it: a choice is its id. */
  get answer() {
    const { value } = this.input;
    if (Array.isArray(value)) return value.map(({ id }: Selectable) => id);
    return typeof value === 'object' ? (value as Selectable).id : value;
  }

  /** What the cycles compare; nothing while a scale has no answer. */
  get score() {
    const { answer } = this;
    if (Array.isArray(answer)) return answer.length;
    return answer === undefined && this.input instanceof RangeInput ? undefined : Number(answer ?? 0);
  }
}
