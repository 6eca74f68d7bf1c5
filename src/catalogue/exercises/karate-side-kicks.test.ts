/*
 * Checks that YokoGeriHoldHigh is planned for the lower side only, for UNI when neither side is
 * clearly worse, and not at all when both are high.
 */
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { plannedExercises } from '../../testing/plannedExercises';
import { YokoGeriHoldHigh } from './karate-side-kicks';

const { LEFT, RIGHT, UNI } = ExerciseLaterality;

// The rows straddle the limit: 3 is still low, 4 is high.
test.each([
  [3, 4, [LEFT]],
  [4, 3, [RIGHT]],
  [1, 3, [UNI]],
  [3, undefined, [UNI]],
  [4, 4, []],
])('side kicks at heights %p and %p: the low side is held', (yoko_geri_height, yoko_geri_height_right, sides) => {
  const planned = plannedExercises({ YokoGeriHoldHigh }, { yoko_geri_height, yoko_geri_height_right });
  expect(planned.map(({ laterality }) => laterality)).toEqual(sides);
});
