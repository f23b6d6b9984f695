import { strings } from '#/core/texts/strings';

/** What a login answers: the tokens, and the users behind the login name when there may be several. */
export interface UserAuth {
  accessToken: string;
  refreshToken: string;
  isTOSAccepted: boolean;
  userId: number;
  /** 0 an internal employee, 1 an employee of a management company, 2 a tenant. */
  type: number;
  name: string;
  lastName: string;
  displayName: string | null;
  displayRole: string | null;
  users: AccountChoice[];
}

/** One of the users behind a login name. */
export type AccountChoice = Omit<UserAuth, 'users'>;

const join = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(', ');

const displayNames = [
  ({ companyName }: any) => companyName,
  ({ companyName }: any) => companyName,
  ({ name, buildingName, unitName }: any) => join(name, buildingName, unitName),
];

const displayRoles = [
  () => strings.userAuth.roles.internalEmployee,
  () => strings.userAuth.roles.employee,
  ({ jobTitle }: any) => join(strings.userAuth.roles.tenant, jobTitle),
];

const toChoice = (entry: any): AccountChoice => ({
  accessToken: entry.accessToken,
  refreshToken: entry.refreshToken,
  isTOSAccepted: entry.isTOSAccepted,
  userId: Number(entry.userId),
  type: entry.type,
  name: entry.name,
  lastName: entry.lastName,
  displayName: displayNames[entry.type]?.(entry) ?? null,
  displayRole: displayRoles[entry.type]?.(entry) ?? null,
});

export const UserAuthModel = {
  fromJson: (reply: any): UserAuth => ({ ...toChoice(reply), users: (reply.users ?? []).map(toChoice) }),
};
