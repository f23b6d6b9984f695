import type { DateInput } from '#/core/dates';
import { dayjs } from '#/core/dates';
import type { DateTimeObject } from '#/core/formats';
import { momentToDateTimeObject } from '#/core/formats';
import type { PickedFile } from '#/core/records/PickedFile';
import { UserModel } from '#/core/records/UserModel';
import { newlineToHtml } from '#/core/text';
import { isImage } from '#/network/files';
import type { MessageType, RecipientType, TicketPriority } from './Issue';

type Id = number | string | null | undefined;
export type Channel = 'email' | 'sms' | 'voice';

/** Stands for "no particular unit" and "no particular floor" in the form. */
export const UNSPECIFIED = 'UNSPECIFIED';

/** A file of the form. `remote` is the record that its upload answered; missing while it is under way. */
export interface UploadedFile {
  local: PickedFile;
  /** Counts as a picture; a video does not. */
  isImage: boolean;
  isUploading?: boolean;
  remote?: {
    id: number;
    contentType?: string;
    type?: string;
    fileName?: string;
    [other: string]: any;
  };
}

/** The form of the manager's first step, which is all of the tenant's. */
export interface TicketForm {
  category: Id;
  message: string;
  building: Id;
  /** "CommonArea", "None" or "Apartment"; a tenant picks one of the own units by its id. */
  area: Id;
  commonArea?: Id;
  floor?: Id;
  unit?: Id;
  notifications: Channel[];
  messageType: MessageType;
  currentUserType?: 'Manager' | 'Tenant';
}

export type Frequency =
  | 'Daily'
  | 'Weekly'
  | 'EveryTwoWeeks'
  | 'EveryFourWeeks'
  | 'Monthly'
  | 'EveryTwoMonths'
  | 'Quarterly'
  | 'EverySixMonths'
  | 'Yearly';

/** The state of a step in which people are chosen. Times are minutes after midnight. */
export interface SelectionStep {
  selectedUsers: { id: number }[];
  notifications: Channel[];
  emergencyNotifications: 'emergency'[];
  detailData: {
    dueDate?: DateInput | null;
    dueTime?: number | null;
    scheduledDate?: DateInput | null;
    scheduledTime?: number | null;
    priority?: TicketPriority | '' | null;
  };
  scheduledTicketInfo: {
    isSendingNow: boolean;
    sendDate?: DateInput | null;
    sendTime?: number | null;
    isRecurringTicket: boolean;
    endDate?: DateInput | null;
    frequency?: Frequency | '' | null;
  };
}

/** The server's five fields for the chosen place. */
function locationFields(form: TicketForm, forTenant: boolean) {
  const given = (id: Id) => (id === UNSPECIFIED ? null : id);
  const nowhere = { locationId: null, locationFloorId: null, locationApartmentId: null };
  const { area } = form;
  if (area === 'CommonArea')
    return {
      locationType: area,
      mergedSpaces: area,
      locationId: form.commonArea,
      locationFloorId: given(form.floor),
      locationApartmentId: null,
    };
  if (area === 'None') return { locationType: area, mergedSpaces: null, ...nowhere };
  if (area === 'Apartment')
    return { locationType: area, mergedSpaces: area, ...nowhere, locationApartmentId: given(form.unit) };
  return forTenant
    ? { locationType: 'Apartment', mergedSpaces: area, ...nowhere, locationApartmentId: area }
    : {};
}

const atMinutes = (date: DateInput, minutes: number): DateTimeObject => ({
  ...momentToDateTimeObject(date, true),
  hour: Math.floor(minutes / 60),
  minute: minutes % 60,
});

/** A day without a time gets the current one. Midnight is a time. */
function dayWithTime(date?: DateInput | null, minutes?: number | null): DateTimeObject | null {
  if (!date) return null;
  if (minutes !== null && minutes !== undefined) return atMinutes(date, minutes);
  const { hour, minute, second } = momentToDateTimeObject(dayjs());
  return { ...momentToDateTimeObject(date, true), hour, minute, second };
}

/** What both kinds of people step say about dates, priority and repetition. */
function timingFields({ detailData, scheduledTicketInfo }: SelectionStep) {
  const { dueDate, dueTime, scheduledDate, scheduledTime, priority } = detailData;
  const { isSendingNow, sendDate, sendTime, endDate, frequency } = scheduledTicketInfo;
  // What is sent now is sent once, whatever was chosen before.
  const isRecurring = !isSendingNow && scheduledTicketInfo.isRecurringTicket;
  return {
    dueDate: dayWithTime(dueDate, dueTime),
    scheduledDate: dayWithTime(scheduledDate, scheduledTime),
    priority: priority || null,
    isScheduledIssue: !isSendingNow,
    startDateDto: isSendingNow || !sendDate ? null : atMinutes(sendDate, sendTime ?? 0),
    isRecurringIssue: isRecurring,
    endDateDto: isRecurring && endDate ? momentToDateTimeObject(endDate, true) : null,
    frequency: frequency || null,
  };
}

const idsOf = (users: { id: number }[]) => users.map(({ id }) => id);

/** Builds the parts of the body that creates a ticket. */
export const createForm = {
  toCreateForm(
    form: TicketForm,
    uploadedFiles: UploadedFile[],
    recipientType: RecipientType,
    forTenant = false,
  ) {
    const isVisible = !UserModel.isTenant(form.currentUserType) && recipientType === 'TenantRecipients';
    const files = uploadedFiles.flatMap(({ local, remote }) => (remote ? { ...local, ...remote } : []));
    return {
      categoryId: form.category,
      description: newlineToHtml(form.message),
      locationBuildingId: form.building,
      recipientType,
      updateMeByEmail: form.notifications.includes('email'),
      updateMeBySms: form.notifications.includes('sms'),
      updateMeByVoice: form.notifications.includes('voice'),
      images: files.filter(isImage).map(({ id }) => ({ id, isVisibleToTenants: isVisible })),
      tempDocuments: files
        .filter((file) => !isImage(file))
        .map(({ id }) => ({ id, visibleToTenants: isVisible })),
      messageType: form.messageType,
      ...locationFields(form, forTenant),
    };
  },

  toCreateRecipientsForm: (step: SelectionStep) => ({
    recipientIds: idsOf(step.selectedUsers),
    notifyRecipientsEmail: step.notifications.includes('email'),
    notifyRecipientsSms: step.notifications.includes('sms'),
    notifyRecipientsVoice: step.notifications.includes('voice'),
    emergency: step.emergencyNotifications.includes('emergency'),
    ...timingFields(step),
  }),

  toCreateAssigneesForm: (step: SelectionStep) => ({
    assigneeIds: idsOf(step.selectedUsers),
    notifyAssigneesEmail: step.notifications.includes('email'),
    notifyAssigneesSms: step.notifications.includes('sms'),
    notifyAssigneesVoice: step.notifications.includes('voice'),
    ...timingFields(step),
  }),
};
