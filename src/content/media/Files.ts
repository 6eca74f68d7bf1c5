import { exerciseMedia } from './exerciseMedia';
import type { MediaEntry } from './MediaEntry';
import { questionMedia } from './questionMedia';
import { standIn } from './standIns';
import { workoutMedia } from './workoutMedia';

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
