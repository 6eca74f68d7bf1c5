import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { cloudSettings } from '../cloud/cloudSettings';
import type { ProviderSignIn } from '../ProviderSignIn';
import { createLocalSignIn } from './createLocalSignIn';
import { SignInCancelledError } from './SignInCancelledError';

const signInWithApple: ProviderSignIn = {
  configure() {},
  /** Apple binds its token to the nonce's digest; the cloud gets the nonce itself and compares. */
  async requestCredential() {
    const nonce = randomUUID();
    try {
      const { identityToken } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL],
        nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
      });
      if (!identityToken) throw new Error('Apple gave no identity token.');
      return { provider: 'apple', idToken: identityToken, nonce };
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') throw new SignInCancelledError('1001');
      throw error;
    }
  },
  /** Apple has no session to end, and its sign-out request would open the sign-in sheet. */
  async signOut() {},
  async revokeAccess() {},
};

export const appleSignIn = cloudSettings ? signInWithApple : createLocalSignIn('apple');
