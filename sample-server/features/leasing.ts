import { buildingOf, buildings, byId, employees, nextId, pick, units } from '../company';
import { dayAgo, daysAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import type { LeadContact } from './leadContacts';

/** A question about a building or a unit, with all that was said since. */
export interface Inquiry extends Row {
  id: number;
  leadContactId: number;
  buildingId: number;
  unitId: number | null;
  inquiryStatus: 'Open' | 'Closed';
  /** Of `subStatuses`. */
  subStatusId: number | null;
  dateCreated: string;
  /** HTML. */
  internalNotes: string;
  tags: string[];
  activities: Row[];
  histories: Row[];
}

/** A visit. Its times are local ones, "YYYY-MM-DDTHH:mm:00". */
export interface Showing extends Row {
  id: number;
  leadContactId: number;
  inquiryId: number;
  showingStartTime: string;
  showingEndTime: string;
  showingResult: string | null;
  showingState: 'Pending' | 'Confirmed';
  showingType: 'Building' | 'Virtual' | 'Other';
  showingAssignedTeamMembers: Row[];
  tags: string[];
  /** Its number on the listing platform, for those that were booked there. */
  quorvaneUuid: string | null;
}

const subStatus = (inquirySubStatusId: number, type: string, en: string, fr: string) => ({
  inquirySubStatusId,
  inquirySubStatusType: type,
  inquirySubStatusEn: en,
  inquirySubStatusFr: fr,
});

/** What the status of an inquiry can be told more exactly. */
export const subStatuses = {
  Open: [
    subStatus(1, 'New', 'New message', 'Nouveau message'),
    subStatus(2, 'ScheduleShowing', 'Schedule showing', 'Planifier une visite'),
    subStatus(3, 'VisitedTwice', 'Toured twice', 'Visité deux fois'),
    subStatus(4, 'Visit', 'Toured', 'Visité'),
    subStatus(5, 'ReadyForApplication', 'Ready for application', 'Prêt pour une candidature'),
  ],
  Closed: [
    subStatus(6, 'NotInterested', 'Not interested', 'Pas intéressé'),
    subStatus(7, 'TooExpensive', 'Too expensive', 'Trop cher'),
    subStatus(8, 'NoResponse', 'No response', 'Sans réponse'),
  ],
};

const nameOf = (contact: LeadContact) => `${contact.firstName} ${contact.lastName}`;

/** Adds what happened to the conversation of an inquiry. */
export function tell(
  inquiry: Inquiry,
  activityType: string,
  values: Row,
  timeSubmitted = new Date().toISOString(),
) {
  inquiry.activities.push({
    activityType,
    activityContent: '',
    isVisibleToLeadContact: true,
    creatorType: 'Employee',
    creatorName: null,
    timeSubmitted,
    ...values,
  });
}

export function log(
  inquiry: Inquiry,
  eventType: string,
  comment: object,
  eventTime = new Date().toISOString(),
) {
  inquiry.histories.unshift({ eventType, eventTime, comment: JSON.stringify(comment) });
}

interface NewInquiry extends Row {
  buildingId?: number | null;
  unitId?: number | null;
  messageContents?: string;
  internalNotes?: string;
  tags?: string[];
}

/** Starts a conversation. Without an employee's name the lead contact has written first. */
export function addInquiry(
  contact: LeadContact,
  { buildingId, unitId, messageContents, internalNotes = '', tags = [], ...more }: NewInquiry,
  createdBy: unknown,
  on = new Date().toISOString(),
) {
  const unit = byId(units, unitId);
  const inquiry: Inquiry = {
    id: nextId(),
    leadContactId: contact.id,
    buildingId: unit?.buildingId ?? buildingId ?? buildings[0]!.id,
    unitId: unit?.id ?? null,
    inquiryStatus: 'Open',
    subStatusId: 1,
    dateCreated: on,
    createdBy,
    internalNotes,
    tags,
    activities: [],
    histories: [],
  };
  contact.inquiries.unshift(inquiry);
  tell(
    inquiry,
    'NewInquiryConversation',
    {
      activityContent: messageContents,
      creatorType: createdBy ? 'Employee' : 'LeadContact',
      creatorName: createdBy ?? nameOf(contact),
      isVisibleToLeadContact: more.isNotifyLeadContact ?? true,
    },
    on,
  );
  log(
    inquiry,
    'NewInquiryCreated',
    { LeadContactId: contact.id, MessageContents: messageContents, Attachments: '[]' },
    on,
  );
  return inquiry;
}

/** Takes over what a form has sent. */
export function changeShowing(showing: Showing, body: Row) {
  const { showingDate, showingStartTime, showingEndTime, showingOtherAddress, ...values } = body;
  Object.assign(showing, values, { showingOtherAddress: showingOtherAddress ?? null });
  if (!showingDate) return;
  showing.showingStartTime = fromParts(showingStartTime)!;
  showing.showingEndTime = fromParts(showingEndTime)!;
}

export function addShowing(contact: LeadContact, inquiry: Inquiry, values: Partial<Showing>) {
  const showing: Showing = {
    id: nextId(),
    leadContactId: contact.id,
    inquiryId: inquiry.id,
    showingStartTime: '',
    showingEndTime: '',
    showingResult: 'Unknown',
    showingState: 'Pending',
    showingType: 'Building',
    showingAssignedTeamMembers: [],
    internalNotes: '',
    tags: [],
    quorvaneUuid: null,
    ...values,
  };
  contact.showings.unshift(showing);
  return showing;
}

export function statusOf({ showingResult, showingEndTime }: Showing) {
  if (showingResult === 'CancelledByAgent') return 'Cancelled';
  return Date.parse(showingEndTime) < Date.now() ? 'Past' : 'Upcoming';
}

/** What the contact with this number in the company's list has asked, visited and answered so far. */
export function seedLeasing(contact: LeadContact, index: number, unitId: number, on: string) {
  const unit = byId(units, unitId)!;
  const agent = pick(employees, index);
  const inquiry = addInquiry(
    contact,
    {
      unitId,
      messageContents: `<p>Is unit ${unit.name} still available?</p>`,
      internalNotes: index % 3 ? '' : '<p>Wants to move <strong>before July</strong>.</p>',
      tags: index % 4 ? [] : ['Hot lead'],
    },
    null,
    on,
  );
  if (index % 2) {
    const answer = {
      activityContent: `Unit ${unit.name} is free. When would you like to see it?`,
      creatorName: agent.name,
    };
    tell(inquiry, 'NewInquiryMessage', answer, on);
  }
  if (index % 5 === 2) {
    inquiry.inquiryStatus = 'Closed';
    inquiry.subStatusId = 7;
  }
  // One has asked about a second place.
  if (index === 20)
    addInquiry(
      contact,
      { buildingId: 2, messageContents: '<p>Do you have parking at Maple Court?</p>' },
      null,
      on,
    );
  if (index % 2) return;

  const start = `${dayAgo(index % 4 ? 20 + index : index - 21)}T${index % 4 ? '10' : '14'}:00:00`;
  addShowing(contact, inquiry, {
    showingStartTime: start,
    showingEndTime: start.replace(':00:', ':45:'),
    showingResult: index % 4 ? 'Completed' : 'Unknown',
    showingAssignedTeamMembers: [{ employeeUserId: agent.userId, employeeName: agent.name }],
    internalNotes: '<p>Bring the keys of the <strong>storage</strong>.</p>',
    quorvaneUuid: `tour-${contact.id}`,
  });
  tell(
    inquiry,
    'ShowingCreated',
    {
      activityContent: `<p>A visit of ${buildingOf(unit).name} ${unit.name} is booked.</p>`,
      creatorName: agent.name,
      showingData: { isHistoricalDataImport: false, quorvaneId: index % 4 ? '' : `/tour-${contact.id}` },
      quorvaneAddressMismatchData: null,
    },
    daysAgo(3),
  );
}
