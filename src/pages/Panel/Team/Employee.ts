import { records } from '#/components/documents/records';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  name: 'string?',
  isActive: 'bool?',
  buildings: 'StringValue[]',
  jobTitle: 'string?',
  mobileNumber: 'string?',
  numberOfProjects: 'int',
  email: 'string?',
} as const;

export type EmployeeRow = RowOf<typeof properties>;

export interface EmployeeProject {
  projectId: number;
  projectName: string;
  projectCode?: string | null;
  isActive: boolean;
  loginUserCanViewProjectDetail: boolean;
}

/** An employee as the details give it. */
export interface EmployeeJson {
  id: number;
  name: string;
  firstName?: string | null;
  lastName?: string | null;
  jobTitle?: string | null;
  mobileNumber?: string | null;
  email?: string | null;
  homeNumber?: string | null;
  officePhoneNumber?: string | null;
  officePhoneNumberExtension?: string | null;
  provinceName?: string | null;
  city?: string | null;
  language?: string | null;
  isActive?: boolean | null;
  /** HTML. */
  comments?: string | null;
  avatarStorageItem?: { url?: string | null } | null;
  userTimeTrackingSetting?: {
    timeTrackingAvailableWorkHoursPerWeek?: number | null;
    timeTrackingCostPerHour?: number | null;
    timeTrackingBillPricePerHourToOwner?: number | null;
  } | null;
  timeTrackingProjects?: EmployeeProject[] | null;
}

export interface EmployeePermissions {
  canViewDocuments?: boolean;
  canEditEmployees?: boolean;
}

/** The page whose tabs the viewer may see. */
export function employeePage(canViewDocuments = false, hasViewableProject = false) {
  if (canViewDocuments)
    return hasViewableProject ? 'EmployeesDetails' : 'EmployeesDetailsWithDocumentNoTimesheet';
  return hasViewableProject ? 'EmployeesDetailsNoDocument' : 'EmployeesDetailNoDocumentNoTimesheet';
}

/** Who works for the company. */
export const Employee = {
  ...records.employee,
  filtersKey: 'employee-filters',
  permissionsKey: 'employee-permissions',
  useMetadata: true,
  modelKey: 'employees.filter',
  schema: { name: 'Employee', primaryKey: 'id', properties },
  getDetailsRoute: (
    { id, name, timeTrackingProjects }: EmployeeJson,
    permissions?: EmployeePermissions | null,
  ) => ({
    route: employeePage(
      permissions?.canViewDocuments,
      timeTrackingProjects?.some((project) => project.loginUserCanViewProjectDetail),
    ),
    params: { id, name },
  }),
} satisfies ListModel<EmployeeRow>;
