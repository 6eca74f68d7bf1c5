/** Where in the training plan an exercise is asked for. The warm-up and cool-down lists give nothing. */
export interface PlanSlot {
  /** Counted from 1; among the heavy exercises the slot of the day. */
  day?: number;
  /** Training days a week. */
  trainingDays?: number;
  /** Of the cycle, 1 to 4. */
  week?: number;
  /** Questionnaires submitted so far. */
  submissionCount?: number;
}
