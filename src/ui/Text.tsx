import type { Ref } from 'react';
import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { useLegibleColor } from './theme/useLegibleColor';
import { useTheme } from './theme/useTheme';

interface Props extends TextProps {
  ref?: Ref<NativeText>;
}

/** Any larger, tab names and the labels of buttons are cut off. Running text grows on. */
const LARGEST_SCALE = 1.3;

/** Callers that set a font size scale it for tablets themselves. */
export const Text = ({ style, ...props }: Props) => {
  const { text } = useTheme();
  const ownStyle = [styles.text, { color: text.primary }, style];
  return <NativeText maxFontSizeMultiplier={LARGEST_SCALE} {...props} style={[ownStyle, useLegibleColor(ownStyle)]} />;
};

const styles = StyleSheet.create({
  text: { fontFamily: 'Roboto-Regular', letterSpacing: 0.6, flexShrink: 1, flexWrap: 'wrap' },
});
