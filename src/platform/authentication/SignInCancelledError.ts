/** The user dismissed the provider's sign-in. */
export class SignInCancelledError extends Error {
  override name = 'SignInCancelledError';

  /** The provider's own code: "12501" for Google, "1001" for Apple. */
  constructor(readonly code: '12501' | '1001') {
    super('The sign-in was cancelled.');
  }
}
