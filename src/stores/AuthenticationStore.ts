import { actionBound, makeObservable, observable } from 'mobx';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import { WrappedError } from '../model/WrappedError';
import type { Accounts } from '../platform/authentication/deviceAccounts';
import type { CloudUser, SignInProvider } from '../platform/CloudAuthentication';
import { DelayedWork } from '../services/DelayedWork';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';
import { Translations } from '../services/Translations';
import { AuthenticationError } from './AuthenticationError';
import type { NotificationStore } from './NotificationStore';
import { RequestState } from './RequestState';
import { SettingsStore } from './SettingsStore';
import { SignInError } from './SignInError';
import type { UserData } from './UserData';
import type { UserDataHolder } from './UserDataHolder';
import type { UserStore } from './UserStore';

/** What a provider's sign-in fails with when the user dismisses it. */
const cancelCodes: Record<SignInProvider, string> = { google: '12501', apple: '1001' };

const TIME_TO_SAVE = 5_000;

/** Lets the user in and out, and brings their data along. */
export class AuthenticationStore implements UserDataHolder {
  /** Asks before the account is deleted. */
  resetWarningDialog = new DialogState();
  signInWithGoogleRequest = new RequestState();
  signInWithAppleRequest = new RequestState();
  signOutRequest = new RequestState();
  deleteAccountRequest = new RequestState();
  isRestoringSettings = false;

  /** Whose data the stores hold. */
  private dataOwner?: string;
  private restores = 0;

  constructor(
    private readonly loggingService: LoggingService,
    private readonly firestoreService: Pick<FirestoreService, 'setUser' | 'waitForPendingWrites'>,
    private readonly notificationStore: Pick<NotificationStore, 'pushErrorNotification'>,
    private readonly userStore: UserStore,
    private readonly userData: Pick<UserData, 'restore' | 'follow' | 'delete'>,
    private readonly accounts: Accounts,
  ) {
    makeObservable(this, {
      isRestoringSettings: observable,
      signInWithGoogle: actionBound,
      signInWithApple: actionBound,
      signOut: actionBound,
      deleteAccount: actionBound,
    });
    accounts[accounts.provider].configure();
    accounts.cloud.onStateChanged(user => void this.handleUser(user));
  }

  signInWithGoogle() {
    return this.signIn('google', this.signInWithGoogleRequest);
  }

  signInWithApple() {
    return this.signIn('apple', this.signInWithAppleRequest);
  }

  async signOut() {
    const { accounts, signOutRequest } = this;
    if (signOutRequest.isLoading) return;
    signOutRequest.setLoading();
    this.loggingService.log('User logged out.', this.describeUser());
    try {
      // A closing screen may still start to save something: it gets a moment first.
      await pause(SettingsStore.DEBOUNCE_DURATION);
      await DelayedWork.finishAll(TIME_TO_SAVE);
      await this.firestoreService.waitForPendingWrites(TIME_TO_SAVE);
      if (accounts.cloud.currentUser) await accounts.cloud.signOut();
    } catch (error) {
      this.report('Something went wrong when attempting to sign out.', 'Sign out failed', error);
      signOutRequest.setError(messageOf(error));
      return;
    }
    await this.leaveGoogle('signOut');
    signOutRequest.setSuccess();
  }

  /** Deletes everything that the user has in the cloud, then the account. Says whether both are gone. */
  async deleteAccount(): Promise<boolean> {
    const { accounts, deleteAccountRequest } = this;
    if (deleteAccountRequest.isLoading) return false;
    deleteAccountRequest.setLoading();
    this.loggingService.log('User deleted his account.', this.describeUser());
    let isDataGone = false;
    try {
      // First of all: without a fresh credential the cloud refuses, and the data would be gone but not the account.
      await accounts.cloud.reauthenticate(await accounts[accounts.provider].requestCredential());
      await DelayedWork.finishAll(TIME_TO_SAVE);
      isDataGone = await this.userData.delete();
      if (!isDataGone) {
        await this.keepAccount();
        return false;
      }
      await accounts.cloud.deleteCurrentUser();
    } catch (error) {
      if (codeOf(error) === cancelCodes[accounts.provider]) {
        deleteAccountRequest.reset();
        return false;
      }
      this.report(
        'Something went wrong when attempting to delete your account.',
        'Deleting user account failed',
        error,
      );
      deleteAccountRequest.setError(messageOf(error));
      if (isDataGone) await this.startOver();
      return false;
    }
    await this.leaveGoogle('revokeAccess');
    deleteAccountRequest.setSuccess();
    return true;
  }

