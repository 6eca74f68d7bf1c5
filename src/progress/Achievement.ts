import type { AchievementId } from './AchievementId';
import { AchievementStep } from './AchievementStep';
import type { Goal } from './goals';
import { StepList } from './StepList';

export class Achievement extends StepList<AchievementStep> {
  constructor(id: AchievementId, ...goals: Goal[]) {
    const key = id.replace(/-/g, '_');
    const steps = goals.map(
      (goal, index) => new AchievementStep(`${id}-step-${index + 1}`, `${key}_step_${index + 1}`, goal),
    );
    super(id, `${key}_title`, steps);
  }
}
