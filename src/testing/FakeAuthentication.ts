import type { CloudAuthentication, CloudUser, Credential } from '../platform/CloudAuthentication';

/** The cloud's sign-in. An id token is taken for the id of the user whom it proves. */
export class FakeAuthentication implements CloudAuthentication {
  currentUser: CloudUser | null = null;
  readonly deletedUsers: string[] = [];
  /** Thrown by every request while it is set. */
  failure?: Error;
  private listener: (user: CloudUser | null) => void = () => {};

  onStateChanged(listener: (user: CloudUser | null) => void) {
    this.listener = listener;
    return () => {};
  }

  async signIn({ idToken }: Credential) {
    this.request();
    this.change({ uid: idToken, email: `${idToken}@example.com` });
  }

  async signOut() {
    this.request();
    this.change(null);
  }

  async reauthenticate({ idToken }: Credential) {
    this.request();
    if (idToken !== this.currentUser?.uid) throw new Error('Another user.');
  }

  async deleteCurrentUser() {
    this.request();
    if (this.currentUser) this.deletedUsers.push(this.currentUser.uid);
    this.change(null);
  }

  /** What the cloud tells the app, asked or not. */
  change(user: CloudUser | null) {
    this.currentUser = user;
    this.listener(user);
  }

  private request() {
    if (this.failure) throw this.failure;
  }
}
