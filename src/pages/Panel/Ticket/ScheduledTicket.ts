import { Colors } from '#/components/theme/Colors';
import type { ListModel } from '#/network/ListModel';
import type { MessageType, RecipientType } from './Issue';

/** A ticket that the server creates later, once or again and again. */
export interface ScheduledTicketRow {
  id: number;
  /** The number that people know it by. */
  scheduledIssueGeneratedId: string;
  /** "Active" while the schedule runs. */
  scheduledIssueStatus: string;
  canEditScheduledIssue: boolean;
  category: string;
  categoryId: number | null;
  createdOn: string;
  creator: string;
  descriptionFirst100: string;
  startDate: string;
  /** The time of the next ticket. */
  nextDate: string;
  endDate: string;
  frequency: string;
  /** How many tickets it has made so far. */
  ticketGenerated: number;
  locationType: string;
  locationBuilding?: string | null;
  locationBuildingId?: number | null;
  locationCommonArea?: string | null;
  locationCommonAreaId?: number | null;
  locationUnit?: string | null;
  locationUnitId?: number | null;
  recipientType: RecipientType;
  messageType: MessageType;
}

const isActive = (status: string | null | undefined) => status === 'Active';

export const ScheduledTicket = {
  baseUrl: 'Issues/Scheduled',
  filtersKey: 'scheduled-ticket-filters',
  permissionsKey: 'scheduled-ticket-permissions',
  useMetadata: true,
  modelKey: 'scheduledTicket.filters',
  schema: {
    name: 'ScheduledTicket',
    primaryKey: 'id',
    properties: {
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
      nextDate: 'string',
      recipientType: 'string',
      scheduledIssueGeneratedId: 'string',
      scheduledIssueStatus: 'string',
      startDate: 'string',
      ticketGenerated: 'int',
      messageType: 'string',
    },
  },

  statusBgColor: (status?: string | null) => (isActive(status) ? Colors.green_6 : Colors.grey_2),
  statusTextColor: (status?: string | null) => (isActive(status) ? Colors.green_2 : '#FFFFFF'),
} satisfies ListModel<ScheduledTicketRow> & Record<string, unknown>;
