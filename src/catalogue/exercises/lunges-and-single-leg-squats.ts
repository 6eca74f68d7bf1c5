/*
 * Declares lunges, split squats, shrimp squats, step-downs and pistol squats, and groups them into
 * strength progressions. Most variants are plain constants, but the Bulgarian split squats and RNT
 * lunges are classes that extend the result of exercise() and override shouldBeIncluded() to
 * decide from survey answers whether they apply. Those overrides may also write repetitions or
 * laterality onto the instance before returning, so the call both selects and configures. The
 * split squats require a basic survey, while the RNT lunges require a finding in the single-leg
 * squat test.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import { SingleLegSquatTestAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder, withSide } from '../ladder';
import { calculateReps, difficultyFits, namedSide } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const { GLUTES_BACK, LOWER_BACK, THIGH_FRONT } = BodyRegion;

/**
 * Used by the pistol ladder and the weighted single-leg squat. The step-down progressions list
 * their regions inline, without LOWER_BACK.
 */
const squatMuscles = [LOWER_BACK, GLUTES_BACK, THIGH_FRONT];

/**
 * The low, medium and high split squat classes share priority, set count and gate, and differ in
 * difficulty. Passing `this` to difficultyFits() lets one helper judge each class against the same
 * 'squats' answer.
 */
