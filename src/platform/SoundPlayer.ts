/** One sound file, ready to be heard. */
export interface SoundPlayer {
  setVolume(volume: number): void;
  /** From the start, also while it is still sounding. */
  play(): void;
  /** Silences it and rewinds. */
  stop(): void;
}
