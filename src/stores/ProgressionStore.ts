import { makeAutoObservable, observableRef } from 'mobx';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import type { Workout } from '../model/Workout';
import type { DocumentData } from '../platform/DocumentStore';
import type { Achievement } from '../progress/Achievement';
import { AchievementId } from '../progress/AchievementId';
import { AchievementRestoreError } from '../progress/AchievementRestoreError';
import { createAchievements } from '../progress/achievements';
import { assessWorkout, type FinishedWorkout } from '../progress/assessWorkout';
import { findLevel, MAX_LEVEL, requiredXpToAdvance } from '../progress/levels';
import { ProgressMismatchError } from '../progress/ProgressMismatchError';
import {
  type ConfirmedWorkout,
  type ProgressRecord,
  readAchievements,
  readCompletedSteps,
  readConfirmedWorkout,
  readTotals,
  toProgressRecord,
  updateDocument,
} from '../progress/progressDocument';
import type { Rank } from '../progress/Rank';
import { createRanks } from '../progress/ranks';
import { ACHIEVEMENT_XP_REWARD, PLAN_XP_REWARD } from '../progress/rewards';
import type { Standing } from '../progress/Standing';
import type { AudioService } from '../services/AudioService';
import type { FirestoreService } from '../services/FirestoreService';
import type { LoggingService } from '../services/LoggingService';
import { Sounds } from '../services/Sounds';
import { listWorkoutRewards } from './listWorkoutRewards';
import type { NotificationStore, ProgressionSource, ProgressUpdate } from './NotificationStore';
import type { UserDataHolder } from './UserDataHolder';
import type { WorkoutListStore } from './WorkoutListStore';

/** What the user has gained: experience and its levels, ranks, achievements. */
export class ProgressionStore implements UserDataHolder, Standing {
  ranks = createRanks();
  achievements = createAchievements();

  currentXp = 0;
  hoursExercised = 0;
  repetitionsPerformed = 0;
  workoutsCompleted = 0;
  plansCompleted = 0;

  ranksDialog = new DialogState();
  achievementsDialog = new DialogState();
  resetWarningDialog = new DialogState();

  private confirmedWorkout?: ConfirmedWorkout = undefined;
  /** As it was read. Other versions of the app may know more of it. */
  private document: DocumentData = {};
  private write?: Promise<void>;

  constructor(
    readonly notificationStore: NotificationStore,
    readonly firestoreService: Pick<FirestoreService, 'fetchProgressData' | 'persistProgressData'>,
    readonly loggingService: LoggingService,
    readonly audioService: Pick<AudioService, 'playSound'>,
    readonly workoutListStore: WorkoutListStore,
    readonly surveyStore: { deleteSubmissions(): Promise<unknown> },
  ) {
    makeAutoObservable<this, 'confirmedWorkout' | 'document' | 'write'>(
      this,
      { ranks: observableRef, achievements: observableRef, confirmedWorkout: false, document: false, write: false },
      { autoBind: true },
    );
  }

  get currentLevel() {
    return findLevel(this.currentXp).level;
  }

  get currentLevelMinXp() {
    return findLevel(this.currentXp).minXp;
  }

  get currentLevelMaxXp() {
    return this.currentLevelMinXp + requiredXpToAdvance(this.currentLevel);
  }

  /** Nothing comes after the highest level: it is always full. */
  get currentLevelRelativeXp() {
    if (this.currentLevel === MAX_LEVEL) return requiredXpToAdvance(MAX_LEVEL);
    return Math.round(this.currentXp - this.currentLevelMinXp);
  }

  get currentLevelRelativeXpPercentage() {
    return Math.round((this.currentLevelRelativeXp / requiredXpToAdvance(this.currentLevel)) * 100);
  }

  /** The share of completed steps, in percent. */
  get achievementProgress() {
    const steps = this.achievements.flatMap(achievement => achievement.steps);
    return Math.round((steps.filter(({ completed }) => completed).length / steps.length) * 100);
  }

