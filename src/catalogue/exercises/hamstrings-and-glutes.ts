/*
 * Defines the catalogue entries that work the back of the thighs, the glutes and the lower back,
 * with the rules that let a user's survey answers pick among them. A call to exercise() yields a
 * class; where an entry needs its own rule, a subclass overrides shouldBeIncluded and at times
 * shouldBeExcluded or warmUpExercises. Several shouldBeIncluded methods also write to the
 * instance, such as its side or repetitions, so they have to run before those fields are read. The
 * classes are then grouped into progressions, which are built while the module loads and therefore
 * stand below the classes they list.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import { SingleLegBridgeTestAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { hasPainAtThighEnds } from '../findings';
import { prescribeLoad } from '../heavyLoad';
import { ladder } from '../ladder';
import { liftWarmUp } from '../liftWarmUp';
import { matchesDays } from '../matchesDays';
import { calculateReps, difficultyFits, hasAny, isAnyYes, sideWhere } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const { GLUTES_BACK, GLUTES_OUTER, LOWER_BACK, THIGH_BACK, THIGH_FRONT } = BodyRegion;

/**
 * Both arrays hold the same three regions in a different order. This one is passed to the Deadlift
 * progression and all the hyperextension progressions, the second to the three glute bridge
 * progressions that use ladder. An edit here, or a change made to the array at run time, reaches
 * every progression that shares it.
 */
const deadliftMuscles = [LOWER_BACK, GLUTES_BACK, THIGH_BACK];
const glutBridgeMuscles = [GLUTES_BACK, THIGH_BACK, LOWER_BACK];

export class DeadliftBand extends exercise('deadlift_band', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  /**
   * No survey answer selects the band version by itself; it takes part only as the first entry of
   * the Deadlift ladder.
   */
  override shouldBeIncluded() {
    return false;
  }
}

export class DeadliftHeavyBarbell extends exercise('deadlift_heavy_barbell', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, highIntensityThreshold: 1.5, sets: 5 },
}) {
  /**
   * Turns the user's tested lift into a load, then decides on inclusion. The slot defaults to an
   * empty object, so a caller that knows nothing about the day can still ask.
   */
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('deadlift_max_weight_reps'),
      weight: survey.answer('deadlift_max_weight'),
    };
    // The return value is not used: the call matters for what it does with the exercise it is
    // handed. It runs before the level check, so it also happens for users who are then turned
    // down. This table has entries for 1 to 4, while the other two lifts list only 3 and 4.
    prescribeLoad(this, survey, tested, slot, { 1: 0, 2: 0, 3: 0, 4: 1 });
    return survey.isAdvanced && matchesDays(this.id, slot);
  }

  /**
   * Either complaint alone is enough to rule the lift out. The heavy glute bridge below checks
   * only the lower back, so knee pain leaves that one available.
   */
  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems', 'knee_pain');
  }

  override warmUpExercises() {
    return liftWarmUp();
  }
}

export const DeadliftProgression = progression(
  'Deadlift',
  STRENGTH,
  deadliftMuscles,
  ladder([DeadliftBand, DeadliftHeavyBarbell]),
);

/**
 * Chosen for people who feel the single-leg bridge in the lower back. It accepts a side, but the
 * rule below sets none.
 */
export class GlutBridgeBandSlow extends exercise('glut_bridge_band_slow', {
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getBridges(survey);
    // Shadows the body region of the same name from the top of the module. Inside this method
    // LOWER_BACK is a test answer; the muscle list of the progression further down uses the
    // region.
    const { LOWER_BACK } = SingleLegBridgeTestAnswer;
    // One leg is enough: with GLUT on the left and LOWER_BACK on the right, the exercise is
    // included.
    return hasAny(left, LOWER_BACK) || hasAny(right, LOWER_BACK);
  }
}

export const GlutBridgeBandSlowProgression = progression(
  'Glut Bridge Band Slow',
  STRENGTH,
  [LOWER_BACK, GLUTES_BACK, THIGH_BACK, GLUTES_OUTER, THIGH_FRONT],
  [GlutBridgeBandSlow],
);

