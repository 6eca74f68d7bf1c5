import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Spreads its children along its main axis, with the free space between them. */
export const SpaceBetween = ({ style, children }: Props) => <View style={[styles.spread, style]}>{children}</View>;

const styles = StyleSheet.create({
  spread: { justifyContent: 'space-between', flexGrow: 1, flexShrink: 1 },
});
