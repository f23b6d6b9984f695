import { groupBy } from 'es-toolkit';
import type { Context, Hono } from 'hono';
import { buildings, byId, employees, nextId, projects, units } from '../company';
import type { DateParts } from '../dates';
import { dayAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, amount, choice, day, text } from '../lists';
import type { Claims } from '../session';
import { needManager, refuse, whoAsks } from '../session';
import { tickets } from '../tickets';
import { categoryName } from './tickets';

/** Working hours name employees by the ids of their users. */
interface Entry extends Row {
  id: number;
  employeeId: number;
  /** "YYYY-MM-DD" */
  day: string;
  startTime: DateParts;
  /** Missing while its timer runs. */
  stopTime: DateParts | null;
  minutes: number;
  timerGuid: string | null;
}

export const tasks = [
  { taskId: 1, taskName: 'Repairs', billableType: 'BillableToOwner', isAllowBillableOverride: true },
  { taskId: 2, taskName: 'Cleaning', billableType: 'NonBillable', isAllowBillableOverride: false },
  { taskId: 3, taskName: 'Inspection', billableType: 'NonBillable', isAllowBillableOverride: true },
];

const employeeOf = (userId: unknown) =>
  employees.find((one) => one.userId === Number(userId)) ?? refuse(404, 'Employee not found');
const projectsOf = (userId: unknown) => {
  const { id } = employeeOf(userId);
  return projects.filter(({ managerIds, memberIds }) => [...managerIds, ...memberIds].includes(id));
};
const isProjectManager = (userId: number) =>
  projects.some(({ managerIds }) => managerIds.some((id) => byId(employees, id)!.userId === userId));

const parts = (date: string, minutes: number): DateParts & { second: 0 } => {
  const [year, month, dayOfMonth] = date.split('-').map(Number) as [number, number, number];
  return { year, month, day: dayOfMonth, hour: Math.floor(minutes / 60), minute: minutes % 60, second: 0 };
};
const dayOfParts = (date: DateParts) => fromParts(date)!.slice(0, 10);
const timeOf = (date: DateParts) => Date.parse(fromParts(date)!);
const addDays = (date: string, days: number) =>
  new Date(Date.parse(`${date}T12:00`) + days * 86_400_000).toLocaleDateString('en-CA');
/** Weeks begin on a Monday. */
const mondayOf = (date: string) => addDays(date, -((new Date(`${date}T12:00`).getDay() + 6) % 7));

/** Four weeks of work; nobody has entered anything for today. */
export const entries: Entry[] = employees.flatMap(({ userId }, person) =>
  Array.from({ length: 28 }, (_, index) => index + 1)
    .filter((ago) => ![0, 6].includes(new Date(`${dayAgo(ago)}T12:00`).getDay()) && projectsOf(userId).length)
    .flatMap((ago) =>
      [0, 1].map((half): Entry => {
        const own = projectsOf(userId);
        const project = own[(ago + half) % own.length]!;
        const minutes = 90 + 15 * ((ago + person + half) % 7);
        const start = 8 * 60 + half * 5 * 60;
        const task = tasks[(ago + half) % tasks.length]!;
        return {
          id: 5000 + person * 100 + ago * 2 + half,
          employeeId: userId,
          day: dayAgo(ago),
          startTime: parts(dayAgo(ago), start),
          stopTime: parts(dayAgo(ago), start + minutes),
          minutes,
          projectId: project.id,
          taskId: task.taskId,
          billableType: task.billableType,
          buildingId: project.buildingIds[0],
          unitId: null,
          issueId: half && ago % 5 === 1 ? 401 : null,
          notes: '',
          tags: [],
          timerGuid: half ? null : `timer-${ago}`,
          isChanged: false,
        };
      }),
    ),
);

/** How far each week of an employee is: the last one waits for its approval, those before have it. */
const changedWeeks = new Map<string, string>();
function weekStatus(employeeId: number, monday: string) {
  const thisWeek = mondayOf(dayAgo(0));
  const first =
    monday === thisWeek ? 'UnSubmitted' : monday === addDays(thisWeek, -7) ? 'PendingReview' : 'Approved';
  return changedWeeks.get(`${employeeId} ${monday}`) ?? first;
}
const statusOf = (entry: Entry) => weekStatus(entry.employeeId, mondayOf(entry.day));

