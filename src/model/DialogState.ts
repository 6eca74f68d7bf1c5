import { makeAutoObservable } from 'mobx';

/** Whether one dialog is shown. */
export class DialogState {
  constructor(public isVisible = false) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  open(): this {
    this.isVisible = true;
    return this;
  }

  close() {
    this.isVisible = false;
  }
}
