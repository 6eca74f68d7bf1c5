/** Texts by key, kept on the device until they are removed. */
export interface TextStore {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<string[]>;
  clear(): Promise<void>;
  /** Tells of each text that another tab has written or removed, until the result is called. */
  onChange(listener: (key: string) => void): () => void;
}

/** Separate drawers, since clearing one must not empty another. */
export type TextStoreName = 'documents' | 'session' | 'device';