const minutesOf = (entry: Entry) =>
  entry.stopTime ? entry.minutes : Math.floor((Date.now() - timeOf(entry.startTime)) / 60_000);
const sum = (list: Entry[]) => list.reduce((total, entry) => total + entry.minutes, 0);

function figures(list: Entry[]) {
  const total = (status: string) => sum(list.filter((entry) => statusOf(entry) === status));
  const named = {
    worked: sum(list),
    approvedWorked: total('Approved'),
    pendingApprovalWorked: total('PendingReview'),
    unSubmittedWorked: total('UnSubmitted'),
    billableToOwnerWorked: sum(list.filter(({ billableType }) => billableType === 'BillableToOwner')),
    nonBillableWorked: sum(list.filter(({ billableType }) => billableType === 'NonBillable')),
  };
  return Object.fromEntries(
    Object.entries(named).flatMap(([name, minutes]) => [
      [`${name}TimeInMinutes`, minutes],
      [`${name}TimeInHours`, minutes / 60],
    ]),
  );
}

/** Approved hours have an approver; after two weeks those for owners are on a bill too. */
function approvalOf(entry: Entry) {
  if (statusOf(entry) !== 'Approved') return { isBilled: false };
  const approval = { approvedByUserName: employees[0]!.name, approvedTime: addDays(mondayOf(entry.day), 9) };
  const isBilled = entry.billableType === 'BillableToOwner' && entry.day < dayAgo(14);
  return {
    ...approval,
    isBilled,
    ...(isBilled && { invoiceBillNumber: `B-${entry.id}`, billingDate: addDays(approval.approvedTime, 2) }),
  };
}

/** What every form of an entry tells. */
function common(entry: Entry) {
  const ticket = byId(tickets, entry.issueId);
  return {
    timeTrackingTimeEntryId: entry.id,
    timerGuid: entry.timerGuid,
    employeeId: entry.employeeId,
    employeeName: employeeOf(entry.employeeId).name,
    projectName: byId(projects, entry.projectId)?.name,
    taskName: tasks.find(({ taskId }) => taskId === entry.taskId)?.taskName,
    buildingId: entry.buildingId,
    buildingName: byId(buildings, entry.buildingId)?.name ?? null,
    unitId: entry.unitId,
    unitName: byId(units, entry.unitId)?.name ?? null,
    notes: entry.notes,
    billableType: entry.billableType,
    issueId: ticket?.id ?? null,
    issueGeneratedId: ticket ? `T-${ticket.id}` : null,
    issueCategory: ticket ? categoryName(ticket.categoryId) : null,
    issueCategoryId: ticket?.categoryId ?? null,
    issueDescription: ticket?.description ?? null,
    hasOngoingTimer: !entry.stopTime,
    timerStatus: entry.stopTime ? null : 'InProgress',
    isCreatedByTimer: !!entry.timerGuid,
    hasBeenChangedAfterCreation: entry.isChanged,
    approvalStatus: statusOf(entry),
    isEditable: !!entry.stopTime && statusOf(entry) === 'UnSubmitted',
    ...approvalOf(entry),
    totalTimeInMinutes: entry.minutes,
    totalTimeInHours: entry.minutes / 60,
  };
}

const rowOf = (entry: Entry) => ({
  ...common(entry),
  id: entry.id,
  timeEntryDate: `${entry.day}T00:00:00`,
  timeEntryStartTime: fromParts(entry.startTime),
  timeEntryStopTime: fromParts(entry.stopTime),
});

const detailsOf = (entry: Entry) => ({
  ...common(entry),
  timeTrackingProjectId: entry.projectId,
  timeTrackingTaskId: entry.taskId,
  tags: entry.tags,
  timeEntryDateValue: parts(entry.day, 0),
  timeEntryStartTime: entry.startTime,
  timeEntryStopTime: entry.stopTime,
  timeTrackingTimeEntryStatus: { PendingReview: 'Submitted', Approved: 'Approved' }[statusOf(entry)] ?? '',
});

