/** A failure, with a message for the log that says what was being done. */
export class WrappedError extends Error {
  override name = 'WrappedError';
  override readonly cause: unknown;

  constructor(cause: unknown, message: string) {
    super(message);
    this.cause = cause;
  }
}
