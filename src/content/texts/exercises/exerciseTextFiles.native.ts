import type { SupportedLanguage } from '../../../edition/languages';
import type { ExerciseTextFile } from './ExerciseText';

const languages: Record<SupportedLanguage, () => { files: readonly ExerciseTextFile[] }> = {
  de_DE: () => require('./de_DE'),
  en_GB: () => require('./en_GB'),
  es_ES: () => require('./es_ES'),
  pt_PT: () => require('./pt_PT'),
};

/** On a phone they came with the app; a language is read when it is first asked for. */
export const exerciseTextFiles = (language: SupportedLanguage) => languages[language]().files;
