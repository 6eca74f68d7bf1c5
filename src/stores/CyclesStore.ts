import { makeAutoObservable, observableRef } from 'mobx';
import { DialogState } from '../model/DialogState';
import { type Cycle, toCycles } from '../plan/cycles';
import type { SurveyStore } from './SurveyStore';
import type { UserDataHolder } from './UserDataHolder';

/** How the user has changed from cycle to cycle. */
export class CyclesStore implements UserDataHolder {
  cycleDialog = new DialogState();
  cycleDeletionDialog = new DialogState();
  /** As it was when it was opened. */
  selectedCycle?: Cycle = undefined;

  constructor(private readonly surveyStore: Pick<SurveyStore, 'surveySubmissions'>) {
    makeAutoObservable(this, { selectedCycle: observableRef }, { autoBind: true });
  }

  /** Newest first. */
  get cycles() {
    return toCycles(this.surveyStore.surveySubmissions);
  }

  openCycleDialog(cycle: Cycle) {
    this.selectedCycle = cycle;
    this.cycleDialog.open();
  }

  closeCycleDialog() {
    this.selectedCycle = undefined;
    this.cycleDialog.close();
    this.cycleDeletionDialog.close();
  }

  forgetUser() {
    this.closeCycleDialog();
  }
}
