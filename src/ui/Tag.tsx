import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { Surface } from './theme/Surface';
import { useTheme } from './theme/useTheme';

interface Props {
  label: string;
  isHighlighted?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const Tag = ({ label, isHighlighted = false, onPress, style }: Props) => {
  const { environmentService } = useDependencies();
  const { colors, fill, text } = useTheme();
  const backgroundColor = isHighlighted ? colors.brand : fill.light;
  const chip = [styles.tag, { backgroundColor }, style];
  const words = (
    <Text
      style={[
        { fontSize: environmentService.isTablet ? 18 : 14 },
        { color: isHighlighted ? text.primary : text.secondary },
      ]}
    >
      {label.toUpperCase()}
    </Text>
  );
  return (
    <Surface color={backgroundColor}>
      {onPress ? (
        <Touchable
          label={label}
          role="radio"
          aria-checked={isHighlighted}
          onPress={onPress}
          // The keyboard stops at the chosen one; its arrows lead to the others.
          tabIndex={isHighlighted ? 0 : -1}
          hitSlop={touchArea}
          style={chip}
        >
          {words}
        </Touchable>
      ) : (
        <View style={chip}>{words}</View>
      )}
    </Surface>
  );
};

const touchArea = { top: 10, bottom: 10 };

const styles = StyleSheet.create({
  tag: { borderRadius: 5, marginRight: 10, paddingHorizontal: 12, paddingVertical: 7 },
});
