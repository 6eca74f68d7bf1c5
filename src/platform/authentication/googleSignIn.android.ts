import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { cloudSettings } from '../cloud/cloudSettings';
import type { ProviderSignIn } from '../ProviderSignIn';
import { createLocalSignIn } from './createLocalSignIn';
import { SignInCancelledError } from './SignInCancelledError';

const accountChoice: ProviderSignIn = {
  configure() {
    GoogleSignin.configure({ webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID });
  },
  async requestCredential() {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const response = await GoogleSignin.signIn();
    if (response.type === 'cancelled') throw new SignInCancelledError('12501');
    if (!response.data.idToken) throw new Error('Google gave no identity token.');
    return { provider: 'google', idToken: response.data.idToken };
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
  async revokeAccess() {
    await GoogleSignin.revokeAccess();
  },
};

export const googleSignIn = cloudSettings ? accountChoice : createLocalSignIn('google');
