import type { Goal } from './goals';
import { Step } from './Step';
import { StepList } from './StepList';

type RankId = 'beginner' | 'intermediate' | 'enthusiast' | 'expert' | 'master' | 'grandmaster';

export class Rank extends StepList<Step> {
  /** The badge's key among the edition's pictures. */
  readonly image: `rank_${RankId}`;

  constructor(
    id: RankId,
    /** Higher ranks have a higher one. */
    readonly priority: number,
    ...goals: Goal[]
  ) {
    const steps = goals.map((goal, index) => new Step(`${id}-step-${index + 1}`, `${id}_rank_step_${index + 1}`, goal));
    super(id, `${id}_rank`, steps);
    this.image = `rank_${id}`;
  }
}
