import type { MediaFile } from '../../content/media/MediaEntry';
import { useDependencies } from '../../dependencies/useDependencies';

/** Logs why a film can't be played, in the player's own words, and gives those for the user. */
export function useBrokenFilm() {
  const { loggingService } = useDependencies();
  return (film: MediaFile | undefined, reason: string) => {
    loggingService.warn(`A film could not be played: ${reason}`, { filename: film?.filename });
    return 'The file could not be loaded.';
  };
}
