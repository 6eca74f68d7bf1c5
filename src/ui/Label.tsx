import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Text } from './Text';
import { useTheme } from './theme/useTheme';

interface Props {
  /** For a place where the brand colour would be too loud. */
  white?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export const Label = ({ white = false, style, children }: Props) => {
  const { environmentService } = useDependencies();
  const { colors, text } = useTheme();
  const look = {
    fontFamily: 'Roboto-Medium',
    fontSize: environmentService.getAdjustedFontSize(12),
    color: white ? text.secondary : colors.brand,
  };
  return <Text style={[look, style]}>{children}</Text>;
};
