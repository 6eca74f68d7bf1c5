import type { Exercise } from '../model/Exercise';
import type { PlanSlot } from '../model/PlanSlot';
import type { SurveyAnswers, TestedRepetitions } from '../survey/answers';

/** The share of the one-repetition maximum, the sets and the repetitions of a week. */
type Week = readonly [share: number, sets: number, repetitions: number];

/** A day of its own kind, the intensive day of a week, and its other days: four weeks each. */
type Cycle = readonly [alone: readonly Week[], intensive: readonly Week[], other: readonly Week[]];

const standard: Cycle = [
  [
    [0.7, 4, 10],
    [0.6, 6, 10],
    [0.8, 4, 5],
    [0.8, 4, 5],
  ],
  [
    [0.7, 4, 10],
    [0.7, 4, 10],
    [0.8, 4, 5],
    [0.8, 4, 5],
  ],
  [
    [0.6, 5, 10],
    [0.6, 5, 10],
    [0.65, 5, 10],
    [0.65, 5, 10],
  ],
];

const high: Cycle = [
  [
    [0.7, 6, 10],
    [0.8, 5, 5],
    [0.9, 6, 3],
    [0.9, 6, 3],
  ],
  [
    [0.9, 6, 3],
    [0.9, 6, 3],
    [0.9, 6, 3],
    [0.9, 6, 3],
  ],
  [
    [0.7, 4, 10],
    [0.85, 5, 5],
    [0.9, 6, 3],
    [0.8, 3, 3],
  ],
];

/** The prescription for a weight that the user lifted `repetitions` times. */
export function calculateRepsAndAdditionalWeight(
  survey: SurveyAnswers,
  repetitions: number,
  weight: number,
  highIntensityThreshold: number,
  week: number,
  dayType: number,
) {
  const maximum = (weight * 100) / (100 - (repetitions - 1) * 2.5);
  if (survey.answer('season')) return { extraWeight: Math.round(0.6 * maximum), finalSets: 3, finalReps: undefined };

  const bodyweight = survey.answer('bodyweight');
  const ratio = bodyweight ? maximum / bodyweight : 0;
  const cycle = ratio < highIntensityThreshold ? standard : high;
  const [share, finalSets, finalReps] = cycle[dayType - 1]?.[week - 1] ?? [0, 0, undefined];
  return { extraWeight: Math.round(share * maximum), finalSets, finalReps };
}

/** For each number of training days a week, the day with the heaviest load; 0 where there is none. */
type IntensiveDays = Readonly<Record<number, number>>;

function getDayType({ day, trainingDays }: PlanSlot, intensiveDays: IntensiveDays) {
  const intensiveDay = intensiveDays[trainingDays ?? 0];
  if (!day || intensiveDay === undefined) return 1;
  return day === intensiveDay ? 2 : 3;
}

/**
 * Sets the weight, sets and repetitions of a heavy exercise by the user's tested maximum.
 * Where a week isn't named in `intensiveDays`, all its days have one kind of load. Without a test nothing changes.
 */
export function prescribeLoad(
  exercise: Exercise,
  survey: SurveyAnswers,
  tested: { repetitions?: TestedRepetitions; weight?: number },
  slot: PlanSlot,
  intensiveDays: IntensiveDays,
) {
  const { repetitions, weight } = tested;
  const threshold = exercise.planParameters?.highIntensityThreshold;
  if (repetitions === undefined || weight === undefined || threshold === undefined || !slot.week) return;

  const dayType = getDayType(slot, intensiveDays);
  const load = calculateRepsAndAdditionalWeight(survey, repetitions, weight, threshold, slot.week, dayType);
  exercise.adjustPlan({ additionalWeight: load.extraWeight, sets: load.finalSets });
  exercise.repetitions = load.finalReps;
  if (survey.answer('season')) exercise.rpe = 6;
}
