/*
 * Declares exercises on gymnastic rings, covering rolls, dips, flies, muscle-ups, push-ups and
 * support holds, and groups them into progressions. Each variant is a constant built from an id
 * string, and progression() ties one or more of them to a title, a type and body regions. Rolls
 * and the main muscle-up work are typed SKILL_AND_STRENGTH, the rest STRENGTH. Loading the module
 * does all the work, with no survey logic, so the one ordering rule is that constants precede the
 * arrays that mention them.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { SKILL_AND_STRENGTH, STRENGTH } = ExerciseType;
const { ABDOMINALS_FRONT, CHEST, FOREARM, SHOULDER_FRONT, UPPER_ARM_BACK, UPPER_ARM_FRONT, UPPER_BACK } = BodyRegion;

/**
 * Common to the three backward roll progressions. It names the same regions as the muscle-up list
 * below in another order, but they are separate arrays and can change independently.
 */
const ringBackwardRollMuscles = [UPPER_ARM_FRONT, UPPER_BACK, FOREARM];
/**
 * Feeds the muscle-up ladder, the transition ladder and the vest progression, so one edit reaches
 * all three.
 */
const ringMuscleUpMuscles = [FOREARM, UPPER_ARM_FRONT, UPPER_BACK];
/**
 * Feeds the band, standard and weighted support progressions.
 */
const supportRingMuscles = [UPPER_ARM_BACK, CHEST, UPPER_BACK];

export const RingBackwardRollFloorTakeoff = exercise('ring_backward_roll_floor_takeoff');
/**
 * Floor takeoff, front support and standard are three progressions with one variant each, not
 * rungs of one ladder. Joining them would mean a single progression() call with all three passed
 * through ladder().
 */
export const RingBackwardRollFloorTakeoffProgression = progression(
  'Ring Backward Roll Floor Takeoff',
  SKILL_AND_STRENGTH,
  ringBackwardRollMuscles,
  [RingBackwardRollFloorTakeoff],
);

export const RingBackwardRollFrontSupport = exercise('ring_backward_roll_front_support');
export const RingBackwardRollFrontSupportProgression = progression(
  'Ring Backward Roll Front Support',
  SKILL_AND_STRENGTH,
  ringBackwardRollMuscles,
  [RingBackwardRollFrontSupport],
);

export const RingBackwardRollStandard = exercise('ring_backward_roll_standard');
export const RingBackwardRollStandardProgression = progression(
  'Ring Backward Roll Standard',
  SKILL_AND_STRENGTH,
  ringBackwardRollMuscles,
  [RingBackwardRollStandard],
);

export const RingDipSupport = exercise('ring_dip_support');
export const RingDipBand = exercise('ring_dip_band');
export const RingDipEccentric = exercise('ring_dip_eccentric');
export const RingDipStandard = exercise('ring_dip_standard');
export const RingDipArcher = exercise('ring_dip_archer');
export const RingDipWeight = exercise('ring_dip_weight');
/**
 * Runs from the supported dip to the weighted one. The eccentric version sits after the band and
 * before the standard dip, and the archer comes before added weight.
 */
export const RingDipProgression = progression(
  'Ring Dip',
  STRENGTH,
  [UPPER_ARM_BACK, CHEST],
  ladder([RingDipSupport, RingDipBand, RingDipEccentric, RingDipStandard, RingDipArcher, RingDipWeight]),
);

export const RingDipArcherElevated = exercise('ring_dip_archer_elevated');
/**
 * The elevated archer is a progression of its own and not a rung after RingDipArcher. Its regions
 * are a separate copy of the ring dip list, so they need editing separately.
 */
export const RingDipArcherElevatedProgression = progression(
  'Ring Dip Archer Elevated',
  STRENGTH,
  [UPPER_ARM_BACK, CHEST],
  [RingDipArcherElevated],
);

export const RingDipElevated = exercise('ring_dip_elevated');
export const RingDipElevatedProgression = progression(
  'Ring Dip Elevated',
  STRENGTH,
  [UPPER_ARM_BACK, CHEST],
  [RingDipElevated],
);

export const RingFliesKnee = exercise('ring_flies_knee');
export const RingFliesStandard = exercise('ring_flies_standard');
/**
 * Relies on its own inline regions; UPPER_ARM_FRONT and SHOULDER_FRONT here, with no CHEST entry.
 */
