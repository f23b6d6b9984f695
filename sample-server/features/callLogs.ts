import type { Hono } from 'hono';
import { buildings, byId, pick } from '../company';
import { daysAgo } from '../dates';
import type { Row } from '../lists';
import { addList, amount, chip, choice, day, names, only, pickOne, text } from '../lists';
import { addRecord } from '../records';
import type { Claims } from '../session';
import { needManager, refuse } from '../session';
import { leadContacts } from './leadContacts';
import { isFrench } from './users';

const subStatusOptions = [
  ['Open', 'New', 'Nouveau', 'To call back', 'À rappeler'],
  ['Closed', 'Answered', 'Répondu', 'Wrong number', 'Mauvais numéro'],
].map(([inquiryStatusName, ...texts], group) => ({
  inquiryStatusName,
  subStatuses: [0, 2].map((index) => ({
    id: group * 10 + index + 1,
    inquirySubStatusEn: texts[index]!,
    inquirySubStatusFr: texts[index + 1]!,
  })),
}));
const subStatusOf = ({ subStatusId }: Row, user: Claims) =>
  subStatusOptions.flatMap(({ subStatuses }) => subStatuses).find(({ id }) => id === subStatusId)?.[
    isFrench(user) ? 'inquirySubStatusFr' : 'inquirySubStatusEn'
  ];

const callStatuses = ['Completed', 'NoAnswer', 'Busy', 'Completed', 'Failed'];

const logs = Array.from({ length: 18 }, (_, index) => {
  const isText = index % 3 === 2;
  const isClosed = index % 4 === 3;
  // Every other caller is known.
  const contact = index % 2 ? undefined : pick(leadContacts, index);
  const callTextStatus = isText ? 'Received' : pick(callStatuses, index);
  const isRecorded = callTextStatus === 'Completed';
  return {
    id: 9001 + index,
    recordType: isText ? 'Text' : 'Call',
    caller: `+1438555${1000 + index * 37}`,
    callerCity: pick(['Montréal', 'Laval', null], index),
    callerName: contact ? `${contact.firstName} ${contact.lastName}` : null,
    leadContactId: contact?.id ?? null,
    messageText: isText ? 'Hello, is the two-bedroom still free in May?' : null,
    callDuration: isRecorded ? pick([75, 12, 185, 48], index) : 0,
    callTextStatus,
    recordUrl: isRecorded ? `/api/TextCallTrackingLogs/${9001 + index}/Recording` : null,
    forwardedPhone: isText ? null : '+15145552002',
    buildingName: pick(buildings, index).name,
    listingChannelName: pick(['Website', 'Kijiji', 'Facebook'], index),
    trackingNumber: `+1514555900${index % 3}`,
    receivedOn: daysAgo(index, index),
    status: isClosed ? 'Closed' : 'Open',
    subStatusId: isClosed ? 11 : 1,
    tags: index % 5 ? [] : ['Hot lead'],
    internalNote: '',
  };
});

function toRow(log: (typeof logs)[number], user: Claims) {
  const contact = byId(leadContacts, log.leadContactId);
  return {
    ...log,
    subStatus: subStatusOf(log, user),
    leadContactId: contact?.id ?? null,
    leadContactName: contact ? `${contact.firstName} ${contact.lastName}` : null,
  };
}

/** What the details repeat of the row. */
const told = `caller callerCity recordType messageText recordUrl callerName leadContactName buildingName callTextStatus
  receivedOn forwardedPhone callDuration listingChannelName trackingNumber status tags subStatusId internalNote`;

const count = (rows: Row[], key: string) =>
  [...new Set(rows.map((row) => row[key]))].map((value) => ({
    [key]: value,
    count: rows.filter((row) => row[key] === value).length,
  }));

function board(rows: Row[]) {
  const calls = rows.filter(({ recordType }) => recordType === 'Call');
  const seconds = calls.reduce((sum, { callDuration }) => sum + callDuration, 0);
  return {
    summaryCard: {
      countOfCall: calls.length,
      countOfText: rows.length - calls.length,
      averageCallDuration: calls.length ? Math.round(seconds / calls.length) : 0,
    },
    channelCard: count(rows, 'listingChannelName'),
    substatusCard: count(rows, 'subStatus'),
  };
}

/** Two notes in turn, as a sound file of 8-bit samples. */
function recording(seconds: number) {
  const RATE = 4000;
  const sound = Buffer.alloc(44 + seconds * RATE);
  sound.write('RIFF');
  sound.writeUInt32LE(36 + seconds * RATE, 4);
  sound.write('WAVEfmt ', 8);
  sound.writeUInt32LE(16, 16);
  sound.writeUInt16LE(1, 20);
  sound.writeUInt16LE(1, 22);
  sound.writeUInt32LE(RATE, 24);
  sound.writeUInt32LE(RATE, 28);
  sound.writeUInt16LE(1, 32);
  sound.writeUInt16LE(8, 34);
  sound.write('data', 36);
  sound.writeUInt32LE(seconds * RATE, 40);
  for (let index = 0; index < seconds * RATE; index++) {
    const pitch = Math.floor((2 * index) / RATE) % 2 ? 440 : 330;
    sound[44 + index] = 128 + 30 * Math.sin((2 * Math.PI * pitch * index) / RATE);
  }
  return sound.toString('base64');
}

export function addCallLogs(api: Hono) {
  addList(api, 'TextCallTrackingLogs', {
    rows: (user) => logs.map((log) => toRow(log, user)),
    columns: {
      caller: text,
      callerName: choice,
      status: { ...pickOne, isDefaultFilter: true },
      recordType: { ...pickOne, isDefaultFilter: true },
      buildingName: chip,
      leadContactName: choice,
      listingChannelName: choice,
      subStatus: choice,
      receivedOn: day,
      callDuration: amount,
      callTextStatus: pickOne,
      messageText: text,
      tags: names,
    },
    data: board,
  });
  addRecord(api, 'TextCallTrackingLogs', {
    rows: () => logs,
    details: (log, user) => ({ ...only(toRow(log, user), told), subStatusOptions }),
  });

  const find = (id: unknown) => byId(logs, id) ?? refuse(404, 'This call does not exist.');
  const path = '/TextCallTrackingLogs/:id{[0-9]+}';
  api.get(`${path}/Recording`, (c) => {
    const { id, callDuration } = find(c.req.param('id'));
    return c.json({ fileName: `call-${id}.wav`, fileContent: recording(callDuration) });
  });
  api.get(`${path}/action/GetPossibleMatchLeadContacts`, (c) => {
    const { callerCity } = find(c.req.param('id'));
    return c.json({
      list: leadContacts.slice(0, 6).map(({ id, firstName, lastName }, index) => ({
        leadContactId: id,
        name: `${firstName} ${lastName}`,
        matchType: index === 0 && callerCity ? 'City' : 'None',
      })),
    });
  });
  api.post(`${path}/action/LinkToLeadContact`, async (c) => {
    needManager(c);
    find(c.req.param('id')).leadContactId = (await c.req.json()).leadContactId;
    return c.json({});
  });
  api.post(`${path}/action/UnlinkFromLeadContact`, (c) => {
    needManager(c);
    find(c.req.param('id')).leadContactId = null;
    return c.json({});
  });
}
