import type { InternalAxiosRequestConfig } from 'axios';
import * as mockDatabase from '#/platform/database';
import type { DialogButton } from '#/platform/dialogs';
import type { QueuedAction } from './offlineQueue';

let mockToken: string | null;
const mockAlerts: string[] = [];
/** Which button of an alert the user takes; none while the phone lies face down. */
let mockChoice: number | undefined;
let mockButtons: DialogButton[];
jest.mock('#/core/config', () => ({
  config: { ...jest.requireActual('#/core/config').config, REACT_APP_SERVER_URL: 'https://own.test/api' },
}));
jest.mock('./credentials', () => ({
  getAccessToken: async () => mockToken,
  renewedAccess: async () => null,
  endLoginOf: async () => false,
}));
// Each start loads the keychain anew, too.
jest.mock('./installation', () => ({ checkInstallation: async () => {} }));
jest.mock('#/platform/dialogs', () => ({
  showAlert(title: string, message: string, buttons: DialogButton[]) {
    mockAlerts.push(`${title}: ${message}`);
    mockButtons = buttons;
    if (mockChoice !== undefined) (buttons[mockChoice] ?? buttons[0]).onPress!();
  },
}));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const tokenOf = (UserId: number) => `Bearer .${btoa(JSON.stringify({ UserId, AccountId: 1 }))}.`;

/** What the server does with a request: it answers with a status, or the request fails with a code. */
type Answer = { status: number; data?: object | string } | { code: string; hasLeft?: boolean };
let answer: (request: InternalAxiosRequestConfig) => Answer | Promise<Answer>;
let sent: { at: number; request: InternalAxiosRequestConfig }[];
let dispatched: { type: string; payload?: unknown }[];
let startedAt: number;
let actionQueue: typeof import('./offlineQueue').actionQueue;

async function adapter(request: InternalAxiosRequestConfig) {
  sent.push({ at: Date.now() - startedAt, request });
  const reply = await answer(request);
  if ('code' in reply) {
    if (reply.hasLeft) request.onUploadProgress?.({ loaded: 10 } as never);
    throw Object.assign(new Error('Network Error'), { code: reply.code, config: request });
  }
  const response = { data: {}, ...reply, statusText: '', headers: {}, config: request };
  if (reply.status < 400) return response;
  throw Object.assign(new Error(`Status ${reply.status}`), { config: request, response });
}

const settle = (time = 0) => jest.advanceTimersByTimeAsync(time);

/** Each start loads the code anew, as a phone does; only the database and the stored login are still there. */
async function startApp() {
  actionQueue?.stop();
  jest.resetModules();
  jest.doMock('#/platform/database', () => mockDatabase);
  require('./http').http.client.defaults.adapter = adapter;
  const queue = require('./offlineQueue') as typeof import('./offlineQueue');
  actionQueue = queue.actionQueue;
  queue.queueEffects.push({
    key: 'ADD_PAYMENT',
    setCount: 'payments/SET_COUNT',
    async onEnd(dispatch, _, isTaken) {
      await settled;
      dispatch({ type: 'payments/END', payload: isTaken });
    },
  });
  dispatched = [];
  await actionQueue.init(((action: never) => dispatched.push(action)) as never);
}

const write = (changes: Partial<QueuedAction> = {}): QueuedAction => ({
  key: 'ADD_PAYMENT_500_a1',
  method: 'POST',
  path: '/Leases/500/Payments',
  body: { amount: 12 },
  ...changes,
});
/** A moment that an effect may take, for example to load its code. */
const settled = new Promise((done) => setImmediate(done));
const ofPayments = () => dispatched.filter(({ type }) => type.startsWith('payments/'));
const add = (action: QueuedAction) => actionQueue.addAction(action, mockToken);
const count = (payload: number) => ({ type: 'payments/SET_COUNT', payload });
const isEmpty = () =>
  dispatched.findLast(({ type }) => type === 'global/SET_ACTION_QUEUE_EMPTY')?.payload as object;

beforeEach(async () => {
  await mockDatabase.run('delete from waiting_writes');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  startedAt = Date.now();
  sent = [];
  mockAlerts.length = mockChoice = 0;
  mockToken = tokenOf(1);
  answer = () => ({ status: 200, data: { ledgerEntryId: 7 } });
  await startApp();
});

