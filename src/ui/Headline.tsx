import type { Ref } from 'react';
import type { Text as NativeText, TextProps } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { headingLevel } from './headingLevel';
import { Text } from './Text';

interface Props extends TextProps {
  ref?: Ref<NativeText>;
  small?: boolean;
  large?: boolean;
}

export const Headline = ({ small = false, large = false, style, ...props }: Props) => {
  const { environmentService } = useDependencies();
  const fontSize = environmentService.getAdjustedFontSize(small ? 16 : large ? 30 : 22);
  return (
    <Text
      {...headingLevel(large ? 1 : 2)}
      {...props}
      style={[{ fontSize, lineHeight: fontSize * 1.4, fontFamily: 'Roboto', fontWeight: 'bold' }, style]}
    />
  );
};
