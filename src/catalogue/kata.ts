import type { ExerciseClass } from '../model/Exercise';
import { ExerciseType } from '../model/ExerciseType';
import type { ProgressionEntry } from '../model/Progression';
import { exercise } from './exercise';
import { progression } from './progression';

export type KataStyle = 'shito_ryu' | 'shotokan' | 'goju_ryu';

interface Spellings {
  /** Where it isn't the name in snake case. */
  id?: string;
  /** What the ids of the sequences begin with, where it isn't the kata's id. */
  sequences?: string;
  /** Trained on their own after the last sequence. */
  jumps?: readonly ExerciseClass[];
}

export interface Kata {
  id: string;
  style: KataStyle;
  /** Its place among the katas of the style, from the first that one learns. */
  place: number;
  /** All that its workout consists of. */
  exercises: readonly ExerciseClass[];
  /** One for each sequence. */
  progressions: readonly ProgressionEntry[];
}

/** A kata, cut into `count` sequences that can be trained one by one. */
export function kata(name: string, count: number, style: KataStyle, place: number, spellings: Spellings = {}): Kata {
  const stem = name.toLowerCase().replaceAll(' ', '_');
  const { id = stem, sequences = id, jumps = [] } = spellings;
  const steps = Array.from({ length: count }, (_, index) =>
    exercise(`${sequences}_seq_${String(index + 1).padStart(2, '0')}`),
  );
  const progressions = steps.map((step, index) =>
    progression(`${name} Sequenz ${index + 1}`, ExerciseType.KATA, [], [step]),
  );
  return { id, style, place, exercises: [...steps, ...jumps], progressions };
}
