import { WrappedError } from '../model/WrappedError';

export class FirestoreWriteError extends WrappedError {
  override name = 'FirestoreWriteError';

  constructor(cause: unknown) {
    super(cause, 'A document could not be written.');
  }
}
