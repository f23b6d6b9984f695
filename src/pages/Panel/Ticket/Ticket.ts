import { pick } from 'es-toolkit';
import type { ListModel, ListSchema } from '#/network/ListModel';
import { BaseTicketModel } from './BaseTicketModel';
import { createForm } from './createForm';
import type { Issue, TicketType } from './Issue';
import { ticketCards } from './ticketCards';
import { detailsFromJson } from './ticketDetails';
import { ticketVocabulary } from './ticketVocabulary';
import { withUnsentMessages } from './unsentMessages';

const openColumns = {
  id: 'int',
  generatedId: 'string?',
  activity: 'string?',
  status: 'string?',
  subStatus: 'string?',
  category: 'string?',
  categoryId: 'int?',
  priority: 'string?',
  createdOn: 'date?',
  createdBy: 'string?',
  expenseAmount: 'int?',
  totalWorkedTimeInHours: 'int?',
  totalWorkedTimeInMinutes: 'int?',
  daysAgo: 'int?',
  dueDate: 'date?',
  type: 'string?',
  locationType: 'string?',
  locationCommonArea: 'string?',
  locationBuilding: 'string?',
  locationUnit: 'string?',
  locationFloor: 'string?',
  descriptionFirst100: 'string?',
  locationBuildingId: 'int?',
  locationUnitId: 'int?',
  rateScore: 'int?',
  rateScoreDisplay: 'string?',
  creatorType: 'string?',
  recipientType: 'string?',
  messageType: 'string?',
  locationBuildingImagePreviewUrl: 'string?',
  buildingOwnerName: 'string?',
} as const;

type Column = keyof typeof openColumns;
const columns = (...names: Column[]) => pick(openColumns, names);

const sortColumns = { dateSubmitted: 'createdOn' };

/** The cached rows of each list. */
const schema = {
  OPEN: { name: 'OpenTicket', primaryKey: 'id', properties: openColumns, sortColumns },
  PAST: {
    name: 'PastTicket',
    primaryKey: 'id',
    sortColumns,
    properties: {
      ...columns(
        'id',
        'generatedId',
        'activity',
        'status',
        'subStatus',
        'category',
        'categoryId',
        'priority',
      ),
      ...columns('createdOn', 'createdBy', 'daysAgo', 'dueDate', 'type', 'locationType'),
      ...columns('locationCommonArea', 'locationBuilding', 'locationUnit', 'locationFloor'),
      ...columns('descriptionFirst100', 'rateScore', 'rateScoreDisplay', 'recipientType', 'messageType'),
      ...columns('locationBuildingImagePreviewUrl', 'buildingOwnerName'),
    },
  },
  FOR_TENANT: {
    name: 'TicketForTenant',
    primaryKey: 'id',
    properties: {
      ...columns('id', 'activity'),
      lastUpdated: 'date?',
      ...columns('status', 'subStatus', 'category', 'categoryId', 'createdOn', 'createdBy', 'locationType'),
      ...columns('locationCommonArea', 'locationBuilding', 'locationFloor', 'locationUnit'),
      isGeneratedBySystem: 'bool?',
      isShowRating: 'bool?',
      rateScore: 'int?',
      rateComments: 'string?',
      descriptionFirst100: 'string?',
    },
  },
} satisfies Record<TicketType, ListSchema>;

/** A row of any ticket list. */
export interface TicketRow
  extends Partial<
    Pick<
      Issue,
      | 'generatedId'
      | 'activity'
      | 'status'
      | 'subStatus'
      | 'category'
      | 'categoryId'
      | 'priority'
      | 'createdOn'
      | 'createdBy'
      | 'daysAgo'
      | 'dueDate'
      | 'type'
      | 'recipientType'
      | 'messageType'
      | 'creatorType'
      | 'locationType'
      | 'locationCommonArea'
      | 'locationBuilding'
      | 'locationBuildingId'
      | 'locationUnit'
      | 'locationUnitId'
      | 'locationFloor'
      | 'descriptionFirst100'
      | 'buildingOwnerName'
      | 'isGeneratedBySystem'
      | 'isShowRating'
      | 'rateScore'
      | 'rateComments'
      | 'totalWorkedTimeInMinutes'
    >
  > {
  id: number;
  expenseAmount?: number | null;
  totalWorkedTimeInHours?: number | null;
  rateScoreDisplay?: string | null;
  locationBuildingImagePreviewUrl?: string | null;
  /** On the tenant's list. */
  lastUpdated?: string | null;
}

const lists: Record<TicketType, Partial<ListModel<TicketRow>> & { baseUrl: string }> = {
  OPEN: {
    baseUrl: 'Issues/Current',
    filtersKey: 'open-ticket-filters',
    permissionsKey: 'open-ticket-permissions',
    detailsKey: 'open-ticket-details',
    useMetadata: true,
  },
  PAST: {
    baseUrl: 'Issues/Past',
    filtersKey: 'past-ticket-filters',
    permissionsKey: 'past-ticket-permissions',
    detailsKey: 'past-ticket-details',
    useMetadata: true,
  },
  FOR_TENANT: {
    baseUrl: 'Issues',
    listUrl: '/Issues',
    permissionsKey: 'ticket-for-tenant-permissions',
    detailsKey: 'ticket-for-tenant-details',
    useMetadata: false,
  },
};

/**
 * The tickets of one list with their details, or with "SUMMARY" the overview of the open ones. The functions
 * beside it turn the server's values into texts, colours, cards and request bodies.
 */
function ticketModel(
  type: TicketType = 'OPEN',
  detail: 'DETAIL' | 'SUMMARY' = 'DETAIL',
): ListModel<TicketRow> {
  return {
    ...lists[type],
    ...BaseTicketModel,
    ...(detail === 'DETAIL'
      ? { detailsUrl: 'Issues', urlSuffix: 'WithAttachments' }
      : { detailsUrl: 'Issues/Current/Overview', urlSuffix: null, detailsKey: 'open-ticket-summary' }),
    modelKey: 'tickets.row',
    schema: schema[type],
    mergeDetails: withUnsentMessages,
    getDetailsRoute: ({ id, name }) => ({
      route: type === 'PAST' ? 'IssuesPastDetails' : 'TicketsChat',
      // Without a name of its own the page keeps the one that the row was opened with.
      params: name ? { id, name } : { id },
    }),
  };
}

export const Ticket = Object.assign(ticketModel, {
  ...ticketVocabulary,
  ...ticketCards,
  ...createForm,
  schema,
  detailsFromJson,
});
