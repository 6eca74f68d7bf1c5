import { Platform, StyleSheet, View } from 'react-native';
import { Translations } from '../services/Translations';
import { SlideControl } from './SlideControl';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useTheme } from './theme/useTheme';

interface Props {
  /** Its name for a screen reader: usually the question it answers. */
  label: string;
  /** None before the first answer. */
  value?: number;
  minValue: number;
  maxValue: number;
  step: number;
  onChange: (value: number) => void;
}

/** Chooses one of a few numbers. */
export const Slider = ({ label, value, minValue, maxValue, step, onChange }: Props) => {
  const { colors, stroke, text } = useTheme();
  const positions = Array.from(
    { length: Math.floor((maxValue - minValue) / step) + 1 },
    (_, index) => minValue + index * step,
  );
  return (
    <View style={styles.column}>
      <View aria-hidden style={[styles.row, styles.numbers]}>
        {positions.map(position => (
          <Touchable
            key={position}
            hasOwnButton
            onPress={() => onChange(position)}
            hitSlop={{ top: 16, bottom: 10 }}
            style={styles.box}
          >
            <Text
              style={[styles.number, position === value ? styles.selected : { color: text.tertiary }]}
              numberOfLines={1}
            >
              {position}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={[styles.row, styles.markers]}>
        {positions.map(position => (
          <View key={position} style={styles.marker} />
        ))}
      </View>
      <SlideControl
        label={label}
        value={value ?? minValue}
        valueText={value === undefined ? Translations.application('no_answer') : undefined}
        minValue={minValue}
        maxValue={maxValue}
        step={step}
        onSlide={onChange}
        onRelease={onChange}
        thumb={{ width: 17, height: 38, borderRadius: 4, color: colors.brand, opacity: value === undefined ? 0.5 : 1 }}
        track={{ height: 1.6, color: stroke.light, passedColor: stroke.light }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { marginTop: 40, justifyContent: 'center' },
  row: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'space-between' },
  // Wider than the markers, so the row reaches out to keep each number above its marker.
  numbers: { bottom: '100%', marginHorizontal: -4, alignItems: 'flex-end' },
  box: { width: 25, alignItems: 'center' },
  number: { fontSize: 12, flexShrink: 0 },
  selected: { fontSize: 18, fontWeight: 'bold', bottom: 8 },
  markers: { alignItems: 'center' },
  marker: {
    width: 1.6,
    height: Platform.OS === 'ios' ? 12 : 9,
    marginHorizontal: 8,
    borderRadius: 1,
    backgroundColor: '#545454',
  },
});