  forgetUser() {
    this.resetWarningDialog.close();
  }

  private async signIn(provider: SignInProvider, request: RequestState) {
    if (request.isLoading) return;
    request.setLoading();
    try {
      await this.accounts.cloud.signIn(await this.accounts[provider].requestCredential());
      request.setSuccess();
    } catch (error) {
      const code = codeOf(error);
      if (code === cancelCodes[provider]) {
        request.reset();
        return;
      }
      const detail = messageOf(error) + (code ? ` (Code ${code})` : '');
      this.notificationStore.pushErrorNotification(
        new UserFacingError(`Something went wrong when attempting to sign in. ${detail}`),
      );
      this.loggingService.error(new SignInError(detail, provider));
      request.setError(messageOf(error));
    }
  }

  /** Runs at the start and at every sign-in and sign-out. Each call overtakes a restore that is still under way. */
  private async handleUser(user: CloudUser | null) {
    if (user && user.uid === this.userStore.user?.uuid) return;

    this.restores += 1;
    const restore = this.restores;
    const isOvertaken = () => restore !== this.restores;

    if (this.dataOwner && this.dataOwner !== user?.uid) this.userStore.forgetUser();
    this.dataOwner = user?.uid;
    this.firestoreService.setUser(user ?? undefined);
    this.loggingService.setUser(user?.uid, user?.email);
    this.isRestoringSettings = user !== null;
    if (!user) return;

    try {
      await this.userData.restore();
      if (!isOvertaken()) this.letIn(user);
    } catch (error) {
      if (!isOvertaken()) this.refuse(error);
    }
    if (!isOvertaken()) this.isRestoringSettings = false;
  }

  private letIn(user: CloudUser) {
    this.userStore.setUser(user);
    this.userData.follow();
    this.loggingService.log('User logged in.', { email: user.email, id: user.uid });
  }

  private refuse(error: unknown) {
    const { cloud } = this.accounts;
    if (cloud.currentUser) cloud.signOut().catch(() => {});
    this.notificationStore.pushErrorNotification(
      new UserFacingError(`Something went wrong when trying to log in: ${codeOf(error) ?? messageOf(error)}`),
    );
    this.loggingService.error(new AuthenticationError(error));
  }

  /** The line broke in the middle of a deletion. The cloud takes the rest of it only while the user is signed in. */
  private async keepAccount() {
    this.notificationStore.pushErrorNotification(
      new UserFacingError(Translations.application('account_deletion_waits')),
    );
    this.deleteAccountRequest.reset();
    await this.startOver();
  }

  /** The account is still there, its data isn't: the app must not go on showing and storing it. */
  private async startOver() {
    this.userStore.forgetUser();
    await this.handleUser(this.accounts.cloud.currentUser);
  }

  /** The user is signed out by now, whatever Google says. Apple has nothing to leave. */
  private async leaveGoogle(step: 'signOut' | 'revokeAccess') {
    if (this.accounts.provider !== 'google') return;
    try {
      await this.accounts.google[step]();
    } catch (error) {
      this.loggingService.error(new WrappedError(error, `Google's ${step} failed.`));
    }
  }

  private report(message: string, logMessage: string, error: unknown) {
    const reason = codeOf(error) ?? messageOf(error);
    this.notificationStore.pushErrorNotification(new UserFacingError(`${message} (${reason})`));
    this.loggingService.warn(`${logMessage}: ${messageOf(error)}`);
  }

  private describeUser() {
    const { email, uuid: id } = this.userStore.user ?? {};
    return { email, id };
  }
}

const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

const codeOf = (error: unknown) => (error as { code?: string } | undefined)?.code;
const messageOf = (error: unknown) => (error as Error | undefined)?.message ?? '';
