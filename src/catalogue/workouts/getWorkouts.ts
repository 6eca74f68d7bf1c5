import type { Edition } from '../../edition/Edition';
import { Workout, type WorkoutRecord, WorkoutType } from '../../model/Workout';
import type { Kata } from '../kata';
import { katas } from '../katas';
import { workout } from './card';
import { quellinWorkouts } from './quellinWorkouts';
import { varnoWorkouts } from './varnoWorkouts';

/** Every workout and kata of both editions: the stored progress holds them all. New objects at each call. */
export const getWorkouts = (): Workout[] => [
  ...varnoWorkouts().map(record => new BuiltInWorkout(record, 'isFlavorVarno')),
  ...Object.values(katas).map(kata => new BuiltInWorkout(toRecord(kata), 'isFlavorVarno')),
  ...quellinWorkouts().map(record => new BuiltInWorkout(record, 'isFlavorQuellin')),
];

class BuiltInWorkout extends Workout {
  constructor(
    record: WorkoutRecord,
    private readonly home: keyof Edition,
  ) {
    super(record);
  }

  override isIncluded(edition: Edition) {
    return edition[this.home];
  }
}

const toRecord = ({ id, style, place, exercises }: Kata): WorkoutRecord => ({
  id,
  category: style,
  type: WorkoutType.KATA,
  sortingIndex: place,
  sets: [
    workout(
      1,
      exercises.map(Each => new Each({ rpe: 5 })),
    ),
  ],
});
