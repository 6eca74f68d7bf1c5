import { compareShallow, reaction } from 'mobx';
import { WrappedError } from '../model/WrappedError';
import { toRecord } from '../platform/documents/storedValues';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';
import type { StorageService } from '../services/StorageService';
import type { BuilderStore } from './BuilderStore';
import { toWorkoutRecord } from './builderWorkoutRecords';

/** The workout that the user builds, kept on the device until it is saved, even if they sign out or the app ends. */
export class BuilderDraft {
  constructor(
    private readonly builderStore: Pick<BuilderStore, 'newWorkout' | 'createdWorkouts' | 'resumeWorkout'>,
    private readonly storageService: Pick<StorageService, 'get' | 'save' | 'remove'>,
    private readonly firestoreService: Pick<FirestoreService, 'userUid'>,
    private readonly loggingService: Pick<LoggingService, 'error'>,
  ) {
    reaction(
      () => [builderStore.newWorkout, JSON.stringify(toWorkoutRecord(builderStore.newWorkout))] as const,
      ([workout, text], [workoutBefore]) => {
        if (workout === workoutBefore) void this.attempt(key => storageService.save(key, text));
        // Otherwise the user has left, and finds it when they return.
        else if (builderStore.createdWorkouts.includes(workoutBefore)) void this.remove();
      },
      { equals: compareShallow },
    );
  }

  restore() {
    const { builderStore, storageService } = this;
    const { newWorkout } = builderStore;
    return this.attempt(async key => {
      const text = await storageService.get(key);
      // Another user may have come in meanwhile.
      if (text && newWorkout === builderStore.newWorkout) builderStore.resumeWorkout(toRecord(JSON.parse(text)));
    });
  }

  remove() {
    return this.attempt(key => this.storageService.remove(key));
  }

  private async attempt(work: (key: string) => Promise<void>) {
    try {
      await work(`persisted:workout:${this.firestoreService.userUid}`);
    } catch (error) {
      this.loggingService.error(new WrappedError(error, 'Failed to keep a workout that is being built.'));
    }
  }
}
