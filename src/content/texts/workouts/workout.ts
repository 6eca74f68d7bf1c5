import type { SupportedLanguage } from '../../../edition/languages';
import type { LocalizedText } from '../LocalizedText';

interface WorkoutText {
  name: string;
  description: string;
  equipment: string[];
}

/** A workout's texts by language. Many names are the same everywhere, and one text stands for them all. */
export function workout(
  name: string | LocalizedText,
  description: LocalizedText,
  equipment: LocalizedText[] = [],
): Record<SupportedLanguage, WorkoutText> {
  const inLanguage = (language: SupportedLanguage) => ({
    name: typeof name === 'string' ? name : name[language],
    description: description[language],
    equipment: equipment.map(item => item[language]),
  });
  return {
    de_DE: inLanguage('de_DE'),
    en_GB: inLanguage('en_GB'),
    es_ES: inLanguage('es_ES'),
    pt_PT: inLanguage('pt_PT'),
  };
}
