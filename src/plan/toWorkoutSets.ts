import type { Exercise } from '../model/Exercise';
import { WorkoutCategory } from '../model/WorkoutCategory';
import { WorkoutSet } from '../model/WorkoutSet';

/** Groups exercises by threes and puts what warms up for them before their set. Without planned sets they are left out. */
export function toWorkoutSets(exercises: readonly Exercise[], label: WorkoutCategory): WorkoutSet[] {
  const warmUpIds = new Set<string>();
  const isNew = ({ id }: Exercise) => !warmUpIds.has(id) && warmUpIds.add(id);

  return group(exercises.filter(({ planSets }) => planSets)).flatMap(members => {
    const rounds = members.map(({ planSets = 0 }) => planSets);
    const set = new WorkoutSet({
      label,
      rounds: Math.max(...rounds),
      exercises: members,
      cleanSet: new Set(rounds).size === 1,
    });
    const warmUp = members.flatMap(exercise => exercise.warmUpExercises()).filter(isNew);
    return warmUp.length ? [toWarmUpSet(warmUp), set] : [set];
  });
}

const toWarmUpSet = (exercises: Exercise[]) => new WorkoutSet({ label: WorkoutCategory.WARMUP, rounds: 1, exercises });

/** A last one doesn't stand alone but joins the three before it. */
function group(exercises: readonly Exercise[]) {
  const groups: Exercise[][] = [];
  exercises.forEach((exercise, index) => {
    const isLast = index === exercises.length - 1;
    if (index === 0 || (index % 3 === 0 && !isLast)) groups.push([]);
    groups.at(-1)?.push(exercise);
  });
  return groups;
}
