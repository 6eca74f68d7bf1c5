import { action, actionBound, makeObservable, observable } from 'mobx';

const SECOND = 1000;
/** No phone sleeps through an exercise for longer. */
const HALF_AN_HOUR = 30 * 60 * SECOND;

/** Counts whole seconds, up or down. It keeps right time however late the phone wakes it. */
export class Timer {
  time: number;
  isPaused = true;

  private nextStepAt = 0;
  /** What was left of the running second at a pause. */
  private rest = SECOND;
  private alarm?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly startTime: number,
    private readonly direction: 'up' | 'down',
  ) {
    this.time = toWholeSeconds(startTime);
    makeObservable<this, 'step'>(this, {
      time: observable,
      isPaused: observable,
      startTimer: actionBound,
      pauseTimer: actionBound,
      resetTimer: actionBound,
      setTime: actionBound,
      step: action,
    });
  }

  startTimer() {
    if (!this.isPaused || this.isOver) return;
    this.isPaused = false;
    this.nextStepAt = Date.now() + this.rest;
    this.setAlarm();
  }

  pauseTimer() {
    if (this.isPaused) return;
    this.isPaused = true;
    this.rest = Math.max(0, this.nextStepAt - Date.now());
    clearTimeout(this.alarm);
  }

  resetTimer() {
    this.pauseTimer();
    this.setTime(this.startTime);
  }

  setTime(seconds: number) {
    this.time = toWholeSeconds(seconds);
    this.rest = SECOND;
    this.nextStepAt = Date.now() + SECOND;
    if (this.isOver) this.pauseTimer();
  }

  private get isOver() {
    return this.direction === 'down' && this.time === 0;
  }

  private step() {
    this.nextStepAt += SECOND;
    this.time += this.direction === 'up' ? 1 : -1;
    if (this.isOver) this.pauseTimer();
  }

  /** One step at a time, so that watchers see every second; each of them may pause or set the timer. */
  private catchUp() {
    // The clock has been set forward, or a computer was shut in the middle: no time has passed.
    if (Date.now() - this.nextStepAt > HALF_AN_HOUR) this.nextStepAt = Date.now();
    while (!this.isPaused && this.nextStepAt <= Date.now()) this.step();
    if (!this.isPaused) this.setAlarm();
  }

  private setAlarm() {
    // A clock that was set back must not hold the timer up.
    this.nextStepAt = Math.min(this.nextStepAt, Date.now() + SECOND);
    clearTimeout(this.alarm);
    this.alarm = setTimeout(() => this.catchUp(), this.nextStepAt - Date.now());
  }
}

function toWholeSeconds(seconds: number) {
  return Math.max(0, Math.round(seconds));
}
