import { useLayoutEffect, useRef } from 'react';
import { type Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { Text } from './Text';

/** One line, which shrinks where it is too long for its place. */
export const FittingText = ({ style, ...props }: TextProps) => {
  const line = useRef<NativeText>(null);
  const fit = () => {
    const element = line.current as unknown as HTMLElement | null;
    if (!element) return;
    let { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
    element.style.fontSize = `${fontSize}px`;
    // More than once: the gaps between the letters stay as wide as they are.
    while (element.clientWidth < element.scrollWidth && fontSize > 1) {
      fontSize = Math.floor((fontSize * element.clientWidth) / element.scrollWidth);
      element.style.fontSize = `${fontSize}px`;
    }
  };
  useLayoutEffect(fit);
  return <Text {...props} ref={line} numberOfLines={1} onLayout={fit} style={[style, styles.line]} />;
};

const styles = StyleSheet.create({
  // Its width must not depend on its letters. Browsers tell widths in whole pixels: for less than one no dots are needed.
  line: { alignSelf: 'stretch', textOverflow: 'clip' } as TextStyle,
});
