import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder, withSide } from '../ladder';
import { calculateHold, calculateReps, isAbove, isAnyYes, isAtMost, namedSide, sideWhere } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_OUTER,
  LOWER_BACK,
  SHOULDER_OUTER,
  THIGH_FRONT,
  THIGH_INNER,
  THIGH_OUTER,
  UPPER_BACK,
} = BodyRegion;

export const BodyRotationBand = exercise('body_rotation_band', { laterality: UNI });
export const BodyRotationBandProgression = progression(
  'Body Rotation Band',
  STRENGTH,
  [LOWER_BACK, ABDOMINALS_SIDE],
  [BodyRotationBand],
);

export class BodyRotationSplitStance extends exercise('body_rotation_split_stance', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    return isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const BodyRotationSplitStanceProgression = progression(
  'Body Rotation Split Stance',
  STRENGTH,
  [LOWER_BACK, ABDOMINALS_SIDE],
  [BodyRotationSplitStance],
);

export class BracingLateral extends exercise('bracing_lateral', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 1 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems');
  }
}

export const BracingLateralProgression = progression('Bracing Lateral', STRENGTH, [ABDOMINALS_SIDE], [BracingLateral]);

export const CrissCrossBend = exercise('criss_cross_bend');
export const CrissCrossStandard = exercise('criss_cross_standard');
export const CrissCrossLow = exercise('criss_cross_low');
export const CrissCrossReach = exercise('criss_cross_reach');
export const CrissCrossWeight = exercise('criss_cross_weight');
export const CrissCrossProgression = progression(
  'Criss Cross',
  STRENGTH,
  [ABDOMINALS_FRONT, ABDOMINALS_SIDE, THIGH_FRONT],
  ladder([CrissCrossBend, CrissCrossStandard, CrissCrossLow, CrissCrossReach, CrissCrossWeight]),
);

export class DerotationBand extends exercise('derotation_band', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded() {
    return true;
  }
}

export const DerotationBandProgression = progression('Derotation Band', STRENGTH, [ABDOMINALS_SIDE], [DerotationBand]);

export class DerotationWall extends exercise('derotation_wall', {
  duration: 30,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded() {
    return true;
  }
}

export const DerotationWallProgression = progression('Derotation Wall', STRENGTH, [ABDOMINALS_SIDE], [DerotationWall]);

ladder([DerotationWall, DerotationBand]);

export const SeatedRotationStandard = exercise('seated_rotation_standard');
export const SeatedRotationWeight = exercise('seated_rotation_weight');
export const SeatedRotationProgression = progression(
  'Seated Rotation',
  STRENGTH,
  [ABDOMINALS_SIDE],
  ladder([SeatedRotationStandard, SeatedRotationWeight]),
);

export const SideBendRomanStandard = exercise('side_bend_roman_standard', { laterality: UNI });
export const SideBendRomanMedium = exercise('side_bend_roman_medium', { laterality: UNI });
export const SideBendRomanHalf = exercise('side_bend_roman_half', { laterality: UNI });
export const SideBendRomanFull = exercise('side_bend_roman_full', { laterality: UNI });
export const SideBendRomanWeight = exercise('side_bend_roman_weight', { laterality: UNI });
export const SideBendRomanProgression = progression(
  'Side Bend Roman',
  STRENGTH,
  [ABDOMINALS_SIDE],
  ladder([SideBendRomanStandard, SideBendRomanMedium, SideBendRomanHalf, SideBendRomanFull, SideBendRomanWeight]),
);

export const SideBendRomanIsometricFull = exercise('side_bend_roman_isometric_full', { laterality: UNI });
export const SideBendRomanIsometricFullProgression = progression(
  'Side Bend Roman Isometric Full',
  STRENGTH,
  [ABDOMINALS_SIDE],
  [SideBendRomanIsometricFull],
);

export const SideBendRomanIsometricStandard = exercise('side_bend_roman_isometric_standard', { laterality: UNI });
export const SideBendRomanIsometricStandardProgression = progression(
  'Side Bend Roman Isometric Standard',
  STRENGTH,
  [ABDOMINALS_SIDE],
  [SideBendRomanIsometricStandard],
);

export const SideBendRomanIsometricMedium = exercise('side_bend_roman_isometric_medium', { laterality: UNI });
export const SideBendRomanIsometricMediumProgression = progression(
  'Side Bend Roman Isometric Medium',
  STRENGTH,
  [ABDOMINALS_SIDE],
  [SideBendRomanIsometricMedium],
);

export const SideBendRomanIsometricWeight = exercise('side_bend_roman_isometric_weight', { laterality: UNI });
export const SideBendRomanIsometricWeightProgression = progression(
  'Side Bend Roman Isometric Weight',
  STRENGTH,
  [ABDOMINALS_SIDE],
  [SideBendRomanIsometricWeight],
);

export const SideClamshellStandard = exercise('side_clamshell_standard', { laterality: UNI });
export const SideClamshellStandardProgression = progression(
  'Side Clamshell Standard',
  STRENGTH,
  [GLUTES_OUTER],
  [SideClamshellStandard],
);

export const SideCrunchSupportAlternate = exercise('side_crunch_support_alternate');
export const SideCrunchAlternate = exercise('side_crunch_alternate');
export const SideCrunchProgression = progression(
  'Side Crunch',
  STRENGTH,
  [ABDOMINALS_SIDE],
  ladder([SideCrunchSupportAlternate, SideCrunchAlternate]),
);

export class SideCrunchSupport extends exercise('side_crunch_support', {
  laterality: UNI,
  takesSide: true,
  repetitions: 10,
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const left = survey.answer('crunches_side');
    const right = survey.answer('crunches_side_right');
    if (left === undefined || right === undefined) return survey.isBasic && isAtMost(left, 2);
    this.laterality = sideWhere(left <= 2, right <= 2);
    return survey.isBasic && Math.min(left, right) <= 2;
  }
}

export class SideCrunchStandard extends exercise('side_crunch_standard', {
  laterality: UNI,
  takesSide: true,
  repetitions: 10,
  substitutes: () => [SideBendRomanStandard],
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const left = survey.answer('crunches_side');
    const right = survey.answer('crunches_side_right');
    if (left === undefined || right === undefined) return isAbove(left, 2);
    const more = Math.max(left, right);
    this.laterality = sideWhere(left > 2, right > 2);
    this.repetitions = calculateReps(more);
    return more > 2;
  }
}

export const SideCrunchStandardProgression = progression(
  'Side Crunch Standard',
  STRENGTH,
  [ABDOMINALS_SIDE],
  ladder([SideCrunchSupport, SideCrunchStandard], withSide),
);

export const SideJackknifeBendLegAlternate = exercise('side_jackknife_bend_leg_alternate', { laterality: UNI });
export const SideJackknifeAlternate = exercise('side_jackknife_alternate', { laterality: UNI });
export const SideJackknifeAlternateWeight = exercise('side_jackknife_alternate_weight', { laterality: UNI });
export const SideJackknifeProgression = progression(
  'Side Jackknife',
  STRENGTH,
  [ABDOMINALS_SIDE, THIGH_INNER, THIGH_OUTER, GLUTES_OUTER],
  ladder([SideJackknifeBendLegAlternate, SideJackknifeAlternate, SideJackknifeAlternateWeight]),
);

export const SideJackknifeBendLeg = exercise('side_jackknife_bend_leg', { laterality: UNI });

export class SideJackknifeStandard extends exercise('side_jackknife_standard', {
  laterality: UNI,
  repetitions: 10,
  substitutes: () => [CrissCrossReach],
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 2 },
}) {
  override shouldBeIncluded() {
    return true;
  }
}

