import type { ExerciseIndex } from '../model/ExerciseIndex';
import { type Equipment, ExercisePriority, type PlanParameters } from '../model/PlanParameters';

/** How a self-massage with a tool enters a plan: first of all, in the place that its half of the body has for them. */
export const selfMassage = (
  index: ExerciseIndex.lower_body_trigger | ExerciseIndex.trigger_upper_body,
  tool: Equipment,
): PlanParameters => ({ index, priority: ExercisePriority.PAIN, sets: 2, equipment: [tool] });
