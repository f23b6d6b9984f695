import { groupBy, pick } from 'es-toolkit';
import type { Hono } from 'hono';
import { buildings, byId, companyName, employees, owners, projects, units, words } from '../company';
import type { Row } from '../lists';
import { addList, chip, choice, day, names, selectRows, text } from '../lists';
import { addRecord } from '../records';
import { needManager, refuse } from '../session';
import { tickets } from '../tickets';
import { billRows } from './expenses';
import { toRow } from './tickets';
import { entries, tasks } from './timeTracking';

type Person = (typeof employees)[number];

const projectsOf = ({ id }: Person) =>
  projects.filter(({ managerIds, memberIds }) => [...managerIds, ...memberIds].includes(id));
const buildingsOf = (person: Person) => {
  const ids = projectsOf(person).flatMap(({ buildingIds }) => buildingIds);
  return buildings.filter(({ id }) => ids.includes(id));
};

// Everywhere outside of the company's own books, an employee goes by the id of their user.
const staff = employees.map((person, index) => ({
  id: person.userId,
  person,
  name: person.name,
  jobTitle: person.jobTitle,
  mobileNumber: person.phone,
  email: person.email,
  isActive: index !== 4,
  comments: index ? '' : '<p>Has the keys of all buildings.</p>',
}));

function addEmployees(api: Hono) {
  addList(api, 'Employees', {
    rows: () =>
      staff.map(({ person, comments, ...employee }) => ({
        ...employee,
        buildings: buildingsOf(person).map(({ name }) => name),
        numberOfProjects: projectsOf(person).length,
      })),
    columns: {
      name: text,
      jobTitle: choice,
      buildings: names,
      isActive: { typeName: 'boolean', filterable: true },
      mobileNumber: text,
      email: text,
    },
  });
  addRecord(api, 'Employees', {
    rows: () => staff,
    documentType: 'EmployeeDocument',
    details({ person, ...employee }, user) {
      const viewer = employees.find(({ userId }) => userId === user.UserId);
      const [firstName, lastName] = employee.name.split(' ');
      const seesRates = projects.some(({ managerIds }) => managerIds.includes(viewer!.id));
      return {
        ...employee,
        firstName,
        lastName,
        city: 'Montréal',
        provinceName: 'Québec',
        language: person.id % 2 ? 'fr' : 'en',
        officePhoneNumber: '+15145552100',
        officePhoneNumberExtension: String(person.id),
        buildings: buildingsOf(person).map(({ id }) => ({ id })),
        userTimeTrackingSetting: {
          timeTrackingAvailableWorkHoursPerWeek: 37.5,
          ...(seesRates && {
            timeTrackingCostPerHour: 28 + (person.id % 3) * 4,
            timeTrackingBillPricePerHourToOwner: PRICE,
          }),
        },
        timeTrackingProjects: projectsOf(person).map((project) => ({
          projectId: project.id,
          projectName: project.name,
          projectCode: `P-${project.id}`,
          isActive: true,
          loginUserCanViewProjectDetail: project.managerIds.includes(viewer!.id),
        })),
      };
    },
    permissions: () => ({ canViewDocuments: true, canEditEmployees: true }),
  });
}

const [COST, PRICE] = [32, 55];

type Entry = (typeof entries)[number];
const hoursOf = (list: Entry[]) => list.reduce((total, entry) => total + entry.minutes, 0) / 60;
const entriesOf = (projectId: unknown) => entries.filter((entry) => entry.projectId === Number(projectId));
const isBillable = ({ billableType }: Entry) => billableType !== 'NonBillable';

const isInvoice = ({ payeeName }: Row) => payeeName === companyName;
const billFields = words(
  `id billNumber billableType buildingName billingDate dueDate createdDay billStatus payorName payeeName unitName
  amountOwing canMakePayment billSubStatus descriptionBrief notAppliedPaymentAmount totalAmount creatorName
  issueGeneratedId`,
);
const billsFor = (projectId: unknown) =>
  billRows((bill) => bill.projectId === Number(projectId), {}).map((bill) => pick(bill, billFields));
