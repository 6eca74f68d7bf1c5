import type { ProviderSignIn } from '../platform/ProviderSignIn';

/** The account choice of Google or Apple. */
export class FakeProviderSignIn implements ProviderSignIn {
  /** The account that the user picks. */
  account = 'anna';
  /** Thrown by every step while it is set. */
  failure?: Error;
  readonly steps: string[] = [];

  configure() {}

  async requestCredential() {
    this.take('credential');
    return { provider: 'google' as const, idToken: this.account };
  }

  async signOut() {
    this.take('signOut');
  }

  async revokeAccess() {
    this.take('revokeAccess');
  }

  private take(step: string) {
    if (this.failure) throw this.failure;
    this.steps.push(step);
  }
}
