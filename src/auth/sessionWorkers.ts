import type { Dispatch } from '@reduxjs/toolkit';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { globalActions, globalSelectors, STATE, STATUS } from '#/frame/globalSlice';
import { setMenu } from '#/frame/menu';
import { NavigationManager } from '#/frame/NavigationManager';
import { sendGeolocation } from '#/frame/sendGeolocation';
import { every } from '#/frame/workers';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { ConnectivityManager } from '#/network/connectivity';
import {
  checkAccess,
  currentSession,
  endLogin,
  forgetUser,
  getRawAccessToken,
  getRefreshToken,
  getUserId,
  getUserType,
  openStoredCaches,
  removeLogin,
  startSession,
  storeRefreshedTokens,
} from '#/network/credentials';
import { errorMessage } from '#/network/errors';
import { http } from '#/network/http';
import { AuthService } from './AuthService';
import { authActions } from './authSlice';
import { showUser } from './fetchUser';
import { leavePanel } from './leavePanel';
import { loadPanel, setUser } from './openPanel';
import { createOptions, getStoredProgress, resumePrefetch } from './prefetch';
import { registerDevice } from './registerDevice';
import { UserService } from './UserService';

/** A failure changes nothing: the old token serves until it expires. */
async function renewLogin() {
  const session = currentSession();
  try {
    const reply = await AuthService.refreshToken((await getRefreshToken()) ?? '');
    await storeRefreshedTokens(session, reply.accessToken, reply.refreshToken);
  } catch {
    // A refused login has ended by now, and with it the session.
  }
}

/** Whoever asks while the login is being renewed waits for that: a server may take each refresh token only once. */
function refreshToken() {
  http.renewal ??= renewLogin().finally(() => {
    http.renewal = undefined;
  });
  return http.renewal;
}

async function restoreUsername(dispatch: Dispatch) {
  const stored = await AsyncStorageService.getItem<string>('USERNAME');
  if (stored?.data) dispatch(authActions.setLastUsername(stored.data));
}

/** Opens the panel of the stored login: at once with what this device knows, then with the server's answers. */
async function openStoredPanel(dispatch: Dispatch) {
  const [userType, userId] = await Promise.all([getUserType(), getUserId()]);
  if (!userType || !userId) return false;
  const session = currentSession();

  setUser(dispatch, userId, userType);
  const { user, menu } = await UserService.getStored();
  const isKnown = user && menu;
  if (isKnown) {
    showUser(dispatch, user);
    dispatch(setMenu(menu));
    NavigationManager.pushToPanel(dispatch, userType);
  }
  await refreshToken();
  // Whatever ended the login meanwhile has shown the login screen.
  if (session !== currentSession() || !(await loadPanel(dispatch, userType))) return true;
  if (!isKnown) NavigationManager.pushToPanel(dispatch, userType);
  registerDevice(dispatch);
  dispatch(sendGeolocation());
  await resumePrefetch(userType, dispatch);
  return true;
}

export const sessionWorkers = [
  every(authActions.initApp, async (_, { dispatch, getState }) => {
    try {
      await openStoredCaches();
      await restoreUsername(dispatch);
      await ConnectivityManager.subscribe(dispatch);
      if ((await checkAccess()) && (await openStoredPanel(dispatch))) return;
      const hasExpired = !!(await getRawAccessToken());
      await removeLogin(startSession());
      if (hasExpired) leavePanel(dispatch);
    } finally {
      // Also when the storage can't be read: nobody stays at the loading screen.
      if (globalSelectors.getState(getState()) === STATE.LOADING) NavigationManager.pushToLogin(dispatch);
    }
  }),

  every(authActions.refreshToken, async ({ payload: { loader } }, { dispatch }) => {
    if (await checkAccess()) return refreshToken();
    await removeLogin(startSession());
    leavePanel(dispatch);
    loader.setStatus(STATUS.ERROR, 0, strings.errors.accessDenied);
  }),

  // The store is back at its first values by now and the login screen shows.
  every(authActions.disconnect, async ({ payload: { loader } }, { dispatch }) => {
    const session = startSession();
    http.cancelRequests();
    leavePanel(dispatch);
    try {
      // Before the server answers: the login must not come back when the app is closed meanwhile.
      await endLogin(session);
      const pushToken = (await AsyncStorageService.getItem<string>('NOTIFICATION_TOKEN'))?.data;
      await restoreUsername(dispatch);
      if (pushToken) dispatch(authActions.setNotificationToken(pushToken));

      const isConnected = await ConnectivityManager.isServerReachable();
      dispatch(globalActions.setConnectivity(isConnected));
      if (isConnected) {
        loader.start(250);
        await AuthService.finishLogout();
        await forgetUser(session);
      }
      loader.setStatus(STATUS.SUCCESS, 0, strings.disconnect.success);
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
    // A newer login keeps its panel.
    if (session === currentSession()) dispatch(authActions.resetApp());
  }),

  every(globalActions.setConnectivity, async ({ payload: { isConnected } }, { dispatch, getState }) => {
    if (isConnected) AuthService.finishLogout().catch(() => {});
    const isBack = isConnected && !globalSelectors.wasConnected(getState());
    if (!isBack || !(await checkAccess()) || (await getStoredProgress()) >= 100) return;
    createOptions(await getUserType(), dispatch);
  }),

  every(authActions.setAndroidAcceptedLocationPermission, (_, { dispatch }) => {
    NavigationManager.pushToPanel(dispatch, constants.userType.MANAGER);
    createOptions(constants.userType.MANAGER, dispatch);
    dispatch(sendGeolocation());
  }),
];
