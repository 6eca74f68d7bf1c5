export enum SurveySubmitActionType {
  START_NEXT_CYCLE,
  /** Only the plan changes. */
  ADJUST_CURRENT_CYCLE,
}
