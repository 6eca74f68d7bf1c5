import type { Edition } from '../edition/Edition';
import type { Exercise } from '../model/Exercise';
import type { PlanSlot } from '../model/PlanSlot';
import type { SurveyAnswers } from '../survey/answers';
import { DealtWeek } from './DealtWeek';
import { getTimeFrame } from './getTimeFrame';
import type { TrainingPlanExercisesProvider } from './TrainingPlanExercisesProvider';

export interface DayRequest {
  readonly survey: SurveyAnswers;
  readonly edition: Edition;
  readonly slot: Required<PlanSlot>;
  readonly provider: Pick<typeof TrainingPlanExercisesProvider, 'getBasicExercises' | 'getAdvancedExercises'>;
}

/**
 * The exercises of one training day, in their order. All that the user needs is dealt out among two or four days, the
 * most important first; the day gets the share of its place among them.
 */
export function planDay(request: DayRequest): Exercise[] {
  const { budget, dealtDays } = getTimeFrame(request.survey);
  const { day } = request.slot;
  const place = (day - 1) % dealtDays;
  const heavyLifts = Array.from({ length: dealtDays }, (_, index) =>
    getHeavyLifts(request, index === place ? day : index + 1),
  );

  let week = new DealtWeek(heavyLifts, budget);
  const candidates = getCandidates(request);
  const hasTimeLeft = week.deal(candidates);
  if (hasTimeLeft && dealtDays === 2) {
    week = new DealtWeek(heavyLifts, budget);
    week.deal(candidates.map(withExtraSet));
  } else if (hasTimeLeft) {
    week.deal(getCandidates(request).map(withExtraSet));
  }
  return [...week.getExercises(place)].sort((one, other) => one.planIndex - other.planIndex);
}

function getHeavyLifts({ survey, edition, slot, provider }: DayRequest, day: number) {
  if (!survey.isAdvanced) return [];
  return provider
    .getAdvancedExercises()
    .filter(lift => lift.shouldBeIncluded(survey, { ...slot, day }) && !lift.shouldBeExcluded(survey, edition))
    .map(lift => lift.getAlternativeExercise(slot.submissionCount));
}

/** What the user's answers ask for on this day, the most important first. */
function getCandidates({ survey, edition, slot, provider }: DayRequest) {
  const candidates = provider
    .getBasicExercises()
    .filter(
      exercise =>
        exercise.shouldBeIncluded(survey, slot) && !exercise.shouldBeExcluded(survey, edition) && exercise.planSets,
    );
  if (survey.answer('season')) candidates.forEach(easeForSeason);
  return candidates.sort((one, other) => one.planPriority - other.planPriority);
}

/** Who is in season needs the strength for the competitions. */
function easeForSeason(exercise: Exercise) {
  if (exercise.repetitions !== undefined) exercise.repetitions = Math.ceil(exercise.repetitions * 0.6);
  exercise.rpe = 6;
}

function withExtraSet(exercise: Exercise) {
  const { planSets = 0 } = exercise;
  if (planSets <= 3) exercise.adjustPlan({ sets: planSets + 1 });
  return exercise;
}
