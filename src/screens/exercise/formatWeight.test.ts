import { SquatHeavyBarbell } from '../../catalogue/exercises/squats';
import { formatWeight } from './formatWeight';

test.each([
  [320, 0, '320 kg', '705 lbs'],
  [0, 0, undefined, undefined],
  [320, -1, undefined, undefined],
])('%p kg at difficulty %p', (additionalWeight, difficulty, metric, imperial) => {
  const squat = Object.assign(new SquatHeavyBarbell({ planParameters: { additionalWeight } }), { difficulty });
  expect([formatWeight(squat, false), formatWeight(squat, true)]).toEqual([metric, imperial]);
});
