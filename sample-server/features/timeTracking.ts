import { groupBy, omit } from 'es-toolkit';
import type { Context, Hono } from 'hono';
import { buildings, byId, employees, nextId, projects, units } from '../company';
import type { DateParts } from '../dates';
import { dayAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, selectRows } from '../lists';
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
          issueId: half && ago % 5 === 1 && project.buildingIds[0] === 1 ? 401 : null,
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

const sum = (list: Entry[]) => list.reduce((total, entry) => total + entry.minutes, 0);

const inBoth = (minutes: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(minutes).flatMap(([name, value]) => [
      [`${name}TimeInMinutes`, value],
      [`${name}TimeInHours`, value / 60],
    ]),
  );

/** How much of the time is approved, handed in, or neither. */
function totals(list: Entry[]) {
  const total = (status: string) => sum(list.filter((entry) => statusOf(entry) === status));
  return {
    workedTimeInMinutes: sum(list),
    approvedWorkedTimeInMinutes: total('Approved'),
    pendingApprovalWorkedTimeInMinutes: total('PendingReview'),
    unSubmittedWorkedTimeInMinutes: total('UnSubmitted'),
  };
}

/** After two weeks, approved hours for owners are on a bill. */
const isBilled = (entry: Entry) =>
  statusOf(entry) === 'Approved' && entry.billableType === 'BillableToOwner' && entry.day < dayAgo(14);

/** What every form of an entry tells. */
const common = (entry: Entry) => ({
  timeTrackingTimeEntryId: entry.id,
  timerGuid: entry.timerGuid,
  projectName: byId(projects, entry.projectId)?.name,
  taskName: tasks.find(({ taskId }) => taskId === entry.taskId)?.taskName,
  buildingName: byId(buildings, entry.buildingId)?.name ?? null,
  notes: entry.notes,
  billableType: entry.billableType,
  hasOngoingTimer: !entry.stopTime,
});

/** What lists tell besides. */
const listed = (entry: Entry) => ({
  ...common(entry),
  timeEntryStartTime: fromParts(entry.startTime),
  timerStatus: entry.stopTime ? null : 'InProgress',
  approvalStatus: statusOf(entry),
  isBilled: isBilled(entry),
  invoiceBillNumber: isBilled(entry) ? `B-${entry.id}` : null,
  hasBeenChangedAfterCreation: entry.isChanged,
  isCreatedByTimer: !!entry.timerGuid,
});

/** Whose entry it is, and what it is about. */
function about(entry: Entry) {
  const ticket = byId(tickets, entry.issueId);
  return {
    employeeId: entry.employeeId,
    employeeName: employeeOf(entry.employeeId).name,
    buildingId: entry.buildingId,
    unitId: entry.unitId,
    unitName: byId(units, entry.unitId)?.name ?? null,
    issueId: ticket?.id ?? null,
    issueGeneratedId: ticket ? `T-${ticket.id}` : null,
    issueCategory: ticket ? categoryName(ticket.categoryId) : null,
    issueDescription: ticket?.description ?? null,
    totalTimeInMinutes: entry.minutes,
  };
}

const rowOf = (entry: Entry) => ({
  ...listed(entry),
  ...about(entry),
  id: entry.id,
  timeEntryDate: `${entry.day}T00:00:00`,
  timeEntryStopTime: fromParts(entry.stopTime),
  totalTimeInHours: entry.minutes / 60,
});

/** An entry of one employee's day, with who approved it and its bill. */
const dayRowOf = (entry: Entry) => ({
  ...listed(entry),
  totalWorkedTimeInMinutes: entry.minutes,
  isEditable: isEditable(entry),
  ...(statusOf(entry) === 'Approved' && {
    approvedByUserName: employees[0]!.name,
    approvedTime: addDays(mondayOf(entry.day), 9),
  }),
  billingDate: isBilled(entry) ? addDays(mondayOf(entry.day), 11) : null,
});

const isEditable = (entry: Entry) => !!entry.stopTime && statusOf(entry) === 'UnSubmitted';

function detailsOf(entry: Entry) {
  const [year, month, dayOfMonth] = entry.day.split('-').map(Number);
  const status = statusOf(entry);
  return {
    ...common(entry),
    ...about(entry),
    timeTrackingProjectId: entry.projectId,
    timeTrackingTaskId: entry.taskId,
    issueCategoryId: byId(tickets, entry.issueId)?.categoryId ?? null,
    tags: entry.tags,
    timeEntryDateValue: { year, month, day: dayOfMonth },
    timeEntryStartTime: entry.startTime,
    timeEntryStopTime: entry.stopTime,
    isSystemGenerated: false,
    isEditable: isEditable(entry),
    timeTrackingTimeEntryStatus: `${status === 'PendingReview' ? 'Submitted' : status}${isBilled(entry) ? ', Billed' : ''}`,
  };
}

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

