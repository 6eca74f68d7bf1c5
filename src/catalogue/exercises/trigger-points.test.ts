/*
 * Checks which trigger point exercises a given set of survey answers plans, and on which side.
 * Each case starts from a body without findings, changes a few answers and runs the exports of
 * three exercise modules through plannedExercises. The comparison covers the whole plan, so an
 * exercise that turns up unexpectedly fails a case just as a missing one does. A second test
 * compares priorities in place of sides, for an advanced player with no findings.
 */
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExercisePriority } from '../../model/PlanParameters';
import {
  type Answers,
  ArmProblemsAnswer,
  FootProblemsAnswer,
  HipProblemsAnswer,
  KneeProblemsAnswer,
  KneeToWallTestAnswer,
  LegInternalRotationProblemsAnswer,
  ShoulderExternalRotationTestAnswer,
  ShoulderProblemsAnswer,
  SingleLegBridgeTestAnswer,
  SurveyType,
  ThoracicSpineRotationProblemsAnswer,
  TibialRotationTestAnswer,
} from '../../survey/answers';
import { plannedExercises } from '../../testing/plannedExercises';
import * as hipsAndTorso from './trigger-points-hips-and-torso';
import * as legs from './trigger-points-legs';
import * as shouldersAndArms from './trigger-points-shoulders-and-arms';

const { BI, LEFT, RIGHT, UNI } = ExerciseLaterality;
const { OPTIONAL_1, OPTIONAL_2 } = ExercisePriority;
/**
 * Merged into one object so that a finding is checked across all three modules at once. If two
 * modules exported the same name, the later spread would win and the earlier exercise would drop
 * out of the tests.
 */
const triggerPoints = { ...legs, ...hipsAndTorso, ...shouldersAndArms };

/** A body without any finding. */
const fit: Partial<Answers> = {
  squats_deep: true,
  squats_knees_collapse: true,
  knee_to_wall_test: KneeToWallTestAnswer.NO,
  quadrizeps_stretch: true,
  quadrizeps_stretch_right: true,
  leg_internal_rotation_test: false,
  shoulder_active_flexion: 3,
  shoulder_internal_rotation: 3,
  shoulder_internal_rotation_right: 3,
  shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.NO,
};

