import type { CloudAuthentication, SignInProvider } from '../CloudAuthentication';
import { device } from '../device/device';
import type { ProviderSignIn } from '../ProviderSignIn';
import { appleSignIn } from './appleSignIn';
import { cloudAuthentication } from './cloudAuthentication';
import { googleSignIn } from './googleSignIn';

export interface Accounts {
  cloud: CloudAuthentication;
  google: ProviderSignIn;
  apple: ProviderSignIn;
  /** The way in on this device: there is only one. */
  provider: SignInProvider;
}

export const deviceAccounts: Accounts = {
  cloud: cloudAuthentication,
  google: googleSignIn,
  apple: appleSignIn,
  provider: device.os === 'ios' ? 'apple' : 'google',
};
