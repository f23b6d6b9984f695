import { isEqual, range } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import type { Chosen } from '#/components/lists/listQuery';
import {
  appendPage,
  isChosen,
  nothingChosen,
  removePrefix,
  withChosen,
  withFixed,
  withPresets,
} from '#/components/lists/listQuery';
import { FilterProperty } from '#/core/filters/FilterProperty';
import type { CustomFilterEntry } from '#/core/filters/filterBody';
import { getIfShowCancelled } from '#/core/filters/filterBody';
import type { DataService, ListQuery } from '#/frame/DataService';

/** What the screen adds to the user's query, and what it wants to hear. */
export interface PagedListOptions<Row extends Record<string, any>> {
  service: DataService<Row>;
  isConnected: boolean;
  /** Filters that the list starts with; the user may change them. */
  initialFilters?: FilterProperty[];
  /** New `initialFilters` replace all that was chosen. */
  resetInitialFilters?: boolean;
  /** Filters that always hold. */
  additionalFilters?: FilterProperty[];
  /** Ready entries of the screen's own filter dialog. */
  customFilters?: CustomFilterEntry[];
  prefixes?: (string | undefined)[];
  showCanceledItems?: boolean;
  sort?: Record<string, string>;
  /** "GET" lists know neither search nor filters. */
  syncWithGet?: boolean;
  noUseCache?: boolean;
  disableLazyLoading?: boolean;
  /** A count that rises whenever the list has to load again. */
  shouldResync?: number;
  onSynced?: (permissions: any) => void;
  updateSummaryBoard?: (data: any) => void;
  updateDashboardData?: (data: any) => void;
  onFetchSummaryData?: (filters: FilterProperty[], search: string, wantsCancelled: boolean) => void;
  /** A search or a refresh found no answer; what showed before shows again. */
  onFailed?: () => void;
}

interface Held<Row> {
  rows: Row[];
  /** Pages loaded so far; the next request asks for the one after. */
  pages: number;
  hasMore: boolean;
}

const nothingHeld: Held<any> = { rows: [], pages: 0, hasMore: false };

/**
 * The rows of a searchable list. There is one query: what the user chose. Every answer belongs to a question,
 * and only the newest question's answer is shown.
 */
