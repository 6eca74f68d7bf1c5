import { makeAutoObservable } from 'mobx';

/** How a request that the user started is doing. At most one of the three is set. */
export class RequestState<Success = unknown> {
  isLoading = false;
  error?: unknown = undefined;
  success?: Success = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setLoading() {
    this.reset();
    this.isLoading = true;
  }

  setError(error?: unknown) {
    this.reset();
    this.error = error;
  }

  setSuccess(value?: Success) {
    this.reset();
    this.success = value;
  }

  reset() {
    this.isLoading = false;
    this.error = undefined;
    this.success = undefined;
  }
}
