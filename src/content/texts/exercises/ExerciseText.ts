export type ExerciseText = {
  name: string;
  variation: string;
  purpose: string;
  summary: string[];
  reason: string[];
  description: string[];
};
