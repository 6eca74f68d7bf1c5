import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { elevation } from './elevation';
import { Touchable, type TouchableProps } from './Touchable';
import { Surface } from './theme/Surface';
import { useTheme } from './theme/useTheme';

interface Look {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card can be pressed once it has an action, and then it needs a name. */
type Props = Look & (TouchableProps | { onPress?: undefined; label?: undefined; hasWords?: undefined });

export const Card = ({ style, children, ...press }: Props) => {
  const { environmentService } = useDependencies();
  const { fill } = useTheme();
  const ownStyle = [
    styles.card,
    { backgroundColor: fill.light, borderRadius: environmentService.getAdjustedViewSize(6) },
    style,
  ];
  return (
    <Surface color={StyleSheet.flatten(ownStyle).backgroundColor}>
      {press.onPress ? (
        <Touchable {...press} style={ownStyle}>
          {children}
        </Touchable>
      ) : (
        <View style={ownStyle}>{children}</View>
      )}
    </Surface>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', overflow: 'hidden', ...elevation(3) },
});
