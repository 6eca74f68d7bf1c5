/*
 * Defines trigger-point massage for hips and torso, and lets survey answers decide which exercises
 * a person gets. Plain constants only carry an id and laterality, while the classes add a
 * duration, a plan and a shouldBeIncluded check. Several of these checks also write
 * this.laterality to narrow a two-sided massage to the side the answers point to, so they must run
 * before the laterality is read. Each exercise then goes into a TRIGGER progression, most of them
 * holding a single entry.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { HipProblemsAnswer, SingleLegBridgeTestAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import {
  doKneesDriftInwards,
  getTightThighs,
  hasPainAtThighEnds,
  hasShoulderPain,
  isArmRaiseRestricted,
  isExternalRotationRestricted,
  isHipTight,
} from '../findings';
import { ladder } from '../ladder';
import { hasAny, isAnyYes, namedSide, sideWhere, whereNeeded } from '../prescription';
import { progression } from '../progression';
import { selfMassage } from '../selfMassage';

const { UNI } = ExerciseLaterality;
const { TRIGGER } = ExerciseType;
const { ABDOMINALS_SIDE, CHEST, GLUTES_BACK, GLUTES_OUTER, LOWER_BACK, SHOULDER_OUTER, THIGH_FRONT, UPPER_BACK } =
  BodyRegion;

/**
 * The condition is the second argument of whereNeeded, so no override is needed here. Either a yes
 * to lower back problems or hip problems that include BACK is enough.
 */
export class GlutTriggerStandard extends whereNeeded(
  exercise('glut_trigger_standard', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
  }),
  survey => isAnyYes(survey, 'lower_back_problems') || hasAny(survey.answer('hip_problems'), HipProblemsAnswer.BACK),
) {}

export const GlutTriggerStandardProgression = progression(
  'Glut Trigger Standard',
  TRIGGER,
  [GLUTES_OUTER],
  [GlutTriggerStandard],
);

export const LatissimusTriggerWall = exercise('latissimus_trigger_wall', { laterality: UNI });
export const LatissimusTriggerWallProgression = progression(
  'Latissimus Trigger Wall',
  TRIGGER,
  [UPPER_BACK],
  [LatissimusTriggerWall],
);

export const LowerBackTriggerStandard = exercise('lower_back_trigger_standard');
export const LowerBackTriggerStandardProgression = progression(
  'Lower Back Trigger Standard',
  TRIGGER,
  [LOWER_BACK],
  [LowerBackTriggerStandard],
);

/**
 * The plan comes from selfMassage, which takes an index and the equipment, whereas the glute
 * exercise above writes out priority, sets and equipment itself.
 */
export class PectoralisTriggerWall extends exercise('pectoralis_trigger_wall', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_roll_or_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasShoulderPain(survey);
  }
}

export const PectoralisTriggerWallProgression = progression(
  'Pectoralis Trigger Wall',
  TRIGGER,
  [CHEST],
  [PectoralisTriggerWall],
);

/**
 * hasTenseThigh is declared at the very end of the module and can still be passed here because
 * function declarations are hoisted. Turned into a const arrow function, it would throw a
 * ReferenceError as soon as the module loads.
 */
export class RectusTriggerStandard extends whereNeeded(
  exercise('rectus_trigger_standard', {
    laterality: UNI,
    duration: 60,
    plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
  }),
  hasTenseThigh,
) {
  /**
   * Settles the side first and then leaves the decision to the class built by whereNeeded.
   * Dropping the super call would lose the hasTenseThigh condition.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getTightThighs(survey);
    // Pain at the ends of the thigh does not say which side is meant, so the laterality stays as
    // it was. Without that pain, the tight thighs choose it: with only the left one tight,
    // sideWhere gets true and false.
    if (!hasPainAtThighEnds(survey)) this.laterality = sideWhere(left, right);
    return super.shouldBeIncluded(survey);
  }
}

export const RectusTriggerStandardProgression = progression(
  'Rectus Trigger Standard',
  TRIGGER,
  [THIGH_FRONT],
  [RectusTriggerStandard],
);

export const RhomboidTriggerWall = exercise('rhomboid_trigger_wall', { laterality: UNI });

export class RhomboidTriggerStandard extends exercise('rhomboid_trigger_standard', {
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
}) {
  /**
   * Ignores the survey and returns false every time, so this check never selects the exercise
   * despite its plan. It still serves as the middle rung of the rhomboid ladder.
   */
  override shouldBeIncluded() {
    return false;
  }
}

