import { strings } from '#/core/texts/strings';
import type { Feature, PageTab, PanelParts } from '#/frame/Feature';
import { globalActions } from '#/frame/globalSlice';
import { later, lazyPiece, lazyScreen } from '#/frame/lazy';
import { latest } from '#/frame/workers';
import { actionQueue } from '#/network/offlineQueue';
import type { WaitingEntry } from './timeSlice';
import { ENTRY_KEY, STOP_KEY, timeEntries } from './timeSlice';

const day: PageTab = {
  tabName: 'EmployeeDayView',
  tabTitle: () => strings.teamTime.employeeTime.day.title,
  tabComponent: lazyScreen(() => import('./Week/EmployeeDay')),
};
const week: PageTab = {
  tabName: 'EmployeeWeekView',
  tabTitle: () => strings.teamTime.employeeTime.week.title,
  tabComponent: lazyScreen(() => import('./Week/EmployeeWeek')),
};
const ofEmployee: PageTab = {
  ...week,
  tabName: 'TimeSheet',
  tabTitle: () => strings.employeeDetail.timeSheetsTabName,
  before: 'Projects',
};
const timesheets: PageTab = {
  tabName: 'TimesheetList',
  tabTitle: () => strings.teamTime.timesheet.title,
  tabComponent: lazyScreen(() => import('./List/TimesheetList')),
};
const entries: PageTab = {
  tabName: 'RawEntryList',
  tabTitle: () => strings.teamTime.rawEntries.title,
  tabComponent: lazyScreen(() => import('./List/RawEntryList')),
};

export const manager: PanelParts = {
  drawer: [
    {
      name: 'TeamTimeList',
      title: () => strings.teamTime.menuName,
      when: (access) => access.isManagerInAtLeastOneProject,
      tabs: [
        {
          tabName: 'TeamTimeList',
          tabTitle: () => strings.teamTime.timeTimeSummary.title,
          tabComponent: lazyScreen(() => import('./List/TeamTimeList')),
        },
        timesheets,
        entries,
      ],
    },
    {
      name: 'EmployeeTimeDetail',
      title: () => strings.teamTime.menuName,
      when: (access) => !access.isManagerInAtLeastOneProject,
      tabs: [day, week, timesheets, entries],
    },
  ],
  stack: [
    {
      name: 'IndependentRawEntryList',
      title: () => strings.teamTime.rawEntries.title,
      screen: entries.tabComponent,
    },
    {
      name: 'EmployeeTimeDayList',
      title: () => strings.teamTime.employeeTime.day.title,
      screen: day.tabComponent,
    },
    { name: 'EmployeeTimeDayAndWeekList', title: ({ name }) => name, tabs: [day, week] },
  ],
  modals: [
    {
      name: 'TimeEntry',
      title: () => strings.teamTime.menuName,
      options: { presentation: 'transparentModal', headerShown: false },
      screen: lazyScreen(() => import('./Entry/TimeEntryPage')),
    },
  ],
  tabs: { EmployeesDetails: [ofEmployee], EmployeesDetailsNoDocument: [ofEmployee] },
  belowPages: lazyPiece(() => import('./Timer/TimerBanner')),
  overPanel: lazyPiece(() => import('./Timer/TimerPolling')),
  inSideMenu: lazyPiece(() => import('./Timer/StartTimerButton')),
};

export const reducers = { timeEntry: timeEntries.reducer };

export const workers = [
  // The queue tells how many wait whenever something in it has changed.
  latest(timeEntries.actions.setOfflineCount, async (_, { dispatch }) => {
    const [stops, saves] = await Promise.all([STOP_KEY, ENTRY_KEY].map(actionQueue.getActions));
    const waiting = [...stops!, ...saves!].map(({ shown }) => shown as WaitingEntry);
    dispatch(timeEntries.actions.setWaiting(waiting));
  }),
];

export const queueEffects: Feature['queueEffects'] = [
  { key: ENTRY_KEY, setCount: timeEntries.actions.setOfflineCount.type },
  { key: STOP_KEY, onEnd: (dispatch) => dispatch(globalActions.fetchOngoingTimer()) },
];

export const recordBodies: Feature['recordBodies'] = {
  updatedEntry: later(() => import('./Entry/entryForm'), 'updatedEntry'),
};
