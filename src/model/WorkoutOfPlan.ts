import { Workout, type WorkoutRecord, WorkoutType } from './Workout';

interface Record extends Pick<WorkoutRecord, 'id' | 'category' | 'sets'> {
  title: string;
  week?: number;
  day?: number;
}

/** A workout of the training plan. */
export class WorkoutOfPlan extends Workout {
  /** Key of an application text. */
  readonly title: string;
  /** Counted from 1, as is the day; the warm-up and the cool-down have neither. */
  readonly week?: number;
  readonly day?: number;
  /** What the workout needs, as keys of application texts. */
  equipment: string[] = [];

  constructor({ title, week, day, ...record }: Record) {
    super({ ...record, type: WorkoutType.COMMON });
    this.title = title;
    this.week = week;
    this.day = day;
  }

  override get estimatedDuration() {
    return this.sets.reduce((total, set) => total + set.estimatedDurationOfPlanSet, 0);
  }
}
