import type { InternalAxiosRequestConfig } from 'axios';
import axios, { AxiosError } from 'axios';
import { strings } from '#/core/texts/strings';
import { endpoints } from './apiEndpoints';
import {
  currentSession,
  getRawAccessToken,
  startSession,
  storeLogin,
  storeRefreshedTokens,
} from './credentials';
import type { RequestError } from './errors';
import { errorMessage } from './errors';
import { http } from './http';
import { NetworkRequest } from './NetworkRequest';
import { NetworkService } from './NetworkService';
import { requestGateway } from './requestGateway';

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

jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
afterEach(() => jest.runAllTimersAsync());

let sent: InternalAxiosRequestConfig[];
let answer: { status?: number; data?: unknown; code?: string };
const onUnauthorized = jest.fn();

http.client.defaults.adapter = async (request) => {
  sent.push(request);
  const { status, data, code } = answer;
  const response = status ? { status, data, statusText: '', headers: {}, config: request } : undefined;
  if (response && status! < 400) return response;
  throw new AxiosError(
    status ? `Request failed with status code ${status}` : 'Network Error',
    code,
    request,
    null,
    response,
  );
};

const login = (accessToken: string) =>
  storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
const get = (endpoint: string, isAbsolute = false) =>
  new NetworkRequest(endpoint, isAbsolute).prepare().execute();
const authorization = () => sent.map((request) => request.headers.get('Authorization') ?? null);

beforeEach(async () => {
  sent = [];
  answer = { status: 200, data: 'reply' };
  http.configure({ onUnauthorized });
  onUnauthorized.mockClear();
  await login('token');
});

test('a burst starts 13 requests at once and the others a second later', async () => {
  const all = Promise.all(Array.from({ length: 20 }, () => get('/Menus')));
  await jest.advanceTimersByTimeAsync(999);
  expect(sent).toHaveLength(13);
  await jest.advanceTimersByTimeAsync(1);
  expect(sent).toHaveLength(20);
  await expect(all).resolves.toHaveLength(20);
});

test('the token goes to the own server only', async () => {
  await get('/Menus');
  await get('https://own.test/api/Menus', true);
  await get('https://own.test.elsewhere.test/api/Menus', true);
  await get('http://own.test/api/Menus', true);
  expect(authorization()).toEqual(['Bearer token', 'Bearer token', null, null]);
});

test('a request carries its own token, else the login of the time it is sent', async () => {
  const waiting = new NetworkRequest('/Menus').prepare();
  await login('newer');
  await waiting.execute();
  await new NetworkRequest('/Menus').prepare({ accessToken: 'bearer provider' }).execute();
  await new NetworkRequest('/Menus').prepare().updateToken('given').execute();
  await new NetworkRequest('/Menus').prepare().updateToken(null).execute();
  expect(authorization()).toEqual(['Bearer newer', 'bearer provider', 'Bearer given', null]);
});

describe('a 401', () => {
  beforeEach(() => {
    answer = { status: 401, data: { errorMessage: 'No access' } };
  });

  test('ends the login it refuses, once', async () => {
    const replies = await Promise.allSettled([get('/Menus'), get('/Users/Current')]);
    expect(replies.map((reply) => reply.status === 'rejected' && errorMessage(reply.reason))).toEqual([
      'No access',
      'No access',
    ]);
    expect(await getRawAccessToken()).toBeNull();
    expect(onUnauthorized).toHaveBeenCalledTimes(1);
  });

  test('waits while the login is being renewed, and the request leaves again with the new token', async () => {
    http.renewal = new Promise((done) => setTimeout(done, 1000)).then(async () => {
      answer = { status: 200, data: 'reply' };
      await storeRefreshedTokens(currentSession(), 'renewed', '');
    });
    const reply = get('/Menus');
    await jest.advanceTimersByTimeAsync(2000);
    expect(await reply).toBe('reply');
    expect(authorization()).toEqual(['Bearer token', 'Bearer renewed']);
    expect(onUnauthorized).not.toHaveBeenCalled();
  });

  test.each([
    [
      'to an earlier login',
      () => new NetworkRequest('/Menus').prepare({ accessToken: 'Bearer earlier' }).execute(),
    ],
    ['from another server', () => get('https://elsewhere.test/', true)],
  ])('%s leaves the login alone', async (_, request) => {
    await expect(request()).rejects.toThrow();
    expect(await getRawAccessToken()).toBe('token');
    expect(onUnauthorized).not.toHaveBeenCalled();
  });
});