/**
 * Entries without a rule of their own need no subclass; the class that exercise() returns is
 * exported as it is.
 */
export const GlutBridgeStandard = exercise('glut_bridge_standard');
export const GlutBridgeSingle = exercise('glut_bridge_single', { laterality: UNI });

export class GlutBridgeHeavyBarbell extends exercise('glut_bridge_heavy_barbell', {
  plan: { priority: ExercisePriority.PERFORMANCE_2, highIntensityThreshold: 1, sets: 5 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('glut_bridge_max_weight_reps'),
      weight: survey.answer('glut_bridge_max_weight'),
    };
    prescribeLoad(this, survey, tested, slot, { 3: 1, 4: 2 });
    // Unlike the deadlift and the leg curl machine, this lift does not ask matchesDays, so here
    // the slot is used only by prescribeLoad.
    return survey.isAdvanced;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems');
  }
}

export const GlutBridgeProgression = progression(
  'Glut Bridge',
  STRENGTH,
  glutBridgeMuscles,
  ladder([GlutBridgeStandard, GlutBridgeSingle, GlutBridgeHeavyBarbell]),
);

export class GlutBridgeHighStandard extends exercise('glut_bridge_high_standard', {
  duration: 40,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // The condition lives in the shared findings, so a change there also changes who gets this
    // exercise.
    return hasPainAtThighEnds(survey);
  }
}

export const GlutBridgeHighMedium = exercise('glut_bridge_high_medium');
export const GlutBridgeHighLong = exercise('glut_bridge_high_long');
export const GlutBridgeHighProgression = progression(
  'Glut Bridge High',
  STRENGTH,
  glutBridgeMuscles,
  ladder([GlutBridgeHighStandard, GlutBridgeHighMedium, GlutBridgeHighLong]),
);

export const GlutBridgeIsometric = exercise('glut_bridge_isometric', { takesSide: true });

