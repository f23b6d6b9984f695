import { Colors } from '#/components/theme/Colors';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  canEditScheduledIssue: 'bool',
  category: 'string',
  categoryId: 'int?',
  createdOn: 'string',
  creator: 'string',
  descriptionFirst100: 'string',
  endDate: 'string',
  frequency: 'string',
  locationBuilding: 'string?',
  locationBuildingId: 'int?',
  locationCommonArea: 'string?',
  locationCommonAreaId: 'int?',
  locationType: 'string',
  locationUnit: 'string?',
  locationUnitId: 'int?',
  /** The time of the next ticket. */
  nextDate: 'string',
  recipientType: 'string',
  /** The number that people know it by. */
  scheduledIssueGeneratedId: 'string',
  /** "Active" while the schedule runs. */
  scheduledIssueStatus: 'string',
  startDate: 'string',
  /** How many tickets it has made so far. */
  ticketGenerated: 'int',
  messageType: 'string',
} as const;

/** A ticket that the server creates later, once or again and again. */
export type ScheduledTicketRow = RowOf<typeof properties>;

const isActive = (status?: string | null) => status === 'Active';

export const ScheduledTicket = {
  baseUrl: 'Issues/Scheduled',
  filtersKey: 'scheduled-ticket-filters',
  permissionsKey: 'scheduled-ticket-permissions',
  useMetadata: true,
  modelKey: 'scheduledTicket.filters',
  schema: { name: 'ScheduledTicket', primaryKey: 'id', properties },

  statusBgColor: (status?: string | null) => (isActive(status) ? Colors.green_6 : Colors.grey_2),
  statusTextColor: (status?: string | null) => (isActive(status) ? Colors.green_2 : '#FFFFFF'),
} satisfies ListModel<ScheduledTicketRow> & Record<string, unknown>;
