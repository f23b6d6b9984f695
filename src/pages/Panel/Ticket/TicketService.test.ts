import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { setDispatch } from '#/frame/dispatch';
import { afterQueuedWrite } from '#/frame/keptDetails';
import { startSession, storeLogin } from '#/network/credentials';
import { keyValue } from '#/network/keyValue';
import { QUEUED } from '#/network/NetworkService';
import { actionQueue, queueEffects } from '#/network/offlineQueue';
import { recordBodies } from '#/network/writes';
import * as connection from '#/platform/connection';
import type { DialogButton } from '#/platform/dialogs';
import { createToken } from '../../../../sample-server/session';
import { askServer, connectSample, setOnline, until } from '../../../../test/sampleServer';
import { getCreateOptions } from './Create/createOptions';
import * as feature from './feature';
import type { TicketChange } from './generalUpdate';
import { generalUpdate } from './generalUpdate';
import type { Issue, IssueMessage } from './Issue';
import { Ticket } from './Ticket';
import { TicketService } from './TicketService';

const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
const service = new DataService(Ticket('OPEN'));
const dispatched: { type: string; payload?: any }[] = [];
const sent: string[] = [];
/** What runs while the server already has its answer but the app does not. */
let onTheWay: ((method: string, path: string) => unknown) | undefined;

jest.mock('#/platform/dialogs', () => ({
  showAlert: (_title: string, _message: string, [ok]: DialogButton[]) => ok.onPress!(),
}));
// Only the long pauses between the batches that are loaded ahead are skipped.
jest.mock('es-toolkit', () => {
  const actual = jest.requireActual('es-toolkit');
  return { ...actual, delay: (time: number) => actual.delay(time === 10_000 ? 0 : time) };
});

connectSample((method, path) => {
  sent.push(`${method} ${path}`);
  return onTheWay?.(method, path);
});

const fetchTicket = async (id: number): Promise<Issue> => (await service.syncDetails(id)).data;
const update = (ticket: Issue, change: TicketChange) => TicketService.updateTicket(ticket, change, 'OPEN');
const kept = async (id: number): Promise<Issue> => (await service.getDetails(id)).data;

/** Waits until the device's copy has become like this. */
async function expectKept(id: number, fields: Partial<Issue>) {
  for (let tries = 0; tries < 200; tries++) {
    const ticket = await kept(id);
    if (Object.entries(fields).every(([field, value]) => ticket[field as keyof Issue] === value)) return;
    await new Promise((go) => setTimeout(go, 10));
  }
  expect(await kept(id)).toMatchObject(fields);
}

/** All that is open loads again after every write that had waited. */
const listsReload = () => dispatched.some(({ type }) => type === 'global/RELOAD');

const onServer = (id: number): Promise<Issue> => askServer(`/Issues/${id}/WithAttachments`);

beforeAll(async () => {
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  queueEffects.push(afterQueuedWrite, ...feature.queueEffects!);
  Object.assign(recordBodies, feature.recordBodies);
  const dispatch = ((action: any) => dispatched.push(action)) as never;
  setDispatch(dispatch);
  await actionQueue.init(dispatch);
});

beforeEach(() => {
  setOnline(true);
  onTheWay = undefined;
  dispatched.length = 0;
  sent.length = 0;
});

test('two edits made offline both arrive, as one request', async () => {
  const ticket = await fetchTicket(402);
  setOnline(false);
  // Both start from the ticket as it was first shown.
  const answers = await Promise.all([
    update(ticket, { priority: 'Urgent', messageType: 'Announcement' }),
    update(ticket, { subStatus: 'Investigating', status: 'Open' }),
  ]);
  expect(answers).toEqual([QUEUED, QUEUED]);
  const both = { priority: 'Urgent', subStatus: 'Investigating', messageType: 'Announcement' } as const;
  expect(await kept(402)).toMatchObject(both);

  sent.length = 0;
  setOnline(true);
  await until(listsReload);
  expect(sent.filter((request) => request.startsWith('PUT'))).toEqual(['PUT /api/Issues/402/General']);
  expect(await onServer(402)).toMatchObject(both);
});

