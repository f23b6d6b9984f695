import { createAction, createReducer } from '@reduxjs/toolkit';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { createListActions, createListSelectors, createListTypes, list } from '#/frame/listSlice';
import { reloadFlag } from '#/frame/reload';
import { ticketDetailActions } from './ticketDetailSlice';

type Filters = Partial<FilterProperty>[];

const reload = reloadFlag('shouldReload');

const shouldReload = (name: string) => createAction<boolean>(`${name}/SET_SHOULD_RELOAD`);
/** The filters that the next opening of the list applies. */
const initialFilters = (name: string) => createAction<Filters>(`${name}/SET_INITIAL_FILTERS`);

export const tenantTicketsTypes = createListTypes('tenantTickets', {
  SET_SHOULD_RELOAD: 'tenantTickets/SET_SHOULD_RELOAD',
});
export const tenantTicketsSelectors = createListSelectors('tenantTickets');
export const tenantTicketsActions = createListActions('tenantTickets', {
  setShouldReload: shouldReload('tenantTickets'),
});

export const openTicketsTypes = createListTypes('openTickets', {
  SET_SHOULD_RELOAD: 'openTickets/SET_SHOULD_RELOAD',
  SET_INITIAL_FILTERS: 'openTickets/SET_INITIAL_FILTERS',
  SET_CREATE_TICKET_PERMISSION: 'openTickets/SET_CREATE_TICKET_PERMISSION',
});
export const openTicketsSelectors = createListSelectors('openTickets');
export const openTicketsActions = createListActions('openTickets', {
  setShouldReload: shouldReload('openTickets'),
  setInitialFilters: initialFilters('openTickets'),
  setCreateTicketPermission: createAction<any>('openTickets/SET_CREATE_TICKET_PERMISSION'),
});

export const ticketPickerActions = { setInitialFilters: initialFilters('ticketPicker') };
export const ratingActions = { setInitialFilters: initialFilters('ticketRating') };

/** A ticket list reloads on its own signal and whenever a ticket has changed. */
function createTicketsReducer(name: 'openTickets' | 'tenantTickets') {
  const listReducer = list(name);
  const initialState = {
    list: listReducer.getInitialState(),
    ...reload.initial,
    initialFilters: [] as Filters,
  };
  return createReducer(initialState, (on) =>
    on
      .addCase(shouldReload(name), reload.set)
      .addCase(ticketDetailActions.setTicketUpdated, (state, { type, payload }) =>
        reload.set(state, { type, payload: payload.isUpdated }),
      )
      .addCase(initialFilters(name), (state, { payload }) => {
        state.initialFilters = payload;
      })
      .addDefaultCase((state, action) => {
        state.list = listReducer(state.list, action);
      }),
  );
}

const createFiltersReducer = (name: string) =>
  createReducer({ initialFilters: [] as Filters }, (on) =>
    on.addCase(initialFilters(name), (_, { payload }) => ({ initialFilters: payload })),
  );

/** One row a slice, under the names that they have in the panel. */
export const ticketListReducers = {
  tenantTickets: createTicketsReducer('tenantTickets'),
  openTickets: createTicketsReducer('openTickets'),
  ticketPicker: createFiltersReducer('ticketPicker'),
  ticketRating: createFiltersReducer('ticketRating'),
};
