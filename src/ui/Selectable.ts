/** One choice of a list. Two are the same when their ids are. */
export interface Selectable {
  id: string | number;
  label: string;
}
