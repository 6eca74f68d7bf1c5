import type { ExerciseClass } from '../../model/Exercise';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import {
  type Answers,
  SingleLegBridgeTestAnswer,
  SingleLegSquatTestAnswer,
  SurveyType,
  TestedRepetitions,
} from '../../survey/answers';
import { surveyWith } from '../../survey/surveyWith';
import { plannedExercises } from '../../testing/plannedExercises';
import * as hamstringsAndGlutes from './hamstrings-and-glutes';
import { BoxJumpMedium, JumpPlyometricMedium } from './jumps-and-runs';
import * as lunges from './lunges-and-single-leg-squats';
import * as pushUpsAndPresses from './push-ups-and-presses';
import * as rows from './rows-and-pull-ups';

const { BI, LEFT, RIGHT, UNI } = ExerciseLaterality;
const { BACK, FRONT, GLUT } = SingleLegBridgeTestAnswer;
const { DeadliftHeavyBarbell, GlutBridgeHeavyBarbell, GlutBridgeSingleIsometric, LegCurlMachine } = hamstringsAndGlutes;
const { BenchPressHeavyBarbell } = pushUpsAndPresses;
const { RowHeavyBarbell } = rows;

test.each([
  [undefined, {}],
  [
    2,
    {
      leg_curl_low_sliding: undefined,
      bulgarian_split_squat_support: 10,
      push_up_kneeling: undefined,
      ring_row_diagonal: undefined,
    },
  ],
  [3, { leg_curl_sliding: 1, bulgarian_split_squat_standard: 1, push_up_standard: 1, ring_row_horizontal: 1 }],
  [15, { leg_curl_sliding: 12, bulgarian_split_squat_standard: 12, push_up_standard: 12, ring_row_horizontal: 12 }],
  [
    16,
    {
      leg_curl_single_sliding: undefined,
      bulgarian_split_squat_weight: 10,
      push_up_archer: undefined,
      ring_row_horizontal_elevated: undefined,
    },
  ],
])('%p repetitions in each test at home', (count, repetitions) => {
  const families = { ...hamstringsAndGlutes, ...lunges, ...pushUpsAndPresses, ...rows };
  const answers = { leg_curls: count, squats: count, pushups: count, rowing: count };
  const planned = plannedExercises(families, answers);
  expect(Object.fromEntries(planned.map(exercise => [exercise.id, exercise.repetitions]))).toEqual(repetitions);

  const inGym = plannedExercises(families, answers, { type: SurveyType.ADVANCED });
  expect(inGym.map(({ id }) => id)).toEqual(['glut_bridge_heavy_barbell', 'hyperextension_standard']);
});

test.each([
  [SingleLegSquatTestAnswer.NO, 10],
  [SingleLegSquatTestAnswer.LEFT, 10, ['lunge_rnt_standard', LEFT]],
  [SingleLegSquatTestAnswer.BOTH, 2, ['lunge_rnt_support', BI]],
  [SingleLegSquatTestAnswer.BOTH, 16, ['lunge_rnt_weight', UNI]],
])('an unsteady leg %p and %p squats', (single_leg_squat_test, squats, ...expected) => {
  const { LungeRntSupport, LungeRntStandard, LungeRntWeight } = lunges;
  const guided = { LungeRntSupport, LungeRntStandard, LungeRntWeight };
  const planned = plannedExercises(guided, { single_leg_squat_test, squats });
  expect(planned.map(({ id, laterality }) => [id, laterality])).toEqual(expected);
});

test.each([
  [[BACK], [], [LEFT]],
  [[], [FRONT], [RIGHT]],
  [[BACK], [FRONT], [UNI]],
  [[BACK, GLUT], [], []],
])(
  'a bridge felt at %p on the left leg and %p on the right',
  (single_leg_bridge_test, single_leg_bridge_test_right, sides) => {
    const answers = { single_leg_bridge_test, single_leg_bridge_test_right };
    expect(plannedExercises({ GlutBridgeSingleIsometric }, answers).map(({ laterality }) => laterality)).toEqual(sides);
  },
);

/** In the second week six sets stand for a day of its own kind, four for the intensive day, five for another. */
test.each<[string, ExerciseClass, Record<number, (number | undefined)[]>]>([
  ['bench press', BenchPressHeavyBarbell, { 2: [6, 6], 3: [4, undefined, 5], 4: [undefined, 4, undefined, 5] }],
  ['row', RowHeavyBarbell, { 2: [6, 6], 3: [4, undefined, 5], 4: [undefined, 4, undefined, 5] }],
  ['leg curl', LegCurlMachine, { 2: [6, 6], 3: [5, undefined, 5], 4: [5, undefined, 5, undefined] }],
  ['glute bridge', GlutBridgeHeavyBarbell, { 2: [6, 6], 3: [4, 5, 5], 4: [5, 4, 5, 5] }],
  [
    'deadlift',
    DeadliftHeavyBarbell,
    { 2: [undefined, undefined], 3: [undefined, 5, undefined], 4: [4, undefined, 5, undefined] },
  ],
])('sets of the %s on the days of a week', (_lift, Lift, weeks) => {
  const tested: Partial<Answers> = { bodyweight: 120 };
  for (const lift of ['benchpress', 'rowing', 'leg_curls', 'glut_bridge', 'deadlift'] as const) {
    tested[`${lift}_max_weight`] = 100;
    tested[`${lift}_max_weight_reps`] = TestedRepetitions.ONE;
  }
  for (const [trainingDays, sets] of Object.entries(weeks)) {
    const planned = sets.map((_, index) => {
      const slot = { day: index + 1, trainingDays: Number(trainingDays), week: 2 };
      return plannedExercises({ Lift }, tested, { type: SurveyType.ADVANCED, ...slot })[0];
    });
    expect(planned.map(exercise => exercise?.planSets)).toEqual(sets);
  }
});

test.each([
  ['lower_back_problems', ['deadlift', 'glut_bridge', 'box_jump', 'jump_plyometric']],
  ['knee_pain', ['deadlift', 'box_jump', 'jump_plyometric']],
  ['foot_pain', ['box_jump', 'jump_plyometric']],
  ['shoulder_pain', ['bench_press']],
  ['arm_pain', ['bench_press', 'row']],
])('%s keeps out %p', (pain, movements) => {
  const lifts = [BenchPressHeavyBarbell, RowHeavyBarbell, DeadliftHeavyBarbell, GlutBridgeHeavyBarbell, LegCurlMachine];
  const excluded = [...lifts, BoxJumpMedium, JumpPlyometricMedium]
    .map(Lift => new Lift({ rpe: 8 }))
    .filter(lift =>
      lift.shouldBeExcluded(surveyWith({ [pain]: true }), { isFlavorVarno: true, isFlavorQuellin: false }),
    );
  expect(excluded.map(({ id }) => id.replace(/_(heavy_barbell|medium)$/, ''))).toEqual(movements);
});
