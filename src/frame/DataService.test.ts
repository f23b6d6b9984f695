import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError } from 'axios';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { startSession, storeLogin } from '#/network/credentials';
import { http } from '#/network/http';
import type { ListModel } from '#/network/ListModel';
import { DataService } from './DataService';
import type { Loader } from './loader';

const mockPushed: [string, object][] = [];
jest.mock('./navigationRef', () => ({
  pushScreen: (...page: [string, object]) => mockPushed.push(page),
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

const Lease: ListModel = {
  baseUrl: 'Leases',
  filtersKey: 'lease-filters',
  permissionsKey: 'lease-permissions',
  detailsKey: 'lease-details',
  useMetadata: true,
  modelKey: 'leases.filter',
  listParams: { isShowExpiredItem: true },
  schema: {
    name: 'Lease',
    primaryKey: 'id',
    properties: { id: 'int', name: 'string?', status: 'string?' },
    defaultSortField: { sortField: 'name', sortOrder: 'ascend' },
  },
  getDetailsRoute: (data) => ({ route: 'LeasesDetails', params: { title: data.name } }),
};

const leases = Array.from({ length: 40 }, (_, id) => ({
  id,
  name: `Lease ${id}`,
  status: id % 2 ? 'Past' : 'Active',
  rent: 900,
}));
const metadata = [
  { propertyName: 'name', typeName: 'string', hidden: false, filterOrder: 1 },
  { propertyName: 'status', typeName: 'enum', hidden: true, filterable: true, filterOrder: 0 },
];

type Answer = unknown | Promise<unknown>;
let answers: Record<string, (request: InternalAxiosRequestConfig) => Answer>;
let sent: InternalAxiosRequestConfig[];
http.client.defaults.adapter = async (config) => {
  sent.push(config);
  const data: any = await answers[config.url!]?.(config);
  const response = { data, status: data?.status ?? 200, statusText: '', headers: {}, config };
  if (!data) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
  if (data.status) throw new AxiosError('Refused', '', config, null, response);
  return response;
};

const login = (UserId: number) => {
  const accessToken = `.${btoa(JSON.stringify({ UserId, AccountId: 1, exp: Date.now() }))}.`;
  return storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
};
const loader = { start: jest.fn(), stop: jest.fn(), setStatus: jest.fn() } as unknown as Loader;
const service = new DataService(Lease, loader);
const idsOf = (list?: { id: number }[]) => list?.map(({ id }) => id);
const ids = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => from + index);

jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
afterEach(() => jest.runAllTimersAsync());

let user = 0;
beforeEach(async () => {
  sent = [];
  answers = {
    '/Leases/AdvancedFilters': ({ params }) => ({
      list: leases.slice((params.page - 1) * 15, params.page * 15),
      permissions: { canCreate: true },
    }),
    '/Leases/Metadata': () => metadata,
    '/Leases/QueryOptions': () => ({ list: ['Active', 'Past'] }),
  };
  mockPushed.length = 0;
  jest.clearAllMocks();
  // Every test begins with empty caches, as each new user does.
  await login(++user);
});

test('the first page, its filters and permissions are kept and read again', async () => {
  const { list, permissions, ...reply } = await service.sync();
  const filters = await reply.filters;
  expect(idsOf(list)).toEqual(ids(0, 15));
  expect(list[0]).toEqual({ id: 0, name: 'Lease 0', status: 'Active' });
  expect(filters).toMatchObject([{ key: 'status', type: 'ENUM', values: ['Active', 'Past'] }]);
  expect(await service.hydrate()).toEqual(JSON.parse(JSON.stringify({ list, filters, permissions })));

  strings.setLanguage('fr');
  expect((await service.hydrate()).filters).toMatchObject([{ name: 'Statut' }]);
  strings.setLanguage('en');
});

test('pages go on from the server and, offline, from what was loaded', async () => {
  await service.sync();
  expect(idsOf((await service.fetchData(15, {}, true))?.list)).toEqual(ids(15, 30));
  await service.fetchData(16, {}, true);

  expect(sent.filter(({ url }) => url?.endsWith('AdvancedFilters')).map(({ params }) => params.page)).toEqual(
    [1, 2, 3],
  );
  expect(idsOf((await service.fetchData(30, {}, false))?.list)).toEqual(ids(30, 40));
  const past = { ...FilterProperty.state('status', '', 'LIST'), value: ['Past'] };
  const query = { search: 'LEASE 3', filters: [past] };
  expect(idsOf((await service.fetchData(0, query, false))?.list)).toEqual([3, 31, 33, 35, 37, 39]);
  expect(idsOf((await service.hydrate({ filters: [past] })).list)?.slice(0, 3)).toEqual([1, 3, 5]);
});

test('one query makes the whole request; the chosen order wins', async () => {
  await service.sync();
  const showCancelled = { ...FilterProperty.state('isShowCancelled', '', 'BOOL'), value: true };
  await service.fetchData(
    0,
    {
      search: 'élise',
      filters: [showCancelled],
      extraParams: { sortField: 'status' },
      isShowCancelledItem: true,
    },
    true,
  );
  const { params, data } = sent.at(-1)!;
  expect(params).toEqual({
    pageSize: 15,
    page: 1,
    sortField: 'status',
    isShowExpiredItem: true,
    isShowCancelledItem: true,
  });
  expect(JSON.parse(data)).toEqual({
    filters: [],
    globalSearch: { searchColumns: ['name'], targetValue: 'élise' },
  });
});

test('a failed page is nothing, a failed first page rejects, and both leave the cache', async () => {
  await service.sync();
  answers = {};
  expect(await service.fetchData(15, {}, true)).toBeUndefined();
  await expect(service.sync()).rejects.toThrow();
  expect((await service.hydrate()).list).toHaveLength(15);
});

test('an answer that comes late is not cached over a newer one, nor for another user', async () => {
  let answerLate = (_: unknown) => {};
  const current = answers['/Leases/AdvancedFilters']!;
  answers['/Leases/AdvancedFilters'] = () => new Promise((resolve) => (answerLate = resolve));
  const late = service.sync();
  await jest.advanceTimersByTimeAsync(10);
  answers['/Leases/AdvancedFilters'] = current;
  await service.sync();
  answerLate({ list: [] });
  await late;
  expect((await service.hydrate()).list).toHaveLength(15);

  answers['/Leases/AdvancedFilters'] = () => new Promise((resolve) => (answerLate = resolve));
  const ofLastUser = service.sync();
  await jest.advanceTimersByTimeAsync(10);
  await login(++user);
  answerLate({ list: leases, permissions: { canCreate: true } });
  await ofLastUser;
  expect(await service.hydrate()).toEqual({ list: [], filters: null, permissions: null });
});

test('a row opens with its details, kept or fetched', async () => {
  const row = { id: 7, name: 'Row' };
  await service.navigateToDetails(row, false);
  expect(mockPushed).toEqual([]);
  expect(loader.setStatus).toHaveBeenCalledWith('error', 200, strings.errors.internetRequired);
  jest.mocked(loader.setStatus).mockClear();

  answers['/Leases/7/'] = () => ({ data: { name: 'Lease 7' } });
  await service.navigateToDetails(row, true);
  answers = {};
  await service.navigateToDetails(row, true);
  const page = ['LeasesDetails', { id: 7, name: 'Row', title: 'Lease 7' }];
  expect(mockPushed).toEqual([page, page]);
  expect(loader.setStatus).not.toHaveBeenCalled();

  await service.navigateToDetails({ id: 8 }, true);
  expect(mockPushed).toHaveLength(2);
  expect(loader.setStatus).toHaveBeenCalledWith('error', 200, expect.any(String));
});

test('changes reach the kept details and the kept row', async () => {
  await service.sync();
  answers['/Leases/7/'] = () => ({ data: { name: 'Lease 7', rent: 900 }, permissions: { canEdit: true } });
  await service.syncDetails(7);
  await service.updateDetails(7, { rent: 950 });
  expect(await service.getDetails(7)).toEqual({
    data: { name: 'Lease 7', rent: 950 },
    permissions: { canEdit: true },
  });
  await service.updateListItem(7, { status: 'Active' });
  expect((await service.hydrate()).list[7]).toMatchObject({ id: 7, status: 'Active' });
});

test('two lists with the same keys keep their own options and searched columns', async () => {
  const other = new DataService({ ...Lease, baseUrl: 'Balances' });
  answers['/Balances/AdvancedFilters'] = () => ({ list: [] });
  answers['/Balances/Metadata'] = () => [
    { propertyName: 'tenant', typeName: 'string', hidden: false, filterOrder: 1 },
  ];
  for (const one of [service, other]) await (await one.sync()).filters;
  await service.fetchData(0, { search: 'x' }, true);
  expect(JSON.parse(sent.at(-1)!.data).globalSearch.searchColumns).toEqual(['name']);
  expect((await service.hydrate()).filters).toMatchObject([{ key: 'status' }]);
});
