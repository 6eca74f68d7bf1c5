import type { EnvironmentService } from '../app/EnvironmentService';
import type { WorkoutOfBuilder } from '../model/WorkoutOfBuilder';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';

export class BuilderStore {
  workouts: WorkoutOfBuilder[] = [];

  constructor(
    readonly firestoreService: FirestoreService,
    readonly loggingService: LoggingService,
    readonly environmentService: EnvironmentService,
  ) {}

  async restoreBuilderWorkoutData() {}
}
