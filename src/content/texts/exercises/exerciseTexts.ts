import type { ExerciseText } from './ExerciseText';
import { exerciseTextFiles } from './exerciseTextFiles';
import titles from './titles.json';

type Language = keyof typeof exerciseTextFiles;

const languages: Partial<Record<Language, Map<string, ExerciseText>>> = {};

/** The texts of an exercise in one language. Callers only read the lists: they are the same at each call. */
export function exerciseTexts(language: Language, id: string): ExerciseText | undefined {
  languages[language] ??= readTexts(language);
  return languages[language].get(id);
}

const noText: ExerciseText = { name: '', variation: '', purpose: '', summary: [], reason: [], description: [] };

function readTexts(language: Language) {
  const entries = new Map(exerciseTextFiles[language]().flatMap(file => Object.entries(file)));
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
