/*
 * Declares self-massage exercises for the legs and groups them by body region with progression.
 * Where the survey matters, shouldBeIncluded answers whether a finding calls for the exercise and,
 * if one side is to blame, stores that side in this.laterality on the way. The side is therefore
 * settled only once shouldBeIncluded has run; where nothing is stored, the laterality given at the
 * declaration stands. The predicates at the bottom are shared by several exercises, so a change to
 * one of them moves all of its users together.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import {
  FootProblemsAnswer,
  HipProblemsAnswer,
  KneeProblemsAnswer,
  KneeToWallTestAnswer,
  type SurveyAnswers,
} from '../../survey/answers';
import { exercise } from '../exercise';
import { doKneesDriftInwards, getTightThighs, isHipTight } from '../findings';
import { ladder } from '../ladder';
import { hasAny, isAnyYes, namedSide, sideWhere, tennisOnly, whereNeeded } from '../prescription';
import { progression } from '../progression';
import { selfMassage } from '../selfMassage';

const { UNI } = ExerciseLaterality;
const { TRIGGER } = ExerciseType;
const { FOOT_SOLE, LOWER_LEG_CALF, LOWER_LEG_SHIN, THIGH_BACK, THIGH_FRONT, THIGH_INNER, THIGH_OUTER } = BodyRegion;

/**
 * No survey answer is read here; tennisOnly is the gate. The plan uses the forearm_stretch_flexor
 * index, whereas the selfMassage plans below use lower_body_trigger. In the tests a player without
 * findings gets it once isFlavorVarno is false, but not with the default options.
 */
export class CalfTriggerStandard extends tennisOnly(
  exercise('calf_trigger_standard', {
    laterality: UNI,
    duration: 60,
    plan: { index: ExerciseIndex.forearm_stretch_flexor, priority: ExercisePriority.OPTIONAL_2, sets: 2 },
  }),
) {}

export const CalfTriggerStandardProgression = progression(
  'Calf Trigger Standard',
  TRIGGER,
  [LOWER_LEG_CALF],
  [CalfTriggerStandard],
);

export class FibularisTriggerStandard extends exercise('fibularis_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // A stiff left ankle alone gives LEFT here. If ankle pain is reported as well, getStiffAnkle
    // falls back to UNI although the test still names the left side.
    this.laterality = getStiffAnkle(survey);
    // Anything but NO counts as stiff, so LEFT, RIGHT and BOTH all include the exercise and only
    // an outright NO, without ankle pain, keeps it out.
    return hasAnklePain(survey) || survey.answer('knee_to_wall_test') !== KneeToWallTestAnswer.NO;
  }
}

export const FibularisTriggerStandardProgression = progression(
  'Fibularis Trigger Standard',
  TRIGGER,
  [LOWER_LEG_CALF],
  [FibularisTriggerStandard],
);

/**
 * Pain behind the hip or a yes in supine_knee_to_chest_test is enough. No side is read from either
 * finding, so the laterality stays UNI.
 */
export class HamstringTriggerBall extends exercise('hamstring_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_ball'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return (
      hasAny(survey.answer('hip_problems'), HipProblemsAnswer.BACK) || isAnyYes(survey, 'supine_knee_to_chest_test')
    );
  }
}

export const HamstringTriggerBallProgression = progression(
  'Hamstring Trigger Ball',
  TRIGGER,
  [THIGH_BACK],
  [HamstringTriggerBall],
);

export const HamstringTriggerStandard = exercise('hamstring_trigger_standard', { laterality: UNI });
export const HamstringTriggerStandardProgression = progression(
  'Hamstring Trigger Standard',
  TRIGGER,
  [THIGH_BACK],
  [HamstringTriggerStandard],
);

/**
 * The predicate is handed over while the module loads, before its definition further down is
 * reached. That works because hasPainAlongITBand is a hoisted function declaration; as a const
 * arrow function it would throw a ReferenceError. Without the finding, whereNeeded can still offer
 * the exercise: the tests see it as OPTIONAL_1 for an advanced player without findings.
 */
export class ITBandTriggerStandard extends whereNeeded(
  exercise('it_band_trigger_standard', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
  }),
  hasPainAlongITBand,
) {}

