import { uniqBy } from 'es-toolkit';
import type { AuthorType } from './Issue';

/** Someone who takes part in a ticket, or may be added to it. */
export interface IssueUser {
  id: number;
  name: string;
  userType?: AuthorType;
  jobTitle?: string | null;
  /** The same, in some replies. */
  employeeJobTitle?: string | null;
  tenantUnitAddresses?: string[];
  floorName?: string | null;
  unitName?: string | null;
  contactInfo?: ContactInfo | null;
  lastGeolocationEntry?: { distanceDisplay?: string; timestamp?: string } | null;
  /** Whether, and when, they have opened the ticket. */
  isReadByUser?: boolean;
  lastReadDate?: string | null;
}

export type ContactInfo = Partial<
  Record<
    | 'homeNumber'
    | 'homeNumberExtension'
    | 'secondHomeNumber'
    | 'mobileNumber'
    | 'secondMobileNumber'
    | 'workPhoneNumber'
    | 'workPhoneNumberExtension'
    | 'secondWorkPhoneNumber'
    | 'secondWorkPhoneNumberExtension',
    string | null
  >
>;

/** The people of all groups that the server offers, each once. */
export function toIssueUsers(reply: any): IssueUser[] {
  const groups: any[] = reply.list ?? reply.data ?? [];
  const users = groups.flatMap((group) => group.users ?? []);
  return uniqBy(
    users.map((user) => ({
      ...user,
      id: user.userId ?? user.id,
      name: user.userName ?? user.name,
    })),
    ({ id }) => id,
  );
}
