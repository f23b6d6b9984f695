import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '#/app/store';
import { AuthService } from '#/auth/AuthService';
import { authActions } from '#/auth/authSlice';
import { globalSelectors } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import { useLoader } from '#/frame/loader';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getRawAccessToken, shouldRefreshAccessToken } from '#/network/credentials';
import { keyValue } from '#/network/keyValue';
import type { PushData } from '#/platform/push';
import {
  getLaunchPush,
  getPushToken,
  isPushPermitted,
  requestPushPermission,
  subscribeToPushOpened,
  subscribeToPushToken,
} from '#/platform/push';

/** One notification waits here until a panel can open its ticket. */
const PARKED = 'TicketDetail';
const park = (data: PushData) => keyValue.set(PARKED, JSON.stringify(data));

/** What opens the ticket of a notification; null for other notifications and for broken ones. */
export function ticketOf(parked: string | null) {
  let data: PushData;
  try {
    data = JSON.parse(parked ?? 'null') ?? {};
  } catch {
    return null;
  }
  const { category, IssueId, GeneratedId, UserId } = data;
  const isTicket = ['ISSUE_NEW', 'ISSUE_UPDATE'].includes(category);
  // Anybody can send a message: its ids end up in paths.
  return isTicket && /^\d+$/.test(IssueId) && /^\d+$/.test(UserId)
    ? { ticketId: IssueId, ticketName: GeneratedId, userId: UserId }
    : null;
}

/**
 * Keeps the phone registered for push messages and opens the ticket of a tapped one. Gives the function to
 * call when a panel has opened.
 */
export function useNotifications() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { getState } = useStore<RootState>();
  const isPanelOpen = useSelector(globalSelectors.isLoggedIn);

  async function openParked() {
    if (!globalSelectors.isLoggedIn(getState())) return;
    const parked = await keyValue.get(PARKED);
    if (!parked) return;
    // Taken out first: whatever it holds, it does no harm twice.
    await keyValue.remove(PARKED);
    const ticket = ticketOf(parked);
    if (ticket)
      dispatch({ type: 'ticketDetail/GET_TICKET_FROM_NOTIFICATION', payload: { ...ticket, loader } });
  }

  useEffect(() => {
    const opened = subscribeToPushOpened((data) => {
      park(data).then(() => setTimeout(openParked, 1000));
      refreshSoonExpired(loader);
    });
    const token = subscribeToPushToken((value) => dispatch(authActions.setNotificationToken(value)));
    const state = AppState.addEventListener('change', (next) => {
      if (next === 'active') setTimeout(openParked, 1000);
    });
    getLaunchPush().then(
      (data) => data && park(data),
      () => {},
    );
    return () => {
      opened();
      token();
      state.remove();
    };
  }, []);

  async function refreshSoonExpired(loader: Loader) {
    if (await shouldRefreshAccessToken()) dispatch(authActions.refreshToken({ loader }));
  }

  useEffect(() => {
    if (isPanelOpen) registerDevice().catch(() => {});
  }, [isPanelOpen]);

  async function registerDevice() {
    if (!(await isPushPermitted()) && !(await requestPushPermission())) return;
    const token = await getPushToken();
    const accessToken = await getRawAccessToken();
    if (!token || !accessToken) return;
    dispatch(authActions.setNotificationToken(token));
    await AuthService.registerNotificationToken(token, accessToken);
    // The logout reads it there to end the messages.
    await AsyncStorageService.setItem('NOTIFICATION_TOKEN', token);
  }

  return () => setTimeout(openParked, 1000);
}
