import { action, makeObservable, observable } from 'mobx';
import { Workout, type WorkoutRecord, WorkoutType } from './Workout';

interface Record extends Pick<WorkoutRecord, 'id' | 'category' | 'sets'> {
  title: string;
  description: string;
  workoutNumber?: number;
}

/** A workout that the user built. */
export class WorkoutOfBuilder extends Workout {
  title: string;
  description: string;
  readonly equipment: readonly string[] = [];
  /** Chooses the picture of the workout's card. */
  workoutNumber: number;

  constructor({ title, description, workoutNumber = 0, ...record }: Record) {
    super({ ...record, type: WorkoutType.COMMON });
    this.title = title;
    this.description = description;
    this.workoutNumber = workoutNumber;
    makeObservable(this, { title: observable, description: observable, setTitle: action, setDescription: action });
  }

  setTitle(title: string) {
    this.title = title;
  }

  setDescription(description: string) {
    this.description = description;
  }

  dropEmptySets() {
    this.sets = this.sets.filter(({ exercises }) => exercises.length > 0);
  }

  /** With sets and exercises of its own, for the user to change. */
  copy() {
    const { id, category, title, description, workoutNumber, sets } = this;
    return new WorkoutOfBuilder({
      id,
      category,
      title,
      description,
      workoutNumber,
      sets: sets.map(set => set.copy()),
    });
  }
}