export const RhomboidTriggerWeight = exercise('rhomboid_trigger_weight');
export const RhomboidTriggerProgression = progression(
  'Rhomboid Trigger',
  TRIGGER,
  [UPPER_BACK],
  ladder([RhomboidTriggerWall, RhomboidTriggerStandard, RhomboidTriggerWeight]),
);

export const TSpineTwistSeated = exercise('t-spine_twist_seated', { laterality: UNI });
export const TSpineTriggerStandard = exercise('t-spine_trigger_standard');
/**
 * The region list is empty on purpose of the call's shape: the fourth argument must still be the
 * ladder. The fifth argument spells tspine without the hyphen that the exercise ids contain.
 */
export const TSpineTriggerProgression = progression(
  'T-Spine Trigger',
  TRIGGER,
  [],
  ladder([TSpineTwistSeated, TSpineTriggerStandard]),
  'tspine_trigger_progression',
);

export const UpperBackTriggerStandard = exercise('upper_back_trigger_standard');
export const UpperBackTriggerStandardProgression = progression(
  'Upper Back Trigger Standard',
  TRIGGER,
  [UPPER_BACK],
  [UpperBackTriggerStandard],
);

export class AbdominalTriggerSide extends exercise('abdominal_trigger_side', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_roll_or_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Reads two different answers: the _problems key names the side, while the key without that
    // ending decides on inclusion. If no side is named, ?? keeps the present laterality, which
    // starts as UNI.
    this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    return isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const AbdominalTriggerSideProgression = progression(
  'Abdominal Trigger Side',
  TRIGGER,
  [ABDOMINALS_SIDE],
  [AbdominalTriggerSide],
);

export class BackExtensorTriggerStandard extends exercise('back_extensor_trigger_standard', {
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  /**
   * Asks the same question as the side abdominal massage but sets no side, since this exercise is
   * declared without a laterality.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const BackExtensorTriggerStandardProgression = progression(
  'Back Extensor Trigger Standard',
  TRIGGER,
  [LOWER_BACK],
  [BackExtensorTriggerStandard],
);

export class GluteusMinimusTriggerFront extends exercise('gluteus_minimus_trigger_front', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // The isBasic flag limits only the knee condition. A tight hip is enough in any survey,
    // whereas knees drifting inwards count only when isBasic is set.
    return (survey.isBasic && doKneesDriftInwards(survey)) || isHipTight(survey);
  }
}

export const GluteusMinimusTriggerFrontProgression = progression(
  'Gluteus Minimus Trigger Front',
  TRIGGER,
  [GLUTES_OUTER],
  [GluteusMinimusTriggerFront],
);

export class GluteusMinimusTriggerSide extends exercise('gluteus_minimus_trigger_side', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Same condition as for the front version, written out a second time. Change both if the two
    // massages are to go on appearing together.
    return (survey.isBasic && doKneesDriftInwards(survey)) || isHipTight(survey);
  }
}

export const GluteusMinimusTriggerSideProgression = progression(
  'Gluteus Minimus Trigger Side',
  TRIGGER,
  [GLUTES_OUTER],
  [GluteusMinimusTriggerSide],
);

export class IliopsoasTriggerBall extends exercise('iliopsoas_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  /**
   * The side is narrowed only when the rotation test was answered with an explicit false. A yes or
   * a missing answer keeps the present laterality, even if just one bridge was felt in the lower
   * back.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const isLeftInBack = hasAny(survey.answer('single_leg_bridge_test'), SingleLegBridgeTestAnswer.LOWER_BACK);
    const isRightInBack = hasAny(survey.answer('single_leg_bridge_test_right'), SingleLegBridgeTestAnswer.LOWER_BACK);
    // A bridge on one leg tests the hip flexor of the other.
    if (survey.answer('leg_internal_rotation_test') === false) {
      // The arguments are swapped compared with the usual left, right order. If only the left
      // bridge was felt in the lower back, the call becomes sideWhere(false, true) and points to
      // the right.
      this.laterality = sideWhere(isRightInBack, isLeftInBack);
    }
    return isAnyYes(survey, 'leg_internal_rotation_test') || isLeftInBack || isRightInBack;
  }
}

/**
 * The last argument says standard although the title and the exercise say ball. Do not derive one
 * from the other when renaming.
 */
export const IliopsoasTriggerStandardProgression = progression(
  'Iliopsoas Trigger Ball',
  TRIGGER,
  [LOWER_BACK, ABDOMINALS_SIDE],
  [IliopsoasTriggerBall],
  'iliopsoas_trigger_standard_progression',
);

export class LatTriggerIlium extends exercise('lat_trigger_ilium', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  /**
   * Shoulder pain or a restricted arm raise calls for both sides and blocks any narrowing.
   * Otherwise a single finding picks the side: a stiff spine alone uses the side named for the
   * spine, a stiff shoulder alone the side named for the shoulder. With both stiff, neither branch
   * runs and the laterality stays unchanged, because the two answers could name different sides.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const areBothSidesMeant = hasShoulderPain(survey) || isArmRaiseRestricted(survey);
    const isSpineStiff = isAnyYes(survey, 'thoracic_spine_rotation');
    const isShoulderStiff = isExternalRotationRestricted(survey);
    if (!areBothSidesMeant && !isShoulderStiff) {
      this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    }
    // When neither finding applies, both branches run, but the result is false, so the side set
    // here has no effect on inclusion.
    if (!areBothSidesMeant && !isSpineStiff) {
      this.laterality = namedSide(survey, 'shoulder_external_rotation_test') ?? this.laterality;
    }
    return areBothSidesMeant || isSpineStiff || isShoulderStiff;
  }
}

export const LatTriggerIliumProgression = progression('Lat Trigger Ilium', TRIGGER, [UPPER_BACK], [LatTriggerIlium]);

export class LatTriggerSide extends exercise('lat_trigger_side', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const hasPain = hasShoulderPain(survey);
    // Pain keeps the present laterality. Without pain, the external rotation test may name one
    // side, and if it names none the laterality is left as it is.
    if (!hasPain) this.laterality = namedSide(survey, 'shoulder_external_rotation_test') ?? this.laterality;
    return hasPain || isExternalRotationRestricted(survey);
  }
}

export const LatTriggerSideProgression = progression('Lat Trigger Side', TRIGGER, [UPPER_BACK], [LatTriggerSide]);

export class PiriformisTriggerBall extends exercise('piriformis_trigger_ball', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.lower_body_trigger, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Trouble with rotation in the squat names no side, so the massage stays as declared. A no and
    // a missing answer both pass this check and let the internal rotation answer choose the side.
    if (!survey.answer('squats_rotation')) {
      this.laterality = namedSide(survey, 'leg_internal_rotation_problems') ?? this.laterality;
    }
    return isAnyYes(survey, 'squats_rotation', 'leg_internal_rotation_test');
  }
}

/**
 * As with the iliopsoas, the last argument keeps the word standard while the title says ball.
 */
export const PiriformisTriggerStandardProgression = progression(
  'Piriformis Trigger Ball',
  TRIGGER,
  [GLUTES_BACK, GLUTES_OUTER],
  [PiriformisTriggerBall],
  'piriformis_trigger_standard_progression',
);

export class RhomboidTriggerDoubleBall extends exercise('rhomboid_trigger_double_ball', {
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  /**
   * Any one of the three findings is enough. They are the findings of LatTriggerIlium without the
   * restricted external rotation, and no side is set.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasShoulderPain(survey) || isArmRaiseRestricted(survey) || isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const RhomboidTriggerDoubleBallProgression = progression(
  'Rhomboid Trigger Double Ball',
  TRIGGER,
  [UPPER_BACK],
  [RhomboidTriggerDoubleBall],
);

export class TrapeziusTriggerStandard extends exercise('trapezius_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  /**
   * Shoulder pain is the sole condition, as for the pectoralis massage, and the laterality stays
   * UNI because the check never narrows it.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasShoulderPain(survey);
  }
}

export const TrapeziusTriggerStandardProgression = progression(
  'Trapezius Trigger Standard',
  TRIGGER,
  [UPPER_BACK, SHOULDER_OUTER],
  [TrapeziusTriggerStandard],
);

/**
 * Pain at the thigh ends is enough by itself. A tight thigh counts only together with knee pain: a
 * tight left thigh with a yes to knee_pain gives a match, while two tight thighs without either
 * pain do not.
 */
function hasTenseThigh(survey: SurveyAnswers) {
  const { left, right } = getTightThighs(survey);
  return hasPainAtThighEnds(survey) || (isAnyYes(survey, 'knee_pain') && (left || right));
}
