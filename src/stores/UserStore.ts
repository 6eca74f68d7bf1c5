import { makeAutoObservable } from 'mobx';
import type { CloudUser } from '../platform/CloudAuthentication';
import { DelayedWork } from '../services/DelayedWork';
import type { UserDataHolder } from './UserDataHolder';

export interface User {
  uuid: string;
  email?: string;
}

/** Who is signed in, and who keeps data of theirs. */
export class UserStore {
  user?: User = undefined;
  /** Every store that must be emptied before the next user; this one may be among them. */
  dataHolders: UserDataHolder[] = [];

  constructor() {
    makeAutoObservable(this, { dataHolders: false }, { autoBind: true });
  }

  get isAuthenticated() {
    return this.user !== undefined;
  }

  setUser(user?: CloudUser | null) {
    this.user = user ? { uuid: user.uid, email: user.email ?? undefined } : undefined;
  }

  forgetUser() {
    this.user = undefined;
    DelayedWork.cancelAll();
    for (const holder of this.dataHolders) if (holder !== this) holder.forgetUser();
  }
}
