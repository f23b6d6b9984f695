import type { PlaceAddress } from '#/components/inputs/address';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { LeadRequest } from './leadRequests';

type Text = string | null;

export interface TeamMember {
  employeeUserId: number;
  employeeName: string;
}

/** What both records below tell of a lead contact. */
interface LeadProfile {
  firstName?: Text;
  lastName?: Text;
  /** "English" or "French". */
  language?: Text;
  dateOfBirth?: Text;
  gender?: Text;
  jobTitle?: Text;
  isSmoker?: boolean;
  needsWheelChair?: boolean;
  hasCat?: boolean;
  hasDog?: boolean;
  facebook?: Text;
  linkedIn?: Text;
  twitter?: Text;
  website?: Text;
}

/** Who a lead contact is and what it looks for, as the server tells it and takes it back: always whole. */
export interface LeadContactSummary extends LeadProfile, LeadRequest {
  primaryEmail?: Text;
  mobilePhoneNumber?: Text;
  homePhoneNumber?: Text;
  workPhoneNumber?: Text;
  workPhoneNumberExtension?: Text;
  portraitStorageItem?: { previewUrl?: Text } | null;
  age?: number | null;
  annualIncome?: number | null;
  interestUnitsList?:
    | {
        buildingName: string;
        buildingAddress: string;
        interestUnits: { unitId: number; unitName: string }[];
      }[]
    | null;
  linkedTenant?: {
    linkedTenantUserId: number;
    linkedTenantName?: Text;
    linkedTenantEmail?: Text;
    linkedTenantMobileNumber?: Text;
    linkedTenantHomeNumber?: Text;
    linkedTenantWorkNumber?: Text;
  } | null;
  leadContactAssignedTeamMembers?: TeamMember[] | null;
  tags?: string[] | null;
  /** HTML. */
  internalNotes?: Text;
}

export interface ContactPhone {
  contactPhoneNumberId: number;
  /** One of `phoneNumberTypeOptions`; a "Custom" one goes by its `nickName`. */
  phoneNumberType: string;
  nickName?: Text;
  phoneNumber: Text;
}

export interface ContactEmail {
  contactEmailId: number;
  contactEmailAddress: string;
  nickName?: Text;
  isPrimary: boolean;
}

/** The person behind a lead contact, in all details. */
export interface LeadContactInformation extends LeadProfile {
  companyName?: Text;
  currentAddress?: PlaceAddress | null;
  secondaryAddress?: Text;
  leadContactPhoneNumbers?: ContactPhone[] | null;
  leadContactEmailAddresses?: ContactEmail[] | null;
  phoneNumberTypeOptions?: string[] | null;
  annualIncome?: number | string | null;
  portraitStorageItem?: { id: number; fileName: string; previewUrl?: Text } | null;
}

const properties = {
  id: 'int',
  firstName: 'string?',
  lastName: 'string?',
  lastUpdateDate: 'string?',
  numberOfInquiries: 'int',
  phoneNumber: 'StringValue[]',
  applicationStage: 'string?',
  leaseStatus: 'string?',
  lastInquiryStatus: 'string?',
  lastInquirySubStatus: 'string?',
  name: 'string?',
  status: 'string?',
  dateSubmitted: 'date?',
  buildings: 'string?',
  units: 'string?',
} as const;

export type LeadContactRow = RowOf<typeof properties>;

/** The people who asked for a place to live. Their details are the summary. */
export const LeadContact = {
  baseUrl: 'LeadContacts',
  urlSuffix: 'Summary',
  dashboardUrl: 'LeadContacts/action/GetDashboard',
  filtersKey: 'lead-contact-filters',
  permissionsKey: 'lead-contact-permissions',
  detailsKey: 'lead-contact-details',
  useMetadata: true,
  modelKey: 'leadsContact.filters',
  customFiltersKeys: ['lastUpdateDate', 'isConverted'],
  schema: { name: 'LeadContact', primaryKey: 'id', properties },
  getDetailsRoute: () => ({ route: 'LeadsContactDetails' }),
} satisfies ListModel<LeadContactRow>;

/** What else is kept of one lead contact, each under its id. */
const beside = (urlSuffix: string, detailsKey: string) =>
  ({ baseUrl: LeadContact.baseUrl, urlSuffix, detailsKey }) satisfies ListModel;

export const LeadContactDetails = {
  information: beside('Information', 'lead-contact-information'),
  /** The others are lists. */
  timeline: beside('Timeline', 'lead-contact-timeline'),
  teamMemberOptions: beside('AssignedTeamMemberOptions', 'lead-contact-members'),
  leaseProposals: beside(
    'Summary/LeaseProposals?page=1&pageSize=1000&isShowCancelledItem=false',
    'lead-contact-proposals',
  ),
  showings: beside(
    'Summary/Showings?page=1&pageSize=10&sortField=&sortOrder=descend&isShowCancelledItem=false',
    'lead-contact-showings',
  ),
  inquiries: beside(
    'Summary/Inquiries?page=1&pageSize=100000&isShowCancelledItem=false',
    'lead-contact-inquiries',
  ),
  rentalApplications: beside('Summary/RentalApplications', 'lead-contact-applications'),
};
