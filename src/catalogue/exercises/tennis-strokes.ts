/*
 * Builds the tennis stroke entries of the exercise catalogue while the module loads. Each stroke
 * comes from exercise with a string id and is then handed to a progression together with a title,
 * the SKILL_TENNIS type and a list of body regions. Strokes taught in several steps go through
 * ladder in the order listed, while a stroke that stands alone is passed as a plain one-element
 * array. Statements run from top to bottom, so the region lists and exercises have to stand above
 * the progressions that read them.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { footworkMuscles } from '../muscles';
import { tennisOnly } from '../prescription';
import { progression } from '../progression';

const { SKILL_TENNIS } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  CHEST,
  FOOT_SOLE,
  FOREARM,
  GLUTES_BACK,
  GLUTES_OUTER,
  LOWER_BACK,
  LOWER_LEG_SHIN,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
  THIGH_INNER,
  THIGH_OUTER,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Used by the forehand progressions for closed footwork, defense, defense to offense and open
 * ball. An edit here changes all four at once. The running forehand does not use it and takes
 * runningMuscles instead.
 */
const forehandMuscles = [THIGH_FRONT, FOREARM, SHOULDER_FRONT, CHEST, UPPER_BACK, UPPER_ARM_FRONT, GLUTES_BACK];
/**
 * Names all 19 regions destructured from BodyRegion above, so the running strokes count as
 * whole-body work. A region added to the destructuring for another stroke does not join this list
 * by itself.
 */
const runningMuscles = [
  FOREARM,
  UPPER_ARM_FRONT,
  UPPER_ARM_BACK,
  UPPER_BACK,
  CHEST,
  LOWER_BACK,
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  THIGH_FRONT,
  GLUTES_OUTER,
  THIGH_INNER,
  THIGH_OUTER,
  LOWER_LEG_SHIN,
  THIGH_BACK,
  FOOT_SOLE,
  SHOULDER_FRONT,
  SHOULDER_BACK,
  SHOULDER_OUTER,
];

/**
 * The backhand entries, apart from the running one, take the imported footworkMuscles. Changing
 * their regions therefore means editing the shared muscles module, which other importers would
 * notice too.
 */
export const BackhandClosedBall = exercise('backhand_closed_ball');
export const BackhandClosedBallProgression = progression('Backhand Closed Ball', SKILL_TENNIS, footworkMuscles, [
  BackhandClosedBall,
]);

export const BackhandClosedBand = exercise('backhand_closed_band');
export const BackhandClosedBandProgression = progression('Backhand Closed Band', SKILL_TENNIS, footworkMuscles, [
  BackhandClosedBand,
]);

export const BackhandClosedPreparation = exercise('backhand_closed_preparation');
export const BackhandClosedCrossover = exercise('backhand_closed_crossover');
/**
 * Preparation comes before crossover because the array order is the order ladder receives. The
 * ball and band versions above are separate progressions and not steps of this one.
 */
export const BackhandClosedProgression = progression(
  'Backhand Closed',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([BackhandClosedPreparation, BackhandClosedCrossover]),
);

export const BackhandDefense = exercise('backhand_defense');
export const BackhandDefenseProgression = progression('Backhand Defense', SKILL_TENNIS, footworkMuscles, [
  BackhandDefense,
]);

/**
 * A separate progression with its own id, not a second step of BackhandDefense, so the two are not
 * linked through a ladder.
 */
export const BackhandDefense2 = exercise('backhand_defense_2');
export const BackhandDefense2Progression = progression('Backhand Defense 2', SKILL_TENNIS, footworkMuscles, [
  BackhandDefense2,
]);

export const BackhandLateralCrossover = exercise('backhand_lateral_crossover');
export const BackhandLateralCrossoverProgression = progression(
  'Backhand Lateral Crossover',
  SKILL_TENNIS,
  footworkMuscles,
  [BackhandLateralCrossover],
);

export const BackhandOpenBall = exercise('backhand_open_ball');
export const BackhandOpenBallProgression = progression('Backhand Open Ball', SKILL_TENNIS, footworkMuscles, [
  BackhandOpenBall,
]);

