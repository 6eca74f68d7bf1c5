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
      // No day has room for what follows from a mistyped test result.
      if (duration > this.budget) continue;
      if (this.openDays[0] && this.openDays[0].duration + duration > this.budget) this.openDays.shift();
      const [day] = this.openDays;
      if (!day) return false;
      day.exercises.push(exercise);
      day.duration += duration + getWarmUpDuration(exercise);
    }
    return this.openDays[0] !== undefined && this.openDays[0].duration <= this.budget;
  }

  getExercises(day: number) {
    return this.days[day]?.exercises ?? [];
  }
}

/** With all its sets and the breaks between them. */
const getDuration = ({ estimatedDuration, planSets = 0 }: Exercise) => estimatedDuration * planSets;

const getWarmUpDuration = (exercise: Exercise) =>
  sum(exercise.warmUpExercises(), ({ estimatedDuration }) => estimatedDuration);

const sum = (exercises: readonly Exercise[], value: (exercise: Exercise) => number) =>
  exercises.reduce((total, exercise) => total + value(exercise), 0);
