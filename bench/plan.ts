/**
 * What a four-week plan of four days costs, against the same exercises made as plain objects and asked for their rules:
 * the ratio is what counts. The real exercises take hardly more than 1 of it; the rest goes into dealing them out and
 * into the workouts and sets, which views follow. Run with `node bench/run.mjs plan`.
 */
import type { Exercise } from '../src/model/Exercise';
import { TrainingPlanExercisesProvider } from '../src/plan/TrainingPlanExercisesProvider';
import { TrainingPlanService } from '../src/plan/TrainingPlanService';
import { SurveyType, TrainingDaysAnswer } from '../src/survey/answers';
import { Survey } from '../src/survey/Survey';
import { answerAll } from '../src/testing/answerAll';
import { measure, report } from './measure';
import { toPlainMaker } from './toPlainMaker';

const rounds = 200;
const edition = { isFlavorVarno: true, isFlavorQuellin: false };
const slot = { day: 1, trainingDays: 4, week: 1, submissionCount: 1 };

/** Every list of candidates that the plan asks for. */
const lists: Exercise[][] = [];
const noteList = (list: Exercise[]) => {
  lists.push(list);
  return list;
};
const { getBasicExercises, getAdvancedExercises } = TrainingPlanExercisesProvider;
const noted = new TrainingPlanService({
  ...TrainingPlanExercisesProvider,
  getBasicExercises: () => noteList(getBasicExercises()),
  getAdvancedExercises: () => noteList(getAdvancedExercises()),
});

const surveys = [SurveyType.BASIC, SurveyType.ADVANCED].map(type => {
  const survey = new Survey();
  survey.setType(type);
  survey.question.training_days_basic.input.setValue({ id: TrainingDaysAnswer.FOUR });
  survey.question.training_days_advanced.input.setValue({ id: TrainingDaysAnswer.FOUR });
  answerAll(survey, edition);
  return survey.snapshot;
});
const service = new TrainingPlanService();
// First the plans alone: the rules run slower once they have seen objects of another kind.
const times = surveys.map(survey => measure(() => void service.createWorkouts(survey, 1, edition), rounds));

surveys.forEach((survey, index) => {
  lists.length = 0;
  noted.createWorkouts(survey, 1, edition);
  const makerOf = new Map(lists.flat().map(exercise => [exercise.id, toPlainMaker(exercise)]));
  const makers = lists.flat().flatMap(({ id }) => makerOf.get(id) ?? []);
  let kept = 0;
  const floor = measure(() => {
    for (const make of makers) {
      const exercise = make();
      if (exercise.shouldBeIncluded(survey, slot) && !exercise.shouldBeExcluded(survey, edition)) kept += 1;
    }
  }, rounds);
  const time = times[index] ?? 0;
  report(`${survey.type}: four weeks of four days`, time);
  report(`the same ${makers.length} exercises as plain objects`, floor);
  console.log(`ratio ${(time / floor).toFixed(2)} (aim: at most 3)${kept > 0 ? '' : ', but nothing was kept'}`);
});