  get currentRank(): Rank {
    return this.ranks.reduce((highest, rank) => (rank.isCompleted ? rank : highest));
  }

  get nextRank(): Rank | undefined {
    return this.ranks[this.ranks.indexOf(this.currentRank) + 1];
  }

  requiredXpToAdvance(level: number) {
    return requiredXpToAdvance(level);
  }

  /** To be called at once, since the credit comes a moment later: an app killed in between gives it at its next start. */
  confirmWorkout(workout: Workout, completesPlan: boolean) {
    this.confirmedWorkout = { ...assessWorkout(workout), completesPlan };
    void this.persistProgression();
  }

  completeWorkout(workout: Workout) {
    this.creditWorkout(assessWorkout(workout));
  }

  completeTrainingPlan() {
    this.plansCompleted += 1;
    this.notificationStore.pushProgressNotification('plan', this.gainXp(PLAN_XP_REWARD));
    this.concludeEvent();
  }

  handleSurveySubmission(startNextCycle: boolean) {
    this.completeAchievement(AchievementId.ForgingAPlan, startNextCycle ? 1 : 2);
    this.concludeEvent();
  }

  /** The step is counted from 1. */
  completeAchievement(id: AchievementId, stepNumber: number) {
    const achievement = this.achievements.find(candidate => candidate.id === id);
    const step = achievement?.steps[stepNumber - 1];
    if (!achievement || !step) {
      this.loggingService.error(new ProgressMismatchError(id, stepNumber));
      return;
    }
    if (step.completed) return;
    step.completed = true;
    this.triggerAchievementNotification(achievement);
    this.calculateRanks();
    void this.persistProgression();
    this.loggingService.log(`User completed the achievement ${id}.`, { ...this.getUserProgress() });
  }

  triggerAchievementNotification(achievement: Achievement) {
    this.notificationStore.pushAchievementNotification(achievement, this.gainXp(ACHIEVEMENT_XP_REWARD));
  }

  /** Completes every step whose goal is reached by now. */
  calculateAchievements(silent = false) {
    for (const achievement of this.achievements) {
      for (const step of achievement.steps) {
        if (step.completed || !step.attemptCompletion(this)) continue;
        if (!silent) this.triggerAchievementNotification(achievement);
      }
    }
  }

  /** Lowest first: a rank that is reached counts for the next one at once. */
  calculateRanks(silent = false) {
    const { priority } = this.currentRank;
    for (const rank of this.ranks) {
      for (const step of rank.steps) step.attemptCompletion(this);
      if (silent || !rank.isCompleted || rank.priority <= priority) continue;
      this.notificationStore.pushMasteryNotification();
      this.loggingService.log(`User reached the rank of ${rank.id}.`, { ...this.getUserProgress() });
    }
  }

  getUserProgress(): ProgressRecord {
    return toProgressRecord(this, this.achievements, this.confirmedWorkout);
  }

  /** However many gains an event brings, they are written together: a killed app has all of them or none. */
  persistProgression(): Promise<void> {
    this.write ??= Promise.resolve().then(async () => {
      this.write = undefined;
      try {
        await this.firestoreService.persistProgressData(updateDocument(this.document, this.getUserProgress()));
      } catch {
        this.reportFailure('persist progression data');
      }
    });
    return this.write;
  }

  async restoreProgression() {
    const document = await this.firestoreService.fetchProgressData();
    if (document) this.applyDocument(document);
    this.loggingService.setCustomTag('custom.level', String(this.currentLevel));
    this.loggingService.setCustomTag('custom.workouts', String(this.workoutsCompleted));
  }