test('a payment made offline survives a restart and arrives exactly once', async () => {
  await add(write());
  await startApp();
  expect(ofPayments()).toEqual([count(1)]);
  expect(isEmpty()).toEqual({ isEmpty: false });

  actionQueue.start();
  actionQueue.start();
  await settle();
  expect(sent).toHaveLength(1);
  expect(sent[0].request).toMatchObject({ method: 'post', data: '{"amount":12}' });
  expect(ofPayments().slice(1)).toEqual([{ type: 'payments/END', payload: true }, count(0)]);
  expect(isEmpty()).toEqual({ isEmpty: true });

  await startApp();
  actionQueue.start();
  await settle(72 * HOUR);
  expect(sent).toHaveLength(1);
});

test('a page in place of the answer is none: the payment goes on waiting', async () => {
  await add(write());
  answer = (request) => {
    request.onUploadProgress?.({ loaded: 10 } as never);
    return { status: 200, data: '<!DOCTYPE html><html>Sign in to this network</html>' };
  };
  actionQueue.start();
  await settle();
  answer = () => ({ status: 200, data: { ledgerEntryId: 7 } });
  await settle(HOUR);
  expect([sent.length, isEmpty(), mockAlerts]).toEqual([2, { isEmpty: true }, []]);
});

test('a later write takes the place of the waiting one with its key, the others keep their order', async () => {
  for (const [key, body] of [
    ['UPDATE_TICKET_1_GENERAL', 'old'],
    ['UPDATE_TICKET_2_GENERAL', 'other'],
    ['UPDATE_TICKET_1_GENERAL', 'new'],
  ])
    await add(write({ key, method: 'PUT', body: { body } }));
  expect((await actionQueue.getAction('UPDATE_TICKET_1_GENERAL'))?.body).toEqual({ body: 'new' });
  actionQueue.start();
  await settle();
  expect(sent.map(({ request }) => JSON.parse(request.data).body)).toEqual(['other', 'new']);
});

test('edits under one key arrive as one, behind the whole body that a former version has stored', async () => {
  const edit = (after: object) =>
    write({ key: 'K', method: 'PUT', body: undefined, edit: { before: {}, after } });
  await add(write({ key: 'K', method: 'PUT', body: { a: 0, b: 0, c: 0 } }));
  await add(edit({ a: 1, b: 1 }));
  await add(edit({ b: 2 }));
  actionQueue.start();
  await settle();
  expect(sent.map(({ request }) => JSON.parse(request.data))).toEqual([
    { a: 0, b: 0, c: 0 },
    { a: 1, b: 2 },
  ]);
});

test('writes of one record arrive in their order, also after a failure, and hold back no others', async () => {
  const message = (text: string) => write({ key: text, path: '/Issues/410/Messages', body: { text } });
  const status = write({
    key: 'STATUS',
    method: 'PUT',
    path: '/Issues/410/General',
    body: { text: 'status' },
  });
  const arrived: string[] = [];
  let isBusy = true;
  answer = ({ data, url }) => {
    if (isBusy && url!.includes('410')) return { status: 503 };
    arrived.push(JSON.parse(data).text);
    return { status: 200 };
  };
  actionQueue.start();
  await add(status);
  await settle(13 * MINUTE);
  await add(message('first'));
  await add(write({ key: 'OTHER', path: '/Issues/411/Messages', body: { text: 'other' } }));
  await settle();
  expect(arrived).toEqual(['other']);

  isBusy = false;
  // The next planned attempt is an hour away; a new write doesn't wait for it.
  await add(message('second'));
  await settle();
  expect(arrived).toEqual(['other', 'status', 'first', 'second']);
});

test('a refusal that nobody has read yet holds back its own record only; the next start tells it again and sends nothing', async () => {
  mockChoice = undefined;
  answer = ({ url }) => ({ status: url!.includes('500') ? 400 : 200, data: { errorMessage: 'Ended.' } });
  for (const path of ['/Leases/500/Payments', '/Leases/500', '/Leases/501'])
    await add(write({ key: path, path }));
  actionQueue.start();
  await settle(HOUR);
  expect(sent.map(({ request }) => request.url)).toEqual([
    expect.stringContaining('/Leases/500/Payments'),
    expect.stringContaining('/Leases/501'),
  ]);
  answer = () => ({ status: 200 });
  await startApp();
  actionQueue.start();
  await settle();
  expect(mockAlerts).toEqual([expect.stringContaining('Ended.'), expect.stringContaining('Ended.')]);
  expect(sent).toHaveLength(2);
});

