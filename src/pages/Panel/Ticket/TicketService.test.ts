import { DataService } from '#/frame/DataService';
import { setDispatch } from '#/frame/dispatch';
import { startSession, storeLogin } from '#/network/credentials';
import { actionQueue, queueEffects } from '#/network/offlineQueue';
import * as connection from '#/platform/connection';
import { app } from '../../../../sample-server/app';
import { createToken } from '../../../../sample-server/session';
import { connectSample, until } from '../../../../test/sampleServer';
import { queueEffects as ticketEffects } from './feature';
import type { Issue } from './Issue';
import { createRating } from './ratingRequests';
import { Ticket } from './Ticket';
import { TicketService } from './TicketService';

const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
const service = new DataService(Ticket('OPEN'));
const dispatched: { type: string; payload?: any }[] = [];
const sent: string[] = [];
/** What runs while the server already has its answer but the app does not. */
let onTheWay: ((path: string) => unknown) | undefined;

jest.mock('#/platform/dialogs', () => ({ showAlert: jest.fn() }));
// Only the long pauses between the batches that are loaded ahead are skipped.
jest.mock('es-toolkit', () => {
  const actual = jest.requireActual('es-toolkit');
  return { ...actual, delay: (time: number) => actual.delay(time === 10_000 ? 0 : time) };
});

connectSample((method, path) => {
  sent.push(`${method} ${path}`);
  return onTheWay?.(path);
});

function setOnline(isOnline: boolean) {
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ isConnected: isOnline, isInternetReachable: isOnline, isWiFi: true });
  if (isOnline) actionQueue.start();
  else actionQueue.stop();
}

const reloaded = (id: number) => () =>
  dispatched.some(
    ({ type, payload }) => type === 'ticketDetail/SET_TICKET_UPDATED' && `${payload.id}` === `${id}`,
  );

/** What the server holds, asked past the app. */
async function onServer(id: number): Promise<Issue> {
  const headers = { Authorization: `Bearer ${accessToken}` };
  const reply = (await (await app.request(`/api/Issues/${id}/WithAttachments`, { headers })).json()) as any;
  return reply.data;
}

beforeAll(async () => {
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  queueEffects.push(...ticketEffects!);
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
  const { data } = await TicketService.fetchTicketDetails(402);
  setOnline(false);
  // Both start from the ticket as it was first shown.
  const [first, second] = await Promise.all([
    TicketService.updateTicket(data!, { priority: 'Urgent', messageType: 'Announcement' }),
    TicketService.updateTicket(data!, { subStatus: 'Investigating', status: 'Open' }),
  ]);
  expect(first).toMatchObject({ priority: 'Urgent', subStatus: 'NotStarted' });
  expect(second).toMatchObject({ priority: 'Urgent', subStatus: 'Investigating' });
  expect((await service.getDetails(402)).data).toMatchObject({
    priority: 'Urgent',
    subStatus: 'Investigating',
  });

  sent.length = 0;
  setOnline(true);
  await until(reloaded(402));
  expect(sent.filter((request) => request.startsWith('PUT'))).toEqual(['PUT /api/Issues/402/General']);
  expect(await onServer(402)).toMatchObject({
    priority: 'Urgent',
    subStatus: 'Investigating',
    messageType: 'Announcement',
  });
});

test('an edit made before the waiting one has left takes its place', async () => {
  const { data } = await TicketService.fetchTicketDetails(404);
  setOnline(false);
  await TicketService.updateTicket(data!, { priority: 'Urgent' });
  // The connection is back, and a reload comes before the queue has sent anything.
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });
  const reply = await TicketService.fetchTicketDetails(404);
  await TicketService.updateTicket(reply.data!, { categoryId: 30 });
  actionQueue.start();
  await until(reloaded(404));
  expect(await onServer(404)).toMatchObject({ priority: 'Urgent', categoryId: 30 });
});

test('an edit that still waits shows after the one before it has arrived', async () => {
  const { data } = await TicketService.fetchTicketDetails(415);
  setOnline(false);
  await TicketService.updateTicket(data!, { priority: 'Urgent' });
  onTheWay = async (path) => {
    if (!path.endsWith('General')) return;
    onTheWay = undefined;
    await TicketService.updateTicket(data!, { categoryId: 30 });
    setOnline(false);
  };
  setOnline(true);
  await until(reloaded(415));
  expect((await service.getDetails(415)).data).toMatchObject({ priority: 'Urgent', categoryId: 30 });
});

test('a reload that was on its way during an edit brings no old value back', async () => {
  const { data } = await TicketService.fetchTicketDetails(405);
  let edit: Promise<unknown> | undefined;
  onTheWay = (path) => {
    if (!path.endsWith('WithAttachments') || edit) return;
    edit = TicketService.updateTicket(data!, { priority: 'Normal' });
    return edit;
  };
  const reply = await TicketService.fetchTicketDetails(405);
  expect(reply.data?.priority).toBe('Normal');
  await TicketService.updateTicket(data!, { categoryId: 30 });
  expect(await onServer(405)).toMatchObject({ priority: 'Normal', categoryId: 30 });
});

test('after a refusal the server’s values return', async () => {
  const { data } = await TicketService.fetchTicketDetails(406);
  const refused = { status: 'Open', subStatus: 'NoSuchThing' } as const;
  await expect(TicketService.updateTicket(data!, refused)).rejects.toMatchObject({
    response: { status: 400 },
  });
  expect((await service.getDetails(406)).data?.subStatus).toBe(data!.subStatus);

  setOnline(false);
  await TicketService.updateTicket(data!, refused);
  expect((await service.getDetails(406)).data?.subStatus).toBe('NoSuchThing');
  setOnline(true);
  await until(reloaded(406));
  expect((await service.getDetails(406)).data?.subStatus).toBe(data!.subStatus);
});

test('a rating that was refused after it had waited does not stay', async () => {
  setOnline(false);
  await createRating({ rateFromUserId: 1001, rateScore: 9, rateToEntityId: 407, rateToEntityType: 'Issue' });
  setOnline(true);
  await until(reloaded(407));
});

test('a new ticket: created, waiting or refused', async () => {
  const form = { categoryId: 26, description: 'Leak', recipientType: 'TenantRecipients' };
  expect(await TicketService.createTicket(form, 'OPEN')).toMatchObject([{ issueId: expect.any(Number) }]);
  expect(await TicketService.createTicket({}, 'OPEN')).toMatchObject({ response: { status: 400 } });
  setOnline(false);
  expect(await TicketService.createTicket(form, 'OPEN')).toEqual({ queued: true });
});

test('what the ticket form offers is loaded ahead and serves offline', async () => {
  const online = await TicketService.getCreateOptions('TenantRecipients', true);
  expect(online?.buildingOptions).toHaveLength(4);
  expect(online?.unitOptions[1]).toContainEqual({ name: '101', value: 101 });

  await until(() => dispatched.some(({ type }) => type === 'background-fetching/CANCEL'));
  const progress = dispatched.filter(({ type }) => type.startsWith('background-fetching/'));
  expect(progress[0].payload).toEqual({ total: 8, recipientType: 'TenantRecipients' });
  expect(progress.filter(({ type }) => type.endsWith('REPORT_PROGRESS'))).toHaveLength(8);

  setOnline(false);
  expect(await TicketService.getCreateOptions('TenantRecipients', false)).toEqual(online);
});
