import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A place that waits to be filled. */
export const DashedBox = ({ style, children }: Props) => {
  const { stroke } = useTheme();
  return <View style={[styles.box, { borderColor: stroke.light }, style]}>{children}</View>;
};

const styles = StyleSheet.create({
  box: { minHeight: 160, padding: 12, borderWidth: 1.5, borderStyle: 'dashed', borderRadius: 6 },
});
