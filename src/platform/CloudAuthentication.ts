export interface CloudUser {
  uid: string;
  email?: string | null;
}

export type SignInProvider = 'google' | 'apple';

/** What a provider hands out to prove to the cloud who signs in. */
export interface Credential {
  provider: SignInProvider;
  idToken: string;
  /** Apple's tokens are bound to it. */
  nonce?: string;
}

export interface CloudAuthentication {
  readonly currentUser: CloudUser | null;
  /** Calls the listener once with the remembered user or null, then at every sign-in and sign-out. */
  onStateChanged(listener: (user: CloudUser | null) => void): () => void;
  signIn(credential: Credential): Promise<void>;
  signOut(): Promise<void>;
  reauthenticate(credential: Credential): Promise<void>;
  deleteCurrentUser(): Promise<void>;
}
