/*
 * Defines the aerial and macaco skills of the catalogue, with every exercise marked UNI for its
 * laterality. The normal-speed exercises of each skill are joined into one ladder, and the slow
 * macaco versions each get a progression of their own. All macaco progressions share a single
 * region list, so they stay alike when it changes.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_GYMNASTICS, SKILL_TRICKING } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  LOWER_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
} = BodyRegion;

/**
 * Shared by the main macaco ladder and the four slow progressions. The aerial has its own inline
 * list, which adds the side abdominals, glutes and back of the thigh.
 */
const macacoMuscles = [THIGH_FRONT, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, LOWER_LEG_CALF, ABDOMINALS_FRONT];

export const AerialSetup = exercise('aerial_tricking_setup', { laterality: UNI });
export const BlasterStandard = exercise('blaster_standard', { laterality: UNI });
/**
 * The id says blaster_jump while the constant speaks of a stepping stone. It is the third rung,
 * between the blaster and the full aerial, so search by id when tracing it.
 */
export const AerialSteppingstone2 = exercise('blaster_jump', { laterality: UNI });
export const AerialStandard = exercise('aerial_tricking', { laterality: UNI });
export const AerialProgression = progression(
  'Aerial',
  [SKILL_TRICKING, SKILL_GYMNASTICS],
  [ABDOMINALS_SIDE, GLUTES_BACK, THIGH_BACK, LOWER_BACK, THIGH_FRONT],
  ladder([AerialSetup, BlasterStandard, AerialSteppingstone2, AerialStandard]),
);

export const MacacoHipLift = exercise('macaco_hip_lift', { laterality: UNI });
export const MacacoLow = exercise('macaco_low', { laterality: UNI });
export const MacacoMedium = exercise('macaco_medium', { laterality: UNI });
export const MacacoFloor = exercise('macaco_floor', { laterality: UNI });
export const MacacoStandard = exercise('macaco_standard', { laterality: UNI });
/**
 * Five rungs, from hip lift to standard. The floor version sits after the medium one, and moving
 * an entry in this array changes the order handed to ladder.
 */
export const MacacoProgression = progression(
  'Macaco',
  SKILL_TRICKING,
  macacoMuscles,
  ladder([MacacoHipLift, MacacoLow, MacacoMedium, MacacoFloor, MacacoStandard]),
);

/**
 * Slow versions exist for floor, low, medium and standard but are kept out of the ladder above, so
 * adding one there would lengthen the main macaco path.
 */
export const MacacoFloorSlow = exercise('macaco_floor_slow', { laterality: UNI });
export const MacacoFloorSlowProgression = progression('Macaco Floor Slow', SKILL_TRICKING, macacoMuscles, [
  MacacoFloorSlow,
]);

export const MacacoLowSlow = exercise('macaco_low_slow', { laterality: UNI });
export const MacacoLowSlowProgression = progression('Macaco Low Slow', SKILL_TRICKING, macacoMuscles, [MacacoLowSlow]);

export const MacacoMediumSlow = exercise('macaco_medium_slow', { laterality: UNI });
export const MacacoMediumSlowProgression = progression('Macaco Medium Slow', SKILL_TRICKING, macacoMuscles, [
  MacacoMediumSlow,
]);

export const MacacoStandardSlow = exercise('macaco_standard_slow', { laterality: UNI });
export const MacacoStandardSlowProgression = progression('Macaco Standard Slow', SKILL_TRICKING, macacoMuscles, [
  MacacoStandardSlow,
]);
