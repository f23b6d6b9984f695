import { askForStoreReview } from '#/platform/storeReview';
import { keyValue } from './keyValue';

/** Asks for a rating in the store, once in the life of this installation. */
export async function showInAppReview(): Promise<void> {
  if (await keyValue.get('SUBMITTED-REVIEW')) return;
  askForStoreReview().catch(() => {});
  await keyValue.set('SUBMITTED-REVIEW', 'yes').catch(() => {});
}
