/** Phones read an app's texts in the phone's own language. */
export function setPageLanguage(_language: string) {}
