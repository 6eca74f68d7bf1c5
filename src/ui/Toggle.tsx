import { StyleSheet } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { SpaceBetween } from './SpaceBetween';
import { SwitchFace } from './SwitchFace';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  label: string;
  pressed: boolean;
  onPress: () => void;
}

/** A switch with its name. The whole row takes the press, and the caller changes the state. */
export const Toggle = ({ label, pressed, onPress }: Props) => {
  const { environmentService } = useDependencies();
  return (
    <Touchable hasWords role="switch" aria-checked={pressed} onPress={onPress}>
      <SpaceBetween style={styles.row}>
        <Text style={{ fontSize: environmentService.getAdjustedFontSize(18) }}>{label}</Text>
        <SwitchFace isOn={pressed} />
      </SpaceBetween>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
