/*
 * Holds the floor skills of the tricking catalogue: sweeps, handsprings, kip-ups, scoots,
 * take-offs and backward walkovers. Each skill is declared as exercises followed by a progression
 * that lists them. Where the slow version counts as a rung, it stands directly before its
 * normal-speed version inside a ladder; elsewhere the slow version has a progression of its own.
 * The sweeps and take-offs are marked UNI, while the other skills pass only an id and leave the
 * laterality to exercise.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_TRICKING } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  GLUTES_OUTER,
  LOWER_BACK,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_BACK,
} = BodyRegion;

/**
 * Read by the three handspring progressions. The walkover list below holds the same five regions
 * plus the lower back, but it is a separate array, so a change here does not carry over.
 */
const handspringMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER];
/**
 * Covers the main kip-up ladder as well as the three slow progressions further down.
 */
const kipUpMuscles = [ABDOMINALS_FRONT, GLUTES_BACK, THIGH_BACK];
const takeOffStandardMuscles = [UPPER_BACK, UPPER_ARM_BACK, GLUTES_BACK, THIGH_FRONT];
const walkOverBackwardsMuscles = [
  UPPER_ARM_BACK,
  UPPER_BACK,
  LOWER_BACK,
  SHOULDER_FRONT,
  SHOULDER_BACK,
  SHOULDER_OUTER,
];

/**
 * Spelled Setuo in the constant but setup in the id. Code that imports the constant needs the odd
 * spelling, while lookups by id need the regular one.
 */
export const BacksweepSetuoSlow = exercise('back_sweep_setup_slow', { laterality: UNI });
export const BacksweepSetuo = exercise('back_sweep_setup', { laterality: UNI });
export const BacksweepKickSlow = exercise('back_sweep_kick_slow', { laterality: UNI });
export const BacksweepKick = exercise('back_sweep_kick', { laterality: UNI });
export const BacksweepStandardSlow = exercise('back_sweep_standard_slow', { laterality: UNI });
export const BacksweepStandard = exercise('back_sweep_standard', { laterality: UNI });
/**
 * The six rungs are three stages, setup, kick and standard, each done slowly and then at normal
 * speed. Keep each pair together when adding a stage, so that the slow version still leads into
 * the faster one.
 */
export const BacksweepProgression = progression(
  'Back sweep',
  SKILL_TRICKING,
  [LOWER_BACK, ABDOMINALS_FRONT, ABDOMINALS_SIDE, GLUTES_BACK, THIGH_BACK],
  ladder([
    BacksweepSetuoSlow,
    BacksweepSetuo,
    BacksweepKickSlow,
    BacksweepKick,
    BacksweepStandardSlow,
    BacksweepStandard,
  ]),
);

export const FrontsweepSetupSlow = exercise('front_sweep_setup_slow', { laterality: UNI });
export const FrontsweepSetup = exercise('front_sweep_setup', { laterality: UNI });
export const FrontsweepKickSlow = exercise('front_sweep_kick_slow', { laterality: UNI });
export const FrontsweepKick = exercise('front_sweep_kick', { laterality: UNI });
export const FrontsweepStandardSlow = exercise('front_sweep_standard_slow', { laterality: UNI });
export const FrontsweepStandard = exercise('front_sweep_standard', { laterality: UNI });
/**
 * Follows the same pattern of slow then normal as the back sweep but loads other regions: outer
 * glutes, side abdominals and front of the thigh. The side abdominals are the one region both
 * sweeps list.
 */
export const FrontsweepProgression = progression(
  'Front sweep',
  SKILL_TRICKING,
  [GLUTES_OUTER, ABDOMINALS_SIDE, THIGH_FRONT],
  ladder([
    FrontsweepSetupSlow,
    FrontsweepSetup,
    FrontsweepKickSlow,
    FrontsweepKick,
    FrontsweepStandardSlow,
    FrontsweepStandard,
  ]),
);

/**
 * The handspring exercises are not joined by a ladder. Standard slow, walk-out and walk-out slow
 * each form a progression with one entry.
 */
export const HandspringStandardSlow = exercise('handspring_standard_slow');
export const HandspringStandardSlowProgression = progression(
  'Handspring Standard Slow',
  SKILL_TRICKING,
  handspringMuscles,
  [HandspringStandardSlow],
);

