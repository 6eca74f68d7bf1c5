import type { MediaEntry } from '../../model/MediaEntry';
import deployment from './deployment.json';
import { hasMedia, mediaFile } from './mediaFile';

const marks: Readonly<Record<string, string>> = deployment.questions;
const entries = new Map<string, MediaEntry>();

/** The film of a question's self-test. Always the same object. */
export function questionMedia(id: string): MediaEntry | undefined {
  if (!marks[id] || !hasMedia) return undefined;
  const [still, clip] = marks[id].split(' ');
  const entry = entries.get(id) ?? {
    placeholders: [mediaFile('questions', id, `${id}_placeholder.jpg`, still)],
    videos: [mediaFile('questions', id, `${id}.mp4`, clip)],
  };
  entries.set(id, entry);
  return entry;
}
