/** A question's voice-over stands under the question's id in this form. */
export function toCamelCase(id: string) {
  return id.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase());
}