export const ITBandTriggerStandardProgression = progression(
  'IT Band Trigger Standard',
  TRIGGER,
  [THIGH_OUTER],
  [ITBandTriggerStandard],
);

export class PlantarTriggerBall extends exercise('plantar_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('foot_problems'), FootProblemsAnswer.SOLE);
  }
}

export const PlantarTriggerBallProgression = progression(
  'Plantar Trigger Ball',
  TRIGGER,
  [FOOT_SOLE],
  [PlantarTriggerBall],
);

/**
 * Shares its check with AdductorTriggerRoll, so one finding brings in both, this one with a stick
 * and the other with a roll. Knees that drift inwards, for example, plan the two at UNI.
 */
export class AdductorTriggerPubicArea extends exercise('adductor_trigger_pubic_area', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'stick'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return needsLooserAdductors(survey);
  }
}

export const AdductorTriggerPubicAreaProgression = progression(
  'Adductor Trigger Pubic Area',
  TRIGGER,
  [THIGH_INNER],
  [AdductorTriggerPubicArea],
);

export class AdductorTriggerRoll extends exercise('adductor_trigger_roll', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return needsLooserAdductors(survey);
  }
}

export const AdductorTriggerRollProgression = progression(
  'Adductor Trigger Roll',
  TRIGGER,
  [THIGH_INNER],
  [AdductorTriggerRoll],
);

/**
 * No survey answer selects this exercise, but it keeps its plan data and its place in
 * CalfTriggerProgression and the ladder below.
 */
export class CalfTriggerRollStandard extends exercise('calf_trigger_roll_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class CalfTriggerRollSitting extends exercise('calf_trigger_roll_sitting', {
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class CalfTriggerRollDouble extends exercise('calf_trigger_roll_double', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class CalfTriggerBall extends exercise('calf_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    this.laterality = getStiffAnkle(survey);
    // Wider than the check of FibularisTriggerStandard by one condition: a shallow squat is
    // enough. With squats_deep false and knee_to_wall_test NO, this exercise is planned at UNI
    // while the fibularis one stays out.
    return (
      !survey.answer('squats_deep') ||
      hasAnklePain(survey) ||
      survey.answer('knee_to_wall_test') !== KneeToWallTestAnswer.NO
    );
  }
}

export const CalfTriggerProgression = progression(
  'Calf Trigger',
  TRIGGER,
  [LOWER_LEG_CALF],
  [CalfTriggerRollStandard, CalfTriggerRollSitting, CalfTriggerRollDouble, CalfTriggerBall],
);

// Called for its effect, as the result is dropped. The order differs from the list given to
// CalfTriggerProgression: here the double roll comes before the sitting one, so passing this
// ladder into the progression would also change that list.
ladder([CalfTriggerRollStandard, CalfTriggerRollDouble, CalfTriggerRollSitting, CalfTriggerBall]);

export class FibularisTriggerLoaded extends exercise('fibularis_trigger_loaded', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

/**
 * FibularisTriggerStandard belongs to two progressions, its own above and this one, where it
 * precedes the loaded form.
 */
export const FibularisTriggerProgression = progression(
  'Fibularis Trigger',
  TRIGGER,
  [LOWER_LEG_CALF],
  ladder([FibularisTriggerStandard, FibularisTriggerLoaded]),
);

export class HamstringTriggerBicepFemoris extends exercise('hamstring_trigger_bicep_femoris', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const restrictedShin = namedSide(survey, 'tibial_rotation');
    const isHipRestricted = isAnyYes(survey, 'leg_internal_rotation_test');
    // A restricted hip calls for both legs, so it outranks the shin and leaves UNI in place. Only
    // when the shin is the sole finding does its side count: tibial_rotation LEFT gives LEFT, but
    // with a yes in leg_internal_rotation_test it stays UNI.
    if (!isHipRestricted) this.laterality = restrictedShin ?? this.laterality;
    return isHipRestricted || restrictedShin !== undefined;
  }
}

export const HamstringTriggerBicepFemorisProgression = progression(
  'Hamstring Trigger Bicep Femoris',
  TRIGGER,
  [THIGH_BACK],
  [HamstringTriggerBicepFemoris],
);

export class HamstringTriggerSemi extends exercise('hamstring_trigger_semi', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Drifting knees count only in a basic survey, unlike in needsLooserAdductors, where they
    // count in every survey. A tight hip is enough in either case.
    return (survey.isBasic && doKneesDriftInwards(survey)) || isHipTight(survey);
  }
}

