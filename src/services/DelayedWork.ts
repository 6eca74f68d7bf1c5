import { appState } from '../platform/appState/appState';
import { settlesWithin } from '../platform/settlesWithin';

/**
 * Work that waits a moment: until changes have gathered, or until a screen has closed. It isn't lost when the app is
 * put away meanwhile or the user signs out, and it never runs in the next user's name.
 */
export class DelayedWork {
  private static readonly waiting = new Set<DelayedWork>();
  private static readonly running = new Set<Promise<void>>();

  private alarm?: ReturnType<typeof setTimeout>;

  /** The work sees to its failures itself. */
  constructor(
    private readonly delay: number,
    private readonly work: () => Promise<void>,
  ) {}

  /** Runs all that waits, at once. */
  static runAll() {
    for (const work of [...DelayedWork.waiting]) work.run();
  }

  /** Runs all that waits and gives it time to end, but no more than this. */
  static async finishAll(milliseconds: number) {
    DelayedWork.runAll();
    await settlesWithin(milliseconds, Promise.all(DelayedWork.running));
  }

  static cancelAll() {
    for (const work of [...DelayedWork.waiting]) work.cancel();
  }

  /** Starts the wait, afresh if it is under way. */
  schedule() {
    clearTimeout(this.alarm);
    this.alarm = setTimeout(() => this.run(), this.delay);
    DelayedWork.waiting.add(this);
  }

  private run() {
    this.cancel();
    const run = this.work().finally(() => DelayedWork.running.delete(run));
    DelayedWork.running.add(run);
  }

  private cancel() {
    clearTimeout(this.alarm);
    DelayedWork.waiting.delete(this);
  }
}

appState.onBackground(DelayedWork.runAll);