export const SideJackknifeWeight = exercise('side_jackknife_weight', { laterality: UNI });
export const SideJackknifeBendLegProgression = progression(
  'Side Jackknife Bend Leg',
  STRENGTH,
  [GLUTES_OUTER, ABDOMINALS_SIDE, THIGH_INNER, THIGH_OUTER],
  ladder([SideJackknifeBendLeg, SideJackknifeStandard, SideJackknifeWeight]),
);

export const SidePlankBendLeg = exercise('side_plank_bend_leg', { laterality: UNI, takesSide: true });

export class SidePlankStandard extends exercise('side_plank_standard', {
  laterality: UNI,
  takesSide: true,
  duration: 40,
  plan: { priority: ExercisePriority.MEDIUM, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const left = survey.answer('plank_side');
    const right = survey.answer('plank_side_right');
    if (left === undefined || right === undefined) return false;
    this.laterality = sideWhere(left <= 10, right <= 10);
    return left <= 10 || right <= 10;
  }
}

export class SidePlankOneLeg extends exercise('side_plank_one_leg', {
  laterality: UNI,
  takesSide: true,
  duration: 40,
  substitutes: () => [SideClamshellStandard],
  plan: { priority: ExercisePriority.MEDIUM, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const left = survey.answer('plank_side');
    const right = survey.answer('plank_side_right');
    if (left === undefined || right === undefined) return false;
    const shorter = Math.min(left, right);
    const longer = Math.max(left, right);
    this.laterality = sideWhere(left > 10, right > 10);
    this.duration = calculateHold(shorter > 10 ? shorter : longer);
    return longer > 10;
  }
}

export const SidePlankProgression = progression(
  'Side Plank',
  STRENGTH,
  [ABDOMINALS_SIDE, SHOULDER_OUTER],
  ladder([SidePlankBendLeg, SidePlankStandard, SidePlankOneLeg], withSide),
);

export const SidePlankTwist = exercise('side_plank_twist', { laterality: UNI });
export const SidePlankTwistProgression = progression(
  'Side Plank Twist',
  STRENGTH,
  [ABDOMINALS_FRONT, ABDOMINALS_SIDE],
  [SidePlankTwist],
);

export class ThoracicSpineRotationKneeling extends exercise('thoracic_spine_rotation_kneeling', {
  laterality: UNI,
  repetitions: 12,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    return isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const ThoracicSpineRotationKneelingProgression = progression(
  'Thoracic Spine Rotation Kneeling',
  STRENGTH,
  [UPPER_BACK, LOWER_BACK, ABDOMINALS_SIDE],
  [ThoracicSpineRotationKneeling],
);

export const WindshieldWiperBendTuck = exercise('windshield_wiper_tuck');
export const WindshieldWiperHalf = exercise('windshield_wiper_half');
export const WindshieldWiperStandard = exercise('windshield_wiper_standard');
export const WindshieldWiperWeight = exercise('windshield_wiper_weight');
export const WindshieldWiperProgression = progression(
  'Windshield Wiper',
  STRENGTH,
  [ABDOMINALS_SIDE],
  ladder([WindshieldWiperBendTuck, WindshieldWiperHalf, WindshieldWiperStandard, WindshieldWiperWeight]),
);
