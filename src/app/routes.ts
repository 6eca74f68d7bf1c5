import type { BuildFlavor } from '../edition/EnvironmentService';
import { TrainingPlanScreen } from '../screens/plan/TrainingPlanScreen';
import type { MainRoute, SubRoute } from '../stores/Route';
import { MainRouteKey, SubRouteKey } from '../stores/RouteKeys';
import {
  BuilderScreen,
  ExerciseDetailsScreen,
  KataListScreen,
  MenuScreen,
  TrainingSessionScreen,
  WorkoutBuilderScreen,
  WorkoutDetailsScreen,
  WorkoutListScreen,
} from './laterPages';

const { TRAINING_PLAN, WORKOUT_LIST, KATA_LIST, BUILDER, MENU } = MainRouteKey;

const isForEdition = (flavor: BuildFlavor) => (route: MainRoute | SubRoute) =>
  flavor === 'varno' || (route.key !== KATA_LIST && (route as SubRoute).rootKey !== KATA_LIST);

/** The tabs in their order. Katas belong to the martial-arts edition. */
export function PrimaryRoutes(flavor: BuildFlavor) {
  const routes: MainRoute[] = [
    {
      key: TRAINING_PLAN,
      label: flavor === 'varno' ? 'yorimu' : 'brenzo',
      image: 'training_plan_icon',
      index: 1,
      component: TrainingPlanScreen,
    },
    { key: WORKOUT_LIST, label: 'workouts', image: 'workouts_icon', index: 2, component: WorkoutListScreen },
    { key: KATA_LIST, label: 'katas', image: 'katas_icon', index: 3, component: KataListScreen },
    { key: BUILDER, label: 'builder', image: 'menu_icon', index: 4, component: BuilderScreen },
    { key: MENU, label: 'menu', image: 'menu_icon', index: 5, component: MenuScreen, hasHeader: true },
  ];
  return routes.filter(isForEdition(flavor));
}

/** The pages opened from the tabs, and the training session. */
export const SecondaryRoutes = (flavor: BuildFlavor): SubRoute[] =>
  [
    { key: SubRouteKey.WORKOUT_DETAILS_WORKOUT_LIST, rootKey: WORKOUT_LIST, component: WorkoutDetailsScreen },
    { key: SubRouteKey.WORKOUT_DETAILS_BUILDER_LIST, rootKey: BUILDER, component: WorkoutDetailsScreen },
    { key: SubRouteKey.EXERCISE_DETAILS_BUILDER_LIST, rootKey: BUILDER, component: ExerciseDetailsScreen },
    { key: SubRouteKey.WORKOUT_BUILDER, rootKey: BUILDER, component: WorkoutBuilderScreen },
    { key: SubRouteKey.EXERCISE_DETAILS_WORKOUT_LIST, rootKey: WORKOUT_LIST, component: ExerciseDetailsScreen },
    { key: SubRouteKey.WORKOUT_DETAILS_TRAINING_PLAN, rootKey: TRAINING_PLAN, component: WorkoutDetailsScreen },
    { key: SubRouteKey.EXERCISE_DETAILS_TRAINING_PLAN, rootKey: TRAINING_PLAN, component: ExerciseDetailsScreen },
    { key: SubRouteKey.WORKOUT_SESSION, component: TrainingSessionScreen, isFullscreen: true },
    { key: SubRouteKey.WORKOUT_DETAILS_KATA_LIST, rootKey: KATA_LIST, component: WorkoutDetailsScreen },
    { key: SubRouteKey.EXERCISE_DETAILS_KATA_LIST, rootKey: KATA_LIST, component: ExerciseDetailsScreen },
  ].filter(isForEdition(flavor));
