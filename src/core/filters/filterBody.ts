import type { DateInput } from '../dates';
import { readDate } from '../dates';
import { boundsOf, daysOf } from './dateRangeFilters';
import { FilterProperty } from './FilterProperty';

/** One condition of a list request, made from a filter that is set. */
export type FilterEntry = { propertyName: string } & (
  | { operator: 'equals' | 'in'; value: unknown[] }
  | { operator: 'between'; from: number | null; to: number | null }
  | { operator: 'Between'; from: number | ''; to: number | '' }
);

/** A condition that a list's own filter dialog makes. */
export interface CustomFilterEntry {
  /** One of `constants.APIFilterOperatorType`. */
  operator: string;
  propertyName: string;
  /** One of `constants.FilterDataType`. */
  type: string;
  value?: unknown[];
  from?: number;
  to?: number;
  /** One of `DefaultDateTimeFilterOptions` in place of the bounds, which are then worked out at each request. */
  preset?: string;
}

/** The entries as the server gets them. */
export const customFilterBody = (entries: CustomFilterEntry[] = []) =>
  entries.map(({ preset, ...entry }) => (preset ? { ...entry, ...boundsOf(preset) } : entry));

/** What such a dialog hands over: its conditions, and its own choices to open with the next time. */
export interface CustomFilters<Choices = any> {
  filters: CustomFilterEntry[];
  plainFilters: Choices;
}

export interface GlobalSearch {
  searchColumns: string[] | null;
  targetValue: string;
}

/** The day's start, in unix seconds. */
const dayStart = (day: DateInput | null) => (day ? readDate(day).startOf('day').unix() : null);

const bound = (value: number | string | null, factor: number) =>
  value === null || value === undefined || value === '' ? '' : Number(value) * factor;

function toEntry({ key: propertyName, type, value, transform, isStick }: FilterProperty): FilterEntry | [] {
  switch (type) {
    case 'BOOL':
      return { propertyName, operator: 'equals', value: [value] };
    case 'DATE': {
      const [from, to] = daysOf(value);
      return { propertyName, operator: 'between', from: dayStart(from), to: dayStart(to) };
    }
    case 'NUMBER_RANGE': {
      const [from, to] = value;
      const factor = transform ?? 1;
      return { propertyName, operator: 'Between', from: bound(from, factor), to: bound(to, factor) };
    }
    case 'LIST':
      return { propertyName, operator: 'in', value };
    case 'ENUM':
      // For a filter with a chip the server knows "None" as a word.
      return {
        propertyName,
        operator: 'in',
        value: isStick ? value.map((one: unknown) => one ?? 'None') : value,
      };
    default:
      return [];
  }
}

const showCancelled = 'isShowCancelled';

/** The `filters` of a list request. */
export function generateFilterBody(filters: FilterProperty[]): FilterEntry[];
export function generateFilterBody(filters: FilterProperty[] | null | undefined): FilterEntry[] | null;
export function generateFilterBody(filters: FilterProperty[] | null | undefined) {
  if (!filters) return null;
  return filters
    .filter((filter) => FilterProperty.isSet(filter) && filter.key !== showCancelled)
    .flatMap(toEntry);
}

/** The `globalSearch` of a list request. */
export const generateSearchBody = (
  search: string | null | undefined,
  searchColumns: string[] | null,
): GlobalSearch | null => (search?.trim() ? { searchColumns, targetValue: search.trim() } : null);

/** Whether the switch for cancelled items is on. It is no condition: it adds query parameters. */
export const getIfShowCancelled = (filters: FilterProperty[] | null | undefined) =>
  !!filters?.some(({ key, value }) => key === showCancelled && value === true);
