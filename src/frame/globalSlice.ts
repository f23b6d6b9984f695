import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';

/** What the loading overlay shows. */
export const STATUS = { HIDDEN: 'hidden', LOADING: 'loading', SUCCESS: 'success', ERROR: 'error' } as const;
export type LoaderStatus = (typeof STATUS)[keyof typeof STATUS];

/** Which part of the app fills the screen. */
export const STATE = {
  LOADING: 'LOADING',
  LOGIN: 'LOGIN',
  PANEL_TENANT: 'PANEL_TENANT',
  PANEL_MANAGER: 'PANEL_MANAGER',
  PANEL_MANAGER_LOCATION_PERMISSION: 'PANEL_MANAGER_LOCATION_PERMISSION',
} as const;
export type AppState = keyof typeof STATE;

export type GlobalState = {
  loader: { status: LoaderStatus; text: string; color?: string | null };
  state: AppState;
  connectivity: { isConnected: boolean; wasConnected: boolean };
  /** Flips at every switch of language or time zone, so that screens that stay open draw their texts again. */
  languageChange: boolean;
  isActionQueueEmpty: boolean;
  /** Rises when the server may hold news of this device's own: open lists and records load again. */
  reloadCount: number;
  setIsManagerInAtLeastOneProject: boolean;
  startDayOfWeek: number;
  getTimerId: number | string | null;
  getOngoingTimerData: Record<string, any> | null;
};

const initialState: GlobalState = {
  loader: { status: STATUS.HIDDEN, text: '', color: null },
  state: STATE.LOADING,
  connectivity: { isConnected: true, wasConnected: true },
  languageChange: false,
  isActionQueueEmpty: true,
  reloadCount: 0,
  setIsManagerInAtLeastOneProject: false,
  startDayOfWeek: 0,
  getTimerId: null,
  getOngoingTimerData: null,
};

export const globalActions = {
  setLoader: createAction('global/SET_LOADER', (status: LoaderStatus, text = '', color?: string) => ({
    payload: { status, text, color },
  })),
  setState: createAction<AppState>('global/SET_STATE'),
  checkConnectivity: createAction<boolean>('global/CHECK_CONNECTIVITY'),
  setConnectivity: createAction('global/SET_CONNECTIVITY', (isConnected: boolean) => ({
    payload: { isConnected },
  })),
  switchLanguage: createAction('global/SWITCH_LANGUAGE'),
  setActionQueueEmpty: createAction('global/SET_ACTION_QUEUE_EMPTY', (isEmpty: boolean) => ({
    payload: { isEmpty },
  })),
  reload: createAction('global/RELOAD'),
  setIsManagerInAtLeastOneProject: createAction<boolean | undefined>(
    'global/SET_IS_MANAGER_IN_AT_LEAST_ONE_PROJECT',
  ),
  setStartDayOfWeek: createAction<number>('global/SET_START_DAY_OF_WEEK'),
  setTimerId: createAction<number | string | null>('global/SET_TIMER_ID'),
  fetchOngoingTimer: createAction('FETCH_ONGOING_TIMER'),
  setOngoingTimer: createAction<Record<string, any> | null>('SET_ONGOING_TIME_DATA'),
};

export const globalReducer = createReducer(initialState, (on) => {
  on.addCase(globalActions.setLoader, (state, { payload }) => {
    state.loader = payload;
  });
  on.addCase(globalActions.setState, (state, { payload }) => {
    state.state = payload;
  });
  on.addCase(globalActions.setConnectivity, (state, { payload }) => {
    state.connectivity = {
      isConnected: payload.isConnected,
      wasConnected: state.connectivity.isConnected,
    };
  });
  on.addCase(globalActions.switchLanguage, (state) => {
    state.languageChange = !state.languageChange;
  });
  on.addCase(globalActions.setActionQueueEmpty, (state, { payload }) => {
    state.isActionQueueEmpty = payload.isEmpty;
  });
  on.addCase(globalActions.reload, (state) => {
    state.reloadCount += 1;
  });
  on.addCase(globalActions.setIsManagerInAtLeastOneProject, (state, { payload = false }) => {
    state.setIsManagerInAtLeastOneProject = payload;
  });
  on.addCase(globalActions.setStartDayOfWeek, (state, { payload }) => {
    state.startDayOfWeek = payload;
  });
  on.addCase(globalActions.setTimerId, (state, { payload }) => {
    state.getTimerId = payload;
  });
  on.addCase(globalActions.setOngoingTimer, (state, { payload }) => {
    state.getOngoingTimerData = payload;
  });
  on.addCase('auth/RESET_APP', (state) => {
    state.getTimerId = null;
    state.getOngoingTimerData = null;
  });
  on.addCase('auth/DISCONNECT', (state) => {
    state.state = STATE.LOGIN;
  });
});

export const globalSelectors = {
  getLoader: ({ global }: RootState) => global.loader,
  getState: ({ global }: RootState) => global.state,
  isLoggedIn: ({ global }: RootState) =>
    global.state === STATE.PANEL_TENANT || global.state === STATE.PANEL_MANAGER,
  isConnected: ({ global }: RootState) => global.connectivity.isConnected,
  wasConnected: ({ global }: RootState) => global.connectivity.wasConnected,
  isActionQueueEmpty: ({ global }: RootState) => global.isActionQueueEmpty,
  getReloadCount: ({ global }: RootState) => global.reloadCount,
};
