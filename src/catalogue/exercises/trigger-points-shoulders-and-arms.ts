/*
 * Declares self-massage exercises for shoulders and arms and ties them to survey findings. Each
 * shouldBeIncluded that reads a side writes it to this.laterality and then returns the decision,
 * so a caller has to run it before reading the side. Findings that concern both arms, such as
 * shoulder pain, tend to leave the declared UNI in place, while a one-sided stiffness narrows it.
 * The progressions then list the exercises under the region they work on.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { ArmProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import {
  getShoulderStiffInwards,
  getShoulderStiffOutwards,
  hasShoulderPain,
  isArmRaiseRestricted,
  isExternalRotationRestricted,
  isInternalRotationRestricted,
} from '../findings';
import { hasAny, isAnyYes, isAtMost, namedSide } from '../prescription';
import { progression } from '../progression';
import { selfMassage } from '../selfMassage';

const { UNI } = ExerciseLaterality;
const { TRIGGER } = ExerciseType;
const { FOREARM, SHOULDER_BACK, SHOULDER_FRONT, SHOULDER_OUTER, UPPER_ARM_BACK } = BodyRegion;

/**
 * Declared without a progression in this module, although its siblings have one.
 */
export class ShoulderplateTriggerFloor extends exercise('shoulderblade_trigger_floor', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const hasPain = hasShoulderPain(survey);
    // Pain keeps both shoulders in the plan, so the stiff side is looked up only without it. With
    // shoulder_internal_rotation 2 on the left the result is LEFT; add pain on top of the shoulder
    // and it is UNI.
    if (!hasPain) this.laterality = getShoulderStiffInwards(survey);
    return hasPain || isInternalRotationRestricted(survey);
  }
}

export class ForearmTriggerExtensor extends exercise('forearm_trigger_extensor', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // ROTATION is listed here and in ForearmTriggerFlexor, so that answer plans both forearm
    // exercises, while OUTER selects this one and INNER the other.
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.OUTER, ArmProblemsAnswer.ROTATION);
  }
}

export const ForearmTriggerExtensorProgression = progression(
  'Forearm Trigger Extensor',
  TRIGGER,
  [FOREARM],
  [ForearmTriggerExtensor],
);

export class ForearmTriggerFlexor extends exercise('forearm_trigger_flexor', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['trigger_roll_or_ball'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.INNER, ArmProblemsAnswer.ROTATION);
  }
}

export const ForearmTriggerFlexorProgression = progression(
  'Forearm Trigger Flexor',
  TRIGGER,
  [FOREARM],
  [ForearmTriggerFlexor],
);

export const ShoulderbladeTriggerStandard = exercise('shoulderblade_trigger_standard', { laterality: UNI });
export const ShoulderbladeTriggerStandardProgression = progression(
  'Shoulderblade Trigger Standard',
  TRIGGER,
  [SHOULDER_BACK],
  [ShoulderbladeTriggerStandard],
);

export class ShoulderTriggerFront extends exercise('shoulder_trigger_front', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_roll_or_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // getShoulderStiffOutwards can return undefined, and the declared UNI then stays. An external
    // rotation test of RIGHT gives RIGHT, but with shoulder_active_flexion 2 on top the tests
    // expect UNI.
    this.laterality = getShoulderStiffOutwards(survey) ?? this.laterality;
    // The limit is inclusive: a passive extension of 2 includes the exercise and 3 does not. It
    // needs no stiff rotation, so the exercise can be planned with no side named.
    return isAtMost(survey.answer('shoulder_passive_extension'), 2) || isExternalRotationRestricted(survey);
  }
}

export const ShoulderTriggerFrontProgression = progression(
  'Shoulder Trigger Front',
  TRIGGER,
  [SHOULDER_FRONT],
  [ShoulderTriggerFront],
);

export class ShoulderTriggerRear extends exercise('shoulder_trigger_rear', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2, equipment: ['trigger_roll_or_ball'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Pain plays no part here, in contrast to ShoulderplateTriggerFloor. A stiff left shoulder
    // that also hurts therefore stays LEFT in this exercise while the other one widens to UNI.
    this.laterality = getShoulderStiffInwards(survey);
    return isInternalRotationRestricted(survey);
  }
}

export const ShoulderTriggerRearProgression = progression(
  'Shoulder Trigger Rear',
  TRIGGER,
  [SHOULDER_BACK],
  [ShoulderTriggerRear],
);

