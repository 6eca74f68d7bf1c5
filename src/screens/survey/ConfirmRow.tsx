import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';

interface Props {
  label: string;
  disabled?: boolean;
  onConfirm: () => void;
}

/** Has the plan made, or leaves the submit dialog. */
export const ConfirmRow = ({ label, disabled, onConfirm }: Props) => {
  const { submissionDialog } = useDependencies().surveyStore;
  return (
    <View style={styles.row}>
      <ButtonFilled icon="done-all" label={label} disabled={disabled} onPress={onConfirm} style={styles.confirm} />
      <ButtonFilled icon="close" accessibleName={Translations.application('close')} onPress={submissionDialog.close} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  confirm: { flexGrow: 1, flexShrink: 1 },
});
