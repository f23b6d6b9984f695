import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import type { Loader } from '#/frame/loader';
import { reloadFlag } from '#/frame/reload';
import type { Issue, IssueMessage, IssuePermissions, IssuePerson } from './Issue';
import type { IssueUser } from './IssueUser';

/** The message that the message detail shows, with the chat's own reload. */
export type OpenMessage = IssueMessage & { onRefresh?: () => void };

type People = (IssueUser | IssuePerson)[];

interface TicketDetailState {
  /** What the chat last handed over. */
  ticket: Partial<Issue>;
  permissions: IssuePermissions | null;
  message: OpenMessage | null;
  /** The chat's dialogs. */
  isNotificationDialogShown: boolean;
  isCreateTimeEntryShown: boolean;
  /** The reload signal of each ticket: its flag under its id, the count under "<id>Count". */
  ticketUpdatedById: Record<string, boolean | number>;
  /** What was last chosen in the recipients editor. */
  issueUsers: { recipients: People | null; assignees: People | null };
}

const initialState: TicketDetailState = {
  ticket: {},
  permissions: null,
  message: null,
  isNotificationDialogShown: false,
  isCreateTimeEntryShown: false,
  ticketUpdatedById: {},
  issueUsers: { recipients: null, assignees: null },
};

type Id = number | string;

export const ticketDetailActions = {
  setTicket: createAction(
    'ticketDetail/SET_TICKET',
    (ticket: Issue, permissions: IssuePermissions | null) => ({
      payload: { ticket, permissions },
    }),
  ),
  /** Tells every screen of the ticket and the ticket lists to load again. */
  setTicketUpdated: createAction('ticketDetail/SET_TICKET_UPDATED', (id: Id, isUpdated: boolean) => ({
    payload: { id, isUpdated },
  })),
  /** Opens the message detail. */
  setMessage: createAction<OpenMessage>('ticketDetail/SET_MESSAGE'),
  setUpdatedMessage: createAction<OpenMessage>('ticketDetail/SET_UPDATED_MESSAGE'),
  printTicket: createAction('ticketDetail/PRINT_TICKET', (ticketId: Id, form: object, loader?: Loader) => ({
    payload: { ticketId, form, loader },
  })),
  printMemoTicket: createAction(
    'ticketDetail/PRINT_MEMO_TICKET',
    (ticketId: Id, form: { printMemoLanguage: 'en' | 'fr' | null }, loader?: Loader) => ({
      payload: { ticketId, form, loader },
    }),
  ),
  updateRecipients: createAction('ticketDetail/UPDATE_RECIPIENTS', (ticketId: Id, recipients: People) => ({
    payload: { ticketId, recipients },
  })),
  updateAssignees: createAction('ticketDetail/UPDATE_ASSIGNEES', (ticketId: Id, assignees: People) => ({
    payload: { ticketId, assignees },
  })),
  showNotificationDialog: createAction<boolean>('ticketDetail/SHOW_NOTIFICATION_DIALOG'),
  showTimeCreateDialog: createAction<boolean>('ticketDetail/SHOW_TIME_ENTRY_CREATE_DIALOG'),
  fetchTicketFromNotification: createAction(
    'ticketDetail/GET_TICKET_FROM_NOTIFICATION',
    (ticketId: Id, ticketName: string, userId: Id, loader: Loader) => ({
      payload: { ticketId, ticketName, userId, loader },
    }),
  ),
};

function setUpdated(state: TicketDetailState, id: Id, isUpdated: boolean) {
  const signal = reloadFlag(`${id}`);
  const flags = { ...signal.initial, ...state.ticketUpdatedById } as typeof signal.initial;
  signal.set(flags, { type: '', payload: isUpdated });
  state.ticketUpdatedById = flags;
}

export const ticketDetailReducer = createReducer(initialState, (on) => {
  on.addCase(ticketDetailActions.setTicket, (state, { payload: { ticket, permissions } }) => {
    // Fields of another ticket don't leak into this one.
    state.ticket = state.ticket.id === ticket.id ? { ...state.ticket, ...ticket } : ticket;
    state.permissions = permissions;
    state.isNotificationDialogShown = false;
    state.isCreateTimeEntryShown = false;
  });
  on.addCase(ticketDetailActions.setTicketUpdated, (state, { payload: { id, isUpdated } }) => {
    setUpdated(state, id, isUpdated);
  });
  on.addCase(ticketDetailActions.setMessage, (state, { payload }) => {
    state.message = payload;
  });
  on.addCase(ticketDetailActions.setUpdatedMessage, (state, { payload }) => {
    state.message = payload;
  });
  on.addCase(ticketDetailActions.updateRecipients, (state, { payload: { ticketId, recipients } }) => {
    state.issueUsers.recipients = recipients;
    setUpdated(state, ticketId, true);
  });
  on.addCase(ticketDetailActions.updateAssignees, (state, { payload: { ticketId, assignees } }) => {
    state.issueUsers.assignees = assignees;
    setUpdated(state, ticketId, true);
  });
  on.addCase(ticketDetailActions.showNotificationDialog, (state, { payload }) => {
    state.isNotificationDialogShown = payload;
  });
  on.addCase(ticketDetailActions.showTimeCreateDialog, (state, { payload }) => {
    state.isCreateTimeEntryShown = payload;
  });
});

export const ticketDetailSelectors = {
  getCurrent: ({ panel }: RootState) => panel.ticketDetail,
  /** Rises whenever the ticket has to load again; a screen reloads when it changes. */
  getUpdateCount: (id: Id) => (state: RootState) =>
    Number(state.panel.ticketDetail.ticketUpdatedById[`${id}Count`] ?? 0),
};
