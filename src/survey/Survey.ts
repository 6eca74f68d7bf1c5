import { autorun, makeAutoObservable } from 'mobx';
import type { Edition } from '../edition/Edition';
import { type Answers, type SurveyAnswers, SurveyType } from './answers';
import { MultiSelectionInput } from './inputs';
import { questionPages } from './questions';
import { SurveyQuestion } from './SurveyQuestion';
import type { SurveyRecord } from './SurveyRecord';
import { SurveyRestoreError } from './SurveyRestoreError';
import { surveyWith } from './surveyWith';

/** The questionnaire with the user's answers. */
export class Survey implements SurveyAnswers {
  type = SurveyType.BASIC;
  /** When the cycle was started that the answers belong to, in milliseconds. */
  submissionDate: number | null = null;
  readonly question: Readonly<Record<keyof Answers, SurveyQuestion>>;
  private readonly allPages: readonly (readonly SurveyQuestion[])[];

  constructor() {
    const pages = questionPages.map(page =>
      Object.entries(page).map(([key, traits]) => [key, new SurveyQuestion(key, traits)] as const),
    );
    this.question = Object.fromEntries(pages.flat()) as Record<keyof Answers, SurveyQuestion>;
    this.allPages = pages.map(page => page.map(([, question]) => question));
    makeAutoObservable<this, 'allPages'>(this, { question: false, allPages: false, answer: false, pages: false });
    this.questions.forEach(this.emptyWhileDisabled, this);
  }

  get isBasic() {
    return this.type === SurveyType.BASIC;
  }

  get isAdvanced() {
    return this.type === SurveyType.ADVANCED;
  }

  get wasSubmitted() {
    return this.submissionDate !== null;
  }

  get questions() {
    return this.allPages.flat();
  }

  /** What other answers have made needless stays stored, so that it returns with its question, but doesn't count. */
  answer<Question extends keyof Answers>(key: Question): Answers[Question] | undefined {
    const question = this.question[key];
    return (question.isDisabled(this) ? question.startAnswer : question.answer) as Answers[Question] | undefined;
  }

  /** The answers as they stand now. A plan reads some ten thousand: observable ones would slow it down. */
  get snapshot() {
    const keys = Object.keys(this.question) as (keyof Answers)[];
    return surveyWith(Object.fromEntries(keys.map(key => [key, this.answer(key)])), this.type);
  }

  /** The questions that this type and edition ask, page by page. */
  pages(edition: Edition) {
    return this.allPages
      .map(page => page.filter(question => !question.shouldBeExcluded(this, edition)))
      .filter(page => page.some(question => !question.isDisabled(this)));
  }

  /** Whether nothing is left to answer. */
  isValid(edition: Edition) {
    return this.pages(edition)
      .flat()
      .every(question => question.isAnswered || question.isDisabled(this));
  }

  get persistableSurveyData(): SurveyRecord {
    const questions = this.questions.map(({ id, input, score }) => {
      return { id, value: input.value ?? null, score: score ?? null };
    });
    return {
      submissionDate: this.submissionDate,
      submissionType: this.type,
      questions: questions.sort((one, other) => (one.id < other.id ? -1 : 1)),
    };
  }

  /** Equal answers give equal text: the choices come from the questions, never from what was stored. */
  get serializedSurveyData() {
    return JSON.stringify(this.persistableSurveyData);
  }

  setType(type: SurveyType) {
    this.type = type;
  }

  setSubmissionDate(date: number | null) {
    this.submissionDate = date;
  }

  /** Takes over all that fits and gives a complaint for each answer that doesn't. */
  updateFromPersisted({ submissionDate, submissionType, questions }: SurveyRecord) {
    this.submissionDate = submissionDate;
    this.type = submissionType;
    const complaints: SurveyRestoreError[] = [];
    for (const { id, value } of questions) {
      try {
        this.questions.find(question => question.id === id)?.input.setValue(value);
      } catch (error) {
        complaints.push(new SurveyRestoreError(id, error as Error));
      }
    }
    return complaints;
  }

  /** A pain that comes back may be in other places. */
  private emptyWhileDisabled(question: SurveyQuestion) {
    const { input } = question;
    if (!(input instanceof MultiSelectionInput)) return;
    autorun(() => {
      if (input.value.length > 0 && question.isDisabled(this)) input.setValue([]);
    });
  }
}
