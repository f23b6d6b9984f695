import { createAction } from '@reduxjs/toolkit';
import type { User } from '#/core/records/UserModel';
import type { Loader } from '#/frame/loader';
import type { ConsentRecord } from './consents';

export const userActions = {
  getUser: createAction('user/GET_USER'),
  updateUserProfile: createAction<{
    user: User;
    forTenant: boolean;
    /** The user chose another language. */
    switchLanguage: boolean;
    loader: Loader;
  }>('user/UPDATE_USER_PROFILE'),
  addCustomConsent: createAction<{ needUpdateConsents: ConsentRecord[]; loader?: Loader }>('user/AGREE_TOS'),
};
