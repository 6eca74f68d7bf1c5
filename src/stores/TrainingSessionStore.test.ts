import { autorun } from 'mobx';
import type { Exercise } from '../model/Exercise';
import { ExerciseLaterality } from '../model/ExerciseLaterality';
import type { WorkoutOfPlan } from '../model/WorkoutOfPlan';
import { appState } from '../platform/appState/appState';
import { MemoryTextStore } from '../platform/textStore/MemoryTextStore';
import { Survey } from '../survey/Survey';
import { answerAll } from '../testing/answerAll';
import { exerciseWith, openTrainingApp, plannedWorkout } from '../testing/openTrainingApp';

jest.mock('../platform/appState/appState', () => {
  const away: (() => void)[] = [];
  const back: (() => void)[] = [];
  const tell = (listeners: (() => void)[]) => {
    for (const listener of listeners) listener();
  };
  return {
    appState: {
      onBackground: (listener: () => void) => away.push(listener),
      onForeground: (listener: () => void) => back.push(listener),
      putAway: () => tell(away),
      bringBack: () => tell(back),
    },
  };
});
const { putAway, bringBack } = appState as unknown as { putAway(): void; bringBack(): void };

beforeEach(() => jest.useFakeTimers());

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
/** The thread is busy: time goes by, and nothing runs. */
const block = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

const pushUps = () => exerciseWith({ repetitions: 10, duration: 0 });
const plank = (duration = 30) => exerciseWith({ duration, repetitions: 0 });
const sidePlank = (duration: number) => exerciseWith({ duration }, { laterality: ExerciseLaterality.UNI });

type Options = Parameters<typeof openTrainingApp>[0];

async function startSession(workout: WorkoutOfPlan, options?: Options) {
  const app = await openTrainingApp(options);
  app.workouts.selectWorkout(workout);
  app.session.startSession();
  return app;
}

/** Past the intro, on the first page. */
async function startExercise(workout: WorkoutOfPlan, options?: Options) {
  const app = await startSession(workout, options);
  app.audio.heard = [];
  app.session.skipIntro();
  return app;
}

async function finish(workout: WorkoutOfPlan, options?: Options) {
  const app = await startExercise(workout, options);
  app.session.completeWorkout();
  return app;
}

const isSessionShown = ({ navigation }: Awaited<ReturnType<typeof startSession>>) => navigation.canGoBack;

test('a whole session can be followed by ear', async () => {
  const { audio, session } = await startSession(plannedWorkout('day', sidePlank(65), pushUps()));
  await pass(200);
  expect(session.currentPage).toBe(0);
  session.completeExercise();
  await pass(60);
  session.completeExercise();
  expect([session.currentPage, session.currentStage]).toEqual([1, 'workout']);
  session.completeWorkout();

  expect(audio.heard).toEqual([
    '0 gong',
    '10 countdownStart',
    '15 clicks',
    ...['20 oneMinute', '50 thirtySeconds', '60 twentySeconds', '75 countdownFinish', '80 snap'],
    ...['85 oneMinute', '115 thirtySeconds', '125 twentySeconds', '140 countdownFinish', '145 snap'],
    ...['200 no countdownStart', '200 no countdownFinish'],
    ...['260 no countdownStart', '260 no countdownFinish', '260 bam'],
  ]);
});

test('an exercise that waits for the user waits in silence', async () => {
  const { audio, session } = await startExercise(plannedWorkout('day', plank()), { automaticReady: false });
  await pass(60);
  expect([audio.heard, session.timerGetReady.time]).toEqual([[], 5]);
  session.startExercise();
  expect(audio.heard.at(-1)).toBe('60 countdownStart');
});

test('0 seconds are no time', async () => {
  const { session } = await startExercise(plannedWorkout('day', plank(0)));
  expect(session.timedSeconds).toBeUndefined();
});

test.each([
  ['the last countdown stood at five as well', 5, 0, ['0 countdownStart']],
  ['it starts at five seconds', 5, 3, ['3 countdownStart']],
  ['it starts above', 10, 3, []],
  ['it starts below', 3, 2, []],
])('the next exercise is counted in when %s', async (_, getReadySeconds, second, heard) => {
  const { audio, session } = await startExercise(plannedWorkout('day', plank(), plank()), { getReadySeconds });
  await pass(second);
  audio.heard = [];
  session.completeExercise();
  await pass(0.5);
  expect(audio.heard.filter(sound => !sound.includes('no '))).toEqual(heard);
});

