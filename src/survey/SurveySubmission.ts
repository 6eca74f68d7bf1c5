import type { DocumentData } from '../platform/DocumentStore';
import { lastWriteOf } from '../platform/documents/storedValues';
import { readSurveyRecord, type SurveyRecord } from './SurveyRecord';

/** A submitted questionnaire, which started a cycle. Its id is that of its document. */
export interface SurveySubmission extends SurveyRecord {
  readonly id: number;
  readonly submissionDate: number;
  /** Changes when the cycle is adjusted, and its plan with it. */
  readonly lastWrite: number;
}

/** Nothing for a document without answers: no cycle can be made of it. */
export function readSurveySubmission(document: DocumentData & { id: number }): SurveySubmission | undefined {
  const { id } = document;
  const record = readSurveyRecord(document);
  if (record.questions.length === 0) return undefined;
  // Both are times of the same moment, so that one can stand in for the other.
  return { ...record, id, submissionDate: record.submissionDate ?? id, lastWrite: lastWriteOf(document) };
}
