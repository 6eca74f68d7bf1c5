/** An achievement, or a step of one, was to be completed that doesn't exist. */
export class ProgressMismatchError extends Error {
  override readonly name = 'ProgressMismatchError';

  constructor(achievementId: string, step: number) {
    super(`There is no step ${step} of the achievement "${achievementId}".`);
  }
}
