import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Spacing } from './Spacing';

interface Props {
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Padding = ({ padding = Number(Spacing.S20), style, children }: Props) => {
  const { environmentService } = useDependencies();
  return (
    <View style={[{ padding: environmentService.getAdjustedSpacings(padding), flexShrink: 1 }, style]}>{children}</View>
  );
};
