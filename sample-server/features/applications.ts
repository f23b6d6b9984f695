import type { Hono } from 'hono';
import { buildingOf, byId, nextId, pick, spaces, tenants, units, userById } from '../company';
import { dayAgo, daysAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, amount, chip, choice, day, names, pickOne, text } from '../lists';
import { needManager, refuse, whoAsks } from '../session';
import type { LeadContact } from './leadContacts';
import { createLeadContact, leadContacts, takeEmail } from './leadContacts';

/** The way of an application, in its order. */
const stages = [
  ['New', '#1890ff'],
  ['Documents received', '#faad14'],
  ['Credit check', '#722ed1'],
  ['Approved', '#52c41a'],
] as const;

const types = ['Residential', 'Commercial'].map((typeName, index) => ({ id: index + 1, typeName }));

function addApplication(contact: LeadContact, spaceIds: number[], values: Row) {
  const { stage = 0, ...more } = values;
  const chosen = spaceIds.flatMap((id) => byId(spaces, id) ?? []);
  const namesOf = (type: string) => chosen.filter((space) => space.type === type).map(({ name }) => name);
  const id = nextId();
  contact.applications.unshift({
    id,
    rentalApplicationNumber: `RA-${id}`,
    rentalApplicationCode: `${id}`,
    primaryApplicantName: `${contact.firstName} ${contact.lastName}`,
    primaryApplicantLeadContactId: contact.id,
    primaryApplicantRentalApplicationLeadContactId: contact.id,
    units: namesOf('Apartment'),
    parkings: namesOf('Parking'),
    storages: namesOf('StorageUnit'),
    buildings: [...new Set(chosen.map((space) => buildingOf(space).name))],
    assignedTeamMembers: [],
    tags: [],
    stageId: stage + 1,
    stageName: stages[stage]![0],
    stageColor: stages[stage]![1],
    completeness: stage / (stages.length - 1),
    isCancelled: false,
    isDraftLease: false,
    canViewRentalApplicationsDetails: true,
    numberOfApplicants: 0,
    numberOfOccupants: 0,
    numberOfGuarantors: 0,
    createdDate: new Date().toISOString(),
    ...more,
  });
  return id;
}

for (const [index, contact] of leadContacts.slice(0, 9).entries())
  addApplication(contact, [pick(units, index * 3 + 9).id, ...(index % 3 ? [] : [201 + index])], {
    stage: [0, 1, 0, 2, 0, 3, 1, 0, 2][index],
    createdDate: daysAgo(index * 8 + 2),
    createdBy: 'Priya Raman',
    desiredMoveInDate: dayAgo(-30 - index * 5),
    isCancelled: index === 7,
    numberOfApplicants: index % 3,
    numberOfOccupants: index % 2,
    numberOfGuarantors: index % 4 ? 0 : 1,
    leaseStatus: index === 5 ? 'Upcoming' : null,
    digitalSigningDocumentStatus: index === 5 ? 'Inprogress' : null,
  });

const allApplications = () => leadContacts.flatMap(({ applications }) => applications);

const statistics = (rows: Row[], belongs: (row: Row, stageId: number) => boolean) =>
  stages.map(([stageName, stageColor], index) => ({
    stageName,
    stageColor,
    rentalApplicationCount: rows.filter((row) => belongs(row, index + 1)).length,
  }));

export function addApplications(api: Hono) {
  addList(api, 'RentalApplications', {
    rows: allApplications,
    columns: {
      primaryApplicantName: text,
      stageName: chip,
      buildings: names,
      units: names,
      createdBy: choice,
      leaseStatus: pickOne,
      numberOfApplicants: amount,
      desiredMoveInDate: day,
    },
    permissions: { canCreateRentalApplications: true },
    data: (rows) => ({
      rentalApplicationStageStatistics: statistics(rows, ({ stageId }, id) => stageId === id),
      // Whoever is at a stage has passed those before.
      rentalApplicationStageFunnel: statistics(rows, ({ stageId }, id) => stageId >= id),
    }),
  });
  api.get('/RentalApplications/CreateOptions', (c) => c.json({ data: { availableTypes: types } }));
  api.post('/RentalApplications', async (c) => {
    needManager(c);
    const body: Row = await c.req.json();
    const createdBy = userById(whoAsks(c).UserId)!.name;
    const tenant = byId(tenants, body.tenantId);
    const [firstName, ...rest] = tenant?.name.split(' ') ?? [];
    const contact = tenant
      ? createLeadContact({ firstName, lastName: rest.join(' '), email: body.email }, createdBy)
      : (byId(leadContacts, body.leadContactId) ?? refuse(400, 'Choose an applicant.'));
    takeEmail(contact.id, { needToUpdateLeadContactEmail: true, leadContactEmail: body.email });
    const id = addApplication(
      contact,
      body.spaces.map(({ unitId }: Row) => unitId),
      { createdBy, desiredMoveInDate: fromParts(body.desiredMoveInDateDto) },
    );
    return c.json({ id });
  });
}