export class BulgarianSplitSquatSupport extends exercise('bulgarian_split_squat_support', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.OPTIONAL_2, difficulty: ExerciseDifficulty.LOW, sets: 2 },
}) {
  /**
   * The && stops early: when the survey is not basic, the squats answer is not even read.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('squats'));
  }
}

export class BulgarianSplitSquatStandard extends exercise('bulgarian_split_squat_standard', {
  laterality: UNI,
  plan: { priority: ExercisePriority.OPTIONAL_2, difficulty: ExerciseDifficulty.MEDIUM, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const squats = survey.answer('squats');
    // Repetitions are derived from the squats answer, where the two sibling classes fix them at
    // 10. The assignment happens before the result is known, so the instance is changed even when
    // the method returns false.
    this.repetitions = calculateReps(squats);
    return survey.isBasic && difficultyFits(this, squats);
  }
}

export class BulgarianSplitSquatWeight extends exercise('bulgarian_split_squat_weight', {
  laterality: UNI,
  repetitions: 10,
  plan: {
    priority: ExercisePriority.OPTIONAL_2,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 2,
    equipment: ['dumbbells'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('squats'));
  }
}

export const BulgarianSplitSquatProgression = progression(
  'Bulgarian Split Squat',
  STRENGTH,
  [THIGH_FRONT, GLUTES_BACK],
  ladder([BulgarianSplitSquatSupport, BulgarianSplitSquatStandard, BulgarianSplitSquatWeight]),
);

export const LungeSupport = exercise('lunge_support', { laterality: UNI });
export const LungeStandard = exercise('lunge_standard', { laterality: UNI });
export const LungeHeavyBarbell = exercise('lunge_heavy_barbell', { laterality: UNI });
export const LungeProgression = progression(
  'Lunge',
  STRENGTH,
  [GLUTES_BACK, THIGH_FRONT],
  ladder([LungeSupport, LungeStandard, LungeHeavyBarbell]),
);

/**
 * Selected on two conditions that must both hold: an unsteady leg in the test, and a difficulty
 * that suits the squats answer. Unlike the split squats, it does not look at survey.isBasic.
 */
export class LungeRntSupport extends exercise('lunge_rnt_support', {
  takesSide: true,
  repetitions: 5,
  plan: { priority: ExercisePriority.HIGH, difficulty: ExerciseDifficulty.LOW, sets: 4, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // If namedSide() yields a side, it replaces the laterality; on null or undefined, ?? keeps the
    // value the instance already has. The write comes before the inclusion test, so it happens for
    // rejected exercises as well.
    this.laterality = namedSide(survey, 'single_leg_squat_test') ?? this.laterality;
    return isAnyLegUnsteady(survey) && difficultyFits(this, survey.answer('squats'));
  }
}

export class LungeRntStandard extends exercise('lunge_rnt_standard', {
  laterality: UNI,
  takesSide: true,
  plan: { priority: ExercisePriority.HIGH, difficulty: ExerciseDifficulty.MEDIUM, sets: 4, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // For a survey that names no side, the value from the options, UNI, stays in place on a fresh
    // instance.
    this.laterality = namedSide(survey, 'single_leg_squat_test') ?? this.laterality;
    return isAnyLegUnsteady(survey) && difficultyFits(this, survey.answer('squats'));
  }
}

export class LungeRntWeight extends exercise('lunge_rnt_weight', {
  laterality: UNI,
  takesSide: true,
  repetitions: 5,
  plan: {
    priority: ExercisePriority.HIGH,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 4,
    equipment: ['weight', 'thera_band'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    this.laterality = namedSide(survey, 'single_leg_squat_test') ?? this.laterality;
    return isAnyLegUnsteady(survey) && difficultyFits(this, survey.answer('squats'));
  }
}

/**
 * The only ladder here given a second argument, withSide. Its three rungs are also the ones
 * declared with takesSide and able to take a side from the survey.
 */
export const LungeRNTProgression = progression(
  'Lunge RNT',
  STRENGTH,
  [GLUTES_BACK, THIGH_FRONT],
  ladder([LungeRntSupport, LungeRntStandard, LungeRntWeight], withSide),
);

export const LungeTwist = exercise('lunge_twist');
export const LungeTwistProgression = progression('Lunge Twist', STRENGTH, [GLUTES_BACK, THIGH_FRONT], [LungeTwist]);

export const LungeWalkStandard = exercise('lunge_walk_standard');
export const LungeWalkSlow = exercise('lunge_walk_slow');
export const LungeWalkDumbbell = exercise('lunge_walk_dumbbell');
export const LungeWalkProgression = progression(
  'Lunge Walk',
  STRENGTH,
  [GLUTES_BACK, THIGH_FRONT],
  ladder([LungeWalkStandard, LungeWalkSlow, LungeWalkDumbbell]),
);

export const ShrimpSlidesMomentum = exercise('shrimp_slides_momentum', { laterality: UNI });
export const ShrimpSlides = exercise('shrimp_slides', { laterality: UNI });
export const ShrimpNoHands = exercise('shrimp_no_hands', { laterality: UNI });
export const ShrimpNoHandsDeficit = exercise('shrimp_no_hands_deficit', { laterality: UNI });
export const ShrimpOneHandElevated = exercise('shrimp_one_hand_elevated', { laterality: UNI });
export const ShrimpOneHand = exercise('shrimp_one_hand', { laterality: UNI });
export const ShrimpProgression = progression(
  'Shrimp',
  STRENGTH,
  [THIGH_FRONT],
  ladder([
    ShrimpSlidesMomentum,
    ShrimpSlides,
    ShrimpNoHands,
    ShrimpNoHandsDeficit,
    ShrimpOneHandElevated,
    ShrimpOneHand,
  ]),
);

/**
 * StepDownLow and StepDownHigh each belong to two progressions: the pistol ladder below and a
 * single-variant progression near the end. Changing their options affects both uses.
 */
export const StepDownLow = exercise('step_down_low', { laterality: UNI });
export const StepDownHigh = exercise('step_down_high', { laterality: UNI });
export const SquatPistolElevated = exercise('squat_pistol_elevated', { laterality: UNI });
export const SquatPistolWeight = exercise('squat_pistol_weight', { laterality: UNI });
/**
 * The title, the constant and the explicit fifth argument differ in wording. The string
 * 'squat_pistol_elevated_progression' is passed separately, so editing the title does not touch
 * it.
 */
export const SquatPistolElevatedProgression = progression(
  'Pistol Squat',
  STRENGTH,
  squatMuscles,
  ladder([StepDownLow, StepDownHigh, SquatPistolElevated, SquatPistolWeight]),
  'squat_pistol_elevated_progression',
);

export const SquatSingleLegWeight = exercise('squat_single_leg_weight', { laterality: UNI });
export const SquatSingleLegWeightProgression = progression('Squat Single Leg Weight', STRENGTH, squatMuscles, [
  SquatSingleLegWeight,
]);

export const StepDownHighProgression = progression(
  'Step Down High',
  STRENGTH,
  [GLUTES_BACK, THIGH_FRONT],
  [StepDownHigh],
);

export const StepDownLowProgression = progression('Step Down Low', STRENGTH, [GLUTES_BACK, THIGH_FRONT], [StepDownLow]);

/**
 * A function declaration is hoisted, so the classes above can call it. Both a missing answer and
 * NO give false, and any other answer gives true. Without the undefined check, a survey that
 * skipped the test would count as unsteady, because undefined also differs from NO.
 */
function isAnyLegUnsteady(survey: SurveyAnswers) {
  const unsteady = survey.answer('single_leg_squat_test');
  return unsteady !== undefined && unsteady !== SingleLegSquatTestAnswer.NO;
}
