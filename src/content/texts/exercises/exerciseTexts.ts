import type { SupportedLanguage } from '../../../edition/languages';
import type { ExerciseText, ExerciseTextFile } from './ExerciseText';
import { exerciseTextFiles } from './exerciseTextFiles';
import titles from './titles.json';

const none: readonly ExerciseTextFile[] = [];
const read = new WeakMap<readonly ExerciseTextFile[], ReadonlyMap<string, ExerciseText>>();

/** The texts of an exercise in one language, at first perhaps only its title. Callers only read the lists: they are the same at each call. */
export function exerciseTexts(language: SupportedLanguage, id: string): ExerciseText | undefined {
  const files = exerciseTextFiles(language) ?? none;
  const texts = read.get(files) ?? readTexts(files);
  read.set(files, texts);
  return texts.get(id);
}

const noText: ExerciseText = { name: '', variation: '', purpose: '', summary: [], reason: [], description: [] };

function readTexts(files: readonly ExerciseTextFile[]) {
  const entries = new Map(files.flatMap(file => Object.entries(file)));
  const texts = new Map<string, ExerciseText>();
  for (const [name, variations] of Object.entries(titles)) {
    for (const [id, variation] of Object.entries(variations)) {
      texts.set(id, textOf(id, { name, variation }));
    }
  }
  return texts;

  function textOf(id: string, title?: Pick<ExerciseText, 'name' | 'variation'>): ExerciseText {
    const { like, ...own } = entries.get(id) ?? {};
    return { ...(like ? textOf(like) : noText), ...title, ...own };
  }
}
