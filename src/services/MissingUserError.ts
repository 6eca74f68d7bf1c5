/** The cloud was asked for a user's documents, but that user isn't signed in (any more). */
export class MissingUserError extends Error {
  override name = 'MissingUserError';

  constructor() {
    super('User is not set.');
  }
}
