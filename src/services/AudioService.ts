import type { SoundPlayer } from '../platform/SoundPlayer';
import { configureAudioSession } from '../platform/sound/configureAudioSession';
import { Sounds } from './Sounds';

/** Plays the app's sounds, unless the user has switched them off. */
export class AudioService {
  constructor(private readonly settingsStore: { readonly audioEnabled: boolean }) {
    configureAudioSession();
  }

  playSound(sound: SoundPlayer, volume = 1) {
    if (!this.settingsStore.audioEnabled) return;
    sound.setVolume(volume);
    sound.play();
  }

  stopSound(sound: SoundPlayer) {
    if (this.settingsStore.audioEnabled) sound.stop();
  }

  stopAllSound() {
    for (const sound of Object.values(Sounds)) this.stopSound(sound);
  }

  /** A question's voice would go on talking to the next user. */
  forgetUser() {
    this.stopAllSound();
  }
}
