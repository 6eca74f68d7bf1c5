/*
 * Defines the kicks of the tricking catalogue, all marked UNI for laterality. Butterfly kick, pop
 * 360 and tornado kick are built up over several rungs with ladder, while the hook, crescent and
 * round kicks are progressions with a single exercise. The paths are not fully separate: the
 * standard outside crescent kick has its own progression and is also a rung of the pop 360.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_TRICKING } = ExerciseType;
const { ABDOMINALS_SIDE, GLUTES_BACK, GLUTES_OUTER, LOWER_BACK, LOWER_LEG_CALF, THIGH_BACK, THIGH_FRONT } = BodyRegion;

export const ButterflyKickSetup = exercise('butterfly_kick_setup', { laterality: UNI });
export const ButterflyKickSetupLegLift = exercise('butterfly_kick_setup_leg_lift', { laterality: UNI });
export const ButterflyKickOneByOne = exercise('butterfly_kick_one_by_one', { laterality: UNI });
export const ButterflyKickStandard = exercise('butterfly_kick_standard', { laterality: UNI });
export const ButterflyKickRunning = exercise('butterfly_kick_running', { laterality: UNI });
/**
 * Five rungs from the setup to the running version. The running kick comes after the standard one,
 * so the standard kick is not the last step.
 */
export const ButterflyKickProgression = progression(
  'Butterfly Kick',
  SKILL_TRICKING,
  [LOWER_BACK, ABDOMINALS_SIDE, GLUTES_BACK, THIGH_BACK, THIGH_FRONT],
  ladder([
    ButterflyKickSetup,
    ButterflyKickSetupLegLift,
    ButterflyKickOneByOne,
    ButterflyKickStandard,
    ButterflyKickRunning,
  ]),
);

export const HookKickStandard = exercise('hook_kick_standard', { laterality: UNI });
export const HookKickStandardProgression = progression(
  'Hook Kick Standard',
  SKILL_TRICKING,
  [GLUTES_OUTER, ABDOMINALS_SIDE, THIGH_BACK],
  [HookKickStandard],
);

/**
 * Used twice, in the progression below and as the second rung of the pop 360. Changing its id or
 * options affects both, and it must stay declared above Pop360Progression.
 */
export const OutsideCrescentKickStandard = exercise('outside_crescent_kick_standard', { laterality: UNI });
export const OutsideCrescentKickStandardProgression = progression(
  'Outside Crescent Kick Standard',
  SKILL_TRICKING,
  [THIGH_FRONT, GLUTES_OUTER],
  [OutsideCrescentKickStandard],
);

/**
 * The id keeps the word standard, outside_crescent_kick_standard_slow, although the constant and
 * the title leave it out.
 */
export const OutsideCrescentKickSlow = exercise('outside_crescent_kick_standard_slow', { laterality: UNI });
export const OutsideCrescentKickSlowProgression = progression(
  'Outside Crescent Kick Slow',
  SKILL_TRICKING,
  [THIGH_FRONT, GLUTES_OUTER],
  [OutsideCrescentKickSlow],
);

export const Pop360Setup = exercise('pop_360_setup', { laterality: UNI });
export const Pop360NoJump = exercise('pop_360_no_jump', { laterality: UNI });
export const Pop360Standard = exercise('pop_360_standard', { laterality: UNI });
export const Pop360Shuriken = exercise('pop_360_shuriken', { laterality: UNI });
/**
 * The second entry is borrowed from the crescent kick section, between the setup and the version
 * without a jump. Four exercises are declared here, yet the ladder has five rungs.
 */
export const Pop360Progression = progression(
  'Pop 360',
  SKILL_TRICKING,
  [GLUTES_OUTER, THIGH_FRONT, LOWER_LEG_CALF],
  ladder([Pop360Setup, OutsideCrescentKickStandard, Pop360NoJump, Pop360Standard, Pop360Shuriken]),
);

/**
 * The id ends in _1 although the constant has no number. Prep and standard round kick repeat the
 * same two regions inline, so a change to one list has to be copied to the other by hand.
 */
export const RoundKickPrep = exercise('round_kick_prep_1', { laterality: UNI });
export const RoundKickPrepProgression = progression(
  'Round Kick Prep',
  SKILL_TRICKING,
  [GLUTES_OUTER, THIGH_FRONT],
  [RoundKickPrep],
);

export const RoundKickStandard = exercise('round_kick_standard', { laterality: UNI });
export const RoundKickStandardProgression = progression(
  'Round Kick Standard',
  SKILL_TRICKING,
  [GLUTES_OUTER, THIGH_FRONT],
  [RoundKickStandard],
);

export const TornadoKickSetup = exercise('tornado_kick_setup', { laterality: UNI });
export const TornadoKickKneeKick = exercise('tornado_kick_knee_kick', { laterality: UNI });
export const TornadoKickEasy = exercise('tornado_kick_easy', { laterality: UNI });
export const TornadoKickStandard = exercise('tornado_kick_standard', { laterality: UNI });
export const TornadoKickFeilong = exercise('tornado_kick_feilong', { laterality: UNI });
/**
 * The easy version is the third rung, after the knee kick, and feilong follows the standard kick
 * as the last one.
 */
export const TornadoKickProgression = progression(
  'Tornado Kick',
  SKILL_TRICKING,
  [THIGH_FRONT, GLUTES_BACK],
  ladder([TornadoKickSetup, TornadoKickKneeKick, TornadoKickEasy, TornadoKickStandard, TornadoKickFeilong]),
);
