import { pick } from 'es-toolkit';
import { constants } from '#/core/constants';
import { DocumentModel } from '#/core/records/DocumentModel';
import { SelectValue } from '#/core/records/SelectValue';
import type { Issue, IssuePermissions, TicketStatus } from './Issue';
import { viewPermissions } from './Issue';
import { IssueImage } from './IssueImage';
import { IssueUser } from './IssueUser';
import { TicketMessage } from './TicketMessage';
import { ticketCards } from './ticketCards';

interface Viewer {
  id?: number | null;
  type?: number | null;
}

const copied = [
  'attachments',
  'id',
  'generatedId',
  'activity',
  'activityTimestamp',
  'status',
  'subStatus',
  'category',
  'categoryId',
  'priority',
  'dueDate',
  'isGrantUnitEntryAccess',
  'isGeneratedBySystem',
  'unitEntryFrom',
  'unitEntryTo',
  'createdOn',
  'daysAgo',
  'createdBy',
  'type',
  'locationAddress',
  'buildingImageUrl',
  'description',
  'descriptionFirst100',
  'locationBuilding',
  'locationCommonArea',
  'locationUnit',
  'locationFloor',
  'locationType',
  'recipientType',
  'isPast',
  'updateMeByEmail',
  'updateMeBySms',
  'updateMeByVoice',
] as const;

const { DATA_TYPE } = SelectValue;

/** Everything about a ticket in the form that pages read it. */
function toDetails(detail: Issue, permissions: IssuePermissions, user: Viewer) {
  const subStatusOptions = (status: TicketStatus, excluded?: string[]) =>
    SelectValue.fromJsonArrayByKey(
      detail.substatusOptions,
      status,
      DATA_TYPE.ticketSubState,
      SelectValue.STATE_TYPE.STRING,
      excluded,
    );
  const systemRecipients = [...(detail.recipients ?? []), ...(detail.assignees ?? [])];

  return {
    ...pick(detail, [...copied]),
    recipients: IssueUser.fromJsonArray(detail.recipients),
    assignees: IssueUser.fromJsonArray(detail.assignees),
    employeeImages: IssueImage.fromJsonArrayByUserType(detail.images, 'Manager'),
    tenantImages: IssueImage.fromJsonArrayByUserType(detail.images, 'Tenant'),
    employeeDocuments: DocumentModel.fromJsonArrayByUserType(detail.documents, 'Manager'),
    tenantDocuments: DocumentModel.fromJsonArrayByUserType(detail.documents, 'Tenant'),
    messagesActivities: TicketMessage.fromJsonArray(
      detail.messagesActivities ?? [],
      user,
      false,
      detail.createdBy,
      detail.createdOn,
      systemRecipients,
    ),
    recipientsCard: ticketCards.getRecipientsCard(detail.recipients, detail.assignees, detail.recipientType),
    ticketDetailCard: ticketCards.getDetailsCard(detail, user.type),
    entryGrantedCard: ticketCards.getEntryGrantedCard(detail),
    openSubstatusOptions: subStatusOptions(
      'Open',
      permissions.canReportWorkInProgress ? [] : ['WorkInProgress'],
    ),
    resolvedSubstatusOptions: subStatusOptions('Resolved'),
    canceledSubstatusOptions: subStatusOptions('Canceled'),
    categoryOptions: (detail.categoryOptions ?? []).map(({ id, name }) => ({ name, value: id })),
    priorityOptions: SelectValue.fromJsonArray(constants.priorityOptions, DATA_TYPE.ticketPriority),
    defaultPrintOptions: SelectValue.fromJsonBoolObject(
      detail.defaultPrintOptions ?? {},
      DATA_TYPE.ticketPrintOptions,
      ['onlyShowTenantsInBuilding', 'tenantIds'],
    ),
    memoOptions: SelectValue.fromJsonArray(constants.memoOptions, DATA_TYPE.ticketMemoOptions),
    ...(pick(permissions, [...viewPermissions]) as Pick<IssuePermissions, (typeof viewPermissions)[number]>),
  };
}

/** The ticket as the recipients editor reads it. */
export type TicketDetails = ReturnType<typeof toDetails>;

export function detailsFromJson(
  detail: Issue | null | undefined,
  stateType: string,
  permissions?: IssuePermissions | null,
  user?: Viewer | null,
): TicketDetails | null | undefined {
  if (!detail) return null;
  return stateType === 'DETAIL' ? toDetails(detail, permissions ?? {}, user ?? {}) : undefined;
}
