import { constants } from '#/core/constants';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import type { CustomFilterEntry } from '#/core/filters/filterBody';
import { generateFilterBody, generateSearchBody, getIfShowCancelled } from '#/core/filters/filterBody';
import type { PropertyMetadata } from '#/core/filters/metadataFilterBuilder';
import { metadataFilterBuilder } from '#/core/filters/metadataFilterBuilder';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import type { Method } from '#/network/apiEndpoints';
import { cacheOwner } from '#/network/credentials';
import type { RequestError } from '#/network/errors';
import { errorMessage } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import type { ListModel } from '#/network/ListModel';
import type { CachedList } from '#/network/listStore';
import { listStore, toValidJsonArray } from '#/network/listStore';
import { requestGateway } from '#/network/requestGateway';
import type { Loader } from './loader';
import { goBack, navigationRef, pushScreen } from './navigationRef';

export const defaultPageSize = 15;

/** All that decides which rows a list shows. The same record asks the server, its refresh and the cache. */
export interface ListQuery {
  search?: string;
  filters?: FilterProperty[];
  /** What a list's own filter dialog adds. Plays no part offline. */
  extraFilters?: CustomFilterEntry[];
  isShowCancelledItem?: boolean;
  /** Further query parameters, such as the chosen order. */
  extraParams?: Record<string, unknown>;
  /** "GET" sends neither search nor filters. */
  method?: Method;
}

/** A detail as the server sends it. */
export interface DetailReply {
  data?: any;
  permissions?: any;
}

type Id = number | string | null;

/** Their rows are keyed by another record than the one that a row opens. */
const openedByOwnId = ['TenantInsurance', 'Showing'];

/** What can't be read counts as not kept. */
async function readJson(key?: string) {
  try {
    return key ? JSON.parse((await keyValue.get(key)) ?? 'null') : null;
  } catch {
    return null;
  }
}
const writeJson = async (key: string | undefined, value: unknown) =>
  key && value ? keyValue.set(key, JSON.stringify(value)) : undefined;

const isGiven = (part?: Id) => part !== null && part !== undefined;
const withId = (key: string | undefined, id?: Id) => (key && isGiven(id) ? `${key}-${id}` : key);

/** "/Leases/7/Documents". Ids may come from a link, so they are encoded. */
const detailPath = ({ detailsUrl, baseUrl }: ListModel, id: Id | undefined, suffix: string | null) =>
  `/${[detailsUrl ?? baseUrl, isGiven(id) ? encodeURIComponent(id!) : null, suffix].filter(isGiven).join('/')}`;

/** Writes into the caches as long as they belong to the user who asked. What can't be written is not cached. */
async function keepFor(owner: string | null, ...writes: (() => Promise<unknown>)[]) {
  if (owner === cacheOwner()) await Promise.allSettled(writes.map((write) => write()));
}

async function request(url: string, method: Method, params?: object, data?: object) {
  const timeout = constants.access.fetchTimeout;
  return (await requestGateway.request({ url, method, params, data, timeout })).data ?? {};
}

/** The filter with the options it offers; nothing when the server doesn't tell them. */
export async function fetchFilterOptions(baseUrl: string, filter: FilterProperty) {
  if (filter.type === 'BOOL') return { ...filter, value: null };
  if (filter.type !== 'LIST' && filter.type !== 'ENUM') return filter;
  const params = { queryField: filter.key, truncateSize: 10000, ...filter.queryParams };
  try {
    return { ...filter, values: (await request(`/${baseUrl}/QueryOptions`, 'GET', params)).list ?? [] };
  } catch {
    return null;
  }
}

/** The newest first page asked for of each list: an older one that comes late is not cached. */
const newestSync = new Map<string, symbol>();

/** How often the kept details of a record were edited, by their key. */
const edits = new Map<string, number>();

/** The lists on screen. */
const rowListeners = new Set<(list: string, id: string, changes: object) => void>();

/** Brings a list its rows and a detail page its details, from the server and from what is kept on the device. */
export class DataService<Row extends Record<string, any> = any> {
  constructor(
    readonly model: ListModel<Row>,
    private loader?: Loader,
  ) {}

  /** Rows a page. After n loaded pages the next one starts at the offset n * pageSize. */
  get pageSize() {
    return this.model.pageSize ?? defaultPageSize;
  }

  private get listPath() {
    return this.model.listUrl ?? `/${this.model.baseUrl}/AdvancedFilters`;
  }

  private get list(): CachedList {
    const schema = this.model.schema!;
    return { name: `${schema.name} ${this.listPath}`, schema };
  }

