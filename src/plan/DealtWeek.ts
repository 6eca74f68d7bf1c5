import type { Exercise } from '../model/Exercise';

interface Day {
  readonly exercises: Exercise[];
  /** In seconds. */
  duration: number;
}

/** Deals exercises out among days: one is filled before the next begins. */
export class DealtWeek {
  private readonly days: readonly Day[];
  /** The one that is being filled, and those after it. */
  private readonly openDays: Day[];

  /** Every day starts with its own heavy lifts. The budget is the length of a day, in seconds. */
  constructor(
    heavyLifts: readonly (readonly Exercise[])[],
    private readonly budget: number,
  ) {
    this.days = heavyLifts.map(lifts => ({
      exercises: [...lifts],
      duration: sum(lifts, lift => getDuration(lift) + getWarmUpDuration(lift)),
    }));
    this.openDays = [...this.days];
  }

  /** Says whether time is left after all of them. */
  deal(exercises: readonly Exercise[]) {
    for (const exercise of exercises) {
      const duration = getDuration(exercise);
      const next = this.openDays.findIndex(day => day.duration + duration <= this.budget);
      const day = this.openDays[next];
      if (day) {
        this.openDays.splice(0, next);
        day.exercises.push(exercise);
        // The warm-up may take the last minute of a day and more: that is no reason to leave out the exercise.
        day.duration += duration + getWarmUpDuration(exercise);
      } else if (this.openDays.length === 1 && duration <= this.budget) {
        return false;
      }
      // Else it fits into no day at all: there are the heavy lifts, or it follows from a mistyped test result.
    }
    return (this.openDays[0]?.duration ?? 0) <= this.budget;
  }

  getExercises(day: number) {
    return this.days[day]?.exercises ?? [];
  }
}

/** With all its sets and the breaks between them. */
const getDuration = (exercise: Exercise) => exercise.estimatedDuration * (exercise.planSets ?? 0);

const getWarmUpDuration = (exercise: Exercise) =>
  sum(exercise.warmUpExercises(), ({ estimatedDuration }) => estimatedDuration);

const sum = (exercises: readonly Exercise[], value: (exercise: Exercise) => number) =>
  exercises.reduce((total, exercise) => total + value(exercise), 0);
