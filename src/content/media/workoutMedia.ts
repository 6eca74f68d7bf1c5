import deployment from './deployment.json';
import type { MediaEntry } from './MediaEntry';
import { hasMedia, mediaFile } from './mediaFile';
import { standIn } from './standIns';

const marks: Readonly<Record<string, string>> = deployment.workouts;
const entries = new Map<string, MediaEntry>();

/** The card picture of a built-in workout or kata. Always the same object. */
export function workoutMedia(id: string): MediaEntry | undefined {
  if (!marks[id]) return undefined;
  if (!hasMedia) return standIn('strength');
  const entry = entries.get(id) ?? { thumbnail: mediaFile('workouts', id, `${id}_thumbnail.jpg`, marks[id]) };
  entries.set(id, entry);
  return entry;
}
