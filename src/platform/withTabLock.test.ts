import { withTabLock } from './withTabLock';

beforeEach(() => jest.useFakeTimers());

test('work of one name takes turns, also after a failure, and waits for no other', async () => {
  const steps: string[] = [];
  const work = (step: string, failure?: Error) => async () => {
    steps.push(`${step} begins`);
    await jest.advanceTimersByTimeAsync(10);
    steps.push(`${step} ends`);
    if (failure) throw failure;
  };
  const failure = new Error('refused');
  const failing = withTabLock('a', work('first', failure));
  const next = withTabLock('a', work('second'));
  await withTabLock('b', async () => steps.push('other'));
  await expect(failing).rejects.toBe(failure);
  await next;
  expect(steps).toEqual(['first begins', 'other', 'first ends', 'second begins', 'second ends']);
});

test('a lock that is never freed delays the others, and stops none', async () => {
  void withTabLock('a', () => new Promise(() => {}));
  const results: number[] = [];
  for (const result of [1, 2]) void withTabLock('a', async () => results.push(result));
  await jest.advanceTimersByTimeAsync(1000);
  expect(results).toEqual([]);
  await jest.advanceTimersByTimeAsync(3000);
  expect(results).toEqual([1, 2]);
});
