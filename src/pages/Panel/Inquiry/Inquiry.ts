import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { TeamMember } from '#/pages/Panel/Leads/LeadContact';
import type { Activity } from './Activity';
import type { ShowingJson } from './Showing';

type Text = string | null;

export interface InquirySubStatus {
  inquirySubStatusId: number;
  inquirySubStatusType: string;
  inquirySubStatusEn: string;
  inquirySubStatusFr: string;
}

/** A picture or document of an inquiry. */
export interface InquiryFile {
  id: number;
  url: string;
  fileName: string;
  contentType?: Text;
  isVisibleToTenants?: boolean;
  isFeatured?: boolean;
  canRemove?: boolean;
}

/** What happened to an inquiry. */
export interface HistoryEvent {
  eventType: string;
  eventTime: string;
  /** JSON. */
  comment?: Text;
}

/** All about one inquiry, as the server tells it. */
export interface InquiryJson {
  id: number;
  /** "New" is an open one that nobody has answered. */
  inquiryStatus: string;
  /** Its name, in one of the two languages. */
  inquirySubStatus?: Text;
  inquirySubStatusOptions?: { inquiryStatusName: string; subStatuses: InquirySubStatus[] }[] | null;
  createdBy?: Text;
  tags?: string[] | null;
  /** HTML. */
  internalNotes?: Text;

  leadContactId: number;
  firstName?: Text;
  lastName?: Text;
  primaryEmail?: Text;
  phoneNumbers?: string[] | null;
  leadContactPortrait?: { previewUrl?: Text } | null;
  leadContactAssignedTeamMembers?: TeamMember[] | null;
  leadContactLinkedShowings?: ShowingJson[] | null;
  hasCreditCheckApplication?: boolean;
  linkedTenant?: {
    linkedTenantUserId: number;
    linkedTenantFirstName?: Text;
    linkedTenantLastName?: Text;
    linkedTenantEmail?: Text;
    linkedTenantMobileNumber?: Text;
    linkedTenantHomeNumber?: Text;
    linkedTenantWorkNumber?: Text;
  } | null;

  /** Where it came from. */
  channel?: Text;
  sourceEmail?: Text;
  originalSenderEmailAddress?: Text;
  originalFromEmailAddress?: Text;
  clientIpAddress?: Text;
  numberOfMessagesToLead?: number;
  mailToLeadEmailAddress?: Text;
  listingSourceChannelId?: number | null;
  listingSourceChannelName?: Text;
  listingSourceMediumId?: number | null;
  listingSourceMediumName?: Text;

  inquiryActivities?: Activity[] | null;
  histories?: HistoryEvent[] | null;
  images?: InquiryFile[] | null;
  documents?: InquiryFile[] | null;
}

const properties = {
  buildingId: 'int',
  buildingName: 'string?',
  channel: 'string?',
  contactEmails: 'StringValue[]',
  createdBy: 'string?',
  dateCreated: 'string?',
  firstName: 'string?',
  id: 'int',
  inquiryStatus: 'string?',
  inquirySubStatus: 'string?',
  inquirySubStatusOrder: 'int',
  lastName: 'string?',
  lastUpdatedByUser: 'string?',
  lastUpdatedByUserId: 'int?',
  lastUpdatedDate: 'string?',
  message: 'string?',
  numberOfMessagesFromLead: 'int',
  numberOfMessagesToLead: 'int',
  phoneNumbers: 'StringValue[]',
  primaryEmail: 'string?',
  tags: 'StringValue[]',
  unitId: 'int?',
  unitName: 'string?',
  lastMessageContent: 'string?',
  lastMessageSenderName: 'string?',
  isLastMessageInternal: 'bool?',
  lastMessageSenderType: 'string?',
  leadContactName: 'string?',
  leadContactPhoneNumbers: 'StringValue[]',
  leadContactPrimaryEmail: 'string?',
} as const;

export type InquiryRow = RowOf<typeof properties>;

/** What lead contacts ask about buildings and units. A row opens the conversation. */
export const Inquiry = {
  baseUrl: 'Inquiries',
  dashboardUrl: 'Inquiries/action/GetDashboard',
  filtersKey: 'inquiries-filters',
  permissionsKey: 'inquiries-permissions',
  detailsKey: 'inquiries-details',
  useMetadata: true,
  modelKey: 'inquiry.filter',
  customFiltersKeys: ['dateCreated', 'isConverted', 'inquiryStatus'],
  searchParams: [
    'firstName',
    'lastName',
    'buildingName',
    'unitName',
    'channel',
    'primaryEmail',
    'phoneNumbers',
    'tags',
  ],
  schema: {
    name: 'Inquiry',
    primaryKey: 'id',
    properties,
    defaultSortField: { sortField: 'dateCreated', sortOrder: 'descend' },
  },
  getDetailsRoute: ({ id }: InquiryJson) => ({ route: 'InquiryChat', params: { id } }),
} satisfies ListModel<InquiryRow>;

/** What the status can be told more exactly, to choose from; nothing when it has no such list. */
export function getInquirySubStatus(options: InquiryJson['inquirySubStatusOptions'], status: string) {
  const isEnglish = strings.getLanguage() === 'en';
  return options
    ?.find(({ inquiryStatusName }) => inquiryStatusName === (status === 'New' ? 'Open' : status))
    ?.subStatuses?.map(({ inquirySubStatusId, inquirySubStatusEn: nameEn, inquirySubStatusFr: nameFr }) => ({
      name: isEnglish ? nameEn : nameFr,
      value: String(inquirySubStatusId),
      nameEn,
      nameFr,
    }));
}

type SubStatuses = NonNullable<ReturnType<typeof getInquirySubStatus>>;

/** The one that an inquiry names. Its own name counts before one that only holds it: "Toured", "Toured twice". */
export function findSubStatus(options?: SubStatuses, name?: Text) {
  if (!name) return;
  return (
    options?.find(({ nameEn, nameFr }) => name === nameEn || name === nameFr) ??
    options?.find(({ nameEn, nameFr }) => nameEn?.includes(name) || nameFr?.includes(name))
  );
}

/** The name by which an inquiry finds it again: two may have the same in one language. */
export const tellingName = (options: SubStatuses, { name, nameEn, nameFr, value }: SubStatuses[number]) =>
  [name, nameEn, nameFr].find((one) => findSubStatus(options, one)?.value === value) ?? name;
