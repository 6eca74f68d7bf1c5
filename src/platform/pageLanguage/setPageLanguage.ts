/** Screen readers choose their voice by it, and browsers offer to translate what isn't in the user's language. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language.replace('_', '-');
}
