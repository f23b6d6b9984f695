import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';

export interface ListRow {
  id: string | number;
}

export interface PagedList<Row extends ListRow = any> {
  list: Row[];
  filters: any;
  isLoading: boolean;
  /** A further page is being loaded. */
  isEndLoading: boolean;
  permissions: Record<string, boolean>;
  /** Writes for this list that wait for the connection. */
  offlineCount: number;
}

const initialState: PagedList = {
  list: [],
  filters: null,
  isLoading: false,
  isEndLoading: false,
  permissions: {},
  offlineCount: 0,
};

/** The action types of the list called `name`, together with the feature's own. */
export const createListTypes = <Extra extends Record<string, string> = Record<never, string>>(
  name: string,
  extra = {} as Extra,
) => ({
  GET_LIST: `${name}/GET_LIST`,
  SET_LIST: `${name}/SET_LIST`,
  SET_LIST_WITH_LOADING: `${name}/SET_LIST_LOADING`,
  SET_LOADER: `${name}/SET_LOADER`,
  SET_END_LOADER: `${name}/SET_END_LOADER`,
  GET_FILTERS: `${name}/GET_FILTERS`,
  SET_FILTERS: `${name}/SET_FILTERS`,
  SET_PERMISSIONS: `${name}/SET_PERMISSIONS`,
  UPDATE_LIST_ITEM: `${name}/UPDATE_LIST_ITEM`,
  INCREMENT_OFFLINE_COUNT: `${name}/INCREMENT_OFFLINE_COUNT`,
  DECREMENT_OFFLINE_COUNT: `${name}/DECREMENT_OFFLINE_COUNT`,
  SET_OFFLINE_COUNT: `${name}/SET_OFFLINE_COUNT`,
  ...extra,
});

/** The action creators of the list called `name`, together with the feature's own. */
export function createListActions<Extra extends object = object>(name: string, extra = {} as Extra) {
  const types = createListTypes(name);
  return {
    getList: createAction(types.GET_LIST, (offset: number, search: any, filter: any, forTenant = false) => ({
      payload: { offset, search, filter, forTenant },
    })),
    setList: createAction<ListRow[]>(types.SET_LIST),
    setListWithLoading: createAction(
      types.SET_LIST_WITH_LOADING,
      (list: ListRow[], isLoading: boolean, isEndLoading: boolean) => ({
        payload: { list, isLoading, isEndLoading },
      }),
    ),
    setLoader: createAction<boolean>(types.SET_LOADER),
    setEndLoader: createAction<boolean>(types.SET_END_LOADER),
    getFilters: createAction(types.GET_FILTERS),
    setFilters: createAction<any>(types.SET_FILTERS),
    setPermissions: createAction<Record<string, boolean>>(types.SET_PERMISSIONS),
    updateListItemById: createAction<ListRow | undefined>(types.UPDATE_LIST_ITEM),
    incrementOfflineCount: createAction(types.INCREMENT_OFFLINE_COUNT),
    decrementOfflineCount: createAction(types.DECREMENT_OFFLINE_COUNT),
    setOfflineCount: createAction<number>(types.SET_OFFLINE_COUNT),
    ...extra,
  };
}

/** Readers of `panel.<name>.list`; they give undefined where there is no such list. */
export function createListSelectors(name: string) {
  const read =
    <Field extends keyof PagedList>(field: Field) =>
    (state: RootState): PagedList[Field] | undefined =>
      (state as any).panel?.[name]?.list?.[field];
  return {
    getList: read('list'),
    getLoader: read('isLoading'),
    isEndLoading: read('isEndLoading'),
    getFilters: read('filters'),
    getPermissions: read('permissions'),
  };
}

/** The reducer of the list called `name`, mounted as `list` beside the feature's own fields. */
export function list(name: string) {
  const actions = createListActions(name);
  return createReducer(initialState, (builder) =>
    builder
      .addCase(actions.setList, (state, { payload }) => {
        state.list = payload;
      })
      .addCase(actions.setListWithLoading, (state, { payload }) => {
        Object.assign(state, payload);
      })
      .addCase(actions.setLoader, (state, { payload }) => {
        state.isLoading = payload;
      })
      .addCase(actions.setEndLoader, (state, { payload }) => {
        state.isEndLoading = payload;
      })
      .addCase(actions.setFilters, (state, { payload }) => {
        state.filters = payload;
      })
      .addCase(actions.setPermissions, (state, { payload }) => {
        state.permissions = payload;
      })
      .addCase(actions.updateListItemById, (state, { payload }) => {
        state.list = payload
          ? (state.list ?? []).map((row) => (row.id === payload.id ? { ...row, ...payload } : row))
          : [];
      })
      .addCase(actions.incrementOfflineCount, (state) => {
        state.offlineCount += 1;
      })
      .addCase(actions.decrementOfflineCount, (state) => {
        state.offlineCount = Math.max(0, state.offlineCount - 1);
      })
      .addCase(actions.setOfflineCount, (state, { payload }) => {
        state.offlineCount = payload;
      }),
  );
}
