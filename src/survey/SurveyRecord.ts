import { toRecord } from '../platform/documents/storedValues';
import { SurveyType } from './answers';

/** One answer as it is stored. */
export interface StoredAnswer {
  readonly id: string;
  /** Null while unanswered. */
  readonly value: unknown;
  /** What the cycles compare; null while a scale has no answer. */
  readonly score: number | null;
}

/** A questionnaire as it is stored: in the cloud for each cycle, on the device before the first. */
export interface SurveyRecord {
  /** When the cycle was started, in milliseconds. */
  readonly submissionDate: number | null;
  readonly submissionType: SurveyType;
  /** By ascending id. */
  readonly questions: readonly StoredAnswer[];
}

/** Takes whatever is stored and keeps what can be read of it. */
export function readSurveyRecord(stored: unknown): SurveyRecord {
  const { submissionDate, submissionType, questions } = toRecord(stored);
  return {
    submissionDate: toNumber(submissionDate),
    submissionType: submissionType === SurveyType.ADVANCED ? SurveyType.ADVANCED : SurveyType.BASIC,
    questions: (Array.isArray(questions) ? questions : []).map(toRecord).flatMap(({ id, value, score }) => {
      return typeof id === 'string' ? { id, value: value ?? null, score: toNumber(score) } : [];
    }),
  };
}

const toNumber = (stored: unknown) => (Number.isFinite(stored) ? (stored as number) : null);
