import type { PlaceAddress } from '#/components/inputs/address';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { TeamMember } from '#/pages/Panel/Leads/LeadContact';

type Text = string | null;

export type ShowingType = 'Building' | 'Virtual' | 'Other';
export type ShowingState = 'Pending' | 'Confirmed';

/** All about one visit, as the server tells it. An inquiry lists its showings in the same way, with fewer fields. */
export interface ShowingJson {
  showingId: number;
  inquiryId: number;
  leadContactId: number;
  leadContactName?: Text;
  interestedBuilding?: Text;
  interestedUnit?: Text;
  /** The building's address. */
  showingLocation?: Text;
  /** "Upcoming", "Past", "Cancelled" or "Pending". */
  showingStatus?: Text;
  showingState?: Text;
  showingResult?: Text;
  showingResultOptions?: string[] | null;
  showingDate?: Text;
  showingStartTime?: Text;
  showingEndTime?: Text;
  showingStartTimeValue?: { hour: number; minute: number };
  showingEndTimeValue?: { hour: number; minute: number };
  showingType?: Text;
  showingUrl?: Text;
  showingOtherAddress?: PlaceAddress | null;
  showingAssignedTeamMembers?: TeamMember[] | null;
  leadContactAssignedTeamMembers?: TeamMember[] | null;
  tags?: string[] | null;
  /** HTML. */
  internalNotes?: Text;
  /** The booking's id on the listing platform. */
  quorvaneUuid?: Text;
}

/** The day on which a visit starts, on the phone's clock as its time. */
export const dayOfShowing = ({
  showingStartTime,
  showingDate,
}: Pick<ShowingJson, 'showingStartTime' | 'showingDate'>) =>
  toDateDisplayFormat(showingStartTime, 'YYYY-MM-DD') || dayOf(showingDate);

const properties = {
  inquiryId: 'int',
  interestedBuilding: 'string',
  interestedBuildingId: 'int?',
  interestedUnit: 'string?',
  interestedUnitId: 'int?',
  internalNotes: 'string?',
  leadContactAssignedTeamMembers: 'StringValue[]',
  leadContactId: 'int',
  leadContactName: 'string?',
  linkedInquiry: 'string?',
  messageContents: 'string?',
  showingAssignedTeamMembers: 'StringValue[]',
  showingDate: 'string?',
  showingEndTime: 'string?',
  showingId: 'int',
  showingListOrder: 'int?',
  showingLocation: 'string?',
  showingResult: 'string?',
  showingStartTime: 'string?',
  showingStatus: 'string?',
  showingType: 'string?',
  tags: 'StringValue[]',
  showingState: 'string?',
} as const;

export type ShowingRow = RowOf<typeof properties>;

/** The visits of lead contacts. */
export const Showing = {
  baseUrl: 'showings',
  dashboardUrl: 'showings/action/GetDashboard',
  filtersKey: 'showing-filters',
  permissionsKey: 'showing-permissions',
  detailsKey: 'showing-details',
  useMetadata: true,
  modelKey: 'showing.filters',
  schema: { name: 'Showing', primaryKey: 'showingId', properties },
  getDetailsRoute: () => ({ route: 'ShowingDetail' }),
} satisfies ListModel<ShowingRow>;
