import { setAudioModeAsync } from 'expo-audio';

/** Sounds are heard with the silent switch on and leave other apps' music playing. */
export function configureAudioSession() {
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(error =>
    console.warn('The audio session could not be set up.', error),
  );
}
