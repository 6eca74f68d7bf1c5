import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import { ArmProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { matchesDays } from '../matchesDays';
import { hasAny, tennisOnly, whereNeeded } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH, STRETCH } = ExerciseType;
const { FOREARM, UPPER_ARM_BACK, UPPER_ARM_FRONT } = BodyRegion;

export const BicepCurlBand = exercise('bicep_curl_band', {
  repetitions: 7,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3, equipment: ['thera_band'] },
});

export class BicepCurlBarbell extends exercise('bicep_curl_barbell', {
  repetitions: 10,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    return survey.isAdvanced && matchesDays(this.id, slot);
  }
}

export const BicepCurlProgression = progression(
  'Bicep Curl',
  STRENGTH,
  [FOREARM, UPPER_ARM_FRONT],
  ladder([BicepCurlBand, BicepCurlBarbell]),
);

export const BicepCurlSeated = exercise('bicep_curl_seated');
export const BicepCurlSeatedProgression = progression(
  'Bicep Curl Seated',
  STRENGTH,
  [FOREARM, UPPER_ARM_FRONT],
  [BicepCurlSeated],
);

export const FingerExtensionBand = exercise('finger_extension_band', { laterality: UNI });
export const FingerExtensionBandProgression = progression(
  'Finger Extension Band',
  STRENGTH,
  [FOREARM],
  [FingerExtensionBand],
);

export class ForearmStretchExtensor extends whereNeeded(
  exercise('forearm_stretch_extensor', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.PAIN, sets: 2 },
  }),
  survey => hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.OUTER),
) {}

export const ForearmStretchExtensorProgression = progression(
  'Forearm Stretch Extensor',
  STRETCH,
  [FOREARM],
  [ForearmStretchExtensor],
);

export class ForearmStretchFlexor extends tennisOnly(
  exercise('forearm_stretch_flexor', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
  }),
) {}

export const ForearmStretchFlexorProgression = progression(
  'Forearm Stretch Flexor',
  STRETCH,
  [FOREARM],
  [ForearmStretchFlexor],
);

export class ForearmStretchFlexorKneeling extends exercise('forearm_stretch_flexor_kneeling', {
  laterality: UNI,
  duration: 60,
  plan: { index: ExerciseIndex.forearm_stretch_flexor, priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.INNER);
  }
}

export const ForearmStretchFlexorKneelingProgression = progression(
  'Forearm Stretch Flexor Kneeling',
  STRETCH,
  [FOREARM],
  [ForearmStretchFlexorKneeling],
);

export const ForearmStretchRadialAbd = exercise('forearm_stretch_radial_abd');
export const ForearmStretchRadialAbdProgression = progression(
  'Forearm Stretch Radial Abd',
  STRETCH,
  [FOREARM],
  [ForearmStretchRadialAbd],
);

export const PalmLiftKneeling = exercise('palm_lift_kneeling');
export const PalmLiftKneelingProgression = progression('Palm Lift Kneeling', STRENGTH, [FOREARM], [PalmLiftKneeling]);

export const PalmLiftKneelingEasy = exercise('palm_lift_kneeling_easy');
export const PalmLiftKneelingEasyProgression = progression(
  'Palm Lift Kneeling Easy',
  STRENGTH,
  [FOREARM],
  [PalmLiftKneelingEasy],
);

export const PalmLiftStandard = exercise('palm_lift_standard');
export const PalmLiftStandardProgression = progression('Palm Lift Standard', STRENGTH, [FOREARM], [PalmLiftStandard]);

ladder([PalmLiftKneelingEasy, PalmLiftKneeling, PalmLiftStandard]);

export const RingCurlUpright = exercise('ring_curl_upright');
export const RingCurlDiagonal = exercise('ring_curl_diagonal');
export const RingCurlLow = exercise('ring_curl_low');
export const RingCurlProgression = progression(
  'Ring Curl',
  STRENGTH,
  [UPPER_ARM_FRONT],
  ladder([RingCurlUpright, RingCurlDiagonal, RingCurlLow]),
  'ring_curl_upright_progression',
);

export const TricepExtensionBandOverhead = exercise('tricep_extension_band_overhead');
export const TricepExtensionBandOverheadProgression = progression(
  'Tricep Extension Band Overhead',
  STRENGTH,
  [UPPER_ARM_BACK],
  [TricepExtensionBandOverhead],
);

export class TrizepStretchStandard extends exercise('tricep_stretch_standard', {
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.BACK);
  }
}

