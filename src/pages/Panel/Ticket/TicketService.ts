import { constants } from '#/core/constants';
import { generateId } from '#/core/generateId';
import { FileContent } from '#/core/records/FileContent';
import type { PickedFile } from '#/core/records/PickedFile';
import { DataService } from '#/frame/DataService';
import { dispatch } from '#/frame/dispatch';
import { sendGeolocation } from '#/frame/sendGeolocation';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { getFileType } from '#/network/files';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService, QUEUED } from '#/network/NetworkService';
import type { QueuedAction } from '#/network/offlineQueue';
import { given } from './Create/spaceOptions';
import type { TicketChange } from './generalUpdate';
import { changedFields, fieldGroups } from './generalUpdate';
import type { Issue, IssueMessage, RecipientType, TicketType } from './Issue';
import type { IssueUser } from './IssueUser';
import { toIssueUsers } from './IssueUser';
import type { MessageTemplateFolder } from './MessageTemplate';
import type { RatingRecord } from './Rating';
import { Ticket } from './Ticket';
import { openTickets, tenantTickets } from './ticketSlices';

type Id = number | string;

const { tickets, openTickets: ticketActions, ratings } = endpoints;
const { keys } = AsyncStorageService;
const { IssueCreated, IssueUpdated, IssueNewMessage } = constants.GeolocationEventType;

/** The ticket wherever it is kept: its details and rows are the same in all lists. */
const service = new DataService(Ticket('OPEN'));

const send = (endpoint: string, method: Method, data?: unknown, params?: Record<string, unknown>) =>
  new NetworkRequest(endpoint).prepare({ method, data, params }).execute();

function reloadLists() {
  dispatch(openTickets.actions.reload());
  dispatch(tenantTickets.actions.reload());
}

/** Loads the ticket afresh, which the open pages show, and the lists again. */
async function reload(ticketId: Id) {
  reloadLists();
  await service.refresh(ticketId);
}

/** What the server has taken brings news of its own, such as an entry in the conversation. Nobody waits for it. */
const thenReload =
  (ticketId: Id) =>
  <Answer>(answer: Answer) => {
    if (answer !== QUEUED) reload(ticketId);
    return answer;
  };

/**
 * Saves what was changed of a ticket. Of several changes that wait for the connection all arrive. `from` is the list
 * whose copy showed: those of others may be older.
 */
const save = (ticketId: Id, part: string, edit: Parameters<DataService['save']>[1], from = service) =>
  from
    .save(ticketId, {
      ...edit,
      queueIfOffline: true,
      actionQueueKey: `UPDATE_TICKET_${ticketId}_${part}`,
    })
    .then(thenReload(ticketId));

const idsOf = (people: IssueUser[]) => people.map(({ id }) => id);

/** A rating is the tenant's own. */
const rate = async (
  ticketId: Id,
  fields: Partial<Issue>,
  request: Omit<Parameters<DataService['send']>[1], 'shown'>,
) => {
  const shown = await service.editTo(ticketId, fields);
  return service.send(ticketId, { ...request, shown, queueIfOffline: true }).then(thenReload(ticketId));
};

/** From now on a message counts as sent, also when the ticket's news can't be read. */
const countAsSent = (ticketId: Id, message: IssueMessage) =>
  service.show(ticketId, {
    before: { messagesActivities: [message] },
    after: { messagesActivities: [{ ...message, isSending: false }] },
  });

/** Follows one that had to wait. */
export async function afterWaitingMessage(_: unknown, { body, details }: QueuedAction, isTaken: boolean) {
  if (isTaken && details) await countAsSent((body as { id: Id }).id, details.after.messagesActivities[0]);
}

/** People who can be chosen, from the device when there is no connection. */
const fetchPeople = (endpoint: string, storageKey: string, queryParams: Record<string, unknown>) =>
  NetworkService.getResource({
    save: true,
    endpoint,
    storageKey,
    queryParams,
    toState: (reply) => toIssueUsers(given(reply)),
  });

