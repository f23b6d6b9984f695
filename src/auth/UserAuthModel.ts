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
  /** As what and where: one person may have an account for each company or home. */
  displayRole: string | null;
  users: AccountChoice[];
}

/** One of the users behind a login name. */
export type AccountChoice = Omit<UserAuth, 'users'>;

const join = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(', ');

const displayRoles = [
  ({ companyName }: any) => join(strings.userAuth.roles.internalEmployee, companyName),
  ({ companyName }: any) => join(strings.userAuth.roles.employee, companyName),
  ({ jobTitle, buildingName, unitName }: any) =>
    join(strings.userAuth.roles.tenant, jobTitle, buildingName, unitName),
];

const toChoice = (entry: any): AccountChoice => ({
  accessToken: entry.accessToken,
  refreshToken: entry.refreshToken,
  isTOSAccepted: entry.isTOSAccepted,
  userId: Number(entry.userId),
  type: entry.type,
  name: entry.name,
  lastName: entry.lastName,
  displayRole: displayRoles[entry.type]?.(entry) ?? null,
});

export const UserAuthModel = {
  fromJson: (reply: any): UserAuth => ({ ...toChoice(reply), users: (reply.users ?? []).map(toChoice) }),
};
