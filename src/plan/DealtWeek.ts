import type { Exercise } from '../model/Exercise';

interface Day {
  readonly exercises: Exercise[];
  /** In seconds. */
  duration: number;
}

/** Deals exercises out among days: one is filled before the next begins, and none gets longer than it may. */
export class DealtWeek {
  private readonly days: readonly Day[];
  private waitingDays: readonly Day[];

  /** Every day starts with its own heavy lifts. The budget is the length of a day, in seconds. */
  constructor(
    heavyLifts: readonly (readonly Exercise[])[],
    private readonly budget: number,
  ) {
    this.days = heavyLifts.map(lifts => ({ exercises: [...lifts], duration: sum(lifts, getDuration) }));
    this.waitingDays = this.days;
  }

  /** Says whether there was time for all of them. */
  deal(exercises: readonly Exercise[]) {
    for (const exercise of exercises) {
      const duration = getDuration(exercise);
      while (this.waitingDays[0] && this.waitingDays[0].duration + duration > this.budget) {
        this.waitingDays = this.waitingDays.slice(1);
      }
      const [day] = this.waitingDays;
      if (!day) return false;
      day.exercises.push(exercise);
      day.duration += duration;
    }
    return true;
  }

  getExercises(day: number) {
    return this.days[day]?.exercises ?? [];
  }
}

/** With all its sets and with what warms up for it. */
const getDuration = (exercise: Exercise) =>
  exercise.estimatedDuration * (exercise.planSets ?? 0) +
  sum(exercise.warmUpExercises(), warmUp => warmUp.estimatedDuration);

const sum = (exercises: readonly Exercise[], value: (exercise: Exercise) => number) =>
  exercises.reduce((total, exercise) => total + value(exercise), 0);