export const RingFliesProgression = progression(
  'Ring Flies',
  STRENGTH,
  [UPPER_ARM_FRONT, SHOULDER_FRONT],
  ladder([RingFliesKnee, RingFliesStandard]),
);

export const RingForwardRollStandard = exercise('ring_forward_roll_standard');
/**
 * Has the three backward roll regions plus ABDOMINALS_FRONT, written inline, so changes to
 * ringBackwardRollMuscles do not carry over.
 */
export const RingForwardRollStandardProgression = progression(
  'Ring Forward Roll Standard',
  SKILL_AND_STRENGTH,
  [FOREARM, UPPER_ARM_FRONT, UPPER_BACK, ABDOMINALS_FRONT],
  [RingForwardRollStandard],
);

export const RingMuscleUpSupport = exercise('ring_muscle_up_support');
export const RingMuscleUpEccentricBand = exercise('ring_muscle_up_eccentric_band');
export const RingMuscleUpBand = exercise('ring_muscle_up_band');
export const RingMuscleUpEccentric = exercise('ring_muscle_up_eccentric');
export const RingMuscleUpStandard = exercise('ring_muscle_up_standard');
export const RingMuscleUpWeight = exercise('ring_muscle_up_weight');
/**
 * Eccentric work appears twice: with a band as the second rung and without one as the fourth, each
 * directly before the matching full movement. A new rung should respect those pairs.
 */
export const RingMuscleUpProgression = progression(
  'Ring Muscle Up',
  SKILL_AND_STRENGTH,
  ringMuscleUpMuscles,
  ladder([
    RingMuscleUpSupport,
    RingMuscleUpEccentricBand,
    RingMuscleUpBand,
    RingMuscleUpEccentric,
    RingMuscleUpStandard,
    RingMuscleUpWeight,
  ]),
);

export const RingMuscleUpTransitionSupport = exercise('ring_muscle_up_transition_support');
export const RingMuscleUpTransition = exercise('ring_muscle_up_transition');
/**
 * The transition drills have a ladder of their own, so they do not appear among the six rungs of
 * the full muscle-up.
 */
export const RingMuscleUpTransitionProgression = progression(
  'Ring Muscle Up Transition',
  SKILL_AND_STRENGTH,
  ringMuscleUpMuscles,
  ladder([RingMuscleUpTransitionSupport, RingMuscleUpTransition]),
);

export const RingMuscleUpVest = exercise('ring_muscle_up_vest');
/**
 * Typed STRENGTH, while the other two muscle-up progressions are SKILL_AND_STRENGTH, even though
 * all three share one region list. Code that picks progressions by type will therefore separate
 * the vest version from them.
 */
export const RingMuscleUpVestProgression = progression('Ring Muscle Up Vest', STRENGTH, ringMuscleUpMuscles, [
  RingMuscleUpVest,
]);

export const RingPushUpKnee = exercise('ring_push_up_knee');
export const RingPushUpStandard = exercise('ring_push_up_standard');
export const RingPushUpElevated = exercise('ring_push_up_elevated');
export const RingPushUpArcherKnee = exercise('ring_push_up_archer_knee');
export const RingPushUpArcher = exercise('ring_push_up_archer');
/**
 * The knee version of the archer follows the elevated push-up, so the ladder returns to a kneeling
 * position before the full archer.
 */
export const RingPushUpProgression = progression(
  'Ring Push Up',
  STRENGTH,
  [CHEST, UPPER_ARM_BACK],
  ladder([RingPushUpKnee, RingPushUpStandard, RingPushUpElevated, RingPushUpArcherKnee, RingPushUpArcher]),
);

export const SupportRingBand = exercise('support_ring_band');
/**
 * The three support holds share type and regions but remain separate single-variant progressions,
 * so band, standard and weight are not linked through ladder() as the dips are.
 */
export const SupportRingBandProgression = progression('Support Ring Band', STRENGTH, supportRingMuscles, [
  SupportRingBand,
]);

export const SupportRingStandard = exercise('support_ring_standard');
export const SupportRingStandardProgression = progression('Support Ring Standard', STRENGTH, supportRingMuscles, [
  SupportRingStandard,
]);

export const SupportRingWeight = exercise('support_ring_weight');
export const SupportRingWeightProgression = progression('Support Ring Weight', STRENGTH, supportRingMuscles, [
  SupportRingWeight,
]);
