import { DialogState } from '../model/DialogState';

export class AccountStore {
  readonly accountDialog = new DialogState();
}
