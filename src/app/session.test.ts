import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError } from 'axios';
import { Platform } from 'react-native';
import { AuthService } from '#/auth/AuthService';
import { authActions } from '#/auth/authSlice';
import { prefetches } from '#/auth/prefetch';
import { UserService } from '#/auth/UserService';
import { userActions } from '#/auth/userActions';
import { globalActions, globalSelectors } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getRawAccessToken, getUserId } from '#/network/credentials';
import { http } from '#/network/http';
import { actionQueue } from '#/network/offlineQueue';
import * as connection from '#/platform/connection';
import type { DialogButton } from '#/platform/dialogs';
import { showAlert } from '#/platform/dialogs';
import { app } from '../../sample-server/app';
import { store } from './store';

jest.mock('#/platform/showAlert', () => ({
  showAlert: jest.fn((_title: string, _message: string, buttons?: DialogButton[]) =>
    buttons?.[0]?.onPress?.(),
  ),
}));

const loader = { start: jest.fn(), stop: jest.fn(), setStatus: jest.fn() } as unknown as Loader;
const online = { isConnected: true, isInternetReachable: true, isWiFi: true };
jest.spyOn(console, 'debug').mockImplementation();
jest.spyOn(connection, 'subscribeToConnection').mockReturnValue(() => {});
// Their many requests would make the others wait.
prefetches.length = 0;
const { dispatch, getState } = store;
const screen = () => globalSelectors.getState(getState());
const user = () => getState().panel.user;

/** Special answers of the server, by path; a promise makes it slow. */
const special = new Map<string, () => Promise<number | undefined> | number | undefined>();

/** The sample company answers in this process. */
http.client.defaults.adapter = async (request: InternalAxiosRequestConfig) => {
  const url = new URL(http.client.getUri(request));
  const status = await special.get(url.pathname)?.();
  const reply = status
    ? new Response('{"errorMessage":"Out of order"}', { status })
    : await app.request(url.pathname + url.search, {
        method: request.method?.toUpperCase(),
        headers: request.headers.toJSON() as Record<string, string>,
        body: request.data,
      });
  const response = {
    status: reply.status,
    statusText: '',
    data: await reply.json(),
    headers: {},
    config: request,
  };
  if (reply.ok) return response;
  throw new AxiosError(`Request failed with status code ${reply.status}`, '', request, null, response);
};

async function until(isTrue: () => boolean) {
  for (let tries = 0; tries < 800 && !isTrue(); tries++)
    await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isTrue()).toBe(true);
}

const logIn = (username: string) =>
  dispatch(authActions.loginMultiWithoutCode({ username, password: 'sample', loader }));

beforeEach(async () => {
  special.clear();
  jest.clearAllMocks();
  jest.spyOn(connection, 'getConnection').mockResolvedValue(online);
  dispatch(authActions.disconnect({ loader }));
  await until(() => jest.mocked(loader.setStatus).mock.calls.length > 0);
  jest.clearAllMocks();
});

test('a password opens the panel of the only account, with its profile and menu', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  expect(user()).toMatchObject({ id: 1001, type: 1, profile: { email: 'manager@sample.test' } });
  expect(getState().panel.menu.openTickets.displayList).toBe(true);
  expect(await getUserId()).toBe(1001);
});

test('what a user has set in the profile on another device is set anew without a question', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  const profile = user().profile!;
  await UserService.updateUser({ ...profile, notifyFrom: 540 }, false, profile);
  const change = { user: { ...profile, notifyFrom: 600 }, forTenant: false, switchLanguage: false };
  dispatch(userActions.updateUserProfile({ ...change, loader }));
  await until(() => user().profile?.notifyFrom === 600);
});

test('on Android a manager reads what the position is for before the panel opens', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER_LOCATION_PERMISSION');
  dispatch(authActions.setAndroidAcceptedLocationPermission());
  await until(() => screen() === 'PANEL_MANAGER');
  platform.restore();
});

test('a wrong password says so and leaves no login behind', async () => {
  dispatch(authActions.loginMultiWithoutCode({ username: 'tenant@sample.test', password: 'no', loader }));
  await until(() => jest.mocked(loader.setStatus).mock.calls.length > 0);
  expect(loader.setStatus).toHaveBeenCalledWith('error', 0, expect.stringContaining('incorrect'));
  expect(await getRawAccessToken()).toBeNull();
});

