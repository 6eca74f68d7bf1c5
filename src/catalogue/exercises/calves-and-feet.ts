import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import { FootProblemsAnswer, KneeToWallTestAnswer, type SurveyAnswers, TestedRepetitions } from '../../survey/answers';
import { exercise } from '../exercise';
import { prescribeLoad } from '../heavyLoad';
import { ladder, withSide } from '../ladder';
import {
  calculateHold,
  calculateReps,
  difficultyFits,
  getPrioritizedLaterality,
  hasAny,
  namedSide,
  whereNeeded,
} from '../prescription';
import { progression } from '../progression';

const { RIGHT, UNI } = ExerciseLaterality;
const { SKILL, STRENGTH, STRETCH } = ExerciseType;
const { FOOT_SOLE, GLUTES_OUTER, LOWER_LEG_CALF, LOWER_LEG_SHIN, THIGH_FRONT } = BodyRegion;

export const AchillesStretchBendStandard = exercise('achilles_stretch_bend_standard', { laterality: UNI });
export const AchillesStretchBendBand = exercise('achilles_stretch_bend_band', { laterality: UNI });

export class AchillesStretchBendBandWeight extends exercise('achilles_stretch_bend_band_weight', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2, equipment: ['thera_band', 'dumbbells'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const isSquatDeep = survey.answer('squats_deep');
    const isOneToBlame = isSquatDeep || survey.isAdvanced;
    this.laterality = (isOneToBlame ? namedSide(survey, 'knee_to_wall_test') : undefined) ?? UNI;
    return !isSquatDeep || survey.answer('knee_to_wall_test') !== KneeToWallTestAnswer.NO;
  }
}

export const AchillesStretchBendProgression = progression(
  'Achilles Stretch Bend',
  STRETCH,
  [LOWER_LEG_CALF],
  ladder([AchillesStretchBendStandard, AchillesStretchBendBand, AchillesStretchBendBandWeight]),
);

export const AchillesStretchGoblet = exercise('achilles_stretch_goblet');
export const AchillesStretchGobletProgression = progression(
  'Achilles Stretch Goblet',
  STRETCH,
  [LOWER_LEG_CALF],
  [AchillesStretchGoblet],
);

export class AchillesStretchStraight extends whereNeeded(
  exercise('achilles_stretch_straight', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.PAIN, sets: 2 },
  }),
  survey => hasAny(survey.answer('foot_problems'), FootProblemsAnswer.OUTER),
) {}

export const AchillesStretchStraightProgression = progression(
  'Achilles Stretch Straight',
  STRETCH,
  [LOWER_LEG_CALF],
  [AchillesStretchStraight],
);

export const CalfRaiseSeatedStandard = exercise('calf_raise_seated_standard');
export const CalfRaiseSeatedStandardProgression = progression(
  'Calf Raise Seated Standard',
  STRENGTH,
  [LOWER_LEG_CALF],
  [CalfRaiseSeatedStandard],
);

export class CalfRaiseStandard extends exercise('calf_raise_standard', {
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.LOW, sets: 4 },
}) {
  /** The side that the harder variation trains: both in turn until a plan finds one weak. */
  private variationLaterality: ExerciseLaterality = UNI;

  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getCalfRaises(survey);
    this.variationLaterality = getPrioritizedLaterality(this, left, right, 2);
    return survey.isBasic && difficultyFits(this, Math.min(left, right));
  }

  override getHarderVariation() {
    return new CalfRaiseSingle({ rpe: this.rpe, laterality: this.variationLaterality });
  }
}

export class CalfRaiseSingle extends exercise('calf_raise_single', {
  laterality: UNI,
  takesSide: true,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.MEDIUM, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getCalfRaises(survey);
    const side = getPrioritizedLaterality(this, left, right, 2, 15);
    const count = side === RIGHT ? right : left;
    if (survey.isBasic) {
      this.laterality = side;
      this.repetitions = calculateReps(count);
    }
    return survey.isBasic && difficultyFits(this, count);
  }
}

export class CalfRaiseSingleWeight extends exercise('calf_raise_single_weight', {
  laterality: UNI,
  takesSide: true,
  repetitions: 10,
  plan: {
    priority: ExercisePriority.PERFORMANCE_2,
    difficulty: ExerciseDifficulty.HIGH,
    highIntensityThreshold: 1,
    sets: 5,
    equipment: ['dumbbells'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    if (survey.isAdvanced) {
      const tested = {
        repetitions: survey.answer('calf_raises_max_weight_reps') ?? TestedRepetitions.ONE,
        weight: Math.min(
          survey.answer('calf_raises_max_weight') ?? 0,
          survey.answer('calf_raises_max_weight_right') ?? 0,
        ),
      };
      prescribeLoad(this, survey, tested, slot, { 3: 2, 4: 1 });
      return true;
    }
    const { left, right } = getCalfRaises(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 15);
    this.adjustPlan({ index: ExerciseIndex.calf_raise_single, sets: 4 });
    return difficultyFits(this, Math.max(left, right));
  }
}

export const CalfRaiseProgression = progression(
  'Calf Raise',
  STRENGTH,
  [LOWER_LEG_CALF],
  ladder([CalfRaiseStandard, CalfRaiseSingle, CalfRaiseSingleWeight], withSide),
);

export class FibularisStrechPlate extends exercise('fibularis_stretch_plate', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['weight'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('foot_problems'), FootProblemsAnswer.OUTER);
  }
}

export const FibularisStretchPlateProgression = progression(
  'Fibularis Stretch Plate',
  STRETCH,
  [LOWER_LEG_CALF],
  [FibularisStrechPlate],
);

export class FootGripStandard extends exercise('foot_grip_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('foot_problems'), FootProblemsAnswer.SOLE);
  }
}

