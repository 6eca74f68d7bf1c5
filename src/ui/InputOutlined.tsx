import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { useDependencies } from '../app/useDependencies';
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
  const fontSize = environmentService.getAdjustedFontSize(value ? 20 : 12);
  return (
    <NativeTextInput
      aria-label={label}
      {...props}
      value={value}
      onChangeText={typed => onChange(typed.trim())}
      placeholder={label.toUpperCase()}
      placeholderTextColor={text.tertiary}
      selectionColor={fill.strong}
      style={[
        styles.field,
        {
          height: environmentService.isTablet ? 64 : 54,
          color: text.primary,
          borderColor: stroke.subtle,
          fontSize,
          fontWeight: value ? 'bold' : 'normal',
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexShrink: 1,
    // Browsers give a field a width of its own, which pushes the buttons beside it out of the row.
    flexBasis: 0,
    minWidth: 0,
    paddingHorizontal: 20,
    textAlign: 'center',
    letterSpacing: 0.6,
    borderWidth: 1.5,
    borderRadius: 7,
  },
});
