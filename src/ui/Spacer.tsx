import { View } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Spacing } from './Spacing';
import { useTheme } from './theme/useTheme';

interface Props {
  spacing?: Spacing;
  showLine?: boolean;
}

/** A gap, half of it above and half below the line that may run through it. */
export const Spacer = ({ spacing = Spacing.S8, showLine = false }: Props) => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  const look = showLine ? { height: 1, backgroundColor: stroke.subtle, opacity: 0.5 } : { height: 0 };
  return (
    <View
      style={[look, { width: '100%', marginVertical: environmentService.getAdjustedSpacings(Number(spacing) / 2) }]}
    />
  );
};
