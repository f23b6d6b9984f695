import { DataService } from '#/frame/DataService';
import type { Loader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import type { ListModel } from '#/network/ListModel';
import { Tenant } from '#/pages/Panel/Lease/Tenant';
import { Employee } from '#/pages/Panel/Team/Employee';
import type { IssueUser } from '../IssueUser';

const pages: Record<string, [name: string, record: ListModel]> = {
  Manager: ['EmployeesDetails', Employee],
  Tenant: ['TenantsDetails', Tenant],
};

/** Opens the page of a person; nothing where the panel has none. */
export function userPageOf(
  { id, name, userType }: Pick<IssueUser, 'id' | 'name'> & { userType?: string },
  loader: Loader,
) {
  const [page, record] = pages[userType ?? ''] ?? [];
  if (!page || !hasPage(page)) return undefined;
  // The person's record tells which tabs the viewer may see.
  return () => new DataService(record, loader).navigateToDetails({ id, name }, true);
}
