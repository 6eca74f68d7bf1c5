import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  style: ViewStyle;
  children: ReactNode;
}

/** Content with the line of the timeline on its left. */
export const TimelineSection = ({ style, children }: Props) => (
  <View style={[styles.section, { borderColor: useTheme().stroke.light }, style]}>{children}</View>
);

const styles = StyleSheet.create({
  // iOS dots a line only all around.
  section: { borderLeftWidth: 1, borderStyle: Platform.OS === 'ios' ? 'solid' : 'dotted' },
});
