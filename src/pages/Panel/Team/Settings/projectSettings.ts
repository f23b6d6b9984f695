import type { ToBody } from '#/network/writes';

interface Rates {
  name: string;
  billableType?: string | null;
  isAllowBillableOverride?: boolean;
  billPriceToOwnerPerHour?: number | string | null;
  billPriceToOccupantPerHour?: number | string | null;
}

export interface ProjectBuilding {
  id: number;
  name: string;
  ownerName?: string | null;
  buildingOwnershipType?: string | null;
}

export interface ProjectTask extends Rates {
  /** Missing in a task that was just added. */
  timeTrackingTaskId?: number;
  id?: number;
  description?: string | null;
}

export interface TeamMember extends Rates {
  employeeId: number;
  jobTitle?: string | null;
  isProjectManager: boolean;
  timeTrackingCostPerHour?: number | null;
}

export interface ProjectSettings {
  id: number;
  projectName: string;
  projectCode?: string | null;
  isActive: boolean;
  isOpenToAllBuildings: boolean;
  isVisibleToAllProjectTeam: boolean;
  timeTrackingProjectType: string;
  timeTrackingProjectHourlyRateMode?: string;
  defaultBuildingId?: number | null;
  notes?: string | null;
  timeTrackingProjectBuildings: ProjectBuilding[];
  timeTrackingProjectTasks: ProjectTask[];
  timeTrackingProjectEmployees: TeamMember[];
}

export type Draft = ProjectSettings & { isSetDefaultBuilding: boolean };

interface EmployeeOption {
  id: number;
  name: string;
  costPerHour?: number;
  billPriceToOwnerPerHour?: number;
  billPriceToOccupantPerHour?: number;
}

export interface SettingOptions {
  buildingOptions: (ProjectBuilding & { employeeIds?: number[] })[];
  taskOptions: (ProjectTask & { id: number })[];
  employeeOptions: EmployeeOption[];
}

export const taskIdOf = (task: ProjectTask) => (task.timeTrackingTaskId ?? task.id)!;

export const toDraft = (settings: ProjectSettings): Draft => ({
  ...settings,
  timeTrackingProjectBuildings: settings.timeTrackingProjectBuildings ?? [],
  timeTrackingProjectTasks: settings.timeTrackingProjectTasks ?? [],
  timeTrackingProjectEmployees: settings.timeTrackingProjectEmployees ?? [],
  isSetDefaultBuilding: !!settings.defaultBuildingId,
});

/** What is sent: the whole draft, without the rate mode, which can't be changed. */
export function toBody({ timeTrackingProjectHourlyRateMode, ...draft }: Draft) {
  return {
    ...draft,
    defaultBuildingId: draft.isSetDefaultBuilding ? draft.defaultBuildingId : null,
    buildingIds: draft.timeTrackingProjectBuildings.map(({ id }) => id),
    timeTrackingProjectTasks: draft.timeTrackingProjectTasks.map((task) => ({
      ...task,
      timeTrackingTaskId: taskIdOf(task),
    })),
    taskIds: draft.timeTrackingProjectTasks.map(taskIdOf),
    employeeIds: draft.timeTrackingProjectEmployees.map(({ employeeId }) => employeeId),
  };
}

export const updatedProject: ToBody<ProjectSettings> = (newest, edit) => edit(toBody(toDraft(newest)));

/** What stays chosen keeps its entry, with its rates; what is new comes from the options. */
export function choose<Item>(current: Item[], ids: number[], idOf: (item: Item) => number, options: Item[]) {
  const kept = current.filter((item) => ids.includes(idOf(item)));
  const added = options.filter(
    (option) => ids.includes(idOf(option)) && !kept.some((item) => idOf(item) === idOf(option)),
  );
  return [...kept, ...added];
}

export const toMember = (employee: EmployeeOption): TeamMember => ({
  isProjectManager: false,
  billableType: 'NonBillable',
  billPriceToOwnerPerHour: employee.billPriceToOwnerPerHour,
  billPriceToOccupantPerHour: employee.billPriceToOccupantPerHour,
  timeTrackingCostPerHour: employee.costPerHour,
  isAllowBillableOverride: false,
  name: employee.name,
  employeeId: employee.id,
});

/** Who can join: for billable work only those who are attached to one of the project's buildings. */
export function employeesFor(draft: Draft, options: SettingOptions, userId: number) {
  if (draft.timeTrackingProjectType === 'NonBillable') {
    return options.employeeOptions.filter(({ id }) => id !== userId);
  }
  const buildingIds = draft.timeTrackingProjectBuildings.map(({ id }) => id);
  const attached = options.buildingOptions
    .filter(({ id }) => buildingIds.includes(id))
    .flatMap(({ employeeIds }) => employeeIds ?? []);
  return options.employeeOptions.filter(({ id }) => attached.includes(id));
}
