import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import type { SoundPlayer } from '../SoundPlayer';

/**
 * The player is made when the sound is first played: each one holds a decoder and a media session of the phone, which
 * has too few for all sounds of the app.
 */
export function loadSound(source: number | string, onError: (message: string) => void): SoundPlayer {
  let volume = 1;
  let player: AudioPlayer | undefined;
  let isWanted = false;

  const makePlayer = () => {
    const newPlayer = createAudioPlayer(source);
    newPlayer.addListener('playbackStatusUpdate', ({ error }) => {
      if (error) onError(error);
    });
    return newPlayer;
  };

  return {
    load() {
      player ??= makePlayer();
    },
    setVolume(newVolume) {
      volume = newVolume;
      if (player) player.volume = volume;
    },
    async play() {
      isWanted = true;
      const isFresh = !player;
      player ??= makePlayer();
      player.volume = volume;
      // A player that has ended stays there until it is taken back.
      if (!isFresh) await player.seekTo(0);
      if (isWanted) player.play();
    },
    stop() {
      isWanted = false;
      player?.pause();
      player?.seekTo(0);
    },
  };
}
