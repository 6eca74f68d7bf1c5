import type { SoundPlayer } from '../SoundPlayer';

/** The file is fetched when it is first played: most are voices for questions that this user may never open. */
export function loadSound(source: number | string, onError: (message: string) => void): SoundPlayer {
  let volume = 1;
  let audio: HTMLAudioElement | undefined;

  const makeAudio = () => {
    const element = new Audio(String(source));
    element.addEventListener('error', () => onError(element.error?.message || 'The file could not be loaded.'));
    return element;
  };

  return {
    load() {
      if (audio && !audio.error) return;
      audio ??= makeAudio();
      // Called during a press, this lets Safari play the sound later without one.
      audio.load();
    },
    setVolume(newVolume) {
      volume = newVolume;
      if (audio) audio.volume = volume;
    },
    play() {
      audio ??= makeAudio();
      // One whose file could not be fetched would stay silent for good.
      if (audio.error) audio.load();
      audio.volume = volume;
      audio.currentTime = 0;
      // Refused before the first touch of the page, and ended by a stop.
      audio.play().catch(() => {});
    },
    stop() {
      if (!audio) return;
      audio.pause();
      audio.currentTime = 0;
    },
  };
}
