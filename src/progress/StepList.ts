import { computed, makeObservable } from 'mobx';
import type { Step } from './Step';

/** Steps under one title, in the order in which they are shown. */
export class StepList<Item extends Step> {
  constructor(
    readonly id: string,
    /** A text key. */
    readonly title: string,
    readonly steps: readonly Item[],
  ) {
    makeObservable(this, { completedSteps: computed });
  }

  get totalSteps() {
    return this.steps.length;
  }

  get completedSteps() {
    return this.steps.filter(({ completed }) => completed).length;
  }

  get isCompleted() {
    return this.completedSteps === this.totalSteps;
  }
}
