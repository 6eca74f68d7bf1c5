import { DialogState } from '../model/DialogState';
import type { UserDataHolder } from './UserDataHolder';

export class AccountStore implements UserDataHolder {
  readonly accountDialog = new DialogState();

  forgetUser() {
    this.accountDialog.close();
  }
}
