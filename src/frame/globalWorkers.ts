import { endpoints } from '#/network/apiEndpoints';
import { ConnectivityManager } from '#/network/connectivity';
import { currentSession, getRawAccessToken } from '#/network/credentials';
import { NetworkRequest } from '#/network/NetworkRequest';
import { actionQueue } from '#/network/offlineQueue';
import { globalActions } from './globalSlice';
import { every, latest } from './workers';

export const globalWorkers = [
  every(globalActions.checkConnectivity, async ({ payload: wasConnected }, { dispatch }) => {
    const isConnected = await ConnectivityManager.isServerReachable();
    if (isConnected !== wasConnected) ConnectivityManager.setConnected(dispatch, isConnected);
  }),

  // A timer may be started or stopped while an older answer is on its way.
  latest(globalActions.fetchOngoingTimer, async (_, { dispatch }) => {
    const session = currentSession();
    if (!(await ConnectivityManager.isServerReachable()) || !(await getRawAccessToken())) return;
    const request = new NetworkRequest(endpoints.timeTracking.getOngoingTimer).prepare();
    const reply = await request.execute().catch(() => undefined);
    // Without an answer the timer that shows stays. An empty one says that none runs.
    if (reply === undefined || session !== currentSession()) return;
    const isStopped = await actionQueue.getAction(`stop-timer-${reply?.data?.timeTrackingTimeEntryId}`);
    dispatch(globalActions.setOngoingTimer((!isStopped && reply?.data) || null));
  }),
];
