import { screen } from '@testing-library/react-native';
import { Exercise } from '../../model/Exercise';
import { Workout, WorkoutType } from '../../model/Workout';
import { WorkoutCategory } from '../../model/WorkoutCategory';
import { WorkoutOfBuilder } from '../../model/WorkoutOfBuilder';
import { WorkoutOfPlan } from '../../model/WorkoutOfPlan';
import { WorkoutSet } from '../../model/WorkoutSet';
import { drawInApp } from '../../testing/drawInApp';
import { WorkoutCard } from './WorkoutCard';

const lasting = (duration: number) => [
  new WorkoutSet({ label: WorkoutCategory.WORKOUT, rounds: 1, exercises: [new Exercise({ id: 'any' }, { duration })] }),
];
const builtIn = { id: 'ame', category: 'cardio', bodyRegion: 'full_body', type: WorkoutType.COMMON };

test.each([
  [new Workout({ ...builtIn, sets: lasting(89) }), ['CARDIO', 'Ame', 'Whole body', '1 Minute', 'completed: 3']],
  [new Workout({ ...builtIn, bodyRegion: undefined, sets: [] }), ['CARDIO', 'Ame', 'Free training', 'completed: 3']],
  [
    new WorkoutOfPlan({ id: 'a', title: 'workout', category: 'cardio', sets: lasting(90), week: 3, day: 2 }),
    ['3. WEEK', 'Training day 2', '2 Minutes', 'completed'],
  ],
  [
    new WorkoutOfPlan({ id: 'b', title: 'your_warmup', category: 'warmup', sets: lasting(600) }),
    ['WARM-UP', 'Your warm-up', '10 Minutes', 'completed'],
  ],
  [
    new WorkoutOfBuilder({ id: 'c', title: 'legs', description: '', category: 'workout', sets: lasting(600) }),
    ['WORKOUT', 'Legs', '10 Minutes'],
  ],
])('a card says what kind of workout it is, how long it takes and that it was done (%#)', (workout, words) => {
  workout.setCompletions([1, 2, 3]);
  drawInApp(<WorkoutCard workout={workout} onPress={() => {}} />);
  const texts = screen.getAllByText(/\w\w/).map(({ props }) => props.children);
  const marks = screen.queryAllByLabelText(/completed/).map(({ props }) => props['aria-label']);
  expect([...texts, ...marks]).toEqual(words);
});
