import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ButtonOutlined } from '../../ui/ButtonOutlined';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Text } from '../../ui/Text';
import { TitledCard } from '../../ui/TitledCard';
import { AccountDeletionDialog } from './AccountDeletionDialog';
import { MenuPage } from './MenuPage';
import { ProgressionResetDialog } from './ProgressionResetDialog';

const exampleAddress = 'name@example.com';

export const AccountDialog = observer(() => {
  const { accountStore, authenticationStore, environmentService, navigationStore, progressionStore, userStore } =
    useDependencies();
  const { signOutRequest } = authenticationStore;

  const signOut = async () => {
    if (signOutRequest.isLoading) return;
    await authenticationStore.signOut();
    navigationStore.resetHistory();
    accountStore.accountDialog.close();
  };

  return (
    <MenuPage state={accountStore.accountDialog} title={Translations.application('account')}>
      <ProgressionResetDialog />
      <AccountDeletionDialog />
      <TitledCard labelTitle={Translations.application('e_mail')}>
        <Text style={{ fontSize: environmentService.getAdjustedFontSize(18) }}>
          {userStore.user?.email || exampleAddress}
        </Text>
      </TitledCard>
      <Spacer spacing={Spacing.S12} />
      <ButtonOutlined
        icon="logout"
        label={Translations.application('logout')}
        loading={signOutRequest.isLoading}
        width="100%"
        onPress={signOut}
      />
      <Spacer spacing={Spacing.S12} />
      <ButtonOutlined
        icon="refresh"
        label={Translations.application('reset_progress')}
        width="100%"
        onPress={progressionStore.resetWarningDialog.open}
      />
      <Spacer spacing={Spacing.S12} />
      <ButtonOutlined
        icon="delete"
        label={Translations.application('delete_account')}
        width="100%"
        onPress={authenticationStore.resetWarningDialog.open}
      />
    </MenuPage>
  );
});
