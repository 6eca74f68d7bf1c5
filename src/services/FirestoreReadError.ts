import { WrappedError } from '../model/WrappedError';

export class FirestoreReadError extends WrappedError {
  override name = 'FirestoreReadError';

  constructor(cause: unknown) {
    super(cause, 'A document could not be read.');
  }
}
