import { cloudSettings } from '../cloud/cloudSettings';
import type { ProviderSignIn } from '../ProviderSignIn';
import { createLocalSignIn } from './createLocalSignIn';
import { SignInCancelledError } from './SignInCancelledError';

const cancelCodes = ['auth/popup-closed-by-user', 'auth/cancelled-popup-request', 'auth/user-cancelled'];

const popupSignIn: ProviderSignIn = {
  configure() {
    import('../cloud/firebase').then(({ preparePopup }) => preparePopup()).catch(() => {});
  },
  async requestCredential() {
    const { requestGoogleIdToken } = await import('../cloud/firebase');
    try {
      return { provider: 'google', idToken: await requestGoogleIdToken() };
    } catch (error) {
      if (cancelCodes.includes((error as { code: string }).code)) throw new SignInCancelledError('12501');
      throw error;
    }
  },
  async signOut() {},
  async revokeAccess() {},
};

export const googleSignIn = cloudSettings ? popupSignIn : createLocalSignIn('google');