test('a press on ready while the intro stands at five counts nothing in too early', async () => {
  const { audio, session } = await startSession(plannedWorkout('day', plank()), { getReadySeconds: 10 });
  await pass(5);
  session.skipIntro();
  expect(audio.heard).toEqual(['0 gong']);
  await pass(5);
  expect(audio.heard).toEqual(['0 gong', '10 countdownStart']);
});

test('a busy thread swallows no cue and shortens no exercise', async () => {
  const { audio, session } = await startExercise(plannedWorkout('day', plank(40)));
  await pass(4);
  block(3);
  await pass(1);
  expect(session.timerBilateral.time).toBe(40);
  block(25);
  await pass(14);
  expect(audio.heard.map(sound => sound.split(' ')[1])).toEqual([
    ...['countdownStart', 'clicks', 'thirtySeconds', 'twentySeconds', 'countdownFinish'],
  ]);
  await pass(1);
  expect(session.timerBilateral.time).toBe(0);
});

test('once the session is left, nothing counts or sounds any more', async () => {
  const { audio, navigation, session } = await startExercise(plannedWorkout('day', plank()));
  await pass(10);
  audio.heard = [];
  navigation.navigateBack();
  await pass(60);
  expect([audio.heard, session.timerBilateral.time]).toEqual([['10 silence'], 25]);
});

test('while the app is away the session rests', async () => {
  const app = await startExercise(plannedWorkout('day', plank(40)));
  await pass(15);
  app.audio.heard = [];
  putAway();
  await pass(300);
  expect([app.session.timerBilateral.time, app.audio.heard]).toEqual([30, ['15 silence']]);
  bringBack();
  await pass(10);
  expect(app.session.timerBilateral.time).toBe(20);

  putAway();
  app.navigation.navigateBack();
  bringBack();
  await pass(10);
  expect(app.session.timerBilateral.time).toBe(20);
});

test('a session is resumed where it was left, also after a look at another workout, until that is started', async () => {
  const first = plannedWorkout('first', plank(), plank());
  const second = plannedWorkout('second', plank(), plank());
  const app = await startExercise(first);
  app.session.completeExercise();
  app.navigation.navigateBack();
  app.workouts.selectWorkout(second);
  expect(app.session.canResume).toBe(false);
  app.workouts.selectWorkout(first);
  app.session.resumeSession();
  expect([isSessionShown(app), app.session.currentStage, app.session.currentPage]).toEqual([true, 'workout', 1]);

  app.navigation.navigateBack();
  app.workouts.selectWorkout(second);
  app.session.resumeSession();
  expect([app.session.currentStage, app.session.currentPage]).toEqual(['intro', 0]);
  app.workouts.selectWorkout(first);
  expect(app.session.canResume).toBe(false);
});

test.each(['workout', 'outro'] as const)(
  'a session left at its %s outlives an app that the phone ends',
  async stage => {
    const texts = new MemoryTextStore();
    const day = plannedWorkout('day', plank(), plank());
    const { session } = await startExercise(day, { texts });
    session.completeExercise();
    session.setStage(stage);

    const app = await openTrainingApp({ texts });
    app.workouts.selectWorkout(plannedWorkout('other', plank(), plank()));
    expect(app.session.canResume).toBe(false);
    app.workouts.selectWorkout(day);
    app.session.resumeSession();
    expect([app.session.currentStage, app.session.currentPage]).toEqual([stage, 1]);

    app.session.completeWorkout();
    app.session.leaveWorkout();
    const next = await openTrainingApp({ texts });
    next.workouts.selectWorkout(day);
    expect(next.session.canResume).toBe(false);
  },
);

test.each([
  ['adjusted', 1, true],
  ['followed by the next cycle', 2, false],
])('a session that was left can be resumed after its plan was %s', async (_, cycleStart, canResume) => {
  const app = await openTrainingApp();
  const survey = new Survey();
  answerAll(survey, { isFlavorVarno: true, isFlavorQuellin: false });
  await app.lists.updateTrainingPlanWorkouts(survey.snapshot, 1, false, 1, 1);
  app.workouts.selectWorkout(app.lists.trainingPlanWorkouts[0]);
  app.session.startSession();
  app.session.completeWorkout();
  app.navigation.navigateBack();
  const offers: boolean[] = [];
  autorun(() => offers.push(app.session.canResume));
  await app.lists.updateTrainingPlanWorkouts(survey.snapshot, 1, false, 2, cycleStart);
  expect([offers[0], offers.at(-1)]).toEqual([true, canResume]);
});

