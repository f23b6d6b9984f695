import type { UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { sendGeolocation } from '#/frame/sendGeolocation';
import { setUserType } from '#/frame/user';
import type { WorkerTools } from '#/frame/workers';
import { every } from '#/frame/workers';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import {
  currentSession,
  removeTmpAccessToken,
  setTmpAccessToken,
  startSession,
  storeLogin,
} from '#/network/credentials';
import { errorKey, errorMessage } from '#/network/errors';
import { actionQueue } from '#/network/offlineQueue';
import { signOutOfGoogle } from '#/platform/googleSignIn';
import { supportChat } from '#/platform/supportChat';
import { AuthService } from './AuthService';
import type { AccountLogin } from './authSlice';
import { authActions, authSelectors } from './authSlice';
import { loadPanel, setUser } from './openPanel';
import { createOptions } from './prefetch';
import { registerDevice } from './registerDevice';
import type { UserAuth } from './UserAuthModel';

const { MANAGER, TENANT } = constants.userType;

/** The first step of the login that is under way: a password, a code, Google or Apple. */
let firstStep: UnknownAction | undefined;

/** The only account behind a login name opens at once; of several the user chooses one. */
async function chooseAccount(
  username: string,
  { users, accessToken: token }: UserAuth,
  loader: Loader,
  { dispatch, getState }: WorkerTools,
) {
  const pushToken = authSelectors.getNotificationToken(getState());
  // Without push messages the app still works.
  if (pushToken)
    await AuthService.registerNotificationToken(pushToken, token)
      .then(() => AsyncStorageService.setItem('NOTIFICATION_TOKEN', pushToken))
      .catch(() => {});

  if (!users.length) throw new Error(strings.errors.unexpectedError);
  if (users.length === 1) {
    dispatch(authActions.loginAs({ username, userId: users[0].userId, token, loader }));
  } else {
    loader.stop();
    dispatch(authActions.setMultiUserSelection({ username, users, token }));
  }
}

/** Texts of our own for what the server refuses. */
const refusals = {
  LoginErrorUserBlocked: () => strings.errors.LoginErrorUserBlocked,
  OneTimeSecurityCodeVerificationFailed: () => strings.errors.OneTimeSecurityCodeVerificationFailed,
};

const refusalText = (error: unknown, keys: (keyof typeof refusals)[]) => {
  const key = keys.find((one) => one === errorKey(error));
  return key ? refusals[key]() : errorMessage(error);
};

/** Logs in as one account and opens its panel. A refused switch of account leaves the open panel as it is. */
async function loginAs(login: AccountLogin, loader: Loader, { dispatch, getState }: WorkerTools) {
  const before = currentSession();
  const reply = await AuthService.loginAs(login.username, login.userId, login.token);
  // A logout or another login came first.
  if (before !== currentSession()) return loader.stop();

  const { accessToken, refreshToken, type: userType } = reply;
  // Internal employees are listed, but have no panel.
  if (userType !== MANAGER && userType !== TENANT) throw new Error(strings.login.unauthorizedUser);
  const session = startSession();

  if (!reply.isTOSAccepted) {
    await setTmpAccessToken(accessToken, refreshToken);
    dispatch(authActions.setHasAcceptedTos(false));
    // The question about the terms stands on the login screen.
    if (globalSelectors.isLoggedIn(getState())) NavigationManager.pushToLogin(dispatch);
    return loader.stop();
  }

  firstStep = undefined;
  if (!(await storeLogin(session, { accessToken, refreshToken, userType }))) return loader.stop();
  await removeTmpAccessToken();
  // An account that a notification has switched to may have no support chat of its own.
  if (globalSelectors.isLoggedIn(getState())) supportChat.logout();
  dispatch(authActions.resetApp());
  // For the login screen, whatever leads back to it.
  dispatch(authActions.setLastUsername(login.username));
  dispatch(setUserType(userType));
  // What ended the login meanwhile has told the user why.
  if (!(await loadPanel(dispatch, userType))) return loader.stop();
  // An open panel starts anew with the next user, at the first page of the menu that is there by now.
  setUser(dispatch, reply.userId || login.userId, userType);

  loader.setStatus(STATUS.SUCCESS, 0, strings.login.success);
  // Android wants to see explained what the position is for; what follows below then waits for the answer.
  const needsExplanation = userType === MANAGER && Platform.OS === 'android';
  NavigationManager.pushToPanel(dispatch, userType, needsExplanation);
  registerDevice(dispatch);
  actionQueue.resume();
  if (needsExplanation) return;
  createOptions(userType, dispatch);
  dispatch(sendGeolocation());
}

export const loginWorkers = [
  every(authActions.loginMulti, async (action, tools) => {
    const { username, code = '', loader, token, isGoogleLogin, isAppleLogin } = action.payload;
    firstStep = action;
    startSession();
    loader.start();
    try {
      const request = isGoogleLogin
        ? AuthService.loginMultiUserWithGoogle(username, token)
        : isAppleLogin
          ? AuthService.loginMultiUserWithApple(username, token)
          : AuthService.loginMulti(username, code, token);
      await chooseAccount(username, await request, loader, tools);
    } catch (error) {
      tools.dispatch(
        authActions.setWrongCodeCounter(authSelectors.getWrongCodeCounter(tools.getState()) + 1),
      );
      const keys = ['LoginErrorUserBlocked', 'OneTimeSecurityCodeVerificationFailed'] as const;
      loader.setStatus(STATUS.ERROR, 0, refusalText(error, [...keys]));
      // The next attempt may choose another Google account.
      if (isGoogleLogin) signOutOfGoogle().catch(() => {});
    }
  }),

  every(authActions.loginMultiWithoutCode, async (action, tools) => {
    const { username, password, loader } = action.payload;
    firstStep = action;
    startSession();
    loader.start();
    try {
      const reply = await AuthService.loginMultiWithoutCode(username, password);
      await chooseAccount(username, reply, loader, tools);
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, refusalText(error, ['LoginErrorUserBlocked']));
    }
  }),

  every(authActions.loginAs, async (action, tools) => {
    const { loader, ...login } = action.payload;
    // A notification switches accounts without any other step.
    if (globalSelectors.isLoggedIn(tools.getState())) firstStep = action;
    loader.start(250);
    tools.dispatch(authActions.setMultiUserSelection());
    try {
      await loginAs(login, loader, tools);
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  }),

  every(authActions.repeatLogin, (_, { dispatch }) => firstStep && dispatch(firstStep)),
];
