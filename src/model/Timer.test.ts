import { reaction } from 'mobx';
import { Timer } from './Timer';

beforeEach(() => jest.useFakeTimers());

function watch(timer: Timer) {
  const times: number[] = [];
  reaction(
    () => timer.time,
    time => void times.push(time),
  );
  return times;
}

/** The thread is busy: time goes by, and nothing runs. */
const block = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

test('counts down to 0 and rests there', () => {
  const timer = new Timer(3, 'down');
  const times = watch(timer);
  expect([timer.time, timer.isPaused]).toEqual([3, true]);

  timer.startTimer();
  jest.advanceTimersByTime(500);
  timer.startTimer();
  jest.advanceTimersByTime(10_000);

  expect(times).toEqual([2, 1, 0]);
  expect(timer.isPaused).toBe(true);
  timer.startTimer();
  expect(timer.isPaused).toBe(true);
});

test('a busy thread neither slows the count nor makes it skip a second', () => {
  const timer = new Timer(0, 'up');
  const times = watch(timer);
  timer.startTimer();
  for (let second = 0; second < 10; second++) {
    block(90);
    jest.advanceTimersByTime(910);
  }
  expect(timer.time).toBe(10);

  block(3500);
  jest.advanceTimersByTime(1000);
  expect(times).toEqual(Array.from({ length: 14 }, (_, index) => index + 1));
});

test('a watcher that stops or sets the timer is obeyed while seconds are made up for', () => {
  const stopped = new Timer(10, 'down');
  reaction(
    () => stopped.time === 8,
    () => stopped.pauseTimer(),
  );
  const restarted = new Timer(10, 'down');
  reaction(
    () => restarted.time === 8,
    () => restarted.setTime(60),
  );
  stopped.startTimer();
  restarted.startTimer();
  block(5000);
  jest.advanceTimersByTime(1000);
  expect([stopped.time, restarted.time]).toEqual([8, 60]);
  jest.advanceTimersByTime(1000);
  expect([stopped.time, restarted.time]).toEqual([8, 59]);
});

test('pauses add up to right time too', () => {
  const timer = new Timer(0, 'up');
  for (let turn = 0; turn < 10; turn++) {
    timer.startTimer();
    jest.advanceTimersByTime(600);
    timer.pauseTimer();
    jest.advanceTimersByTime(5000);
  }
  expect(timer.time).toBe(6);
});

test.each([-1, 1, 24 * 365])('a clock that is set by %p hours neither holds the count up nor hurries it', hours => {
  const timer = new Timer(0, 'up');
  timer.startTimer();
  block(hours * 3_600_000);
  jest.advanceTimersByTime(5000);
  expect([4, 5]).toContain(timer.time);
});

test('is set in whole seconds, paused or running; a reset pauses', () => {
  const timer = new Timer(7, 'down');
  const { resetTimer } = timer;
  timer.setTime(28.7);
  expect([timer.time, timer.isPaused]).toEqual([29, true]);

  timer.startTimer();
  timer.setTime(20);
  jest.advanceTimersByTime(1000);
  expect([timer.time, timer.isPaused]).toEqual([19, false]);

  resetTimer();
  expect([timer.time, timer.isPaused]).toEqual([7, true]);

  timer.startTimer();
  timer.setTime(0);
  expect(timer.isPaused).toBe(true);
});