export const FootGripStandardProgression = progression('Foot Grip Standard', STRENGTH, [FOOT_SOLE], [FootGripStandard]);

export const ShinRaiseWallEasy = exercise('shin_raise_wall_easy');

export class ShinRaiseWallStandard extends exercise('shin_raise_wall_standard', {
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class ShinRaiseWallMedium extends exercise('shin_raise_wall_medium', {
  repetitions: 20,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('foot_problems'), FootProblemsAnswer.FRONT);
  }
}

export const ShinRaiseWallHard = exercise('shin_raise_wall_hard');
export const ShinRaiseProgression = progression(
  'Shin Raise',
  STRENGTH,
  [LOWER_LEG_SHIN],
  ladder([ShinRaiseWallEasy, ShinRaiseWallStandard, ShinRaiseWallMedium, ShinRaiseWallHard]),
);

export class ShinStretchStandard extends exercise('shin_stretch_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('foot_problems'), FootProblemsAnswer.FRONT, FootProblemsAnswer.SOLE);
  }
}

export const ShinStretchStandardProgression = progression(
  'Shin Stretch Standard',
  STRETCH,
  [LOWER_LEG_SHIN],
  [ShinStretchStandard],
);

export class SingleLegStandSupport extends exercise('single_leg_stand_support', {
  laterality: UNI,
  takesSide: true,
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.LOW, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getBalance(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 15);
    return Math.min(left, right) <= 15;
  }
}

export class SingleLegStandStandard extends exercise('single_leg_stand_standard', {
  laterality: UNI,
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.MEDIUM, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getBalance(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 15, 30);
    const seconds = this.laterality === RIGHT ? right : left;
    this.duration = calculateHold(seconds);
    return seconds > 15 && seconds <= 30;
  }
}

export class SingleLegStandHeadMotion extends exercise('single_leg_stand_head_motion', {
  laterality: UNI,
  takesSide: true,
  duration: 40,
  plan: { priority: ExercisePriority.PERFORMANCE_2, difficulty: ExerciseDifficulty.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getBalance(survey);
    this.laterality = getPrioritizedLaterality(this, left, right, 30);
    return Math.max(left, right) > 30;
  }
}

export const SingleLegStandVertical = exercise('single_leg_stand_vertical', { laterality: UNI, takesSide: true });
export const SingleLegStandBlind = exercise('single_leg_stand_blind', { laterality: UNI, takesSide: true });
export const SingleLegStandBlindMotion = exercise('single_leg_stand_blind_motion', {
  laterality: UNI,
  takesSide: true,
});
export const SingleLegStandProgression = progression(
  'Single Leg Stand',
  SKILL,
  [FOOT_SOLE, LOWER_LEG_CALF, LOWER_LEG_SHIN, GLUTES_OUTER, THIGH_FRONT],
  ladder(
    [
      SingleLegStandSupport,
      SingleLegStandStandard,
      SingleLegStandHeadMotion,
      SingleLegStandVertical,
      SingleLegStandBlind,
      SingleLegStandBlindMotion,
    ],
    withSide,
  ),
);

export const SingleLegStandHorizontal = exercise('single_leg_stand_horizontal', { laterality: UNI });
export const SingleLegStandHorizontalProgression = progression(
  'Single Leg Stand Horizontal',
  SKILL,
  [FOOT_SOLE, LOWER_LEG_CALF, LOWER_LEG_SHIN, GLUTES_OUTER],
  [SingleLegStandHorizontal],
);

export class TibiaRotationBand extends exercise('tibia_rotation_band', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['mini_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const restrictedShin = namedSide(survey, 'tibial_rotation');
    this.laterality = restrictedShin ?? this.laterality;
    return restrictedShin !== undefined;
  }
}

export const TibiaRotationBandProgression = progression(
  'Tibia Rotation Band',
  STRENGTH,
  [LOWER_LEG_CALF],
  [TibiaRotationBand],
);

const getCalfRaises = (survey: SurveyAnswers) => ({
  left: survey.answer('calf_raises') ?? 0,
  right: survey.answer('calf_raises_right') ?? 0,
});

/** In seconds. */
const getBalance = (survey: SurveyAnswers) => ({
  left: survey.answer('single_leg_balance') ?? 0,
  right: survey.answer('single_leg_balance_right') ?? 0,
});
