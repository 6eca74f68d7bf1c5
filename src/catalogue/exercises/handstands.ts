/*
 * Lists the handstand, press and push-up exercises and groups them into progressions. There are no
 * survey rules: each entry is the plain class returned by exercise(), so whatever behaviour it has
 * comes from there. Related variants go through ladder in a set order, and single exercises get a
 * progression with one entry. Everything is evaluated once on loading, so an exercise has to be
 * declared above the progression that lists it.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL, SKILL_AND_STRENGTH, STRENGTH } = ExerciseType;
const { FOREARM, SHOULDER_BACK, SHOULDER_FRONT, SHOULDER_OUTER, UPPER_ARM_BACK, UPPER_BACK } = BodyRegion;

/**
 * Shared by reference between several progressions below, so adding a region changes all of them.
 * The wall list underneath is separate and leaves out SHOULDER_BACK.
 */
const handstandMuscles = [SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_ARM_BACK, UPPER_BACK];
const wallHandstandMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_OUTER];

export const HandstandParalletteScissorUp = exercise('handstand_parallette_scissor_up');
export const HandstandParalletteTuckUp = exercise('handstand_parallette_tuck_up');
export const HandstandParalletteStraddleUp = exercise('handstand_parallette_straddle_up');
export const HandstandParallettePikeUp = exercise('handstand_parallette_pike_up');
/**
 * Spells out the same five regions as handstandMuscles in another order. An edit to the shared
 * list therefore does not reach this progression and has to be made here as well.
 */
