import { Text as NativeText, type TextProps } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { useLegibleColor } from './theme/useLegibleColor';
import { useTheme } from './theme/useTheme';

/** Running text, in the phone's own font. */
export const Paragraph = ({ style, ...props }: TextProps) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  const ownStyle = [
    {
      fontSize: environmentService.getAdjustedFontSize(15),
      lineHeight: environmentService.getAdjustedFontSize(24),
      color: text.secondary,
    },
    style,
  ];
  return <NativeText {...props} style={[ownStyle, useLegibleColor(ownStyle)]} />;
};
