import type { SupportedLanguage } from '../../edition/languages';

/** One text as a native speaker of each country would put it. */
export type LocalizedText = Record<SupportedLanguage, string>;

export type LocalizedTexts = Record<string, LocalizedText>;
