/*
 * Defines the round kicks, from mawashi geri through ura mawashi to ushiro ura mawashi, and groups
 * them into progressions. Every exercise here is declared with UNI, including the preparation
 * drills. Variants are listed from the preparatory or wall-supported form towards the fast one,
 * and that array is handed to ladder() before progression() attaches the title and body regions.
 * Two region lists are shared between most of the groups, so a change to either reaches several
 * progressions at once.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const { ABDOMINALS_SIDE, GLUTES_BACK, GLUTES_OUTER, LOWER_BACK, LOWER_LEG_CALF, THIGH_BACK, THIGH_FRONT, THIGH_OUTER } =
  BodyRegion;

/**
 * Used by all four mawashi geri progressions: middle height, front leg, upper height and rear leg.
 * The height or the leg makes no difference to the regions recorded.
 */
const mawashiGeriMuscles = [
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  GLUTES_OUTER,
  THIGH_FRONT,
  THIGH_BACK,
  THIGH_OUTER,
  LOWER_LEG_CALF,
];
/**
 * Used by five progressions, among them the ushiro ura mawashi kumite one. It lists the side
 * abdominals, outer glutes and both thigh sides, but neither the back of the glutes nor the calf,
 * which mawashiGeriMuscles does include.
 */
const uraMawashiMuscles = [ABDOMINALS_SIDE, GLUTES_OUTER, THIGH_BACK, THIGH_FRONT];

export const MawashiGeriChudanWall = exercise('mawashi_geri_chudan_wall', { laterality: UNI });
export const MawashiGeriChudanFastWall = exercise('mawashi_geri_chudan_fast_wall', { laterality: UNI });
export const MawashiGeriKihonChudan = exercise('mawashi_geri_kihon_chudan', { laterality: UNI });
export const MawashiGeriKihonChudanFast = exercise('mawashi_geri_kihon_chudan_fast', { laterality: UNI });
/**
 * The fast kick at the wall comes before the slower unsupported kick, so the order puts support
 * ahead of speed: wall, fast wall, kihon, fast kihon. Sorting the array by speed would mix the two
 * stages.
 */
export const MawashiGeriProgression = progression(
  'Mawashi Geri',
  SKILL_KARATE,
  mawashiGeriMuscles,
  ladder([MawashiGeriChudanWall, MawashiGeriChudanFastWall, MawashiGeriKihonChudan, MawashiGeriKihonChudanFast]),
);

export const MawashiGeriFrontFootPrep = exercise('mawashi_geri_front_foot_prep', { laterality: UNI });
export const MawashiGeriFrontKneePrep = exercise('mawashi_geri_front_knee_prep', { laterality: UNI });
export const MawashiGeriFrontStandard = exercise('mawashi_geri_front_standard', { laterality: UNI });
export const MawashiGeriFrontFast = exercise('mawashi_geri_front_fast', { laterality: UNI });
/**
 * Two preparation steps, foot and then knee, come before the complete kick. The rear-leg
 * progression has just one such step, giving three rungs there against four here.
 */
export const MawashiGeriFrontFastProgression = progression(
  'Mawashi Geri Front Fast',
  SKILL_KARATE,
  mawashiGeriMuscles,
  ladder([MawashiGeriFrontFootPrep, MawashiGeriFrontKneePrep, MawashiGeriFrontStandard, MawashiGeriFrontFast]),
);

export const MawashiGeriJodanWall = exercise('mawashi_geri_jodan_wall', { laterality: UNI });
export const MawashiGeriJodanFastWall = exercise('mawashi_geri_jodan_fast_wall', { laterality: UNI });
export const MawashiGeriKihonJodan = exercise('mawashi_geri_kihon_jodan', { laterality: UNI });
export const MawashiGeriKihonJodanFast = exercise('mawashi_geri_kihon_jodan_fast', { laterality: UNI });
/**
 * Repeats the wall-then-kihon order of the middle-height group. The title is that of its second
 * rung, yet the ladder continues for two more exercises beyond it.
 */
export const MawashiGeriJodanFastWallProgression = progression(
  'Mawashi Geri Jodan Fast Wall',
  SKILL_KARATE,
  mawashiGeriMuscles,
  ladder([MawashiGeriJodanWall, MawashiGeriJodanFastWall, MawashiGeriKihonJodan, MawashiGeriKihonJodanFast]),
);

export const MawashiGeriRearPrep = exercise('mawashi_geri_rear_prep', { laterality: UNI });
export const MawashiGeriRearStandard = exercise('mawashi_geri_rear_standard', { laterality: UNI });
export const MawashiGeriRearFast = exercise('mawashi_geri_rear_fast', { laterality: UNI });
export const MawashiGeriRearFastProgression = progression(
  'Mawashi Geri Rear Fast',
  SKILL_KARATE,
  mawashiGeriMuscles,
  ladder([MawashiGeriRearPrep, MawashiGeriRearStandard, MawashiGeriRearFast]),
);

export const UraMawashiFloor = exercise('ura_mawashi_floor', { laterality: UNI });
/**
 * Has its own regions because the floor version includes the outer thigh, which uraMawashiMuscles
 * lacks, and omits the front and back of the thigh. With one exercise there is nothing to order,
 * so ladder() is not used.
 */
