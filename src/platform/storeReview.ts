import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own prompt for a rating; the system decides whether it really shows. */
export async function askForStoreReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
