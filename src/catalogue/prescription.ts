import type { Edition } from '../edition/Edition';
import type { Exercise, ExerciseClass } from '../model/Exercise';
import { ExerciseLaterality } from '../model/ExerciseLaterality';
import { ExerciseDifficulty, ExercisePriority } from '../model/PlanParameters';
import {
  type Answers,
  KneeToWallTestAnswer,
  LegInternalRotationProblemsAnswer,
  ShoulderExternalRotationTestAnswer,
  SingleLegSquatTestAnswer,
  SupineKneeToChestProblemsAnswer,
  type SurveyAnswers,
  ThoracicSpineRotationProblemsAnswer,
  TibialRotationTestAnswer,
} from '../survey/answers';

const { LEFT, RIGHT, UNI } = ExerciseLaterality;

// Reading answers. A question without an answer satisfies none of these.

export const isAtMost = (value: number | undefined, limit: number) => value !== undefined && value <= limit;

export const isAbove = (value: number | undefined, limit: number) => value !== undefined && value > limit;

/** Above the lower limit and at most the upper one, as the bands of a test lie side by side. */
export const isBetween = (value: number | undefined, lowerLimit: number, upperLimit: number) =>
  isAbove(value, lowerLimit) && isAtMost(value, upperLimit);

/** Whether the user chose at least one of the items: `hasAny(survey.answer('foot_problems'), FootProblemsAnswer.SOLE)`. */
export const hasAny = <Item>(chosen: readonly Item[] | undefined, ...items: Item[]) =>
  items.some(item => chosen?.includes(item));

type YesNoQuestion = {
  [Question in keyof Answers]: Answers[Question] extends boolean ? Question : never;
}[keyof Answers];

/** Whether at least one of the questions was answered yes. */
export const isAnyYes = (survey: SurveyAnswers, ...questions: YesNoQuestion[]) =>
  questions.some(question => survey.answer(question));

// Amounts.

/** The repetitions to prescribe after a test of `count` repetitions. */
export const calculateReps = (count = 2) => (count <= 6 ? count - 2 : count - 3);

/** The seconds to hold after a test of `seconds`. */
export const calculateHold = (seconds = 0) => Math.round(seconds * 0.7);

/** Whether a tested count lies in the band that the exercise serves: up to 2, up to 15, or more. */
export function difficultyFits({ planParameters }: Pick<Exercise, 'planParameters'>, count?: number) {
  if (count === undefined) return false;
  const band = count <= 2 ? ExerciseDifficulty.LOW : count <= 15 ? ExerciseDifficulty.MEDIUM : ExerciseDifficulty.HIGH;
  return planParameters?.difficulty === band;
}

// Sides.

/** The side that needs the exercise; both in turn where both do or neither does. */
export const sideWhere = (isLeft: boolean, isRight: boolean) => (isLeft === isRight ? UNI : isLeft ? LEFT : RIGHT);

/**
 * The side whose test result lies in the band of the exercise: up to `limit` (LOW), above it and up to `upperLimit`
 * (MEDIUM), or above `limit` (HIGH).
 */
export function getPrioritizedLaterality(
  { planParameters }: Pick<Exercise, 'planParameters'>,
  left: number,
  right: number,
  limit: number,
  upperLimit = limit,
) {
  const isInBand = (result: number) => {
    switch (planParameters?.difficulty) {
      case ExerciseDifficulty.LOW:
        return result <= limit;
      case ExerciseDifficulty.MEDIUM:
        return result > limit && result <= upperLimit;
      case ExerciseDifficulty.HIGH:
        return result > limit;
      default:
        return false;
    }
  };
  return sideWhere(isInBand(left), isInBand(right));
}

const testsOfSides = {
  knee_to_wall_test: KneeToWallTestAnswer,
  leg_internal_rotation_problems: LegInternalRotationProblemsAnswer,
  shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer,
  single_leg_squat_test: SingleLegSquatTestAnswer,
  supine_knee_to_chest_problems: SupineKneeToChestProblemsAnswer,
  thoracic_spine_rotation_problems: ThoracicSpineRotationProblemsAnswer,
  tibial_rotation: TibialRotationTestAnswer,
};

/** The one side that a test names: `this.laterality = namedSide(survey, 'tibial_rotation') ?? this.laterality`. */
export function namedSide(survey: SurveyAnswers, test: keyof typeof testsOfSides) {
  const answer = survey.answer(test);
  if (answer === testsOfSides[test].LEFT) return LEFT;
  if (answer === testsOfSides[test].RIGHT) return RIGHT;
  return undefined;
}

// Priorities.

/**
 * The class of an exercise that comes first in the plans of users who need it. For all others it is optional in the
 * tennis edition and left out in the martial-arts edition.
 */
export function whereNeeded(Base: ExerciseClass, isNeeded: (survey: SurveyAnswers) => boolean): ExerciseClass {
  return class extends Base {
    override shouldBeIncluded(survey: SurveyAnswers) {
      if (!isNeeded(survey)) this.adjustPlan({ priority: ExercisePriority.OPTIONAL_1 });
      return true;
    }

    override shouldBeExcluded(survey: SurveyAnswers, { isFlavorVarno }: Edition) {
      return isFlavorVarno && !isNeeded(survey);
    }
  };
}

/** The class of an exercise that every plan of the tennis edition may take, and none of the martial-arts edition. */
export function tennisOnly(Base: ExerciseClass): ExerciseClass {
  return class extends Base {
    override shouldBeIncluded() {
      return true;
    }

    override shouldBeExcluded(_survey: SurveyAnswers, { isFlavorVarno }: Edition) {
      return isFlavorVarno;
    }
  };
}
