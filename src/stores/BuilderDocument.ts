import { reaction } from 'mobx';
import type { Progression } from '../model/Progression';
import type { WorkoutOfBuilder } from '../model/WorkoutOfBuilder';
import { WrappedError } from '../model/WrappedError';
import type { DocumentData } from '../platform/DocumentStore';
import { isRecord } from '../platform/documents/storedValues';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';
import { readWorkout, toWorkoutRecord, updateRecord } from './builderWorkoutRecords';

/**
 * The created workouts as they are stored, under their numbers in one document. A workout that nobody changes here is
 * written back as it was read: other versions of the app may know more of it.
 */
export class BuilderDocument {
  private readonly records = new WeakMap<WorkoutOfBuilder, DocumentData>();
  /** What other versions of the app keep beside the workouts. */
  private foreignData: DocumentData = {};

  constructor(
    private readonly firestoreService: Pick<FirestoreService, 'persistBuilderWorkout' | 'fetchBuilderWorkoutData'>,
    private readonly loggingService: Pick<LoggingService, 'error'>,
    private readonly getProgressions: () => readonly Progression[],
  ) {}

  /** Nothing if none was ever stored. */
  async read(): Promise<WorkoutOfBuilder[] | undefined> {
    const document = await this.firestoreService.fetchBuilderWorkoutData();
    if (!document) return undefined;
    const { workouts, foreignData } = splitDocument(document);
    this.foreignData = foreignData;
    return workouts.map(record => {
      const workout = readWorkout(record, this.getProgressions());
      workout.dropEmptySets();
      this.records.set(workout, record);
      return workout;
    });
  }

  /** Where they train, users make an exercise of a workout easier or harder. That is stored at once. */
  followDifficulties(getWorkouts: () => readonly WorkoutOfBuilder[]) {
    reaction(
      () => new Map(getWorkouts().map(workout => [workout, getDifficulties(workout)])),
      (difficulties, before) => {
        const workouts = [...difficulties.keys()];
        const changed = workouts.filter(
          workout => before.has(workout) && before.get(workout) !== difficulties.get(workout),
        );
        for (const workout of changed) this.update(workout);
        if (changed.length > 0) void this.write(workouts);
      },
    );
  }

  /** The workout has been changed. It may have taken the place of another. */
  update(workout: WorkoutOfBuilder, before = workout) {
    const stored = this.records.get(before) ?? {};
    this.records.set(workout, updateRecord(stored, toWorkoutRecord(workout), this.getProgressions()));
  }

  /** Says whether they are stored. */
  async write(workouts: readonly WorkoutOfBuilder[]) {
    const records = workouts.map(workout => this.records.get(workout));
    try {
      await this.firestoreService.persistBuilderWorkout({ ...this.foreignData, ...records });
      return true;
    } catch (error) {
      this.loggingService.error(new WrappedError(error, 'Error when persisting builder workout data.'));
      return false;
    }
  }

  forgetUser() {
    this.foreignData = {};
  }
}

const getDifficulties = ({ sets }: WorkoutOfBuilder) =>
  sets.flatMap(({ exercises }) => exercises.map(({ difficulty }) => difficulty)).join();

function splitDocument({ metadata, ...document }: DocumentData) {
  const workouts: DocumentData[] = [];
  const foreignData: DocumentData = {};
  // An object gives its numbers in ascending order, 9 before 10.
  for (const [key, value] of Object.entries(document)) {
    if (!/^\d+$/.test(key)) foreignData[key] = value;
    else if (isRecord(value)) workouts.push(value);
  }
  return { workouts, foreignData };
}
