/*
 * Declares bench, overhead and bent presses, a butterfly and push-ups, and groups them into
 * strength progressions. Plain variants are constants from exercise(); the heavy bench press and
 * four push-ups are classes whose shouldBeIncluded() decides from the survey whether they apply.
 * The heavy press serves advanced surveys and also depends on the plan slot, whereas the
 * selectable push-ups serve basic surveys and are told apart by the 'pushups' answer. Some of
 * these methods fill in load or repetitions on the instance while deciding, so they have to run
 * before those values are read.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { prescribeLoad } from '../heavyLoad';
import { ladder } from '../ladder';
import { matchesDays } from '../matchesDays';
import { calculateReps, difficultyFits, isAnyYes, isAtMost } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  CHEST,
  FOREARM,
  GLUTES_BACK,
  LOWER_BACK,
  SHOULDER_FRONT,
  THIGH_BACK,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_BACK,
} = BodyRegion;

/**
 * Used by the barbell, heavy barbell and incline dumbbell bench presses. Bent Press repeats these
 * four regions inline and adds LOWER_BACK and THIGH_BACK, so it does not follow edits made here.
 */
const benchPressMuscles = [FOREARM, UPPER_ARM_BACK, CHEST, SHOULDER_FRONT];
/**
 * Used by the band and barbell overhead presses. The heavy barbell version lists the same three
 * regions inline in another order and has to be updated separately.
 */
const overheadPressMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT];
/**
 * Shared by the push-up ladder and the four single-variant push-up progressions: band, elevated,
 * support and weight.
 */
const pushUpMuscles = [UPPER_ARM_BACK, CHEST, ABDOMINALS_FRONT];

export const BenchPressBarbell = exercise('bench_press_barbell');
export const BenchPressBarbellProgression = progression('Bench Press Barbell', STRENGTH, benchPressMuscles, [
  BenchPressBarbell,
]);

export class BenchPressHeavyBarbell extends exercise('bench_press_heavy_barbell', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, highIntensityThreshold: 1, sets: 5 },
}) {
  /**
   * The slot defaults to an empty object, so a caller may leave it out and the helpers still
   * receive an object instead of undefined.
   */
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('benchpress_max_weight_reps'),
      weight: survey.answer('benchpress_max_weight'),
    };
    // Runs before the advanced check, so it is called for every survey. Its return value is
    // ignored, which means that any effect has to come through the objects passed in, such as this
    // instance. The literal has entries for keys 3 and 4 only.
    prescribeLoad(this, survey, tested, slot, { 3: 1, 4: 2 });
    // Both tests must pass: an advanced survey, and a slot that matchesDays() accepts for this
    // exercise's id.
    return survey.isAdvanced && matchesDays(this.id, slot);
  }

  /**
   * Reads only the two pain answers, independently of level, slot and tested weight. It is
   * separate from shouldBeIncluded(), so an exercise can be accepted there and still be reported
   * as excluded here.
   */
  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'shoulder_pain', 'arm_pain');
  }
}

export const BenchPressHeavyBarbellProgression = progression('Bench Press Heavy Barbell', STRENGTH, benchPressMuscles, [
  BenchPressHeavyBarbell,
]);

export const BenchPressInclineDumbbell = exercise('bench_press_incline_dumbbell');
export const BenchPressInclineDumbbellProgression = progression(
  'Bench Press Incline Dumbbell',
  STRENGTH,
  benchPressMuscles,
  [BenchPressInclineDumbbell],
);

export const BentPressStandard = exercise('bent_press_standard', { laterality: UNI });
export const BentPressStandardProgression = progression(
  'Bent Press Standard',
  STRENGTH,
  [FOREARM, UPPER_ARM_BACK, CHEST, SHOULDER_FRONT, LOWER_BACK, THIGH_BACK],
  [BentPressStandard],
);

export const ButterflyBand = exercise('butterfly_band');
export const ButterflyBandProgression = progression(
  'Butterfly Band',
  STRENGTH,
  [SHOULDER_FRONT, CHEST, FOREARM],
  [ButterflyBand],
);

export const OverheadPressBackBarbell = exercise('overhead_press_back_barbell');
export const OverheadPressBackBarbellProgression = progression(
  'Overhead Press Back Barbell',
  STRENGTH,
  [UPPER_BACK, UPPER_ARM_BACK, FOREARM, SHOULDER_FRONT],
  [OverheadPressBackBarbell],
);

export const OverheadPressBand = exercise('overhead_press_band');
export const OverheadPressBandProgression = progression('Overhead Press Band', STRENGTH, overheadPressMuscles, [
  OverheadPressBand,
]);

