import { editOf } from '#/core/edit';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { Draft } from './Settings/projectSettings';
import { toBody } from './Settings/projectSettings';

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
    createRecord({ endpoint: timeTracking.createTask, key: 'CREATE_TASK', bodyParams: task }),
  getProjectCreateOptions: () => read(timeTracking.projectCreateOption),
  getProjectSettings: (projectId: number) => read(timeTracking.projectSettings(projectId)),
  /** Takes the settings as they showed, and as they are to be. */
  updateProjectSetting: (before: Draft, after: Draft) =>
    NetworkService.sendResource({
      endpoint: timeTracking.updateProjectSetting(before.id),
      edit: {
        ...editOf(toBody(before), toBody(after), [['isSetDefaultBuilding', 'defaultBuildingId']]),
        readFrom: timeTracking.projectSettings(before.id),
        toBody: 'updatedProject',
      },
    }),
};
