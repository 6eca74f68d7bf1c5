import { exerciseMedia } from '../content/media/exerciseMedia';
import { questionMedia } from '../content/media/questionMedia';
import { workoutMedia } from '../content/media/workoutMedia';
import type { MediaEntry, MediaTable } from './MediaEntry';

/** Where the films and pictures of exercises, questions and workouts are kept. */
export const Files = {
  exercise: (id: string) => find('exercise', exerciseMedia, id),
  workout: (id: string) => find('workout', workoutMedia, id),
  question: (id: string): MediaEntry | undefined => questionMedia[id],
};

function find(what: string, table: MediaTable, id: string): MediaEntry {
  const entry = table[id];
  if (!entry) console.debug(`No metadata found for ${what} with key:`, id);
  return entry ?? table.placeholder;
}
