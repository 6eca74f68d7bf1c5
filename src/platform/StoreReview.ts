export type ReviewCallback = (response: unknown, error?: { message: string } | null) => void;

/** The store's own question for a rating. */
export interface StoreReview {
  /** False where the platform has no store to ask for. */
  readonly isSupported: boolean;
  rate(callback: ReviewCallback): void;
}
