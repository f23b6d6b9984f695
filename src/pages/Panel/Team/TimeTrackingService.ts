import { generateId } from '#/core/generateId';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';

const { timeTracking } = endpoints;

export interface NewTask {
  taskName: string;
  description?: string;
  notes?: string;
  /** "0" not billable, "1" billable to the owner. */
  billableType: '0' | '1';
  isAllowBillableOverride: boolean;
  billPriceToOwnerPerHour: number;
  billPriceToOccupantPerHour?: number;
  /** Made for this project. */
  projectId?: number;
}

const read = (endpoint: string) => new NetworkRequest(endpoint).prepare().execute();

/** Tasks, and the settings of projects. */
export const TimeTrackingService = {
  /** The reply holds the new task's `id`. */
  createTask: (task: NewTask) =>
    NetworkService.sendResource<{ id: number }>({
      endpoint: timeTracking.createTask,
      method: 'POST',
      bodyParams: task,
      queueIfOffline: true,
      actionQueueKey: `CREATE_TASK_${generateId()}`,
    }),
  getProjectCreateOptions: () => read(timeTracking.projectCreateOption),
  getProjectSettings: (projectId: number) => read(timeTracking.projectSettings(projectId)),
  updateProjectSetting: (projectId: number, data: object) =>
    new NetworkRequest(timeTracking.updateProjectSetting(projectId))
      .prepare({ method: 'PUT', data })
      .execute(),
};
