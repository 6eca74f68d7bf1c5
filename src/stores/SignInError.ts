import type { SignInProvider } from '../platform/CloudAuthentication';

export class SignInError extends Error {
  override name = 'SignInError';

  constructor(detail: string, provider: SignInProvider) {
    super(`Error during sign in process (${provider}). ${detail}`);
  }
}
