import type { Dispatch } from '@reduxjs/toolkit';
import type { Connection } from '#/platform/connection';
import { getConnection, subscribeToConnection } from '#/platform/connection';
import { actionQueue } from './offlineQueue';

/** How long the platform may take to find out whether the internet can be reached. */
const PATIENCE = 2000;

/** Null while the platform has not found out yet. */
const isReachable = ({ isConnected, isInternetReachable }: Connection) =>
  isConnected === false ? false : isConnected && isInternetReachable;

export const ConnectivityManager = {
  /** Follows the platform's reports for the life of the app. Resolves after the first reading. */
  async subscribe(dispatch: Dispatch) {
    const read = async () =>
      ConnectivityManager.setConnected(dispatch, await ConnectivityManager.isServerReachable());
    subscribeToConnection((connection) => {
      const reachable = isReachable(connection);
      if (reachable === null) read();
      else ConnectivityManager.setConnected(dispatch, reachable);
    });
    await read();
  },

  /** Whether the device reports a way to the internet. Nothing is sent; not knowing counts as no. */
  async isServerReachable(): Promise<boolean> {
    const now = isReachable(await getConnection());
    if (now !== null) return now;

    let timer: ReturnType<typeof setTimeout> | undefined;
    let unsubscribe = () => {};
    const answer = await new Promise<boolean>((resolve) => {
      timer = setTimeout(resolve, PATIENCE, false);
      unsubscribe = subscribeToConnection((connection) => {
        const reachable = isReachable(connection);
        if (reachable !== null) resolve(reachable);
      });
    });
    clearTimeout(timer);
    unsubscribe();
    return answer;
  },

  setConnected(dispatch: Dispatch, isConnected: boolean) {
    dispatch({ type: 'global/SET_CONNECTIVITY', payload: { isConnected } });
    if (isConnected) actionQueue.start();
    else actionQueue.stop();
  },
};
