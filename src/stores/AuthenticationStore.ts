import { actionBound, makeObservable, observable } from 'mobx';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import { WrappedError } from '../model/WrappedError';
import { appleSignIn } from '../platform/authentication/appleSignIn';
import { cloudAuthentication } from '../platform/authentication/cloudAuthentication';
import { googleSignIn } from '../platform/authentication/googleSignIn';
import type { CloudAuthentication, CloudUser, SignInProvider } from '../platform/CloudAuthentication';
import { device } from '../platform/device/device';
import type { ProviderSignIn } from '../platform/ProviderSignIn';
import { DelayedWork } from '../services/DelayedWork';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';
import { AuthenticationError } from './AuthenticationError';
import type { NotificationStore } from './NotificationStore';
import { RequestState } from './RequestState';
import { SettingsStore } from './SettingsStore';
import { SignInError } from './SignInError';
import type { UserStore } from './UserStore';

interface Accounts {
  cloud: CloudAuthentication;
  google: ProviderSignIn;
  apple: ProviderSignIn;
  /** The way in on this device: there is only one. */
  provider: SignInProvider;
}

const deviceAccounts: Accounts = {
  cloud: cloudAuthentication,
  google: googleSignIn,
  apple: appleSignIn,
  provider: device.os === 'ios' ? 'apple' : 'google',
};

/** What a provider's sign-in fails with when the user dismisses it. */
const cancelCodes: Record<SignInProvider, string> = { google: '12501', apple: '1001' };

const TIME_TO_SAVE = 5_000;
const TIME_TO_DELETE = 30_000;

/** Lets the user in and out, and brings their data along. */
export class AuthenticationStore {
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
    private readonly firestoreService: Pick<FirestoreService, 'setUser' | 'deleteUserData' | 'waitForPendingWrites'>,
    private readonly settingsStore: Pick<SettingsStore, 'restoreSettings'>,
    private readonly surveyStore: {
      restoreSubmissions(updatePlan: boolean): Promise<unknown>;
      deleteDraft(): Promise<unknown>;
    },
    private readonly workoutListStore: { restoreWorkoutData(): Promise<unknown> },
    private readonly progressionStore: { restoreProgression(): Promise<unknown> },
    private readonly notificationStore: Pick<NotificationStore, 'pushErrorNotification'>,
    private readonly builderStore: { restoreBuilderWorkoutData(): Promise<unknown> },
    private readonly userStore: UserStore,
    private readonly accounts: Accounts = deviceAccounts,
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
    try {
      // First of all: without a fresh credential the cloud refuses, and the data would be gone but not the account.
      await accounts.cloud.reauthenticate(await accounts[accounts.provider].requestCredential());
      await DelayedWork.finishAll(TIME_TO_SAVE);
      await this.firestoreService.deleteUserData();
      // Once the account is gone, the cloud refuses what hasn't arrived.
      if (!(await this.firestoreService.waitForPendingWrites(TIME_TO_DELETE))) throw new Error('No connection.');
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
      return false;
    }
    await this.surveyStore.deleteDraft();
    await this.leaveGoogle('revokeAccess');
    deleteAccountRequest.setSuccess();
    return true;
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
    this.isRestoringSettings = user !== null;
    if (!user) return;

    try {
      await this.restoreData(user, isOvertaken);
    } catch (error) {
      if (!isOvertaken()) this.refuse(error);
    }
    if (!isOvertaken()) this.isRestoringSettings = false;
  }

  private async restoreData(user: CloudUser, isOvertaken: () => boolean) {
    this.loggingService.setUser(user.uid, user.email);
    // The plan's workouts must exist before what the user did with them can be restored.
    await this.surveyStore.restoreSubmissions(true);
    if (isOvertaken()) return;
    await Promise.all([
      this.workoutListStore.restoreWorkoutData(),
      this.settingsStore.restoreSettings(),
      this.progressionStore.restoreProgression(),
      this.builderStore.restoreBuilderWorkoutData(),
    ]);
    if (isOvertaken()) return;
    this.userStore.setUser(user);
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
