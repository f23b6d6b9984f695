import { AxiosError } from 'axios';
import { Alert } from 'react-native';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { startSession, storeLogin } from '#/network/credentials';
import { QUEUED } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import { recordBodies } from '#/network/writes';
import { CallLog } from '#/pages/Panel/Leads/CallLog';
import { CallService } from '#/pages/Panel/Leads/CallService';
import { recordBodies as ofLeads } from '#/pages/Panel/Leads/feature';
import { LeadContact } from '#/pages/Panel/Leads/LeadContact';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import { createToken } from '../../../../sample-server/session';
import { askServer, connectSample, setOnline, until } from '../../../../test/sampleServer';
import * as feature from './feature';
import type { InquiryJson } from './Inquiry';
import { getInquirySubStatus, Inquiry, tellingName } from './Inquiry';
import { InquiryService, updatedInquiry } from './InquiryService';
import type { ShowingJson } from './Showing';
import { Showing } from './Showing';
import { ShowingService } from './ShowingService';
import { showingBody, toValues } from './Showings/showingForm';

const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
const sent: string[] = [];
/** What goes wrong on the way of a request. */
let fail: ((method: string) => void) | undefined;
let hasZones = false;
connectSample(
  (method, path) => {
    sent.push(`${method} ${path}`);
    fail?.(method);
  },
  (key, value) =>
    hasZones && /^showing(Start|End)Time$/.test(key) ? new Date(value as string).toISOString() : value,
);

const showings = new DataService(Showing);
const visit = async (): Promise<ShowingJson> =>
  (await showings.syncDetails((await showings.sync()).list[0].showingId)).data;
const writes = () => sent.filter((request) => !request.startsWith('GET') && !request.startsWith('POST'));

beforeAll(async () => {
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  Object.assign(recordBodies, feature.recordBodies, ofLeads);
  await actionQueue.init((() => {}) as never);
});
beforeEach(() => {
  setOnline(true);
  fail = undefined;
  sent.length = 0;
});

test('a visit that a colleague has moved stays moved when it is confirmed', async () => {
  const showing = await visit();
  const path = `/showings/${showing.showingId}`;
  await askServer(path, showingBody({ ...toValues(showing), start: 1080, end: 1140 }));
  const shown = toValues(showing);
  await ShowingService.updateShowing(showing, shown, { ...shown, showingState: 'Confirmed' });
  expect(toValues(await askServer(path))).toMatchObject({
    showingState: 'Confirmed',
    start: 1080,
    end: 1140,
  });
});

test.each([
  ['leaves it', 0],
  ['replaces it', 1],
])('a visit whose day a colleague has changed ends later: its user reads so and %s', async (_, choice) => {
  const ask = jest.spyOn(Alert, 'alert').mockReset();
  ask.mockImplementation((_title, _message, buttons) => buttons?.[choice].onPress?.());
  const showing = await visit();
  const path = `/showings/${showing.showingId}`;
  const shown = { ...toValues(showing), start: 600, end: 660 };
  for (const day of ['2027-03-01', '2027-03-02']) {
    await askServer(path, showingBody({ ...shown, day }));
    if (day === '2027-03-01') await showings.syncDetails(showing.showingId);
  }
  const later = (end: number) => {
    const before = { ...shown, day: '2027-03-01' };
    return ShowingService.updateShowing(showing, before, { ...before, end }).catch(({ message }) => message);
  };
  expect(await later(675)).toEqual(choice ? expect.anything() : 'Not saved');
  expect(toValues(await askServer(path))).toMatchObject(
    choice ? { day: '2027-03-01', end: 675 } : { day: '2027-03-02', end: 660 },
  );
  // What the page itself has saved is nobody else's.
  if (choice) await later(690);
  expect(ask.mock.calls.map(([, message]) => message)).toEqual([
    expect.stringMatching(/March 1, 2027 11:15 AM\n\nNow: March 2, 2027 10:00 AM, March 2, 2027 11:00 AM$/),
  ]);
});

test('a call that a colleague has closed is not opened again unasked', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockReset();
  ask.mockImplementation((_title, _message, buttons) => buttons?.[0].onPress?.());
  const calls = new DataService(CallLog);
  const { id } = (await calls.sync()).list.find(({ status }) => status === 'Open')!;
  const { data: call } = await calls.syncDetails(id);
  const path = `/TextCallTrackingLogs/${id}`;
  await askServer(path, { ...call, status: 'Closed', subStatusId: 11 });
  await expect(CallService.update(id, call, { subStatusId: 3 })).rejects.toThrow('Not saved');
  expect(ask.mock.lastCall![1]).toMatch(/Now: Closed$/);
  expect(await askServer(path)).toMatchObject({ status: 'Closed', subStatusId: 11 });
});

test('a phone number that a colleague has corrected stays so when it becomes one of work', async () => {
  const { id } = (await new DataService(LeadContact).sync()).list[0];
  const path = `/LeadContacts/${id}/Information`;
  const [phone] = (await askServer(path)).leadContactPhoneNumbers;
  const { contactPhoneNumberId, ...values } = phone;
  const update = endpoints.leadContact.updatePhoneNumber(id, contactPhoneNumberId);
  await askServer(update, { ...values, phoneNumber: '+15145559999' });
  await LeadContactService.savePhone(id, { ...phone, phoneNumberType: 'Work' }, phone);
  expect((await askServer(path)).leadContactPhoneNumbers[0]).toMatchObject({
    phoneNumber: '+15145559999',
    phoneNumberType: 'Work',
  });
});

