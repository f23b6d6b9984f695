import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { authActions } from '#/auth/authSlice';
import { globalActions, globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { openNotification } from '#/frame/openNotification';
import { checkAccess, shouldRefreshAccessToken } from '#/network/credentials';
import { keyValue } from '#/network/keyValue';
import type { PushData } from '#/platform/push';
import { getLaunchPush, subscribeToPushOpened, subscribeToPushToken } from '#/platform/push';
import type { RootState } from './store';

/** One notification waits here until a panel can open its ticket. */
const PARKED = 'TicketDetail';
const park = (data: PushData) => keyValue.set(PARKED, JSON.stringify(data));

function parse(parked: string): Partial<PushData> {
  try {
    return JSON.parse(parked) ?? {};
  } catch {
    return {};
  }
}

/**
 * Opens the ticket of a tapped notification: when the app comes back, else when the next panel has opened.
 * Gives the function to call when a panel has.
 */
export function useNotifications() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { getState } = useStore<RootState>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function openParked(categories?: string[]) {
    if (!globalSelectors.isLoggedIn(getState())) return;
    const parked = await keyValue.get(PARKED);
    if (!parked) return;
    // Taken out first: whatever it holds, it does no harm twice.
    await keyValue.remove(PARKED);
    const { category = '', IssueId = '', GeneratedId = '', UserId = '' } = parse(parked);
    if (categories && !categories.includes(category)) return;
    // Anybody can send a message: its ids end up in paths.
    if (!/^\d+$/.test(IssueId) || !/^\d+$/.test(UserId)) return;
    dispatch(openNotification(IssueId, GeneratedId, UserId, loader));
  }

  /** The one timer keeps a panel that opens while the app comes back from opening the ticket twice. */
  function openSoon(categories?: string[]) {
    clearTimeout(timer.current);
    timer.current = setTimeout(openParked, 1000, categories);
  }

  async function renewLogin() {
    if (globalSelectors.isLoggedIn(getState()) && (await shouldRefreshAccessToken()))
      dispatch(authActions.refreshToken({ loader }));
  }

  useEffect(() => {
    const endings = [
      subscribeToPushOpened(async (data) => {
        await park(data);
        await renewLogin();
      }),
      subscribeToPushToken((token) => dispatch(authActions.setNotificationToken(token))),
    ];
    let leftAt = Date.now();
    const appState = AppState.addEventListener('change', async (state) => {
      if (state !== 'active') {
        leftAt = Date.now();
        return;
      }
      const wasLongAway = Date.now() - leftAt > 5 * 60_000;
      openSoon(['ISSUE_NEW', 'ISSUE_UPDATE']);
      // Phones keep an app asleep for weeks, without a start that would renew the login. One that has run out ends
      // with its next request: it may be offline.
      if (await checkAccess()) await renewLogin();
      // What open pages show may be days old.
      if (wasLongAway) dispatch(globalActions.reload());
    });
    getLaunchPush().then(
      (data) => data && park(data),
      () => {},
    );
    return () => {
      for (const end of endings) end();
      appState.remove();
    };
  }, []);

  return () => openSoon();
}
