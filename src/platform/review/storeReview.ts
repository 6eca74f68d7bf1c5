import type { StoreReview } from '../StoreReview';

export const storeReview: StoreReview = {
  isSupported: false,
  rate: callback => callback(undefined, { message: 'There is no store to rate the app in.' }),
};
