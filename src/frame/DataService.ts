import { pick, uniq } from 'es-toolkit';
import { constants } from '#/core/constants';
import type { Edit } from '#/core/edit';
import { editOf, layOver, notes, takeBack } from '#/core/edit';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import type { CustomFilterEntry } from '#/core/filters/filterBody';
import {
  customFilterBody,
  generateFilterBody,
  generateSearchBody,
  getIfShowCancelled,
} from '#/core/filters/filterBody';
import type { PropertyMetadata } from '#/core/filters/metadataFilterBuilder';
import { metadataFilterBuilder } from '#/core/filters/metadataFilterBuilder';
import { getText, strings } from '#/core/texts/strings';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import type { Method } from '#/network/apiEndpoints';
import { cacheOwner, getAccessToken } from '#/network/credentials';
import { errorMessage } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import type { ListModel } from '#/network/ListModel';
import type { CachedList } from '#/network/listStore';
import { listStore, toValidJsonArray } from '#/network/listStore';
import { NetworkService } from '#/network/NetworkService';
import { requestGateway } from '#/network/requestGateway';
import { askBeforeReplacing } from './askBeforeReplacing';
import type { DetailReply } from './keptDetails';
import { keptDetails } from './keptDetails';
import type { Loader } from './loader';
import { pushScreen } from './navigationRef';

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

type Id = number | string | null;

/** By some of these people know a record. */
const names = [
  'name',
  'generatedId',
  'reservationNumber',
  'amenityName',
  'leadContactName',
  'firstName',
  'lastName',
  'vendorName',
  'billPaymentName',
  'billNumber',
];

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

async function request(url: string, method: Method, params?: object, data?: object, inBackground?: boolean) {
  const timeout = constants.access.fetchTimeout;
  return (await requestGateway.request({ url, method, params, data, timeout, inBackground })).data ?? {};
}

/** The filter with the options it offers; nothing when the server doesn't tell them. */
export async function fetchFilterOptions(baseUrl: string, filter: FilterProperty) {
  if (filter.type === 'BOOL') return { ...filter, value: null };
  if (filter.type !== 'LIST' && filter.type !== 'ENUM') return filter;
  const params = { queryField: filter.key, truncateSize: 10000, ...filter.queryParams };
  try {
    // One request for each filter: they give way to what the user opens meanwhile.
    const reply = await request(`/${baseUrl}/QueryOptions`, 'GET', params, undefined, true);
    return { ...filter, values: reply.list ?? [] };
  } catch {
    return null;
  }
}

/** The newest first page asked for of each list: an older one that comes late is not cached. */
const newestSync = new Map<string, symbol>();

/** The lists on screen. */
const rowListeners = new Set<(list: string, id: string, changes: object) => void>();