test('of several accounts the user chooses one', async () => {
  logIn('many@sample.test');
  await until(() => getState().auth.multiUser.users?.length === 3);
  const { username = '', token = '', users = [] } = getState().auth.multiUser;
  dispatch(authActions.loginAs({ username, token, userId: users[2].userId, loader }));
  await until(() => screen() === 'PANEL_TENANT');
  expect(user().id).toBe(users[2].userId);
});

test('the terms of service come before the panel, also of a company without a refund policy', async () => {
  special.set('/api/ApplicationSettings/CustomPages/CurrentUser/RefundPolicy', () => 404);
  logIn('terms@sample.test');
  await until(() => !getState().auth.hasAcceptedTos);
  expect([screen(), await getRawAccessToken()]).toEqual(['LOGIN', null]);

  await AuthService.acceptTermsOfServiceWithConsent({
    acceptedDocuments: await AuthService.fetchAllTOS(),
    isAcceptTermsAndConditions: true,
    isReceiveOffers: false,
    isReceiveProductNewsLetters: false,
    uuid: '',
    uuidType: '',
  });
  dispatch(authActions.repeatLogin());
  await until(() => screen() === 'PANEL_TENANT');
});

test('a login whose profile can not be read ends, and says why', async () => {
  special.set('/api/Users/Current', () => 500);
  logIn('tenant@sample.test');
  await until(() => jest.mocked(loader.stop).mock.calls.length > 0);
  expect([screen(), await getRawAccessToken()]).toEqual(['LOGIN', null]);
  expect(getState().global.loader.text).toContain('Out of order');
});

test('a menu that was lost at the login comes later, and the server is asked ever more rarely', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const asked: number[] = [];
  special.set('/api/Menus', () => {
    asked.push(Date.now());
    return Promise.reject(new AxiosError('Network Error'));
  });
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  const hasTickets = () => getState().panel.menu.openTickets.displayList;
  expect(hasTickets()).toBe(false);
  for (const seconds of [5, 10, 20, 40, 60, 60]) await jest.advanceTimersByTimeAsync(seconds * 1000 + 100);
  const pauses = asked.slice(1).map((time, index) => Math.round((time - asked[index]!) / 1000));
  expect(pauses).toEqual([5, 10, 20, 40, 60, 60]);
  special.clear();
  await jest.advanceTimersByTimeAsync(60_000);
  await until(hasTickets);
  jest.useRealTimers();
});

test('a refused switch of account leaves the open panel as it is', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  const token = await getRawAccessToken();
  dispatch(authActions.loginAs({ username: 'manager@sample.test', userId: 9, token: token!, loader }));
  await until(() => jest.mocked(loader.setStatus).mock.calls.some(([status]) => status === 'error'));
  expect([screen(), user().id, await getRawAccessToken()]).toEqual(['PANEL_MANAGER', 1001, token]);
});

test('a logout that takes long does not touch the login that came after it', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  let answer: (() => void) | undefined;
  special.set('/api/Auth/Logout', () => new Promise((resolve) => (answer = () => resolve(undefined))));
  dispatch(authActions.disconnect({ loader }));
  expect(screen()).toBe('LOGIN');
  await until(() => !!answer);
  // Who closes the app now does not find the old login again.
  expect(await getRawAccessToken()).toBeNull();
  logIn('tenant@sample.test');
  await until(() => screen() === 'PANEL_TENANT');
  answer!();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect([screen(), user().id, await getUserId()]).toEqual(['PANEL_TENANT', 2001, 2001]);
  expect(getState().auth.lastUsername).toBe('tenant@sample.test');
});

test('a logout without a connection is finished at the next one, before anybody else logs in', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  await AsyncStorageService.setItem('NOTIFICATION_TOKEN', 'phone');
  const asked: string[] = [];
  for (const path of ['PushNotification/action/unregister', 'Auth/Logout', 'Auth/LoginMultiUser'])
    special.set(`/api/${path}`, () => {
      asked.push(path);
      return undefined;
    });
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ ...online, isConnected: false, isInternetReachable: false });
  jest.mocked(loader.setStatus).mockClear();
  dispatch(authActions.disconnect({ loader }));
  await until(() => jest.mocked(loader.setStatus).mock.calls.length > 0);
  expect([asked, await getRawAccessToken()]).toEqual([[], null]);

  jest.spyOn(connection, 'getConnection').mockResolvedValue(online);
  logIn('tenant@sample.test');
  await until(() => screen() === 'PANEL_TENANT');
  expect(asked).toEqual(['PushNotification/action/unregister', 'Auth/Logout', 'Auth/LoginMultiUser']);
});

