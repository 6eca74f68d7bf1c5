/** One sound file, ready to be heard. */
export interface SoundPlayer {
  /** Readies it to be heard on time later. Playing does so too. */
  load(): void;
  setVolume(volume: number): void;
  /** From the start, also while it is still sounding. */
  play(): void;
  /** Silences it and rewinds. */
  stop(): void;
}