  private async ask(url: string, query: ListQuery, params?: object) {
    const { search, filters = [], extraFilters = [], method = 'POST' } = query;
    const { useMetadata, modelKey, searchParams = null, listParams, schema } = this.model;
    const columns = useMetadata ? await readJson(modelKey) : searchParams;
    return request(
      url,
      method,
      {
        pageSize: this.pageSize,
        ...params,
        ...(!query.extraParams?.sortField && schema?.defaultSortField),
        ...(getIfShowCancelled(filters) && listParams),
        ...(query.isShowCancelledItem && { isShowCancelledItem: true }),
        ...query.extraParams,
      },
      method === 'POST'
        ? {
            filters: [...generateFilterBody(filters), ...extraFilters],
            globalSearch: generateSearchBody(search, columns),
          }
        : undefined,
    );
  }

  private toRows(reply: { list?: any[] }) {
    return toValidJsonArray(reply.list ?? [], this.list.schema.properties) as Row[];
  }

  private async fetchFilters(): Promise<FilterProperty[]> {
    const { baseUrl, useMetadata, modelKey = '', customFiltersKeys, filtersKey } = this.model;
    const owner = cacheOwner();
    let filters: FilterProperty[] = [];
    if (useMetadata) {
      const metadata: PropertyMetadata[] = await request(`/${baseUrl}/Metadata`, 'GET');
      filters = metadataFilterBuilder.buildFilters(metadata, modelKey, customFiltersKeys);
      await keepFor(owner, () => writeJson(modelKey, metadataFilterBuilder.searchColumns(metadata)));
    } else if (filtersKey) {
      filters = this.model.getFilterProperties?.() ?? [];
    }
    const complete = await Promise.all(filters.map((filter) => fetchFilterOptions(baseUrl, filter)));
    return complete.filter((filter) => filter !== null);
  }

  /** What the device keeps: the first page that fits the query, the filters with their options, the permissions. */
  async hydrate({ search, filters, extraParams: sort }: ListQuery = {}) {
    const { filtersKey, permissionsKey } = this.model;
    const [list, stored, permissions] = await Promise.all([
      listStore.read(this.list, { count: this.pageSize, search, filters, sort }),
      readJson(filtersKey),
      readJson(permissionsKey),
    ]);
    return { list: list as Row[], filters: stored as FilterProperty[] | null, permissions };
  }

  /**
   * The first page from the server and all that stands around it. It takes the place of the cached rows, so
   * ask it with the screen's own filters, and `fetchData` with what the user chose.
   */
  async sync(query: ListQuery = {}) {
    const { filtersKey, permissionsKey, dashboardUrl } = this.model;
    const { list } = this;
    const owner = cacheOwner();
    const turn = Symbol();
    newestSync.set(list.name, turn);

    const user = await AsyncStorageService.getItem(AsyncStorageService.keys.CURRENT_USER_PERMISSIONS);
    // Many requests; the rows don't wait for them.
    const filters = this.fetchFilters();
    filters.catch(() => {});
    const [reply, dashboard] = await Promise.all([
      this.ask(this.listPath, query, { page: 1 }),
      dashboardUrl && user?.data?.canViewDashboardCards ? this.ask(dashboardUrl, query) : null,
    ]);

    const rows = this.toRows(reply);
    if (newestSync.get(list.name) === turn) {
      keepFor(
        owner,
        () => listStore.replace(list, rows),
        () => writeJson(permissionsKey, reply.permissions),
      );
      filters.then((all) => keepFor(owner, () => writeJson(filtersKey, all))).catch(() => {});
    }
    return {
      list: rows,
      filters,
      permissions: reply.permissions,
      data: reply.data,
      dashboardData: dashboard?.data,
    };
  }

  /** One page, with the summary data and the permissions. From the cache, rows only, when not connected. */
  async fetchData(
    offset: number,
    query: ListQuery,
    isConnected: boolean,
  ): Promise<{ list: Row[]; data?: any; permissions?: any } | undefined> {
    const { list } = this;
    if (!isConnected) {
      const { search, filters, extraParams: sort } = query;
      const rows = await listStore.read(list, { offset, count: this.pageSize, search, filters, sort });
      return { list: rows as Row[] };
    }
    try {
      const owner = cacheOwner();
      const reply = await this.ask(this.listPath, query, { page: Math.ceil(offset / this.pageSize + 1) });
      const rows = this.toRows(reply);
      keepFor(
        owner,
        () => listStore.upsert(list, rows),
        () => writeJson(this.model.permissionsKey, reply.permissions),
      );
      return { list: rows, data: reply.data, permissions: reply.permissions };
    } catch {
      return undefined;
    }
  }

  /** The list's summary figures. Null when not connected, nothing on failure. */
  async fetchDashboardData(query: ListQuery, isConnected: boolean) {
    if (!isConnected) return null;
    try {
      return (await this.ask(this.model.dashboardUrl!, query)).data;
    } catch {
      return undefined;
    }
  }