/** What others have billed for a project, and what the company itself has. */
const expensesOf = (projectId: unknown) => billsFor(projectId).filter((bill) => !isInvoice(bill));
const invoicesOf = (projectId: unknown) => billsFor(projectId).filter(isInvoice);
const total = (rows: Row[], key: string): number => rows.reduce((sum, row) => sum + (row[key] ?? 0), 0);

function ticketIdsOf(projectId: unknown) {
  return new Set(entriesOf(projectId).flatMap(({ issueId }) => issueId ?? []));
}

/** What a project's form edits. Employees go by the ids of their users, as in the hours worked. */
const settings = projects.map((project) => {
  const people = employees.filter(({ id }) => [...project.managerIds, ...project.memberIds].includes(id));
  return {
    id: project.id,
    projectName: project.name,
    projectCode: `P-${project.id}`,
    isActive: true,
    isOpenToAllBuildings: false,
    isVisibleToAllProjectTeam: true,
    timeTrackingProjectType: project.id === 93 ? 'NonBillable' : 'TimeAndMaterial',
    timeTrackingProjectHourlyRateMode: { 91: 'EmployeeRate', 92: 'TaskRate' }[project.id] ?? 'None',
    defaultBuildingId: null as number | null,
    notes: '',
    timeTrackingProjectBuildings: buildings.filter(({ id }) => project.buildingIds.includes(id)).map(toPlace),
    timeTrackingProjectTasks: tasks.slice(0, 2).map((task, index) => ({
      ...toTask(task),
      timeTrackingTaskId: task.taskId,
      billPriceToOwnerPerHour: PRICE + 7 * (index + 1),
    })) as Row[],
    timeTrackingProjectEmployees: people.map((person) => ({
      employeeId: person.userId,
      name: person.name,
      jobTitle: person.jobTitle,
      isProjectManager: project.managerIds.includes(person.id),
      billableType: 'BillableToOwner',
      isAllowBillableOverride: false,
      billPriceToOwnerPerHour: PRICE,
      billPriceToOccupantPerHour: PRICE,
      timeTrackingCostPerHour: COST,
    })) as Row[],
  };
});

function toPlace({ id, name, ownerId }: (typeof buildings)[number]) {
  const owner = byId(owners, ownerId)!;
  return { id, name, ownerName: owner.name, buildingOwnershipType: owner.kind };
}

function toTask({ taskId, taskName, ...task }: (typeof tasks)[number]) {
  return {
    ...task,
    name: taskName,
    description: '',
    billPriceToOwnerPerHour: PRICE,
    billPriceToOccupantPerHour: PRICE,
  };
}

function projectRow(project: (typeof settings)[number]): Row {
  const own = entriesOf(project.id);
  const billable = own.filter(isBillable);
  const people = project.timeTrackingProjectEmployees;
  return {
    ...pick(project, [
      'id',
      'projectName',
      'projectCode',
      'isActive',
      'isOpenToAllBuildings',
      'timeTrackingProjectType',
      'timeTrackingProjectHourlyRateMode',
    ]),
    // For the filter of this name.
    building: project.timeTrackingProjectBuildings.map(({ name }) => name),
    numberOfBuildings: project.timeTrackingProjectBuildings.length,
    numberOfEmployees: people.length,
    numberOfTickets: ticketIdsOf(project.id).size,
    projectManagers: people.flatMap((one) => (one.isProjectManager ? one.name : [])).join(', '),
    totalWorkedTimeInHours: hoursOf(own),
    totalBillableWorkedTimeInHours: hoursOf(billable),
    totalUnBilledWorkedTimeInHours: hoursOf(billable),
    totalUnBilledWorkedTimeInMinutes: hoursOf(billable) * 60,
    unBilledPropertyManagementExpenseAmount: 0,
    billedInvoiceAmountOwing: total(invoicesOf(project.id), 'amountOwing'),
  };
}

