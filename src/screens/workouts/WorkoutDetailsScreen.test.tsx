import { act, fireEvent, screen } from '@testing-library/react-native';
import { DialogState } from '../../model/DialogState';
import { Exercise } from '../../model/Exercise';
import { WorkoutOfBuilder } from '../../model/WorkoutOfBuilder';
import { ScrollOffsetStore } from '../../stores/ScrollOffsetStore';
import { SurveyType } from '../../survey/answers';
import { drawInApp } from '../../testing/drawInApp';
import { openTrainingApp, plannedWorkout } from '../../testing/openTrainingApp';
import { WorkoutDetailsScreen } from './WorkoutDetailsScreen';

async function open(choose: (app: Awaited<ReturnType<typeof openTrainingApp>>) => void, trainsAtGym = false) {
  const app = await openTrainingApp();
  choose(app);
  drawInApp(<WorkoutDetailsScreen />, {
    dependencies: {
      workoutStore: app.workouts,
      workoutListStore: app.lists,
      trainingSessionStore: app.session,
      navigationStore: app.navigation,
      scrollOffsetStore: new ScrollOffsetStore(app.workouts),
      surveyStore: { lastSubmittedType: trainsAtGym ? SurveyType.ADVANCED : SurveyType.BASIC },
      guidesStore: { videoDialog: new DialogState(), hasGuide: () => false },
    },
  });
  return app;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('a session that was left is continued or started over', async () => {
  const { session, navigation } = await open(({ workouts, lists }) => workouts.selectWorkout(lists.commonWorkouts[0]));
  press(/start workout/i);
  act(() => {
    session.skipIntro();
    session.completeExercise();
    navigation.navigateBack();
  });

  press(/continue workout/i);
  expect([session.isShown, session.currentPage]).toEqual([true, 1]);
  act(() => void navigation.navigateBack());
  press(/start over/i);
  expect([session.isShown, session.currentPage, session.currentStage]).toEqual([true, 0, 'intro']);
});

test('a long description and the equipment unfold', async () => {
  await open(({ workouts, lists }) => workouts.selectWorkout(lists.commonWorkouts[6]));
  expect(screen.queryByText('Rings')).toBeNull();
  press(/what you need/i);
  screen.getByText('Rings');

  press(/circle painted/);
  screen.getByText(/a day off afterwards\.$/);
});

test.each([
  { trainsAtGym: false, item: 'Resistance band' },
  { trainsAtGym: true, item: 'Weights and machines at the gym' },
])('a day of the plan names what it needs: $item', async ({ trainsAtGym, item }) => {
  const day = plannedWorkout('plan_workout_0_0', new Exercise({ id: 'row_band' }));
  day.equipment = ['fitness_band'];
  await open(({ workouts }) => workouts.selectWorkout(day), trainsAtGym);
  press(/what you need/i);
  screen.getByText(item);
});

test('a workout that the user has only named shows neither, and can not be started', async () => {
  const empty = new WorkoutOfBuilder({ id: 'mine', title: 'legs', description: '', category: 'workout', sets: [] });
  const { session } = await open(({ workouts }) => workouts.selectWorkout(empty));
  expect(screen.queryByText(/description|what you need/i)).toBeNull();
  press(/start workout/i);
  expect(session.isShown).toBe(false);
});
