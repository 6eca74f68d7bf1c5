/** A date that reads the same in every language: 2024-03-05. */
export const getLocalizedDate = (time: number) => new Date(time).toISOString().slice(0, 10);
