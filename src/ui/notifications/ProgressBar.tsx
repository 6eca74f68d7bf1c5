import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { reducedMotion } from '../reducedMotion';
import { useTheme } from '../theme/useTheme';

interface Props {
  /** In percent. */
  progress: number;
  height: number;
  color?: string;
  rounded?: boolean;
  /** Starts and ends gently. */
  bezier?: boolean;
  /** In milliseconds; 0 jumps. */
  animationDuration?: number;
}

const gentle = Easing.bezier(0.76, 0.2, 0.17, 0.96);

export const ProgressBar = ({
  progress,
  height,
  color,
  rounded = false,
  bezier = false,
  animationDuration = 1000,
}: Props) => {
  const { colors, fill } = useTheme();
  const [width, setWidth] = useState(0);
  const [position] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed easing alone moves nothing.
  useLayoutEffect(() => {
    if (width === 0) return;
    const duration = reducedMotion.isOn ? 0 : animationDuration;
    if (duration === 0) {
      position.setValue(progress);
      return;
    }
    const movement = Animated.timing(position, {
      toValue: progress,
      duration,
      easing: bezier ? gentle : Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [progress, width, animationDuration]);

  const corners = { borderRadius: rounded ? 4 : 0 };
  const translateX = position.interpolate({ inputRange: [0, 100], outputRange: [-width, 0] });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, corners, { height, backgroundColor: fill.medium }]}
    >
      {width > 0 && (
        <Animated.View
          style={[corners, { width, height, backgroundColor: color ?? colors.brand, transform: [{ translateX }] }]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden' },
});
