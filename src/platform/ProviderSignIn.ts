import type { Credential } from './CloudAuthentication';

/** A provider's own sign-in: the account choice that the user sees. A dismissed one fails with the provider's cancel code. */
export interface ProviderSignIn {
  configure(): void;
  requestCredential(): Promise<Credential>;
  signOut(): Promise<void>;
  /** Takes back the access that the user gave to the app. */
  revokeAccess(): Promise<void>;
}
