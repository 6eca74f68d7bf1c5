import { makeAutoObservable } from 'mobx';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import { storeReview } from '../platform/review/storeReview';
import type { StoreReview } from '../platform/StoreReview';
import type { FirestoreService } from '../services/FirestoreService';
import type { NotificationStore } from './NotificationStore';
import type { UserDataHolder } from './UserDataHolder';

const DAY = 24 * 60 * 60 * 1000;
const TIME_BETWEEN_QUESTIONS = 120 * DAY;

interface ReviewResult {
  response?: unknown;
  error?: string | null;
}

/** Asks for a review in the platform's store: not again once given, and not for 120 days after a refusal. */
export class InAppReviewStore implements UserDataHolder {
  inAppReviewDialog = new DialogState();
  hasReviewed = false;
  lastTimeInAppReviewWasDisplayed: number | null = null;

  constructor(
    private readonly notificationStore: Pick<NotificationStore, 'pushErrorNotification'>,
    private readonly firestoreService: Pick<FirestoreService, 'fetchInAppReviewData' | 'persistInAppReviewData'>,
    private readonly storeReviews: StoreReview = storeReview,
  ) {
    makeAutoObservable<this, 'storeReviews'>(this, { hasReviewed: false, storeReviews: false }, { autoBind: true });
  }

  /** To be called at a good moment: a plan has just been made, a workout completed. */
  async evalShouldDisplayDialog(isGoodMoment: boolean) {
    if (!isGoodMoment || !this.storeReviews.isSupported) return;
    try {
      await this.initializeData();
      if (!this.hasReviewed && this.isTimeToAsk) this.initiateReview();
    } catch (error) {
      console.error('Error fetching In-App Review Data:', error);
    }
  }

  async initializeData() {
    try {
      const data = await this.firestoreService.fetchInAppReviewData();
      this.remember(data?.submissionDate, data?.hasReviewed);
    } catch (error) {
      console.error('Error initializing In-App Review Data:', error);
    }
  }

  async saveInAppReviewData(hasReviewed: boolean) {
    const submissionDate = Date.now();
    try {
      await this.firestoreService.persistInAppReviewData({ submissionDate, hasReviewed });
      this.remember(submissionDate, hasReviewed);
    } catch (error) {
      console.error('Error persisting In-App Review Data:', error);
    }
  }

  initiateReview() {
    if (!this.storeReviews.isSupported) {
      this.notificationStore.pushErrorNotification(
        new UserFacingError('In-app review is not supported on this platform.'),
      );
      return;
    }
    this.rate(this.handleReviewResult);
  }

  rate(callback: (result: ReviewResult) => void) {
    this.storeReviews.rate((response, error) => callback({ response, error: error ? error.message : null }));
  }

  handleReviewResult({ response, error }: ReviewResult) {
    if (typeof error === 'string') {
      const message = 'An error occurred while initiating the in-app review';
      console.error(message, error);
      this.notificationStore.pushErrorNotification(new UserFacingError(message));
    } else if (response) {
      console.log('Review flow completed successfully \n Response:', response);
      void this.saveInAppReviewData(true);
    } else {
      console.log('Review flow was not completed');
    }
  }

  /** The user would rather be asked later. */
  async setlastTimeInAppReviewWasDisplayed() {
    await this.saveInAppReviewData(false);
    this.inAppReviewDialog.close();
  }

  forgetUser() {
    this.inAppReviewDialog.close();
    this.remember(undefined, false);
  }

  private get isTimeToAsk() {
    const last = this.lastTimeInAppReviewWasDisplayed;
    return last === null || Date.now() - last >= TIME_BETWEEN_QUESTIONS;
  }

  private remember(submissionDate: unknown, hasReviewed: unknown) {
    this.hasReviewed = hasReviewed === true;
    this.lastTimeInAppReviewWasDisplayed = typeof submissionDate === 'number' && submissionDate ? submissionDate : null;
  }
}
