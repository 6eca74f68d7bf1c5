import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { ShoulderProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { hasShoulderPain, isExternalRotationRestricted } from '../findings';
import { ladder } from '../ladder';
import { hasAny, namedSide } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const { SHOULDER_BACK, SHOULDER_FRONT, SHOULDER_OUTER, UPPER_ARM_BACK, UPPER_BACK } = BodyRegion;

const reverseButterflyMuscles = [UPPER_BACK, UPPER_ARM_BACK, SHOULDER_BACK];
const shoulderIntRotationMuscles = [SHOULDER_BACK, SHOULDER_FRONT, UPPER_BACK];

export const CubanRotationStandard = exercise('cuban_rotation_standard', { laterality: UNI });
export const CubanRotationStandardProgression = progression(
  'Cuban Rotation Standard',
  STRENGTH,
  [SHOULDER_BACK],
  [CubanRotationStandard],
);

export const FrontRaiseBand = exercise('front_raise_band');
export const FrontRaiseBandProgression = progression('Front Raise Band', STRENGTH, [SHOULDER_FRONT], [FrontRaiseBand]);

export const HighPullBand = exercise('high_pull_band');
export const HighPullBandProgression = progression(
  'High Pull Band',
  STRENGTH,
  [SHOULDER_BACK, UPPER_BACK],
  [HighPullBand],
);

export const LateralRaiseBand = exercise('lateral_raise_band');
export const LateralRaiseBandProgression = progression(
  'Lateral Raise Band',
  STRENGTH,
  [SHOULDER_FRONT],
  [LateralRaiseBand],
);

export const PullApartBandPronated = exercise('pull_apart_band_pronated');
export const PullApartBandPronatedProgression = progression(
  'Pull Apart Band Pronated',
  STRENGTH,
  [SHOULDER_BACK],
  [PullApartBandPronated],
);

export const PullApartBandSupinated = exercise('pull_apart_band_supinated');
export const PullApartBandSupinatedProgression = progression(
  'Pull Apart Band Supinated',
  STRENGTH,
  [SHOULDER_BACK],
  [PullApartBandSupinated],
);

export class ReverseButterflyBand extends exercise('reverse_butterfly_band', {
  repetitions: 10,
  substitutes: () => [ReverseButterflyRingUpright],
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('shoulder_problems'), ShoulderProblemsAnswer.TOP);
  }
}

export const ReverseButterflyBandProgression = progression(
  'Reverse Butterfly Band',
  STRENGTH,
  reverseButterflyMuscles,
  [ReverseButterflyBand],
);

export const ReverseButterflyBandStand = exercise('reverse_butterfly_band_stand');
export const ReverseButterflyBandStandProgression = progression(
  'Reverse Butterfly Band Stand',
  STRENGTH,
  reverseButterflyMuscles,
  [ReverseButterflyBandStand],
);

export const ReverseButterflyRingDiagonal = exercise('reverse_butterfly_ring_diagonal');
export const ReverseButterflyRingDiagonalProgression = progression(
  'Reverse Butterfly Ring Diagonal',
  STRENGTH,
  reverseButterflyMuscles,
  [ReverseButterflyRingDiagonal],
);

export const ReverseButterflyRingLowEccentric = exercise('reverse_butterfly_ring_low_eccentric');
export const ReverseButterflyRingLowEccentricProgression = progression(
  'Reverse Butterfly Ring Low Eccentric',
  STRENGTH,
  reverseButterflyMuscles,
  [ReverseButterflyRingLowEccentric],
);

export const ReverseButterflyRingUpright = exercise('reverse_butterfly_ring_upright');
export const ReverseButterflyRingUprightProgression = progression(
  'Reverse Butterfly Ring Upright',
  STRENGTH,
  reverseButterflyMuscles,
  [ReverseButterflyRingUpright],
);

export const SerratusSlidesWallArms = exercise('serratus_slides_wall_arms');
export const SerratusSlidesWallArmsProgression = progression(
  'Serratus Slides Wall Arms',
  STRENGTH,
  [UPPER_BACK],
  [SerratusSlidesWallArms],
);

export const SerratusSlidesWallband = exercise('serratus_slides_wall_band');
export const SerratusSlidesWallbandProgression = progression(
  'Serratus Slides Wall band',
  STRENGTH,
  [UPPER_BACK],
  [SerratusSlidesWallband],
);

export const SerratusSlidesWallStandard = exercise('serratus_slides_wall_standard');
export const SerratusSlidesWallStandardProgression = progression(
  'Serratus Slides Wall Standard',
  STRENGTH,
  [UPPER_BACK],
  [SerratusSlidesWallStandard],
);

