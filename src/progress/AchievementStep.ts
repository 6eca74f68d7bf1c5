import type { Standing } from './Standing';
import { Step } from './Step';

export class AchievementStep extends Step {
  /** Such as "(640/1000)"; nothing where there is nothing to count, or no longer. */
  getCurrentProgress(standing: Standing) {
    const { count, target } = this.goal(standing);
    return this.completed || count >= target || target === 1 ? '' : `(${Math.floor(count)}/${target})`;
  }
}