test('a session whose page is gone starts at its intro', async () => {
  const plan = [plannedWorkout('day', plank(), plank())];
  const app = await startExercise(plan[0] as WorkoutOfPlan, { plan });
  app.session.completeExercise();
  app.navigation.navigateBack();
  app.lists.trainingPlanWorkouts = [plannedWorkout('day', plank())];
  expect(app.session.canResume).toBe(false);
  app.session.resumeSession();
  expect([isSessionShown(app), app.session.currentStage, app.session.currentPage]).toEqual([true, 'intro', 0]);
});

test('a workout without exercises cannot be started', async () => {
  const app = await startSession(plannedWorkout('empty'));
  expect([app.session.canStart, isSessionShown(app), app.audio.heard]).toEqual([false, false, []]);
});

test('a finished workout counts once it is confirmed, also later, and only once', async () => {
  const workout = plannedWorkout('day', pushUps());
  const app = await finish(workout);
  app.navigation.navigateBack();
  await pass(60);
  expect([workout.completions.length, app.session.canResume]).toEqual([0, true]);

  app.session.resumeSession();
  app.session.leaveWorkout();
  app.session.leaveWorkout();
  expect([isSessionShown(app), app.session.canResume, app.progression.workoutsCompleted]).toEqual([false, false, 0]);
  expect(workout.completions).toEqual([Date.now()]);
  await pass(0.9);
  expect(app.notifications.currentNotification).toBeUndefined();
  await pass(60);
  expect([app.progression.workoutsCompleted, app.notifications.currentNotification?.id]).toEqual([1, 'workout']);
});

test.each([
  ['put away and killed', putAway],
  ['killed on the spot', () => {}],
])('a confirmed workout counts once when the app is %s', async (_, end) => {
  const plan = [plannedWorkout('day', pushUps())];
  const { cloud, progression, session } = await finish(plan[0] as WorkoutOfPlan, { plan });
  session.leaveWorkout();
  end();
  await pass(0);
  const credited = progression.workoutsCompleted;
  jest.clearAllTimers();

  for (const start of ['first', 'second']) {
    const { workoutsCompleted, plansCompleted } = (await openTrainingApp({ cloud })).progression;
    await pass(0);
    expect([start, workoutsCompleted, plansCompleted]).toEqual([start, 1, 1]);
  }
  expect(credited).toBe(end === putAway ? 1 : 0);
});

test('a workout confirmed just before another user came in counts for the one who did it', async () => {
  const { progression, session, signIn } = await finish(plannedWorkout('day', pushUps()));
  session.leaveWorkout();
  await pass(0.5);
  await signIn('ben');
  await pass(60);
  expect([progression.workoutsCompleted, session.canResume]).toEqual([0, false]);
  await signIn('anna');
  expect(progression.workoutsCompleted).toBe(1);
});

test('a plan is complete with the first completion of its last day, whatever days stand empty', async () => {
  const plan = [plannedWorkout('monday', pushUps()), plannedWorkout('tuesday'), plannedWorkout('friday', pushUps())];
  const app = await openTrainingApp({ plan });
  const plans = [];
  for (const day of [0, 0, 2, 2]) {
    app.workouts.selectWorkout(plan[day]);
    app.session.startSession();
    app.session.completeWorkout();
    app.session.leaveWorkout();
    await pass(1);
    plans.push(app.progression.plansCompleted);
  }
  expect(plans).toEqual([0, 0, 1, 1]);
});

test('what was open before a change of language counts in the list that came with it', async () => {
  const app = await openTrainingApp();
  const [opened] = app.lists.commonWorkouts;
  const set = opened?.sets[0];
  app.workouts.selectWorkout(opened);
  app.navigation.selectExerciseAndNavigate(set?.exercises[0] as Exercise, set);
  app.lists.initializeWorkouts(true);
  expect(app.exercises.selectedExercise).toBe(app.lists.commonWorkouts[0]?.sets[0]?.exercises[0]);
  app.session.startSession();
  app.session.completeWorkout();
  app.session.leaveWorkout();
  expect(app.lists.commonWorkouts[0]?.completions).toHaveLength(1);
});
