import type { Dispatch } from '@reduxjs/toolkit';
import type { User } from '#/core/records/UserModel';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { globalActions, STATUS } from '#/frame/globalSlice';
import { setUser } from '#/frame/user';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { currentSession, removeLogin, startSession } from '#/network/credentials';
import { errorMessage } from '#/network/errors';
import { leavePanel } from './leavePanel';
import { UserService } from './UserService';

const { keys } = AsyncStorageService;

/** From now on the app shows this profile and speaks its language; open screens draw their texts again. */
export function showUser(dispatch: Dispatch, user: User) {
  const language = strings.getLanguage();
  UserModel.setLanguage(user);
  dispatch(setUser(user));
  if (language !== strings.getLanguage()) dispatch(globalActions.switchLanguage());
}

/**
 * Loads the profile of the signed-in user. When the server fails, the profile last known on this device
 * serves; without one the login ends. False when the login ended meanwhile.
 */
export async function fetchUser(dispatch: Dispatch): Promise<boolean> {
  const session = currentSession();
  let user: User;
  try {
    user = await UserService.getUser();
  } catch (error) {
    if (session !== currentSession()) return false;
    dispatch(globalActions.setLoader(STATUS.ERROR, `${strings.errors.getUser}: ${errorMessage(error)}`));
    const { user: stored } = await UserService.getStored();
    if (!stored) {
      await removeLogin(startSession());
      leavePanel(dispatch);
      return false;
    }
    user = stored;
  }
  if (session !== currentSession()) return false;
  showUser(dispatch, user);
  await Promise.allSettled([
    AsyncStorageService.setItem(keys.CURRENT_USER_PERMISSIONS, user.permissions),
    AsyncStorageService.setItem(keys.USER_DATA, JSON.stringify(user)),
  ]);
  return session === currentSession();
}
