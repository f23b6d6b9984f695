import type { Hono } from 'hono';
import type { Claims } from './session';
import { whoAsks } from './session';

type Row = Record<string, any>;

export interface Column {
  typeName: 'string' | 'enum' | 'int32' | 'decimal' | 'dateTime' | 'boolean' | 'string[]';
  /** Offered as a filter. */
  filterable?: boolean;
  /** Offered as a button of its own above the list. */
  isDefaultFilter?: boolean;
}

export interface ListOptions {
  rows: (user: Claims, query: Record<string, string>) => Row[];
  /** By property name, in the order of the filters. */
  columns?: Record<string, Column>;
  permissions?: Row;
  /** The summary that some lists send beside their rows. */
  data?: (rows: Row[]) => unknown;
  /** Where the page is read instead of "<base>/AdvancedFilters". */
  listPath?: string;
}

interface FilterEntry {
  propertyName: string;
  operator: string;
  value?: unknown[];
  from?: number | string | null;
  to?: number | string | null;
}

const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase();

const asNumber = (value: unknown) =>
  typeof value === 'string' && Number.isNaN(Number(value)) ? Date.parse(value) / 1000 : Number(value);

const isGiven = (bound: unknown) => bound !== null && bound !== undefined && bound !== '';

function matches(row: Row, { propertyName, operator, value, from, to }: FilterEntry, column?: Column) {
  const own = row[propertyName] ?? null;
  if (/^between$/i.test(operator)) {
    const number = asNumber(own);
    // A day is sent as its first second and means all of it.
    const end = Number(to) + (column?.typeName === 'dateTime' ? 86_399 : 0);
    return own !== null && (!isGiven(from) || number >= Number(from)) && (!isGiven(to) || number <= end);
  }
  const owned = Array.isArray(own) ? own : [own === '' ? null : own];
  return (value ?? []).some((wanted) =>
    owned.some((one) => one === wanted || String(one) === String(wanted)),
  );
}

function compare(a: unknown, b: unknown) {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return plain(a) < plain(b) ? -1 : plain(a) > plain(b) ? 1 : 0;
}

/** The one handler of every list: filters, searches, sorts and pages, and tells which filters there are. */
export function addList(api: Hono, base: string, options: ListOptions) {
  const { rows, columns = {}, permissions = {}, data } = options;

  const readPage = (user: Claims, query: Record<string, string>, body: Row) => {
    const filters: FilterEntry[] = body.filters ?? [];
    const search = body.globalSearch;
    let found = rows(user, query).filter((row) =>
      filters.every((filter) => matches(row, filter, columns[filter.propertyName])),
    );
    if (search?.targetValue) {
      const wanted = plain(search.targetValue);
      found = found.filter((row) =>
        (search.searchColumns ?? Object.keys(row)).some((key: string) => plain(row[key]).includes(wanted)),
      );
    }
    if (query.sortField) {
      const direction = /desc/i.test(query.sortOrder ?? '') ? -1 : 1;
      const key = query.sortField;
      // What has no value stands last in either direction.
      found = found.toSorted(
        (a, b) => Number(a[key] === null) - Number(b[key] === null) || direction * compare(a[key], b[key]),
      );
    }
    const size = Number(query.pageSize ?? 15);
    const start = (Number(query.page ?? 1) - 1) * size;
    return {
      list: found.slice(start, start + size),
      totalCount: found.length,
      permissions,
      data: data?.(found) ?? null,
    };
  };

  const path = `/${options.listPath ?? `${base}/AdvancedFilters`}`;
  api.post(path, async (c) =>
    c.json(readPage(whoAsks(c), c.req.query(), await c.req.json().catch(() => ({})))),
  );
  api.get(path, (c) => c.json(readPage(whoAsks(c), c.req.query(), {})));

  api.get(`/${base}/QueryOptions`, (c) => {
    const key = c.req.query('queryField') ?? '';
    const values = new Set(rows(whoAsks(c), c.req.query()).flatMap((row) => row[key] ?? null));
    return c.json({ list: [...values].sort(compare) });
  });

  api.get(`/${base}/Metadata`, (c) =>
    c.json(
      Object.entries(columns).map(([propertyName, column], filterOrder) => ({
        filterable: false,
        isDefaultFilter: false,
        hidden: column.typeName !== 'string',
        ...column,
        propertyName,
        filterOrder,
      })),
    ),
  );
}
