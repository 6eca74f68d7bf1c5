import { makeAutoObservable, observableRef } from 'mobx';
import type { Workout } from '../model/Workout';
import type { WorkoutSet } from '../model/WorkoutSet';
import type { UserDataHolder } from './UserDataHolder';

/** What the user opened. */
export class WorkoutStore implements UserDataHolder {
  selectedWorkout?: Workout = undefined;
  selectedWorkoutSet?: WorkoutSet = undefined;

  constructor() {
    makeAutoObservable(this, { selectedWorkout: observableRef, selectedWorkoutSet: observableRef }, { autoBind: true });
  }

  selectWorkout(workout?: Workout) {
    this.selectedWorkout = workout;
  }

  forgetUser() {
    this.selectedWorkout = undefined;
    this.selectedWorkoutSet = undefined;
  }
}
