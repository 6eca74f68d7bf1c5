/** A stored workout that could not be applied. */
export class WorkoutRestoreError extends Error {
  override readonly name = 'WorkoutRestoreError';

  constructor(id: string, persisted: unknown, cause: Error) {
    super(
      `Error when attempting to restore persisted state for workout ${id}: ${cause.message} \n\n ` +
        `Persisted state that was received: ${JSON.stringify(persisted, null, 4)}\``,
      { cause },
    );
    this.stack = cause.stack;
  }
}
