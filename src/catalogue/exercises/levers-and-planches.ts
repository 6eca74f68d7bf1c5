/*
 * Declares lever, dragon press, iron cross, planche and skin-the-cat variants and sorts them into
 * strength or stretch-and-strength progressions. Variants come from exercise() calls and are then
 * listed, in a deliberate order, in the array that progression() receives. Related holds are often
 * split over several progressions, so a title such as "Front Lever" covers just part of the front
 * lever variants. Nothing here depends on a user's answers: the module only builds constants at
 * load time, and each has to exist before the array that names it is evaluated.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

/**
 * Back Lever and both Skin The Cat progressions take STRETCH_AND_STRENGTH; the other progressions
 * here take STRENGTH.
 */
const { STRENGTH, STRETCH_AND_STRENGTH } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  CHEST,
  FOREARM,
  GLUTES_BACK,
  LOWER_BACK,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Shared by the iron cross repetitions and the high support hold, so a change of region applies to
 * both.
 */
const ironCrossMuscles = [CHEST, UPPER_BACK, ABDOMINALS_FRONT];
/**
 * Shared by the four-rung Skin The Cat ladder and the separate straight half variant, which keeps
 * their regions in step.
 */
const skinTheCatMuscles = [UPPER_BACK, UPPER_ARM_FRONT, UPPER_ARM_BACK, FOREARM, SHOULDER_FRONT];

export const BackLeverTuckBand = exercise('back_lever_tuck_band');
export const BackLeverHalfBand = exercise('back_lever_half_band');
export const BackLeverHalf = exercise('back_lever_half');
export const BackLeverSingleBand = exercise('back_lever_single_band');
export const BackLeverStraddleBand = exercise('back_lever_straddle_band');
export const BackLeverBand = exercise('back_lever_band');
/**
 * BackLeverHalf, the one rung without a band, sits third, between the half and single-leg band
 * variants. Keep that position in mind when inserting a rung: the list is not split into band and
 * non-band halves.
 */
export const BackLeverProgression = progression(
  'Back Lever',
  STRETCH_AND_STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT, LOWER_BACK, GLUTES_BACK],
  ladder([
    BackLeverTuckBand,
    BackLeverHalfBand,
    BackLeverHalf,
    BackLeverSingleBand,
    BackLeverStraddleBand,
    BackLeverBand,
  ]),
);

export const DragonPressTuck = exercise('dragon_press_tuck');
export const DragonPressTuckHalf = exercise('dragon_press_tuck_half');
export const DragonPressStraddle = exercise('dragon_press_straddle');
export const DragonPressHalf = exercise('dragon_press_half');
/**
 * The order is tuck, tuck half, straddle, half, so straddle comes before half here, whereas the
 * front lever ladders below place half first.
 */
export const DragonPressProgression = progression(
  'Dragon Press',
  STRENGTH,
  [UPPER_ARM_BACK, SHOULDER_BACK, ABDOMINALS_FRONT],
  ladder([DragonPressTuck, DragonPressTuckHalf, DragonPressStraddle, DragonPressHalf]),
);

export const FrontLeverHalfEccentric = exercise('front_lever_half_eccentric');
export const FrontLeverSingleEccentric = exercise('front_lever_single_eccentric');
export const FrontLeverStraddleEccentric = exercise('front_lever_straddle_eccentric');
export const FrontLeverEccentric = exercise('front_lever_eccentric');
/**
 * Contains eccentric variants only. The tuck eccentric is absent from this ladder because it forms
 * a progression of its own further down.
 */
export const FrontLeverProgression = progression(
  'Front Lever',
  STRENGTH,
  [SHOULDER_BACK, UPPER_ARM_BACK, ABDOMINALS_FRONT],
  ladder([FrontLeverHalfEccentric, FrontLeverSingleEccentric, FrontLeverStraddleEccentric, FrontLeverEccentric]),
);

export const FrontLeverTuck = exercise('front_lever_tuck');
export const FrontLeverHalf = exercise('front_lever_half');
export const FrontLeverSingle = exercise('front_lever_single');
export const FrontLeverStraddle = exercise('front_lever_straddle');
/**
 * Holds the versions that are neither banded nor eccentric, from tuck to straddle, although the
 * title mentions only the half.
 */
export const FrontLeverHalfProgression = progression(
  'Front Lever Half',
  STRENGTH,
  [SHOULDER_BACK, UPPER_ARM_BACK, UPPER_BACK],
  ladder([FrontLeverTuck, FrontLeverHalf, FrontLeverSingle, FrontLeverStraddle]),
);

