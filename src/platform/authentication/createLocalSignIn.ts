import type { SignInProvider } from '../CloudAuthentication';
import type { ProviderSignIn } from '../ProviderSignIn';

/** The provider's button without a cloud project: it leads straight to the account on the device. */
export const createLocalSignIn = (provider: SignInProvider): ProviderSignIn => ({
  configure() {},
  requestCredential: async () => ({ provider, idToken: 'local' }),
  async signOut() {},
  async revokeAccess() {},
});