export class ServantBandSupinated extends exercise('servant_band_supinated', {
  repetitions: 10,
  plan: { index: ExerciseIndex.shoulder_y_band, priority: ExercisePriority.PAIN, sets: 2, equipment: ['mini_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { FRONT, TOP } = ShoulderProblemsAnswer;
    if (!hasAny(survey.answer('shoulder_problems'), FRONT, TOP)) {
      this.laterality = namedSide(survey, 'shoulder_external_rotation_test') ?? this.laterality;
      if (!isExternalRotationRestricted(survey)) this.adjustPlan({ priority: ExercisePriority.OPTIONAL_1 });
    }
    return true;
  }
}

export const ServantBandSupinatedProgression = progression(
  'Servant Band Supinated',
  STRENGTH,
  [UPPER_BACK],
  [ServantBandSupinated],
);

export const ShoulderCircleStandard = exercise('shoulder_circle_standard');
export const ShoulderCirclesBand = exercise('shoulder_circles_band');
export const ShoulderCirclesProgression = progression(
  'Shoulder Circles',
  STRENGTH,
  [SHOULDER_OUTER],
  ladder([ShoulderCircleStandard, ShoulderCirclesBand]),
);

export const ShoulderCrossBand = exercise('shoulder_cross_band', { laterality: UNI });
export const ShoulderCrossBandProgression = progression(
  'Shoulder Cross Band',
  STRENGTH,
  [SHOULDER_BACK, UPPER_ARM_BACK, UPPER_BACK],
  [ShoulderCrossBand],
);

export class ShoulderExtRotationHigh extends exercise('shoulder_ext_rotation_high', {
  duration: 20,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    this.laterality = namedSide(survey, 'shoulder_external_rotation_test') ?? this.laterality;
    return isExternalRotationRestricted(survey);
  }
}

export const ShoulderExtRotationHighProgression = progression(
  'Shoulder Ext. Rotation High',
  STRENGTH,
  [SHOULDER_BACK],
  [ShoulderExtRotationHigh],
);

export const ShoulderExtRotationHighBand = exercise('shoulder_ext_rotation_high_band', { laterality: UNI });
export const ShoulderExtRotationHighBandProgression = progression(
  'Shoulder Ext. Rotation High Band',
  STRENGTH,
  [SHOULDER_BACK],
  [ShoulderExtRotationHighBand],
);

export const ShoulderExtRotationLow = exercise('shoulder_ext_rotation_low', { laterality: UNI });
export const ShoulderExtRotationLowProgression = progression(
  'Shoulder Ext. Rotation Low',
  STRENGTH,
  [SHOULDER_BACK],
  [ShoulderExtRotationLow],
);

export const ShoulderExtRotationLowBand = exercise('shoulder_ext_rotation_low_band', { laterality: UNI });
export const ShoulderExtRotationLowBandProgression = progression(
  'Shoulder Ext. Rotation Low Band',
  STRENGTH,
  [SHOULDER_BACK],
  [ShoulderExtRotationLowBand],
);

export const ShoulderIntRotationHighBand = exercise('shoulder_int_rotation_high_band', { laterality: UNI });
export const ShoulderIntRotationHighBandProgression = progression(
  'Shoulder Int. Rotation High Band',
  STRENGTH,
  shoulderIntRotationMuscles,
  [ShoulderIntRotationHighBand],
);

export const ShoulderIntRotationLowBand = exercise('shoulder_int_rotation_low_band', { laterality: UNI });
export const ShoulderIntRotationLowBandProgression = progression(
  'Shoulder Int. Rotation Low Band',
  STRENGTH,
  shoulderIntRotationMuscles,
  [ShoulderIntRotationLowBand],
);

export const ShoulderIBand = exercise('shoulder_i_band');
export const ShoulderIBandProgression = progression(
  'Shoulder I Band',
  STRENGTH,
  [UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK],
  [ShoulderIBand],
);

export const ShoulderRaisesHorizontal = exercise('shoulder_raises_horizontal', { laterality: UNI });
export const ShoulderRaisesHorizontalProgression = progression(
  'Shoulder Raises Horizontal',
  STRENGTH,
  [SHOULDER_OUTER],
  [ShoulderRaisesHorizontal],
);

export const ShoulderRaiseBand = exercise('shoulder_raise_band');
export const ShoulderRaiseBandProgression = progression(
  'Shoulder Raise Band',
  STRENGTH,
  [SHOULDER_FRONT],
  [ShoulderRaiseBand],
);

export class ShoulderYBand extends exercise('shoulder_y_band', {
  repetitions: 10,
  substitutes: () => [ShoulderYBench],
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['mini_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasShoulderPain(survey);
  }
}

export const ShoulderYBandProgression = progression(
  'Shoulder Y Band',
  STRENGTH,
  [UPPER_BACK, SHOULDER_FRONT],
  [ShoulderYBand],
);

export const ShoulderYBench = exercise('shoulder_y_bench');
export const ShoulderYBenchProgression = progression(
  'Shoulder Y Bench',
  STRENGTH,
  [UPPER_BACK, SHOULDER_FRONT],
  [ShoulderYBench],
);

export const ShoulderYBenchWeight = exercise('shoulder_y_bench_weight');
export const ShoulderYBenchWeightProgression = progression(
  'Shoulder Y Bench Weight',
  STRENGTH,
  [SHOULDER_FRONT, UPPER_BACK],
  [ShoulderYBenchWeight],
);

export class WallSlidesStandard extends exercise('wall_slides_standard', {
  repetitions: 5,
  substitutes: () => [CubanRotationStandard],
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded() {
    return true;
  }
}

export const WallSlidesStandardProgression = progression(
  'Wall Slides Standard',
  STRENGTH,
  [UPPER_BACK, SHOULDER_BACK],
  [WallSlidesStandard],
);
