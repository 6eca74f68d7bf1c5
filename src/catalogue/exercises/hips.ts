/*
 * Defines the hip, adductor and outer-glute exercises and decides from mobility tests, pain and
 * age which of them a user gets and for which side. The rules read the survey through small
 * helpers at the bottom of the module, and many store the side in this.laterality while working
 * out inclusion. Some shouldBeExcluded methods then read that field, so inclusion has to be
 * evaluated first on the same instance. Progressions collect the classes; two of the ladders also
 * take withSide, as their entries can apply to different legs.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { HipProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { doKneesDriftInwards, isHipTight } from '../findings';
import { ladder, withSide } from '../ladder';
import { hasAny, isAbove, isAnyYes, isAtMost, isBetween, namedSide, sideWhere } from '../prescription';
import { progression } from '../progression';
import { BodyRotationBand } from './core-sides';

const { LEFT, RIGHT, UNI } = ExerciseLaterality;
const { SKILL, STRENGTH, STRETCH, STRETCH_AND_STRENGTH } = ExerciseType;
const {
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  GLUTES_OUTER,
  LOWER_BACK,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
  THIGH_INNER,
  THIGH_OUTER,
} = BodyRegion;

export const AdductorRing = exercise('adductor_ring');
export const AdductorRingProgression = progression('Adductor Ring', STRENGTH, [THIGH_INNER], [AdductorRing]);

export const BackSwingsBallistic = exercise('back_swings_ballistic', { laterality: UNI });
export const BackSwingsBallisticProgression = progression(
  'Back Swings Ballistic',
  STRETCH,
  [GLUTES_BACK, THIGH_BACK],
  [BackSwingsBallistic],
);

export const CopenhagenLiftStandard = exercise('copenhagen_lift_standard', { laterality: UNI });
export const CopenhagenLiftStandardProgression = progression(
  'Copenhagen Lift Standard',
  STRENGTH,
  [SHOULDER_OUTER, THIGH_INNER],
  [CopenhagenLiftStandard],
);

export const CopenhagenPlankBendLegs = exercise('copenhagen_plank_bend_legs', { laterality: UNI });
export const CopenhagenPlankFloor = exercise('copenhagen_plank_floor', { laterality: UNI });

/**
 * The only rung of the Copenhagen plank ladder with a survey rule: it is picked for pain on the
 * inner side of the hip.
 */
export class CopenhagenPlankStandard extends exercise('copenhagen_plank_standard', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return hasAny(survey.answer('hip_problems'), HipProblemsAnswer.INNER);
  }
}

export const CopenhagenPlankProgression = progression(
  'Copenhagen Plank',
  STRENGTH,
  [THIGH_INNER],
  ladder([CopenhagenPlankBendLegs, CopenhagenPlankFloor, CopenhagenPlankStandard]),
);

/**
 * Stretch for legs that turn outwards very little. The side follows the stiff leg, and the stretch
 * is dropped when that hip is the one that blocks the knee.
 */
export class GlutStretchEasy extends exercise('glut_stretch_easy', {
  laterality: UNI,
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getLegTurns(survey);
    const isLeftStiff = isAtMost(left, 1);
    const isRightStiff = isAtMost(right, 1);
    // Stored even when neither leg is stiff, because shouldBeExcluded reads it. With turns of 1 on
    // the left and 3 on the right, only the left counts and the side becomes LEFT.
    this.laterality = sideWhere(isLeftStiff, isRightStiff);
    return isLeftStiff || isRightStiff;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    // Relies on the side set above. If this ran first it would see the initial UNI, and one
    // blocked hip would then rule out a stretch meant for the other leg.
    return isHipBlocked(survey, this.laterality);
  }
}

/**
 * Next step up, for legs that turn somewhat further. With 2 on the left and 4 on the right, the
 * left leg is in range, the right is beyond it, and the side is LEFT.
 */
export class GlutStretchStandard extends exercise('glut_stretch_standard', {
  laterality: UNI,
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getLegTurns(survey);
    const isLeftStiff = isBetween(left, 1, 3);
    const isRightStiff = isBetween(right, 1, 3);
    this.laterality = sideWhere(isLeftStiff, isRightStiff);
    return isLeftStiff || isRightStiff;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isHipBlocked(survey, this.laterality);
  }
}

export class GlutStretchActive extends exercise('glut_stretch_active', {
  laterality: UNI,
  takesSide: true,
  repetitions: 10,
  plan: { priority: ExercisePriority.PERFORMANCE_2, sets: 2 },
}) {
  /**
   * Not chosen from the survey; the active version takes part only as the last rung of the ladder.
   */
  override shouldBeIncluded() {
    return false;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isHipBlocked(survey, this.laterality);
  }
}

/**
 * Passes withSide because the easy and the standard stretch may both be wanted, each for its own
 * leg: turns of 1 and 3 give the easy one on the left and the standard one on the right.
 */
export const GlutStretchProgression = progression(
  'Glut Stretch',
  STRETCH,
  [GLUTES_OUTER, THIGH_BACK],
  ladder([GlutStretchEasy, GlutStretchStandard, GlutStretchActive], withSide),
);

