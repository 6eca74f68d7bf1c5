import type { WorkoutSet } from '../../model/WorkoutSet';
import { Translations } from '../../services/Translations';

/** How often a set is run: "3 Rounds". In a mixed set that is up to each exercise. */
export function getRounds({ cleanSet, rounds }: WorkoutSet) {
  if (!cleanSet) return Translations.application('mixed_set');
  return `${rounds} ${Translations.application(rounds > 1 ? 'rounds' : 'round')}`;
}
