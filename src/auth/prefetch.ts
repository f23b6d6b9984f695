import type { Dispatch } from '@reduxjs/toolkit';
import { backgroundFetchingActions } from '#/frame/backgroundFetching';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { keyValue } from '#/network/keyValue';

/** Loads a feature's choices ahead, so that its forms work offline. It runs on its own and never fails. */
type Prefetch = (userType: number, onNothingToFetch: () => void) => unknown;

/** The features that have something to load ahead; `src/app` fills it at start. */
export const prefetches: Prefetch[] = [];

const { keys } = AsyncStorageService;

export function createOptions(userType: number, dispatch: Dispatch) {
  for (const prefetch of prefetches) prefetch(userType, () => dispatch(backgroundFetchingActions.cancel()));
  AsyncStorageService.setItem(keys.TICKET_CREATE_OPTION_SYNC_TIME, new Date()).catch(() => {});
}

export const getStoredProgress = async () =>
  Number.parseInt((await keyValue.get('BACKGROUND_FETCHING_PROGRESS')) ?? '0', 10);

/** Goes on where the last start ended. Once all is there, it is loaded anew after a day. */
export async function resumePrefetch(userType: number, dispatch: Dispatch) {
  const lastSync = await AsyncStorageService.getItem<string>(keys.TICKET_CREATE_OPTION_SYNC_TIME);
  const hours = (Date.now() - Date.parse(lastSync?.data ?? '')) / 3_600_000;
  const isOutdated = !(hours <= AsyncStorageService.TICKET_CREATE_OPTION_CACHE_TIME_IN_HOURS);
  const isComplete = (await getStoredProgress()) >= 100;

  if (isComplete) {
    dispatch(backgroundFetchingActions.cancel());
  } else {
    const fetched = Number.parseInt((await keyValue.get('BACKGROUND_FETCHING_FETCHED')) ?? '0', 10);
    dispatch(backgroundFetchingActions.reportProgress(fetched, null, true));
  }
  if (isOutdated && isComplete) await AsyncStorageService.clearTicketCreateOptionsCache();
  if (isOutdated || !isComplete) createOptions(userType, dispatch);
}
