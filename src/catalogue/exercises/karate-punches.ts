/*
 * Defines the karate punches and the hikite movements as catalogue exercises and arranges them
 * into progressions. Each group follows the same path: exercise() creates the variants from their
 * ids, ladder() takes them in order with standard first, and progression() joins the result to a
 * title, the karate skill type and the regions worked. No exercise here overrides any behaviour,
 * so the ids, the laterality option and the order of the arrays are all that distinguish them.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

/**
 * Set on the gyaku zuki and hikite exercises only. The remaining punches pass no options at all
 * and take the laterality that exercise() gives by default.
 */
const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const {
  ABDOMINALS_SIDE,
  CHEST,
  GLUTES_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Shared by the on-the-spot and the stepping ren zuki progressions, so stepping adds no leg
 * regions to the list.
 */
const renZukiMuscles = [CHEST, UPPER_ARM_BACK, SHOULDER_FRONT, SHOULDER_BACK];
/**
 * Also shared by a stationary and a stepping progression. It differs from renZukiMuscles in one
 * region: the upper back takes the place of the front of the shoulder.
 */
const sanbonZukiMuscles = [UPPER_ARM_BACK, CHEST, UPPER_BACK, SHOULDER_BACK];

export const AgeZukiStandard = exercise('age_zuki_standard');
export const AgeZukiFast = exercise('age_zuki_fast');
/**
 * The band variant is the last rung, after the fast one; choku zuki is built the same way. The
 * other punches stop at fast.
 */
export const AgeZukiBand = exercise('age_zuki_band');
export const AgeZukiProgression = progression(
  'Age Zuki',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_ARM_FRONT],
  ladder([AgeZukiStandard, AgeZukiFast, AgeZukiBand]),
);

export const ChokuZukiStandard = exercise('choku_zuki_standard');
export const ChokuZukiFast = exercise('choku_zuki_fast');
export const ChokuZukiBand = exercise('choku_zuki_band');
export const ChokuZukiProgression = progression(
  'Choku Zuki',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, UPPER_BACK],
  ladder([ChokuZukiStandard, ChokuZukiFast, ChokuZukiBand]),
);

export const GyakuZukiStandard = exercise('gyaku_zuki_standard', { laterality: UNI });
export const GyakuZukiFast = exercise('gyaku_zuki_fast', { laterality: UNI });
/**
 * The ten regions match gyakuMuscles in karate-kumite.ts, in the same order. That constant is not
 * exported, so keeping the two lists equal means editing both places.
 */
export const GyakuZukiProgression = progression(
  'Gyaku Zuki',
  SKILL_KARATE,
  [
    UPPER_ARM_FRONT,
    UPPER_ARM_BACK,
    UPPER_BACK,
    CHEST,
    ABDOMINALS_SIDE,
    GLUTES_BACK,
    THIGH_FRONT,
    LOWER_LEG_CALF,
    SHOULDER_FRONT,
    SHOULDER_BACK,
  ],
  ladder([GyakuZukiStandard, GyakuZukiFast]),
);

export const HikiteClosedHandGojuStandard = exercise('hikite_closed_hand_goju_standard', { laterality: UNI });
export const HikiteClosedHandGojuFast = exercise('hikite_closed_hand_goju_fast', { laterality: UNI });
export const HikiteClosedHandProgression = progression(
  'Hikite Closed Hand',
  SKILL_KARATE,
  [SHOULDER_BACK, UPPER_ARM_BACK],
  ladder([HikiteClosedHandGojuStandard, HikiteClosedHandGojuFast]),
);

export const HikiteOpenHandGojuStandard = exercise('hikite_open_hand_goju_standard', { laterality: UNI });
export const HikiteOpenHandGojuFast = exercise('hikite_open_hand_goju_fast', { laterality: UNI });
/**
 * Names the same two regions as the other hikite progressions but in the opposite order, with the
 * back of the upper arm first.
 */
export const HikiteOpenHandProgression = progression(
  'Hikite Open Hand',
  SKILL_KARATE,
  [UPPER_ARM_BACK, SHOULDER_BACK],
  ladder([HikiteOpenHandGojuStandard, HikiteOpenHandGojuFast]),
);

export const HikiteShotokanStandard = exercise('hikite_shotokan_standard', { laterality: UNI });
export const HikiteShotokanFast = exercise('hikite_shotokan_fast', { laterality: UNI });
export const HikiteProgression = progression(
  'Hikite',
  SKILL_KARATE,
  [SHOULDER_BACK, UPPER_ARM_BACK],
  ladder([HikiteShotokanStandard, HikiteShotokanFast]),
);

export const OiZukiStandard = exercise('oi_zuki_standard');
export const OiZukiFast = exercise('oi_zuki_fast');
/**
 * Covers the six regions of age zuki plus the upper back. Although this is its own literal, the
 * overlap is worth checking when either list changes.
 */
export const OiZukiProgression = progression(
  'Oi Zuki',
  SKILL_KARATE,
  [UPPER_ARM_FRONT, UPPER_ARM_BACK, CHEST, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  ladder([OiZukiStandard, OiZukiFast]),
);

export const RenZukiStandard = exercise('ren_zuki_standard');
export const RenZukiFast = exercise('ren_zuki_fast');
export const RenZukiProgression = progression(
  'Ren Zuki',
  SKILL_KARATE,
  renZukiMuscles,
  ladder([RenZukiStandard, RenZukiFast]),
);

export const RenZukiStepStandard = exercise('ren_zuki_step_standard');
export const RenZukiStepFast = exercise('ren_zuki_step_fast');
/**
 * The title ends in Fast even though the ladder begins with the standard step, so it should not be
 * read as a progression of fast variants alone.
 */
export const RenZukiStepFastProgression = progression(
  'Ren Zuki Step Fast',
  SKILL_KARATE,
  renZukiMuscles,
  ladder([RenZukiStepStandard, RenZukiStepFast]),
);

export const SanbonZukiStandard = exercise('sanbon_zuki_standard');
export const SanbonZukiFast = exercise('sanbon_zuki_fast');
export const SanbonZukiProgression = progression(
  'Sanbon Zuki',
  SKILL_KARATE,
  sanbonZukiMuscles,
  ladder([SanbonZukiStandard, SanbonZukiFast]),
);

export const SanbonZukiStepStandard = exercise('sanbon_zuki_step_standard');
export const SanbonZukiStepFast = exercise('sanbon_zuki_step_fast');
export const SanbonZukiStepFastProgression = progression(
  'Sanbon Zuki Step Fast',
  SKILL_KARATE,
  sanbonZukiMuscles,
  ladder([SanbonZukiStepStandard, SanbonZukiStepFast]),
);
