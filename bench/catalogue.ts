/**
 * What the catalogue costs: loading it, listing the progressions, and asking 5,000 exercises for their plan rules,
 * as a four-week plan does. The last is held against the same fields in plain objects: the ratio is what counts.
 * Run with `node bench/run.mjs catalogue`.
 */
import { SurveyType } from '../src/survey/answers';
import { surveyWith } from '../src/survey/surveyWith';
import { measure, report } from './measure';
import { toPlainMaker } from './toPlainMaker';

/**
 * Drops the modules under /src/ from require's cache, so that the registry and what it requires
 * are evaluated afresh. Without this, the second and later rounds would time a mere look into the
 * cache.
 */
function load(): typeof import('../src/catalogue/registry') {
  for (const file of Object.keys(require.cache)) if (file.includes('/src/')) delete require.cache[file];
  return require('../src/catalogue/registry');
}

const { getProgressions } = load();
const loading = measure(load, 5);

/**
 * Exercises without plan parameters are left out. Taking the constructor lets the loop below make
 * a new exercise on each turn, as a plan does, instead of asking finished ones again.
 */
const classes = getProgressions()
  .flatMap(progression => progression.exercises)
  .filter(exercise => exercise.planParameters)
  .map(exercise => exercise.constructor as new (prescription: { rpe: number }) => typeof exercise);
const survey = surveyWith({ squats: 10, pushups: 10, rowing: 10, squats_deep: true, bodyweight: 70 }, SurveyType.BASIC);
const edition = { isFlavorVarno: true, isFlavorQuellin: false };
const slot = { day: 1, trainingDays: 4, week: 1, submissionCount: 1 };
const count = 5000;

/**
 * Both loops add to this count, so their answers are used, and the last line can tell whether any
 * exercise passed the rules at all.
 */
let kept = 0;
const asking = measure(() => {
  for (let index = 0; index < count; index++) {
    // Goes round the classes: with 300 of them, index 301 takes the second. With none, the
    // remainder is NaN, Each is undefined and nothing is made.
    const Each = classes[index % classes.length];
    const exercise = Each && new Each({ rpe: 8 });
    if (exercise?.shouldBeIncluded(survey, slot) && !exercise.shouldBeExcluded(survey, edition)) kept += 1;
  }
});

/**
 * The makers are built before the clock starts, so the plain side pays only for copying the values
 * and asking the rules.
 */
const plainMakers = classes.map(Each => toPlainMaker(new Each({ rpe: 8 })));
const plain = measure(() => {
  for (let index = 0; index < count; index++) {
    const exercise = plainMakers[index % classes.length]?.();
    if (exercise?.shouldBeIncluded(survey, slot) && !exercise.shouldBeExcluded(survey, edition)) kept += 1;
  }
});

const listing = measure(() => void getProgressions());
const opening = measure(() => void getProgressions().map(progression => progression.exercises));

report('load the catalogue', loading);
report('list the progressions', listing);
report('list them and make every exercise', opening);
report('make 5,000 exercises and ask their rules', asking);
report('the same with plain objects', plain);
console.log(
  `ratio ${(asking / plain).toFixed(2)} (aim: at most 2), ${kept > 0 ? 'exercises were kept' : 'nothing was kept'}`,
);