test('a reload before the waiting edit has left keeps it, and the next edit takes its place', async () => {
  const ticket = await fetchTicket(404);
  setOnline(false);
  await update(ticket, { priority: 'Urgent' });
  // The connection is back, and a reload comes before the queue has sent anything.
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });
  const reloaded = await fetchTicket(404);
  expect(reloaded.priority).toBe('Urgent');
  await update(reloaded, { categoryId: 30 });
  actionQueue.start();
  await until(listsReload);
  expect(await onServer(404)).toMatchObject({ priority: 'Urgent', categoryId: 30 });
});

test('an edit that still waits shows after the one before it has arrived', async () => {
  const ticket = await fetchTicket(415);
  setOnline(false);
  await update(ticket, { priority: 'Urgent' });
  onTheWay = async (method) => {
    if (method !== 'PUT') return;
    onTheWay = undefined;
    await update(ticket, { categoryId: 30 });
    setOnline(false);
  };
  setOnline(true);
  await until(listsReload);
  await until(() => sent.includes('GET /api/Issues/415/WithAttachments'));
  await expectKept(415, { priority: 'Urgent', categoryId: 30 });
});

test('a reload that was on its way during an edit brings no old value back', async () => {
  const ticket = await fetchTicket(405);
  let edit: Promise<unknown> | undefined;
  onTheWay = (method, path) => {
    if (method !== 'GET' || !path.includes('/405/') || edit) return;
    edit = update(ticket, { priority: 'Normal' });
    return edit;
  };
  expect((await fetchTicket(405)).priority).toBe('Normal');
  await update(ticket, { categoryId: 30 });
  expect(await onServer(405)).toMatchObject({ priority: 'Normal', categoryId: 30 });
});

test('a message that has arrived no longer waits, also when the ticket can not be read again', async () => {
  await fetchTicket(403);
  onTheWay = (method) => {
    if (method === 'GET') throw new Error('Out of order');
  };
  const message = { id: -1, isLocalGenerated: true, isSending: true, text: 'Done.' };
  await TicketService.sendMessage(403, message as IssueMessage);
  expect((await kept(403)).messagesActivities).toContainEqual({ ...message, isSending: false });

  setOnline(false);
  const later = { ...message, id: -2 };
  expect(await TicketService.sendMessage(403, later as IssueMessage)).toBe(QUEUED);
  expect((await kept(403)).messagesActivities).toContainEqual(later);
  setOnline(true);
  await until(() => dispatched.some(({ payload }) => payload?.isEmpty));
  expect((await kept(403)).messagesActivities).toContainEqual({ ...later, isSending: false });
});

test('a ticket that a colleague has resolved is not opened again unasked', async () => {
  const ticket = await fetchTicket(408);
  await askServer(
    '/Issues/408/General',
    generalUpdate(ticket, { status: 'Resolved', subStatus: 'Complete' }),
  );
  const progress = { status: 'Open', subStatus: 'WorkInProgress' } as const;
  await expect(update(ticket, progress)).rejects.toThrow(strings.editNote.notReplaced);
  expect(await onServer(408)).toMatchObject({ status: 'Resolved' });
});

test('a ticket that counts as read since it was opened is moved on without a question', async () => {
  const ticket = await fetchTicket(409);
  const read = { status: 'Open', subStatus: 'ReadByResponsiblePeople' } as const;
  await askServer('/Issues/409/General', generalUpdate(ticket, read));
  await update(ticket, { status: 'Open', subStatus: 'WorkInProgress' });
  expect(await onServer(409)).toMatchObject({ subStatus: 'WorkInProgress' });
});

test('after a refusal the server’s values return', async () => {
  const ticket = await fetchTicket(406);
  const refused = { status: 'Open', subStatus: 'NoSuchThing' } as const;
  await expect(update(ticket, refused)).rejects.toMatchObject({ response: { status: 400 } });
  expect((await kept(406)).subStatus).toBe(ticket.subStatus);

  setOnline(false);
  await update(ticket, refused);
  expect((await kept(406)).subStatus).toBe('NoSuchThing');
  setOnline(true);
  await expectKept(406, { subStatus: ticket.subStatus });
});

