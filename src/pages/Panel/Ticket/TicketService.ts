import { constants } from '#/core/constants';
import { generateId } from '#/core/generateId';
import { FileContent } from '#/core/records/FileContent';
import type { PickedFile } from '#/core/records/PickedFile';
import { DataService } from '#/frame/DataService';
import { dispatch } from '#/frame/dispatch';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import type { RequestError } from '#/network/errors';
import { getFileType } from '#/network/files';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { QUEUED } from '#/network/NetworkService';
import { NetworkService } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import type { GeneralUpdate, TicketChange } from './generalUpdate';
import { generalUpdate, updatedFields } from './generalUpdate';
import type { Issue, IssueReply, RecipientType, TicketType } from './Issue';
import { IssueUser } from './IssueUser';
import { MessageTemplate } from './MessageTemplate';
import { Ticket } from './Ticket';
import { ticketCreateOptions } from './ticketCreateOptions';

type Id = number | string;

const { tickets, openTickets } = endpoints;
const { keys } = AsyncStorageService;
const { IssueCreated, IssueUpdated, IssueNewMessage } = constants.GeolocationEventType;

const ACTION_QUEUE_KEYS = {
  CREATE_TICKET_TENANT: 'CREATE_TICKET_TENANT',
  CREATE_TICKET_MANAGER: 'CREATE_TICKET_MANAGER',
};

/** Asks for a report of where the phone is; nobody waits for it. */
const reportPosition = (payload: { issueId?: Id; geolocationEventType?: number }) =>
  dispatch({ type: 'geolocation/SEND_GEOLOCATION', payload });

const send = (endpoint: string, method: Method, data?: unknown, params?: Record<string, unknown>) =>
  new NetworkRequest(endpoint).prepare({ method, data, params }).execute();

const generalKey = (issueId: Id) => `UPDATE_TICKET_${issueId}_GENERAL`;

/** A change of a part of the ticket; offline the last one waits. */
const update = (issueId: Id, part: string, endpoint: string, bodyParams: unknown) =>
  NetworkService.sendResource({
    queueIfOffline: true,
    actionQueueKey: `UPDATE_TICKET_${issueId}_${part}`,
    endpoint,
    bodyParams,
  });

/** People who can be chosen, from the device when there is no connection. */
const fetchPeople = (endpoint: string, storageKey: string, queryParams: Record<string, unknown>) =>
  NetworkService.getResource({
    save: true,
    endpoint,
    storageKey,
    queryParams,
    toState: IssueUser.fromResponseJsonArray,
  });

const ticketTypes: TicketType[] = ['OPEN', 'PAST', 'FOR_TENANT'];

/** Puts the fields of an update into every kept copy of the ticket and into its rows. */
export async function keepUpdate(issueId: Id, body: GeneralUpdate) {
  for (const type of ticketTypes) {
    const service = new DataService(Ticket(type));
    const { data } = await service.getDetails(issueId);
    if (!data) continue;
    const fields = updatedFields(data, body);
    await service.updateDetails(issueId, fields);
    // Without a database there are no rows to change.
    await service.updateListItem(issueId, fields as object).catch(() => {});
  }
}

/** The end of each ticket's last update: the next one starts from what it has left. */
const lastUpdates = new Map<Id, Promise<unknown>>();

