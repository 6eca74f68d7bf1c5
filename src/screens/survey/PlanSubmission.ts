import { makeAutoObservable, observableRef } from 'mobx';
import type { Dependencies } from '../../dependencies/createDependencies';
import { WrappedError } from '../../model/WrappedError';
import type { PlanDifference } from '../../plan/getDifferences';
import { Sounds } from '../../services/Sounds';
import { SurveySubmitActionType } from './SurveySubmitActionType';

/** What the submission works with. */
type Collaborators = Pick<
  Dependencies,
  | 'audioService'
  | 'environmentService'
  | 'loggingService'
  | 'notificationService'
  | 'progressionStore'
  | 'surveyStore'
  | 'workoutListStore'
>;

const FRESH_FOR = 14 * 24 * 60 * 60 * 1000;
/** A plan that is there at once doesn't look made for anyone. */
const THINKING_TIME = 2500;

/** The way from the answers to a new plan, as the submit dialog shows it. */
export class PlanSubmission {
  static readonly FAILURE = 'Something went wrong when attempting to submit survey data.';

  stage: 'choosing' | 'working' | 'failed' | 'ready' = 'choosing';
  action: SurveySubmitActionType;
  isInitial = true;
  differences: readonly PlanDifference[] = [];

  constructor(private readonly collaborators: Collaborators) {
    this.action = this.recommendedAction;
    makeAutoObservable<this, 'collaborators'>(
      this,
      { collaborators: false, differences: observableRef },
      { autoBind: true },
    );
  }

  /** A plan that is trained through or two weeks old has done its work, and without one there is nothing to adjust. */
  get recommendedAction() {
    const { surveyStore, workoutListStore } = this.collaborators;
    const [active] = surveyStore.surveySubmissions;
    const isFresh = active !== undefined && active.submissionDate > Date.now() - FRESH_FOR;
    const hasPlan = workoutListStore.trainingPlanWorkouts.length > 0;
    return isFresh && hasPlan && !workoutListStore.isPlanTrained
      ? SurveySubmitActionType.ADJUST_CURRENT_CYCLE
      : SurveySubmitActionType.START_NEXT_CYCLE;
  }

  selectAction(action: SurveySubmitActionType) {
    this.action = action;
  }

  /** The first plan needs no choice. */
  open() {
    const { surveyStore } = this.collaborators;
    surveyStore.stopSoundOfCurrentPage();
    this.stage = 'choosing';
    this.isInitial = surveyStore.showIntro;
    if (this.isInitial) void this.confirmSelection();
  }

  async confirmSelection() {
    const { audioService, environmentService, loggingService, notificationService, surveyStore } = this.collaborators;
    this.stage = 'working';
    try {
      this.differences = await surveyStore.persistSurvey(this.startsNextCycle);
    } catch (error) {
      loggingService.error(new WrappedError(error, PlanSubmission.FAILURE));
      this.stage = 'failed';
      return;
    }
    await notificationService.cancelNotification('finishQuestionnaire');
    if (environmentService.isFlavorQuellin) audioService.playSound(Sounds.brenzoThinking, 1);
    await new Promise(resolve => setTimeout(resolve, THINKING_TIME));
    this.stage = 'ready';
    if (environmentService.isFlavorVarno) audioService.playSound(Sounds.badup, 0.5);
  }

  /** Leaves the questionnaire and credits the user with it. */
  finish() {
    const { progressionStore, surveyStore } = this.collaborators;
    surveyStore.submissionDialog.close();
    surveyStore.questionsDialog.close();
    progressionStore.handleSurveySubmission(this.startsNextCycle);
  }

  private get startsNextCycle() {
    return this.action === SurveySubmitActionType.START_NEXT_CYCLE;
  }
}
