import type { WorkoutOfBuilder } from '../model/WorkoutOfBuilder';
import { openTrainingApp } from '../testing/openTrainingApp';

test('the page of a built workout shows what was saved last, and closes with its deletion', async () => {
  const { builder, navigation, workouts } = await openTrainingApp();
  const save = (title: string) => {
    builder.workoutInCreation.setTitle(title);
    return builder.saveWorkout();
  };
  const open = () => workouts.selectedWorkout as WorkoutOfBuilder;
  await save('Legs');
  navigation.selectWorkoutAndNavigate(builder.createdWorkouts[0] as WorkoutOfBuilder);

  builder.openWorkout(open());
  await save('Arms');
  expect([open().title, navigation.canGoBack]).toEqual(['Arms', true]);

  builder.openWorkout(open());
  await builder.deleteWorkout();
  expect([open(), navigation.canGoBack]).toEqual([undefined, false]);
});
