import type { FileCache } from '../platform/FileCache';
import { FakeLoggingService } from '../testing/FakeLoggingService';
import { CachingService } from './CachingService';

class FakeFileCache implements FileCache {
  readonly kept = new Map<string, string>();
  failure?: Error;

  async find(filename: string) {
    return this.kept.get(filename);
  }

  async download(_url: string, filename: string) {
    if (this.failure) throw this.failure;
    this.kept.set(filename, `/cache/${filename}`);
    return `/cache/${filename}`;
  }
}

function setUp() {
  const files = new FakeFileCache();
  const service = new CachingService(new FakeLoggingService(), files);
  const file = { filename: 'squat.mp4', url: 'https://example.com/squat' };
  const ask = () => {
    const answers: string[] = [];
    const onSuccess = (path: string) => void answers.push(path);
    const onError = (message: string) => void answers.push(message);
    service.getFile(file, onSuccess, onError);
    return { answers, leave: () => service.unregisterListeners(file, onSuccess, onError) };
  };
  return { files, ask };
}

const settle = () => new Promise(resolve => setImmediate(resolve));

test('every asker gets one answer, unless they have left', async () => {
  const { files, ask } = setUp();
  const first = ask();
  const second = ask();
  second.leave();
  await settle();
  expect([first.answers, second.answers]).toEqual([['/cache/squat.mp4'], []]);

  files.failure = new Error('offline');
  const later = ask();
  await settle();
  expect(later.answers).toEqual(['/cache/squat.mp4']);
});

test.each([
  ['Unable to download a file: Unable to resolve host "example.com"', 'No connection.'],
  ['The Internet connection appears to be offline.', 'No connection.'],
  ['Response status: 404', 'The file could not be loaded.'],
])('tells the user in few words about "%s", and a second try may succeed', async (reason, message) => {
  const { files, ask } = setUp();
  files.failure = new Error(reason);
  const { answers } = ask();
  await settle();
  expect(answers).toEqual([message]);

  files.failure = undefined;
  const retry = ask();
  await settle();
  expect(retry.answers).toEqual(['/cache/squat.mp4']);
});
