import deployment from './deployment.json';
import type { MediaEntry } from './MediaEntry';
import { hasMedia, mediaFile } from './mediaFile';

const marks: Readonly<Record<string, string>> = deployment.workouts;
const entries = new Map<string, MediaEntry>();

/** The card picture of a built-in workout or kata. Always the same object. */
export function workoutMedia(id: string): MediaEntry | undefined {
  if (!hasMedia || !marks[id]) return undefined;
  const entry = entries.get(id) ?? { thumbnail: mediaFile('workouts', id, `${id}_thumbnail.jpg`, marks[id]) };
  entries.set(id, entry);
  return entry;
}