/** Nothing of the hours is billed yet; what vendors were paid for goes to the owner. */
function dashboardOf(projectId: unknown) {
  const own = entriesOf(projectId);
  const hours = hoursOf(own.filter(isBillable));
  const other = hoursOf(own) - hours;
  const bills = expensesOf(projectId);
  return {
    unBilledBillableWorkedTimeInHours: hours,
    unBilledBillableWorkedTimeCost: hours * COST,
    billableWorkedTimeInHours: hours,
    totalBillableCost: hours * COST,
    nonBillableWorkedTimeInHours: other,
    nonBillableWorkedTimeCost: other * COST,
    totalNonBillableCost: other * COST,
    totalPropertyManagementCost: (hours + other) * COST,
    unBilledBillableToOwnerWorkedTimeAmount: hours * PRICE,
    billableToOwnerWorkedTimeAmount: hours * PRICE,
    totalUnBilledBillableToOwnerAmount: hours * PRICE,
    totalBillableToOwnerAmount: hours * PRICE,
    totalOwnerToVendorAmount: total(bills, 'totalAmount'),
    totalOwnerToVendorOwing: total(bills, 'amountOwing'),
    totalOwnerAmount: total(bills, 'totalAmount'),
  };
}

/** The entries of a project as its hours are filtered by, and then their totals. */
function addHours(api: Hono, view: 'Employee' | 'Task') {
  const key = view === 'Employee' ? 'employeeId' : 'taskId';
  const personOf = ({ employeeId }: Row) => employees.find(({ userId }) => userId === employeeId)!;
  addList(api, `TimeTracking/Projects/:id/WorkedHours${view}View`, {
    rows: (_user, { id }) =>
      entriesOf(id).map((entry) => ({
        ...entry,
        employeeName: personOf(entry).name,
        taskName: tasks.find(({ taskId }) => taskId === entry.taskId)?.taskName,
        billedStatus: 'UnBilled',
      })),
    group: (rows) =>
      Object.values(groupBy(rows, (row) => row[key])).map((list) => {
        const [first] = list as [Row];
        const hours = hoursOf(list as Entry[]);
        const billable = hoursOf((list as Entry[]).filter(isBillable));
        return {
          id: first[key],
          ...(view === 'Employee'
            ? { employeeName: first.employeeName, employeeTitle: personOf(first).jobTitle }
            : { taskName: first.taskName }),
          workedTimeInMinutes: hours * 60,
          workedTimeInHours: hours,
          workedHoursCost: hours * COST,
          billableToOwnerWorkedTimeInMinutes: billable * 60,
          nonBillableWorkedTimeInMinutes: (hours - billable) * 60,
          billableWorkedTimeInHours: billable,
          nonBillableWorkedTimeInHours: hours - billable,
        };
      }),
  });
}

/** What a change of a project's settings takes over. */
const CHANGEABLE = `isActive isOpenToAllBuildings isVisibleToAllProjectTeam defaultBuildingId notes
  timeTrackingProjectBuildings timeTrackingProjectTasks timeTrackingProjectEmployees`;

function addProjects(api: Hono) {
  const base = 'TimeTracking/Projects';
  addList(api, base, {
    rows: (_user, { isShowCancelledItem }) =>
      settings.filter(({ isActive }) => isActive || isShowCancelledItem === 'true').map(projectRow),
  });
  api.post(`/${base}/:id/action/GetDashboard`, (c) => c.json({ data: dashboardOf(c.req.param('id')) }));
  addList(api, `${base}/:id/SummaryExpenses`, { rows: (_user, { id }) => expensesOf(id) });
  addList(api, `${base}/:id/SummaryInvoices`, { rows: (_user, { id }) => invoicesOf(id) });
  addList(api, `${base}/:id/Issues`, {
    rows: (user, { id }) =>
      tickets.filter((ticket) => ticketIdsOf(id).has(ticket.id)).map((ticket) => toRow(ticket, user)),
  });
  addHours(api, 'Employee');
  addHours(api, 'Task');

  api.get(`/${base}/CreateOptions`, (c) =>
    c.json({
      data: {
        buildingOptions: buildings.map((building) => ({
          ...toPlace(building),
          employeeIds: employees
            .filter((person) => buildingsOf(person).includes(building))
            .map(({ userId }) => userId),
        })),
        taskOptions: tasks.map((task) => ({ id: task.taskId, ...toTask(task) })),
        employeeOptions: employees.map(({ userId, name }) => ({
          id: userId,
          name,
          costPerHour: COST,
          billPriceToOwnerPerHour: PRICE,
          billPriceToOccupantPerHour: PRICE,
        })),
      },
    }),
  );
  api.get(`/${base}/:id/Settings`, (c) =>
    c.json({ data: byId(settings, c.req.param('id')) ?? refuse(404, 'This project does not exist.') }),
  );
  api.put(`/${base}/:id{[0-9]+}`, async (c) => {
    needManager(c);
    const project = byId(settings, c.req.param('id')) ?? refuse(404, 'This project does not exist.');
    const changes: Row = pick(await c.req.json(), words(CHANGEABLE));
    const { timeTrackingProjectTasks: own, timeTrackingProjectEmployees: people } = changes;
    if (!own?.length) refuse(400, 'A project needs at least one task.');
    if (!own.every((task: Row) => task.timeTrackingTaskId)) refuse(400, 'This task does not exist.');
    for (const item of [...own, ...people]) {
      const { billPriceToOwnerPerHour: rate } = item;
      if (rate === '' || Number.isNaN(Number(rate))) refuse(400, 'This is no rate.');
      item.billPriceToOwnerPerHour = Number(rate);
    }
    Object.assign(project, changes);
    return c.json({ data: project });
  });
}

