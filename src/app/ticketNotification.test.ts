import { authActions } from '#/auth/authSlice';
import { prefetches } from '#/auth/prefetch';
import type { Loader } from '#/frame/loader';
import * as navigation from '#/frame/navigationRef';
import { openNotification } from '#/frame/openNotification';
import { runSubmission } from '#/frame/useSubmit';
import * as connection from '#/platform/connection';
import { connectSample, until } from '../../test/sampleServer';
import { store } from './store';

const loader = { start: jest.fn(), stop: jest.fn(), setStatus: jest.fn() } as unknown as Loader;
const { dispatch, getState } = store;
const push = jest.spyOn(navigation, 'pushScreen').mockImplementation();
jest.spyOn(navigation.navigationRef, 'isReady').mockReturnValue(true);
jest.spyOn(console, 'debug').mockImplementation();
jest
  .spyOn(connection, 'getConnection')
  .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });
prefetches.length = 0;
connectSample();

const open = (ticketId: number, userId: number) =>
  dispatch(openNotification(ticketId, `T-${ticketId}`, `${userId}`, loader));

test('a notification opens its ticket as the user that it names', async () => {
  const username = 'many@sample.test';
  dispatch(authActions.loginMultiWithoutCode({ username, password: 'sample', loader }));
  await until(() => getState().auth.multiUser.users?.length === 3);
  const token = getState().auth.multiUser.token!;
  dispatch(authActions.loginAs({ username, token, userId: 1003, loader }));
  await until(() => getState().global.state === 'PANEL_MANAGER');

  open(405, 1003);
  await until(() => push.mock.calls.length === 1);
  expect(push).toHaveBeenLastCalledWith('TicketsChat', expect.objectContaining({ id: 405, name: 'T-405' }));

  // An account that this login doesn't have: the open panel stays, and no ticket opens in it.
  open(405, 1001);
  await until(() => jest.mocked(loader.setStatus).mock.calls.some(([status]) => status === 'error'));
  await new Promise((go) => setTimeout(go, 200));
  expect([push.mock.calls.length, getState().panel.user.id]).toEqual([1, 1003]);

  // What is being sent leaves as the user who sends it.
  let finish = () => {};
  const sending = new Promise<void>((done) => {
    finish = done;
  });
  runSubmission(loader, () => sending);
  open(404, 2004);
  await new Promise((go) => setTimeout(go, 200));
  expect(getState().panel.user.id).toBe(1003);
  const menus: object[] = [];
  store.subscribe(() => getState().panel.user.id === 2004 && menus.push(getState().panel.menu));
  finish();
  await until(() => push.mock.calls.length === 2);
  // The next user's panel opens at the first page of its menu.
  expect(menus[0]).toBe(getState().panel.menu);
  expect(getState().panel.user).toMatchObject({ id: 2004, type: 2 });
  expect(push).toHaveBeenLastCalledWith('TicketsChat', expect.objectContaining({ id: 404 }));
});
