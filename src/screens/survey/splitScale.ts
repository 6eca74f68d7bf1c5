/** A question may end in a scale, such as "How high is your heel? 1 knee, 2 hip, 3 ribs, 4 shoulder, 5 head." */
export function splitScale(question: string) {
  const [, words = question, scale] = /^(.*?) (1 .*, 5 .*)\.$/.exec(question) ?? [];
  return { words, steps: scale?.split(/, (?=\d )/) ?? [] };
}
