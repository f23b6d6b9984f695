import type { Context, Hono } from 'hono';
import { buildings, byId, units, userById } from '../company';
import { dayAgo } from '../dates';
import type { Row } from '../lists';
import { addList, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addRecord } from '../records';
import type { Claims } from '../session';
import { needManager, refuse, whoAsks } from '../session';
import { leadContacts, takeEmail } from './leadContacts';
import type { Showing } from './leasing';
import { addInquiry, addShowing, changeShowing, log, statusOf, tell } from './leasing';
import { account } from './users';

const allShowings = () => leadContacts.flatMap(({ showings }) => showings);
const results =
  'Unknown NotInterested Completed PendingReschedule Rescheduled CancelledByAgent DidNotShowUp'.split(' ');

function toRow(showing: Showing) {
  const contact = byId(leadContacts, showing.leadContactId)!;
  const inquiry = byId(contact.inquiries, showing.inquiryId);
  const building = byId(buildings, inquiry?.buildingId);
  return {
    ...showing,
    showingId: showing.id,
    showingDate: showing.showingStartTime,
    showingStatus: statusOf(showing),
    showingLocation: building?.address,
    leadContactName: `${contact.firstName} ${contact.lastName}`,
    leadContactAssignedTeamMembers: contact.leadContactAssignedTeamMembers,
    interestedBuilding: building?.name,
    interestedBuildingId: building?.id,
    interestedUnit: byId(units, inquiry?.unitId)?.name ?? null,
    interestedUnitId: inquiry?.unitId ?? null,
    linkedInquiry: inquiry?.activities[0]?.activityContent,
  };
}

/** What the details repeat of the row. */
const told = `showingId leadContactId inquiryId showingResult showingState showingDate showingStartTime showingEndTime
   showingType showingUrl showingOtherAddress interestedUnit showingAssignedTeamMembers
   leadContactAssignedTeamMembers tags internalNotes quorvaneUuid`;

/** What an inquiry's history tells of a change. */
const historyValues = (showing: Showing): Record<string, string | null | undefined> => ({
  ShowingResult: showing.showingResult,
  ShowingState: showing.showingState,
  ShowingType: showing.showingType,
  ShowingStartTime: showing.showingStartTime.slice(11, 16),
  ShowingEndTime: showing.showingEndTime.slice(11, 16),
});

const timeOf = (time: string) => ({ hour: Number(time.slice(11, 13)), minute: Number(time.slice(14, 16)) });
const usesPlatform = (user: Claims) => account(user.UserId).isQuorvaneAccount;

function figures(rows: Row[]) {
  const count = (status: string) => rows.filter(({ showingStatus }) => showingStatus === status).length;
  const found = [...new Set(rows.map(({ showingResult }) => showingResult))];
  return {
    totalCountOfShowings: rows.length,
    totalCountOfUpcoming: count('Upcoming'),
    totalCountOfPast: count('Past'),
    totalCountOfCancelled: count('Cancelled'),
    showingResultStatistics: found.map((showingResult) => {
      const totalCount = rows.filter((row) => row.showingResult === showingResult).length;
      return { showingResult, totalCount, percentage: totalCount / rows.length };
    }),
  };
}

/** The conversation tells the lead contact, or only the team. */
function notify(showing: Showing, body: Row, userId: number, activityType: string, content: string) {
  const inquiry = byId(byId(leadContacts, showing.leadContactId)!.inquiries, showing.inquiryId);
  if (!inquiry) return;
  const creatorName = userById(userId)?.name;
  tell(inquiry, activityType, {
    activityContent: content,
    creatorName,
    isVisibleToLeadContact: !!body.isNotifyLeadContact,
    showingData: { isHistoricalDataImport: false, quorvaneId: '' },
  });
  if (body.messageContents && body.isNotifyLeadContact)
    tell(inquiry, 'ShowingMessage', { activityContent: body.messageContents, creatorName });
}

