import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import { keyValue } from '#/network/keyValue';
import { every } from './workers';

/** How far the ticket form's choices are loaded ahead, for every building. */
interface BackgroundFetching {
  /** Null after a report that came when nobody was signed in any more. */
  fetched: number | null;
  totalEmployees: number;
  totalTenants: number;
  current: string | null;
  displayDismissed: boolean;
  /** Cancelled or finished. */
  cancelled: boolean;
}

const initialState: BackgroundFetching = {
  fetched: 0,
  totalEmployees: 0,
  totalTenants: 0,
  current: null,
  displayDismissed: false,
  cancelled: false,
};

type RecipientType = 'EmployeeRecipients' | 'TenantRecipients';

export const backgroundFetchingActions = {
  restart: createAction('background-fetching/RESTART'),
  cancel: createAction('background-fetching/CANCEL'),
  setTotal: createAction('background-fetching/SET_TOTAL', (total: number, recipientType: RecipientType) => ({
    payload: { total, recipientType },
  })),
  reportProgress: createAction(
    'background-fetching/REPORT_PROGRESS',
    (count: number, current: string | null, isLoggedIn: boolean) => ({
      payload: { count, current, isLoggedIn },
    }),
  ),
  dismiss: createAction('background-fetching/DISMISS_DISPLAY'),
  show: createAction('background-fetching/SHOW_DISPLAY'),
};

export const backgroundFetchingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(backgroundFetchingActions.restart, (state) => ({ ...initialState, cancelled: state.cancelled }))
    .addCase(backgroundFetchingActions.cancel, (state) => {
      state.cancelled = true;
    })
    .addCase(backgroundFetchingActions.setTotal, (state, { payload: { total, recipientType } }) => {
      state[recipientType === 'EmployeeRecipients' ? 'totalEmployees' : 'totalTenants'] = total;
    })
    .addCase(backgroundFetchingActions.reportProgress, (state, { payload }) => {
      state.fetched = payload.isLoggedIn ? (state.fetched ?? 0) + payload.count : null;
      state.current = payload.isLoggedIn ? (payload.current ?? state.current) : null;
    })
    .addCase(backgroundFetchingActions.dismiss, (state) => {
      state.displayDismissed = true;
    })
    .addCase(backgroundFetchingActions.show, (state) => {
      state.displayDismissed = false;
    }),
);

type State = Pick<RootState, 'backgroundFetching'>;

const total = ({ backgroundFetching }: State) =>
  backgroundFetching.totalEmployees + backgroundFetching.totalTenants;

/** In percent; null while nothing is to be fetched. */
const progress = (state: State): number | null => {
  if (state.backgroundFetching.cancelled) return 100;
  return total(state) ? (100 * (state.backgroundFetching.fetched ?? 0)) / total(state) : null;
};

export const backgroundFetchingSelectors = {
  total,
  progress,
  /** A handful of sets is there so soon that nobody needs to see it. */
  isFetching: (state: State) => (progress(state) ?? 100) < 100 && total(state) >= 5,
  isCompleted: (state: State) => (progress(state) ?? 0) >= 100,
  current: (state: State) => state.backgroundFetching.current,
  dismissed: (state: State) => state.backgroundFetching.displayDismissed,
};

/** The progress is stored, so that the next start goes on from there. */
const store = (getState: () => State) => {
  const { fetched } = getState().backgroundFetching;
  const percent = progress(getState());
  return Promise.all([
    fetched !== null && keyValue.set('BACKGROUND_FETCHING_FETCHED', String(fetched)),
    percent !== null && keyValue.set('BACKGROUND_FETCHING_PROGRESS', String(percent)),
  ]);
};

export const backgroundFetchingWorkers = [
  every(backgroundFetchingActions.setTotal, (_, { getState }) => store(getState)),
  every(backgroundFetchingActions.reportProgress, (_, { getState }) => store(getState)),
  every(backgroundFetchingActions.cancel, (_, { getState }) => store(getState)),
];
