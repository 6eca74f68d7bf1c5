import type { Exercise } from '../../model/Exercise';
import { SurveyType, TestedRepetitions } from '../../survey/answers';
import { surveyWith } from '../../survey/surveyWith';
import {
  SquatElevatedGoblet,
  SquatElevatedStandard,
  SquatGobletBackpack,
  SquatHeavyBarbell,
  SquatStandard,
  SquatSupport,
} from './squats';

const edition = { isFlavorVarno: true, isFlavorQuellin: false };
const homeSquats = [SquatSupport, SquatStandard, SquatGobletBackpack, SquatElevatedStandard, SquatElevatedGoblet];

test.each([
  [2, true, ['squat_support'], [10]],
  [3, true, ['squat_standard'], [1]],
  [15, true, ['squat_standard'], [12]],
  [16, true, ['squat_goblet_backpack'], [10]],
  [2, false, ['squat_support'], [10]],
  [15, false, ['squat_elevated_standard'], [12]],
  [16, false, ['squat_elevated_goblet'], [10]],
  [undefined, false, [], []],
])('%p squats (deep: %p) give %p', (squats, squats_deep, ids, repetitions) => {
  const survey = surveyWith({ squats, squats_deep });
  const planned = homeSquats
    .map(Squat => new Squat({ rpe: 8 }))
    .filter(squat => squat.shouldBeIncluded(survey) && !squat.shouldBeExcluded(survey, edition));
  expect(planned.map(squat => squat.id)).toEqual(ids);
  expect(planned.map(squat => squat.repetitions)).toEqual(repetitions);
});

test('the barbell squat follows the tested maximum, the day and the season', () => {
  const tested = {
    bodyweight: 80,
    squats_max_weight: 100,
    squats_max_weight_reps: TestedRepetitions.FIVE,
  };
  const survey = surveyWith(tested, SurveyType.ADVANCED);
  const squat: Exercise = new SquatHeavyBarbell({ rpe: 8 });

  expect(squat.shouldBeIncluded(survey, { day: 1, trainingDays: 4, week: 3 })).toBe(true);
  expect(squat).toMatchObject({ repetitions: 5, rpe: 8, planParameters: { additionalWeight: 89, sets: 4 } });

  expect(squat.shouldBeIncluded(survey, { day: 2, trainingDays: 4, week: 1 })).toBe(false);
  expect(squat).toMatchObject({ repetitions: 10, planParameters: { additionalWeight: 67, sets: 5 } });

  squat.shouldBeIncluded(surveyWith({ ...tested, season: true }, SurveyType.ADVANCED), {
    day: 1,
    trainingDays: 2,
    week: 1,
  });
  expect(squat).toMatchObject({ repetitions: undefined, rpe: 6, planParameters: { additionalWeight: 67, sets: 3 } });

  expect(squat.shouldBeExcluded(surveyWith({ knee_pain: true }), edition)).toBe(true);
  expect(squat.warmUpExercises().map(({ id, rpe }) => [id, rpe])).toEqual([
    ['bird_dog_standard', 5],
    ['side_plank_standard', 5],
    ['curl_up_standard', 5],
  ]);
});

test('a barbell squat without a test keeps its defaults', () => {
  const squat = new SquatHeavyBarbell({ rpe: 8 });
  squat.shouldBeIncluded(surveyWith({ season: true }, SurveyType.ADVANCED), { day: 1, trainingDays: 2, week: 1 });
  expect(squat).toMatchObject({ repetitions: undefined, rpe: 8, planParameters: { sets: 5 } });
  expect(squat.planParameters?.additionalWeight).toBeUndefined();
});
