import type { CloudAuthentication, CloudUser } from '../CloudAuthentication';
import { toRecord } from '../documents/storedValues';
import type { TextStore } from '../TextStore';

type Listener = (user: CloudUser | null) => void;
interface Account {
  uid: string;
  isSignedIn: boolean;
}

const ACCOUNT_KEY = 'account';

/**
 * One account that lives on the device only. Signing out and in again leads back to the same data; a deleted account's
 * id never returns.
 */
export class LocalAuthentication implements CloudAuthentication {
  currentUser: CloudUser | null = null;
  private readonly listeners = new Set<Listener>();
  private account?: Account;
  private readonly restoring: Promise<void>;

  constructor(private readonly session: TextStore) {
    this.restoring = this.restore();
    // The user has come or gone in another tab.
    session.onChange(async () => {
      await this.restore();
      this.tellListeners();
    });
  }

  onStateChanged(listener: Listener) {
    let isStopped = false;
    this.restoring.then(() => {
      if (isStopped) return;
      this.listeners.add(listener);
      listener(this.currentUser);
    });
    return () => {
      isStopped = true;
      this.listeners.delete(listener);
    };
  }

  async signIn() {
    await this.restoring;
    if (this.currentUser) return;
    // Another tab may have made the account meanwhile: a second one would lock its data away.
    await this.restore();
    if (!this.account) keepStorage();
    await this.change({ uid: this.account?.uid ?? createId(), isSignedIn: true });
  }

  async signOut() {
    await this.restoring;
    if (this.account && this.currentUser) await this.change({ ...this.account, isSignedIn: false });
  }

  /** Whoever holds the device owns the account. */
  async reauthenticate() {}

  async deleteCurrentUser() {
    await this.restoring;
    if (this.currentUser) await this.change(undefined);
  }

  private async restore() {
    try {
      const text = await this.session.get(ACCOUNT_KEY);
      const { uid, isSignedIn } = toRecord(text && JSON.parse(text));
      this.account = typeof uid === 'string' ? { uid, isSignedIn: isSignedIn === true } : undefined;
    } catch (error) {
      console.warn('The account on this device could not be read.', error);
    }
    this.currentUser = toUser(this.account);
  }

  private async change(account: Account | undefined) {
    if (account) await this.session.set(ACCOUNT_KEY, JSON.stringify(account));
    else await this.session.remove(ACCOUNT_KEY);
    this.account = account;
    this.currentUser = toUser(account);
    this.tellListeners();
  }

  private tellListeners() {
    for (const listener of [...this.listeners]) listener(this.currentUser);
  }
}

/** Browsers clear what a page has stored when space is short, unless they have been asked not to. */
const keepStorage = () => void globalThis.navigator?.storage?.persist?.().catch(() => {});

const toUser = (account?: Account) => (account?.isSignedIn ? { uid: account.uid } : null);

/** It only has to differ from the ids that this device has had before. */
const createId = () => `local-${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`;