// Each row holds a title, the answers that differ from fit, and the full expected plan as id to
// side. Rows that begin with "the same" add a second finding to the previous one to show how the
// side widens: a right forearm that turns outwards less gives teres_major_trigger_standard RIGHT,
// and arms that stay far from the wall turn it into UNI. The side is not always the one tested: a
// left bridge felt in the lower back expects iliopsoas_trigger_ball on the RIGHT. Answers without
// a suffix, such as quadrizeps_stretch, concern the left side.
test.each<[string, Partial<Answers>, Record<string, ExerciseLaterality>]>([
  ['no finding', {}, {}],
  [
    'a stiff left ankle',
    { knee_to_wall_test: KneeToWallTestAnswer.LEFT },
    { fibularis_trigger_standard: LEFT, calf_trigger_ball: LEFT },
  ],
  [
    'a stiff right ankle',
    { knee_to_wall_test: KneeToWallTestAnswer.RIGHT },
    { fibularis_trigger_standard: RIGHT, calf_trigger_ball: RIGHT },
  ],
  [
    'two stiff ankles',
    { knee_to_wall_test: KneeToWallTestAnswer.BOTH },
    { fibularis_trigger_standard: UNI, calf_trigger_ball: UNI },
  ],
  [
    'a stiff left ankle and pain in front of it',
    { knee_to_wall_test: KneeToWallTestAnswer.LEFT, foot_problems: [FootProblemsAnswer.FRONT] },
    { fibularis_trigger_standard: UNI, calf_trigger_ball: UNI, tibialis_trigger_ball: UNI },
  ],
  ['a shallow squat', { squats_deep: false }, { calf_trigger_ball: UNI }],
  ['a painful sole', { foot_problems: [FootProblemsAnswer.SOLE] }, { plantar_trigger_ball: UNI }],
  [
    'knees that drift inwards',
    { squats_knees_collapse: false },
    {
      adductor_trigger_pubic_area: UNI,
      adductor_trigger_roll: UNI,
      hamstring_trigger_semi: UNI,
      gluteus_minimus_trigger_front: UNI,
      gluteus_minimus_trigger_side: UNI,
    },
  ],
  [
    'a left foot that turns less',
    { tibial_rotation: TibialRotationTestAnswer.LEFT },
    { hamstring_trigger_bicep_femoris: LEFT, it_band_trigger_roll: LEFT },
  ],
  [
    'the same with pain outside the knee',
    { tibial_rotation: TibialRotationTestAnswer.LEFT, knee_problems: [KneeProblemsAnswer.OUTER] },
    { hamstring_trigger_bicep_femoris: LEFT, it_band_trigger_roll: UNI, it_band_trigger_standard: UNI },
  ],
  ['a tight left thigh', { quadrizeps_stretch: false }, { quad_trigger_roll_single: LEFT }],
  [
    'a tight left thigh and a painful knee',
    { quadrizeps_stretch: false, knee_pain: true },
    { quad_trigger_roll_single: LEFT, rectus_trigger_standard: LEFT },
  ],
  [
    'a tight left thigh and pain behind the hip',
    { quadrizeps_stretch: false, hip_problems: [HipProblemsAnswer.BACK] },
    {
      quad_trigger_roll_single: LEFT,
      rectus_trigger_standard: UNI,
      hamstring_trigger_ball: UNI,
      it_band_trigger_roll: UNI,
      it_band_trigger_standard: UNI,
      glut_trigger_standard: UNI,
    },
  ],
  [
    'a left bridge felt in the lower back',
    { single_leg_bridge_test: [SingleLegBridgeTestAnswer.LOWER_BACK] },
    { iliopsoas_trigger_ball: RIGHT },
  ],
  [
    'a left leg that turns inwards less',
    { leg_internal_rotation_test: true, leg_internal_rotation_problems: LegInternalRotationProblemsAnswer.LEFT },
    { piriformis_trigger_ball: LEFT, iliopsoas_trigger_ball: UNI, hamstring_trigger_bicep_femoris: UNI },
  ],
  [
    'a spine that turns left less',
    { thoracic_spine_rotation: true, thoracic_spine_rotation_problems: ThoracicSpineRotationProblemsAnswer.LEFT },
    {
      abdominal_trigger_side: LEFT,
      lat_trigger_ilium: LEFT,
      teres_major_trigger_standard: LEFT,
      back_extensor_trigger_standard: BI,
      rhomboid_trigger_double_ball: BI,
    },
  ],
  [
    'a right forearm that turns outwards less',
    { shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.RIGHT },
    {
      lat_trigger_ilium: RIGHT,
      lat_trigger_side: RIGHT,
      teres_major_trigger_standard: RIGHT,
      shoulder_trigger_front: RIGHT,
    },
  ],
  [
    'the same with arms that stay far from the wall',
    { shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer.RIGHT, shoulder_active_flexion: 2 },
    {
      lat_trigger_ilium: UNI,
      lat_trigger_side: RIGHT,
      teres_major_trigger_standard: UNI,
      shoulder_trigger_front: UNI,
      rhomboid_trigger_double_ball: BI,
      tricep_trigger_standard: UNI,
    },
  ],
  [
    'a left hand that gets up the back less',
    { shoulder_internal_rotation: 2 },
    { shoulderblade_trigger_floor: LEFT, shoulder_trigger_rear: LEFT },
  ],
  [
    'the same with a painful shoulder',
    { shoulder_internal_rotation: 2, shoulder_problems: [ShoulderProblemsAnswer.TOP] },
    {
      shoulderblade_trigger_floor: UNI,
      shoulder_trigger_rear: LEFT,
      shoulder_trigger_side_floor: UNI,
      teres_major_trigger_standard: UNI,
      lat_trigger_ilium: UNI,
      lat_trigger_side: UNI,
      pectoralis_trigger_wall: UNI,
      rhomboid_trigger_double_ball: BI,
      trapezius_trigger_standard: UNI,
    },
  ],
  [
    'pain behind the elbow',
    { arm_problems: [ArmProblemsAnswer.BACK] },
    { brachioradialis_trigger_standard: UNI, tricep_trigger_standard: UNI },
  ],
])('%s', (_finding, answers, sides) => {
  // The row's answers are spread last so that they override fit. The merge is shallow: a list such
  // as foot_problems replaces the whole value. No options are passed, and under these defaults a
  // body without findings gets an empty plan.
  const planned = plannedExercises(triggerPoints, { ...fit, ...answers });
  // Reduced to id and side, so the order of the plan does not matter. Two planned exercises with
  // the same id would collapse into one entry, the last one winning. Since toEqual compares all
  // keys, a new exercise that reacts to one of these findings has to be added to the rows
  // concerned.
  expect(Object.fromEntries(planned.map(({ id, laterality }) => [id, laterality]))).toEqual(sides);
});

// Covers what the table cannot show, as its "no finding" row expects nothing: exercises offered
// without any complaint.
test('players without a finding get some as an option', () => {
  // The same fit answers as above, so the difference in the result comes from the options alone.
  const planned = plannedExercises(triggerPoints, fit, { type: SurveyType.ADVANCED, isFlavorVarno: false });
  // The sides are left out on purpose of the comparison, because here it is the optional priority
  // that tells these exercises from needed ones. it_band_trigger_standard, for instance, is
  // declared with PAIN but arrives as OPTIONAL_1 when nothing hurts.
  expect(Object.fromEntries(planned.map(({ id, planPriority }) => [id, planPriority]))).toEqual({
    calf_trigger_standard: OPTIONAL_2,
    glut_trigger_standard: OPTIONAL_1,
    it_band_trigger_standard: OPTIONAL_1,
    rectus_trigger_standard: OPTIONAL_1,
  });
});
