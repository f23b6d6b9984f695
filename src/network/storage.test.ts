import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError } from 'axios';
import { AsyncStorageService } from './AsyncStorageService';
import { createRecord } from './createRecord';
import {
  checkAccess,
  currentSession,
  endLoginOf,
  forgetUser,
  getAccessToken,
  getUserId,
  getUserType,
  removeLogin,
  startSession,
  storeLogin,
  storeRefreshedTokens,
} from './credentials';
import { http } from './http';
import { keyValue } from './keyValue';
import { NetworkService, QUEUED } from './NetworkService';

let mockOnline: boolean;
const mockRefreshes = new Map<string, () => Promise<unknown>>();
const mockAddAction = jest.fn();
let mockHasWaiting = false;

jest.mock('#/core/config', () => ({
  config: { ...jest.requireActual('#/core/config').config, REACT_APP_SERVER_URL: 'https://own.test/api' },
}));
jest.mock('#/platform/secureStore', () => {
  const stored = new Map<string, string>();
  return {
    secureStore: {
      get: async (key: string) => stored.get(key) ?? null,
      set: async (key: string, value: string) => stored.set(key, value),
      remove: async (key: string) => stored.delete(key),
    },
  };
});
jest.mock('./connectivity', () => ({ ConnectivityManager: { isServerReachable: async () => mockOnline } }));
jest.mock('./offlineQueue', () => ({
  actionQueue: {
    follow: (_: unknown, __: unknown, send: () => unknown) => send(),
    resume: async () => {},
    hasWaiting: async () => mockHasWaiting,
    removeRefresh: (key: string) => mockRefreshes.delete(key),
    addRefresh: (key: string, refresh: () => Promise<unknown>) => mockRefreshes.set(key, refresh),
    addAction: (...write: unknown[]) => mockAddAction(...write),
  },
}));

const exp = Date.now() / 1000 + 60;
const token = (UserId: number) => `.${btoa(JSON.stringify({ UserId, AccountId: 1, exp }))}.`;
const login = (userId: number, userType = 1) =>
  storeLogin(startSession(), { accessToken: token(userId), refreshToken: 'refresh', userType });

jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
afterEach(() => jest.runAllTimersAsync());

let reply: unknown;
let fail: ((request: InternalAxiosRequestConfig) => void) | undefined;
http.client.defaults.adapter = async (config) => {
  fail?.(config);
  return { data: reply, status: 200, statusText: '', headers: {}, config };
};

beforeEach(async () => {
  mockOnline = true;
  fail = undefined;
  mockRefreshes.clear();
  mockAddAction.mockClear();
  await login(1);
});

describe('a stored login', () => {
  test('is whole, and gone as a whole', async () => {
    await login(7, 2);
    expect([await getAccessToken(), await getUserId(), await getUserType()]).toEqual([
      `Bearer ${token(7)}`,
      7,
      2,
    ]);
    expect(await checkAccess()).toBe(true);
    await removeLogin(currentSession());
    expect([await getAccessToken(), await getUserId(), await getUserType()]).toEqual([null, NaN, NaN]);
    expect(await checkAccess()).toBe(false);
  });

  test('is left alone by everything that an earlier session still does', async () => {
    const earlier = currentSession();
    await login(2);
    const late = { accessToken: token(1), refreshToken: '', userType: 1 };
    await Promise.all([
      storeLogin(earlier, late),
      storeRefreshedTokens(earlier, token(1), ''),
      removeLogin(earlier),
      forgetUser(earlier),
      endLoginOf(token(1)),
    ]);
    expect(await getUserId()).toBe(2);
    expect(await getAccessToken()).toBe(`Bearer ${token(2)}`);
  });
});

test('another user finds nothing of the last one, the same user finds all', async () => {
  const kept = ['USERNAME', 'APPLE_ID_7', 'TicketDetail', 'DEEP_LINK_INFO'];
  for (const key of [...kept, 'MENU']) await keyValue.set(key, key);

  await removeLogin(currentSession());
  await login(1);
  expect(await keyValue.get('MENU')).toBe('MENU');

  await login(2);
  const left = await Promise.all([...kept, 'MENU'].map(keyValue.get));
  expect(left).toEqual([...kept, null]);

  await forgetUser(currentSession());
  const stored = await Promise.all(
    (await keyValue.keys()).map(async (key) => (await keyValue.get(key)) && key),
  );
  expect(stored.filter(Boolean).sort()).toEqual(['APPLE_ID_7', 'USERNAME']);
});

test('clearing the ticket options keeps the rest', async () => {
  const gone = ['ticket-create-options-TenantRecipients-fr', 'Units: TenantRecipients (Building 12)'];
  for (const key of [...gone, 'TICKET_CREATION_UNIT_OPTIONS_1']) await keyValue.set(key, 'x');
  await AsyncStorageService.clearTicketCreateOptionsCache();
  const keys = await keyValue.keys();
  expect(keys).toContain('TICKET_CREATION_UNIT_OPTIONS_1');
  for (const key of gone) expect(keys).not.toContain(key);
});

