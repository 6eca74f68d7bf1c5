import type { ReviewCallback, StoreReview } from '../platform/StoreReview';
import { FirestoreService } from '../services/FirestoreService';
import { FakeDocumentStore } from '../testing/FakeDocumentStore';
import { FakeLoggingService } from '../testing/FakeLoggingService';
import { FakeNotificationStore } from '../testing/FakeNotificationStore';
import { InAppReviewStore } from './InAppReviewStore';

const now = 1_700_000_000_000;
const waitingTime = 10_368_000_000;
const path = 'flavors/varno/inAppReviewData/anna';

class FakeStoreReview implements StoreReview {
  isSupported = true;
  questions = 0;
  answer: Parameters<ReviewCallback> = [true];

  rate(callback: ReviewCallback) {
    this.questions += 1;
    callback(...this.answer);
  }
}

function setUp(stored?: object) {
  const cloud = new FakeDocumentStore();
  if (stored) cloud.documents.set(path, { ...stored });
  const firestore = new FirestoreService(new FakeLoggingService(), cloud, { buildFlavor: 'varno', version: '' });
  firestore.setUser({ uid: 'anna' });
  const notifications = new FakeNotificationStore();
  const reviews = new FakeStoreReview();
  return { cloud, notifications, reviews, store: new InAppReviewStore(notifications, firestore, reviews) };
}

beforeEach(() => {
  jest.useFakeTimers({ now });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  ['nothing', undefined, 1],
  ['a review', { hasReviewed: true, submissionDate: 1 }, 0],
  ['a refusal not quite 120 days ago', { hasReviewed: false, submissionDate: now - waitingTime + 1 }, 0],
  ['a refusal 120 days ago', { hasReviewed: false, submissionDate: now - waitingTime }, 1],
  ['a damaged record', { hasReviewed: 'yes', submissionDate: {} }, 1],
])('with %s stored, asks %#', async (_, stored, questions) => {
  const { reviews, store } = setUp(stored);
  await store.evalShouldDisplayDialog(true);
  expect(reviews.questions).toBe(questions);
});

test('asks only until the user has reviewed', async () => {
  const { cloud, reviews, store } = setUp();
  reviews.answer = [undefined];
  await store.evalShouldDisplayDialog(true);
  expect(cloud.documents.has(path)).toBe(false);

  reviews.answer = [true];
  await store.evalShouldDisplayDialog(true);
  await jest.runAllTimersAsync();
  expect(cloud.documents.get(path)).toMatchObject({ submissionDate: now, hasReviewed: true });

  await store.evalShouldDisplayDialog(true);
  expect(reviews.questions).toBe(2);
});

test('a refusal is stored and closes the dialog', async () => {
  const { cloud, store } = setUp();
  store.inAppReviewDialog.open();
  await store.setlastTimeInAppReviewWasDisplayed();
  expect(cloud.documents.get(path)).toMatchObject({ submissionDate: now, hasReviewed: false });
  expect(store.inAppReviewDialog.isVisible).toBe(false);
});

test('without a store to ask, only the pressed button says so', async () => {
  const { notifications, reviews, store } = setUp();
  reviews.isSupported = false;
  await store.evalShouldDisplayDialog(true);
  expect(notifications.errors).toEqual([]);
  store.initiateReview();
  expect(notifications.errors).toEqual(['In-app review is not supported on this platform.']);
  expect(reviews.questions).toBe(0);
});

test('a failed question is told to the user and not stored', () => {
  const { cloud, notifications, reviews, store } = setUp();
  reviews.answer = [undefined, { message: '' }];
  store.initiateReview();
  expect(notifications.errors).toEqual(['An error occurred while initiating the in-app review']);
  expect(cloud.documents.size).toBe(0);
});
