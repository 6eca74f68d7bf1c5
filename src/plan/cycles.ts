import { KneeToWallTestAnswer, type SurveyType } from '../survey/answers';
import { countedAnswers } from '../survey/countedAnswers';
import type { StoredAnswer } from '../survey/SurveyRecord';
import type { SurveySubmission } from '../survey/SurveySubmission';
import { type DurationParts, getDuration } from './getDuration';

type CategoryId = 'body_mass_index' | 'strength' | 'strength_endurance' | 'agility' | 'problems';

/** A score and how much it differs from the cycle before. */
interface Scored {
  readonly score: number;
  readonly change: number;
}

export interface CycleCategory extends Scored {
  /** The key of its name. */
  readonly id: CategoryId;
  readonly icon: 'lunch-dining' | 'fitness-center' | 'pool' | 'accessibility-new' | 'bolt';
}

export interface CycleQuestion extends Scored {
  readonly id: string;
  readonly categoryId?: CategoryId;
  /** Tells with how many repetitions a maximal weight was tested. */
  readonly relationId?: string;
}

/** The time from one submission of the questionnaire to the next. */
export interface Cycle {
  /** Counted from the first. */
  readonly number: number;
  /** In milliseconds. */
  readonly startedAt: number;
  readonly isActive: boolean;
  /** Open for the active cycle. */
  readonly duration?: DurationParts;
  readonly difficulty: SurveyType;
  readonly categories: readonly CycleCategory[];
  readonly questions: readonly CycleQuestion[];
}

/** One for each submission, newest first as these are. */
export const toCycles = (submissions: readonly SurveySubmission[]): Cycle[] =>
  submissions.map((submission, index) => {
    const newer = submissions[index - 1];
    const scores = getScores(submission);
    const earlierScores = getScores(submissions[index + 1]);
    const questions = scoredQuestions.map(question => ({ ...question, ...compare(question, scores, earlierScores) }));
    return {
      number: submissions.length - index,
      startedAt: submission.submissionDate,
      isActive: index === 0,
      duration: newer && getDuration(newer.submissionDate, submission.submissionDate),
      difficulty: submission.submissionType,
      categories: categories.map(category => ({
        ...category,
        ...(category.id === 'body_mass_index'
          ? compareBodyMassIndex(scores, earlierScores)
          : sum(questions.filter(({ categoryId }) => categoryId === category.id))),
      })),
      questions,
    };
  });

type Scores = ReadonlyMap<string, number>;

const getScores = (submission?: SurveySubmission): Scores =>
  new Map(
    submission &&
      countedAnswers(submission).flatMap(answer => {
        const score = getScore(answer);
        return score === null ? [] : [[answer.id, score] as const];
      }),
  );

/** Nothing without an answer: a first one is no progress. */
function getScore({ id, value, score }: StoredAnswer) {
  if (value === null) return null;
  // Among the problems, only here is yes the good answer.
  if (id === 'squats_knees_collapse') return Number(value === false);
  // The choices are numbered, but a stiff right ankle is no worse than a left one.
  if (id === 'knee_to_wall_test' && score) return score === KneeToWallTestAnswer.BOTH ? 2 : 1;
  return score;
}

function compare({ id, relationId = '' }: ScoredQuestion, scores: Scores, earlierScores: Scores): Scored {
  const score = scores.get(id);
  const earlierScore = earlierScores.get(id);
  const earlierRelation = earlierScores.get(relationId);
  const isComparable = earlierRelation === undefined || earlierRelation === scores.get(relationId);
  if (score === undefined) return { score: 0, change: 0 };
  return { score, change: earlierScore !== undefined && isComparable ? score - earlierScore : 0 };
}

const sum = (items: readonly Scored[]): Scored => ({
  score: items.reduce((total, { score }) => total + score, 0),
  change: items.reduce((total, { change }) => total + change, 0),
});

