import { useEventListener } from 'expo';
import { VideoView as ExpoVideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import type { VideoViewProps } from '../VideoViewProps';

export function VideoView({
  ref,
  source,
  style,
  resizeMode = 'cover',
  isPaused = false,
  isLooping = false,
  isMuted = false,
  volume = 1,
  lowersOtherAudio = false,
  progressInterval = 1000,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoViewProps) {
  const player = useVideoPlayer(source);

  useEffect(() => {
    player.loop = isLooping;
    player.muted = isMuted;
    player.volume = volume;
    player.audioMixingMode = lowersOtherAudio ? 'duckOthers' : 'mixWithOthers';
    player.timeUpdateEventInterval = progressInterval / 1000;
  }, [player, isLooping, isMuted, volume, lowersOtherAudio, progressInterval]);

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
      onProgress?.(seconds);
    },
  }));

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ error }) => error && onError?.(error.message));

  // A texture is drawn like any other view: the usual surface ignores rounded corners and shows black first.
  return (
    <ExpoVideoView
      player={player}
      style={style}
      contentFit={resizeMode}
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      surfaceType="textureView"
    />
  );
}
