export const MAX_LEVEL = 100;

/** A level takes 500 points; from level 10, 20, 30, 40 and 50 on it takes 500 more. */
export function requiredXpToAdvance(level: number) {
  return 500 * Math.min(Math.floor(level / 10) + 1, 6);
}

/** The level that the experience reaches, and the experience at which that level begins. */
export function findLevel(xp: number) {
  let level = 1;
  let minXp = 0;
  while (level < MAX_LEVEL && xp >= minXp + requiredXpToAdvance(level)) {
    minXp += requiredXpToAdvance(level);
    level += 1;
  }
  return { level, minXp };
}
