import type { Dispatch } from '@reduxjs/toolkit';
import { delay } from 'es-toolkit';
import { constants } from '#/core/constants';
import { dateLocale } from '#/core/dates';
import { globalActions } from '#/frame/globalSlice';
import { setMenu } from '#/frame/menu';
import { setUserId, setUserType } from '#/frame/user';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { currentSession } from '#/network/credentials';
import { NetworkService } from '#/network/NetworkService';
import { setCrashUser } from '#/platform/crashReports';
import { fetchUser } from './fetchUser';
import { UserService } from './UserService';

const { timeTracking } = endpoints;

/** So long after a failure the menu is asked for again; after a second one twice as long, and so on up to a minute. */
const PATIENCE = 5000;

export function setUser(dispatch: Dispatch, userId: number, userType: number) {
  setCrashUser(userId);
  dispatch(setUserId(userId));
  dispatch(setUserType(userType));
}

/** Loads what a panel shows first: the user's profile and menu. False when the login ended meanwhile. */
export async function loadPanel(dispatch: Dispatch, userType: number): Promise<boolean> {
  const session = currentSession();
  loadTimeSettings(dispatch, userType);
  const [isSignedIn, { menu, isKnown }] = await Promise.all([
    fetchUser(dispatch),
    UserService.getMenu(userType),
  ]);
  if (!isSignedIn || session !== currentSession()) return false;
  dispatch(setMenu(menu));
  if (!isKnown) askForMenu(dispatch, userType);
  return true;
}

/** Without the server's menu most pages are missing: it is asked for until it is there or the login ends. */
async function askForMenu(dispatch: Dispatch, userType: number, pause = PATIENCE) {
  const session = currentSession();
  await delay(pause);
  if (session !== currentSession()) return;
  const { menu, isKnown } = await UserService.getMenu(userType);
  if (session !== currentSession()) return;
  if (isKnown) dispatch(setMenu(menu));
  else askForMenu(dispatch, userType, Math.min(2 * pause, 60_000));
}

/** Small facts that the time pages follow. The app works without them, so nobody waits and no failure counts. */
function loadTimeSettings(dispatch: Dispatch, userType: number) {
  const session = currentSession();
  const tell = <T>(answer: Promise<T>, use: (value: T) => void) =>
    answer.then((value) => session === currentSession() && use(value)).catch(() => {});

  // Tenants have no projects, and the server refuses to look.
  if (userType !== constants.userType.TENANT)
    tell(
      NetworkService.getResource({
        save: true,
        method: 'POST',
        endpoint: timeTracking.checkIsManagerInAtLeastOneProject,
        storageKey: AsyncStorageService.keys.IS_MANAGER_IN_AT_LEAST_ON_PROJECT,
        toState: (reply): boolean => reply?.permissions?.isManagerInAtLeastOneProject,
      }),
      (isManager) => dispatch(globalActions.setIsManagerInAtLeastOneProject(isManager)),
    );
  tell(
    NetworkService.getResource({
      save: true,
      endpoint: timeTracking.getWeekStartOfday,
      storageKey: 'START_DAY_OF_WEEK',
      toState: (reply): number => reply?.data ?? 0,
    }),
    (day) => {
      dateLocale.setWeekStart(day);
      dispatch(globalActions.setStartDayOfWeek(day));
    },
  );
}
