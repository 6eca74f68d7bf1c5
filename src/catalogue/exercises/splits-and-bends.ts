import { BodyRegion } from '../../model/BodyRegion';
import type { Exercise } from '../../model/Exercise';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import { KneeProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { matchesDays } from '../matchesDays';
import {
  calculateHold,
  getPrioritizedLaterality,
  hasAny,
  isAbove,
  isAnyYes,
  isAtMost,
  isBetween,
} from '../prescription';
import { progression } from '../progression';

const { RIGHT, UNI } = ExerciseLaterality;
const { STRENGTH, STRETCH, STRETCH_AND_STRENGTH } = ExerciseType;
const { ABDOMINALS_FRONT, LOWER_BACK, LOWER_LEG_CALF, THIGH_BACK, THIGH_FRONT, THIGH_INNER, THIGH_OUTER } = BodyRegion;

const pancakeMuscles = [THIGH_INNER, THIGH_BACK, LOWER_BACK];

export const CompressionBendLeg = exercise('compression_bend_leg');
export const CompressionSingle = exercise('compression_single', { laterality: UNI });

export class CompressionStandard extends exercise('compression_standard', {
  repetitions: 10,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isAdvanced;
  }
}

export const CompressionReach = exercise('compression_reach');
export const CompressionStraddle = exercise('compression_straddle');
export const CompressionProgression = progression(
  'Compression',
  STRETCH_AND_STRENGTH,
  [THIGH_FRONT, ABDOMINALS_FRONT, LOWER_LEG_CALF],
  ladder([CompressionBendLeg, CompressionSingle, CompressionStandard, CompressionReach, CompressionStraddle]),
);

export class FrontSplitSupport extends exercise('front_split_support', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.LOW, sets: 3 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getFrontSplits(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 40);
    postponeFullSplit(this, survey.answer('frontsplit'));
    return Math.min(left, right) <= 40;
  }
}

export class FrontSplitActive extends exercise('front_split_active', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.MEDIUM, sets: 3 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getFrontSplits(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 40, 60);
    const seconds = this.laterality === RIGHT ? right : left;
    this.duration = calculateHold(seconds);
    postponeFullSplit(this, survey.answer('frontsplit'));
    return isBetween(seconds, 40, 60);
  }
}

