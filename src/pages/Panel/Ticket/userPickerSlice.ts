import { combineReducers, createAction } from '@reduxjs/toolkit';
import { createListActions, createListSelectors, createListTypes, list } from '#/frame/listSlice';
import { latest } from '#/frame/sagas';
import type { RecipientType } from './Issue';
import { TicketService } from './TicketService';

type Id = number | string;

const RECIPIENTS = 'userPicker/GET_POSSIBLE_RECIPIENTS';
const ASSIGNEES = 'userPicker/GET_POSSIBLE_ASSIGNEES';

/** Whom the picker asks for: people for a ticket, or for one that is being created. */
type Request = { recipientType: RecipientType } & (
  | { forCreate?: undefined; ticketId: Id }
  | { forCreate: true; buildingId: Id | null; unitId?: Id | null; floorId?: Id | null }
);

const request = (type: string) =>
  createAction(type, (ticketId: Id, recipientType: RecipientType) => ({
    payload: { ticketId, recipientType },
  }));

export const userPickerTypes = createListTypes('userPicker', {
  GET_POSSIBLE_RECIPIENTS: RECIPIENTS,
  GET_POSSIBLE_ASSIGNEES: ASSIGNEES,
});
export const userPickerSelectors = createListSelectors('userPicker');
export const userPickerActions = createListActions('userPicker', {
  getPossibleRecipients: request(RECIPIENTS),
  getPossibleAssignees: request(ASSIGNEES),
  getPossibleRecipientsForCreate: createAction(
    RECIPIENTS,
    (buildingId: Id | null, unitId: Id | null, floorId: Id | null, recipientType: RecipientType) => ({
      payload: { forCreate: true, recipientType, buildingId, unitId, floorId },
    }),
  ),
  getPossibleAssigneesForCreate: createAction(
    ASSIGNEES,
    (buildingId: Id | null, recipientType: RecipientType) => ({
      payload: { forCreate: true, recipientType, buildingId },
    }),
  ),
});

export const userPickerReducer = combineReducers({ list: list('userPicker') });

function fetchPeople(type: string, payload: Request) {
  const { recipientType } = payload;
  if (type === RECIPIENTS)
    return payload.forCreate
      ? TicketService.fetchPossibleRecipientsForCreate(
          payload.buildingId,
          payload.unitId ?? null,
          payload.floorId ?? null,
          recipientType,
        )
      : TicketService.fetchPossibleRecipients(payload.ticketId, recipientType);
  return payload.forCreate
    ? TicketService.fetchPossibleAssigneesForCreate(payload.buildingId, recipientType)
    : TicketService.fetchPossibleAssignees(payload.ticketId, recipientType);
}

export const userPickerSagas = [
  // One worker for both: the answer to an older question never shows.
  latest<Request>([RECIPIENTS, ASSIGNEES], async ({ type, payload }, { dispatch, getState }) => {
    dispatch(userPickerActions.setList([]));
    dispatch(userPickerActions.setLoader(true));
    const people = await fetchPeople(type, payload).catch(() => []);
    // The picker has closed meanwhile.
    if (!userPickerSelectors.getLoader(getState())) return;
    dispatch(userPickerActions.setList(people));
    dispatch(userPickerActions.setLoader(false));
  }),
];
