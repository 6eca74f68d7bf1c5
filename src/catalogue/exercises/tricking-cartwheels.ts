/*
 * Defines the cartwheel family as exercises and the progressions that hold them. Six normal-speed
 * versions form the main ladder, and each of those six also has a slow version in a progression of
 * its own. Kneeling, round-off and vertical spin variants stand outside the ladder as
 * single-exercise progressions. Every progression carries both the gymnastics and the tricking
 * type and reads the same region list.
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
  FOREARM,
  GLUTES_BACK,
  GLUTES_OUTER,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  UPPER_ARM_BACK,
  UPPER_BACK,
} = BodyRegion;

/**
 * The only region list in use here, so an edit reaches the main ladder and all the single-exercise
 * progressions together. A variant that needs different regions has to get its own array instead
 * of a change to this one.
 */
const cartwheelMuscles = [
  FOREARM,
  UPPER_ARM_BACK,
  UPPER_BACK,
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  GLUTES_OUTER,
  THIGH_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
];

/**
 * The id encodes two settings, low elevation and high, and the next three exercises vary the same
 * pair: medium and high, medium and low, then high and low. From one rung to the next just one of
 * the two changes.
 */
export const CartwheelLowElevationHigh = exercise('cartwheel_low_elevation_high', { laterality: UNI });
export const CartwheelMediumElevationHigh = exercise('cartwheel_medium_elevation_high', { laterality: UNI });
export const CartwheelMediumElevationLow = exercise('cartwheel_medium_elevation_low', { laterality: UNI });
export const CartwheelHighElevationLow = exercise('cartwheel_high_elevation_low', { laterality: UNI });
export const CartwheelGymnasticsMedium = exercise('cartwheel_gymnastics_medium', { laterality: UNI });
export const CartwheelGymnasticsStandard = exercise('cartwheel_gymnastics_standard', { laterality: UNI });
/**
 * The four elevation versions come first, followed by gymnastics medium and gymnastics standard.
 * ladder gets them in exactly this order, so a new version belongs at the place where it should be
 * met, not simply at the end.
 */
export const CartwheelGymnasticsProgression = progression(
  'Cartwheel Gymnastics',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  ladder([
    CartwheelLowElevationHigh,
    CartwheelMediumElevationHigh,
    CartwheelMediumElevationLow,
    CartwheelHighElevationLow,
    CartwheelGymnasticsMedium,
    CartwheelGymnasticsStandard,
  ]),
);

/**
 * Slow counterpart of the fifth rung. It has its own id and its own progression, so it can be
 * reached without passing through the ladder.
 */
export const CartwheelGymnasticsMediumSlow = exercise('cartwheel_gymnastics_medium_slow', { laterality: UNI });
export const CartwheelGymnasticsMediumSlowProgression = progression(
  'Cartwheel Gymnastics Medium Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelGymnasticsMediumSlow],
);

export const CartwheelGymnasticsStandardSlow = exercise('cartwheel_gymnastics_standard_slow', { laterality: UNI });
export const CartwheelGymnasticsStandardSlowProgression = progression(
  'Cartwheel Gymnastics Standard Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelGymnasticsStandardSlow],
);

/**
 * The slow versions repeat the id of their ladder exercise with _slow added, here
 * cartwheel_high_elevation_low_slow. Keeping to that pattern makes the pairs easy to find by
 * search.
 */
export const CartwheelHighElevationLowSlow = exercise('cartwheel_high_elevation_low_slow', { laterality: UNI });
export const CartwheelHighElevationLowSlowProgression = progression(
  'Cartwheel High Elevation Low Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelHighElevationLowSlow],
);

/**
 * Kneeling has no rung in the main ladder. Its normal and slow versions are two unconnected
 * progressions, and neither leads to the other through a ladder.
 */
export const CartwheelKneeling = exercise('cartwheel_kneeling', { laterality: UNI });
export const CartwheelKneelingProgression = progression(
  'Cartwheel Kneeling',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelKneeling],
);

export const CartwheelKneelingSlow = exercise('cartwheel_kneeling_slow', { laterality: UNI });
export const CartwheelKneelingSlowProgression = progression(
  'Cartwheel Kneeling Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelKneelingSlow],
);

export const CartwheelLowElevationHighSlow = exercise('cartwheel_low_elevation_high_slow');
export const CartwheelLowElevationHighSlowProgression = progression(
  'Cartwheel Low Elevation High Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelLowElevationHighSlow],
);

export const CartwheelMediumElevationHighSlow = exercise('cartwheel_medium_elevation_high_slow', { laterality: UNI });
export const CartwheelMediumElevationHighSlowProgression = progression(
  'Cartwheel Medium Elevation High Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelMediumElevationHighSlow],
);

export const CartwheelMediumElevationLowSlow = exercise('cartwheel_medium_elevation_low_slow', { laterality: UNI });
export const CartwheelMediumElevationLowSlowProgression = progression(
  'Cartwheel Medium Elevation Low Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelMediumElevationLowSlow],
);

/**
 * The round-off is handled like the kneeling version: normal and slow speed each get a
 * progression, both outside the gymnastics ladder.
 */
export const CartwheelRoundOff = exercise('cartwheel_round_off', { laterality: UNI });
export const CartwheelRoundOffProgression = progression(
  'Cartwheel Round Off',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelRoundOff],
);

export const CartwheelRoundOffSlow = exercise('cartwheel_round_off_slow', { laterality: UNI });
export const CartwheelRoundOffSlowProgression = progression(
  'Cartwheel Round Off Slow',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelRoundOffSlow],
);

/**
 * The id is cartwheel_tricking_spinning_jump, which shares little with the constant or the title.
 * Renaming either of those must leave the id string unchanged if it is still to point to the same
 * exercise.
 */
export const CartwheelfullVerticalspin = exercise('cartwheel_tricking_spinning_jump', { laterality: UNI });
export const CartwheelfullVerticalspinProgression = progression(
  'Cartwheel full Vertical spin',
  [SKILL_GYMNASTICS, SKILL_TRICKING],
  cartwheelMuscles,
  [CartwheelfullVerticalspin],
);
