import { differenceBy, isEqual, range } from 'es-toolkit';
import { useContext, useEffect, useRef, useState } from 'react';
import { FilterProperty } from '#/core/filters/FilterProperty';
import type { CustomFilterEntry } from '#/core/filters/filterBody';
import { getIfShowCancelled } from '#/core/filters/filterBody';
import type { DataService, ListQuery } from '#/frame/DataService';
import { AfterFault } from '#/frame/page';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import type { Chosen, SortField } from './listQuery';
import { appendPage, mergeFilters, removePrefix, sortParams, withValues } from './listQuery';

/** What the screen adds to the user's query, and what it wants to hear. */
export interface PagedListOptions<Row extends Record<string, any>> {
  service: DataService<Row>;
  isConnected: boolean;
  /** Presets: they count until the user changes or clears them, even when the screen takes them back. */
  initialFilters?: FilterProperty[];
  /** New `initialFilters` replace all that was chosen but the order, not only the filters of the same keys. */
  resetInitialFilters?: boolean;
  /** Filters that always hold. */
  additionalFilters?: FilterProperty[];
  /** Ready entries of the screen's own filter dialog. */
  customFilters?: CustomFilterEntry[];
  /** Words that may stand before a search, such as "Unit". */
  prefixes?: (string | undefined)[];
  /** Offers cancelled items, and shows them at first. */
  isShowingCancelledItems?: boolean;
  sortableFields?: SortField[];
  defaultSortedField?: string;
  /** Keeps the chosen order on the device. */
  sortFieldKey?: string;
  /** "GET" lists know neither search nor filters. */
  syncWithGet?: boolean;
  noUseCache?: boolean;
  disableLazyLoading?: boolean;
  /** Loads the list again whenever it changes: a count, or the id of what was added last. */
  shouldResync?: number | string | null;
  /** Receives the list's permissions with the cached rows and with each first page. */
  onSynced?: (permissions: any) => void;
  updateSummaryBoard?: (data: any) => void;
  updateDashboardData?: (data: any) => void;
  /** Asks for the summary of a new query. The screen fetches the first one itself. */
  onFetchSummaryData?: (filters: FilterProperty[], search: string, showCancelled: boolean) => void;
  /** A query had no answer: the rows and the query before it stand again. */
  onFailed?: () => void;
}

interface Held<Row> {
  rows: Row[];
  /** Pages loaded so far; the next request asks for the one after. */
  pages: number;
  hasMore: boolean;
}

const nothingHeld: Held<any> = { rows: [], pages: 0, hasMore: false };

/** A reload that nobody asked for keeps the place in the list, up to this many pages. */
const maxPagesInPlace = 10;

/**
 * The rows of a searchable list. There is one query, what the user chose. Every answer belongs to a question,
 * and only answers to the newest one are shown.
 */
