export type ExerciseText = {
  name: string;
  variation: string;
  purpose: string;
  summary: string[];
  reason: string[];
  description: string[];
};

/** An entry gives what it has; with `like` it takes the rest from another entry of its file. */
export type ExerciseTextFile = Readonly<Record<string, Partial<ExerciseText> & { like?: string }>>;