test.each([
  ['without a connection', false, false],
  ['without a connection, and the server tells times in its own zone', true, false],
  ['the first time without an answer', false, true],
])('a visit is moved twice, %s: nobody is told of somebody else', async (_, isZoned, isCutOff) => {
  const ask = jest.spyOn(Alert, 'alert').mockReset();
  hasZones = isZoned;
  const showing = await visit();
  sent.length = 0;
  fail = (method) => {
    const response = { status: 504 } as never;
    if (method === 'PUT') throw new AxiosError('', '', { method: 'put' } as never, null, response);
  };
  for (const start of [600, 660]) {
    setOnline(isCutOff && start === 600);
    const shown = toValues((await showings.getDetails(showing.showingId)).data);
    await ShowingService.updateShowing(showing, shown, { ...shown, start, end: 720 });
  }
  fail = undefined;
  setOnline(true);
  await until(() => writes().length === 2 || ask.mock.calls.length > 0);
  hasZones = false;
  expect(ask).not.toHaveBeenCalled();
  expect(toValues(await askServer(`/showings/${showing.showingId}`))).toMatchObject({ start: 660, end: 720 });
});

test('the day of a visit is that of its start on the phone, which the server may tell in its own time', () => {
  const showingStartTime = new Date(2026, 2, 4, 22).toISOString();
  const showingDate = '2026-03-05T00:00:00Z';
  expect(toValues({ showingStartTime, showingDate }).day).toBe('2026-03-04');
  expect(toValues({ showingDate }).day).toBe('2026-03-05');
});

test('without the newest record nothing is sent: the server refuses, or the write waits', async () => {
  const showing = await visit();
  const shown = toValues(showing);
  const save = () => ShowingService.updateShowing(showing, shown, { ...shown, internalNotes: 'Blue door' });
  const response = { status: 500, data: {} } as never;
  fail = () => {
    throw new AxiosError('Refused', '', undefined, null, response);
  };
  await expect(save()).rejects.toMatchObject({ response: { status: 500 } });
  fail = () => {
    throw new AxiosError('Network Error', 'ERR_NETWORK');
  };
  expect(await save()).toBe(QUEUED);
  expect(writes()).toEqual([]);

  fail = undefined;
  await actionQueue.resume();
  await until(() => writes().length === 1);
  expect(await askServer(`/showings/${showing.showingId}`)).toMatchObject({ internalNotes: 'Blue door' });
});

test('two edits made offline and those of a colleague all arrive', async () => {
  const service = new DataService(Inquiry);
  const { id } = (await service.sync()).list[0];
  const path = `/Inquiries/${id}`;
  await askServer(path, { tags: ['old', 'sold'], internalNotes: 'Calls back' });
  const inquiry: InquiryJson = (await service.syncDetails(id)).data;

  setOnline(false);
  await InquiryService.updateInquiry(id, inquiry, { tags: ['old', 'sold', 'first'] });
  const { data: shown } = await service.getDetails(id);
  await InquiryService.updateInquiry(id, shown, { tags: ['old', 'first', 'second'] });
  await askServer(path, { tags: ['old', 'sold', 'theirs'], internalNotes: 'Has called' });
  sent.length = 0;
  setOnline(true);
  await until(() => writes().length > 0);
  expect(await askServer(path)).toMatchObject({
    tags: ['old', 'theirs', 'first', 'second'],
    internalNotes: 'Has called',
  });
  expect(writes()).toEqual([`PUT /api${path}`]);
});

test('what a colleague has ended meanwhile is left so, and nobody is told otherwise', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons?.[0].onPress?.();
  });
  const service = new DataService(Inquiry);
  const { id } = (await service.sync()).list.find((row) => row.inquiryStatus === 'Open')!;
  const inquiry: InquiryJson = (await service.syncDetails(id)).data;
  const subStatuses = getInquirySubStatus(inquiry.inquirySubStatusOptions, 'Open')!;
  const other = subStatuses.find(({ name }) => name !== inquiry.inquirySubStatus)!;
  const showing = await visit();

  setOnline(false);
  await InquiryService.updateInquiry(id, inquiry, { inquirySubStatus: other.name });
  await ShowingService.cancelShowing(showing, { isNotifyLeadContact: true, isNotifyEmployee: true });
  await askServer(`/Inquiries/${id}`, { inquiryStatus: 'Closed' });
  await askServer(`/showings/${showing.showingId}`, { showingResult: 'Completed' });
  sent.length = 0;
  setOnline(true);
  while ((await actionQueue.getActions('')).length) await new Promise(setImmediate);
  expect(ask.mock.calls.map(([, message]) => message)).toEqual([
    expect.stringMatching(/Now: Closed$/),
    expect.stringMatching(/Léa Fortin.*Now: Completed$/s),
  ]);
  expect(writes()).toEqual([]);
});

test('of two sub-statuses that are called the same the chosen one is saved, and nothing without a value', () => {
  const subStatuses = ['Not interested', 'Lost interest'].map((inquirySubStatusEn, index) => ({
    inquirySubStatusId: index + 1,
    inquirySubStatusType: '',
    inquirySubStatusEn,
    inquirySubStatusFr: 'Pas intéressé',
  }));
  const inquiry = {
    inquiryStatus: 'Closed',
    inquirySubStatusOptions: [{ inquiryStatusName: 'Closed', subStatuses }],
    listingSourceChannelId: null,
  } as InquiryJson;
  strings.setLanguage('fr');
  const options = getInquirySubStatus(inquiry.inquirySubStatusOptions, 'Closed')!;
  strings.setLanguage('en');
  const saved = options.map((option) =>
    updatedInquiry(inquiry, (newest) => ({ ...newest, inquirySubStatus: tellingName(options, option) })),
  );
  expect(saved).toEqual(
    ['1', '2'].map((inquirySubStatus) => ({ inquiryStatus: 'Closed', inquirySubStatus })),
  );
});
