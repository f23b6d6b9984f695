import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import type { User } from '#/core/records/UserModel';

interface UserState {
  id: number | null;
  /** 1 a manager, 2 a tenant. */
  type: number | null;
  profile: User | null;
}

const initialState: UserState = { id: null, type: null, profile: null };

/** Who is signed in. Only the login writes it; every feature reads it. */
export const setUser = createAction<User>('user/SET_USER_PROFILE');
export const setUserType = createAction<number>('user/SET_USER_TYPE');
export const setUserId = createAction<number | string>('user/SET_USER_ID');

export const userReducer = createReducer(initialState, (on) => {
  on.addCase(setUserId, (state, { payload }) => {
    state.id = Number(payload);
  });
  on.addCase(setUserType, (state, { payload }) => {
    state.type = payload;
  });
  on.addCase(setUser, (state, { payload }) => {
    state.profile = payload;
  });
});

export const userSelectors = { getCurrent: ({ panel }: RootState) => panel.user };
