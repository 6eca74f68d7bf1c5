import { autorun } from 'mobx';
import { Exercise } from './Exercise';
import type { PlanParameters } from './PlanParameters';
import { Workout, WorkoutType } from './Workout';
import { WorkoutCategory } from './WorkoutCategory';
import { WorkoutOfPlan } from './WorkoutOfPlan';
import { WorkoutRestoreError } from './WorkoutRestoreError';
import { WorkoutSet } from './WorkoutSet';

const exercise = (id: string, planParameters?: PlanParameters) =>
  new Exercise({ id }, { duration: 40, repetitions: 5, planParameters });

const set = (rounds: number, exercises: Exercise[], cleanSet = true) =>
  new WorkoutSet({ label: WorkoutCategory.WORKOUT, rounds, exercises, cleanSet });

const workout = (...sets: WorkoutSet[]) =>
  new Workout({ id: 'any', category: 'skill', type: WorkoutType.COMMON, sets });

test.each([
  [3, 600, 660],
  [1, 80, 80],
  [0, 0, 0],
])('%p rounds take %p seconds, in a plan %p', (rounds, seconds, planSeconds) => {
  const sets = [set(rounds, [exercise('a'), exercise('b')])];
  expect(workout(...sets).estimatedDuration).toBe(seconds);
  expect(new WorkoutOfPlan({ id: 'plan', category: 'cardio', title: 'workout', sets }).estimatedDuration).toBe(
    planSeconds,
  );
});

test('a planned set leaves out the exercises whose sets are done', () => {
  const planned = set(4, [exercise('a', { sets: 4 }), exercise('b', { sets: 2 }), exercise('c')], false);
  expect(workout(planned).expandedSets.map(({ exercises }) => exercises.map(({ id }) => id).join(''))).toEqual([
    'ab',
    'ab',
    'a',
    'a',
  ]);
  expect(planned.estimatedDurationOfPlanSet).toBe(110 * 4 + 110 * 2 + 110 * 4);
});

test('a workout unfolds round by round, and names each exercise once', () => {
  const twice = workout(set(2, [exercise('a'), exercise('b')]), set(1, [exercise('a')]), set(0, [exercise('c')]));
  expect(twice.expandedExercises.map(({ id }) => id).join('')).toBe('ababa');
  expect(twice.uniqueExercises.map(({ id }) => id).join('')).toBe('abc');
  expect(twice.repetitions).toBe(20);
});

test('difficulties reach every exercise of their id in their set', () => {
  const restored = workout(set(1, [exercise('a'), exercise('a')]), set(1, [exercise('a')]));
  restored.applyDifficultyPreferences([
    { setIndex: 0, exerciseId: 'a', difficulty: 2 },
    { setIndex: 7, exerciseId: 'a', difficulty: 1 },
    { setIndex: 1, exerciseId: 'b', difficulty: 1 },
  ]);
  expect(restored.expandedExercises.map(({ difficulty }) => difficulty)).toEqual([2, 2, 0]);
});

test('the card follows an exercise that is changed', () => {
  const built = workout(set(1, [exercise('a')]));
  const shown: number[] = [];
  autorun(() => shown.push(built.estimatedDuration));
  for (const each of built.expandedExercises) each.duration = 60;
  expect(shown).toEqual([40, 60]);
});

test('a failed restore tells what was stored', () => {
  const cause = new TypeError('no sets');
  const error = new WorkoutRestoreError('ame', { completions: 1 }, cause);
  expect(error).toMatchObject({ name: 'WorkoutRestoreError', stack: cause.stack, cause });
  expect(error.message).toBe(
    'Error when attempting to restore persisted state for workout ame: no sets \n\n ' +
      'Persisted state that was received: {\n    "completions": 1\n}`',
  );
});
