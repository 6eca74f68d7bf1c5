import type { TextProps } from 'react-native';
import { Text } from './Text';

/** One line, which shrinks where it is too long for its place. */
export const FittingText = (props: TextProps) => (
  <Text {...props} numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.3} />
);
