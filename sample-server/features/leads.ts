/*
 * Keeps six sample leads in memory and serves their list, their details, and the choices and the
 * sending of the form for a new one. A stored lead holds only the ids of its building and unit;
 * toRow looks up the names when a list or a record is asked for. addLeads is the entry point and
 * also registers the routes of the lead contacts and call logs on the same api.
 */
import type { Hono } from 'hono';
import { buildingOf, buildings, byId, leaseOf, nextId, pick, units, userById } from '../company';
import { dayAgo } from '../dates';
import { addList, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addRecord } from '../records';
import { needManager, whoAsks } from '../session';
import { addCallLogs } from './callLogs';
import { addLeadContacts } from './leadContacts';

/**
 * Splitting on any run of whitespace lets the text wrap: the line break and its indentation count
 * as one gap.
 */
const statusOptions = `New Closed Spam UnderReview FollowUp DeniedApplication NotInterested Accepted
  WaitingForDocuments`.split(/\s+/);

interface Lead {
  id: number;
  firstName: string;
  lastName: string;
  email?: string;
  phone: string;
  buildingId: number;
  /**
   * May be missing, as a lead can be about a building as a whole. That is why buildingId is stored
   * too and not derived from the unit.
   */
  unitId?: number;
  status: string;
  comments?: string;
  notes?: string;
  dateSubmitted: string;
  createdBy?: string;
}

const leads = ['Anne Dion', 'Bruno Silva', 'Carole Henry', 'David Okoro', 'Eva Lang', 'Fatima Sow'].map(
  (name, index): Lead => {
    const [firstName, lastName] = name.split(' ') as [string, string];
    // The building is taken from the picked unit, so the two ids agree.
    const unit = pick(units, index * 9);
    return {
      id: 8001 + index,
      firstName,
      lastName,
      email: `${firstName.toLowerCase()}@example.com`,
      phone: `+1514555${8000 + index}`,
      buildingId: unit.buildingId,
      unitId: unit.id,
      status: pick(['Open', 'FollowUp', 'Open', 'Closed'], index),
      comments: index % 2 ? '' : 'Called twice.',
      notes: 'I would like to visit on Saturday.',
      dateSubmitted: dayAgo(index * 6),
      createdBy: 'Website',
    };
  },
);

/**
 * Copies the lead and adds what is looked up. Without a unit, unitName is null while the type,
 * subtype and amenities are undefined and so vanish from the JSON. The balcony depends on whether
 * the unit's id is even, so it stays the same between requests.
 */
function toRow(lead: Lead) {
  const unit = byId(units, lead.unitId);
  const building = byId(buildings, lead.buildingId);
  return {
    ...lead,
    name: `${lead.firstName} ${lead.lastName}`,
    buildingName: building?.name,
    buildingAddress: building?.address,
    unitName: unit?.name ?? null,
    unitType: unit && 'Residential',
    unitSubType: unit && 'MultiResidential',
    unitAmenities: unit && { fridge: true, stove: true, balcony: unit.id % 2 === 0 },
    listingSource: 'Website',
    listingSourceGroup: 'Website',
  };
}

/** What the details repeat of the row. */
const told = `id name firstName lastName email phone listingSource createdBy clientAddress notes dateSubmitted status
  comments buildingName buildingAddress unitName unitType unitSubType unitAmenities`;

export function addLeads(api: Hono) {
  addList(api, 'Leads', {
    rows: () => leads.map(toRow),
    columns: {
      name: text,
      status: { ...pickOne, isDefaultFilter: true },
      buildingName: chip,
      unitName: choice,
      dateSubmitted: day,
      email: text,
      listingSourceGroup: names,
    },
    permissions: { canCreateLeads: true },
  });
  addRecord(api, 'Leads', {
    // Hands over the stored leads, unlike the list above, whose rows are copies; writing to a copy
    // would be lost.
    rows: () => leads,
    // Goes through toRow first, because the building and unit names in told are not on the stored
    // lead.
    details: (lead) => ({ ...only(toRow(lead), told), statusOptions }),
    permissions: () => ({ canUpdateLead: true }),
    documentType: 'LeadDocument',
  });
  api.post('/Leads', async (c) => {
    needManager(c);
    const createdBy = userById(whoAsks(c).UserId)?.name;
    // The fields after the spread are set here, so a form can choose neither the id, the status,
    // the date nor the creator.
    const lead = {
      ...(await c.req.json()),
      id: nextId(),
      status: 'Open',
      dateSubmitted: dayAgo(0),
      createdBy,
    };
    leads.unshift(lead);
    return c.json({ id: lead.id });
  });

  api.get('/Leads/CreateOptions/Buildings', (c) =>
    c.json({ list: buildings.map(({ id, name }) => ({ id, name })) }),
  );
  // A unit's state is not stored but follows from whether leaseOf finds a lease for it. The id in
  // the path is text, hence the Number before the strict comparison.
  api.get('/Buildings/:id{[0-9]+}/Units', (c) =>
    c.json({
      list: units
        .filter((unit) => buildingOf(unit).id === Number(c.req.param('id')))
        .map((unit) => ({
          id: unit.id,
          name: unit.name,
          floorNumber: Number(unit.floor),
          vacantStatus: leaseOf(unit) ? 'Occupied' : 'Vacant',
          numberOfBedrooms: unit.bedrooms,
          numberOfBathrooms: unit.bathrooms,
          area: unit.area,
          price: unit.rent,
        })),
    }),
  );

  addLeadContacts(api);
  addCallLogs(api);
}
