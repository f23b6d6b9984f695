import type { ListModel } from '#/network/ListModel';
import type { PolicySummary } from '#/pages/Panel/Insurance/TenantInsurance';
import type { TenantBuildingRow } from './BuildingForTenant';
import type { TenantLease, TenantLeasePermissions } from './LeaseForTenant';

type Text = string | null;

export interface DashboardTicket {
  id: number;
  isPast?: boolean;
  activity?: Text;
  lastUpdated?: Text;
  status: string;
  subStatus?: Text;
  categoryId?: number;
  category?: Text;
  createdOn?: Text;
  createdBy?: Text;
  locationBuilding?: Text;
  locationType?: Text;
  locationUnit?: Text;
  locationCommonArea?: Text;
  locationFloor?: Text;
}

/** An apartment for which a moving quote is offered. */
export interface MovingOffer {
  id: number;
  spaceAddress?: Text;
}

/** All that the tenant's home shows. */
export interface TenantDashboardData {
  permissions?: TenantLeasePermissions & {
    canCreateTenantRecipientIssues?: boolean;
    isEnableAmenityReservation?: boolean;
    isEnableInsurance?: boolean;
  };
  leasesList?: TenantLease[] | null;
  currentIssuesList?: DashboardTicket[] | null;
  buildingsList?: TenantBuildingRow[] | null;
  dudaVodeCards?: MovingOffer[] | null;
  isShowTenantPerksCard?: boolean;
  /** The tenant hasn't asked to stop the invitations. */
  isInterestedInInsurance?: boolean;
  insuranceList?:
    | (PolicySummary & { needToShowOnlineInsuranceContents?: boolean; insuranceDirectQuoteUrl?: Text })[]
    | null;
  documentsCount?: number;
}

/** Read as a record without an id, whose last reply stays on the device. */
export const TenantDashboard = {
  baseUrl: 'Home/action/GetTenantDashboard',
  urlSuffix: null,
  detailsMethod: 'POST',
  detailsKey: 'tenant-dashboard',
} satisfies ListModel;