export function usePagedList<Row extends Record<string, any>>(options: PagedListOptions<Row>) {
  const { service, isConnected, initialFilters, additionalFilters, customFilters = [] } = options;
  const { sortableFields, defaultSortedField, sortFieldKey, updateDashboardData } = options;
  const [opening] = useState({
    chosen: { search: '', filters: [], showCancelled: options.isShowingCancelledItems },
    customFilters,
  });
  const [chosen, setChosen] = useState<Chosen>({
    ...opening.chosen,
    filters: (initialFilters ?? []).filter(FilterProperty.isSet),
  });
  const [held, setHeld] = useState<Held<Row>>(nothingHeld);
  const [definitions, setDefinitions] = useState<FilterProperty[]>([]);
  const [busy, setBusy] = useState<'first' | 'next' | null>('first');
  const [hasSynced, setHasSynced] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** What stands again when a query has no answer. */
  const answered = useRef<{ chosen: Chosen; held: Held<Row> }>({ chosen, held });
  const question = useRef(0);
  /** Rows changed on the device since the newest question, whose answer may lack the changes. */
  const changedRows = useRef(new Map<string, Partial<Row>>());
  const needsReload = useRef(false);
  const isOpen = useRef(true);
  /** Asked for once, and again when the connection returns: each offers options of its own. */
  const hasFilters = useRef(false);
  const isAfterFault = useContext(AfterFault);

  const queryOf = (query: Chosen, extraFilters = customFilters): ListQuery => ({
    search: removePrefix(query.search, options.prefixes),
    filters: mergeFilters(additionalFilters, query.filters),
    extraFilters,
    isShowCancelledItem: query.showCancelled,
    extraParams: sortParams(query.order ?? defaultSortedField, sortableFields),
    method: options.syncWithGet ? 'GET' : 'POST',
  });

  /** Tells later whether the present question is still the newest, and somebody there to see the answer. */
  const follow = () => {
    const asked = question.current;
    return () => isOpen.current && asked === question.current;
  };

  const keyOf = (row: Row) => row[service.model.schema!.primaryKey];
  const withChanges = (rows: Row[]) =>
    rows.map((row) => ({ ...row, ...changedRows.current.get(String(keyOf(row))) }));

  /** Shows loaded pages behind those that show already. */
  const showPages = (query: Chosen, loaded: Row[][], before: Held<Row> = nothingHeld) => {
    const shown = {
      rows: loaded.reduce((rows, page) => appendPage(rows, withChanges(page), keyOf), before.rows),
      pages: before.pages + loaded.length,
      hasMore: loaded.at(-1)!.length >= service.pageSize && !options.disableLazyLoading,
    };
    answered.current = { chosen: query, held: shown };
    setHeld(shown);
  };

  async function fetchPage(page: number, query: ListQuery) {
    const reply = await service.fetchData(page * service.pageSize, query, isConnected);
    if (!reply) throw new Error('No answer');
    return reply;
  }

  /** The list as it opens, with the filters on offer. */
  async function sync(query: ListQuery) {
    const reply = await service.sync(query, !hasFilters.current);
    if (isOpen.current) {
      setHasSynced(true);
      const show = (filters: FilterProperty[]) => {
        hasFilters.current = true;
        if (isOpen.current) setDefinitions(filters);
      };
      reply.filters?.then(show, () => {});
    }
    return reply;
  }

  /** Loads a query from its first page on. */
  async function load(query: Chosen, pages = 1) {
    question.current++;
    changedRows.current.clear();
    const isNewest = follow();
    setChosen(query);
    setBusy('first');
    setHasFailed(false);

    const asked = queryOf(query);
    // The answer takes the place of the cached rows, so nothing that the user chose goes into it but the order.
    const own = queryOf({ ...opening.chosen, order: query.order }, opening.customFilters);
    const isOwn = isConnected && isEqual(asked, own);
    if (isConnected && !isOwn && !hasSynced) sync(own).catch(() => {});
    if (isConnected && !isOwn && updateDashboardData && service.model.dashboardUrl) {
      service.fetchDashboardData(asked, isConnected).then((data) => {
        if (data && isNewest()) updateDashboardData(data);
      });
    }
    try {
      const [first, ...others] = await Promise.all([
        isOwn ? sync(own) : fetchPage(0, asked),
        ...range(1, pages).map((page) => fetchPage(page, asked)),
      ]);
      if (!isNewest()) return;
      showPages(query, [first.list, ...others.map(({ list }) => list)]);
      if (isConnected) options.onSynced?.(first.permissions);
      if (first.data) options.updateSummaryBoard?.(first.data);
      if ('dashboardData' in first && first.dashboardData) updateDashboardData?.(first.dashboardData);
    } catch {
      if (!isNewest()) return;
      const former = answered.current;
      setChosen(former.chosen);
      setHeld(former.held);
      if (former.held.pages) options.onFailed?.();
      else setHasFailed(true);
    }
    setBusy(null);
  }

  /** Loads with the screen's summary. */
  const reload = (query: Chosen, pages?: number) => {
    const { search = '', filters = [] } = queryOf(query);
    options.onFetchSummaryData?.(filters, search, !!query.showCancelled || getIfShowCancelled(filters));
    load(query, pages);
  };

  /** Another query: the rows of the former one don't stay under it. */
  const search = (query: Chosen) => {
    if (!isEqual(query, chosen)) setHeld(nothingHeld);
    reload(query);
  };

  /** Nothing to go back to: the former rows don't fit the screen any more. */
  const forget = (query: Chosen) => {
    answered.current = { chosen: query, held: nothingHeld };
    setHeld(nothingHeld);
  };

  /** Shows what the device keeps, then asks the server. */
  async function start() {
    question.current++;
    hasFilters.current = false;
    const isNewest = follow();
    forget(chosen);
    setBusy('first');
    const stored = sortFieldKey ? await AsyncStorageService.getItem<string>(sortFieldKey) : null;
    const query = { ...chosen, order: stored?.data ?? chosen.order };
    if (!isNewest()) return;
    setChosen(query);
    if (!isAfterFault && (!isConnected || !options.noUseCache)) {
      const cached = await service.hydrate(queryOf(query)).catch(() => null);
      if (!isNewest()) return;
      if (cached?.filters) setDefinitions(cached.filters);
      options.onSynced?.(cached?.permissions);
      if (cached?.list.length) showPages(query, [cached.list]);
      // Without any rows the list goes on waiting for the connection.
      if (!isConnected && cached?.list.length) setBusy(null);
    }
    if (isConnected) load(query);
  }

  useEffect(() => {
    isOpen.current = true;
    start();
    return () => {
      isOpen.current = false;
    };
  }, [service.model.baseUrl, service.model.listUrl]);

  const refresh = (pages?: number) => {
    if (isConnected) reload(chosen, pages);
  };
  const refreshInPlace = () => refresh(Math.min(held.pages, maxPagesInPlace));

  useEffect(() =>
    service.onItemUpdated((id, changes) => {
      changedRows.current.set(id, { ...changedRows.current.get(id), ...changes });
      const change = (shown: Held<Row>) => ({ ...shown, rows: withChanges(shown.rows) });
      answered.current = { ...answered.current, held: change(answered.current.held) };
      setHeld(change);
    }),
  );
  useChange(isConnected, () => {
    hasFilters.current = false;
    refreshInPlace();
  });
  useChange(options.shouldResync, () => {
    // Many signals in a row make one more load, not one each.
    if (busy === 'first' && isConnected) needsReload.current = true;
    else refreshInPlace();
  });
  useEffect(() => {
    if (busy || !needsReload.current) return;
    needsReload.current = false;
    refreshInPlace();
  }, [busy]);
  useChange([additionalFilters, customFilters], () => {
    forget(chosen);
    reload(chosen);
  });
  useChange(initialFilters, () => {
    // A screen takes its presets back once the list has them.
    if (!initialFilters?.length) return;
    const kept = options.resetInitialFilters ? opening.chosen : chosen;
    search({ ...kept, order: chosen.order, search: '', filters: mergeFilters(initialFilters, kept.filters) });
  });

  const loadMore = async () => {
    if (busy || !held.hasMore) return;
    const isNewest = follow();
    setBusy('next');
    setHasFailed(false);
    const page = await fetchPage(held.pages, queryOf(chosen)).catch(() => null);
    if (!isNewest()) return;
    // Its rows may have changed meanwhile.
    if (page) showPages(chosen, [page.list], answered.current.held);
    setHasFailed(!page);
    setBusy(null);
  };

  return {
    ...held,
    chosen,
    isChosen: !!chosen.search || chosen.filters.length > 0,
    /** The filters on offer, with what is sent. */
    filters: withValues(definitions, queryOf(chosen).filters!),
    isLoading: busy === 'first',
    isLoadingMore: busy === 'next',
    hasSynced,
    /** Tries again what had no answer, when that left something to load. */
    retry: hasFailed ? () => (held.pages ? loadMore() : refresh()) : undefined,
    refresh: () => refresh(),
    loadMore,
    submit: (text: string, filters: FilterProperty[]) => {
      const set = differenceBy(
        filters.filter(FilterProperty.isSet),
        additionalFilters ?? [],
        ({ key }) => key,
      );
      search({ ...chosen, search: text.trim(), filters: set });
    },
    /** Forgets what was chosen here and, with the callback, in the screen's own filter. */
    clear(clearCustomFilters?: () => void) {
      const query = { ...chosen, search: '', filters: [] };
      if (!clearCustomFilters || !customFilters.length) return search(query);
      // The list follows when the screen's filter changes; asking now would ask twice.
      setChosen(query);
      clearCustomFilters();
    },
    toggleCancelled: () => reload({ ...chosen, showCancelled: !chosen.showCancelled }),
    changeOrder: (order: string) => {
      if (sortFieldKey) AsyncStorageService.setItem(sortFieldKey, order).catch(() => {});
      reload({ ...chosen, order });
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
