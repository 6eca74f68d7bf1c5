import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/Text';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  label: string;
  onPress: () => void;
}

/** Deletes what its dialog is about. */
export const DeleteRow = ({ label, onPress }: Props) => {
  const { environmentService } = useDependencies();
  const { colors } = useTheme();
  return (
    <Touchable hasWords onPress={onPress} hitSlop={{ top: 8, bottom: 8 }} style={styles.row}>
      <Text style={{ fontSize: environmentService.getAdjustedFontSize(16), color: colors.mildRed }}>{label}</Text>
      <Icon name="delete-outline" size={environmentService.getAdjustedIconSize(26)} color={colors.mildRed} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