const visible = (user: Claims) =>
  entries.filter(({ employeeId }) => isProjectManager(user.UserId) || employeeId === user.UserId);

const running = (employeeId: number) =>
  entries.find((entry) => entry.employeeId === employeeId && !entry.stopTime);

/** The fields of a form, as entries keep them. */
const fromForm = (body: Row) => ({
  employeeId: body.employeeId,
  projectId: body.timeTrackingProjectId,
  taskId: body.timeTrackingTaskId,
  billableType: body.billableType,
  buildingId: body.buildingId,
  unitId: body.unitId,
  issueId: body.issueId,
  notes: body.notes ?? '',
});

const timesOf = (body: Row) => ({
  day: dayOfParts(body.entryDate),
  startTime: body.startTime ?? body.entryDate,
  stopTime: body.stopTime ?? body.entryDate,
  minutes: body.totalTimeInMinutes,
  tags: body.tags ?? [],
});

/** One row for each employee and week; `sub` draws the lines of a team's week. */
function weeksOf(user: Claims) {
  const groups = groupBy(visible(user), ({ employeeId, day: date }) => `${employeeId} ${mondayOf(date)}`);
  return Object.entries(groups).map(([key, list]) => {
    const [employeeId, monday] = key.split(' ') as [string, string];
    const employee = employeeOf(employeeId);
    return {
      ...figures(list),
      id: employee.userId,
      employeeId: employee.userId,
      employeeName: employee.name,
      jobTitle: employee.jobTitle,
      isEmployeeActive: true,
      availableWorkHours: 40,
      numberOfProjects: new Set(list.map(({ projectId }) => projectId)).size,
      approvalStatus: weekStatus(employee.userId, monday),
      weekId: Date.parse(monday) / 604_800_000,
      timeEntryDate: `${monday}T00:00:00`,
      building: byId(buildings, list[0]!.buildingId)?.name,
      projectName: byId(projects, list[0]!.projectId)?.name,
    };
  });
}

const totals = (rows: Row[]) =>
  Object.fromEntries(
    ['worked', 'approvedWorked', 'pendingApprovalWorked', 'unSubmittedWorked'].map((name) => [
      `${name}TimeInMinutes`,
      rows.reduce((total, row) => total + row[`${name}TimeInMinutes`], 0),
    ]),
  );