/** After so long it is no failed connection. */
const androidTimeout = {
  get code() {
    jest.setSystemTime(Date.now() + 90_000);
    return 'ERR_NETWORK';
  },
};
test.each([
  [{ status: 400, data: { errorMessage: 'Too late', errorKey: 'Late' } }, 'Too late', 400],
  [{ status: 401, data: '' }, 'Access denied', 401],
  [{ status: 502, data: '<html>' }, 'Unexpected Error (502)', 502],
  [{ code: 'ECONNABORTED' }, 'Request timed out, URL: https://own.test/api/Menus', undefined],
  [androidTimeout, 'Request timed out, URL: https://own.test/api/Menus', undefined],
  [{ code: 'ERR_CANCELED' }, 'User disconnected', undefined],
  [{ code: 'ERR_NETWORK' }, 'Unable to reach server', undefined],
])('the failure %j tells "%s"', async (failure, text, status) => {
  answer = failure;
  const error: RequestError = await get('/Menus').catch((reason) => reason);
  expect(errorMessage(error)).toBe(text);
  expect(error.response?.status).toBe(status);
  expect(JSON.stringify(error)).not.toContain('token');
});

test('a logout ends the requests made before it, not those of the next login', async () => {
  const before = get('/Menus');
  http.cancelRequests();
  await expect(before).rejects.toThrow('User disconnected');
  await expect(get('/Menus')).resolves.toBe('reply');
});

test('an upload waits while the login is being renewed, as it is after a picture has been taken', async () => {
  http.renewal = new Promise((done) => setTimeout(done, 1000)).then(async () => {
    await storeRefreshedTokens(currentSession(), 'renewed', '');
  });
  const post = jest.spyOn(axios, 'post').mockResolvedValue({ data: { id: 1 } });
  const content = { uri: 'file:///a.png', name: 'a.png' } as never;
  const reply = NetworkService.upload({ uploadEndpoint: '/Files', content });
  await jest.advanceTimersByTimeAsync(2000);
  await reply;
  expect(post.mock.lastCall![2]!.headers).toMatchObject({ Authorization: 'Bearer renewed' });
});

test('a logout ends uploads too', async () => {
  const post = jest.spyOn(axios, 'post').mockResolvedValue({ data: { id: 1 } });
  await NetworkService.upload({
    uploadEndpoint: '/Files',
    content: { uri: 'file:///a.png', name: 'a.png' } as never,
  });
  const { signal } = post.mock.calls[0]![2]!;
  expect(signal!.aborted).toBe(false);
  http.cancelRequests();
  expect(signal!.aborted).toBe(true);
});

test('who waits for an answer goes before what is loaded ahead', async () => {
  const ahead = Array.from({ length: 30 }, () =>
    requestGateway.request({ url: '/Ahead', inBackground: true }),
  );
  await jest.advanceTimersByTimeAsync(500);
  const awaited = Promise.all(Array.from({ length: 5 }, () => get('/Issues/410')));
  await jest.advanceTimersByTimeAsync(0);
  await expect(awaited).resolves.toHaveLength(5);
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(Promise.all(ahead)).resolves.toHaveLength(30);
});

test('lists speak the language of the app too', async () => {
  strings.setLanguage('fr');
  await requestGateway.request({ url: '/Issues/Current/AdvancedFilters' });
  strings.setLanguage('en');
  expect(sent[0].headers.get('Accept-Language')).toBe('fr');
});

test('endpoints encode their parameters', () => {
  expect(endpoints.leases.fetchLeaseReceipt('1/../2', 3)).toBe(
    '/Leases/1%2F..%2F2/LedgerEntries/3/OnlinePayment/RetrieveReceipt',
  );
  expect(endpoints.activeAccount.checkPhoneNumber('+1 514', 'a&b')).toBe(
    '/activation/checkphonenumber?PhoneNumber=%2B1%20514&verificationToken=a%26b',
  );
  expect(endpoints.documents.fetchUnitsByBuilding(7)).toBe(
    '/Leases/CreateOptions/Buildings/7/Units?buildingId=7&includeOccupiedUnits=true',
  );
});
