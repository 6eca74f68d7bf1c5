import { makeObservable, observable } from 'mobx';
import type { Goal } from './goals';
import type { Standing } from './Standing';

/** One step toward a rank or an achievement. Once completed it stays so, whatever its goal says later. */
export class Step {
  completed = false;

  constructor(
    readonly id: string,
    /** A text key. */
    readonly description: string,
    protected readonly goal: Goal,
  ) {
    makeObservable(this, { completed: observable });
  }

  attemptCompletion(standing: Standing) {
    const { count, target } = this.goal(standing);
    if (count >= target) this.completed = true;
    return this.completed;
  }
}
