import type { CloudAuthentication, CloudUser, Credential } from '../CloudAuthentication';

type Firebase = typeof import('../cloud/firebase');

export class FirebaseAuthentication implements CloudAuthentication {
  private firebase?: Firebase;

  constructor(private readonly loadFirebase: () => Promise<Firebase>) {}

  get currentUser(): CloudUser | null {
    return this.firebase?.authentication.currentUser ?? null;
  }

  onStateChanged(listener: (user: CloudUser | null) => void) {
    let stop = () => {};
    let isStopped = false;
    this.load().then(({ authentication, onAuthStateChanged }) => {
      if (!isStopped) stop = onAuthStateChanged(authentication, listener);
    });
    return () => {
      isStopped = true;
      stop();
    };
  }

  async signIn(credential: Credential) {
    const firebase = await this.load();
    await firebase.signInWithCredential(firebase.authentication, toFirebase(firebase, credential));
  }

  async signOut() {
    const { authentication, signOut } = await this.load();
    await signOut(authentication);
  }

  async reauthenticate(credential: Credential) {
    const firebase = await this.load();
    const { currentUser } = firebase.authentication;
    if (currentUser) await firebase.reauthenticateWithCredential(currentUser, toFirebase(firebase, credential));
  }

  async deleteCurrentUser() {
    const { authentication, deleteUser } = await this.load();
    if (authentication.currentUser) await deleteUser(authentication.currentUser);
  }

  private async load() {
    this.firebase = await this.loadFirebase();
    return this.firebase;
  }
}

function toFirebase({ GoogleAuthProvider, OAuthProvider }: Firebase, { provider, idToken, nonce }: Credential) {
  return provider === 'google'
    ? GoogleAuthProvider.credential(idToken)
    : new OAuthProvider('apple.com').credential({ idToken, rawNonce: nonce });
}
