import { readSurveyRecord, type SurveyRecord } from './SurveyRecord';

/** A submitted questionnaire, which started a cycle. Its id is that of its document. */
export interface SurveySubmission extends SurveyRecord {
  readonly id: number;
  readonly submissionDate: number;
}

/** Nothing for a document that tells neither when it was made nor where it lies. */
export function readSurveySubmission(document: { id?: unknown }): SurveySubmission | undefined {
  const record = readSurveyRecord(document);
  // Both are times of the same moment, so that one can stand in for the other.
  const id = Number.isFinite(document.id) ? (document.id as number) : record.submissionDate;
  return id === null ? undefined : { ...record, id, submissionDate: record.submissionDate ?? id };
}