export const FrontLeverHalfBand = exercise('front_lever_half_band');
export const FrontLeverSingleBand = exercise('front_lever_single_band');
export const FrontLeverStraddleBand = exercise('front_lever_straddle_band');
/**
 * Mirrors the half, single, straddle order of the ladder above for the banded versions, but starts
 * at half, as there is no banded tuck constant. Its region list also leaves out UPPER_ARM_BACK.
 */
export const FrontLeverHalfBandProgression = progression(
  'Front Lever Half Band',
  STRENGTH,
  [SHOULDER_BACK, UPPER_BACK],
  ladder([FrontLeverHalfBand, FrontLeverSingleBand, FrontLeverStraddleBand]),
);

export const FrontLeverTuckEccentric = exercise('front_lever_tuck_eccentric');
export const FrontLeverTuckEccentricProgression = progression(
  'Front Lever Tuck Eccentric',
  STRENGTH,
  [SHOULDER_BACK, UPPER_BACK],
  [FrontLeverTuckEccentric],
);

export const IronCrossReps = exercise('iron_cross_reps');
/**
 * The regions come from the shared list, and the single variant needs no ladder() call.
 */
export const IronCrossRepsProgression = progression('Iron Cross Reps', STRENGTH, ironCrossMuscles, [IronCrossReps]);

export const IronCrossSupportHigh = exercise('iron_cross_support_high');
export const IronCrossSupportHighProgression = progression('Iron Cross Support High', STRENGTH, ironCrossMuscles, [
  IronCrossSupportHigh,
]);

export const PlancheLeanParallette = exercise('planche_lean_parallette');
/**
 * The five planche progressions each spell out the same two regions inline instead of sharing a
 * constant. A correction to the planche regions therefore has to be made in five places.
 */
export const PlancheLeanParalletteProgression = progression(
  'Planche Lean Parallette',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  [PlancheLeanParallette],
);

export const PlancheLeanParalletteHigh = exercise('planche_lean_parallette_high');
export const PlancheLeanParalletteHighProgression = progression(
  'Planche Lean Parallette High',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  [PlancheLeanParalletteHigh],
);

/**
 * The id string puts "parallette" before "straddle", the reverse of the constant and of its
 * isotonic partner. The string is what exercise() receives, so take it from here and do not derive
 * it from the constant's name.
 */
export const PlancheStraddleParalletteIsometric = exercise('planche_parallette_straddle_isometric');
export const PlancheStraddleParalletteIsotonic = exercise('planche_straddle_parallette_isotonic');
/**
 * Places the isometric hold before the isotonic version; the half straddle on parallettes stays
 * outside this ladder in its own progression.
 */
export const PlancheStraddleProgression = progression(
  'Planche Straddle',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  ladder([PlancheStraddleParalletteIsometric, PlancheStraddleParalletteIsotonic]),
);

export const PlanchePushUpTuck = exercise('planche_push_up_tuck');
export const PlanchePushUpTuckProgression = progression(
  'Planche Push Up Tuck',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  [PlanchePushUpTuck],
);

export const PlancheStraddleHalfParallette = exercise('planche_straddle_half_parallette');
export const PlancheStraddleHalfParalletteProgression = progression(
  'Planche Straddle Half Parallette',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  [PlancheStraddleHalfParallette],
);

export const SkinTheCatExit = exercise('skin_the_cat_exit');
export const SkinTheCatTuck = exercise('skin_the_cat_tuck');
export const SkinTheCatStandard = exercise('skin_the_cat_standard');
export const SkinTheCatStraight = exercise('skin_the_cat_straight');
export const SkinTheCatProgression = progression(
  'Skin The Cat',
  STRETCH_AND_STRENGTH,
  skinTheCatMuscles,
  ladder([SkinTheCatExit, SkinTheCatTuck, SkinTheCatStandard, SkinTheCatStraight]),
);

export const SkinTheCatStraightHalf = exercise('skin_the_cat_straight_half');
/**
 * Kept apart from the Skin The Cat ladder even though type and regions are the same, so the
 * straight half variant is not a step between tuck and straight there.
 */
export const SkinTheCatStraightHalfProgression = progression(
  'Skin The Cat Straight Half',
  STRETCH_AND_STRENGTH,
  skinTheCatMuscles,
  [SkinTheCatStraightHalf],
);
