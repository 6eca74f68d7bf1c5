import type { Exercise, ExerciseClass } from '../model/Exercise';
import type { PlanSlot } from '../model/PlanSlot';
import { type Answers, SurveyType } from '../survey/answers';
import { surveyWith } from '../survey/surveyWith';

interface Plan extends PlanSlot {
  type?: SurveyType;
  isFlavorVarno?: boolean;
}

const isExerciseClass = (value: unknown): value is ExerciseClass => typeof value === 'function' && 'kind' in value;

/** What a plan takes of a family (the exports of its file) for a user with these answers. */
export function plannedExercises(
  family: object,
  answers: Partial<Answers>,
  { type = SurveyType.BASIC, isFlavorVarno = true, ...slot }: Plan = {},
): Exercise[] {
  const survey = surveyWith(answers, type);
  const edition = { isFlavorVarno, isFlavorQuellin: !isFlavorVarno };
  return Object.values(family)
    .filter(isExerciseClass)
    .map(Planned => new Planned({ rpe: 8 }))
    .filter(exercise => exercise.planSets && exercise.shouldBeIncluded(survey, slot))
    .filter(exercise => !exercise.shouldBeExcluded(survey, edition));
}
