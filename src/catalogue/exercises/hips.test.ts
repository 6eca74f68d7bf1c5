/*
 * Checks which hip exercises a set of survey answers leads to, and for which side. Every row
 * starts from answers without a finding, adds its own, and runs the whole hips module through
 * plannedExercises. The result is compared as a map from exercise id to side, so rules, exclusions
 * and ladders are tested together and not one by one.
 */
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import {
  type Answers,
  HipProblemsAnswer,
  LegInternalRotationProblemsAnswer,
  SupineKneeToChestProblemsAnswer,
} from '../../survey/answers';
import { plannedExercises } from '../../testing/plannedExercises';
import * as hips from './hips';

const { BI, LEFT, RIGHT, UNI } = ExerciseLaterality;

/**
 * Baseline that triggers no finding rule. Leg turns of 4 lie above the ranges that call for a
 * stretch, and age 30 is under both age limits. Note the direction of squats_knees_collapse: true
 * is the good result, and the row with false expects the wall sit.
 */
const supple: Partial<Answers> = {
  age_test: 30,
  squats_knees_collapse: true,
  leg_external_rotation: 4,
  leg_external_rotation_right: 4,
};
const isLeftKneeFarFromChest: Partial<Answers> = {
  supine_knee_to_chest_test: true,
  supine_knee_to_chest_problems: SupineKneeToChestProblemsAnswer.LEFT,
};
const doesRightLegTurnInLess: Partial<Answers> = {
  leg_internal_rotation_test: true,
  leg_internal_rotation_problems: LegInternalRotationProblemsAnswer.RIGHT,
};

// Each row holds a title, the answers that differ from the baseline, and the expected side per id.
// The side hip raise is missing from the rows because the assertion adds it to all of them.
test.each<[string, Partial<Answers>, Record<string, ExerciseLaterality>]>([
  ['no finding', {}, {}],
  ['knees that drift inwards', { squats_knees_collapse: false }, { wall_sit_lateral_standard: BI }],
  [
    'legs that turn outwards too little, the left one least',
    { leg_external_rotation: 1, leg_external_rotation_right: 3 },
    { glut_stretch_easy: LEFT, glut_stretch_standard: RIGHT },
  ],
  [
    'the same with a left knee that stays far from the chest',
    { ...isLeftKneeFarFromChest, leg_external_rotation: 1, leg_external_rotation_right: 3 },
    { glut_stretch_standard: RIGHT, hip_distraction_ext_easy: LEFT, hip_distraction_lateral: LEFT },
  ],
  [
    'the same with legs that turn somewhat further',
    { ...isLeftKneeFarFromChest, leg_external_rotation: 3, leg_external_rotation_right: 3 },
    { hip_distraction_ext_seated: LEFT, hip_distraction_lateral: LEFT },
  ],
  [
    'two knees that stay far from the chest',
    {
      supine_knee_to_chest_test: true,
      supine_knee_to_chest_problems: SupineKneeToChestProblemsAnswer.BOTH,
      leg_external_rotation: 2,
    },
    { glut_stretch_standard: LEFT, hip_distraction_ext_easy: UNI, hip_distraction_lateral: UNI },
  ],
  [
    'a left knee far from the chest and pain in front of the hip',
    { ...isLeftKneeFarFromChest, leg_external_rotation: 2, hip_problems: [HipProblemsAnswer.FRONT], age_test: 70 },
    { hip_distraction_ext_easy: UNI, hip_distraction_lateral: UNI },
  ],
  [
    'a right leg that turns inwards less',
    doesRightLegTurnInLess,
    { hip_airplane_support: RIGHT, hip_distraction_lateral: RIGHT },
  ],
  [
    'the same at 61',
    { ...doesRightLegTurnInLess, age_test: 61 },
    { hip_airplane_support: RIGHT, hip_airplane_internal_hold: RIGHT },
  ],
  [
    'the same with a pelvis that turns in the squat',
    { ...doesRightLegTurnInLess, age_test: 61, squats_rotation: true },
    { hip_airplane_support: UNI, hip_airplane_internal_hold: UNI },
  ],
  [
    'a right leg that turns inwards less and a left knee far from the chest',
    { ...doesRightLegTurnInLess, ...isLeftKneeFarFromChest },
    { hip_airplane_support: RIGHT, hip_distraction_lateral: UNI },
  ],
])('%s', (_finding, answers, sides) => {
  // The row is spread last, so its answers replace those of the baseline.
  const planned = plannedExercises(hips, { ...supple, ...answers });
  // toEqual compares the complete map: an extra exercise fails the test just as a missing one
  // does, while the order of planning does not matter.
  expect(Object.fromEntries(planned.map(({ id, laterality }) => [id, laterality]))).toEqual({
    side_hip_raise_standard: UNI,
    ...sides,
  });
});
