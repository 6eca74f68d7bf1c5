/** The text with its first character in upper case. */
export function capitalize(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1);
}
