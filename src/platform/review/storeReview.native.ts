import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from '../StoreReview';

/** The stores keep to themselves whether the user rated, and whether they asked at all. */
export const storeReview: StoreReview = {
  isSupported: true,
  async rate(callback) {
    try {
      const isAvailable = await isAvailableAsync();
      if (isAvailable) await requestReview();
      callback(isAvailable);
    } catch (error) {
      callback(undefined, { message: (error as Error).message });
    }
  },
};
