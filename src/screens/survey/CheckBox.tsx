import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Text } from '../../ui/Text';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  label: string;
  isSelected: boolean;
  onPress: (isSelected: boolean) => void;
  /** Round: one of several choices that exclude each other. */
  circle?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CheckBox = ({ label, isSelected, onPress, circle = false, style }: Props) => {
  const { environmentService } = useDependencies();
  const { colors, stroke, text } = useTheme();
  const corners = circle ? round : square;
  return (
    <Touchable
      hasWords
      role={circle ? 'radio' : 'checkbox'}
      aria-checked={isSelected}
      onPress={() => onPress(!isSelected)}
      hitSlop={touchArea}
      style={[styles.row, style]}
    >
      <View style={[styles.box, corners.box, { borderColor: isSelected ? text.secondary : stroke.medium }]}>
        {isSelected && <View style={[styles.mark, corners.mark, { backgroundColor: colors.brand }]} />}
      </View>
      <Text
        style={{
          fontSize: environmentService.getAdjustedFontSize(16),
          fontWeight: isSelected ? 'bold' : 'normal',
          color: isSelected ? text.primary : text.secondary,
        }}
      >
        {label}
      </Text>
    </Touchable>
  );
};

const touchArea = { top: 8, bottom: 8, left: 10, right: 50 };
const markSize = Platform.OS === 'ios' ? 10 : 10.5;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 15 },
  box: { width: 23, height: 23, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  mark: { width: markSize, height: markSize },
});

const round = { box: { borderRadius: 21 }, mark: { borderRadius: 11 } };
const square = { box: { borderRadius: 6 }, mark: { borderRadius: 2 } };
