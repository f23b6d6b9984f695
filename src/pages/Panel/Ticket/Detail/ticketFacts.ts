import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';
import { Ticket } from '../Ticket';

/** The rows that say what a ticket is. */
export function ticketFacts(ticket: Issue, userType: number | null): KeyValueCard[] {
  const { row } = strings.ticketDetail;
  const isManager = UserModel.isManager(userType);
  const rows = [
    KeyValueCard.state(row.id, ticket.generatedId),
    isManager && KeyValueCard.state(row.activityStatus, Ticket.activity(ticket.activity) || 'N/A'),
    isManager && KeyValueCard.state(row.lastActivity, toDateDisplayFormat(ticket.activityTimestamp) || 'N/A'),
    KeyValueCard.state(row.createdOn, toDateDisplayFormat(ticket.createdOn)),
    KeyValueCard.state(row.createdBy, ticket.isGeneratedBySystem ? row.system : ticket.createdBy),
    isManager && KeyValueCard.state(row.type, Ticket.type(ticket.type)),
    KeyValueCard.state(row.location, ticket.locationAddress),
    !!ticket.buildingOwnerName && KeyValueCard.state(row.buildingOwner, ticket.buildingOwnerName),
    KeyValueCard.state(row.description, ticket.description, null, true, true),
  ];
  return rows.filter((one) => one !== false);
}
