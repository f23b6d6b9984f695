import { DataService } from '#/frame/DataService';
import type { Loader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { Employee } from '#/pages/Panel/Team/Employee';
import type { IssueUser } from '../IssueUser';

const pages: Record<string, string> = { Manager: 'EmployeesDetails', Tenant: 'TenantsDetails' };

/** Opens the page of a person; nothing where the panel has none. */
export function userPageOf(
  { id, name, userType }: Pick<IssueUser, 'id' | 'name'> & { userType?: string },
  loader: Loader,
) {
  const page = pages[userType ?? ''];
  if (!page || !hasPage(page)) return undefined;
  // The employee's record tells which tabs the viewer may see.
  if (userType === 'Manager')
    return () => new DataService(Employee, loader).navigateToDetails({ id, name }, true);
  return () => NavigationManager.panel.push(page, { id, name });
}