test('a login that is being renewed is not renewed twice: its refresh token may serve only once', async () => {
  logIn('manager@sample.test');
  await until(() => screen() === 'PANEL_MANAGER');
  const renew = jest.spyOn(AuthService, 'refreshToken');
  dispatch(authActions.refreshToken({ loader }));
  dispatch(authActions.refreshToken({ loader }));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(renew).toHaveBeenCalledTimes(1);
});

describe('at a start with a stored login', () => {
  beforeEach(async () => {
    logIn('manager@sample.test');
    await until(() => screen() === 'PANEL_MANAGER');
    dispatch(globalActions.setState('LOADING'));
    dispatch(authActions.resetApp());
    dispatch(authActions.setLastUsername(''));
  });

  test('the panel opens before the server has answered, and a failing server does not log out', async () => {
    let fail: (() => void) | undefined;
    special.set('/api/Auth/RefreshToken', () => new Promise((resolve) => (fail = () => resolve(500))));
    dispatch(authActions.initApp({ loader }));
    await until(() => screen() === 'PANEL_MANAGER');
    expect(user().profile?.name).toBe('Claire Fontaine');
    await until(() => !!fail);
    fail!();

    special.set('/api/Auth/RefreshToken', () => 500);
    special.set('/api/Users/Current', () => 500);
    dispatch(authActions.initApp({ loader }));
    await until(() => getState().global.loader.text.includes('Out of order'));
    expect([screen(), !!(await getRawAccessToken())]).toEqual(['PANEL_MANAGER', true]);
  });

  test('the panel opens without a connection', async () => {
    jest
      .spyOn(connection, 'getConnection')
      .mockResolvedValue({ ...online, isConnected: false, isInternetReachable: false });
    special.set('/api/Auth/RefreshToken', () => Promise.reject(new AxiosError('Network Error')));
    dispatch(authActions.initApp({ loader }));
    await until(() => screen() === 'PANEL_MANAGER');
    expect(user().profile?.name).toBe('Claire Fontaine');
    expect(getState().panel.menu.openTickets.displayList).toBe(true);
    expect(getState().global.connectivity.isConnected).toBe(false);
  });

  test('a profile that was changed without a connection shows so until the server has answered', async () => {
    const phone = (isConnected: boolean) =>
      jest
        .spyOn(connection, 'getConnection')
        .mockResolvedValue({ ...online, isConnected, isInternetReachable: isConnected });
    const change = {
      user: { ...user().profile!, firstName: 'Zoé' },
      forTenant: false,
      switchLanguage: false,
    };
    phone(false);
    dispatch(userActions.updateUserProfile({ ...change, loader }));
    await until(() => user().profile?.firstName === 'Zoé');

    // At the next start the server still knows the old one.
    phone(true);
    dispatch(authActions.initApp({ loader }));
    await until(() => screen() === 'PANEL_MANAGER');
    expect([user().profile?.firstName, (await UserService.getUser()).firstName]).toEqual(['Zoé', 'Zoé']);

    // It refuses the change.
    special.set('/api/Users/Current', () => 400);
    await actionQueue.init(dispatch);
    await until(() => jest.mocked(showAlert).mock.calls.length > 0);
    special.clear();
    dispatch(userActions.getUser());
    await until(() => user().profile?.firstName === 'Claire');
  });

  test('a refused login leads to the login screen, with its name, and stays there', async () => {
    special.set('/api/Auth/RefreshToken', () => 401);
    http.configure({ onUnauthorized: () => dispatch(globalActions.setState('LOGIN')) });
    dispatch(authActions.initApp({ loader }));
    await until(() => screen() === 'LOGIN');
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect([screen(), await getRawAccessToken()]).toEqual(['LOGIN', null]);
    expect(getState().auth.lastUsername).toBe('manager@sample.test');
  });
});
