import { makeAutoObservable, observableRef } from 'mobx';
import { DialogState } from '../model/DialogState';
import type { Exercise } from '../model/Exercise';
import type { UserDataHolder } from './UserDataHolder';

/** The exercise whose details are shown. */
export class ExerciseStore implements UserDataHolder {
  selectedExercise?: Exercise = undefined;
  muscleAndMotionDialog = new DialogState();

  constructor() {
    makeAutoObservable(this, { selectedExercise: observableRef }, { autoBind: true });
  }

  selectExercise(exercise?: Exercise) {
    this.selectedExercise = exercise;
  }

  forgetUser() {
    this.selectedExercise = undefined;
    this.muscleAndMotionDialog.close();
  }
}