describe('a kept resource', () => {
  const read = () =>
    NetworkService.getResource({
      save: true,
      endpoint: '/Menus',
      storageKey: 'MENU',
      toState: (menu) => menu,
    });

  test('answers offline, and is refreshed later when it is older than an hour', async () => {
    reply = 'first';
    await read();
    mockOnline = false;
    reply = 'second';
    expect(await read()).toBe('first');
    expect(mockRefreshes.size).toBe(0);

    jest.setSystemTime(Date.now() + 3_601_000);
    expect(await read()).toBe('first');
    await mockRefreshes.get('MENU')!();
    expect(await read()).toBe('second');
  });

  test('is not kept for the next user when the reply comes late', async () => {
    reply = login(2).then(() => 'of user 1');
    await read();
    expect(await keyValue.get('MENU')).toBeNull();
    mockOnline = false;
    expect(await read()).toBeNull();
  });
});

describe('a write without a connection', () => {
  const write = (options: object) =>
    NetworkService.sendResource({ endpoint: '/Issues', method: 'POST', bodyParams: { a: 1 }, ...options });
  beforeEach(() => {
    mockOnline = false;
  });

  test('waits in the queue, with or without a key', async () => {
    expect(await write({ queueIfOffline: true, actionQueueKey: 'KEY' })).toBe(QUEUED);
    expect(await write({ queueIfOffline: true })).toBe(QUEUED);
    const [[first], [second]] = mockAddAction.mock.calls;
    expect(first).toMatchObject({ key: 'KEY', method: 'POST', path: '/Issues', body: { a: 1 } });
    expect(second.key).toBeTruthy();
  });

  test('joins earlier ones of its record, also when the connection is back', async () => {
    mockOnline = true;
    mockHasWaiting = true;
    expect(await write({ queueIfOffline: true })).toBe(QUEUED);
    mockHasWaiting = false;
    expect(await write({ queueIfOffline: true })).not.toBe(QUEUED);
  });

  test.each([
    ['waits when nothing of it has left', 'ERR_NETWORK', false, true],
    ['waits when the network took nothing of it in time', 'ECONNABORTED', false, true],
    ['waits when a logout came before', 'ERR_CANCELED', false, true],
    ['may have arrived, and is not sent again if it would count twice', 'ERR_NETWORK', true, false],
  ])('a dead Wi-Fi that looks alive: the write %s', async (_, code, hasLeft, waits) => {
    mockOnline = true;
    fail = (request) => {
      if (hasLeft) request.onUploadProgress?.({ loaded: 1 } as never);
      throw new AxiosError('', code, request);
    };
    for (const method of ['POST', 'PUT']) {
      const end = write({ method, queueIfOffline: true });
      if (waits || method === 'PUT') await expect(end).resolves.toBe(QUEUED);
      else await expect(end).rejects.toMatchObject({ isEndUnknown: true });
    }
    expect(mockAddAction.mock.lastCall![2]).toEqual(hasLeft ? expect.any(Number) : undefined);
  });

  test('whose end is unknown, and which can not be kept, is for its user to look at', async () => {
    mockOnline = true;
    fail = (request) => {
      request.onUploadProgress?.({ loaded: 1 } as never);
      throw new AxiosError('', 'ERR_NETWORK', request);
    };
    mockAddAction.mockRejectedValueOnce(new Error('The disk is full'));
    const end = write({ method: 'PUT', queueIfOffline: true });
    await expect(end).rejects.toMatchObject({ isEndUnknown: true });
  });

  test('one that needs its reply overtakes no edits that wait', async () => {
    [mockOnline, mockHasWaiting] = [true, true];
    const edit = { before: {}, after: { notes: 'New' } };
    await expect(write({ edit, queueIfOffline: true, needsReply: true })).rejects.toThrow('Earlier changes');
    mockHasWaiting = false;
  });

  test.each([
    ['reads', { method: 'GET', queueIfOffline: true }],
    ['writes whose reply is needed', { needsReply: true }],
  ])('%s are refused', async (_, options) => {
    await expect(write(options)).rejects.toThrow('Internet connection required');
    expect(mockAddAction).not.toHaveBeenCalled();
  });
});

test('a new record comes with its id, or it was not made', async () => {
  const create = () => createRecord({ endpoint: '/Vendors', key: 'CREATE_VENDOR', bodyParams: {} });
  reply = { id: 7 };
  expect(await create()).toEqual({ id: 7 });
  for (const nothing of [null, '', {}]) {
    reply = nothing;
    await expect(create()).rejects.toThrow('Unexpected Error');
  }
  reply = { leaseId: 8 };
  const options = { endpoint: '/Leases', key: 'CREATE_LEASE', bodyParams: {}, idField: 'leaseId' };
  expect(await createRecord(options)).toEqual({ id: 8 });
  mockOnline = false;
  expect(await create()).toBe(QUEUED);
});