test('people: a change shows in the ticket, a refused one does not', async () => {
  const names = (people: { name: string }[] = []) => people.map(({ name }) => name);
  const { recipients = [] } = await fetchTicket(402);
  const offered = await TicketService.fetchPossibleRecipients(402, 'TenantRecipients');
  const added = offered.find(({ id }) => !recipients.some((one) => one.id === id))!;
  await TicketService.updateRecipients(402, recipients, [...recipients, added]);
  const all = [...names(recipients), added.name];
  expect(names((await kept(402)).recipients)).toEqual(all);
  expect(names((await fetchTicket(402)).recipients)).toEqual(all);

  const nobody = { id: 1, name: 'Nobody' };
  await expect(TicketService.updateRecipients(402, recipients, [...recipients, nobody])).rejects.toThrow();
  expect(names((await kept(402)).recipients)).toEqual(all);
});

test('a rating that was refused after it had waited does not stay', async () => {
  const { rateScore } = await fetchTicket(407);
  setOnline(false);
  await TicketService.createRating(407, 1001, 9);
  expect(await kept(407)).toMatchObject({ rateScore: 9 });
  setOnline(true);
  await until(listsReload);
  await expectKept(407, { rateScore });
});

test('a new ticket: created, waiting or refused', async () => {
  const form = { categoryId: 26, description: 'Leak', recipientType: 'TenantRecipients' };
  expect(await TicketService.createTicket(form, 'OPEN')).toMatchObject([{ issueId: expect.any(Number) }]);
  await expect(TicketService.createTicket({}, 'OPEN')).rejects.toMatchObject({ response: { status: 400 } });
  setOnline(false);
  expect(await TicketService.createTicket(form, 'OPEN')).toBe(QUEUED);
});

test('what the ticket form offers is loaded ahead and serves offline, also when one building fails', async () => {
  const online = await getCreateOptions('TenantRecipients', true);
  const count = online.buildingOptions.length;
  expect(online.unitOptions[1]).toContainEqual({ name: '101', value: 101 });

  const hasEnded = () => dispatched.some(({ type }) => type === 'background-fetching/CANCEL');
  await until(hasEnded);
  const progress = dispatched.filter(({ type }) => type.startsWith('background-fetching/'));
  expect(progress[0].payload).toEqual({ total: 2 * count, recipientType: 'TenantRecipients' });
  expect(progress.filter(({ type }) => type.endsWith('REPORT_PROGRESS'))).toHaveLength(2 * count);

  setOnline(false);
  expect(await getCreateOptions('TenantRecipients', false)).toEqual(online);

  setOnline(true);
  onTheWay = (_method, path) => {
    if (path.endsWith('/Buildings/1/Floors')) throw new Error('No floors today');
  };
  const { floorOptions } = await getCreateOptions('EmployeeRecipients', true);
  expect([1, 2].filter((building) => building in floorOptions)).toEqual([2]);

  // What is missing when the connection goes is still to come.
  setOnline(false);
  dispatched.length = 0;
  await new Promise((go) => setTimeout(go, 50));
  expect(hasEnded()).toBe(false);
});

test('offline, people and templates that were never loaded are not taken for none', async () => {
  const people = () => TicketService.fetchPossibleAssigneesForCreate(1, 'EmployeeRecipients');
  const online = await people();
  setOnline(false);
  expect(await people()).toEqual(online);
  const offline = { message: strings.errors.internetRequired };
  await expect(TicketService.fetchPossibleAssigneesForCreate(2, 'EmployeeRecipients')).rejects.toMatchObject(
    offline,
  );
  await expect(TicketService.fetchMessageTemplates()).rejects.toMatchObject(offline);
});

test('what earlier starts have loaded ahead is not loaded again', async () => {
  await getCreateOptions('TenantRecipients', true);
  const key = 'ticket-create-options-TenantRecipients-en';
  const bundle = JSON.parse((await keyValue.get(key))!);
  await keyValue.set(key, JSON.stringify({ ...bundle, unitOptions: { ...bundle.unitOptions, 99: [] } }));
  expect((await getCreateOptions('TenantRecipients', true)).unitOptions).toHaveProperty('99');
});

test('who is offered nothing for new tickets is told so, not to check the connection', async () => {
  connectSample(undefined, (key, value) => (key === 'data' ? undefined : value));
  await expect(getCreateOptions('TenantRecipients', true)).rejects.toMatchObject({
    response: { data: { errorMessage: strings.tickets.create.notOffered } },
  });
});