export function usePagedList<Row extends Record<string, any>>(options: PagedListOptions<Row>) {
  const { service, isConnected, initialFilters, additionalFilters, customFilters, sort } = options;
  const [chosen, setChosen] = useState<Chosen>(nothingChosen);
  const [held, setHeld] = useState<Held<Row>>(nothingHeld);
  const [definitions, setDefinitions] = useState<FilterProperty[]>([]);
  const [busy, setBusy] = useState<'page' | 'refresh' | 'search' | null>('refresh');
  const [hasSynced, setHasSynced] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const presets = useRef(initialFilters ?? []);
  /** The last query that was answered: it stands again when the next one fails. */
  const answered = useRef<{ chosen: Chosen; held: Held<Row> }>({ chosen: nothingChosen, held: nothingHeld });
  const newest = useRef(0);
  const isOpen = useRef(true);

  const keyOf = (row: Row) => row[service.model.schema!.primaryKey];

  const queryOf = ({ search, filters }: Chosen): ListQuery => ({
    search: removePrefix(search, options.prefixes),
    filters: withFixed(additionalFilters, filters),
    extraFilters: customFilters,
    isShowCancelledItem: options.showCanceledItems,
    extraParams: sort,
    method: options.syncWithGet ? 'GET' : 'POST',
  });

  /** Starts a question. Its answer counts while no newer one was asked and the list is open. */
  const ask = () => {
    const turn = ++newest.current;
    return () => isOpen.current && turn === newest.current;
  };

  /** Shows loaded pages behind those that show already. */
  const showPages = (query: Chosen, loaded: Row[][], before: Held<Row> = nothingHeld) => {
    const shown = {
      rows: loaded.reduce((rows, page) => appendPage(rows, page, keyOf), before.rows),
      pages: before.pages + loaded.length,
      hasMore: loaded.at(-1)!.length >= service.pageSize && !options.disableLazyLoading,
    };
    answered.current = { chosen: query, held: shown };
    setHeld(shown);
  };

  /** The screen's own query. Only its answer may take the place of the cached rows. */
  async function sync() {
    const reply = await service.sync(queryOf({ search: '', filters: presets.current }));
    if (isOpen.current) {
      setHasSynced(true);
      setDefinitions(reply.filters);
      options.onSynced?.(reply.permissions);
    }
    return reply;
  }

  async function search(asked: ListQuery) {
    const page = await service.fetchData(0, asked, isConnected);
    if (!page) throw new Error();
    const hasDashboard = options.updateDashboardData && service.model.dashboardUrl;
    const dashboardData = hasDashboard ? await service.fetchDashboardData(asked, isConnected) : undefined;
    return { ...page, dashboardData };
  }

  /** Loads a query from its first page on: one page, or as many as are open, so that the place in them stays. */
  async function load(query: Chosen, reason: 'refresh' | 'search' = 'refresh', pages = 1) {
    const isNewest = ask();
    const asked = queryOf(query);
    setChosen(query);
    setBusy(reason);
    setHasFailed(false);
    if (reason === 'search') setHeld(nothingHeld);
    if (options.onFetchSummaryData) {
      const wantsCancelled = !!options.showCanceledItems || getIfShowCancelled(asked.filters);
      options.onFetchSummaryData(asked.filters ?? [], asked.search ?? '', wantsCancelled);
    }

    const isScreensOwn = isConnected && !query.search && isEqual(query.filters, presets.current);
    // The filters on offer come with the screen's own query.
    if (isConnected && !isScreensOwn && !hasSynced) sync().catch(() => {});
    try {
      const [{ list, data, dashboardData }, ...others] = await Promise.all([
        isScreensOwn ? sync() : search(asked),
        ...range(1, pages).map((page) => service.fetchData(page * service.pageSize, asked, isConnected)),
      ]);
      if (!isNewest()) return;
      if (data) options.updateSummaryBoard?.(data);
      if (dashboardData) options.updateDashboardData?.(dashboardData);
      showPages(query, [list, ...others.flatMap((page) => (page ? [page.list] : []))]);
    } catch {
      if (!isNewest()) return;
      const former = answered.current;
      setChosen(former.chosen);
      setHeld(former.held);
      setHasFailed(!former.held.rows.length);
      options.onFailed?.();
    }
    setBusy(null);
  }

  /** Shows what the device keeps, then asks the server. */
  async function start() {
    const own = { search: '', filters: presets.current };
    if (!isConnected || !options.noUseCache) {
      const isNewest = ask();
      const cached = await service.hydrate(queryOf(own)).catch(() => null);
      if (!isNewest()) return;
      if (cached) {
        options.onSynced?.(cached.permissions);
        setDefinitions(cached.filters ?? []);
        showPages(own, [cached.list]);
      }
    }
    if (isConnected) return load(own);
    setChosen(own);
    setBusy(null);
  }

  useEffect(() => {
    isOpen.current = true;
    start();
    return () => {
      isOpen.current = false;
    };
  }, [service.model.baseUrl, service.model.listUrl]);

  const refresh = (pages = 1) => {
    if (isConnected) load(chosen, 'refresh', pages);
  };
  const refreshInPlace = () => refresh(held.pages || 1);
  useChange(isConnected, refreshInPlace);
  useChange(options.shouldResync, refreshInPlace);
  useChange([customFilters, options.showCanceledItems, sort], () => refresh());
  useChange(additionalFilters, () => load(chosen, 'search'));
  useChange(initialFilters, () => {
    // A screen takes its presets back once the list has them.
    if (!initialFilters?.length) return;
    presets.current = initialFilters;
    load(withPresets(initialFilters, chosen, options.resetInitialFilters), 'search');
  });

  return {
    ...held,
    chosen,
    /** The filters offered, with what is chosen. */
    filters: withChosen(definitions, chosen),
    isRefreshing: busy === 'refresh',
    isSearching: busy === 'search',
    isLoadingMore: busy === 'page',
    hasSynced,
    /** The list has nothing to show because its first answer never came. */
    hasFailed,
    isChosen: isChosen(chosen),
    submit: (search: string, filters: FilterProperty[]) =>
      load({ search, filters: filters.filter(FilterProperty.isSet) }, 'search'),
    refresh: () => refresh(),
    async loadMore() {
      if (busy || !held.hasMore) return;
      const isNewest = ask();
      setBusy('page');
      const page = await service.fetchData(held.pages * service.pageSize, queryOf(chosen), isConnected);
      if (!isNewest()) return;
      if (page) showPages(chosen, [page.list], held);
      setBusy(null);
    },
  };
}

/** Calls back when a value differs in content from the one before. */
function useChange(value: unknown, callback: () => void) {
  const last = useRef(value);
  useEffect(() => {
    const hasChanged = !isEqual(last.current, value);
    last.current = value;
    if (hasChanged) callback();
  });
}