export class FrontSplitWeight extends exercise('front_split_weight', {
  laterality: UNI,
  duration: 40,
  plan: {
    priority: ExercisePriority.PERFORMANCE_2,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 3,
    equipment: ['weight'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getFrontSplits(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 60);
    postponeFullSplit(this, survey.answer('frontsplit'));
    return Math.max(left, right) > 60;
  }
}

export const FrontSplitProgression = progression(
  'Front Split',
  STRETCH,
  [THIGH_BACK, THIGH_FRONT],
  ladder([FrontSplitSupport, FrontSplitActive, FrontSplitWeight]),
);

export const FrontSplitFull = exercise('front_split_full', { laterality: UNI });
export const FrontSplitFullProgression = progression(
  'Front Split Full',
  STRETCH,
  [THIGH_BACK, THIGH_FRONT],
  [FrontSplitFull],
);

export const FrontSplitSlidingSupport = exercise('front_split_sliding_support', { laterality: UNI });
export const FrontSplitSlidingSupportProgression = progression(
  'Front Split Sliding Support',
  STRETCH,
  [THIGH_INNER],
  [FrontSplitSlidingSupport],
);

export const HamstringReachStandard = exercise('hamstring_reach_standard');
export const HamstringReachStandardProgression = progression(
  'Hamstring Reach Standard',
  STRETCH,
  [THIGH_BACK],
  [HamstringReachStandard],
);

export class HamstringStretchHalf extends exercise('hamstring_stretch_half', {
  duration: 60,
  plan: { index: ExerciseIndex.jefferson_curl_straight_back, priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return areHamstringsTight(survey) && isAbove(survey.answer('age_test'), 30);
  }
}

export const HamstringStretchFull = exercise('hamstring_stretch_full');
export const HamstringStretchWeight = exercise('hamstring_stretch_weight');

export class JeffersonCurlStandard extends exercise('jefferson_curl_standard', {
  duration: 40,
  plan: { sets: 3, equipment: ['weight'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    return survey.isAdvanced && matchesDays(this.id, slot) && !survey.answer('hamstring_mobility');
  }
}

export class JeffersonCurlStraightBack extends exercise('jefferson_curl_straight_back', {
  duration: 90,
  plan: { priority: ExercisePriority.OPTIONAL_1, sets: 3, equipment: ['weight'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    if (areHamstringsTight(survey)) this.adjustPlan({ priority: ExercisePriority.HIGH });
    return true;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems') || isAbove(survey.answer('age_test'), 30);
  }
}

export const HamstringStretchProgression = progression(
  'Hamstring Stretch',
  STRETCH,
  [THIGH_BACK],
  ladder([
    HamstringStretchHalf,
    HamstringStretchFull,
    HamstringStretchWeight,
    JeffersonCurlStandard,
    JeffersonCurlStraightBack,
  ]),
);

export const JeffersonCurlWeight = exercise('jefferson_curl_weight');
export const JeffersonCurlWeightProgression = progression(
  'Jefferson Curl Weight',
  STRETCH,
  [THIGH_OUTER, THIGH_BACK, LOWER_BACK],
  [JeffersonCurlWeight],
);

export class PancakeBendSupport extends exercise('pancake_bend_support', {
  duration: 40,
  plan: { index: ExerciseIndex.pancake_support, priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'sidesplit_blockade');
  }
}

export const PancakeBend = exercise('pancake_bend');

export class PancakeSupport extends exercise('pancake_support', {
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'sidesplit_blockade');
  }
}

export const PancakeWeight = exercise('pancake_weight');
export const PancakeProgression = progression(
  'Pancake',
  STRETCH,
  pancakeMuscles,
  ladder([PancakeBendSupport, PancakeBend, PancakeSupport, PancakeWeight]),
);

export const PancakeFullT = exercise('pancake_full_t');
export const PancakeFullTProgression = progression('Pancake Full T', STRETCH, pancakeMuscles, [PancakeFullT]);

export const PancakeFullY = exercise('pancake_full_y');
export const PancakeFullYProgression = progression('Pancake Full Y', STRETCH, pancakeMuscles, [PancakeFullY]);

export const PancakeGoodMorningWeight = exercise('pancake_good_morning_weight');
export const PancakeGoodMorningWeightProgression = progression('Pancake Good Morning Weight', STRETCH, pancakeMuscles, [
  PancakeGoodMorningWeight,
]);

export const PancakeHalf = exercise('pancake_half');
export const PancakeHalfProgression = progression('Pancake Half', STRETCH, pancakeMuscles, [PancakeHalf]);

export const PancakeHalfSupport = exercise('pancake_half_support');
export const PancakeHalfSupportProgression = progression('Pancake Half Support', STRETCH, pancakeMuscles, [
  PancakeHalfSupport,
]);

export const PancakeHipShift = exercise('pancake_hip_shift');
export const PancakeHipShiftProgression = progression('Pancake Hip Shift', STRETCH, pancakeMuscles, [PancakeHipShift]);

export class SideSplitSupport extends exercise('side_split_support', {
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, sets: 3 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    postponeFullSplit(this, survey.answer('sidesplit'));
    return isAtMost(survey.answer('sidesplit_hold'), 40);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'sidesplit_blockade');
  }
}

export class SideSplitActive extends exercise('side_split_active', {
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, sets: 3 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const seconds = survey.answer('sidesplit_hold');
    this.duration = (seconds ?? 0) * 0.7;
    postponeFullSplit(this, survey.answer('sidesplit'));
    return isBetween(seconds, 40, 60);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'sidesplit_blockade');
  }
}

export class SideSplitWeight extends exercise('side_split_weight', {
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, sets: 3, equipment: ['weight'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    postponeFullSplit(this, survey.answer('sidesplit'));
    return isAbove(survey.answer('sidesplit_hold'), 60);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'sidesplit_blockade');
  }
}

export const SideSplitProgression = progression(
  'Side Split',
  STRENGTH,
  [THIGH_INNER],
  ladder([SideSplitSupport, SideSplitActive, SideSplitWeight]),
);

export const SideSplitReachShort = exercise('side_split_reach_short', { laterality: UNI });
export const SideSplitReachHalf = exercise('side_split_reach_half', { laterality: UNI });
export const SideSplitReachFull = exercise('side_split_reach_full', { laterality: UNI });
export const SideSplitReachFullProgression = progression(
  'Side Split Reach Full',
  STRETCH,
  [THIGH_INNER],
  ladder([SideSplitReachShort, SideSplitReachHalf, SideSplitReachFull]),
);

export const SideSplitSlidingSupport = exercise('side_split_sliding_support');
export const SideSplitSlidingSupportProgression = progression(
  'Side Split Sliding Support',
  STRETCH,
  [THIGH_INNER],
  [SideSplitSlidingSupport],
);

/** In seconds. */
const getFrontSplits = (survey: SurveyAnswers) => ({
  left: survey.answer('frontsplit_hold') ?? 0,
  right: survey.answer('frontsplit_hold_right') ?? 0,
});

/** Who already sits on the floor has more urgent things to train. */
function postponeFullSplit(split: Exercise, depth: number | undefined) {
  if (depth === 5) split.adjustPlan({ priority: ExercisePriority.OPTIONAL_1 });
}

const areHamstringsTight = (survey: SurveyAnswers) =>
  !survey.answer('hamstring_mobility') || hasAny(survey.answer('knee_problems'), KneeProblemsAnswer.BACK);
