import { StyleSheet } from 'react-native';
import { ButtonBody, type ButtonProps } from './ButtonBody';
import { useTheme } from './theme/useTheme';

export const ButtonOutlined = ({ style, ...props }: ButtonProps) => {
  const { fill, stroke } = useTheme();
  return (
    <ButtonBody
      {...props}
      fillColor={props.fillColor ?? fill.subtle}
      strokeColor={props.strokeColor ?? stroke.medium}
      style={[styles.outlined, { borderColor: props.strokeColor ?? stroke.subtle }, style]}
    />
  );
};

const styles = StyleSheet.create({
  outlined: { borderWidth: 1.5, borderRadius: 7 },
});
