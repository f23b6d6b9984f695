import type { Document } from '#/core/records/DocumentModel';
import type { ContactInfo, IssueUser } from './IssueUser';

/** Which list a ticket was opened from. It decides the cache that its details are kept in. */
export type TicketType = 'OPEN' | 'PAST' | 'FOR_TENANT';

/** Tenants and employees take part, or employees only. */
export type RecipientType = 'TenantRecipients' | 'EmployeeRecipients';

export type TicketStatus = 'Open' | 'Resolved' | 'Canceled';
export type TicketPriority = 'Normal' | 'Serious' | 'Urgent';
export type MessageType = 'General' | 'Announcement';
export type AuthorType = 'Manager' | 'Tenant';

export interface IssueAttachment {
  id: number;
  url: string;
  fileName: string;
  messageRenderType: 'Image' | 'Document';
  isAttachmentDeletedOrHidden?: boolean;
}

/** One message or event of a ticket's conversation. */
export interface IssueMessage {
  /** Null for the ticket's creation, which the chat adds for tenants. */
  id: number | null;
  /** HTML, or the address of the picture or file. */
  text: string;
  /** Events of the ticket have others. */
  messageRenderType: 'Text' | 'Image' | 'ImageLoading' | 'Document' | (string & {});
  /** Null for a plain message; see `eventTitle`. */
  messageEventType: string | null;
  visibleForTenants: boolean;
  /** In UTC. */
  dateSubmitted: string;
  creatorId: number | null;
  creatorName: string;
  /** "Internal" writes the system's reminders. */
  creatorType: AuthorType | 'Internal' | (string & {});
  creatorContactInfo?: ContactInfo | null;
  employeeCreatorJobTitle?: string | null;
  tenantCreatorUnitAddresses?: string[] | null;
  /** Who got the message, and who has read it. */
  recipients?: {
    userId: number;
    userName: string;
    userType: AuthorType;
    isRead: boolean;
    readDate?: string | null;
  }[];
  /** The message that a direct reply answers. */
  referenceMessageId?: number | null;
  referenceMessage?: Partial<IssueMessage> | null;
  attachments?: IssueAttachment[];
  isImageDeletedOrHidden?: boolean;
  fileName?: string | null;
  fileNameExtension?: string | null;
  /** What an event changed, as JSON text. */
  additionalDataJson?: string | null;
  isSystemGenerated?: boolean;
  /** Made on this device; the server's own copy takes its place. */
  isLocalGenerated?: boolean;
  /** The server has yet to take it. */
  isSending?: boolean;
}

/** A picture that is attached to a ticket. */
interface IssueImage {
  id: number;
  url: string;
  previewUrl: string;
  fileName: string;
  canDelete: boolean;
  isVisibleToTenants: boolean;
  uploadedByUserType: AuthorType;
}

/**
 * A ticket with its conversation, as the server sends it. Detail, conversation and recipients work on this
 * record; of an old or odd one everything but the id may be missing.
 */
export interface Issue {
  id: number;
  /** The number that people know the ticket by. */
  generatedId?: string;
  /** The page's title when the ticket was opened without one. */
  name?: string;
  status?: TicketStatus;
  subStatus?: string | null;
  statusOptions?: TicketStatus[];
  substatusOptions?: { key: TicketStatus; value: string[] }[];
  activity?: 'NewIssue' | 'AwaitingReply' | 'Updated' | null;
  activityTimestamp?: string | null;
  category?: string;
  categoryId?: number | null;
  categoryOptions?: { id: number; name: string }[];
  priority?: TicketPriority | null;
  messageType?: MessageType;
  recipientType?: RecipientType;
  type?: RecipientType;
  /** HTML. */
  description?: string;
  descriptionFirst100?: string;
  isPast?: boolean;

  // Times of the server without a zone are local.
  createdOn?: string;
  dueDate?: string | null;
  scheduledDate?: string | null;
  daysAgo?: number;

  createdBy?: string;
  creatorType?: AuthorType;
  isGeneratedBySystem?: boolean;
  creator?: {
    userId: number;
    name: string;
    typeName?: string;
    mobileNumber?: string | null;
    jobTitle?: string | null;
  };
  recipients?: IssueUser[];
  assignees?: IssueUser[];
  issueUsers?: IssueUser[];

  locationType?: 'None' | 'CommonArea' | 'Apartment';
  locationAddress?: string | null;
  locationBuilding?: string | null;
  locationBuildingId?: number | null;
  locationUnit?: string | null;
  locationUnitId?: number | null;
  locationFloor?: string | null;
  locationCommonArea?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  buildingImageUrl?: string | null;
  buildingOwnerName?: string | null;

  isGrantUnitEntryAccess?: boolean;
  unitEntryFrom?: string | null;
  unitEntryTo?: string | null;

  issueTags?: string[];
  availableTags?: string[];
  images?: IssueImage[];
  documents?: Document[];
  messagesActivities?: IssueMessage[];

  /** Which news of the ticket the current user gets. */
  updateMeByEmail?: boolean;
  updateMeBySms?: boolean;
  updateMeByVoice?: boolean;

  isShowRating?: boolean;
  isShowRatingPanel?: boolean;
  rateScore?: number | null;
  rateComments?: string | null;
  ratingUserName?: string | null;
  averageTenantRatingPercentage?: number | null;
  averageTenantRatingScore?: number | null;

  /** The response and resolve times that were promised, and whether they were kept. */
  dateResponded?: string | null;
  respondBy?: string | null;
  respondBySettingValueInHours?: number | null;
  isRespondBySlaViolated?: boolean;
  dateResolvedOrClosed?: string | null;
  isDueDateSlaViolated?: boolean;
  isIssueCategoryDisabledInSlaSettings?: boolean;

  ownerExpenseAmount?: number;
  propertyManagementExpenseAmount?: number;
  totalWorkedTimeInMinutes?: number;

  leaseAgreementId?: number | null;
  suitespotWorkOrder?: { workOrderUrl?: string | null; [key: string]: any } | null;
  defaultPrintOptions?: Record<string, any>;
}

/** What the current user may do with a ticket. A missing flag counts as not granted. */
export type IssuePermissions = Partial<
  Record<
    | 'canViewRecipients'
    | 'canAddRecipients'
    | 'canRemoveRecipients'
    | 'canViewAssignees'
    | 'canAddAssignees'
    | 'canRemoveAssignees'
    | 'showRecipients'
    | 'showAssignees'
    | 'canViewLocation'
    | 'canViewIssueReadStatus'
    | 'canResolve'
    | 'canForceResolve'
    | 'canClose'
    | 'canReportWorkInProgress'
    | 'canReopen'
    | 'canChangeStatus'
    | 'canPrintIssueMemo'
    | 'canPrintIssue'
    | 'canChangeIssueCategory'
    | 'canViewIssuePriority'
    | 'canChangeIssuePriority'
    | 'canRespond'
    | 'canLeaveMessages'
    | 'canLeaveMessagesVisibleToTenants'
    | 'canEditImages'
    | 'isEnableIssueScheduledDate'
    | 'isEnableSuitespot'
    | 'hasTicketSlaFeature'
    | 'canViewTags'
    | 'canUseMessageTemplate'
    | 'canViewTenantPersonalInfo'
    // The server's own spelling.
    | 'canViewEmployeePersonalinfo'
    | 'canTenantEditIssueRatings'
    | 'canTenantViewIssueRatings'
    | 'canManagerViewIssueRatings',
    boolean
  >
>;