  /** Deletes all that the user has done, in the cloud first. */
  async resetProgression() {
    const { ranks } = this;
    this.loggingService.log('User is resetting his progress.', { ...this.getUserProgress() });
    const steps = [
      () => this.firestoreService.persistProgressData({ progress: readTotals(), achievements: [] }),
      () => this.resetWorkouts(),
      () => this.surveyStore.deleteSubmissions(),
    ];
    try {
      for (const step of steps) {
        await step();
        // Without a network this takes its time: another user may have come in meanwhile.
        if (ranks !== this.ranks) return;
      }
      this.startOver();
      this.audioService.playSound(Sounds.clicks, 0.2);
    } catch {
      this.reportFailure('reset progression data');
    }
    this.resetWarningDialog.close();
  }

  forgetUser() {
    this.startOver();
    for (const dialog of [this.ranksDialog, this.achievementsDialog, this.resetWarningDialog]) dialog.close();
  }

  private creditWorkout(workout: FinishedWorkout) {
    const { minutes, repetitions, isOfPlan, tooEasySteps } = workout;
    this.confirmedWorkout = undefined;
    this.workoutsCompleted += 1;
    // In whole minutes, or fifteen times forty minutes would not quite make ten hours.
    this.hoursExercised = Math.round(this.hoursExercised * 60 + minutes) / 60;
    this.repetitionsPerformed += repetitions;

    const rewards = listWorkoutRewards(workout);
    const xp = rewards.reduce((sum, { xpReward }) => sum + xpReward, 0);
    this.notificationStore.pushProgressNotification('workout', this.gainXp(xp, rewards));

    for (const step of tooEasySteps) this.completeAchievement(AchievementId.TooEasy, step);
    if (isOfPlan) this.completeAchievement(AchievementId.ForgingAPlan, 3);
    this.concludeEvent();
  }

  private gainXp(netXpGain: number, progressionSources: ProgressionSource[] = []): ProgressUpdate {
    const { currentLevel: previousLevel, currentLevelRelativeXpPercentage: previousRelativeXpPercentage } = this;
    this.currentXp += netXpGain;
    return {
      previousLevel,
      previousRelativeXpPercentage,
      nextLevel: this.currentLevel,
      nextRelativeXpPercentage: this.currentLevelRelativeXpPercentage,
      netXpGain,
      progressionSources,
    };
  }

  private concludeEvent() {
    this.calculateAchievements();
    this.calculateRanks();
    void this.persistProgression();
  }

  private applyDocument({ confirmedWorkout, ...document }: DocumentData) {
    this.document = document;
    Object.assign(this, readTotals(document.progress));
    for (const entry of readAchievements(document.achievements)) {
      const achievement = this.achievements.find(({ id }) => id === entry.achievementId);
      if (!achievement) continue;
      try {
        for (const step of readCompletedSteps(entry, achievement.steps)) step.completed = true;
      } catch (error) {
        this.loggingService.error(new AchievementRestoreError(achievement.id, entry, error));
        this.reportFailure('update progress data from persisted state');
      }
    }
    this.calculateAchievements(true);
    this.calculateRanks(true);

    const workout = readConfirmedWorkout(confirmedWorkout);
    if (workout) this.creditWorkout(workout);
    if (workout?.completesPlan) this.completeTrainingPlan();
  }

  private resetWorkouts() {
    const { regularWorkouts, trainingPlanWorkouts, trainingPlanComplementaryWorkouts } = this.workoutListStore;
    for (const workout of [...regularWorkouts, ...trainingPlanWorkouts, ...trainingPlanComplementaryWorkouts]) {
      workout.setCompletions([]);
      for (const exercise of workout.sets.flatMap(set => set.exercises)) exercise.difficulty = 0;
    }
    return this.workoutListStore.persistWorkoutData();
  }

  private startOver() {
    this.ranks = createRanks();
    this.achievements = createAchievements();
    Object.assign(this, readTotals());
    this.document = {};
    this.confirmedWorkout = undefined;
  }

  private reportFailure(attempt: string) {
    this.notificationStore.pushErrorNotification(
      new UserFacingError(`Something went wrong when attempting to ${attempt}.`),
    );
  }
}