export const TricepStretchStandardProgression = progression(
  'Tricep Stretch Standard',
  STRETCH,
  [UPPER_ARM_BACK],
  [TrizepStretchStandard],
);

export const WristDerotationRadial = exercise('wrist_derotation_radial', { laterality: UNI });
export const WristDerotationRadialProgression = progression(
  'Wrist Derotation Radial',
  STRENGTH,
  [FOREARM],
  [WristDerotationRadial],
);

export const WristDerotationUlnar = exercise('wrist_derotation_ulnar', { laterality: UNI });
export const WristDerotationUlnarProgression = progression(
  'Wrist Derotation Ulnar',
  STRENGTH,
  [FOREARM],
  [WristDerotationUlnar],
);

export const WristExtensionBand = exercise('wrist_extension_band');
export const WristExtensionBandProgression = progression(
  'Wrist Extension Band',
  STRENGTH,
  [FOREARM],
  [WristExtensionBand],
);

export const WristExtensionIsometric = exercise('wrist_extension_isometric', { laterality: UNI });
export const WristExtensionIsometricProgression = progression(
  'Wrist Extension Isometric',
  STRENGTH,
  [FOREARM],
  [WristExtensionIsometric],
);

export class WristExtensionStandard extends whereNeeded(
  exercise('wrist_extension_standard', {
    laterality: UNI,
    repetitions: 10,
    plan: { priority: ExercisePriority.PAIN, sets: 2 },
  }),
  survey => hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.OUTER),
) {}

export const WristExtensionStandardProgression = progression(
  'Wrist Extension Standard',
  STRENGTH,
  [FOREARM],
  [WristExtensionStandard],
);

export const WristFlexionBand = exercise('wrist_flexion_band');
export const WristFlexionBandProgression = progression('Wrist Flexion Band', STRENGTH, [FOREARM], [WristFlexionBand]);

export const WristFlexionIsometric = exercise('wrist_flexion_isometric', { laterality: UNI });
export const WristFlexionIsometricProgression = progression(
  'Wrist Flexion Isometric',
  STRENGTH,
  [FOREARM],
  [WristFlexionIsometric],
);

export class WristFlexionStandard extends exercise('wrist_flexion_standard', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.INNER);
  }
}

export const WristFlexionStandardProgression = progression(
  'Wrist Flexion Standard',
  STRENGTH,
  [FOREARM],
  [WristFlexionStandard],
);

export const WristRadialAbductionBand = exercise('wrist_radial_abduction_band');
export const WristRadialAbductionBandProgression = progression(
  'Wrist Radial Abduction Band',
  STRENGTH,
  [FOREARM],
  [WristRadialAbductionBand],
);

export const WristRadialAbductionIsometric = exercise('wrist_radial_abduction_isometric', { laterality: UNI });
export const WristRadialAbductionIsometricProgression = progression(
  'Wrist Radial Abduction Isometric',
  STRENGTH,
  [FOREARM],
  [WristRadialAbductionIsometric],
);

export const WristRadialAbductionStandard = exercise('wrist_radial_abduction_standard', { laterality: UNI });
export const WristRadialAbductionStandardProgression = progression(
  'Wrist Radial Abduction Standard',
  STRENGTH,
  [FOREARM],
  [WristRadialAbductionStandard],
);

export class WristRotation extends exercise('wrist_rotation', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.ROTATION);
  }
}

export const WristRotationProgression = progression('Wrist Rotation ', STRENGTH, [FOREARM], [WristRotation]);

export const WristUlnarAbductionIsometric = exercise('wrist_ulnar_abduction_isometric', { laterality: UNI });
export const WristUlnarAbductionIsometricProgression = progression(
  'Wrist Ulnar Abduction Isometric',
  STRENGTH,
  [FOREARM],
  [WristUlnarAbductionIsometric],
);

export const WristUlnaAbductionBand = exercise('wrist_ulna_abduction_band');
export const WristUlnaAbductionBandProgression = progression(
  'Wrist Ulna Abduction Band',
  STRENGTH,
  [FOREARM],
  [WristUlnaAbductionBand],
);

export class WristUlnaAbductionStandard extends whereNeeded(
  exercise('wrist_ulna_abduction_standard', {
    laterality: UNI,
    repetitions: 10,
    plan: { priority: ExercisePriority.PAIN, sets: 2 },
  }),
  survey => hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.BACK),
) {}

export const WristUlnaAbductionStandardProgression = progression(
  'Wrist Ulna Abduction Standard',
  STRENGTH,
  [FOREARM],
  [WristUlnaAbductionStandard],
);
