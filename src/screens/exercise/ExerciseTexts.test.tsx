import { screen } from '@testing-library/react-native';
import { SquatStandard } from '../../catalogue/exercises/squats';
import { ExercisePriority } from '../../model/PlanParameters';
import { WorkoutCategory } from '../../model/WorkoutCategory';
import { Translations } from '../../services/Translations';
import { drawInApp } from '../../testing/drawInApp';
import { ExerciseTexts } from './ExerciseTexts';

const { WARMUP, WORKOUT } = WorkoutCategory;
const { PAIN, OPTIONAL_1 } = ExercisePriority;

function draw(rootKey = 'TRAINING_PLAN', label = WORKOUT, priority = PAIN) {
  drawInApp(<ExerciseTexts exercise={new SquatStandard({ planParameters: { priority } })} />, {
    dependencies: { navigationStore: { currentRoute: { rootKey } }, workoutStore: { selectedWorkoutSet: { label } } },
  });
  return screen.queryAllByRole('heading').map(({ props }) => props.children);
}

afterEach(() => jest.restoreAllMocks());

test('an exercise of the plan says why it is there, a warm-up and other workouts do not', () => {
  const reason = "Why it's in your plan";
  expect(draw()).toContain(reason);
  screen.getByText(Translations.exercise('squat_standard').reason[0] ?? '');

  expect(draw('TRAINING_PLAN', WORKOUT, OPTIONAL_1)).toContain(reason);
  screen.getByText(/isn't for a complaint/);

  expect(draw('TRAINING_PLAN', WARMUP)).not.toContain(reason);
  expect(draw('WORKOUT_LIST')).not.toContain(reason);
});

test('sections without words are left out', () => {
  const texts = {
    name: '',
    variation: '',
    purpose: '',
    summary: ['', 'Trains the legs'],
    reason: [],
    description: [''],
  };
  jest.spyOn(Translations, 'exercise').mockReturnValue(texts);
  draw();
  expect(screen.getAllByText(/^/).map(({ props }) => props.children)).toEqual(['In short', 'Trains the legs']);
});
