import { WrappedError } from '../model/WrappedError';

/** The data of a user who signed in could not be restored. */
export class AuthenticationError extends WrappedError {
  override name = 'AuthenticationError';

  constructor(cause: unknown) {
    super(cause, "The signed-in user's data could not be restored.");
  }
}