export const HandstandParalletteProgression = progression(
  'Handstand Parallette',
  SKILL_AND_STRENGTH,
  [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  ladder([
    HandstandParalletteScissorUp,
    HandstandParalletteTuckUp,
    HandstandParalletteStraddleUp,
    HandstandParallettePikeUp,
  ]),
);

export const HandstandScissorUp = exercise('handstand_scissor_up');
export const HandstandTuckUp = exercise('handstand_tuck_up');
export const HandstandStraddleUp = exercise('handstand_straddle_up');
export const HandstandPikeUp = exercise('handstand_pike_up');
export const HandstandProgression = progression(
  'Handstand',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  ladder([HandstandScissorUp, HandstandTuckUp, HandstandStraddleUp, HandstandPikeUp]),
);

export const HandstandPressParalletteStraddleFull = exercise('handstand_press_parallette_straddle_full');
export const HandstandPressParallettePikeFull = exercise('handstand_press_parallette_pike_full');
export const HandstandPressVsitPike = exercise('handstand_press_vsit_pike');
/**
 * Passes a fifth argument, an explicit key, which only the two press progressions do. The key does
 * not follow the name: 'Handstand Press Full' carries handstand_press_progression, while the
 * progression named 'Handstand Press' carries the ladder key. Swapping or dropping either string
 * would change what a lookup by key finds.
 */
export const HandstandPressFullProgression = progression(
  'Handstand Press Full',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  ladder([HandstandPressParalletteStraddleFull, HandstandPressParallettePikeFull, HandstandPressVsitPike]),
  'handstand_press_progression',
);

export const HandstandPressElevatedHigh = exercise('handstand_press_elevated_high');
export const HandstandPressElevated = exercise('handstand_press_elevated');
export const HandstandPressFloat = exercise('handstand_press_float');
export const HandstandPressSlide = exercise('handstand_press_slide');
export const HandstandPressStandard = exercise('handstand_press_standard');
export const HandstandPressPike = exercise('handstand_press_pike');
/**
 * The array order is the order of the rungs that ladder receives, from the highest elevation to
 * the pike version. Insert a new variant at its place in that sequence and not simply at the end.
 */
export const HandstandPressProgression = progression(
  'Handstand Press',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  ladder([
    HandstandPressElevatedHigh,
    HandstandPressElevated,
    HandstandPressFloat,
    HandstandPressSlide,
    HandstandPressStandard,
    HandstandPressPike,
  ]),
  'handstand_press_ladder_progression',
);

export const HandstandPushUp90Degree = exercise('handstand_push_up_90_degree');
export const HandstandPushUp90DegreeProgression = progression(
  'Handstand Push Up 90 Degree',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  [HandstandPushUp90Degree],
);

export const PikePushUpBand = exercise('pike_push_up_band');
export const PikePushUpStandard = exercise('pike_push_up_standard');
export const PikePushUpElevatedMedium = exercise('pike_push_up_elevated_medium');
export const PikePushUpElevatedHigh = exercise('pike_push_up_elevated_high');
export const HandstandPushUpParallette = exercise('handstand_push_up_parallette');
export const HandstandPushUpParalletteDeficit = exercise('handstand_push_up_parallette_deficit');
/**
 * Pike push-ups form the lower rungs and lead into the parallette versions. The low elevated pike
 * push-up and the standard handstand push-up are not part of it; each has its own progression
 * further down.
 */
export const HandstandPushUpProgression = progression(
  'Handstand Push Up',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  ladder([
    PikePushUpBand,
    PikePushUpStandard,
    PikePushUpElevatedMedium,
    PikePushUpElevatedHigh,
    HandstandPushUpParallette,
    HandstandPushUpParalletteDeficit,
  ]),
);

export const HandstandPushUpStandard = exercise('handstand_push_up_standard');
export const HandstandPushUpStandardProgression = progression(
  'Handstand Push Up Standard',
  SKILL_AND_STRENGTH,
  handstandMuscles,
  [HandstandPushUpStandard],
);

/**
 * The ids of the wall exercises start with hs_, not handstand_. That includes HandstandTavrel,
 * whose id is hs_tavrel even though the constant is written out in full.
 */
export const HSChestToWallClimbLow = exercise('hs_chest_to_wall_climb_low');
export const HSChestToWallClimbMedium = exercise('hs_chest_to_wall_climb_medium');
export const HSBackToWallPrepLow = exercise('hs_back_to_wall_prep_low');
export const HSBackToWallPrepHigh = exercise('hs_back_to_wall_prep_high');
export const HSBackToWallScissorUp = exercise('hs_back_to_wall_scissor_up');
export const HandstandTavrel = exercise('hs_tavrel');
/**
 * Typed as SKILL alone, where the free handstand progressions above are SKILL_AND_STRENGTH. The
 * chest-to-wall climb continues outside this ladder: its low and medium versions are rungs here,
 * the standard one stands alone below.
 */
export const HandstandTavrelProgression = progression(
  'Handstand Tavrel',
  SKILL,
  wallHandstandMuscles,
  ladder([
    HSChestToWallClimbLow,
    HSChestToWallClimbMedium,
    HSBackToWallPrepLow,
    HSBackToWallPrepHigh,
    HSBackToWallScissorUp,
    HandstandTavrel,
  ]),
);

export const HSChestToWallClimbStandard = exercise('hs_chest_to_wall_climb_standard');
export const HSChestToWallClimbStandardProgression = progression(
  'HS Chest To Wall Climb Standard',
  SKILL,
  wallHandstandMuscles,
  [HSChestToWallClimbStandard],
);

/**
 * The only entry of the module that passes options: it is worked one side at a time. Its
 * progression also adds FOREARM, which no other one here lists.
 */
export const OneArmHandstandStraddle = exercise('one_arm_handstand_straddle', { laterality: UNI });
export const OneArmHandstandStraddleProgression = progression(
  'One Arm Handstand Straddle',
  SKILL,
  [FOREARM, UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  [OneArmHandstandStraddle],
);

/**
 * Typed as plain STRENGTH with two regions, unlike the elevated pike push-ups in the ladder above,
 * which come under SKILL_AND_STRENGTH.
 */
export const PikePushUpElevatedLow = exercise('pike_push_up_elevated_low');
export const PikePushUpElevatedLowProgression = progression(
  'Pike Push Up Elevated Low',
  STRENGTH,
  [UPPER_ARM_BACK, SHOULDER_FRONT],
  [PikePushUpElevatedLow],
);