/** Where each of them is now, apart from the buildings, and how far they came in every half an hour before. */
const ways: Record<string, { at: [latitude: number, longitude: number]; step: [number, number] }> = {
  'Claire Fontaine': { at: [45.4727, -73.6145], step: [0.009, -0.012] },
  'Victor Lemay': { at: [45.5561, -73.6052], step: [0.004, -0.015] },
  'Priya Raman': { at: [45.4602, -73.5681], step: [0.012, 0.002] },
  'Tom Baker': { at: [45.5934, -73.5627], step: [-0.013, -0.008] },
  // At Harbour House, whose lobby he renovates.
  'Ahmed Farouk': { at: [44.6612, -63.5931], step: [0.011, -0.012] },
};

const reports = staff
  .filter(({ name }) => ways[name])
  .flatMap(({ id, name, jobTitle, person }, who) =>
    Array.from({ length: 6 }, (_, step) => ({
      id: 100 * (who + 1) + step,
      userId: id,
      employeeName: name,
      jobTitle,
      projectName: projectsOf(person)[0]?.name ?? null,
      buildings: buildingsOf(person)
        .map((building) => building.name)
        .join(', '),
      created: new Date(Date.now() - (who + step * 30) * 60_000).toISOString(),
      latitude: Number((ways[name]!.at[0] + step * ways[name]!.step[0]).toFixed(4)),
      longitude: Number((ways[name]!.at[1] + step * ways[name]!.step[1]).toFixed(4)),
      accuracy: 5 + who,
      speed: step * 3,
      batteryValue: 90 - 4 * step,
      provider: who % 2 ? 'Fizz' : null,
      isCharging: step === 5,
      isWiFiConnected: step < 2,
    })),
  )
  // The newest first.
  .sort((a, b) => b.created.localeCompare(a.created));

function addPositions(api: Hono) {
  const columns = { employeeName: chip, jobTitle: choice, projectName: choice, created: day };
  addList(api, 'Geolocation', { rows: () => reports, columns });
  // The map gets no list but one record with all positions.
  api.post('/Geolocation/EmployeeGeoLocations/AdvancedFilters', async (c) => {
    const found = groupBy(await selectRows(c, reports), ({ employeeName }) => employeeName);
    return c.json({
      data: {
        buildingGeolocations: buildings.map(({ id, name, latitude, longitude }) => ({
          buildingId: id,
          buildingName: name,
          unitsCount: units.filter(({ buildingId }) => buildingId === id).length,
          latitude,
          longitude,
        })),
        employeeGeolocations: Object.entries(found).map(([employeeName, locations]) => ({
          employeeName,
          locations: locations.map((one) =>
            pick(one, ['id', 'employeeName', 'latitude', 'longitude', 'created']),
          ),
        })),
      },
      permissions: {},
    });
  });
  addList(api, 'Geolocation/EmployeeGeoLocations', { rows: () => reports, columns });
}

export function addTeam(api: Hono) {
  addPositions(api);
  addEmployees(api);
  addProjects(api);
}