export function addTimeTracking(api: Hono) {
  api.use('/TimeTracking/*', async (c, next) => {
    needManager(c);
    await next();
  });
  const base = '/TimeTracking/TimeEntries';
  const options = `${base}/CreateOptions`;
  const entryOf = (c: Context) =>
    visible(whoAsks(c)).find(({ id }) => id === Number(c.req.param('id'))) ??
    refuse(404, 'Time entry not found');

  // Choices of the form

  api.get(`${options}/General`, (c) =>
    c.json({ permissions: { canCreateNonTimerTimeEntries: true, canCreateTimeEntries: true } }),
  );
  api.get(`${options}/Employees`, (c) =>
    c.json({
      list: employees.map(({ userId, name }) => ({
        employeeId: userId,
        employeeName: name,
        hasOngoingTimer: !!running(userId),
      })),
    }),
  );
  api.get(`${options}/Employees/:id/Projects`, (c) => {
    const buildingId = Number(c.req.query('buildingId'));
    return c.json({
      list: projectsOf(c.req.param('id'))
        .filter(({ buildingIds }) => !buildingId || buildingIds.includes(buildingId))
        .map(({ id, name }) => ({ timeTrackingProjectId: id, projectName: name })),
    });
  });
  api.get(`${options}/Employees/:id/Projects/:projectId/Tasks`, (c) =>
    c.json({ list: tasks, permissions: { canCreateTimeTrackingTask: isProjectManager(whoAsks(c).UserId) } }),
  );
  const toOptions = (ids: number[]) =>
    buildings
      .filter(({ id }) => ids.includes(id))
      .map(({ id, name }) => ({ buildingId: id, buildingName: name }));
  api.get(`${options}/Employees/:id/Buildings`, (c) =>
    c.json({ list: toOptions(projectsOf(c.req.param('id')).flatMap(({ buildingIds }) => buildingIds)) }),
  );
  api.get(`${options}/Projects/:id/Buildings`, (c) =>
    c.json({ list: toOptions(byId(projects, c.req.param('id'))?.buildingIds ?? []) }),
  );
  api.get(`${options}/Buildings/:id/Units`, (c) =>
    c.json({
      list: units
        .filter(({ buildingId }) => buildingId === Number(c.req.param('id')))
        .map(({ id, name }) => ({ unitId: id, unitName: name })),
    }),
  );
  api.post('/TimeTracking/Tasks', async (c) => {
    const { taskName, billableType, isAllowBillableOverride } = await c.req.json();
    const taskId = nextId();
    const type = billableType === '1' ? 'BillableToOwner' : 'NonBillable';
    tasks.push({ taskId, taskName, billableType: type, isAllowBillableOverride });
    return c.json({ id: taskId });
  });

  // Timers

  api.get(`${base}/Timer/CurrentUser/action/GetOngoingTimer`, (c) => {
    const entry = running(whoAsks(c).UserId);
    return c.json({ data: entry ? detailsOf(entry) : null });
  });
  api.post(`${base}/Timer/action/Start`, async (c) => {
    const body = await c.req.json();
    if (running(body.employeeId)) refuse(400, 'Another timer is running for this employee');
    const id = nextId();
    const { startTime } = body;
    const times = { day: dayOfParts(startTime), startTime, stopTime: null, minutes: 0, tags: [] };
    entries.push({ id, ...fromForm(body), ...times, timerGuid: `timer-${id}`, isChanged: false } as Entry);
    return c.json({ id });
  });
  api.post(`${base}/Timer/action/Stop`, async (c) => {
    const { timeTrackingTimeEntryId, timerGuid, stopTime } = await c.req.json();
    const entry = byId(entries, timeTrackingTimeEntryId);
    if (!entry || entry.stopTime || entry.timerGuid !== timerGuid)
      return refuse(400, 'Cannot find ongoing timer');
    entry.minutes = Math.floor((timeOf(stopTime) - timeOf(entry.startTime)) / 60_000);
    entry.stopTime = stopTime;
    return c.json({ timerId: timerGuid });
  });

  // Entries

  addList(api, 'TimeTracking/TimeEntries', {
    rows: (user) => visible(user).map(rowOf).reverse(),
    columns: { employeeName: choice, projectName: choice, timeEntryDate: day, taskName: text },
    data: (rows) => figures(rows.map(({ id }) => byId(entries, id)!)),
  });
  api.post(base, async (c) => {
    const body = await c.req.json();
    const id = nextId();
    entries.push({ id, ...fromForm(body), ...timesOf(body), timerGuid: null, isChanged: false });
    return c.json({ id });
  });
  api.get(`${base}/:id`, (c) =>
    c.json({ data: detailsOf(entryOf(c)), permissions: { canEditTimeTrackingTimeEntries: true } }),
  );
  api.put(`${base}/:id`, async (c) => {
    const body = await c.req.json();
    Object.assign(entryOf(c), fromForm(body), timesOf(body), { isChanged: true });
    return c.json({ id: Number(c.req.param('id')) });
  });
  api.delete(`${base}/:id`, (c) => {
    entries.splice(entries.indexOf(entryOf(c)), 1);
    return c.json({});
  });

  // Weeks

  const sheets = '/TimeTracking/TimeSheets';
  api.post(`${sheets}/CurrentUser/action/CheckIsManagerInAtLeastOneProject`, (c) =>
    c.json({ permissions: { isManagerInAtLeastOneProject: isProjectManager(whoAsks(c).UserId) } }),
  );
  const week = async (c: Context) => {
    const { weekStartDate } = await c.req.json();
    const employeeId = Number(c.req.param('id'));
    const first = dayOfParts(weekStartDate);
    const list = visible(whoAsks(c)).filter((entry) => entry.employeeId === employeeId);
    const days = Array.from({ length: 7 }, (_, index) => addDays(first, index)).map((date) => ({
      dateOfDay: parts(date, 0),
      entries: list.filter((entry) => entry.day === date),
    }));
    return { employeeId, first, days };
  };
  const summary = ({ dateOfDay, entries: own }: { dateOfDay: DateParts; entries: Entry[] }) => ({
    dateOfDay,
    totalWorkedTimeInMinutes: sum(own),
    totalWorkedTimeInHours: Math.round((sum(own) / 60) * 100) / 100,
  });
  api.post(`${sheets}/Employee/:id/action/GetDetailDayView`, async (c) => {
    const { employeeId, first, days } = await week(c);
    return c.json({
      data: {
        employeeId,
        weeklyTimeSheetStatus: weekStatus(employeeId, mondayOf(first)),
        dailySummaryInfoList: days.map((one) => ({
          ...summary(one),
          detailDayViewDailyEntriesList: one.entries.map((entry) => ({
            ...rowOf(entry),
            totalWorkedTimeInMinutes: minutesOf(entry),
          })),
        })),
      },
      permissions: {},
    });
  });
  api.post(`${sheets}/Employee/:id/action/GetDetailWeekView`, async (c) => {
    const { employeeId, first, days } = await week(c);
    return c.json({
      data: {
        weeklyTimeSheetStatus: weekStatus(employeeId, mondayOf(first)),
        isAllowEmployeeRevokeTimeTrackingEntry: true,
        dailySummaryInfoList: days.map(summary),
        detailWeekViewList: days.flatMap(({ dateOfDay, entries: own }) =>
          own.map((entry) => ({
            ...common(entry),
            dailyItemList: [{ dateOfDay, totalWorkedTimeInMinutes: entry.minutes }],
          })),
        ),
      },
      permissions: { isEnableTimeTrackingApprovalProcess: true },
    });
  });
  const steps = {
    SubmitWeek: 'PendingReview',
    UnsubmitWeek: 'UnSubmitted',
    ApproveTimeEntries: 'Approved',
    UnapproveTimeEntries: 'PendingReview',
  };
  for (const [action, status] of Object.entries(steps))
    api.post(`${sheets}/Employee/:id/action/${action}`, async (c) => {
      if (/approve/i.test(action) && !isProjectManager(whoAsks(c).UserId)) refuse(403, 'Access denied');
      const { employeeId, first } = await week(c);
      changedWeeks.set(`${employeeId} ${mondayOf(first)}`, status);
      return c.json({ data: null });
    });

  const weekColumns = {
    employeeName: choice,
    approvalStatus: choice,
    timeEntryDate: day,
    workedTimeInHours: amount,
  };
  for (const name of ['Summary', 'EmployeeView'])
    addList(api, `TimeTracking/TimeSheets/Team/${name}`, {
      rows: weeksOf,
      columns: weekColumns,
      data: totals,
    });
  addList(api, 'TimeTracking/TimeSheets/Team/DatesView', {
    rows: (user) =>
      Object.values(groupBy(weeksOf(user), ({ weekId }) => weekId)).map((list) => ({
        ...totals(list),
        id: list[0]!.weekId,
        weekId: list[0]!.weekId,
        timeEntryDate: list[0]!.timeEntryDate,
        workedHoursSubList: list,
      })),
    columns: weekColumns,
    data: totals,
  });
  const file = (fileName: string, contentType: string) => (c: Context) =>
    c.json({ fileName, contentType, fileContent: Buffer.from('Sample timesheet').toString('base64') });
  api.post(`${sheets}/Reports/action/ExportEmployeeTimeSheet`, file('timesheet.pdf', 'application/pdf'));
  api.post(`${sheets}/Employee/:id/action/ExportWeekDetailCsv`, file('timesheet.csv', 'text/csv'));
  api.post(
    `${sheets}/Employee/:id/action/ExportWeekDetailExcel`,
    file('timesheet.xlsx', 'application/vnd.ms-excel'),
  );

  // Where employees are: the company follows its maintenance people.
  api.get('/Geolocation/UserSetting', (c) =>
    c.json({
      data: {
        trackingEnable: employees.some(
          (one) => one.userId === whoAsks(c).UserId && one.jobTitle === 'Maintenance',
        ),
      },
    }),
  );
  api.post('/Geolocation', (c) => c.json({}));
}