export class BrachioradialisTriggerStandard extends exercise('brachioradialis_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Shares OUTER with ForearmTriggerExtensor and BACK with TricepTriggerStandard, so pain behind
    // the elbow plans this exercise together with the tricep one.
    return hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.OUTER, ArmProblemsAnswer.BACK);
  }
}

export const BrachioradialisTriggerStandardProgression = progression(
  'Brachioradialis Trigger Standard',
  TRIGGER,
  [UPPER_ARM_BACK],
  [BrachioradialisTriggerStandard],
);

/**
 * Every survey is turned down, so answers alone never plan this variant; ShoulderTriggerRear is
 * the one that reacts to a stiff inward rotation.
 */
export class ShoulderTriggerRearFloor extends exercise('shoulder_trigger_rear_floor', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const ShoulderTriggerRearFloorProgression = progression(
  'Shoulder Trigger Rear Floor',
  TRIGGER,
  [SHOULDER_BACK],
  [ShoulderTriggerRearFloor],
);

/**
 * Holds the same single exercise as ShoulderbladeTriggerStandardProgression under a different
 * title. It is also the one progression here that passes a fifth argument.
 */
export const ShoulderTriggerShoulderbladeProgression = progression(
  'Shoulderblade Trigger',
  TRIGGER,
  [SHOULDER_BACK],
  [ShoulderbladeTriggerStandard],
  'shoulder_trigger_shoulderblade_progression',
);

export class ShoulderTriggerSideFloor extends exercise('shoulder_trigger_side_floor', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasShoulderPain(survey);
  }
}

export const ShoulderTriggerSideFloorProgression = progression(
  'Shoulder Trigger Side Floor',
  TRIGGER,
  [SHOULDER_OUTER],
  [ShoulderTriggerSideFloor],
);

export class TeresMajorTriggerStandard extends exercise('teres_major_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const hasPain = hasShoulderPain(survey);
    const isSpineStiff = isAnyYes(survey, 'thoracic_spine_rotation');
    const isShoulderStiff = isExternalRotationRestricted(survey);
    // The spine names the side only if it is the sole reason. A spine that turns left less gives
    // LEFT; a stiff shoulder or pain beside it would leave UNI, since one side would no longer
    // cover every finding.
    if (!hasPain && !isShoulderStiff) {
      this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    }
    // The mirror case, where outward rotation is the sole reason. A test result of RIGHT gives
    // RIGHT, but shoulder_active_flexion 2 counts as a restricted arm raise and keeps UNI. The two
    // blocks cannot both apply to an included exercise: the first needs a shoulder that is not
    // stiff, the second a spine that is not.
    if (!hasPain && !isSpineStiff && !isArmRaiseRestricted(survey)) {
      this.laterality = namedSide(survey, 'shoulder_external_rotation_test') ?? this.laterality;
    }
    // A restricted arm raise influences the side above but is no reason to include the exercise by
    // itself.
    return hasPain || isSpineStiff || isShoulderStiff;
  }
}

export const TeresMajorTriggerStandardProgression = progression(
  'Teres Major Trigger Standard',
  TRIGGER,
  [SHOULDER_BACK],
  [TeresMajorTriggerStandard],
);

export class TricepTriggerStandard extends exercise('tricep_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Here a restricted arm raise is a reason of its own, unlike in TeresMajorTriggerStandard.
    // Neither reason names a side, so both arms are planned.
    return isArmRaiseRestricted(survey) || hasAny(survey.answer('arm_problems'), ArmProblemsAnswer.BACK);
  }
}

export const TricepTriggerStandardProgression = progression(
  'Tricep Trigger Standard',
  TRIGGER,
  [UPPER_ARM_BACK],
  [TricepTriggerStandard],
);

export class WristExtensorTriggerStandard extends exercise('wrist_extensor_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const WristExtensorTriggerStandardProgression = progression(
  'Wrist Extensor Trigger Standard',
  TRIGGER,
  [FOREARM],
  [WristExtensorTriggerStandard],
);

export class WristFlexorTriggerStandard extends exercise('wrist_flexor_trigger_standard', {
  laterality: UNI,
  duration: 60,
  plan: selfMassage(ExerciseIndex.trigger_upper_body, 'trigger_ball'),
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const WristFlexorTriggerStandardProgression = progression(
  'Wrist Flexor Trigger Standard',
  TRIGGER,
  [FOREARM],
  [WristFlexorTriggerStandard],
);