function compareBodyMassIndex(scores: Scores, earlierScores: Scores): Scored {
  const index = getBodyMassIndex(scores);
  const earlierIndex = getBodyMassIndex(earlierScores);
  return { score: round(index), change: earlierIndex === 0 ? 0 : round(index - earlierIndex) };
}

/** 0 if height or weight is missing, or the height was hardly given in centimetres. */
function getBodyMassIndex(scores: Scores) {
  const height = scores.get('height_test') ?? 0;
  return height < 100 || height > 250 ? 0 : (scores.get('bodyweight') ?? 0) / (height / 100) ** 2;
}

/** Halves away from zero, so that a loss and a gain of the same size look the same. */
const round = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) + 0;

const categories: readonly Omit<CycleCategory, keyof Scored>[] = [
  { id: 'body_mass_index', icon: 'lunch-dining' },
  { id: 'strength', icon: 'fitness-center' },
  { id: 'strength_endurance', icon: 'pool' },
  { id: 'agility', icon: 'accessibility-new' },
  { id: 'problems', icon: 'bolt' },
];

type ScoredQuestion = Omit<CycleQuestion, keyof Scored>;

const inCategory = (categoryId: CategoryId | undefined, ids: readonly string[]): ScoredQuestion[] =>
  ids.map(id => ({ id, categoryId }));

const maximalWeight = (id: string, relationId = `${id}_reps`): ScoredQuestion => ({
  id,
  categoryId: 'strength',
  relationId,
});

const scoredQuestions: readonly ScoredQuestion[] = [
  ...inCategory(undefined, [
    'training_days_basic',
    'training_days_advanced',
    'training_duration_basic',
    'training_duration_advanced',
  ]),
  ...inCategory('body_mass_index', ['bodyweight', 'height_test']),
  ...inCategory(undefined, [
    'benchpress_max_weight_reps',
    'calf_raises_max_weight_reps',
    'deadlift_max_weight_reps',
    'glut_bridge_max_weight_reps',
    'leg_curls_max_weight_reps',
    'rowing_max_weight_reps',
    'squats_max_weight_reps',
  ]),
  maximalWeight('benchpress_max_weight'),
  maximalWeight('deadlift_max_weight'),
  maximalWeight('rowing_max_weight'),
  maximalWeight('squats_max_weight'),
  maximalWeight('calf_raises_max_weight'),
  maximalWeight('calf_raises_max_weight_right', 'calf_raises_max_weight_reps'),
  maximalWeight('glut_bridge_max_weight'),
  maximalWeight('leg_curls_max_weight'),
  ...inCategory('agility', [
    'frontsplit',
    'hamstring_mobility',
    'leg_external_rotation',
    'leg_external_rotation_right',
    'quadrizeps_stretch',
    'quadrizeps_stretch_right',
    'shoulder_active_flexion',
    'shoulder_internal_rotation',
    'shoulder_internal_rotation_right',
    'shoulder_passive_extension',
    'yoko_geri_height',
    'yoko_geri_height_right',
  ]),
  ...inCategory('strength_endurance', [
    'calf_raises',
    'calf_raises_right',
    'crunches_side',
    'crunches_side_right',
    'frontsplit_hold',
    'frontsplit_hold_right',
    'l_sit_hold',
    'hollow_body',
    'l_sit_reps',
    'leg_curls',
    'plank_side',
    'plank_side_right',
    'pushups',
    'rowing',
    'sidesplit_hold',
    'single_leg_balance',
    'single_leg_balance_right',
    'squats',
  ]),
  ...inCategory('problems', [
    'arm_pain',
    'foot_pain',
    'hip_pain',
    'knee_pain',
    'knee_to_wall_test',
    'lower_back_problems',
    'shoulder_pain',
    'squats_knees_collapse',
    'squats_rotation',
    'supine_knee_to_chest_test',
    'thoracic_spine_rotation',
    'leg_internal_rotation_test',
  ]),
];
