import { WrappedError } from '../model/WrappedError';

export class FirestoreDeleteError extends WrappedError {
  override name = 'FirestoreDeleteError';

  constructor(cause: unknown) {
    super(cause, 'A document could not be deleted.');
  }
}
