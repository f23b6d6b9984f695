import { toDateDisplayFormat } from '#/core/formats';
import { GroupedKeyValueCard } from '#/core/records/GroupedKeyValueCard';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import type { Issue, IssuePerson, RecipientType } from './Issue';
import { firstPeople } from './IssueUser';
import { ticketVocabulary } from './ticketVocabulary';

type People = IssuePerson[] | null | undefined;

/** The cards of the ticket's detail page. */
export const ticketCards = {
  getDetailsCard(ticket: Issue, userType: number | null | undefined): KeyValueCard[] {
    const { row } = strings.ticketDetail;
    const isManager = UserModel.isManager(userType);
    const rows = [
      KeyValueCard.state(row.id, ticket.generatedId),
      isManager &&
        KeyValueCard.state(row.activityStatus, ticketVocabulary.activity(ticket.activity) || 'N/A'),
      isManager &&
        KeyValueCard.state(row.lastActivity, toDateDisplayFormat(ticket.activityTimestamp) || 'N/A'),
      KeyValueCard.state(row.createdOn, toDateDisplayFormat(ticket.createdOn)),
      KeyValueCard.state(row.createdBy, ticket.isGeneratedBySystem ? row.system : ticket.createdBy),
      isManager && KeyValueCard.state(row.type, ticketVocabulary.type(ticket.type)),
      KeyValueCard.state(row.location, ticket.locationAddress),
      !!ticket.buildingOwnerName && KeyValueCard.state(row.buildingOwner, ticket.buildingOwnerName),
      KeyValueCard.state(row.description, ticket.description, null, true, true),
    ];
    return rows.filter((one) => one !== false);
  },

  getRecipientsCard(recipients: People, assignees: People, recipientType?: RecipientType) {
    const { employees, tenants } = strings.ticketDetail.row;
    const group = (people: People, title: string) =>
      GroupedKeyValueCard.state(`${people?.length ?? 0} ${title}`, firstPeople(people));
    return [
      group(assignees, employees),
      group(recipients, recipientType === 'EmployeeRecipients' ? employees : tenants),
    ];
  },

  /** Null unless the tenant lets people in while away. */
  getEntryGrantedCard(ticket: Issue) {
    if (!ticket.isGrantUnitEntryAccess) return null;
    const { entryGrantedBy, entryGrantedBetween } = strings.ticketDetail.row;
    const [from, to] = [ticket.unitEntryFrom, ticket.unitEntryTo].map((time) =>
      toDateDisplayFormat(time, 'HH:mm'),
    );
    return {
      title: entryGrantedBy,
      secondTitle: `${strings.tickets.row.by} ${ticket.createdBy}`,
      subTitle: `${entryGrantedBetween} ${from} - ${to}`,
    };
  },
};
