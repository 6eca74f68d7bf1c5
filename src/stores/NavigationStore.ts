import { makeAutoObservable, observableShallow, reaction } from 'mobx';
import type { Exercise } from '../model/Exercise';
import type { Workout } from '../model/Workout';
import type { WorkoutSet } from '../model/WorkoutSet';
import { onBackButton } from '../platform/backButton/onBackButton';
import type { LoggingService } from '../services/LoggingService';
import { Translations } from '../services/Translations';
import type { ExerciseStore } from './ExerciseStore';
import type { Route } from './Route';
import { MainRouteKey, SubRouteKey } from './RouteKeys';
import type { UserDataHolder } from './UserDataHolder';
import type { WorkoutStore } from './WorkoutStore';

type RouteKey = Route['key'];
type NextPage = Partial<Record<RouteKey, SubRouteKey>>;

const workoutDetails: NextPage = {
  [MainRouteKey.WORKOUT_LIST]: SubRouteKey.WORKOUT_DETAILS_WORKOUT_LIST,
  [MainRouteKey.KATA_LIST]: SubRouteKey.WORKOUT_DETAILS_KATA_LIST,
  [MainRouteKey.BUILDER]: SubRouteKey.WORKOUT_DETAILS_BUILDER_LIST,
  [MainRouteKey.TRAINING_PLAN]: SubRouteKey.WORKOUT_DETAILS_TRAINING_PLAN,
};

const exerciseDetails: NextPage = {
  [SubRouteKey.WORKOUT_DETAILS_WORKOUT_LIST]: SubRouteKey.EXERCISE_DETAILS_WORKOUT_LIST,
  [SubRouteKey.WORKOUT_DETAILS_KATA_LIST]: SubRouteKey.EXERCISE_DETAILS_KATA_LIST,
  [SubRouteKey.WORKOUT_DETAILS_BUILDER_LIST]: SubRouteKey.EXERCISE_DETAILS_BUILDER_LIST,
  [MainRouteKey.BUILDER]: SubRouteKey.EXERCISE_DETAILS_BUILDER_LIST,
  [SubRouteKey.WORKOUT_BUILDER]: SubRouteKey.EXERCISE_DETAILS_BUILDER_LIST,
  [SubRouteKey.WORKOUT_DETAILS_TRAINING_PLAN]: SubRouteKey.EXERCISE_DETAILS_TRAINING_PLAN,
};

/** Which screen is shown, and the way there. */
export class NavigationStore implements UserDataHolder {
  constructor(
    readonly workoutStore: WorkoutStore,
    readonly exerciseStore: ExerciseStore,
    readonly loggingService: LoggingService,
    /** All routes of the edition; the first one is home. */
    readonly routes: readonly Route[],
    /** The visited routes; the last one is shown. */
    public history: Route[],
  ) {
    makeAutoObservable(this, { routes: false, history: observableShallow }, { autoBind: true });
    onBackButton(() => this.navigateBack() !== undefined);
    reaction(
      () => [workoutStore.selectedWorkout, exerciseStore.selectedExercise],
      ([workout, exercise]) => {
        if (!workout) this.close(SubRouteKey.WORKOUT_SESSION, ...Object.values(workoutDetails));
        if (!exercise) this.close(...Object.values(exerciseDetails));
      },
    );
  }

  get currentRoute(): Route {
    const route = this.history.at(-1);
    if (!route) throw new Error('Navigation history is empty.');
    return route;
  }

  get canGoBack() {
    return this.history.length > 1;
  }

  /** The tennis edition, for one, has no katas. */
  hasRoute(key: RouteKey) {
    return this.routes.some(route => route.key === key);
  }

  navigateTo(key: RouteKey) {
    const route = this.routes.find(candidate => candidate.key === key);
    if (!route) throw new Error('Cannot find a match for the route you are trying to navigate to.');
    if (route.key === this.currentRoute.key) return;
    this.loggingService.breadcrumb(`User is navigating to: ${key}`, 'navigation');
    this.history.push(route);
  }

  navigateBack(): Route | undefined {
    if (!this.canGoBack) return undefined;
    this.history.pop();
    return this.currentRoute;
  }

  resetHistory() {
    this.history = this.routes.slice(0, 1);
  }

  selectWorkoutAndNavigate(workout: Workout) {
    this.loggingService.breadcrumb(`User selected workout: ${workout.id}`, 'navigation');
    this.workoutStore.selectWorkout(workout);
    this.open(workoutDetails);
  }

  selectExerciseAndNavigate(exercise: Exercise, workoutSet?: WorkoutSet) {
    const { name } = Translations.exercise(exercise.id);
    this.loggingService.breadcrumb(`User selected exercise: ${name}`, 'navigation');
    this.exerciseStore.selectExercise(exercise);
    this.workoutStore.selectedWorkoutSet = workoutSet;
    this.open(exerciseDetails);
  }

  forgetUser() {
    this.resetHistory();
  }

  /** Pages that have nothing to show any more, wherever they stand on the way back. */
  private close(...keys: RouteKey[]) {
    const remaining = this.history.filter(({ key }) => !keys.includes(key));
    this.history = remaining.filter((route, index) => route !== remaining[index - 1]);
  }

  private open(nextPage: NextPage) {
    const key = nextPage[this.currentRoute.key];
    if (!key) return;
    // Earlier pages of this kind would show what is selected now, too.
    this.close(...Object.values(nextPage));
    this.navigateTo(key);
  }
}
