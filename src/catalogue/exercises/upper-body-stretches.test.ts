/*
 * Checks which upper body stretches the survey answers plan and on which side, starting from a
 * supple body and changing a few answers per case. Plans are compared as a whole, so extra
 * exercises fail too. A separate test covers the lat stretch that supple players are offered as an
 * option.
 */
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExercisePriority } from '../../model/PlanParameters';
import { type Answers, ShoulderExternalRotationTestAnswer, ShoulderProblemsAnswer } from '../../survey/answers';
import { plannedExercises } from '../../testing/plannedExercises';
import * as stretches from './upper-body-stretches';

const { BI, LEFT, RIGHT, UNI } = ExerciseLaterality;
const { BACK, TOP } = ShoulderProblemsAnswer;

/**
 * The passive extension has to be above 2 here; otherwise every row would get the band and passive
 * exercises in place of the wall one.
 */
const supple: Partial<Answers> = {
  quadrizeps_stretch: true,
  quadrizeps_stretch_right: true,
  shoulder_active_flexion: 3,
  shoulder_passive_extension: 3,
  shoulder_internal_rotation: 3,
  shoulder_internal_rotation_right: 3,
  shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.NO,
};

// The wall exercise acts as the default: it appears in each row except those with pain behind the
// shoulder or a passive extension of 2, where two others replace it. Pain on top of the shoulder
// changes nothing.
test.each<[string, Partial<Answers>, Record<string, ExerciseLaterality>]>([
  ['no finding', {}, { shoulder_extension_active_wall: BI }],
  ['pain on top of the shoulder', { shoulder_problems: [TOP] }, { shoulder_extension_active_wall: BI }],
  [
    'pain behind the shoulder',
    { shoulder_problems: [BACK] },
    { shoulder_extension_active_band: BI, shoulder_extension_passive: BI },
  ],
  [
    'arms that reach back too little',
    { shoulder_passive_extension: 2 },
    { shoulder_extension_active_band: BI, shoulder_extension_passive: BI },
  ],
  [
    'a right forearm that turns outwards less',
    { shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.RIGHT },
    { lat_stretch_standard: RIGHT, pectoralis_stretch_bench_low_weight: RIGHT, shoulder_extension_active_wall: BI },
  ],
  [
    'the same with arms that stay far from the wall',
    { shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.RIGHT, shoulder_active_flexion: 2 },
    { lat_stretch_standard: UNI, pectoralis_stretch_bench_low_weight: BI, shoulder_extension_active_wall: BI },
  ],
  [
    'a left hand that gets up the back less and a tight right thigh',
    { shoulder_internal_rotation: 2, quadrizeps_stretch_right: false },
    { cross_stretch_standard: LEFT, rectus_stretch_standard: RIGHT, shoulder_extension_active_wall: BI },
  ],
])('%s', (_finding, answers, sides) => {
  const planned = plannedExercises(stretches, { ...supple, ...answers });
  expect(Object.fromEntries(planned.map(({ id, laterality }) => [id, laterality]))).toEqual(sides);
});

test('supple players get the lat stretch as an option', () => {
  // Takes the first planned exercise, so the test also relies on the lat stretch coming first in
  // the plan.
  const [latStretch] = plannedExercises({ ...stretches }, supple, { isFlavorVarno: false });
  expect(latStretch).toMatchObject({ id: 'lat_stretch_standard', planPriority: ExercisePriority.OPTIONAL_1 });
});
