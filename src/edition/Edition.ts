/** What exercises and workouts need to know of the running edition. */
export interface Edition {
  isFlavorVarno: boolean;
  isFlavorQuellin: boolean;
}