export const HipAirplaneExternalHold = exercise('hip_airplane_external_hold', { laterality: UNI });
export const HipAirplaneExternalHoldProgression = progression(
  'Hip Airplane External Hold',
  STRENGTH,
  [THIGH_FRONT, GLUTES_OUTER, LOWER_BACK, THIGH_BACK],
  [HipAirplaneExternalHold],
);

export class HipAirplaneInternalHold extends exercise('hip_airplane_internal_hold', {
  laterality: UNI,
  repetitions: 5,
  plan: { index: ExerciseIndex.hip_airplane_support, priority: ExercisePriority.HIGH, sets: 2 },
}) {
  /**
   * A pelvis that turns in the squat concerns both sides, so the side is then left as it was.
   * Otherwise the leg named in the rotation test is used, and a missing name keeps the current
   * side. The rotation finding counts only with an age above 60: at 61 it leads to this exercise,
   * at 30 it does not.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const doesPelvisTurn = isAnyYes(survey, 'squats_rotation');
    if (!doesPelvisTurn) this.laterality = namedSide(survey, 'leg_internal_rotation_problems') ?? this.laterality;
    return doesPelvisTurn || (isAnyYes(survey, 'leg_internal_rotation_test') && isAbove(survey.answer('age_test'), 60));
  }
}

export const HipAirplaneInternalHoldProgression = progression(
  'Hip Airplane Internal Hold',
  STRETCH,
  [THIGH_FRONT, LOWER_BACK, THIGH_BACK],
  [HipAirplaneInternalHold],
);

export class HipAirplaneSupport extends exercise('hip_airplane_support', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  /**
   * Same choice of side as the internal hold, but without the age limit, so a rotation finding is
   * enough at 30 as well.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const doesPelvisTurn = isAnyYes(survey, 'squats_rotation');
    if (!doesPelvisTurn) this.laterality = namedSide(survey, 'leg_internal_rotation_problems') ?? this.laterality;
    return doesPelvisTurn || isAnyYes(survey, 'leg_internal_rotation_test');
  }
}

export const HipAirplaneStandard = exercise('hip_airplane_standard', { laterality: UNI });
export const HipAirplaneProgression = progression(
  'Hip Airplane',
  STRETCH_AND_STRENGTH,
  [THIGH_FRONT, THIGH_BACK, LOWER_BACK],
  ladder([HipAirplaneSupport, HipAirplaneStandard]),
);

export class HipDistractionExtEasy extends exercise('hip_distraction_ext_easy', {
  laterality: UNI,
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  /**
   * Narrows the side only for a blocked knee without pain in front of the hip. Such pain keeps UNI
   * even if a single knee was named. Inclusion is left to isHipTight, which does not depend on the
   * side chosen here.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    if (isAnyYes(survey, 'supine_knee_to_chest_test') && !hasPainInFrontOfHip(survey)) {
      this.laterality = namedSide(survey, 'supine_knee_to_chest_problems') ?? UNI;
    }
    return isHipTight(survey);
  }
}

export class HipDistractionExtSeated extends exercise('hip_distraction_ext_seated', {
  laterality: UNI,
  takesSide: true,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  /**
   * Needs a blocked knee and at least one leg that turns far enough. With 3 on both legs and the
   * left knee blocked, it is included for the LEFT side.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getLegTurns(survey);
    const isKneeBlocked = isAnyYes(survey, 'supine_knee_to_chest_test');
    if (isKneeBlocked) this.laterality = namedSide(survey, 'supine_knee_to_chest_problems') ?? this.laterality;
    return isKneeBlocked && (isBetween(left, 2, 3) || isBetween(right, 2, 3));
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    const { left, right } = getLegTurns(survey);
    // One stiff leg is enough to drop the seated version. With turns of 1 and 3, the right leg
    // satisfies the inclusion rule, but the left is at most 2, so the exercise is excluded and the
    // easy version remains.
    return isAtMost(left, 2) || isAtMost(right, 2);
  }
}

export const HipDistractionProgression = progression(
  'Hip Distraction',
  STRETCH,
  [GLUTES_OUTER],
  ladder([HipDistractionExtEasy, HipDistractionExtSeated], withSide),
);

export class HipDistractionLateral extends exercise('hip_distraction_lateral', {
  laterality: UNI,
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  /**
   * Brings three reasons together: pain in front of the hip, a blocked knee and a blocked inward
   * turn. Pain counts at any age, the other two only up to 59. At 70 a blocked knee alone is not
   * enough, but with pain the exercise is included.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const hasPain = hasPainInFrontOfHip(survey);
    const isUnderSixty = isAtMost(survey.answer('age_test'), 59);
    const isKneeBlocked = isUnderSixty && isAnyYes(survey, 'supine_knee_to_chest_test');
    const isTurnBlocked = isUnderSixty && isAnyYes(survey, 'leg_internal_rotation_test');
    // With pain the side is not touched, so both hips are treated whatever the tests named.
    if (!hasPain) {
      // A reason that does not apply leaves false in the list, which matches neither side in the
      // lookups below.
      const blockedHips = [
        isKneeBlocked && namedSide(survey, 'supine_knee_to_chest_problems'),
        isTurnBlocked && namedSide(survey, 'leg_internal_rotation_problems'),
      ];
      // A left knee and a right rotation finding give LEFT and RIGHT, so both flags are true and
      // the result is UNI. When both knees are blocked neither single side is in the list, and the
      // test expects UNI there too.
      this.laterality = sideWhere(blockedHips.includes(LEFT), blockedHips.includes(RIGHT));
    }
    return hasPain || isKneeBlocked || isTurnBlocked;
  }
}

export const HipDistractionLateralProgression = progression(
  'Hip Distraction Lateral',
  STRETCH,
  [GLUTES_OUTER],
  [HipDistractionLateral],
);

export class LegLiftLateral extends exercise('leg_lift_lateral', {
  laterality: UNI,
  duration: 40,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  /**
   * Picked for lower back problems, although the exercise itself loads the outer hip and the
   * shoulder.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems');
  }
}

export const LegLiftLateralProgression = progression(
  'Leg Lift Lateral',
  STRENGTH,
  [THIGH_OUTER, GLUTES_OUTER, SHOULDER_OUTER],
  [LegLiftLateral],
);

export const SideHipRaiseBendLegEasy = exercise('side_hip_raise_bend_leg_easy', { laterality: UNI });
export const SideHipRaiseBendLeg = exercise('side_hip_raise_bend_leg', { laterality: UNI });

export class SideHipRaiseStandard extends exercise('side_hip_raise_standard', {
  laterality: UNI,
  repetitions: 10,
  // A function and not a plain array, so BodyRotationBand is read when the substitutes are asked
  // for and not while this module loads. That keeps the class usable if the two modules ever
  // import each other.
  substitutes: () => [BodyRotationBand],
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  /**
   * Included whatever the answers are, which is why the test expects this exercise in every row.
   */
  override shouldBeIncluded() {
    return true;
  }
}

