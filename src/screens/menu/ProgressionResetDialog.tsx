import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ConfirmationDialog } from '../../ui/ConfirmationDialog';

export const ProgressionResetDialog = () => {
  const { progressionStore } = useDependencies();
  return (
    <ConfirmationDialog
      state={progressionStore.resetWarningDialog}
      title={Translations.application('progression_reset_dialog_title')}
      warning={Translations.application('progression_reset_confirmation')}
      icon="done-all"
      label={Translations.application('confirm')}
      onConfirm={progressionStore.resetProgression}
    />
  );
};
