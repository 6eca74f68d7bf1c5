import { exerciseMedia } from '../content/media/exerciseMedia';
import { questionMedia } from '../content/media/questionMedia';
import { standIn } from '../content/media/standIns';
import { workoutMedia } from '../content/media/workoutMedia';
import type { MediaEntry } from './MediaEntry';

/** Where the films and pictures of exercises, questions and workouts are kept. The same key always gives the same object. */
export const Files = {
  exercise: (id: string): MediaEntry => exerciseMedia(id) ?? replace('exercise', id),
  workout: (id: string): MediaEntry => workoutMedia(id) ?? replace('workout', id),
  question: (id: string): MediaEntry | undefined => questionMedia(id),
};

function replace(what: string, id: string) {
  if (id !== 'placeholder') console.debug(`No metadata found for ${what} with key:`, id);
  return standIn('strength');
}
