import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import type { User } from '#/core/records/UserModel';
import type { Loader } from '#/frame/loader';
import type { ConsentRecord } from './consents';

interface UserState {
  id: number | null;
  /** 1 a manager, 2 a tenant. */
  type: number | null;
  profile: User | null;
}

const initialState: UserState = { id: null, type: null, profile: null };

export const userActions = {
  getUser: createAction('user/GET_USER'),
  updateUserProfile: createAction<{
    user: User;
    forTenant: boolean;
    /** The user chose another language. */
    switchLanguage: boolean;
    loader: Loader;
  }>('user/UPDATE_USER_PROFILE'),
  setUser: createAction<User>('user/SET_USER_PROFILE'),
  setUserType: createAction<number>('user/SET_USER_TYPE'),
  setUserId: createAction<number | string>('user/SET_USER_ID'),
  addCustomConsent: createAction<{ needUpdateConsents: ConsentRecord[]; loader?: Loader }>('user/AGREE_TOS'),
};

export const userReducer = createReducer(initialState, (on) => {
  on.addCase(userActions.setUserId, (state, { payload }) => {
    state.id = Number(payload);
  });
  on.addCase(userActions.setUserType, (state, { payload }) => {
    state.type = payload;
  });
  on.addCase(userActions.setUser, (state, { payload }) => {
    state.profile = payload;
  });
});

export const userSelectors = { getCurrent: ({ panel }: RootState) => panel.user };
