import { TextInput as NativeTextInput, StyleSheet, type TextInputProps, View } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Text } from './Text';
import { useTheme } from './theme/useTheme';

interface Props extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'placeholder' | 'style'> {
  value: string;
  /** The placeholder, and the field's name. */
  label: string;
  onChange: (text: string) => void;
}

export const InputOutlined = ({ value, label, onChange, ...props }: Props) => {
  const { environmentService } = useDependencies();
  const { fill, stroke, text } = useTheme();
  return (
    <View style={styles.frame}>
      <NativeTextInput
        aria-label={label}
        {...props}
        value={value}
        onChangeText={typed => onChange(typed.trim())}
        selectionColor={fill.strong}
        style={[
          styles.field,
          {
            height: environmentService.isTablet ? 64 : 54,
            color: text.primary,
            borderColor: stroke.subtle,
            fontSize: environmentService.getAdjustedFontSize(20),
          },
        ]}
      />
      {!value && (
        // A field's own placeholder can't break into lines, and the buttons beside it leave little room.
        <View aria-hidden pointerEvents="none" style={styles.placeholder}>
          <Text
            numberOfLines={2}
            style={[styles.label, { color: text.tertiary, fontSize: environmentService.getAdjustedFontSize(12) }]}
          >
            {label.toUpperCase()}
          </Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    flexShrink: 1,
    // Browsers give a field a width of its own, which pushes the buttons beside it out of the row.
    flexBasis: 0,
    // Three digits.
    minWidth: 56,
  },
  field: {
    width: '100%',
    paddingHorizontal: 4,
    textAlign: 'center',
    letterSpacing: 0.6,
    fontWeight: 'bold',
    borderWidth: 1.5,
    borderRadius: 7,
  },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 3 },
  label: { textAlign: 'center', letterSpacing: 0 },
});
