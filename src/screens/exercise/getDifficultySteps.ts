import type { Exercise } from '../../model/Exercise';

export interface DifficultyStep {
  exerciseId: string;
  /** The one that the user trains. */
  isCurrentDifficulty: boolean;
  /** The one that was prescribed. */
  isBaseDifficulty: boolean;
}

/** The longest chain of the catalogue has 8 exercises. */
const longestChain = 100;

/** The exercise's chain of variations, easiest first. Undefined for one that never ends. */
export function getDifficultySteps(exercise: Exercise): DifficultyStep[] | undefined {
  const current = exercise.difficultyAdjustedVariation;
  const easier = walk(current, variation => variation.getEasierVariation());
  const harder = walk(current, variation => variation.getHarderVariation());
  if (!easier || !harder) return undefined;
  return [...easier.reverse(), current, ...harder].map(variation => ({
    exerciseId: variation.id,
    isCurrentDifficulty: variation === current,
    isBaseDifficulty: variation.id === exercise.id,
  }));
}

function walk(start: Exercise, getNext: (exercise: Exercise) => Exercise | undefined) {
  const passed: Exercise[] = [];
  for (let next = getNext(start); next; next = getNext(next)) {
    passed.push(next);
    if (passed.length > longestChain) return undefined;
  }
  return passed;
}
