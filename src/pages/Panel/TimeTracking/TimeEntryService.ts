import { constants } from '#/core/constants';
import { dayjs } from '#/core/dates';
import type { Edit } from '#/core/edit';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { generateFilterBody, generateSearchBody } from '#/core/filters/filterBody';
import { stringToDateObject } from '#/core/formats';
import { dispatch } from '#/frame/dispatch';
import { globalActions } from '#/frame/globalSlice';
import { sendGeolocation } from '#/frame/sendGeolocation';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService, QUEUED } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import type { RecordEdit } from '#/network/writes';
import type { WorkedTime } from './ApprovalBar';
import type { RunningTimer, TimeEntryDetail, TimeEntryRequest, TimerStartRequest } from './TimeEntry';
import { TimeRawEntry } from './TimeRawEntry';
import type { WaitingEntry } from './timeSlice';
import { ENTRY_KEY, STOP_KEY, timeEntries } from './timeSlice';

type Id = number;

export interface TaskOption {
  taskId: Id;
  taskName: string;
  billableType?: string | null;
  isAllowBillableOverride?: boolean;
}

const { timeTracking } = endpoints;
const {
  TimeTrackingTimerStart,
  TimeTrackingTimerStop,
  TimeTrackingTimeEntryCreated,
  TimeTrackingTimeEntryUpdated,
} = constants.GeolocationEventType;

const read = (endpoint: string, params?: Record<string, unknown>) =>
  new NetworkRequest(endpoint).prepare({ params }).execute();

const readList = async <Option>(endpoint: string, params?: Record<string, unknown>): Promise<Option[]> =>
  (await read(endpoint, params)).list ?? [];

const recordOf = (id: Id) => `TimeEntries/${id}`;

/** What follows every change of an entry. */
function reload() {
  dispatch(timeEntries.actions.reload());
  dispatch(globalActions.fetchOngoingTimer());
}

export const TimeEntryService = {
  fetchEmployees: () =>
    readList<{ employeeId: Id; employeeName: string; hasOngoingTimer?: boolean }>(
      timeTracking.timeEntryCreateOptionEmployee,
    ),
  fetchProjects: (employeeId: Id, buildingId: Id | null) =>
    readList<{ timeTrackingProjectId: Id; projectName: string }>(
      timeTracking.timeEntryCreateOptionProjectsByEmployee(employeeId),
      { buildingId },
    ),
  fetchTasks: (
    employeeId: Id,
    projectId: Id,
  ): Promise<{ list?: TaskOption[]; permissions?: { canCreateTimeTrackingTask?: boolean } }> =>
    read(timeTracking.timeEntryCreateOptionTasksByProject(employeeId, projectId)),
  fetchBuildings: (employeeId: Id, projectId: Id | null) =>
    readList<{ buildingId: Id; buildingName: string }>(
      projectId
        ? timeTracking.timeEntryCreateOptionBuildingsByProject(projectId)
        : timeTracking.timeEntryCreateOptionBuildingsByEmployee(employeeId),
    ),
  fetchUnits: (buildingId: Id) =>
    readList<{ unitId: Id; unitName: string }>(
      timeTracking.timeEntryCreateOptionsUnitsByBuilding(buildingId),
    ),

  fetchPermissions: async (): Promise<{ canCreateNonTimerTimeEntries?: boolean }> =>
    (await read(timeTracking.timeEntryGeneral)).permissions ?? {},

  fetchEntry: (
    id: Id,
  ): Promise<{ data: TimeEntryDetail; permissions?: { canEditTimeTrackingTimeEntries?: boolean } }> =>
    read(timeTracking.timeEntryDetail(id)),

  /** The time of all entries that a list of them is asked for. */
  fetchTotals: async (
    filters: FilterProperty[],
    search = '',
    isHidingUnsubmitted = false,
  ): Promise<WorkedTime | undefined> => {
    const reply = await new NetworkRequest(timeTracking.timeEntriesDashboard)
      .prepare({
        method: 'POST',
        params: isHidingUnsubmitted ? { isShowCancelledItem: true } : undefined,
        data: {
          filters: generateFilterBody(filters),
          globalSearch: generateSearchBody(search, TimeRawEntry.searchParams),
        },
      })
      .execute();
    return reply.data;
  },

  /** Never waits for the connection: the server measures the time. */
  async startTimer(body: TimerStartRequest) {
    dispatch(sendGeolocation({ geolocationEventType: TimeTrackingTimerStart }));
    await new NetworkRequest(timeTracking.timeEntriesStartTimer)
      .prepare({ method: 'POST', data: body })
      .execute();
    reload();
  },

  /** Stops a timer now. A stop that still waits for the connection keeps its time. */
  async stopTimer({ timeTrackingTimeEntryId: id, timerGuid, employeeId }: RunningTimer, shown: WaitingEntry) {
    const key = `${STOP_KEY}${id}`;
    if (await actionQueue.getAction(key)) return QUEUED;
    dispatch(sendGeolocation({ timeTrackingTimeEntryId: id, geolocationEventType: TimeTrackingTimerStop }));
    try {
      return await NetworkService.sendResource({
        endpoint: timeTracking.timeEntriesStopTimer,
        method: 'POST',
        bodyParams: {
          timeTrackingTimeEntryId: id,
          timerGuid,
          employeeId,
          stopTime: stringToDateObject(dayjs()),
        },
        queueIfOffline: true,
        actionQueueKey: key,
        record: recordOf(id),
        shown,
      });
    } finally {
      // A refused one may have been stopped on another device.
      reload();
    }
  },

  /**
   * Creates an entry, or makes the `changes` of the one whose id it has. `shown` stands in the lists until it has
   * arrived.
   */
  async save(
    body: TimeEntryRequest,
    shown: WaitingEntry,
    changes?: { edit: RecordEdit; details: Edit; about: string } | null,
  ) {
    const id = body.timeTrackingTimeEntryId;
    const path = id ? timeTracking.timeEntryDetail(id) : timeTracking.timeEntries;
    dispatch(
      sendGeolocation({
        timeTrackingTimeEntryId: id,
        geolocationEventType: id ? TimeTrackingTimeEntryUpdated : TimeTrackingTimeEntryCreated,
      }),
    );
    const reply = await NetworkService.sendResource({
      endpoint: path,
      method: id ? 'PUT' : 'POST',
      ...(changes
        ? {
            edit: { ...changes.edit, readFrom: path, toBody: 'updatedEntry', lineBreak: '\n' },
            details: { ...changes.details, path, keys: [] },
            about: changes.about,
          }
        : { bodyParams: body }),
      queueIfOffline: true,
      actionQueueKey: `${ENTRY_KEY}${id ?? body.timerId}`,
      shown,
      record: id ? recordOf(id) : undefined,
    });
    reload();
    return reply;
  },

  async delete(id: Id) {
    await new NetworkRequest(timeTracking.timeEntryDetail(id)).prepare({ method: 'DELETE' }).execute();
    reload();
  },
};
