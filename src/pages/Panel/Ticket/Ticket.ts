import { omit, pick } from 'es-toolkit';
import type { ListModel, ListSchema, RowOf } from '#/network/ListModel';
import { BaseTicketModel } from './BaseTicketModel';
import type { TicketType } from './Issue';
import { ticketVocabulary } from './ticketVocabulary';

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

const pastColumns = omit(openColumns, [
  'expenseAmount',
  'totalWorkedTimeInHours',
  'totalWorkedTimeInMinutes',
  'locationBuildingId',
  'locationUnitId',
  'creatorType',
]);

const tenantColumns = {
  ...pick(openColumns, ['id', 'activity', 'status', 'subStatus', 'category', 'categoryId', 'createdOn']),
  ...pick(openColumns, ['createdBy', 'locationType', 'locationCommonArea', 'locationBuilding']),
  ...pick(openColumns, ['locationFloor', 'locationUnit', 'rateScore', 'descriptionFirst100']),
  lastUpdated: 'date?',
  isGeneratedBySystem: 'bool?',
  isShowRating: 'bool?',
  rateComments: 'string?',
} as const;

/** A row of any ticket list; which columns it has depends on the list. */
export type TicketRow = { id: number } & Partial<RowOf<typeof openColumns & typeof tenantColumns>>;

const sortColumns = { dateSubmitted: 'createdOn' };

/** The cached rows of each list. */
const schema = {
  OPEN: { name: 'OpenTicket', primaryKey: 'id', properties: openColumns, sortColumns },
  PAST: { name: 'PastTicket', primaryKey: 'id', properties: pastColumns, sortColumns },
  FOR_TENANT: { name: 'TicketForTenant', primaryKey: 'id', properties: tenantColumns },
} satisfies Record<TicketType, ListSchema>;

const lists: Record<TicketType, ListModel<TicketRow>> = {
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
  },
};

const ticketTypes = Object.keys(lists) as TicketType[];

/** The tickets of one list with their details, or with "SUMMARY" the overview of the open ones. */
const ticketModel = (
  type: TicketType = 'OPEN',
  detail: 'DETAIL' | 'SUMMARY' = 'DETAIL',
): ListModel<TicketRow> => ({
  ...lists[type],
  ...BaseTicketModel,
  ...(detail === 'DETAIL'
    ? {
        detailsUrl: 'Issues',
        urlSuffix: 'WithAttachments',
        alsoIn: () => ticketTypes.filter((other) => other !== type).map((other) => ticketModel(other)),
      }
    : { detailsUrl: 'Issues/Current/Overview', urlSuffix: null, detailsKey: 'open-ticket-summary' }),
  modelKey: 'tickets.row',
  schema: schema[type],
  getDetailsRoute: ({ id, name }) => ({
    route: type === 'PAST' ? 'IssuesPastDetails' : 'TicketsChat',
    // Without a name of its own the page keeps the one that the row was opened with.
    params: name ? { id, name } : { id },
  }),
});

/** Beside the lists stand the texts, colours and icons of the server's values. */
export const Ticket = Object.assign(ticketModel, ticketVocabulary, { schema });