type RecordWrite = Omit<Parameters<typeof NetworkService.sendResource>[0], 'id' | 'details'>;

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

  /** What is kept for the list stands under its path too: others may use the same key. */
  private keyOf(key: 'filtersKey' | 'permissionsKey' | 'modelKey') {
    return this.model[key] && `${this.model[key]} ${this.listPath}`;
  }

  private get list(): CachedList {
    const schema = this.model.schema!;
    return { name: `${schema.name} ${this.listPath}`, schema };
  }

  private async ask(url: string, query: ListQuery, params?: object) {
    const { search, filters = [], extraFilters = [], method = 'POST' } = query;
    const { useMetadata, searchParams = null, listParams, schema } = this.model;
    const columns = search && (useMetadata ? await this.searchColumns() : searchParams);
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
            filters: [...generateFilterBody(filters), ...customFilterBody(extraFilters)],
            globalSearch: generateSearchBody(search, columns || null),
          }
        : undefined,
    );
  }

  private toRows(reply: { list?: any[] }) {
    return toValidJsonArray(reply.list ?? [], this.list.schema.properties) as Row[];
  }

  /** A search made before the server has told the columns waits for them. */
  private async searchColumns(): Promise<string[]> {
    const kept = await readJson(this.keyOf('modelKey'));
    if (kept) return kept;
    return metadataFilterBuilder.searchColumns(await request(`/${this.model.baseUrl}/Metadata`, 'GET'));
  }

  /** The filters on offer, which are then kept. */
  async fetchFilters(): Promise<FilterProperty[]> {
    const { baseUrl, useMetadata, modelKey = '', customFiltersKeys, filtersKey } = this.model;
    const owner = cacheOwner();
    let filters: FilterProperty[] = [];
    if (useMetadata) {
      const metadata: PropertyMetadata[] = await request(`/${baseUrl}/Metadata`, 'GET');
      filters = metadataFilterBuilder.buildFilters(metadata, modelKey, customFiltersKeys);
      await keepFor(owner, () =>
        writeJson(this.keyOf('modelKey'), metadataFilterBuilder.searchColumns(metadata)),
      );
    } else if (filtersKey) {
      filters = this.model.getFilterProperties?.() ?? [];
    }
    const complete = await Promise.all(filters.map((filter) => fetchFilterOptions(baseUrl, filter)));
    const found = complete.filter((filter) => filter !== null);
    keepFor(owner, () => writeJson(this.keyOf('filtersKey'), found));
    return found;
  }

  /** What the device keeps: the first page that fits the query, the filters with their options, the permissions. */
  async hydrate({ search, filters, extraParams: sort }: ListQuery = {}) {
    const [list, stored, permissions] = await Promise.all([
      listStore.read(this.list, { count: this.pageSize, search, filters, sort }),
      readJson(this.keyOf('filtersKey')),
      readJson(this.keyOf('permissionsKey')),
    ]);
    return { list: list as Row[], filters: stored && this.withNames(stored), permissions };
  }

  /** Filters are kept with their names, and the user may have changed the language since. */
  private withNames(filters: FilterProperty[]): FilterProperty[] {
    const { modelKey, getFilterProperties } = this.model;
    const own = getFilterProperties?.() ?? [];
    return filters.map((filter) => ({
      ...filter,
      name:
        getText(`${modelKey}.${filter.key}`) ||
        own.find(({ key }) => key === filter.key)?.name ||
        filter.name,
    }));
  }

  /**
   * The first page from the server and all that stands around it. It takes the place of the cached rows, so
   * ask it with the screen's own filters, and `fetchData` with what the user chose.
   */
  async sync(query: ListQuery = {}, withFilters = true) {
    const { dashboardUrl } = this.model;
    const { list } = this;
    const owner = cacheOwner();
    const turn = Symbol();
    newestSync.set(list.name, turn);

    const user = await AsyncStorageService.getItem(AsyncStorageService.keys.CURRENT_USER_PERMISSIONS);
    // Many requests; the rows don't wait for them.
    const filters = withFilters ? this.fetchFilters() : null;
    filters?.catch(() => {});
    const [reply, dashboard] = await Promise.all([
      this.ask(this.listPath, query, { page: 1 }),
      dashboardUrl && user?.data?.canViewDashboardCards ? this.ask(dashboardUrl, query) : null,
    ]);

    const rows = this.toRows(reply);
    if (newestSync.get(list.name) === turn) {
      keepFor(
        owner,
        () => listStore.replace(list, rows),
        () => writeJson(this.keyOf('permissionsKey'), reply.permissions),
      );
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
        () => writeJson(this.keyOf('permissionsKey'), reply.permissions),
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

  /** The record that a row opens, often one of another list. */
  private recordOf(row: Partial<Row>) {
    const { opens = this.model, openedBy = this.model.schema!.primaryKey } = this.model;
    return { service: opens === this.model ? this : new DataService(opens), id: row[openedBy] as Id };
  }

  /** Opens the page of a row, at once when its details are kept; without them and a connection it says why not. */
  async navigateToDetails(row: Partial<Row> & Record<string, unknown>, canSync: boolean, useCache = true) {
    const { service, id } = this.recordOf(row);
    this.loader?.start(250);
    try {
      let reply = useCache ? await service.getDetails(id) : {};
      if (!reply.data && !canSync) throw new Error(strings.errors.internetRequired);
      if (!reply.data) reply = await service.syncDetails(id);
      if (!reply.data) throw new Error();
      const { route, params } = service.model.getDetailsRoute!(reply.data, reply.permissions);
      const ownId = typeof params?.id === 'string' && params.id;
      pushScreen(route, { ...row, ...params, id: ownId || id });
      this.loader?.stop();
    } catch (error) {
      this.loader?.setStatus('error', 200, errorMessage(error));
    }
  }

  /** Which of these rows open without a connection. */
  async findOpenable(rows: Row[]): Promise<Set<Row>> {
    const keys = new Map(
      rows.map((row) => {
        const { service, id } = this.recordOf(row);
        return [row, service.keptKey(id)];
      }),
    );
    const kept = await keyValue.has([...keys.values()]);
    return new Set(rows.filter((row) => kept.has(keys.get(row)!)));
  }

  private detailPath(id?: Id) {
    const { urlSuffix = '' } = this.model;
    return detailPath(this.model, id, urlSuffix);
  }

  private keptKey(id?: Id) {
    return withId(this.model.detailsKey, id) ?? detailPath(this.model, id, '');
  }

  /** The lists that hold the record, this one first. */
  private get copies(): DataService[] {
    return [this, ...(this.model.alsoIn?.() ?? []).map((model) => new DataService(model))];
  }

  /** Fresh details, which are then kept and show wherever the record is open. A failure rejects. */
  syncDetails(id?: Id, method = this.model.detailsMethod ?? 'GET', params?: object): Promise<DetailReply> {
    const isStored = !!this.model.detailsKey;
    const body = this.model.detailsBody;
    return keptDetails.sync(this.detailPath(id), this.keptKey(id), { method, params, body, isStored });
  }

  /** Loads every copy afresh that is kept. */
  refresh(id: Id) {
    const path = this.detailPath(id);
    return Promise.all(this.copies.map((copy) => keptDetails.refresh(path, copy.keptKey(id))));
  }

  /** The kept details; an empty record when there are none. */
  getDetails(id?: Id): Promise<DetailReply> {
    return keptDetails.read(this.keptKey(id));
  }

  /** Changes the kept details, if there are any, and what shows of them. */
  updateDetails(id: Id, changes: object | ((data: any) => object)): Promise<DetailReply> {
    return keptDetails.edit(this.keptKey(id), changes);
  }

  /**
   * Saves what the user changed of a record that the server takes back whole. `before` is the record as it showed,
   * `after` holds the changed fields. The newest record is read just before the write leaves, at once or from the
   * offline queue, and only the changes are laid over it. Then every open page and list shows them.
   *
   *     new DataService(Tenant).save(id, { endpoint: tenants.update, before: tenant, after: form.changes });
   */
  async save<Reply = any>(
    id: number | string,
    {
      before,
      after,
      together,
      toBody,
      lineBreak,
      shown,
      ...write
    }: {
      before: object;
      after: object;
      /**
       * Groups of fields that make sense together only, as a status and its sub-status. Where screens show a field
       * under another name, that stands here too.
       */
      together?: string[][];
      /** The row of the feature's `recordBodies` that makes the body, where that is not the record itself. */
      toBody?: string;
      /** Of its notes, where they are plain text. */
      lineBreak?: string;
      /** What changes on the screens, where these are not the fields of `after`. */
      shown?: object;
    } & Omit<RecordWrite, 'bodyParams' | 'edit'>,
  ) {
    const changes = editOf(before, after, together);
    if (!Object.keys(changes.after).length) return;
    // What follows takes its time.
    const accessToken = await getAccessToken();
    // As it showed: a question about a note brings the newest record.
    const told = await this.editTo(id, shown ?? changes.after, together);
    const edit = {
      ...(await askBeforeReplacing(changes, () => this.syncDetails(id))),
      readFrom: this.detailPath(id),
      toBody,
      together,
      lineBreak,
    };
    // Of records that aren't kept, calls for example, only their page knows what showed.
    const asShown = this.model.detailsKey ? notes : Object.keys(edit.before);
    return this.send<Reply>(id, {
      ...write,
      accessToken,
      edit,
      shown: { ...told, before: { ...told.before, ...pick(edit.before, asShown) }, lineBreak },
    });
  }

  /** Sends a write about a record. `shown` is what its pages and rows show of it once the server or the queue has it. */
  async send<Reply = any>(id: number | string, { shown, ...write }: RecordWrite & { shown: Edit }) {
    const details = {
      ...shown,
      path: this.detailPath(id),
      keys: this.copies.map((copy) => copy.keptKey(id)),
    };
    try {
      const accessToken = write.accessToken ?? (await getAccessToken());
      const about = await this.nameOf(id);
      const answer = await NetworkService.sendResource<Reply>({ ...write, accessToken, id, about, details });
      await this.show(id, shown);
      return answer;
    } catch (error) {
      // A message shows before; of other writes a reload may have shown them already.
      for (const copy of this.copies) await copy.updateDetails(id, (data) => takeBack(data, shown));
      throw error;
    }
  }

  private async getKept(id: number | string) {
    const kept = await Promise.all(this.copies.map((copy) => copy.getDetails(id)));
    return kept.find(({ data }) => data)?.data ?? {};
  }

  /** The edit that turns what is kept of a record into these fields. */
  async editTo(id: number | string, fields: object, together?: string[][]) {
    // Others that stand together with these the server reckons by itself.
    return editOf(pick(await this.getKept(id), Object.keys(fields)), fields, together);
  }

  /** What people call a record, as far as the device keeps it. Some names stand in its row only. */
  async nameOf(id: number | string) {
    const row = this.model.schema && (await listStore.find(this.list, id).catch(() => null));
    const known = pick({ ...row, ...(await this.getKept(id)) }, names);
    const found = uniq(Object.values(known).filter(Boolean).map(String));
    // "Anne", beside "Anne Dion", says nothing.
    return found.filter((name) => !found.some((other) => other !== name && other.includes(name))).join(' ');
  }

  /** Changes what is kept of a record: its open pages show it, and its rows. */
  async show(id: number | string, edit: Edit) {
    for (const copy of this.copies) {
      const { data } = await copy.updateDetails(id, (held) => layOver(held, edit));
      // A full phone keeps nothing: an open page asks the server.
      if (!data) keptDetails.refresh(this.detailPath(id), copy.keptKey(id));
      const { schema } = copy.model;
      // On a full phone the rows stay as they are.
      if (schema)
        await copy.updateListItem(id, pick(edit.after, Object.keys(schema.properties))).catch(() => {});
    }
  }

  /** The user may no longer see the record, or it is gone. */
  forgetDetails = (id?: Id) => keyValue.remove(this.keptKey(id));

  /**
   * Calls back with the record's details whenever they change, and without any when an answer about them was lost,
   * until the function that it gives is called.
   */
  onDetailsChanged = (id: Id | undefined, listener: (reply?: DetailReply) => void) =>
    keptDetails.subscribe(this.keptKey(id), listener);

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
    const permissions = await readJson(this.keyOf('permissionsKey'));
    return permissions ?? (syncIfMissing ? (await this.sync()).permissions : null);
  }

  static clearAll = listStore.clearAll;
}
