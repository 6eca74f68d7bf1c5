/** A page's title is of the first level, its headlines are of the second. Only browsers know levels. */
export const headingLevel = (level: 1 | 2) => ({ role: 'heading', 'aria-level': level }) as const;
