import type { ViewStyle } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { VideoView } from '../../platform/video/VideoView';
import { useForegroundPlayback } from './useForegroundPlayback';

interface Props {
  /** A film that ships with the app. */
  source: number | string;
  width: ViewStyle['width'];
  height: ViewStyle['height'];
  resizeMode?: 'cover' | 'contain';
  onError?: (message: string) => void;
  /** Also after a failure. */
  onEnd?: () => void;
}

/** Plays a film once, without controls. */
export const StaticVideo = ({ source, width, height, resizeMode = 'cover', onError, onEnd }: Props) => {
  const { loggingService } = useDependencies();
  const [isPaused] = useForegroundPlayback();

  const fail = (reason: string) => {
    const message = `Error during static video playback: ${reason}`;
    loggingService.error(new Error(message));
    onError?.(message);
    onEnd?.();
  };

  return (
    <VideoView
      source={source}
      style={{ width, height }}
      resizeMode={resizeMode}
      isPaused={isPaused}
      volume={0.7}
      lowersOtherAudio
      onEnd={onEnd}
      onError={fail}
    />
  );
};