test.each([
  ['had arrived: nobody is told', 'Cancelled', 0],
  ['had not: its user is told', 'Upcoming', 1],
])('a cancellation is refused, and an earlier attempt %s', async (_, status, alerts) => {
  answer = ({ method }) =>
    method === 'post' ? { status: 400 } : { status: 200, data: { data: { status } } };
  const details = {
    before: { status: 'Upcoming' },
    after: { status: 'Cancelled' },
    path: '/Reservations/7',
    keys: [],
  };
  await add(write({ path: '/Reservations/Cancel/7', body: undefined, details }));
  actionQueue.start();
  await settle();
  expect(mockAlerts).toHaveLength(alerts);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

test('nothing is sent again while the server still works on it, and its late answer counts', async () => {
  let finish = (_: Answer) => {};
  answer = () =>
    new Promise((resolve) => {
      finish = resolve;
    });
  await add(write());
  actionQueue.start();
  await settle(MINUTE);
  actionQueue.stop();
  actionQueue.start();
  await settle(5 * MINUTE);
  expect(sent).toHaveLength(1);
  finish({ status: 200 });
  await settle(72 * HOUR);
  expect(sent).toHaveLength(1);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

const never = new Promise<Answer>(() => {});
test.each<[string, Partial<QueuedAction>, Answer | typeof never, number]>([
  ['timed out', { method: 'POST' }, { code: 'ECONNABORTED', hasLeft: true }, 1],
  ['timed out before it had left', { method: 'POST' }, { code: 'ECONNABORTED' }, 2],
  ['was cut off after it had left', { method: 'POST' }, { code: 'ERR_NETWORK', hasLeft: true }, 1],
  ['was under way when the app ended', { method: 'POST' }, never, 1],
  ['was under way when the app ended', { method: 'PUT' }, never, 2],
  ['was under way when the app ended', { method: 'PUT', isOnce: true }, never, 1],
  ['timed out', { method: 'PUT', isOnce: true }, { code: 'ECONNABORTED', hasLeft: true }, 1],
  ['found no connection', { method: 'POST' }, { code: 'ERR_NETWORK' }, 2],
])('a write that %s (%j)', async (_, kind, first, attempts) => {
  answer = () => first;
  await add(write(kind));
  actionQueue.start();
  await settle();
  answer = () => ({ status: 200 });
  await startApp();
  actionQueue.start();
  await settle(2 * MINUTE);
  expect(sent).toHaveLength(attempts);
  // Not sent again means that the user is asked to look.
  expect(mockAlerts).toEqual(attempts === 1 ? [expect.stringMatching(/^Please check.*Payment/s)] : []);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

test.each([
  ['the record shows it', HOUR, 'Closed', 1, 0],
  ['the record does not show it minutes later', MINUTE, 'Open', 2, 0],
  // A colleague may have taken it back.
  ['the record does not show it an hour later', HOUR, 'Open', 1, 1],
])('a change whose answer was lost: %s', async (_, later, status, attempts, alerts) => {
  answer = ({ method }) =>
    method === 'put'
      ? { code: 'ERR_NETWORK', hasLeft: true }
      : { status: 200, data: { data: { status: 'Open' } } };
  const edit = { before: { status: 'Open' }, after: { status: 'Closed' } };
  const details = { ...edit, path: '/Issues/410', keys: [] };
  await add(write({ method: 'PUT', path: '/Issues/410', body: undefined, edit, details }));
  actionQueue.start();
  await settle();
  actionQueue.stop();
  answer = () => ({ status: 200, data: { data: { status } } });
  await settle(later);
  actionQueue.start();
  await settle();
  expect(sent.filter(({ request }) => request.method === 'put')).toHaveLength(attempts);
  expect(mockAlerts).toHaveLength(alerts);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

const day = '2027-01-02T12:00:00.000Z';
test.each([
  ['leaves it: all else goes out', 0, null, [{ dueDate: day }]],
  ['leaves all of it', 0, '2027-03-04T00:00:00', []],
  ['replaces it', 1, null, [{ status: 'Open', subStatus: 'WorkInProgress', dueDate: day }]],
])('a value that somebody has changed meanwhile: its user %s', async (_, choice, dueDate, bodies) => {
  mockChoice = choice;
  answer = () => ({ status: 200, data: { data: { subStatus: 'Delayed', dueDate } } });
  const before = { subStatus: 'NotStarted', dueDate: null };
  const after = { subStatus: 'WorkInProgress', dueDate: day };
  const edit = { before, after: { status: 'Open', ...after }, together: [['status', 'subStatus']] };
  const details = { before, after, path: '/Issues/410', keys: [] };
  const about = 'The heating is out';
  await add(write({ key: 'UPDATE_TICKET', method: 'PUT', body: undefined, edit, details, about }));
  actionQueue.start();
  await settle();
  expect(mockAlerts).toEqual([
    expect.stringMatching(
      /^Somebody has changed this.*Ticket update, .*The heating is out\nWork in progress(, January 2, 2027)?\n\nNow: Delayed/s,
    ),
  ]);
  const puts = sent.filter(({ request }) => request.method === 'put');
  expect(puts.map(({ request }) => JSON.parse(request.data))).toEqual(bodies);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

const change = (before: object, after: object) => {
  const details = { before, after, path: '/Issues/410', keys: [] };
  return write({ key: 'UPDATE_TICKET', method: 'PUT', body: undefined, edit: { before, after }, details });
};

test.each([
  ['fails', { code: 'ECONNABORTED' }, 0],
  ['shows what others have changed', { status: 200, data: { data: { status: 'Closed' } } }, 1],
])('an edit takes the place of one whose record is being read, which %s', async (_, reply, alerts) => {
  mockChoice = undefined;
  let finish = (_: Answer) => {};
  answer = () => new Promise((resolve) => (finish = resolve));
  actionQueue.start();
  await add(change({ status: 'Open' }, { status: 'Delayed' }));
  await settle();
  await add(change({ status: 'Open' }, { status: 'Resolved' }));
  for (let reads = 0; reads < 2; reads++) {
    finish(reply);
    await settle();
  }
  expect(mockAlerts).toHaveLength(alerts);
  expect(await mockDatabase.all('select id from waiting_writes')).toHaveLength(1);
});

test('a refused edit does not leave again with one that is made while its record is being read', async () => {
  answer = async ({ method }) => {
    if (method === 'put') return { status: 400 };
    if (sent.length === 3) await add(change({ name: 'a' }, { name: 'b' }));
    return { status: 200, data: { data: { status: 'Open', name: 'a' } } };
  };
  actionQueue.start();
  await add(change({ status: 'Open' }, { status: 'Delayed' }));
  await settle();
  const puts = sent.filter(({ request }) => request.method === 'put');
  expect(puts.map(({ request }) => JSON.parse(request.data))).toEqual([{ status: 'Delayed' }, { name: 'b' }]);
});

test('nobody else is asked about a change whose user has left while the record was being read', async () => {
  answer = () => {
    mockToken = tokenOf(2);
    return { status: 200, data: { data: { status: 'Closed' } } };
  };
  actionQueue.start();
  await add(change({ status: 'Open' }, { status: 'Delayed' }));
  await settle();
  expect(mockAlerts).toEqual([]);
  mockToken = tokenOf(1);
  answer = () => ({ status: 200, data: { data: { status: 'Closed' } } });
  await actionQueue.resume();
  await settle();
  expect(mockAlerts).toHaveLength(1);
});

test('a question about a change that may have arrived is asked once: later edits and a late answer follow it', async () => {
  mockChoice = undefined;
  let status = 'Open';
  answer = ({ method }) =>
    method === 'put' && status === 'Open'
      ? { code: 'ERR_NETWORK', hasLeft: true }
      : { status: 200, data: { data: { status, name: 'a' } } };
  actionQueue.start();
  await add(change({ status }, { status: 'Delayed' }));
  await settle();
  status = 'Closed';
  await settle(2 * MINUTE);
  await add(change({ name: 'a' }, { name: 'b' }));
  await settle(HOUR);
  mockButtons[1].onPress!();
  await settle();
  expect(mockAlerts).toEqual([expect.stringContaining('Now: Closed')]);
  const puts = sent.filter(({ request }) => request.method === 'put');
  expect(puts.slice(1).map(({ request }) => JSON.parse(request.data))).toEqual([
    { status: 'Delayed' },
    { name: 'b' },
  ]);
});

test('nobody is asked about an edit that was made while the refusal of the one before it was still unread', async () => {
  mockChoice = undefined;
  let status = 500;
  answer = ({ method }) =>
    method === 'put' ? { status } : { status: 200, data: { data: { status: 'Open' } } };
  actionQueue.start();
  await add(change({ status: 'Open' }, { status: 'Delayed' }));
  await settle();
  await add(change({ status: 'Delayed' }, { status: 'Resolved' }));
  status = 200;
  mockButtons[0].onPress!();
  await settle();
  expect(mockAlerts).toEqual([expect.stringMatching(/not accepted.*Delayed/s)]);
  expect(JSON.parse(sent.at(-1)!.request.data)).toEqual({ status: 'Resolved' });
});

test.each([
  ['a write that ends one login after the other is given up', true, [0, 0, 1, 1]],
  ['a write that left with an old token is not', false, [0, 0, 0, 0]],
])('%s', async (_, endsLogin, alerts) => {
  const login = mockToken;
  answer = () => {
    if (endsLogin) mockToken = null;
    return { status: 401 };
  };
  await add(write());
  actionQueue.start();
  for (const count of alerts) {
    mockToken = login;
    await actionQueue.resume();
    await settle();
    expect(mockAlerts).toHaveLength(count);
  }
});

test('a storage that fails delays a write and loses nothing', async () => {
  await add(write());
  jest.spyOn(console, 'warn').mockImplementation();
  jest
    .spyOn(mockDatabase, 'run')
    .mockRejectedValueOnce(new Error('full'))
    .mockRejectedValueOnce(new Error('full'));
  actionQueue.start();
  await settle();
  expect(sent).toHaveLength(0);
  await settle(5 * MINUTE);
  expect(sent).toHaveLength(1);
});

test.each([
  [400, true],
  [404, true],
  [403, true],
  [422, true],
  [500, true],
  [401, false],
  [429, false],
  [503, false],
])('status %i ends a write: %s', async (status, isRefused) => {
  answer = () => ({ status, data: { errorMessage: 'The lease has ended.' } });
  await add(write());
  actionQueue.start();
  await settle();
  expect(mockAlerts).toEqual(isRefused ? [expect.stringContaining('The lease has ended.')] : []);
  expect(isEmpty()).toEqual({ isEmpty: isRefused });
  const end = { type: 'payments/END', payload: false };
  expect(ofPayments()).toEqual([count(0), count(1), ...(isRefused ? [end, count(0)] : [])]);
});

test('a failed write is tried again after growing delays, then given up with a word', async () => {
  answer = () => ({ code: 'ERR_NETWORK' });
  await add(write());
  actionQueue.start();
  await settle(100 * HOUR);
  const delays = [2 * MINUTE, 10 * MINUTE, HOUR, 3 * HOUR, 24 * HOUR, 48 * HOUR];
  expect(sent.slice(1).map(({ at }, index) => at - sent[index].at)).toEqual(delays);
  expect(mockAlerts).toHaveLength(1);
  expect(isEmpty()).toEqual({ isEmpty: true });
});

test('a write waits while another user is signed in, and leaves under its own login', async () => {
  await add(write());
  actionQueue.start();
  mockToken = tokenOf(2);
  await actionQueue.resume();
  await settle(HOUR);
  expect(sent).toHaveLength(0);
  expect(isEmpty()).toEqual({ isEmpty: true });
  expect(ofPayments().at(-1)).toEqual(count(0));

  mockToken = `${tokenOf(1)}renewed`;
  await actionQueue.resume();
  await settle();
  expect(sent.map(({ request }) => request.headers.Authorization)).toEqual([mockToken]);
});