export class GlutBridgeSingleIsometric extends exercise('glut_bridge_single_isometric', {
  laterality: UNI,
  takesSide: true,
  duration: 30,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  /**
   * Picks the side and decides on inclusion from the same bridge answers, but by two different
   * conditions. BACK or FRONT on a leg selects its side; inclusion also needs a leg with one of
   * those and no GLUT. With BACK on the left and GLUT on the right, the side is left and the
   * exercise is included. With BACK and GLUT on the left and nothing on the right, it is not.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getBridges(survey);
    const { BACK, FRONT, GLUT } = SingleLegBridgeTestAnswer;
    this.laterality = sideWhere(hasAny(left, BACK, FRONT), hasAny(right, BACK, FRONT));
    return [left, right].some(spots => hasAny(spots, BACK, FRONT) && !hasAny(spots, GLUT));
  }
}

export const GlutBridgeIsometricProgression = progression(
  'Glut Bridge Isometric',
  STRENGTH,
  glutBridgeMuscles,
  ladder([GlutBridgeIsometric, GlutBridgeSingleIsometric]),
);

export class HyperextensionStandard extends exercise('hyperextension_standard', {
  repetitions: 10,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isAdvanced;
  }
}

export const HyperextensionMedium = exercise('hyperextension_medium');
export const HyperextensionHalf = exercise('hyperextension_half');
export const HyperextensionFull = exercise('hyperextension_full');
export const HyperextensionWeight = exercise('hyperextension_weight');
export const HyperextensionProgression = progression(
  'Hyperextension',
  STRENGTH,
  deadliftMuscles,
  ladder([HyperextensionStandard, HyperextensionMedium, HyperextensionHalf, HyperextensionFull, HyperextensionWeight]),
);

/**
 * The four isometric holds are not rungs of one ladder. Each has a progression of its own with a
 * single entry, so they do not compete with one another there.
 */
export const HyperextensionIsometricFull = exercise('hyperextension_isometric_full');
export const HyperextensionIsometricFullProgression = progression(
  'Hyperextension Isometric Full',
  STRENGTH,
  deadliftMuscles,
  [HyperextensionIsometricFull],
);

export const HyperextensionIsometricHalf = exercise('hyperextension_isometric_half');
export const HyperextensionIsometricHalfProgression = progression(
  'Hyperextension Isometric Half',
  STRENGTH,
  deadliftMuscles,
  [HyperextensionIsometricHalf],
);

export const HyperextensionIsometricMedium = exercise('hyperextension_isometric_medium');
export const HyperextensionIsometricMediumProgression = progression(
  'Hyperextension Isometric Medium',
  STRENGTH,
  deadliftMuscles,
  [HyperextensionIsometricMedium],
);

export const HyperextensionIsometricStandard = exercise('hyperextension_isometric_standard');
export const HyperextensionIsometricStandardProgression = progression(
  'Hyperextension Isometric Standard',
  STRENGTH,
  deadliftMuscles,
  [HyperextensionIsometricStandard],
);

/**
 * The three sliding leg curls read the same leg_curls answer and differ in the difficulty of their
 * plan: LOW here, then MEDIUM and HIGH. Changing a difficulty therefore shifts which answers lead
 * to which variant.
 */
export class LegCurlLowSliding extends exercise('leg_curl_low_sliding', {
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.LOW,
    sets: 4,
    equipment: ['piece_of_fabric'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('leg_curls'));
  }
}

export class LegCurlSliding extends exercise('leg_curl_sliding', {
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.MEDIUM,
    sets: 4,
    equipment: ['piece_of_fabric'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const legCurls = survey.answer('leg_curls');
    // Of the sliding variants only this one derives its repetitions from the answer. They are
    // written before the difficulty check, so the field changes even when the method returns
    // false.
    this.repetitions = calculateReps(legCurls);
    return survey.isBasic && difficultyFits(this, legCurls);
  }

  override warmUpExercises() {
    // A new instance on each call, so setting the effort to 5 for the warm-up leaves the planned
    // low sliding curl untouched.
    return [new LegCurlLowSliding({ rpe: 5 })];
  }
}

export class LegCurlSingleSliding extends exercise('leg_curl_single_sliding', {
  laterality: UNI,
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 4,
    equipment: ['piece_of_fabric'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('leg_curls'));
  }

  override warmUpExercises() {
    return [new LegCurlLowSliding({ rpe: 5 })];
  }
}

export class LegCurlMachine extends exercise('leg_curl_machine', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, highIntensityThreshold: 1, sets: 5 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('leg_curls_max_weight_reps'),
      weight: survey.answer('leg_curls_max_weight'),
    };
    prescribeLoad(this, survey, tested, slot, { 3: 2, 4: 2 });
    // matchesDays is asked only for advanced users, as && stops at the first false.
    return survey.isAdvanced && matchesDays(this.id, slot);
  }
}

/**
 * The ladder spans two levels: the sliding curls require isBasic, the machine isAdvanced.
 */
export const LegCurlProgression = progression(
  'Leg Curl',
  STRENGTH,
  [GLUTES_BACK, THIGH_BACK],
  ladder([LegCurlLowSliding, LegCurlSliding, LegCurlSingleSliding, LegCurlMachine]),
);

/**
 * The id has no "standard" at its end, unlike the constant and the progression name, so look it up
 * by the shorter string.
 */
export const NordicHamstringCurlStandard = exercise('nordic_hamstring_curl');
export const NordicHamstringCurlStandardProgression = progression(
  'Nordic Hamstring Curl Standard',
  STRENGTH,
  [THIGH_BACK, LOWER_BACK],
  [NordicHamstringCurlStandard],
);

export const SingleLegRDLStandard = exercise('single_leg_rdl_standard', { laterality: UNI });
export const SingleLegRDLStandardProgression = progression(
  'Single Leg RDL Standard',
  STRENGTH,
  [GLUTES_BACK, THIGH_BACK],
  [SingleLegRDLStandard],
);

/** Where the user felt the effort of a bridge on each leg. */
const getBridges = (survey: SurveyAnswers) => ({
  left: survey.answer('single_leg_bridge_test'),
  right: survey.answer('single_leg_bridge_test_right'),
});