/**
 * All requests about tickets but those of their lists. Writes reject when they are refused, and answer `QUEUED`
 * when they wait for the connection; after them every open page of the ticket and the lists show its news.
 */
export const TicketService = {
  reload,

  /** Saves a change of a ticket's fields. `type` is the list that the ticket was opened from. */
  async updateTicket(ticket: Issue, change: TicketChange, type: TicketType) {
    const { id, issueTags } = ticket;
    dispatch(sendGeolocation({ issueId: id, geolocationEventType: IssueUpdated }));
    const list = new DataService(Ticket(type));
    const { data: current = ticket } = await list.getDetails(id);
    const edit = {
      shown: changedFields(current, change),
      endpoint: tickets.updateTicketGeneral,
      before: { issueTags },
      // Past tickets have the page of open ones.
      after: { ...change, ticketType: type === 'FOR_TENANT' ? type : 'OPEN' },
      toBody: 'updatedTicket',
      together: fieldGroups,
    };
    return save(id, 'GENERAL', edit, list);
  },

  updateMeNotification: (
    ticket: Issue,
    ways: Partial<Pick<Issue, 'updateMeByEmail' | 'updateMeBySms' | 'updateMeByVoice'>>,
  ) =>
    save(ticket.id, 'NOTIFICATIONS', {
      endpoint: tickets.updateMeNotifications,
      before: ticket,
      after: ways,
      toBody: 'ticketNotifications',
    }),

  /** Takes the people who showed, and those who are to stay or come. */
  updateRecipients: (ticketId: Id, shown: IssueUser[], recipients: IssueUser[]) =>
    save(ticketId, 'RECIPIENTS', {
      shown: { recipients },
      endpoint: tickets.updateRecipients,
      before: { recipientIds: idsOf(shown) },
      after: { recipientIds: idsOf(recipients) },
      toBody: 'ticketRecipients',
    }),

  updateAssignees: (ticketId: Id, shown: IssueUser[], assignees: IssueUser[]) =>
    save(ticketId, 'ASSIGNEES', {
      shown: { assignees },
      endpoint: tickets.updateAssignees,
      before: { assigneeIds: idsOf(shown) },
      after: { assigneeIds: idsOf(assignees) },
      toBody: 'ticketAssignees',
    }),

  /** The message shows in the conversation at once, and leaves it when it is refused. */
  async sendMessage(ticketId: Id, message: IssueMessage) {
    dispatch(sendGeolocation({ issueId: ticketId, geolocationEventType: IssueNewMessage }));
    const { id, text, visibleForTenants, attachments = [] } = message;
    const idsOf = (type: string) =>
      attachments.filter((file) => file.messageRenderType === type).map((file) => ({ id: file.id }));
    const shown = { before: { messagesActivities: [] }, after: { messagesActivities: [message] } };
    await service.show(ticketId, shown);
    const answer = await service.send(ticketId, {
      method: 'POST',
      shown,
      queueIfOffline: true,
      actionQueueKey: `TICKET_${ticketId}_SEND_MESSAGE_${id}`,
      endpoint: tickets.sendMessage(ticketId),
      bodyParams: {
        id: ticketId,
        images: idsOf('Image'),
        messageRenderType: 'Text',
        messageText: text,
        tempDocuments: idsOf('Document').map((file) => ({ ...file, isNotifyTenants: false })),
        visibleForTenants,
      },
    });
    if (answer !== QUEUED) await countAsSent(ticketId, message);
    return thenReload(ticketId)(answer);
  },

  directReplyMessage: (ticketId: Id, referenceMessageId: Id, messageText: string) =>
    send(ticketActions.directReply(ticketId), 'POST', { referenceMessageId, messageText }).then(
      thenReload(ticketId),
    ),

  hideMessageFromTenants: (ticketId: Id, messageId: Id) =>
    send(tickets.hideMessageForTenant(ticketId, messageId), 'PUT', { issueId: ticketId, messageId }).then(
      thenReload(ticketId),
    ),

  /** Answers with the one ticket that was created. */
  async createTicket(form: object, ticketType: 'OPEN' | 'FOR_TENANT') {
    dispatch(sendGeolocation({ geolocationEventType: IssueCreated }));
    const kind = ticketType === 'FOR_TENANT' ? 'TENANT' : 'MANAGER';
    const answer = await NetworkService.sendResource<
      { issueId: number; needUnitEntryRequest?: boolean; confirmMessage?: string | null }[]
    >({
      method: 'POST',
      queueIfOffline: true,
      actionQueueKey: `CREATE_TICKET_${kind}_${generateId()}`,
      endpoint: tickets.createTicket,
      bodyParams: form,
    });
    if (answer !== QUEUED) reloadLists();
    return answer;
  },

  setUnitEntryPermission: (ticketId: Id, isAllow: boolean) =>
    send(tickets.setUnitEntryPermission(ticketId), 'PUT', undefined, { isAllow }),

  /** The record of the uploaded file; its `id` names it in the ticket that follows. */
  uploadFile(file: PickedFile, isImage: boolean) {
    dispatch(sendGeolocation());
    return NetworkService.upload({
      uploadEndpoint: tickets.uploadFile(isImage),
      partName: 'file',
      content: { ...file, type: getFileType(file, 'image/png') },
    });
  },

  deleteIssueImage: (ticketId: Id, imageId: Id) =>
    send(tickets.deleteIssueImage(ticketId, imageId), 'DELETE').then(thenReload(ticketId)),
  deleteIssueDocument: (ticketId: Id, documentId: Id) =>
    send(tickets.deleteIssueDocument(ticketId, documentId), 'DELETE').then(thenReload(ticketId)),

  createRating: (ticketId: number, rateFromUserId: number, rateScore: number) =>
    rate(
      ticketId,
      { rateScore },
      {
        method: 'POST',
        actionQueueKey: `CREATE_RATING_${ticketId}`,
        endpoint: ratings.createRating,
        bodyParams: { rateFromUserId, rateScore, rateToEntityId: ticketId, rateToEntityType: 'Issue' },
      },
    ),

  updateRating: (ticketId: number, { ratingId, rateScore, rateComments }: RatingRecord) =>
    rate(
      ticketId,
      { rateScore, rateComments },
      {
        actionQueueKey: `UPDATE_RATING_${ratingId}`,
        endpoint: ratings.updateRating(ratingId),
        bodyParams: { ratingId, rateScore, rateComments },
      },
    ),

  printTicket: async (ticketId: Id, options: object) =>
    FileContent.fromJson(await send(tickets.printTicket(ticketId), 'POST', options)),
  printMemoTicket: async (ticketId: Id, printMemoLanguage: 'en' | 'fr' | null) =>
    FileContent.fromJson(
      await send(tickets.printMemoTicket(ticketId), 'POST', { printMemoLanguage, id: ticketId }),
    ),

  fetchSuitespotWorkOrderCreateOption: async (ticketId: Id) =>
    (await send(ticketActions.fetchSuitespotWorkOrderCreateOption(ticketId), 'GET')).data,
  createSuitespotWorkOrder: (ticketId: Id, body: object) =>
    send(ticketActions.createSuitespotWorkOrder(ticketId), 'POST', body).then(thenReload(ticketId)),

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

  /** The folders of texts to start a message from. */
  fetchMessageTemplates: () =>
    NetworkService.getResource({
      save: true,
      endpoint: ticketActions.ticketMessageTemplate,
      storageKey: keys.TICKET_MESSAGE_TEMPLATE,
      toState: (reply): MessageTemplateFolder[] => given(reply).list ?? [],
    }),
};
