import type { CycleCategory } from '../../plan/cycles';
import type { ChangeLook } from './DataRow';

/** What it means for the user when the score of a category rises. */
export const categoryLooks: Record<CycleCategory['id'], ChangeLook> = {
  body_mass_index: 'neutral',
  strength: 'good',
  strength_endurance: 'good',
  agility: 'good',
  problems: 'bad',
};
