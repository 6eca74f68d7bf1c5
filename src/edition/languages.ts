export const SupportedLanguage = { de_DE: 'de_DE', en_GB: 'en_GB', pt_PT: 'pt_PT', es_ES: 'es_ES' } as const;
export type SupportedLanguage = keyof typeof SupportedLanguage;

/** Languages in which videos exist; every other one gets the English video. */
export const VideoLanguage = { de_DE: 'de_DE', en_GB: 'en_GB' } as const;
export type VideoLanguage = keyof typeof VideoLanguage;
