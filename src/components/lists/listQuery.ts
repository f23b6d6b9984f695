import { escapeRegExp, uniqBy } from 'es-toolkit';
import { FilterProperty } from '#/core/filters/FilterProperty';

/** What the user looks for, all of it: this record fills the bar and asks the server, its refresh and the cache. */
export interface Chosen {
  search: string;
  /** The filters that are set. */
  filters: FilterProperty[];
  showCancelled?: boolean;
  /** The `value` of a `SortField`. */
  order?: string;
}

export interface SortField {
  name: string;
  value: string;
  /** The server's field. */
  fieldName: string;
  sortOrder?: string;
}

export function sortParams(order?: string, sortableFields: SortField[] = []) {
  const chosen = sortableFields.find(({ value }) => value === order);
  if (!chosen) return undefined;
  const { fieldName: sortField, sortOrder } = chosen;
  return sortOrder ? { sortField, sortOrder } : { sortField };
}

/** One entry a key; the first ones win. */
export const mergeFilters = (first: FilterProperty[] = [], others: FilterProperty[]) =>
  uniqBy([...first, ...others], ({ key }) => key);

/** The filters that the list offers, each with the value that is sent. */
export const withValues = (definitions: FilterProperty[], sent: FilterProperty[]) =>
  definitions.map((definition) => {
    const found = sent.find(({ key }) => key === definition.key);
    return found ? { ...definition, value: found.value } : FilterProperty.clear(definition);
  });

/** "Unit 101" finds 101 in the list of units. A prefix counts only as a whole word. */
export function removePrefix(search: string, prefixes?: (string | undefined)[]) {
  if (!prefixes) return search;
  const text = search.toLowerCase();
  const found = prefixes.find(
    (prefix) => prefix && new RegExp(`^${escapeRegExp(prefix.toLowerCase())}(?!\\p{L})`, 'u').test(text),
  );
  return found ? text.slice(found.length).trim() : text;
}

/** One page behind the others; a row that moved meanwhile shows once, with its newest values. */
export function appendPage<Row>(rows: Row[], page: Row[], keyOf: (row: Row) => unknown) {
  const newest = new Map(page.map((row) => [keyOf(row), row]));
  const refreshed = rows.map((row) => newest.get(keyOf(row)) ?? row);
  return uniqBy([...refreshed, ...page], keyOf);
}
