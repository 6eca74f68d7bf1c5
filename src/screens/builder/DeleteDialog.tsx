import { StyleSheet } from 'react-native';
import type { DialogState } from '../../model/DialogState';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { Dialog } from '../../ui/Dialog';
import { Headline } from '../../ui/Headline';
import { Padding } from '../../ui/Padding';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';

interface Props {
  state: DialogState;
  subject: 'workout' | 'set';
  /** Closes the dialog itself. */
  onConfirm: () => void;
}

/** Whoever doesn't want to delete closes it. */
export const DeleteDialog = ({ state, subject, onConfirm }: Props) => {
  const label = Translations.application(`delete_${subject}`);
  return (
    <Dialog state={state} label={label}>
      <Padding>
        <Headline style={styles.question}>{Translations.application(`delete_${subject}_headline`)}</Headline>
        <Spacer spacing={Spacing.S24} />
        <ButtonFilled label={label} width="100%" onPress={onConfirm} />
      </Padding>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  question: { textAlign: 'center' },
});
