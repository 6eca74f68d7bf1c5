import { useLayoutEffect, useRef } from 'react';
import { type Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { Text } from './Text';

/** One line, which shrinks where it is too long for its place. */
export const FittingText = ({ style, ...props }: TextProps) => {
  const line = useRef<NativeText>(null);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const fit = () => {
    const element = line.current as unknown as HTMLElement | null;
    if (!element) return;
    element.style.fontSize = `${fontSize}px`;
    const share = element.clientWidth / element.scrollWidth;
    if (share < 1) element.style.fontSize = `${Math.floor(fontSize * share)}px`;
  };
  useLayoutEffect(fit);
  return <Text {...props} ref={line} numberOfLines={1} onLayout={fit} style={[style, styles.line]} />;
};

const styles = StyleSheet.create({
  // Its width must not depend on its letters.
  line: { alignSelf: 'stretch' },
});
