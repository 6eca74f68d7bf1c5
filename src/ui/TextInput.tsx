import type { Ref } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { useTheme } from './theme/useTheme';

interface Props extends TextInputProps {
  ref?: Ref<NativeTextInput>;
}

/** A plain text field. It takes its name from its placeholder, unless it is given one. */
export const TextInput = ({ style, ...props }: Props) => {
  const { text } = useTheme();
  return (
    <NativeTextInput
      aria-label={props.placeholder}
      {...props}
      style={[styles.input, { color: text.primary, borderColor: text.primary }, style]}
    />
  );
};

const styles = StyleSheet.create({
  input: {
    fontFamily: 'Roboto-Regular',
    letterSpacing: 0.6,
    flexShrink: 1,
    flexWrap: 'wrap',
    borderWidth: 1,
    padding: 8,
    borderRadius: 4,
  },
});
