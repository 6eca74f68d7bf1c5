import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { calculateHold, calculateReps, isAbove, isAnyYes, isAtMost, isBetween } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH, STRETCH_AND_STRENGTH } = ExerciseType;
const { ABDOMINALS_FRONT, FOREARM, LOWER_LEG_CALF, THIGH_FRONT, UPPER_ARM_FRONT, UPPER_BACK } = BodyRegion;

export class BirdDogStandard extends exercise('bird_dog_standard', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems');
  }
}

export const BirdDogStandardProgression = progression(
  'Bird Dog Standard',
  STRENGTH,
  [FOREARM, UPPER_ARM_FRONT],
  [BirdDogStandard],
);

export class BracingFrontal extends exercise('bracing_frontal', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 1, equipment: ['weight'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems');
  }
}

export const BracingFrontalProgression = progression('Bracing Frontal', STRENGTH, [ABDOMINALS_FRONT], [BracingFrontal]);

export const CrunchStandard = exercise('crunch_standard');

export class CrunchWeight extends exercise('crunch_weight', {
  repetitions: 10,
  plan: {
    index: ExerciseIndex.compression_standard,
    priority: ExercisePriority.PERFORMANCE_2,
    sets: 2,
    equipment: ['weight'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isAdvanced;
  }
}

export const CrunchHollow = exercise('crunch_hollow');
export const CrunchHollowWeight = exercise('crunch_hollow_weight');
export const CrunchProgression = progression(
  'Crunch',
  STRENGTH,
  [ABDOMINALS_FRONT],
  ladder([CrunchStandard, CrunchWeight, CrunchHollow, CrunchHollowWeight]),
);

export class CurlUpStandard extends exercise('curl_up_standard', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const CurlUpBendArms = exercise('curl_up_bend_arms');
export const CurlUpStraightArms = exercise('curl_up_straight_arms');
export const CurlUpWeight = exercise('curl_up_weight');
export const CurlUpProgression = progression(
  'Curl Up',
  STRENGTH,
  [ABDOMINALS_FRONT],
  ladder([CurlUpStandard, CurlUpBendArms, CurlUpStraightArms, CurlUpWeight]),
);

export class HangingLTuck extends exercise('hanging_l_tuck', {
  duration: 15,
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4, equipment: ['trx_or_rings'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isBetween(survey.answer('l_sit_hold'), 1, 5);
  }
}

export class HangingLHalf extends exercise('hanging_l_half', {
  repetitions: 1,
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4, equipment: ['trx_or_rings'] },
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class HangingLStandard extends exercise('hanging_l_standard', {
  duration: 15,
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4, equipment: ['trx_or_rings'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const seconds = survey.answer('l_sit_hold');
    this.duration = calculateHold(seconds);
    return isBetween(seconds, 5, 10) || (isAbove(seconds, 10) && !isAbove(survey.answer('l_sit_reps'), 5));
  }
}

export class HangingLFull extends exercise('hanging_l_full', {
  duration: 15,
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4, equipment: ['trx_or_rings'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const liftedFeet = survey.answer('l_sit_reps');
    this.repetitions = calculateReps(liftedFeet);
    // The hold's, in which nobody gets through them: the day would take longer than planned.
    this.duration = undefined;
    return isAbove(survey.answer('l_sit_hold'), 10) && isAbove(liftedFeet, 2);
  }
}

export const HangingLFullHold = exercise('hanging_l_full_hold');
export const HangingLProgression = progression(
  'Hanging L',
  STRETCH_AND_STRENGTH,
  [FOREARM, UPPER_BACK, ABDOMINALS_FRONT, THIGH_FRONT, LOWER_LEG_CALF],
  ladder([HangingLTuck, HangingLHalf, HangingLStandard, HangingLFull, HangingLFullHold], () => ({ rpe: 8 })),
);

export class HollowBodyHigh extends exercise('hollow_body_high', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isTooWeakForLSit(survey) && isAtMost(survey.answer('hollow_body'), 40);
  }
}

export class HollowBodyDiagonal extends exercise('hollow_body_diagonal', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isTooWeakForLSit(survey) && isBetween(survey.answer('hollow_body'), 40, 60);
  }
}

export class HollowBodyLow extends exercise('hollow_body_low', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isTooWeakForLSit(survey) && isAbove(survey.answer('hollow_body'), 60);
  }
}

export const HollowBodyRocks = exercise('hollow_body_rocks');
export const HollowBodyProgression = progression(
  'Hollow Body',
  STRENGTH,
  [ABDOMINALS_FRONT, THIGH_FRONT],
  ladder([HollowBodyHigh, HollowBodyDiagonal, HollowBodyLow, HollowBodyRocks]),
);

export const LegRaiseHigh = exercise('leg_raise_high');
export const LegRaiseMedium = exercise('leg_raise_medium');
export const LegRaiseStandard = exercise('leg_raise_standard');
export const LegRaiseWeight = exercise('leg_raise_weight');
export const LegRaiseProgression = progression(
  'Leg Raise',
  STRENGTH,
  [ABDOMINALS_FRONT, THIGH_FRONT],
  ladder([LegRaiseHigh, LegRaiseMedium, LegRaiseStandard, LegRaiseWeight]),
);

export const LSitTuckParallettesHigh = exercise('l_sit_tuck_parallettes_high');
export const LSitParallettesHigh = exercise('l_sit_parallettes_high');
export const LSitParallettesWeight = exercise('l_sit_parallettes_weight');
export const LSitProgression = progression(
  'L Sit',
  STRENGTH,
  [ABDOMINALS_FRONT, THIGH_FRONT],
  ladder([LSitTuckParallettesHigh, LSitParallettesHigh, LSitParallettesWeight]),
);

export const PlankBendLeg = exercise('plank_bend_leg');

export class PlankStandard extends exercise('plank_standard', {
  duration: 40,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    if (!isAnyYes(survey, 'lower_back_problems')) this.adjustPlan({ priority: ExercisePriority.OPTIONAL_1 });
    return true;
  }
}

export const PlankMedium = exercise('plank_medium');
export const PlankLong = exercise('plank_long');
export const PlankProgression = progression(
  'Plank',
  STRENGTH,
  [ABDOMINALS_FRONT],
  ladder([PlankBendLeg, PlankStandard, PlankMedium, PlankLong]),
);

export const PullUpLow = exercise('pull_up_hanging_l_low');
export const PullUpMedium = exercise('pull_up_hanging_l_medium');
export const PullUpStandard = exercise('pull_up_hanging_l_standard');
export const PullUpHangingV = exercise('pull_up_hanging_v');
export const PullOverStandard = exercise('pull_over_standard');
export const PullOverProgression = progression(
  'Pull Over',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK, ABDOMINALS_FRONT, FOREARM],
  ladder([PullUpLow, PullUpMedium, PullUpStandard, PullUpHangingV, PullOverStandard]),
);

const isTooWeakForLSit = (survey: SurveyAnswers) => isAtMost(survey.answer('l_sit_hold'), 1);
