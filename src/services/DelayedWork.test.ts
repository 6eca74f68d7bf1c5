import { appState } from '../platform/appState/appState';
import { DelayedWork } from './DelayedWork';

jest.mock('../platform/appState/appState', () => {
  const listeners: (() => void)[] = [];
  return {
    appState: {
      onBackground: (listener: () => void) => listeners.push(listener),
      putAway: () => {
        for (const listener of listeners) listener();
      },
    },
  };
});
const { putAway } = appState as unknown as { putAway(): void };

beforeEach(() => jest.useFakeTimers());

function setUp(work = async () => {}) {
  const run = jest.fn(work);
  return { run, delayed: new DelayedWork(1000, run) };
}

test('runs once, after the last call', () => {
  const { run, delayed } = setUp();
  delayed.schedule();
  jest.advanceTimersByTime(900);
  delayed.schedule();
  jest.advanceTimersByTime(999);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(5000);
  expect(run).toHaveBeenCalledTimes(1);
});

test('runs at once when the app is put away, and not again', () => {
  const { run, delayed } = setUp();
  delayed.schedule();
  putAway();
  jest.advanceTimersByTime(5000);
  expect(run).toHaveBeenCalledTimes(1);
});

test('is waited for, also when it runs already, but not for ever', async () => {
  const order: string[] = [];
  const { delayed } = setUp(async () => {
    await new Promise(resolve => setTimeout(resolve, 300));
    order.push('saved');
  });
  delayed.schedule();
  jest.advanceTimersByTime(1000);
  const finished = DelayedWork.finishAll(5000).then(() => order.push('finished'));
  await jest.advanceTimersByTimeAsync(300);
  await finished;
  expect(order).toEqual(['saved', 'finished']);

  const stuck = setUp(() => new Promise<void>(() => {}));
  stuck.delayed.schedule();
  const bounded = DelayedWork.finishAll(5000);
  await jest.advanceTimersByTimeAsync(5000);
  await bounded;
});