  /** Opens the page of a row, at once when its details are kept. */
  async navigateToDetails(item: Row, canSync: boolean, useCache = true) {
    const { schema, getDetailsRoute } = this.model;
    const id = openedByOwnId.includes(schema!.name) ? item.id : item[schema!.primaryKey];
    this.loader?.start(250);
    try {
      let reply = useCache ? await this.getDetails(id) : {};
      if (!reply.data && canSync) {
        reply = await this.fetchDetails(id);
        if (!reply.data) throw new Error();
      }
      if (reply.data) {
        const { route, params } = getDetailsRoute!(reply.data, reply.permissions);
        const ownId = typeof params?.id === 'string' && params.id;
        pushScreen(route, { ...item, ...params, id: ownId || id });
      }
      this.loader?.stop();
    } catch (error) {
      this.loader?.setStatus('error', 200, errorMessage(error));
    }
  }

  private async fetchDetails(id?: Id, method: Method = 'GET', params?: object): Promise<DetailReply> {
    const { urlSuffix = '', detailsKey, mergeDetails } = this.model;
    const owner = cacheOwner();
    const path = detailPath(this.model, id, urlSuffix);
    const body = method === 'POST' ? { filters: null, globalSearch: null } : undefined;
    const key = withId(detailsKey, id) ?? '';
    const known = edits.get(key);
    const reply = await request(path, method, { ...params, timestamp: Date.now() }, body);
    if (mergeDetails && reply.data) {
      reply.data = await mergeDetails(reply.data, (await this.getDetails(id)).data);
    }
    // Edited while the reply was on its way: it may lack the edit.
    if (edits.get(key) !== known) return this.fetchDetails(id, method, params);
    await keepFor(owner, () => writeJson(key, reply));
    return reply;
  }

  /**
   * Fresh details, which are then kept. A failure is told, but not that there is no connection while kept
   * details show. `isOwnPage`, said by the record's detail page, closes that page when it has nothing to show
   * or may no longer show it. Without a loader a failure rejects.
   */
  async syncDetails(id?: Id, method: Method = 'GET', params?: object, { isOwnPage = false } = {}) {
    const page = isOwnPage && openPage();
    try {
      return await this.fetchDetails(id, method, params);
    } catch (error) {
      if (!this.loader) throw error;
      const { response, code } = error as RequestError;
      const isKept = !!(await this.getDetails(id)).data;
      const isLoggedOut = code === 'ERR_CANCELED';
      if (isLoggedOut || (isKept && !response)) return undefined;
      this.loader.setStatus('error', 200, errorMessage(error));
      if (page && page === openPage() && (!isKept || response?.status === 403)) goBack();
    }
  }

  /** The record's documents, or the server's words when it refuses. */
  async syncDocuments(id?: Id, method: Method = 'GET'): Promise<any[] | string | undefined> {
    const owner = cacheOwner();
    try {
      const { list } = await request(detailPath(this.model, id, 'Documents'), method);
      await keepFor(owner, () => writeJson(withId(this.model.documentsKey, id), list));
      return list;
    } catch (error) {
      return (error as RequestError).response?.data.errorMessage;
    }
  }

  /** The kept details; an empty record when there are none. */
  async getDetails(id?: Id): Promise<DetailReply> {
    return (await readJson(withId(this.model.detailsKey, id))) ?? {};
  }

  async getDocuments(id?: Id): Promise<any[]> {
    return (await readJson(withId(this.model.documentsKey, id))) ?? [];
  }

  async updateDetails(id: Id, changes: object): Promise<DetailReply> {
    const reply = await this.getDetails(id);
    const key = withId(this.model.detailsKey, id) ?? '';
    reply.data = { ...reply.data, ...changes };
    edits.set(key, (edits.get(key) ?? 0) + 1);
    await writeJson(key, reply);
    return reply;
  }

  /** Changes a row where it shows and where it is kept. */
  updateListItem(id: number | string, changes: Partial<Row>) {
    for (const tell of rowListeners) tell(this.list.name, String(id), changes);
    return listStore.patch(this.list, id, changes) as Promise<Row>;
  }

  /** Calls back when a row of this list is changed on the device, until the function that it gives is called. */
  onItemUpdated(listener: (id: string, changes: Partial<Row>) => void) {
    const tell = (list: string, id: string, changes: object) =>
      list === this.list.name && listener(id, changes as Partial<Row>);
    rowListeners.add(tell);
    return () => {
      rowListeners.delete(tell);
    };
  }

  async getPermissions(syncIfMissing = true) {
    const permissions = await readJson(this.model.permissionsKey);
    return permissions ?? (syncIfMissing ? (await this.sync()).permissions : null);
  }

  static clearAll = listStore.clearAll;
}

/** The page on top of the panel. */
function openPage() {
  const state = navigationRef.getRootState();
  return state?.routes[state.index]?.key;
}
