import deployment from './deployment.json';
import type { MediaFile } from './MediaEntry';
import { hasMedia, mediaFile } from './mediaFile';

const marks: Readonly<Record<string, string>> = deployment.explanations;

/** A film in which the coach explains something, if it has been made. */
export function coachFilm(folder: string, key: string, name: string): MediaFile | undefined {
  const mark = marks[`${folder}/${key}/${name}`];
  return hasMedia && mark ? mediaFile(folder, key, name, mark) : undefined;
}
