import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ConfirmationDialog } from '../../ui/ConfirmationDialog';

export const AccountDeletionDialog = observer(() => {
  const { accountStore, authenticationStore } = useDependencies();
  const deleteAccount = async () => {
    if (!(await authenticationStore.deleteAccount())) return;
    authenticationStore.resetWarningDialog.close();
    accountStore.accountDialog.close();
  };
  return (
    <ConfirmationDialog
      state={authenticationStore.resetWarningDialog}
      title={Translations.application('delete_account')}
      warning={Translations.application('delete_account_confirmation')}
      icon="delete"
      label={Translations.application('delete')}
      loading={authenticationStore.deleteAccountRequest.isLoading}
      onConfirm={deleteAccount}
    />
  );
});
