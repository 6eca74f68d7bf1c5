import { fireEvent, screen } from '@testing-library/react-native';
import { SquatStandard } from '../../catalogue/exercises/squats';
import { Exercise, type ExerciseKind } from '../../model/Exercise';
import { drawInApp } from '../../testing/drawInApp';
import { ExerciseDifficultySelector } from './ExerciseDifficultySelector';
import { ExerciseTitle } from './ExerciseTitle';
import { getDifficultySteps } from './getDifficultySteps';

test('the user steps along the variations up to their end, and the title follows', () => {
  const squat = new SquatStandard({ rpe: 8 });
  drawInApp(
    <>
      <ExerciseTitle exercise={squat} />
      <ExerciseDifficultySelector exercise={squat} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'harder' }));
  screen.getByText('Goblet Backpack');

  const easier = screen.getByRole('button', { name: 'easier' });
  fireEvent.press(easier);
  fireEvent.press(easier);
  screen.getByText('Support');
  expect(easier).toBeDisabled();
  expect(getDifficultySteps(squat)?.slice(0, 3)).toEqual([
    { exerciseId: 'squat_support', isCurrentDifficulty: true, isBaseDifficulty: false },
    { exerciseId: 'squat_standard', isCurrentDifficulty: false, isBaseDifficulty: true },
    { exerciseId: 'squat_goblet_backpack', isCurrentDifficulty: false, isBaseDifficulty: false },
  ]);
});

test('variations that never end cost the selector, not the app', () => {
  const kind: ExerciseKind = { id: 'endless' };
  class Endless extends Exercise {
    static readonly kind = kind;
    constructor() {
      super(kind);
    }
  }
  kind.harder = Endless;
  const { log } = drawInApp(<ExerciseDifficultySelector exercise={new Endless()} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(log.entries).toEqual([
    expect.objectContaining({ kind: 'warning', message: expect.stringContaining('endless') }),
  ]);
});
