import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ConfirmationDialog } from '../../ui/ConfirmationDialog';

export const CycleDeletionDialog = () => {
  const { cycleStore, surveyStore } = useDependencies();
  const { cycleDeletionDialog, closeCycleDialog } = cycleStore;
  const deleteCycle = () => {
    const { selectedCycle } = cycleStore;
    closeCycleDialog();
    if (selectedCycle) void surveyStore.deleteSubmission(selectedCycle.startedAt);
  };
  return (
    <ConfirmationDialog
      state={cycleDeletionDialog}
      title={Translations.application('delete_cycle')}
      warning={Translations.application('delete_cycle_warning')}
      icon="delete"
      label={Translations.application('delete')}
      onConfirm={deleteCycle}
    />
  );
};
