import { act, fireEvent, screen } from '@testing-library/react-native';
import { DialogState } from '../../model/DialogState';
import { AccountStore } from '../../stores/AccountStore';
import { RequestState } from '../../stores/RequestState';
import { drawInApp } from '../../testing/drawInApp';
import { AccountDialog } from './AccountDialog';

class FakeAuthentication {
  resetWarningDialog = new DialogState();
  signOutRequest = new RequestState();
  deleteAccountRequest = new RequestState();
  /** Ends the request that is under way. */
  finish = (_isDone: boolean) => {};

  signOut = () => this.run(this.signOutRequest);
  deleteAccount = () => this.run(this.deleteAccountRequest);

  private async run(request: RequestState) {
    if (request.isLoading) return false;
    request.setLoading();
    return new Promise<boolean>(resolve => {
      this.finish = isDone => {
        request.reset();
        resolve(isDone);
      };
    });
  }
}

function open(email?: string) {
  const accountStore = new AccountStore();
  const authenticationStore = new FakeAuthentication();
  const progressionStore = { resetWarningDialog: new DialogState() };
  accountStore.accountDialog.open();
  const dependencies = { accountStore, authenticationStore, progressionStore, userStore: { user: { email } } };
  const { app } = drawInApp(<AccountDialog />, { dependencies });
  return { dialog: accountStore.accountDialog, authentication: authenticationStore, navigation: app.navigationStore };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a sign-out leads to the first tab and closes the dialog, once it is through', async () => {
  const { authentication, dialog, navigation } = open('anna@example.com');
  screen.getByText('anna@example.com');
  navigation.navigateTo('MENU' as never);

  press('Log-out');
  await act(async () => press('Log-out'));
  expect([dialog.isVisible, navigation.canGoBack]).toEqual([true, true]);
  await act(async () => authentication.finish(true));
  expect([dialog.isVisible, navigation.canGoBack]).toEqual([false, false]);
});

test('a deletion asks first, and closes everything only when the account is gone', async () => {
  const { authentication, dialog } = open();
  const question = authentication.resetWarningDialog;

  press('Delete account');
  press('delete');
  await act(async () => authentication.finish(false));
  expect([question.isVisible, dialog.isVisible]).toEqual([true, true]);

  press('delete');
  await act(async () => authentication.finish(true));
  expect([question.isVisible, dialog.isVisible]).toEqual([false, false]);
});
