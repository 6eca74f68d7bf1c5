/** What is stored of an achievement could not be taken over. */
export class AchievementRestoreError extends Error {
  override readonly name = 'AchievementRestoreError';

  constructor(achievementId: string, stored: unknown, cause: unknown) {
    super(`The achievement "${achievementId}" could not be restored from ${JSON.stringify(stored)}: ${cause}`, {
      cause,
    });
  }
}
