import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoControls {
  seek(seconds: number): void;
}

/** A film without controls of its own. Times are seconds. */
export interface VideoViewProps {
  ref?: Ref<VideoControls>;
  /** A file's address, or a film that ships with the app. */
  source: string | number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  isPaused?: boolean;
  isLooping?: boolean;
  isMuted?: boolean;
  volume?: number;
  /** Else other apps' music goes on as it is. */
  lowersOtherAudio?: boolean;
  /** How often `onProgress` is called, in milliseconds. */
  progressInterval?: number;
  onLoad?(video: { duration: number }): void;
  onProgress?(position: number): void;
  onEnd?(): void;
  onError?(message: string): void;
}
