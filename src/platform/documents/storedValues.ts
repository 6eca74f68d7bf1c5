import type { DocumentData } from '../DocumentStore';

// Documents also come from other versions of the app, and may be damaged: nothing in them is taken for granted.

export const isRecord = (value: unknown): value is DocumentData =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const toRecord = (value: unknown): DocumentData => (isRecord(value) ? value : {});

export const isAmount = (value: unknown): value is number => Number.isFinite(value) && (value as number) >= 0;

/** In milliseconds. Every write of a document gives it a later one. */
export function lastWriteOf(document?: DocumentData): number {
  const { lastWrite } = toRecord(document?.metadata);
  return isAmount(lastWrite) ? lastWrite : 0;
}
