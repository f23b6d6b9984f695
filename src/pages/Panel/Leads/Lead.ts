import { records } from '#/components/documents/records';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import { Unit } from '#/pages/Panel/Property/Unit';

type Text = string | null;

/** One request about a building or unit, as the server tells it. */
export interface LeadJson {
  id: number;
  name?: Text;
  firstName?: Text;
  lastName?: Text;
  email?: Text;
  phone?: Text;
  listingSource?: Text;
  createdBy?: Text;
  /** The IP address that the request came from. */
  clientAddress?: Text;
  /** What the prospect wrote. */
  notes?: Text;
  dateSubmitted?: Text;
  status?: Text;
  /** The statuses that it may take. */
  statusOptions?: string[] | null;
  /** The internal notes, HTML. */
  comments?: Text;
  buildingName?: Text;
  buildingAddress?: Text;
  unitName?: Text;
  unitType?: Text;
  unitSubType?: Text;
  unitAmenities?: Record<string, any> | null;
}

export type LeadPermissions = { canUpdateLead?: boolean };

const properties = {
  id: 'int',
  name: 'string?',
  status: 'string?',
  dateSubmitted: 'date?',
  buildingName: 'string?',
  unitName: 'string?',
} as const;

export type LeadRow = RowOf<typeof properties>;

const statusColors: Record<string, string> = {
  New: 'red',
  Open: 'red',
  Spam: 'grey',
  UnderReview: 'blue',
  FollowUp: 'orange',
  DeniedApplication: 'volcano',
  NotInterested: 'geekblue',
  Accepted: 'lime',
  WaitingForDocuments: 'gold',
};

/** The server calls a new lead "Open". */
const statusText = (status: string) =>
  getText(`filterValues.status.${status === 'Open' ? 'New' : status}`) ?? status;

/** The older leads, from before there were lead contacts. */
export const Lead = {
  ...records.lead,
  filtersKey: 'lead-filters',
  permissionsKey: 'lead-permissions',
  useMetadata: true,
  modelKey: 'leads.filter',
  schema: { name: 'Lead', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, name }: LeadJson) => ({ route: 'LeadsDetails', params: { id, name } }),

  statusColor: (status?: Text) => statusColors[status ?? ''] ?? 'lightGrey',
  statusText,
  /** The choices of a status picker. */
  statusOptions: ({ statusOptions }: LeadJson) =>
    (statusOptions ?? []).map((value) => ({ value, name: statusText(value) })),

  generalInfoCard(lead: LeadJson) {
    const texts = strings.leadDetail.informations.generalInfo;
    return KeyValueCard.rows([
      [texts.firstName, lead.firstName],
      [texts.lastName, lead.lastName],
      [texts.email, lead.email, 'email'],
      [texts.phone, lead.phone, 'phone'],
      [texts.listingSource, lead.listingSource],
      [texts.createdBy, lead.createdBy],
      [texts.clientAddress, lead.clientAddress],
    ]);
  },
  spaceDetailsCard(lead: LeadJson) {
    const texts = strings.leadDetail.spaceDetails;
    return KeyValueCard.rows([
      [texts.buildingName, lead.buildingName],
      [texts.buildingAddress, lead.buildingAddress],
      [texts.unitName, lead.unitName],
      [texts.unitType, Unit.textForUnitType(lead.unitType)],
      [texts.unitSubType, SpaceModel.textForApartmentSubType(lead.unitSubType ?? '')],
    ]);
  },
} satisfies ListModel<LeadRow> & Record<string, unknown>;