export const SideHipRaiseBendLegWeight = exercise('side_hip_raise_bend_leg_weight', { laterality: UNI });
export const SideHipRaiseOneLeg = exercise('side_hip_raise_one_leg');
export const SideHipRaiseProgression = progression(
  'Side Hip Raise',
  STRENGTH,
  [GLUTES_OUTER, ABDOMINALS_SIDE],
  ladder([
    SideHipRaiseBendLegEasy,
    SideHipRaiseBendLeg,
    SideHipRaiseStandard,
    SideHipRaiseBendLegWeight,
    SideHipRaiseOneLeg,
  ]),
);

export const SideSwingsBallistic = exercise('side_swings_ballistic', { laterality: UNI });
export const SideSwingsBallisticProgression = progression(
  'Side Swings Ballistic',
  STRETCH_AND_STRENGTH,
  [THIGH_INNER, THIGH_OUTER, GLUTES_OUTER],
  [SideSwingsBallistic],
);

export const StandingScaleSupport = exercise('standing_scale_support', { laterality: UNI });
export const StandingScaleStandard = exercise('standing_scale_standard', { laterality: UNI });
export const StandingScaleProgression = progression(
  'Standing Scale',
  SKILL,
  [LOWER_BACK, THIGH_FRONT, THIGH_BACK],
  ladder([StandingScaleSupport, StandingScaleStandard]),
);

/**
 * Sets no laterality of its own; the test expects BI, since both legs work at once.
 */
export class WallSitLateralStandard extends exercise('wall_sit_lateral_standard', {
  duration: 40,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Both conditions must hold: the drift of the knees alone does not select the exercise for a
    // user outside the basic level.
    return survey.isBasic && doKneesDriftInwards(survey);
  }
}

export const WallSitLateralStandardProgression = progression(
  'Wall Sit Lateral Standard',
  STRENGTH,
  [GLUTES_OUTER],
  [WallSitLateralStandard],
);

/** How far each leg turns outwards, on a scale to 5. */
const getLegTurns = (survey: SurveyAnswers) => ({
  left: survey.answer('leg_external_rotation'),
  right: survey.answer('leg_external_rotation_right'),
});

const hasPainInFrontOfHip = (survey: SurveyAnswers) => hasAny(survey.answer('hip_problems'), HipProblemsAnswer.FRONT);

/** Whether the stretched side, or one of both, is the hip that keeps the knee from the chest. */
function isHipBlocked(survey: SurveyAnswers, stretched: ExerciseLaterality) {
  // Without a named side nothing is blocked. If the left hip is named, a stretch for LEFT or UNI
  // is blocked and one for RIGHT goes ahead. When both knees are reported, a stretch for a single
  // leg is still allowed, as the test with two blocked knees expects.
  const blocked = namedSide(survey, 'supine_knee_to_chest_problems');
  return blocked !== undefined && (stretched === UNI || stretched === blocked);
}
