import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SquatStandard } from '../../catalogue/exercises/squats';
import { BuilderStore } from '../../stores/BuilderStore';
import { ExerciseStore } from '../../stores/ExerciseStore';
import { NavigationStore } from '../../stores/NavigationStore';
import type { Route } from '../../stores/Route';
import { MainRouteKey, SubRouteKey } from '../../stores/RouteKeys';
import { WorkoutStore } from '../../stores/WorkoutStore';
import { drawInApp } from '../../testing/drawInApp';
import { FakeLoggingService } from '../../testing/FakeLoggingService';
import { WorkoutBuilderScreen } from './WorkoutBuilderScreen';

// It draws its rows where there is room for them, and tests lay nothing out.
jest.mock('@shopify/flash-list', () => ({ FlashList: jest.requireActual('react-native').FlatList }));

/** The page of a new workout whose first set holds a squat. */
function open({ isCloudBroken = false } = {}) {
  const log = new FakeLoggingService();
  const documents = {
    fetchBuilderWorkoutData: async () => undefined,
    persistBuilderWorkout: async () => {
      if (isCloudBroken) throw new Error('refused');
    },
  };
  const builderStore = new BuilderStore(documents, log, { isFlavorVarno: true, isFlavorQuellin: false });
  const [set] = builderStore.workoutInCreation.sets;
  if (set) builderStore.openSearch(set);
  builderStore.openNewExercise(new SquatStandard());
  builderStore.saveExercise();

  const component = () => null;
  const routes: Route[] = [
    { key: MainRouteKey.BUILDER, label: 'builder', image: 'menu_icon', index: 0, component },
    { key: SubRouteKey.WORKOUT_BUILDER, rootKey: MainRouteKey.BUILDER, component },
  ];
  const navigationStore = new NavigationStore(new WorkoutStore(), new ExerciseStore(), log, routes, [...routes]);
  const { app } = drawInApp(<WorkoutBuilderScreen />, { dependencies: { builderStore, navigationStore } });
  return { builderStore, navigationStore, notificationStore: app.notificationStore };
}

const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));
/** In a dialog, over a page with an icon of the same name. */
const pressWords = (words: string) => fireEvent.press(screen.getByText(words));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a workout needs a name to be saved', () => {
  const { builderStore, navigationStore } = open();
  press('save');
  screen.getByText(/enter a workout title/i);
  expect(builderStore.createdWorkouts).toEqual([]);

  type('Workout name', 'Legs');
  expect(screen.queryByText(/enter a workout title/i)).toBeNull();
  press('save');
  expect(builderStore.createdWorkouts.map(({ title }) => title)).toEqual(['Legs']);
  expect(navigationStore.currentRoute.key).toBe(MainRouteKey.BUILDER);
});

test('the user hears of a workout that could not be stored', async () => {
  const { builderStore, notificationStore } = open({ isCloudBroken: true });
  type('Workout name', 'Legs');
  press('save');
  await waitFor(() => expect(notificationStore.currentNotification?.message).toMatch(/went wrong/));
  expect(builderStore.createdWorkouts).toHaveLength(1);

  act(() => {
    notificationStore.notificationStack = [];
    for (const workout of builderStore.createdWorkouts) builderStore.openWorkout(workout);
  });
  press('Delete workout');
  pressWords('DELETE WORKOUT');
  await waitFor(() => expect(notificationStore.currentNotification?.message).toMatch(/went wrong/));
  expect(builderStore.createdWorkouts).toHaveLength(1);
});

test('an exercise shows how it is done while the user changes it', () => {
  open();
  press(/squat/i);
  type('Repetition amount', '12');
  screen.getAllByText('10-14x');
  press('Duration', 'radio');
  press(/extra weight/i, 'switch');
  type('Extra weight (kg)', '20');
  pressWords('SAVE');
  screen.getByText('12s');
  screen.getByText('20 kg');

  press(/squat/i);
  expect(screen.getByLabelText('Duration in seconds').props.value).toBe('12');
  press(/extra weight/i, 'switch');
  pressWords('BACK');
  screen.getByText('20 kg');
});

test('a set is changed at once, and deleted without a question only while it is empty', () => {
  const { builderStore } = open();
  const sets = () => builderStore.workoutInCreation.sets.map(({ exercises }) => exercises.length);
  press('edit: Set 3 - Workout');
  press('Delete Set');
  expect(sets()).toEqual([1, 0]);

  press('edit: Set 1 - Warm-up');
  press('+1');
  press(/category/i);
  press('Cooldown', 'radio');
  screen.getByText('2 Rounds');
  press('Delete Set');
  expect(sets()).toEqual([1, 0]);
});
