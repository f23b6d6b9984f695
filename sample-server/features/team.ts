import type { Hono } from 'hono';
import { buildings, employees, projects } from '../company';
import { addList, choice, names, text } from '../lists';
import { addRecord } from '../records';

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
      staff.map(({ person, ...employee }) => ({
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
      return {
        ...employee,
        firstName,
        lastName,
        city: 'Montréal',
        provinceName: 'Québec',
        language: person.id % 2 ? 'fr' : 'en',
        officePhoneNumber: '+15145552100',
        officePhoneNumberExtension: String(person.id),
        buildings: buildingsOf(person).map(({ id, name }) => ({ id, name })),
        userTimeTrackingSetting: {
          timeTrackingAvailableWorkHoursPerWeek: 37.5,
          timeTrackingCostPerHour: 28 + (person.id % 3) * 4,
          timeTrackingBillPricePerHourToOwner: 55,
        },
        timeTrackingProjects: projectsOf(person).map((project) => ({
          projectId: project.id,
          projectName: project.name,
          projectCode: `P-${project.id}`,
          isActive: true,
          loginUserCanViewProjectDetail: !!viewer && project.managerIds.includes(viewer.id),
        })),
      };
    },
    permissions: () => ({ canViewDocuments: true, canEditEmployees: true, canCreateDocuments: true }),
  });
}

export function addTeam(api: Hono) {
  addEmployees(api);
}