export const OverheadPressBarbell = exercise('overhead_press_barbell');
export const OverheadPressBarbellProgression = progression('Overhead Press Barbell', STRENGTH, overheadPressMuscles, [
  OverheadPressBarbell,
]);

export const OverheadPressHeavyBarbell = exercise('overhead_press_heavy_barbell');
export const OverheadPressHeavyBarbellProgression = progression(
  'Overhead Press Heavy Barbell',
  STRENGTH,
  [UPPER_BACK, UPPER_ARM_BACK, SHOULDER_FRONT],
  [OverheadPressHeavyBarbell],
);

export const OverheadPressSplitStanceBarbell = exercise('overhead_press_split_stance_barbell');
export const OverheadPressSplitStanceBarbellProgression = progression(
  'Overhead Press Split Stance Barbell',
  STRENGTH,
  [THIGH_FRONT, GLUTES_BACK, SHOULDER_FRONT, UPPER_ARM_BACK, UPPER_BACK],
  [OverheadPressSplitStanceBarbell],
);

/**
 * Borrows the index of push_up_kneeling instead of relying on one of its own, and has the same
 * priority and set count as that exercise.
 */
export class PushUpIncline extends exercise('push_up_incline', {
  plan: { index: ExerciseIndex.push_up_kneeling, priority: ExercisePriority.PERFORMANCE_1, sets: 4 },
}) {
  override shouldBeIncluded() {
    // Turns down every survey, so this class is not selected through this method. It still forms
    // the first rung of the push-up ladder.
    return false;
  }
}

export class PushUpKneeling extends exercise('push_up_kneeling', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // The plan names no difficulty, so the gate hands the reported push-ups and the limit 2 to
    // isAtMost(), where the standard and archer classes use difficultyFits().
    return survey.isBasic && isAtMost(survey.answer('pushups'), 2);
  }
}

export class PushUpStandard extends exercise('push_up_standard', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, difficulty: ExerciseDifficulty.MEDIUM, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const pushUps = survey.answer('pushups');
    // Stores the repetitions worked out from the reported push-ups. This takes place before the
    // checks below, so a rejected instance has been updated too.
    this.repetitions = calculateReps(pushUps);
    return survey.isBasic && difficultyFits(this, pushUps);
  }
}

export class PushUpArcher extends exercise('push_up_archer', {
  laterality: UNI,
  plan: { priority: ExercisePriority.PERFORMANCE_1, difficulty: ExerciseDifficulty.HIGH, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Judged against the same 'pushups' answer as the standard version; HIGH instead of MEDIUM in
    // the plan is what separates the two. Repetitions are not set here.
    return survey.isBasic && difficultyFits(this, survey.answer('pushups'));
  }
}

export const PushUpKneelingOneArm = exercise('push_up_kneeling_one_arm', { laterality: UNI });
export const PushUpOneArm = exercise('push_up_one_arm', { laterality: UNI });
/**
 * Mixes classes and plain constants, which works because exercise() returns a class that can be
 * used directly or extended. The last two rungs have no survey rule of their own in this module.
 */
export const PushUpProgression = progression(
  'Push Up',
  STRENGTH,
  pushUpMuscles,
  ladder([PushUpIncline, PushUpKneeling, PushUpStandard, PushUpArcher, PushUpKneelingOneArm, PushUpOneArm]),
);

export const PushUpBand = exercise('push_up_band');
export const PushUpBandProgression = progression('Push Up Band', STRENGTH, pushUpMuscles, [PushUpBand]);

export const PushUpElevated = exercise('push_up_elevated');
export const PushUpElevatedProgression = progression('Push Up Elevated', STRENGTH, pushUpMuscles, [PushUpElevated]);

export const PushUpSupport = exercise('push_up_support');
export const PushUpSupportProgression = progression('Push Up Support', STRENGTH, pushUpMuscles, [PushUpSupport]);

export const PushUpWeight = exercise('push_up_weight');
export const PushUpWeightProgression = progression('Push Up Weight', STRENGTH, pushUpMuscles, [PushUpWeight]);

export const ScapulaPushUpStandard = exercise('scapula_pushup_standard');
/**
 * The id is spelled 'scapula_pushup_standard', with "pushup" as one word, unlike the push_up ids
 * above. Keep the exact string when referring to it.
 */
export const ScapulaPushUpStandardProgression = progression(
  'Scapula Push Up Standard',
  STRENGTH,
  [UPPER_BACK],
  [ScapulaPushUpStandard],
);