/** The pages of the listing platform: one books tours, the others confirm or cancel them. */
function addPlatform(api: Hono) {
  api.get('/Listing/QuorvanePlatform/Buildings/GetQuorvaneBuildingsDropdownList', (c) =>
    c.json({
      list: buildings.map(({ id, name }) => ({
        quorvaneId: 400 + id,
        buildingName: name,
        isLinked: id !== 4,
        status: id === 3 ? 'disabled' : 'enabled',
      })),
    }),
  );
  const page = (c: Context, title: string, content = '') =>
    c.html(
      `<meta name="viewport" content="width=device-width"><body style="font-family:sans-serif;padding:20px">
       <h2>${title}</h2>${content}</body>`,
    );
  api.get('/Elsewhere/Tours', (c) => {
    const building = byId(buildings, Number(c.req.query('buildingId')) - 400);
    return page(c, `Book a tour of ${building?.name ?? 'our buildings'}`, '<p>Choose a day and a time.</p>');
  });
  api.get('/Elsewhere/Tours/tour', (c) => {
    const showing = allShowings().find(({ quorvaneUuid }) => quorvaneUuid === c.req.query('bookingId'));
    if (!showing) return page(c, 'This tour does not exist.');
    const isCancelled = c.req.query('status') === 'cancel';
    if (isCancelled) showing.showingResult = 'CancelledByAgent';
    else showing.showingState = 'Confirmed';
    return page(c, isCancelled ? 'Your tour is cancelled.' : 'Your tour is confirmed.');
  });
  api.get('/Elsewhere/Listing/tours/*', (c) => page(c, 'Tours'));
}

export function addShowings(api: Hono) {
  addList(api, 'showings', {
    rows: (_, { isShowCancelledItem }) => {
      const rows = allShowings().map(toRow);
      const shown = isShowCancelledItem
        ? rows
        : rows.filter(({ showingStatus }) => showingStatus !== 'Cancelled');
      return shown.toSorted((a, b) => (a.showingDate < b.showingDate ? 1 : -1));
    },
    columns: {
      leadContactName: text,
      showingStatus: { ...pickOne, isDefaultFilter: true },
      showingResult: pickOne,
      showingState: pickOne,
      interestedBuilding: chip,
      interestedUnit: choice,
      showingDate: day,
      tags: names,
    },
    permissions: (user) => ({
      canCreateShowing: true,
      canEditShowing: true,
      canViewLeadContactDetail: true,
      canViewTagList: true,
      isQuorvaneToursClient: usesPlatform(user),
    }),
    data: figures,
  });
  addRecord(api, 'showings', {
    rows: allShowings,
    details: (showing) => ({
      ...only(toRow(showing), told),
      showingResultOptions: results,
      showingStartTimeValue: timeOf(showing.showingStartTime),
      showingEndTimeValue: timeOf(showing.showingEndTime),
    }),
    change(showing, body, { UserId }) {
      const before = historyValues(showing);
      changeShowing(showing, body);
      const after = historyValues(showing);
      const inquiry = byId(byId(leadContacts, showing.leadContactId)!.inquiries, showing.inquiryId);
      const Properties = Object.entries(after)
        .map(([PropertyName, NewValue]) => ({ PropertyName, OldValue: before[PropertyName], NewValue }))
        .filter(({ OldValue, NewValue }) => OldValue !== NewValue);
      if (inquiry && Properties.length) log(inquiry, 'ShowingUpdated', { Properties });
      const isCancelled = showing.showingResult === 'CancelledByAgent';
      const text = isCancelled ? 'The showing is cancelled.' : 'The showing has changed.';
      notify(showing, body, UserId, isCancelled ? 'ShowingCancelled' : 'ShowingMessage', text);
    },
  });

  api.post('/showings', async (c) => {
    needManager(c);
    const body: Row = await c.req.json();
    const contact = byId(leadContacts, body.leadContactId) ?? refuse(400, 'Choose a lead contact.');
    const user = userById(whoAsks(c).UserId)!;
    takeEmail(contact.id, body);
    const inquiry =
      byId(contact.inquiries, body.inquiryId) ??
      addInquiry(contact, { buildingId: body.buildingId, unitId: body.unitId }, user.name);
    const showing = addShowing(contact, inquiry, {});
    changeShowing(showing, { ...body, inquiryId: inquiry.id });
    const day = showing.showingStartTime.slice(0, 10);
    log(inquiry, 'NewShowingCreated', {
      ShowingStartTime: body.showingStartTime,
      ShowingEndTime: body.showingEndTime,
    });
    // Nobody is told of what is over.
    const isPast = day < dayAgo(0);
    notify(showing, isPast ? {} : body, user.userId, 'ShowingCreated', `A visit is booked for ${day}.`);
    return c.json({ id: showing.id });
  });
  addPlatform(api);
}