export const UraMawashiFloorProgression = progression(
  'Ura Mawashi Floor',
  SKILL_KARATE,
  [GLUTES_OUTER, THIGH_OUTER, ABDOMINALS_SIDE],
  [UraMawashiFloor],
);

export const UraMawashiGeriFrontFootPrep = exercise('ura_mawashi_geri_front_foot_prep', { laterality: UNI });
export const UraMawashiGeriFrontKneePrep = exercise('ura_mawashi_geri_front_knee_prep', { laterality: UNI });
export const UraMawashiGeriFrontStandard = exercise('ura_mawashi_geri_front_standard', { laterality: UNI });
export const UraMawashiGeriFrontFast = exercise('ura_mawashi_geri_front_fast', { laterality: UNI });
export const UraMawashiGeriProgression = progression(
  'Ura Mawashi Geri',
  SKILL_KARATE,
  uraMawashiMuscles,
  ladder([
    UraMawashiGeriFrontFootPrep,
    UraMawashiGeriFrontKneePrep,
    UraMawashiGeriFrontStandard,
    UraMawashiGeriFrontFast,
  ]),
);

/**
 * The id ends in _standard while the constant does not. Code that looks the exercise up by id
 * needs the longer form.
 */
export const UraMawashiGeriFrontNoStep = exercise('ura_mawashi_geri_front_no_step_standard', { laterality: UNI });
export const UraMawashiGeriFrontNoStepFast = exercise('ura_mawashi_geri_front_no_step_fast', { laterality: UNI });
export const UraMawashiGeriFrontNoStepFastProgression = progression(
  'Ura Mawashi Geri Front No Step Fast',
  SKILL_KARATE,
  uraMawashiMuscles,
  ladder([UraMawashiGeriFrontNoStep, UraMawashiGeriFrontNoStepFast]),
);

export const UraMawashiGeriRearPrep = exercise('ura_mawashi_geri_rear_prep', { laterality: UNI });
export const UraMawashiGeriRearStandard = exercise('ura_mawashi_geri_rear_standard', { laterality: UNI });
export const UraMawashiGeriRearFast = exercise('ura_mawashi_geri_rear_fast', { laterality: UNI });
export const UraMawashiGeriRearFastProgression = progression(
  'Ura Mawashi Geri Rear Fast',
  SKILL_KARATE,
  uraMawashiMuscles,
  ladder([UraMawashiGeriRearPrep, UraMawashiGeriRearStandard, UraMawashiGeriRearFast]),
);

/**
 * Here the id drops the word geri that the constant carries, so the string cannot be worked out
 * from the constant's name.
 */
export const UraMawashiGeriKihonStandard = exercise('ura_mawashi_kihon_standard', { laterality: UNI });
export const UraMawashiGeriKihonStandardProgression = progression(
  'Ura Mawashi Geri Kihon Standard',
  SKILL_KARATE,
  uraMawashiMuscles,
  [UraMawashiGeriKihonStandard],
);

export const UshiroUraMawashiKihonStandard = exercise('ushiro_ura_mawashi_kihon_standard', { laterality: UNI });
export const UshiroUraMawashiKihonFast = exercise('ushiro_ura_mawashi_kihon_fast', { laterality: UNI });
/**
 * The kihon form is recorded with the lower back, the back of the glutes and the front of the
 * thigh, the only use of LOWER_BACK among these kicks. The kumite form below uses
 * uraMawashiMuscles instead, so the two share just the front of the thigh.
 */
export const UshiroUraMawashiProgression = progression(
  'Ushiro Ura Mawashi',
  SKILL_KARATE,
  [LOWER_BACK, GLUTES_BACK, THIGH_FRONT],
  ladder([UshiroUraMawashiKihonStandard, UshiroUraMawashiKihonFast]),
);

/**
 * The ids of the three preparation drills contain kumite although the constants do not, which
 * places them with the kumite kick and not with the kihon pair above.
 */
export const UshiroUraMawashiPrep1 = exercise('ushiro_ura_mawashi_kumite_prep_1', { laterality: UNI });
export const UshiroUraMawashiPrep2 = exercise('ushiro_ura_mawashi_kumite_prep_2', { laterality: UNI });
export const UshiroUraMawashiPrep3 = exercise('ushiro_ura_mawashi_kumite_prep_3', { laterality: UNI });
export const UshiroUraMawashiKumiteStandard = exercise('ushiro_ura_mawashi_kumite_standard', { laterality: UNI });
export const UshiroUraMawashiKumiteFast = exercise('ushiro_ura_mawashi_kumite_fast', { laterality: UNI });
/**
 * The longest ladder of the round kicks, with five rungs: preparations 1, 2 and 3 in numeric
 * order, then standard, then fast.
 */
export const UshiroUraMawashiKumiteFastProgression = progression(
  'Ushiro Ura Mawashi Kumite Fast',
  SKILL_KARATE,
  uraMawashiMuscles,
  ladder([
    UshiroUraMawashiPrep1,
    UshiroUraMawashiPrep2,
    UshiroUraMawashiPrep3,
    UshiroUraMawashiKumiteStandard,
    UshiroUraMawashiKumiteFast,
  ]),
);