/** One row for each employee and week. */
function weeksOf(user: Claims) {
  const groups = groupBy(visible(user), ({ employeeId, day: date }) => `${employeeId} ${mondayOf(date)}`);
  return Object.entries(groups).map(([key, list]) => {
    const [employeeId, monday] = key.split(' ') as [string, string];
    const employee = employeeOf(employeeId);
    const { workedTimeInMinutes, ...approval } = totals(list);
    const forOwner = sum(list.filter(({ billableType }) => billableType === 'BillableToOwner'));
    return {
      ...approval,
      ...inBoth({
        worked: workedTimeInMinutes,
        billableWorked: forOwner,
        billableToOwnerWorked: forOwner,
        nonBillableWorked: workedTimeInMinutes - forOwner,
      }),
      id: employee.userId,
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

const totalsOf = (rows: Row[]) =>
  Object.fromEntries(
    ['worked', 'approvedWorked', 'pendingApprovalWorked', 'unSubmittedWorked'].map((name) => [
      `${name}TimeInMinutes`,
      rows.reduce((total, row) => total + row[`${name}TimeInMinutes`], 0),
    ]),
  );

/** One row for each week of the team, with a line for each employee. */
const byWeek = (rows: Row[]): Row[] =>
  Object.values(groupBy(rows, ({ weekId }) => weekId)).map((list) => ({
    ...totalsOf(list),
    id: list[0]!.weekId,
    weekId: list[0]!.weekId,
    timeEntryDate: list[0]!.timeEntryDate,
    workedHoursSubList: list.map(({ id, approvalStatus, timeEntryDate, building, ...line }) => ({
      ...line,
      employeeId: id,
    })),
  }));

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
    // That it runs goes without saying.
    return c.json({ data: entry ? omit(detailsOf(entry), ['hasOngoingTimer']) : null });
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

  /** This parameter hides what isn't handed in. */
  const rowsFor = (user: Claims, { isShowCancelledItem }: Row) =>
    visible(user)
      .filter((entry) => isShowCancelledItem !== 'true' || statusOf(entry) !== 'UnSubmitted')
      .map(rowOf)
      .reverse()
      .sort((a, b) => b.timeEntryDate.localeCompare(a.timeEntryDate));
  addList(api, 'TimeTracking/TimeEntries', { rows: rowsFor });
  api.post(`${base}/Dashboard`, async (c) => {
    const found = await selectRows(c, rowsFor(whoAsks(c), c.req.query()));
    return c.json({ data: totals(found.map(({ id }) => byId(entries, id)!)) });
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
  api.post(`${sheets}/Employee/:id/action/GetDetailDayView`, async (c) => {
    const { employeeId, first, days } = await week(c);
    return c.json({
      data: {
        employeeId,
        weeklyTimeSheetStatus: weekStatus(employeeId, mondayOf(first)),
        dailySummaryInfoList: days.map(({ dateOfDay, entries: own }) => ({
          dateOfDay,
          totalWorkedTimeInMinutes: sum(own),
          detailDayViewDailyEntriesList: own.map(dayRowOf),
        })),
      },
      permissions: {},
    });
  });
  api.post(`${sheets}/Employee/:id/action/GetDetailWeekView`, async (c) => {
    const { employeeId, first, days } = await week(c);
    // One row for all that was the same work.
    const works = groupBy(
      days.flatMap((one) => one.entries),
      (entry) => [entry.projectId, entry.taskId, entry.buildingId, entry.billableType].join(' '),
    );
    return c.json({
      data: {
        weeklyTimeSheetStatus: weekStatus(employeeId, mondayOf(first)),
        isAllowEmployeeRevokeTimeTrackingEntry: true,
        dailySummaryInfoList: days.map(({ dateOfDay, entries: own }) => ({
          dateOfDay,
          totalWorkedTimeInHours: Math.round((sum(own) / 60) * 100) / 100,
        })),
        detailWeekViewList: Object.values(works).map((list) => {
          const { projectName, taskName, buildingName, billableType } = common(list[0]!);
          const dailyItemList = days.map(({ dateOfDay, entries: own }) => ({
            dateOfDay,
            totalWorkedTimeInMinutes: sum(own.filter((entry) => list.includes(entry))),
          }));
          return { projectName, taskName, buildingName, billableType, dailyItemList };
        }),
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

  for (const name of ['Summary', 'EmployeeView'])
    addList(api, `TimeTracking/TimeSheets/Team/${name}`, { rows: weeksOf, data: totalsOf });
  addList(api, 'TimeTracking/TimeSheets/Team/DatesView', { rows: weeksOf, group: byWeek, data: totalsOf });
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
