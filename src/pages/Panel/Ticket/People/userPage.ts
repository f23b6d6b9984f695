import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import type { IssueUser } from '../IssueUser';

const pages: Record<string, string> = { Manager: 'EmployeesDetails', Tenant: 'TenantsDetails' };

/** Opens the page of a person; nothing where the panel has none. */
export function userPageOf({ id, name, userType }: Pick<IssueUser, 'id' | 'name'> & { userType?: string }) {
  const page = pages[userType ?? ''];
  return page && hasPage(page) ? () => NavigationManager.panel.push(page, { id, name }) : undefined;
}
