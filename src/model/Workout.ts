import { action, computed, makeObservable, observableShallow } from 'mobx';
import type { Edition } from '../edition/Edition';
import type { Exercise } from './Exercise';
import type { WorkoutSet } from './WorkoutSet';

export enum WorkoutType {
  COMMON = 'COMMON',
  KATA = 'KATA',
}

/** How much easier or harder a user made an exercise of a workout. */
export interface DifficultyPreference {
  setIndex: number;
  exerciseId: string;
  difficulty: number;
}

export interface WorkoutRecord {
  id: string;
  /** Key of an application text, as is the body region. */
  category: string;
  bodyRegion?: string;
  type: WorkoutType;
  sortingIndex?: number;
  sets: WorkoutSet[];
}

export class Workout {
  readonly id: string;
  readonly category: string;
  readonly bodyRegion?: string;
  readonly type: WorkoutType;
  readonly sortingIndex: number;
  sets: WorkoutSet[];
  /** When the workout was completed, in milliseconds. */
  completions: number[] = [];

  constructor({ id, category, bodyRegion, type, sortingIndex = 0, sets }: WorkoutRecord) {
    this.id = id;
    this.category = category;
    this.bodyRegion = bodyRegion;
    this.type = type;
    this.sortingIndex = sortingIndex;
    this.sets = sets;
    makeObservable(this, {
      sets: observableShallow,
      completions: observableShallow,
      expandedSets: computed,
      expandedExercises: computed,
      applyDifficultyPreferences: action,
      setCompletions: action,
      addCompletion: action,
    });
  }

  /** Whether the workout belongs to the running edition. */
  isIncluded(_edition: Edition) {
    return true;
  }

  /** The sets as they are run: one entry a round. */
  get expandedSets(): WorkoutSet[] {
    return this.sets.flatMap(set => set.expanded);
  }

  get expandedExercises(): Exercise[] {
    return this.expandedSets.flatMap(set => set.exercises);
  }

  /** The first exercise of each id. */
  get uniqueExercises(): Exercise[] {
    const exercises = new Map<string, Exercise>();
    for (const exercise of this.sets.flatMap(set => set.exercises)) {
      if (!exercises.has(exercise.id)) exercises.set(exercise.id, exercise);
    }
    return [...exercises.values()];
  }

  /** In seconds. */
  get estimatedDuration() {
    return this.sets.reduce((total, set) => total + set.estimatedDuration, 0);
  }

  get repetitions() {
    return this.sets.reduce((total, set) => total + set.repetitions, 0);
  }

  applyDifficultyPreferences(preferences: readonly DifficultyPreference[]) {
    for (const { setIndex, exerciseId, difficulty } of preferences) {
      for (const exercise of this.sets[setIndex]?.exercises ?? []) {
        if (exercise.id === exerciseId) exercise.difficulty = difficulty;
      }
    }
  }

  setCompletions(completions: readonly number[]) {
    this.completions = [...completions];
  }

  addCompletion(time: number) {
    this.completions.push(time);
  }
}
