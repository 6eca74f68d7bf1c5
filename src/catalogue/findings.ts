import {
  HipProblemsAnswer,
  KneeProblemsAnswer,
  ShoulderExternalRotationTestAnswer,
  ShoulderProblemsAnswer,
  type SurveyAnswers,
} from '../survey/answers';
import { hasAny, isAbove, isAnyYes, isAtMost, namedSide, sideWhere } from './prescription';

// What the questionnaire says about a body, where exercises of several families treat it.

export function hasShoulderPain(survey: SurveyAnswers) {
  const { FRONT, TOP, BACK } = ShoulderProblemsAnswer;
  return hasAny(survey.answer('shoulder_problems'), FRONT, TOP, BACK);
}

/** Whether the arms stay more than two hands away from the wall when raised overhead. */
export const isArmRaiseRestricted = (survey: SurveyAnswers) => isAtMost(survey.answer('shoulder_active_flexion'), 2);

/** Whether a forearm turns outwards too little, on one side or on both. */
export function isExternalRotationRestricted(survey: SurveyAnswers) {
  const restricted = survey.answer('shoulder_external_rotation_test');
  return restricted !== undefined && restricted !== ShoulderExternalRotationTestAnswer.NO;
}

export function isInternalRotationRestricted(survey: SurveyAnswers) {
  return (
    isAtMost(survey.answer('shoulder_internal_rotation'), 2) ||
    isAtMost(survey.answer('shoulder_internal_rotation_right'), 2)
  );
}

/** The one shoulder whose hand gets no higher up the back than the belt, else both in turn. */
export function getShoulderStiffInwards(survey: SurveyAnswers) {
  const left = survey.answer('shoulder_internal_rotation');
  const right = survey.answer('shoulder_internal_rotation_right');
  return sideWhere(isAtMost(left, 2) && isAbove(right, 2), isAtMost(right, 2) && isAbove(left, 2));
}

/** The one shoulder that turns outwards too little. None is named where both arms are restricted when raised. */
export const getShoulderStiffOutwards = (survey: SurveyAnswers) =>
  isAbove(survey.answer('shoulder_active_flexion'), 2)
    ? namedSide(survey, 'shoulder_external_rotation_test')
    : undefined;

/** Whether a hip restricts both the knee on its way to the chest and the leg that turns outwards. */
export const isHipTight = (survey: SurveyAnswers) =>
  isAnyYes(survey, 'supine_knee_to_chest_test') &&
  (isAtMost(survey.answer('leg_external_rotation'), 2) || isAtMost(survey.answer('leg_external_rotation_right'), 2));

/** Whether the knees leave the line of the feet in a squat. The answer yes means that they stay in it; none counts as no. */
export const doKneesDriftInwards = (survey: SurveyAnswers) => !survey.answer('squats_knees_collapse');

/** The thighs whose heel doesn't reach the buttocks. */
export const getTightThighs = (survey: SurveyAnswers) => ({
  left: !survey.answer('quadrizeps_stretch'),
  right: !survey.answer('quadrizeps_stretch_right'),
});

export function hasPainAtThighEnds(survey: SurveyAnswers) {
  return (
    hasAny(survey.answer('knee_problems'), KneeProblemsAnswer.FRONT) ||
    hasAny(survey.answer('hip_problems'), HipProblemsAnswer.BACK)
  );
}
