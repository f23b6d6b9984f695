import type { ActionReducerMapBuilder, PayloadActionCreator } from '@reduxjs/toolkit';
import { createAction, createReducer } from '@reduxjs/toolkit';
import { constantCase } from 'es-toolkit';
import type { FilterProperty } from '#/core/filters/FilterProperty';

const shared = {
  /** Rises whenever the feature's lists have to load again: `shouldResync` of `SearchList`. */
  reloadCount: 0,
  /** How many writes for the list wait for the connection. The queue sets it. */
  offlineCount: 0,
  /** What the next opening of the list begins with. */
  initialFilters: [] as Partial<FilterProperty>[],
};
type Shared = typeof shared;

type Setters<Own> = {
  [Field in keyof Own & string as `set${Capitalize<Field>}`]: PayloadActionCreator<Own[Field]>;
};

/**
 * A slice of the panel's state. Every list has a reload signal, a count of waiting writes and start filters;
 * beside them stand the feature's own fields, each with its setter:
 *
 *     export const leases = panelSlice('lease', { leaseId: null as number | null });
 *     dispatch(leases.actions.setLeaseId(7));       // "lease/SET_LEASE_ID"
 *     dispatch(leases.actions.reload());            // "lease/SET_SHOULD_RELOAD"
 *     feature.ts: export const reducers = { lease: leases.reducer };
 */
export function panelSlice<Own extends object = object>(
  name: string,
  own: Own = {} as Own,
  more?: (on: ActionReducerMapBuilder<Shared & Own>) => void,
) {
  const reload = createAction(`${name}/SET_SHOULD_RELOAD`);
  const fields = ['offlineCount', 'initialFilters', ...Object.keys(own)];
  const setters = Object.fromEntries(
    fields.map((field) => [
      `set${field[0].toUpperCase()}${field.slice(1)}`,
      createAction<any>(`${name}/SET_${constantCase(field)}`),
    ]),
  ) as Setters<Own & Omit<Shared, 'reloadCount'>>;

  const reducer = createReducer<Shared & Own>({ ...shared, ...own }, (on) => {
    on.addCase(reload, (state) => {
      state.reloadCount += 1;
    });
    for (const [index, setter] of Object.values<PayloadActionCreator<any>>(setters).entries()) {
      on.addCase(setter, (state, { payload }) => {
        (state as Record<string, unknown>)[fields[index]] = payload;
      });
    }
    more?.(on);
  });

  return { reducer, actions: { reload, ...setters } };
}
