/** A stored answer that could not be taken over. What it was stays out of the log. */
export class SurveyRestoreError extends Error {
  override readonly name = 'SurveyRestoreError';

  constructor(
    readonly questionId: string,
    cause: Error,
  ) {
    super(`The answer to "${questionId}" could not be restored: ${cause.message}`, { cause });
  }
}