export const BackhandtoinsideStandard = exercise('backhand_to_inside_standard');

/**
 * Written as a class because it extends what tennisOnly returns for the wrapped exercise. It is
 * the one stroke here that sets its own duration and plan: 40 for the duration, 3 sets and the
 * OPTIONAL_2 priority.
 */
export class BackhandtoinsideFast extends tennisOnly(
  exercise('backhand_to_inside_fast', {
    duration: 40,
    plan: { index: ExerciseIndex.lobelle_optional, priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const BackhandtoinsidePartner = exercise('backhand_to_inside_partner');
export const BackhandtoinsidePartnerFast = exercise('backhand_to_inside_partner_fast');
/**
 * Mixes constants and a class in one ladder, which works because exercise also returns a class.
 * The class declaration must stay above this statement, since a class cannot be read before its
 * declaration has run.
 */
export const BackhandtoinsideProgression = progression(
  'Backhand to inside',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([BackhandtoinsideStandard, BackhandtoinsideFast, BackhandtoinsidePartner, BackhandtoinsidePartnerFast]),
);

export const ForehandClosedBall = exercise('forehand_closed_ball');
/**
 * Lists the forearm alone, as does the band version below, so edits to forehandMuscles do not
 * reach these two.
 */
export const ForehandClosedBallProgression = progression(
  'Forehand Closed Ball',
  SKILL_TENNIS,
  [FOREARM],
  [ForehandClosedBall],
);

export const ForehandClosedBand = exercise('forehand_closed_band');
export const ForehandClosedBandProgression = progression(
  'Forehand Closed Band',
  SKILL_TENNIS,
  [FOREARM],
  [ForehandClosedBand],
);

export const ForehandClosedPreparation = exercise('forehand_closed_preparation');
export const ForehandClosedCrossover = exercise('forehand_closed_crossover');
export const ForehandClosedProgression = progression(
  'Forehand Closed',
  SKILL_TENNIS,
  forehandMuscles,
  ladder([ForehandClosedPreparation, ForehandClosedCrossover]),
);

export const ForehandDefense = exercise('forehand_defense');
export const ForehandDefenseProgression = progression('Forehand Defense', SKILL_TENNIS, forehandMuscles, [
  ForehandDefense,
]);

export const ForehandDefenseOffense = exercise('forehand_defense_offense');
export const ForehandDefenseOffenseProgression = progression(
  'Forehand Defense Offense',
  SKILL_TENNIS,
  forehandMuscles,
  [ForehandDefenseOffense],
);

export const ForehandOpenBall = exercise('forehand_open_ball');
export const ForehandOpenBallProgression = progression('Forehand Open Ball', SKILL_TENNIS, forehandMuscles, [
  ForehandOpenBall,
]);

/**
 * The id does not follow the constant name: Prep maps to footwork_3, IsolatedSwing to footwork_4
 * and Standard to crossover. Look strokes up by the id string, and leave it alone when renaming a
 * constant.
 */
export const RunningBackhandPrep = exercise('running_backhand_footwork_3');
export const RunningBackhandIsolatedSwing = exercise('running_backhand_footwork_4');
export const RunningBackhandStandard = exercise('running_backhand_crossover');
export const RunningBackhandProgression = progression(
  'Running Backhand',
  SKILL_TENNIS,
  runningMuscles,
  ladder([RunningBackhandPrep, RunningBackhandIsolatedSwing, RunningBackhandStandard]),
);

export const RunningForehandPrep = exercise('running_forehand_footwork_3');
export const RunningForehandIsolatedSwing = exercise('running_forehand_footwork_4');
export const RunningForehandStandard = exercise('running_forehand_crossover');
/**
 * Mirrors the running backhand: the same three steps in the same order and the same regions. A
 * change to one ladder usually needs its counterpart checked as well.
 */
export const RunningForehandProgression = progression(
  'Running Forehand',
  SKILL_TENNIS,
  runningMuscles,
  ladder([RunningForehandPrep, RunningForehandIsolatedSwing, RunningForehandStandard]),
);
