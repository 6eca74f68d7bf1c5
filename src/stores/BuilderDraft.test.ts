import { type StartedApp, startApp } from '../testing/startApp';

beforeEach(() => {
  jest.useFakeTimers();
  for (const level of ['log', 'error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
});

const settle = () => jest.advanceTimersByTimeAsync(5000);

async function open(device?: StartedApp['device']) {
  const app = startApp(device);
  await settle();
  await app.authenticationStore.signInWithGoogle();
  await settle();
  return app;
}

const show = ({ builderStore }: StartedApp) => {
  const { title, sets } = builderStore.workoutInCreation;
  return [title, ...sets.map(({ label, rounds, exercises }) => `${rounds} ${label}: ${exercises.map(({ id }) => id)}`)];
};

test('a new workout outlasts the app as it was left, until it is saved', async () => {
  const { builderStore, device } = await open();
  const blank = show(await open(device));
  const [, set] = builderStore.workoutInCreation.sets;
  const exercise = builderStore.exerciseSearch.commonProgressions[0]?.exercises[0];
  if (!set || !exercise) throw new Error('There is nothing to build with.');
  builderStore.workoutInCreation.setTitle('Legs');
  set.rounds = 4;
  builderStore.openSearch(set);
  builderStore.openNewExercise(exercise);
  builderStore.saveExercise();
  await settle();

  const restarted = await open(device);
  expect(show(restarted)).toEqual(['Legs', '1 warmup: ', `4 workout: ${exercise.id}`, '1 workout: ']);

  await restarted.builderStore.saveWorkout();
  await settle();
  const later = await open(device);
  expect(show(later)).toEqual(blank);
  expect(later.builderStore.createdWorkouts.map(({ title }) => title)).toEqual(['Legs']);
});