export const HandspringWalkOut = exercise('handspring_walk_out');
export const HandspringWalkOutProgression = progression('Handspring Walk Out', SKILL_TRICKING, handspringMuscles, [
  HandspringWalkOut,
]);

export const HandspringWalkOutSlow = exercise('handspring_walk_out_slow');
export const HandspringWalkOutSlowProgression = progression(
  'Handspring Walk Out Slow',
  SKILL_TRICKING,
  handspringMuscles,
  [HandspringWalkOutSlow],
);

export const KipUpElevationHigh = exercise('kip_up_elevation_high');
export const KipUpElevationLow = exercise('kip_up_elevation_low');
export const KipUpMomentum = exercise('kip_up_momentum');
export const KipUpStandardSlow = exercise('kip_up_standard_slow');
export const KipUpStandard = exercise('kip_up_standard');
/**
 * Only the standard kip-up has its slow version as a rung, placed fourth, just before the normal
 * one. The slow forms of the two elevations and of momentum are kept out and get their own
 * progressions below.
 */
export const KipUpProgression = progression(
  'Kip Up',
  SKILL_TRICKING,
  kipUpMuscles,
  ladder([KipUpElevationHigh, KipUpElevationLow, KipUpMomentum, KipUpStandardSlow, KipUpStandard]),
);

/**
 * Has the regions of the kip-up ladder but is no rung of it, so reordering the ladder leaves this
 * entry untouched.
 */
export const KipUpElevationHighSlow = exercise('kip_up_elevation_high_slow');
export const KipUpElevationHighSlowProgression = progression(
  'Kip Up Elevation High Slow',
  SKILL_TRICKING,
  kipUpMuscles,
  [KipUpElevationHighSlow],
);

export const KipUpElevationLowSlow = exercise('kip_up_elevation_low_slow');
export const KipUpElevationLowSlowProgression = progression('Kip Up Elevation Low Slow', SKILL_TRICKING, kipUpMuscles, [
  KipUpElevationLowSlow,
]);

export const KipUpMomentumSlow = exercise('kip_up_momentum_slow');
export const KipUpMomentumSlowProgression = progression('Kip Up Momentum Slow', SKILL_TRICKING, kipUpMuscles, [
  KipUpMomentumSlow,
]);

export const ScootStepbystepslow = exercise('scoot_step_by_step_slow');
export const ScootStepbystep = exercise('scoot_step_by_step');
export const ScootStandardslow = exercise('scoot_standard_slow');
export const ScootStandard = exercise('scoot_standard');
export const ScootSwingSlow = exercise('scoot_swing_slow');
export const ScootSwing = exercise('scoot_swing');
/**
 * Pairs slow and normal speed as the sweeps do, here for step by step, standard and swing. The
 * swing pair comes last, after the standard one, so the standard scoot is the fourth rung and not
 * the end.
 */
export const ScootProgression = progression(
  'Scoot',
  SKILL_TRICKING,
  [THIGH_FRONT, THIGH_BACK],
  ladder([ScootStepbystepslow, ScootStepbystep, ScootStandardslow, ScootStandard, ScootSwingSlow, ScootSwing]),
);

export const TakeOffStandard = exercise('take_off_standard', { laterality: UNI });
/**
 * The normal and slow take-off share takeOffStandardMuscles but sit in separate progressions, so
 * neither is a step towards the other.
 */
export const TakeOffStandardProgression = progression('Take Off Standard', SKILL_TRICKING, takeOffStandardMuscles, [
  TakeOffStandard,
]);

export const TakeOffStandardSlow = exercise('take_off_standard_slow', { laterality: UNI });
export const TakeOffStandardSlowProgression = progression(
  'Take Off Standard Slow',
  SKILL_TRICKING,
  takeOffStandardMuscles,
  [TakeOffStandardSlow],
);

export const WalkOverBackwards = exercise('walk_over_backwards');
/**
 * Both walkover progressions read walkOverBackwardsMuscles, so the lower back stays listed for the
 * two speeds alike.
 */
export const WalkOverBackwardsProgression = progression(
  'Walk Over Backwards',
  SKILL_TRICKING,
  walkOverBackwardsMuscles,
  [WalkOverBackwards],
);

export const WalkOverBackwardsSlow = exercise('walk_over_backwards_slow');
export const WalkOverBackwardsSlowProgression = progression(
  'Walk Over Backwards Slow',
  SKILL_TRICKING,
  walkOverBackwardsMuscles,
  [WalkOverBackwardsSlow],
);
