import { StyleSheet } from 'react-native';
import { ButtonBody, type ButtonProps } from './ButtonBody';
import { elevation } from './elevation';
import { useTheme } from './theme/useTheme';

export const ButtonFilled = ({ style, ...props }: ButtonProps) => {
  const { colors, text } = useTheme();
  return (
    <ButtonBody
      {...props}
      fillColor={props.fillColor ?? colors.brand}
      strokeColor={props.strokeColor ?? text.primary}
      style={[styles.filled, style]}
    />
  );
};

const styles = StyleSheet.create({
  filled: { borderRadius: 5, ...elevation(3) },
});
