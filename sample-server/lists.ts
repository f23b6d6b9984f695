import type { Context, Hono } from 'hono';
import { localUnix } from '#/core/filters/dateRangeFilters';
import { plain } from './company';
import type { Claims } from './session';
import { whoAsks } from './session';

export type Row = Record<string, any>;

/** These fields of a record and no others: only(file, 'id fileName'). */
export const only = (record: Row, names: string): Row =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, record[name]]));

export interface Column {
  /** Texts ("string") are searched too. */
  typeName: 'string' | 'enum' | 'int32' | 'decimal' | 'dateTime' | 'boolean' | 'string[]';
  /** Offered as a filter. */
  filterable?: boolean;
  /** Offered as a button of its own above the list. */
  isDefaultFilter?: boolean;
  /** False: searched too, though it is no plain text. */
  hidden?: boolean;
}

// The usual ones.
export const text: Column = { typeName: 'string' };
export const choice: Column = { typeName: 'string', filterable: true };
export const chip: Column = { ...choice, isDefaultFilter: true };
export const pickOne: Column = { typeName: 'enum', filterable: true };
export const names: Column = { typeName: 'string[]', filterable: true };
export const day: Column = { typeName: 'dateTime', filterable: true };
export const amount: Column = { typeName: 'decimal', filterable: true };

export interface ListOptions {
  /**
   * All rows that this user may see. `params` holds the names in the path and those after the "?"; `language` is that
   * of the texts.
   */
  rows: (user: Claims, params: Record<string, string>, language?: string) => Row[];
  /** By property name, in the order of the filters. */
  columns?: Record<string, Column>;
  permissions?: Row | ((user: Claims) => Row);
  /** What is sent of the rows that fit, where that is not the rows themselves but their totals. */
  group?: (rows: Row[]) => Row[];
  /** The summary that some lists send beside their rows. */
  data?: (rows: Row[], params: Record<string, string>) => unknown;
}

interface FilterEntry {
  propertyName: string;
  /** In capitals or not: "between" takes `from` and `to`, all others `value`. */
  operator: string;
  /** Only the filters of a list's own dialog have one. */
  type?: string;
  value?: unknown[];
  from?: number | string | null;
  to?: number | string | null;
}

const isGiven = (value: unknown) => value !== null && value !== undefined && value !== '';
const isDate = (value: unknown) => typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value);

/** A date in seconds. A day without a time is a local one, as in the app. */
const toNumber = (value: any) =>
  isDate(value) ? Date.parse(value.length === 10 ? `${value}T00:00` : value) / 1000 : Number(value);

function isBetween(own: unknown, from: unknown, to: unknown, type?: string) {
  const seconds = toNumber(own);
  // A list's own dialog names days by the clock on the wall, all other filters by real seconds.
  const number = type === 'dateTime' ? localUnix(seconds) : seconds;
  // A day is named by its first second and means all of it. Some spans end with a last second of their own.
  const end = isDate(own) && Number(to) % 60 === 0 ? Number(to) + 86_399 : Number(to);
  return isGiven(own) && (!isGiven(from) || number >= Number(from)) && (!isGiven(to) || number <= end);
}

const isSame = (own: unknown, wanted: unknown, type?: string) =>
  isDate(own) && typeof wanted === 'number'
    ? isBetween(own, wanted, wanted, type)
    : String(own ?? '') === String(wanted ?? '') || (!isGiven(own) && wanted === 'None');

function matches(row: Row, { propertyName, operator, type, value = [], from, to }: FilterEntry) {
  const own = row[propertyName];
  if (/^between$/i.test(operator)) return isBetween(own, from, to, type);
  return [own].flat().some((one) => value.some((wanted) => isSame(one, wanted, type)));
}

function compare(a: unknown, b: unknown) {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return plain(a) < plain(b) ? -1 : plain(a) > plain(b) ? 1 : 0;
}

/** The rows that fit the filters and the search of a request. */
export async function selectRows(c: Context, rows: Row[]) {
  const { filters, globalSearch: search }: Row = c.req.method === 'POST' ? await c.req.json() : {};
  const found = rows.filter((row) => (filters ?? []).every((filter: FilterEntry) => matches(row, filter)));
  if (!search?.targetValue) return found;
  const wanted = plain(search.targetValue);
  return found.filter((row) =>
    (search.searchColumns ?? Object.keys(row)).some((key: string) => plain(row[key]).includes(wanted)),
  );
}

/**
 * The one handler of every list: filters, searches, sorts and pages, and tells which filters there are.
 * "GET /<base>" gives the same rows, all of them unless a page is asked for.
 */
export function addList(api: Hono, base: string, options: ListOptions) {
  const { rows, columns = {}, permissions = {}, group, data } = options;
  const paramsOf = (c: Context) => ({ ...c.req.query(), ...c.req.param() });
  const rowsFor = (c: Context) => rows(whoAsks(c), paramsOf(c), c.req.header('Accept-Language'));

  async function readPage(c: Context) {
    const selected = await selectRows(c, rowsFor(c));
    let found = group?.(selected) ?? selected;
    const { sortField: key, sortOrder = '', page = 1, pageSize = found.length } = c.req.query();
    if (key) {
      const direction = /desc/i.test(sortOrder) ? -1 : 1;
      // What has no value stands last in either direction.
      found = found.toSorted(
        (a, b) => Number(!isGiven(a[key])) - Number(!isGiven(b[key])) || direction * compare(a[key], b[key]),
      );
    }
    const start = (Number(page) - 1) * Number(pageSize);
    return c.json({
      list: found.slice(start, start + Number(pageSize)),
      totalCount: found.length,
      permissions: typeof permissions === 'function' ? permissions(whoAsks(c)) : permissions,
      data: data?.(selected, paramsOf(c)) ?? null,
    });
  }
  api.post(`/${base}/AdvancedFilters`, readPage);
  api.get(`/${base}/AdvancedFilters`, readPage);
  api.get(`/${base}`, readPage);
  // The board above a list asks for its summary alone.
  api.post(`/${base}/action/GetDashboard`, readPage);

  api.get(`/${base}/QueryOptions`, (c) => {
    const key = c.req.query('queryField') ?? '';
    return c.json({ list: [...new Set(rowsFor(c).flatMap((row) => row[key] ?? null))].sort(compare) });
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
