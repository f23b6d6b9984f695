import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { globalActions, STATUS } from '#/frame/globalSlice';
import { LogIntercomEvent } from '#/frame/supportChat';
import { userSelectors } from '#/frame/user';
import { every } from '#/frame/workers';
import { currentSession } from '#/network/credentials';
import { errorMessage, writeErrorMessage } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import { fetchUser, showUser } from './fetchUser';
import { UserService } from './UserService';
import { userActions } from './userActions';

export const userWorkers = [
  every(userActions.getUser, (_, { dispatch }) => fetchUser(dispatch)),

  every(userActions.updateUserProfile, async ({ payload }, { dispatch, getState }) => {
    const { user, forTenant, switchLanguage, loader } = payload;
    const { profile: before } = userSelectors.getCurrent(getState());
    const session = currentSession();
    loader.start(250);
    try {
      const isQueued = (await UserService.updateUser(user, forTenant, before)) === QUEUED;
      const saved = isQueued ? user : await UserService.getUser();
      if (session !== currentSession()) return loader.stop();
      showUser(dispatch, saved);
      if (!isQueued && !forTenant) LogIntercomEvent(constants.IntercomEvents.Profile_Update);
      const { profileUpdated, profileUpdatedOtherLanguage } = strings.profileSettings.row;
      const text = switchLanguage ? profileUpdatedOtherLanguage : profileUpdated;
      loader.setStatus(STATUS.SUCCESS, 0, isQueued ? strings.offline.action : text);
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, writeErrorMessage(error));
      // The user can read the app in the chosen language all the same.
      UserModel.setLanguage(user);
      if (switchLanguage) dispatch(globalActions.switchLanguage());
    }
  }),

  every(userActions.addCustomConsent, async ({ payload }, { dispatch }) => {
    const { needUpdateConsents, loader } = payload;
    const session = currentSession();
    loader?.start();
    try {
      await Promise.all(needUpdateConsents.map(UserService.addCustomConsent));
      const user = await UserService.getUser();
      if (session === currentSession()) showUser(dispatch, user);
      loader?.stop();
    } catch (error) {
      loader?.setStatus(STATUS.ERROR, 100, errorMessage(error));
    }
  }),
];
