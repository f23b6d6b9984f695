import type { UnknownAction } from '@reduxjs/toolkit';
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { globalActions } from '#/frame/globalSlice';
import { keyValue } from '#/network/keyValue';
import { useNotifications } from './notifications';
import { rootReducer } from './rootReducer';

const opened: UnknownAction[] = [];
let renewals = 0;
let reloads = 0;
const store = configureStore({
  reducer: rootReducer,
  middleware: () =>
    [
      () => (next: any) => (action: any) => {
        if (action.type === 'ticketDetail/GET_TICKET_FROM_NOTIFICATION') opened.push(action);
        if (action.type === 'auth/REFRESH_TOKEN') renewals++;
        if (globalActions.reload.match(action)) reloads++;
        return next(action);
      },
    ] as any,
});
let leaveApp: () => void;
let returnToApp: () => void;
let panelOpened: () => void;

/** The event, and the time until its notification is looked at. */
const after = (event: () => void) =>
  act(async () => {
    event();
    await jest.advanceTimersByTimeAsync(1000);
  });

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    leaveApp = () => listener('background');
    returnToApp = () => listener('active');
    return { remove() {} } as never;
  });
  const { result } = await renderHook(useNotifications, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  panelOpened = () => result.current();
  opened.length = 0;
  store.dispatch(globalActions.setState('PANEL_TENANT'));
});

test.each([
  ['soon', 1, 3600],
  ['in a week', 0, 7 * 86_400],
  ['long ago', 0, -3600],
])('an app that wakes up with a login that ends %s renews it %i times', async (_, times, seconds) => {
  renewals = 0;
  const claims = { exp: Date.now() / 1000 + seconds };
  await keyValue.set('ACCESS_TOKEN', `e30.${btoa(JSON.stringify(claims))}.x`);
  await after(returnToApp);
  expect(renewals).toBe(times);
});

test.each([
  [4, 0],
  [6, 1],
])('after %i minutes away open pages are asked for again %i times', async (minutes, times) => {
  reloads = 0;
  leaveApp();
  jest.setSystemTime(Date.now() + minutes * 60_000);
  await after(returnToApp);
  expect(reloads).toBe(times);
});

const ticket = { category: 'ISSUE_NEW', IssueId: '12', GeneratedId: 'T-12', UserId: '7' };

test.each([
  ['a new ticket', 1, ticket],
  ['another matter', 0, { ...ticket, category: 'PAYMENT' }],
  ['a crafted id', 0, { ...ticket, IssueId: '12/../../Users' }],
  ['nobody', 0, { ...ticket, UserId: undefined }],
  ['nothing', 0, null],
  ['half a text', 0, '{"category":"ISS'],
])('a notification of %s is taken out and opens %i tickets', async (_, tickets, parked) => {
  await keyValue.set('TicketDetail', typeof parked === 'string' ? parked : JSON.stringify(parked));
  await after(returnToApp);
  expect(await keyValue.get('TicketDetail')).toBeNull();
  expect(opened).toHaveLength(tickets);
});

test('on the login screen a notification waits for the panel, where it opens once', async () => {
  store.dispatch(globalActions.setState('LOGIN'));
  await keyValue.set('TicketDetail', JSON.stringify(ticket));
  await after(returnToApp);
  expect(opened).toHaveLength(0);

  store.dispatch(globalActions.setState('PANEL_TENANT'));
  await after(() => {
    returnToApp();
    panelOpened();
  });
  expect(opened).toMatchObject([{ payload: { ticketId: '12', ticketName: 'T-12', userId: '7' } }]);
});
