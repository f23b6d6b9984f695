import { groupBy, uniqBy } from 'es-toolkit';
import { GroupedKeyValueCard } from '#/core/records/GroupedKeyValueCard';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { AuthorType, ContactInfo, IssuePerson } from './Issue';

/** Someone who takes part in a ticket, or may be added to it. */
export interface IssueUser {
  id: number;
  name: string;
  userType?: AuthorType;
  readDate?: string | null;
  isRead: boolean;
  contactInfo?: ContactInfo | null;
  jobTitle?: string;
  tenantUnitAddresses?: string[];
  isReadByUser?: boolean;
  isRecipient?: boolean;
  isAssignee?: boolean;
  floorName?: string | null;
  unitName?: string | null;
  buildingId?: number | null;
  lastGeolocationEntry?: IssuePerson['lastGeolocationEntry'];
}

const stateFromJson = (json: any): IssueUser => ({
  id: json.userId ?? json.id,
  name: json.userName ?? json.name,
  userType: json.userType,
  readDate: json.readDate,
  isRead: json.isRead || !!json.lastReadDate,
  contactInfo: json.contactInfo,
  jobTitle: json.jobTitle ?? json.employeeJobTitle,
  tenantUnitAddresses: json.tenantUnitAddresses,
  isReadByUser: json.isReadByUser,
  isRecipient: json.isRecipient,
  isAssignee: json.isAssignee,
  floorName: json.floorName,
  unitName: json.unitName,
  buildingId: json.buildingId,
  lastGeolocationEntry: json.lastGeolocationEntry,
});

const fromJsonArray = (list: any[] | null | undefined) => (list ?? []).map(stateFromJson);

/** The people of all groups that the server offers, each once. */
const fromResponseJsonArray = (reply: any): IssueUser[] => {
  const groups: any[] = reply?.list ?? reply?.data ?? [];
  return uniqBy(
    groups.flatMap(({ users }) => fromJsonArray(users)),
    ({ id }) => id,
  );
};

const SHOWN = 4;

/** One row for each of the first four people; the last one tells how many more there are. */
export const firstPeople = <Person extends { name: string }>(
  people: Person[] | null | undefined,
  label = ({ name }: Person) => `${name} `,
) =>
  (people ?? []).slice(0, SHOWN).map((person, index, { length }) => {
    const more = people!.length - SHOWN;
    const rest = more > 0 && index === length - 1 ? `& ${more} ${strings.ticketDetail.row.others}` : '';
    return KeyValueCard.state(label(person) + rest, null);
  });

export const IssueUser = {
  stateFromJson,
  fromJsonArray,
  fromResponseJsonArray,
  fromResponseJsonArrayByBuildingId: fromResponseJsonArray,

  getUsersCard: (users: IssueUser[]) => GroupedKeyValueCard.state('', firstPeople(users)),

  /** A card for each value of the attribute. An object lists numbers first, in their order. */
  getUsersCardGroupedByAttribute: (users: IssueUser[], attribute: keyof IssueUser, titlePrefix: string) =>
    Object.entries(groupBy(users, (user) => `${user[attribute] ?? ''}`)).map(([value, group]) =>
      GroupedKeyValueCard.state(
        `${titlePrefix}${value}`,
        firstPeople(group, ({ name, unitName }) => `${name} (${unitName ?? ''}) `),
      ),
    ),
};
