import { configure } from 'mobx';
import type { PlanDifference } from '../../plan/getDifferences';
import { PlanSubmission } from './PlanSubmission';
import { SurveySubmitActionType } from './SurveySubmitActionType';

configure({ enforceActions: 'never' });
beforeEach(() => jest.useFakeTimers());

const day = 24 * 3_600_000;
const { START_NEXT_CYCLE, ADJUST_CURRENT_CYCLE } = SurveySubmitActionType;
const difference: PlanDifference = { day: 1, newExercises: ['plank'], removedExercises: [] };

interface Situation {
  /** Of the active cycle, in milliseconds. */
  age?: number;
  hasPlan?: boolean;
  isPlanTrained?: boolean;
  isTennis?: boolean;
}

function setUp({ age, hasPlan = true, isPlanTrained = false, isTennis = false }: Situation = {}) {
  const events: string[] = [];
  const attempts: { finish(): void; fail(): void }[] = [];
  const surveyStore = {
    surveySubmissions: age === undefined ? [] : [{ submissionDate: Date.now() - age }],
    get showIntro() {
      return this.surveySubmissions.length === 0;
    },
    submissionDialog: { close: () => events.push('dialog closed') },
    questionsDialog: { close: () => events.push('questionnaire closed') },
    stopSoundOfCurrentPage() {},
    persistSurvey(startNextCycle: boolean) {
      events.push(startNextCycle ? 'new cycle' : 'adjusted');
      return new Promise((resolve, reject) =>
        attempts.push({ finish: () => resolve([difference]), fail: () => reject(new Error('offline')) }),
      );
    },
  };
  const submission = new PlanSubmission({
    surveyStore,
    audioService: { playSound: (_sound: unknown, volume: number) => events.push(`sound at ${volume}`) },
    environmentService: { isFlavorVarno: !isTennis, isFlavorQuellin: isTennis },
    loggingService: { error: ({ message }: Error) => events.push(message) },
    notificationService: { cancelNotification: async (id: string) => events.push(`no ${id}`) },
    progressionStore: { handleSurveySubmission: (isNew: boolean) => events.push(`credited ${isNew}`) },
    workoutListStore: { isPlanTrained, trainingPlanWorkouts: hasPlan ? [{}] : [] },
  } as unknown as ConstructorParameters<typeof PlanSubmission>[0]);
  return { submission, attempts, events };
}

test.each<Situation & { action: SurveySubmitActionType }>([
  { action: START_NEXT_CYCLE },
  { age: day, action: ADJUST_CURRENT_CYCLE },
  { age: day, isPlanTrained: true, action: START_NEXT_CYCLE },
  { age: day, hasPlan: false, action: START_NEXT_CYCLE },
  { age: 14 * day - 1, action: ADJUST_CURRENT_CYCLE },
  { age: 14 * day, action: START_NEXT_CYCLE },
])('%j is recommended and chosen', ({ action, ...situation }) => {
  const { submission } = setUp(situation);
  expect(submission.recommendedAction).toBe(action);
  expect(submission.action).toBe(action);
});

test('the first plan is made at once, and shown after a moment', async () => {
  const { submission, attempts, events } = setUp();
  submission.open();
  expect(submission.stage).toBe('working');
  attempts[0]?.finish();
  await jest.advanceTimersByTimeAsync(2499);
  expect(submission.stage).toBe('working');
  await jest.advanceTimersByTimeAsync(1);
  expect(submission).toMatchObject({ stage: 'ready', isInitial: true, differences: [difference] });

  submission.finish();
  expect(events).toEqual([
    'new cycle',
    'no finishQuestionnaire',
    'sound at 0.5',
    'dialog closed',
    'questionnaire closed',
    'credited true',
  ]);
});

test('in tennis the assistant is heard while it thinks', async () => {
  const { submission, attempts, events } = setUp({ isTennis: true });
  submission.open();
  attempts[0]?.finish();
  await jest.advanceTimersByTimeAsync(2000);
  expect(events.at(-1)).toBe('sound at 1');
  await jest.advanceTimersByTimeAsync(1000);
  expect(events).toHaveLength(3);
});

test('a later plan waits for a choice, and a failed attempt is repeated with the same one', async () => {
  const { submission, attempts, events } = setUp({ age: day });
  submission.open();
  expect(submission.stage).toBe('choosing');
  submission.selectAction(START_NEXT_CYCLE);
  void submission.confirmSelection();
  attempts[0]?.fail();
  await jest.advanceTimersByTimeAsync(0);
  expect(submission.stage).toBe('failed');

  void submission.confirmSelection();
  expect(submission.stage).toBe('working');
  expect(events).toEqual(['new cycle', PlanSubmission.FAILURE, 'new cycle']);
});
