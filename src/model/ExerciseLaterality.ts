/** UNI trains one side after the other; LEFT and RIGHT only that side. */
export enum ExerciseLaterality {
  UNI,
  BI,
  LEFT,
  RIGHT,
}
