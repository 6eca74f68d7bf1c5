import { SupportedLanguage } from '../edition/languages';
import { MemoryTextStore } from '../platform/textStore/MemoryTextStore';
import { StorageService } from '../services/StorageService';
import { FakeLoggingService } from '../testing/FakeLoggingService';
import { FakeNotificationStore } from '../testing/FakeNotificationStore';
import { GuidesStore } from './GuidesStore';

/** Finds a file once the test lets it. */
class FakeFiles {
  readonly answers = new Map<string, { resolve(url: string): void; reject(error: Error): void }>();

  getDownloadUrl(path: string) {
    return new Promise<string>((resolve, reject) => this.answers.set(path, { resolve, reject }));
  }
}

function setUp(flavor: 'varno' | 'quellin' = 'varno', language: SupportedLanguage = 'en_GB') {
  const log = new FakeLoggingService();
  const notifications = new FakeNotificationStore();
  const files = new FakeFiles();
  const edition = { buildFlavor: flavor, isFlavorQuellin: flavor === 'quellin' };
  const settings = { selectedLanguage: { id: language, label: '' } };
  const storage = new StorageService(new MemoryTextStore());
  const store = new GuidesStore(log, edition, settings, notifications, storage, files);
  return { log, notifications, files, store };
}

beforeEach(() => jest.useFakeTimers());

test.each([
  { flavor: 'varno', language: SupportedLanguage.de_DE, path: 'static/varno/cycles_de.mp4' },
  { flavor: 'varno', language: SupportedLanguage.es_ES, path: 'static/varno/cycles_en.mp4' },
  { flavor: 'quellin', language: SupportedLanguage.de_DE, path: 'static/quellin/cycles_en.mp4' },
] as const)('$flavor in $language plays $path', async ({ flavor, language, path }) => {
  const { files, store } = setUp(flavor, language);
  const opening = store.openVideoDialog('cycles');
  files.answers.get(path)?.resolve('https://files/1');
  await opening;
  expect(store.currentUrl).toBe('https://files/1');
  expect(store.videoDialog.isVisible).toBe(true);
});

test.each([
  { what: 'a missing file', message: 'The file could not be loaded.', reason: 'Not found.' },
  { what: 'a cloud that never answers', message: 'No connection.', reason: 'No connection.' },
])('$what is told and logged, and the player stays closed', async ({ what, message, reason }) => {
  const { files, log, notifications, store } = setUp();
  const path = 'static/varno/cycles_en.mp4';
  const opening = store.openVideoDialog('cycles');
  if (what === 'a missing file') files.answers.get(path)?.reject(new Error(reason));
  await jest.advanceTimersByTimeAsync(10_000);
  await opening;

  expect(store.videoDialog.isVisible).toBe(false);
  expect(notifications.errors).toEqual([message]);
  expect(log.errors.map(error => error.message)).toEqual([
    `Error when opening video in guides section: ${reason} (reference: ${path})`,
  ]);
});

test('a guide seen once opens without a connection', async () => {
  const { files, store } = setUp();
  const path = 'static/varno/cycles_en.mp4';
  const opening = store.openVideoDialog('cycles');
  files.answers.get(path)?.resolve('https://files/1');
  await opening;
  store.closeVideoDialog();
  store.setCurrentUrl();

  const again = store.openVideoDialog('cycles');
  await jest.advanceTimersByTimeAsync(10_000);
  await again;
  expect([store.currentUrl, store.videoDialog.isVisible]).toEqual(['https://files/1', true]);
});

test('only the guide asked for last is played, and none once the page is closed', async () => {
  const { files, store } = setUp();
  const [first, second] = [store.openVideoDialog('first'), store.openVideoDialog('second')];
  files.answers.get('static/varno/second_en.mp4')?.resolve('second');
  await second;
  files.answers.get('static/varno/first_en.mp4')?.resolve('first');
  await first;
  expect(store.currentUrl).toBe('second');

  const third = store.openVideoDialog('third');
  store.closeVideoDialog();
  files.answers.get('static/varno/third_en.mp4')?.resolve('third');
  await third;
  expect(store.videoDialog.isVisible).toBe(false);
});