export const HamstringTriggerSemiProgression = progression(
  'Hamstring Trigger Semi',
  TRIGGER,
  [THIGH_BACK],
  [HamstringTriggerSemi],
);

export class ITBandTriggerRoll extends exercise('it_band_trigger_roll', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const restrictedShin = namedSide(survey, 'tibial_rotation');
    const hasPain = hasPainAlongITBand(survey);
    // Pain along the band takes both sides and hides the shin's side. With tibial_rotation LEFT
    // and pain outside the knee, this exercise is UNI while HamstringTriggerBicepFemoris, which
    // ignores that pain, stays LEFT.
    if (!hasPain) this.laterality = restrictedShin ?? this.laterality;
    return hasPain || restrictedShin !== undefined;
  }
}

export class ITBandTriggerBall extends exercise('it_band_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const ItBandTriggerRollProgression = progression(
  'It Band Trigger',
  TRIGGER,
  [THIGH_OUTER],
  ladder([ITBandTriggerRoll, ITBandTriggerBall]),
);

export class QuadTriggerRollDouble extends exercise('quad_trigger_roll_double', {
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export class QuadTriggerRollSingle extends exercise('quad_trigger_roll_single', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_roll'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getTightThighs(survey);
    // Uses the same two flags as the return value, so side and decision cannot disagree. A tight
    // left thigh gives LEFT; if neither is tight, the exercise is not included and the stored side
    // has no bearing.
    this.laterality = sideWhere(left, right);
    return left || right;
  }
}

export class QuadTriggerBallSingle extends exercise('quad_trigger_ball_single', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const QuadTriggerProgression = progression(
  'Quad Trigger',
  TRIGGER,
  [THIGH_FRONT],
  ladder([QuadTriggerRollDouble, QuadTriggerRollSingle, QuadTriggerBallSingle]),
);

export class TibialisTriggerBall extends exercise('tibialis_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAnklePain(survey);
  }
}

export const TibialisTriggerBallProgression = progression(
  'Tibialis Trigger Ball',
  TRIGGER,
  [LOWER_LEG_SHIN],
  [TibialisTriggerBall],
);

/**
 * SOLE is left out on purpose of the check: a painful sole selects PlantarTriggerBall and must not
 * make an ankle count as painful in getStiffAnkle.
 */
function hasAnklePain(survey: SurveyAnswers) {
  const { FRONT, INNER, OUTER } = FootProblemsAnswer;
  return hasAny(survey.answer('foot_problems'), FRONT, INNER, OUTER);
}

/** The one ankle that keeps the knee from the wall. After pain or a shallow squat both are treated. */
function getStiffAnkle(survey: SurveyAnswers) {
  const isOneToBlame = survey.answer('squats_deep') && !hasAnklePain(survey);
  // With a deep squat, no ankle pain and knee_to_wall_test LEFT the result is LEFT. The ?? covers
  // two routes to UNI: no single ankle is to blame, or namedSide finds no side to name.
  return (isOneToBlame ? namedSide(survey, 'knee_to_wall_test') : undefined) ?? UNI;
}

/**
 * Decides both ITBandTriggerStandard and the side of ITBandTriggerRoll. Pain behind the hip counts
 * too, and that same answer also selects HamstringTriggerBall.
 */
function hasPainAlongITBand(survey: SurveyAnswers) {
  return (
    hasAny(survey.answer('knee_problems'), KneeProblemsAnswer.OUTER) ||
    hasAny(survey.answer('hip_problems'), HipProblemsAnswer.BACK)
  );
}

function needsLooserAdductors(survey: SurveyAnswers) {
  return (
    doKneesDriftInwards(survey) || hasAny(survey.answer('hip_problems'), HipProblemsAnswer.INNER) || isHipTight(survey)
  );
}
