/**
 * What the catalogue costs: loading it, listing the progressions, and asking 5,000 exercises for their plan rules,
 * as a four-week plan does. The last is held against the same fields in plain objects: the ratio is what counts.
 * Run with `node bench/catalogue.mjs`.
 */
import { SurveyType } from '../src/survey/answers';
import { surveyWith } from '../src/survey/surveyWith';

const now = () => performance.now();

function median(run: () => void, rounds = 15) {
  const times = Array.from({ length: rounds }, () => {
    const start = now();
    run();
    return now() - start;
  });
  return times.sort((a, b) => a - b)[Math.floor(rounds / 2)] ?? 0;
}

function load(): typeof import('../src/catalogue/registry') {
  for (const file of Object.keys(require.cache)) if (file.includes('/src/')) delete require.cache[file];
  return require('../src/catalogue/registry');
}

const { getProgressions } = load();
const loading = median(load, 5);

const classes = getProgressions()
  .flatMap(progression => progression.exercises)
  .filter(exercise => exercise.planParameters)
  .map(exercise => exercise.constructor as new (prescription: { rpe: number }) => typeof exercise);
const survey = surveyWith({ squats: 10, pushups: 10, rowing: 10, squats_deep: true, bodyweight: 70 }, SurveyType.BASIC);
const edition = { isFlavorVarno: true, isFlavorQuellin: false };
const slot = { day: 1, trainingDays: 4, week: 1, submissionCount: 1 };
const count = 5000;

let kept = 0;
const asking = median(() => {
  for (let index = 0; index < count; index++) {
    const Each = classes[index % classes.length];
    const exercise = Each && new Each({ rpe: 8 });
    if (exercise?.shouldBeIncluded(survey, slot) && !exercise.shouldBeExcluded(survey, edition)) kept += 1;
  }
});

/** The same rules on objects that no view can follow. */
const rules = classes.map(({ prototype }) => prototype);
const fields = classes.map(Each => {
  const { id, kind, laterality, duration, repetitions, planParameters } = new Each({ rpe: 8 });
  return { id, kind, laterality, duration, repetitions, planParameters, rpe: 8, difficulty: 0, rotation: 0 };
});
const plainPrototypes = rules.map(prototype => ({
  shouldBeIncluded: prototype.shouldBeIncluded,
  shouldBeExcluded: prototype.shouldBeExcluded,
  adjustPlan(this: { planParameters: object }, changes: object) {
    Object.assign(this.planParameters, changes);
  },
}));
const plain = median(() => {
  for (let index = 0; index < count; index++) {
    const which = index % classes.length;
    const values = fields[which];
    const object = Object.assign(Object.create(plainPrototypes[which] ?? null), values);
    object.planParameters = { ...values?.planParameters };
    if (object.shouldBeIncluded(survey, slot) && !object.shouldBeExcluded(survey, edition)) kept += 1;
  }
});

const listing = median(() => void getProgressions());
const opening = median(() => void getProgressions().map(progression => progression.exercises));

const report = (what: string, time: number) => console.log(`${what.padEnd(44)}${time.toFixed(2).padStart(8)} ms`);
report('load the catalogue', loading);
report('list the progressions', listing);
report('list them and make every exercise', opening);
report('make 5,000 exercises and ask their rules', asking);
report('the same with plain objects', plain);
console.log(
  `ratio ${(asking / plain).toFixed(2)} (aim: at most 2), ${kept > 0 ? 'exercises were kept' : 'nothing was kept'}`,
);
