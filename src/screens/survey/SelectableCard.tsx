import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OutlinedCard } from '../../ui/OutlinedCard';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  isSelected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of several choices that exclude each other. */
export const SelectableCard = ({ isSelected, onPress, style, children }: Props) => {
  const { colors, stroke } = useTheme();
  const frame = { borderWidth: 2, borderColor: isSelected ? colors.brand : stroke.subtle } as const;
  return (
    <OutlinedCard
      hasWords
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      activeOpacity={1}
      style={[{ flexDirection: 'column' }, frame, style]}
    >
      {children}
    </OutlinedCard>
  );
};
