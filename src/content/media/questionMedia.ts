import { coachFilm } from './coachFilm';
import deployment from './deployment.json';
import type { MediaEntry } from './MediaEntry';
import { hasMedia, mediaFile } from './mediaFile';

type Marks = Readonly<Record<string, string>>;
const films: Marks = deployment.questions;
/** The second picture of a question is the tennis edition's own. */
const pictures: Marks = deployment.pictures;
const entries = new Map<string, MediaEntry>();

/** The film of a question's self-test, or its pictures. Always the same object. */
export function questionMedia(id: string): MediaEntry | undefined {
  if (!hasMedia) return undefined;
  const entry = entries.get(id) ?? makeEntry(id);
  if (entry) entries.set(id, entry);
  return entry;
}

function makeEntry(id: string): MediaEntry | undefined {
  const file = (name: string, mark?: string) => mediaFile('questions', id, name, mark);
  const explanations = { de_DE: explained(id, 'de'), en_GB: explained(id, 'en') };
  if (films[id]) {
    const [still, clip] = films[id].split(' ');
    return { placeholders: [file(`${id}_placeholder.jpg`, still)], videos: [file(`${id}.mp4`, clip)], explanations };
  }
  const marks = pictures[id]?.split(' ');
  return marks && { images: marks.map((mark, i) => file(i ? `${id}_quellin.jpg` : `${id}.jpg`, mark)), explanations };
}

const explained = (id: string, language: string) =>
  [id, `${id}_quellin`].flatMap(name => coachFilm('questions', id, `${name}_explanations_${language}.mp4`) ?? []);
