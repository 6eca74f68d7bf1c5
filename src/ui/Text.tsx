import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { useLegibleColor } from './theme/useLegibleColor';
import { useTheme } from './theme/useTheme';

/** Callers that set a font size scale it for tablets themselves. */
export const Text = ({ style, ...props }: TextProps) => {
  const { text } = useTheme();
  const ownStyle = [styles.text, { color: text.primary }, style];
  return <NativeText {...props} style={[ownStyle, useLegibleColor(ownStyle)]} />;
};

const styles = StyleSheet.create({
  text: { fontFamily: 'Roboto-Regular', letterSpacing: 0.6, flexShrink: 1, flexWrap: 'wrap' },
});
