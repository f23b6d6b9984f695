import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import type { Loader } from '#/frame/loader';
import type { AccountChoice } from './UserAuthModel';

type WithLoader<T = unknown> = T & { loader: Loader };

/** The login as one of the users behind a login name. */
export interface AccountLogin {
  username: string;
  userId: number;
  /** Of the login that told the accounts; a stored access token when a notification switches accounts. */
  token: string;
}

export interface MultiLogin {
  username: string;
  /** The e-mailed code. */
  code?: string;
  /** Of the step before: the password check, Google or Apple. */
  token: string;
  isGoogleLogin?: boolean;
  isAppleLogin?: boolean;
}

interface AuthState {
  /** The accounts to choose from, while there are several. */
  multiUser: { username?: string; users?: AccountChoice[]; token?: string };
  lastUsername: string;
  /** The phone's address for push messages. */
  notificationToken: string | null;
  hasAcceptedTos: boolean;
  wrongCodeCounter: number;
}

const initialState: AuthState = {
  multiUser: {},
  lastUsername: '',
  notificationToken: null,
  hasAcceptedTos: true,
  wrongCodeCounter: 0,
};

export const authActions = {
  loginMulti: createAction<WithLoader<MultiLogin>>('auth/LOGIN_MULTI'),
  loginMultiWithoutCode: createAction<WithLoader<{ username: string; password: string }>>(
    'auth/LOGIN_MULTI_WITHOUT_CODE',
  ),
  loginAs: createAction<WithLoader<AccountLogin>>('auth/LOGIN_AS'),
  /** Opens the choice of an account; without arguments it closes. */
  setMultiUserSelection: createAction(
    'auth/SET_MULTIUSER_SELECTION',
    (choice: AuthState['multiUser'] = {}) => ({
      payload: choice,
    }),
  ),
  disconnect: createAction<WithLoader>('auth/DISCONNECT'),
  refreshToken: createAction<WithLoader>('auth/REFRESH_TOKEN'),
  initApp: createAction<WithLoader>('auth/INIT_APP'),
  resetApp: createAction('auth/RESET_APP'),
  setLastUsername: createAction('auth/SET_LAST_USERNAME', (lastUsername: string) => ({
    payload: { lastUsername },
  })),
  setNotificationToken: createAction('auth/SET_NOTIFICATION_TOKEN', (notificationToken: string | null) => ({
    payload: { notificationToken },
  })),
  setHasAcceptedTos: createAction('auth/SET_HAS_ACCEPTED_TOS', (hasAcceptedTos: boolean) => ({
    payload: { hasAcceptedTos },
  })),
  /** Begins the last login anew, now that its user has accepted the terms of service. */
  repeatLogin: createAction('auth/REPEAT_LOGIN'),
  setWrongCodeCounter: createAction<number>('auth/SET_WRONG_CODE_COUNTER'),
  setAndroidAcceptedLocationPermission: createAction('auth/ANDROID_ACCEPTED_LOCATION_PERMISSION'),
};

export const authReducer = createReducer(initialState, (on) => {
  on.addCase(authActions.setMultiUserSelection, (state, { payload }) => {
    state.multiUser = payload;
  });
  on.addCase(authActions.setLastUsername, (state, { payload }) => Object.assign(state, payload));
  on.addCase(authActions.setNotificationToken, (state, { payload }) => Object.assign(state, payload));
  on.addCase(authActions.setHasAcceptedTos, (state, { payload }) => Object.assign(state, payload));
  on.addCase(authActions.setWrongCodeCounter, (state, { payload }) => {
    state.wrongCodeCounter = payload;
  });
});

export const authSelectors = {
  getMultiUser: ({ auth }: RootState) => auth.multiUser,
  getUserType: ({ panel }: RootState) => panel.user.type,
  getNotificationToken: ({ auth }: RootState) => auth.notificationToken,
  getWrongCodeCounter: ({ auth }: RootState) => auth.wrongCodeCounter,
};