/** All requests about tickets but those of their lists. */
export const TicketService = {
  ACTION_QUEUE_KEYS,

  ...ticketCreateOptions,

  /**
   * Saves a change of a ticket's fields and gives the ticket with the change in it, also when the update has
   * to wait for the connection. Detail and quick edit both save through this: a later change never brings
   * back what an earlier one replaced. A refusal rejects, and the kept ticket is as before.
   *
   * `type` is the list that the ticket was opened from, `ticketType` the page's own type that goes with the
   * request.
   */
  updateTicket(
    ticket: Issue,
    change: TicketChange,
    { type = 'OPEN', ticketType }: { type?: TicketType; ticketType?: TicketType } = {},
  ): Promise<Issue> {
    const run = async () => {
      const kept = await new DataService(Ticket(type)).getDetails(ticket.id);
      const current: Issue = kept.data ?? ticket;
      const waiting = (await actionQueue.getAction(generalKey(ticket.id)))?.body as GeneralUpdate | undefined;
      const body = generalUpdate(current, change, { ticketType, waiting });
      await TicketService.updateTicketGeneral(ticket.id, body);
      await keepUpdate(ticket.id, body);
      return { ...current, ...updatedFields(current, body) };
    };
    const result = (lastUpdates.get(ticket.id) ?? Promise.resolve()).then(run);
    lastUpdates.set(
      ticket.id,
      result.catch(() => {}),
    );
    return result;
  },

  /** Sends the whole body as it is. Screens save through `updateTicket`. */
  async updateTicketGeneral(issueId: Id, body: GeneralUpdate): Promise<true> {
    reportPosition({ issueId, geolocationEventType: IssueUpdated });
    await update(issueId, 'GENERAL', tickets.updateTicketGeneral(issueId), body);
    return true;
  },

  updateMeNotification: (
    issueId: Id,
    options: { updateMeByEmail?: boolean; updateMeBySms?: boolean; updateMeByVoice?: boolean },
  ) => update(issueId, 'NOTIFICATIONS', tickets.updateMeNotifications(issueId), { ...options, id: issueId }),

  updateRecipients: (issueId: Id, recipientIds: number[]) =>
    update(issueId, 'RECIPIENTS', tickets.updateRecipients(issueId), { recipientIds }),

  updateAssignees: (issueId: Id, assigneeIds: number[]) =>
    update(issueId, 'ASSIGNEES', tickets.updateAssignees(issueId), { assigneeIds }),

  /** Answers `QUEUED` when the message waits for the connection, under the given key. */
  sendMessage(
    issueId: Id,
    actionQueueKey: string,
    message: {
      id: Id;
      images: { id: number }[];
      messageRenderType: 'Text';
      messageText: string;
      tempDocuments: { id: number; isNotifyTenants: false }[];
      visibleForTenants: boolean;
    },
  ) {
    reportPosition({ issueId, geolocationEventType: IssueNewMessage });
    return NetworkService.sendResource({
      method: 'POST',
      queueIfOffline: true,
      actionQueueKey,
      endpoint: tickets.sendMessage(issueId),
      bodyParams: message,
    });
  },

  /**
   * Never rejects: a list of created tickets is success, `QUEUED` waits for the connection, anything else is
   * the failure.
   */
  async createTicket(
    form: object,
    ticketType: TicketType,
  ): Promise<
    | { issueId: number; needUnitEntryRequest?: boolean; confirmMessage?: string }[]
    | typeof QUEUED
    | RequestError
  > {
    const { CREATE_TICKET_TENANT, CREATE_TICKET_MANAGER } = ACTION_QUEUE_KEYS;
    const prefix = ticketType === 'FOR_TENANT' ? CREATE_TICKET_TENANT : CREATE_TICKET_MANAGER;
    reportPosition({ geolocationEventType: IssueCreated });
    try {
      return await NetworkService.sendResource({
        method: 'POST',
        queueIfOffline: true,
        actionQueueKey: `${prefix}_${generateId()}`,
        endpoint: tickets.createTicket,
        bodyParams: form,
      });
    } catch (error) {
      return error as RequestError;
    }
  },

  setUnitEntryPermission: (issueId: Id, isAllow: boolean) =>
    send(tickets.setUnitEntryPermission(issueId), 'PUT', undefined, { isAllow }),

  /** The record of the uploaded file; its `id` names it in the ticket or message that follows. */
  uploadFile(file: PickedFile, isImage: boolean) {
    reportPosition({});
    return NetworkService.upload({
      uploadEndpoint: tickets.uploadFile(isImage),
      partName: 'file',
      content: { ...file, type: getFileType(file, 'image/png') },
    });
  },

  deleteIssueImage: (issueId: Id, imageId: Id) => send(tickets.deleteIssueImage(issueId, imageId), 'DELETE'),
  deleteIssueDocument: (issueId: Id, documentId: Id) =>
    send(tickets.deleteIssueDocument(issueId, documentId), 'DELETE'),

  printTicket: async (issueId: Id, options: object) =>
    FileContent.fromJson(await send(tickets.printTicket(issueId), 'POST', options)),
  printMemoTicket: async (issueId: Id, options: { printMemoLanguage: 'en' | 'fr' | null }) =>
    FileContent.fromJson(await send(tickets.printMemoTicket(issueId), 'POST', { ...options, id: issueId })),

  /** Fresh details of an open ticket, which are then kept. */
  fetchTicketDetails: (issueId: Id) =>
    new DataService(Ticket('OPEN')).syncDetails(issueId) as Promise<IssueReply>,

  hideMessageFromTenants: (issueId: Id, messageId: Id) =>
    send(tickets.hideMessageForTenant(issueId, messageId), 'PUT', { issueId, messageId }),

  async directReplyMessage({
    ticketId,
    data,
  }: {
    ticketId: Id;
    data: { referenceMessageId: Id; messageText: string };
  }) {
    await send(openTickets.directReply(ticketId), 'POST', data);
  },

  fetchSuitespotWorkOrderCreateOption: async (ticketId: Id) =>
    (await send(openTickets.fetchSuitespotWorkOrderCreateOption(ticketId), 'GET')).data,
  createSuitespotWorkOrder: async (ticketId: Id, body: object) =>
    (await send(openTickets.createSuitespotWorkOrder(ticketId), 'POST', body)).data,

  fetchPossibleRecipients: (id: Id, recipientType: RecipientType) =>
    fetchPeople(tickets.fetchPossibleRecipients(id), `${keys.TICKET_RECIPIENTS}_${id}_${recipientType}`, {
      recipientType,
      id,
    }),
  fetchPossibleAssignees: (id: Id, recipientType: RecipientType) =>
    fetchPeople(tickets.fetchPossibleAssignees(id), `${keys.TICKET_ASSIGNEES}_${id}_${recipientType}`, {
      recipientType,
      id,
    }),
  fetchPossibleRecipientsForCreate: (
    buildingId: Id | null,
    unitId: Id | null,
    floorId: Id | null,
    recipientType: RecipientType,
  ) =>
    fetchPeople(
      tickets.fetchPossibleRecipientsForCreate,
      `${keys.TICKET_CREATION_RECIPIENTS}_${buildingId}_${unitId}_${floorId}_${recipientType}`,
      { buildingId, unitId, floorId, recipientType },
    ),
  fetchPossibleAssigneesForCreate: (buildingId: Id | null, recipientType: RecipientType) =>
    fetchPeople(
      tickets.fetchPossibleAssigneesForCreate,
      `${keys.TICKET_CREATION_ASSIGNEES}_${buildingId}_${recipientType}`,
      { buildingId, recipientType },
    ),

  /** The folders of texts to start a message from; nothing when offline without a copy. */
  fetchMessageTemplates: () =>
    NetworkService.getResource({
      save: true,
      endpoint: openTickets.ticketMessageTemplate,
      storageKey: keys.TICKET_MESSAGE_TEMPLATE,
      toState: MessageTemplate.fromJsonArray,
    }),
};
