import type { FilterProperty } from '#/core/filters/FilterProperty';
import type { Method } from './apiEndpoints';

type PropertyType = 'int' | 'int?' | 'float?' | 'string' | 'string?' | 'bool' | 'bool?' | 'date' | 'date?';

export interface SortParams {
  sortField: string;
  /** "ascend" unless set. */
  sortOrder?: string;
}

/** What the cache keeps of a row. */
export interface ListSchema {
  name: string;
  /** The property that tells two rows apart. */
  primaryKey: string;
  /**
   * Everything else of a row is dropped. "StringValue[]" is a list of texts; any other name stands for a
   * sub-record ("Space?", "Space[]"), which is kept as served.
   */
  properties: Record<string, PropertyType | 'StringValue[]' | (string & {})>;
  /** Sent with every request, unless the user chose another order. */
  defaultSortField?: SortParams;
  /** The properties that hold what the server sorts by, where their names differ. */
  sortColumns?: Record<string, string>;
}

interface Kinds {
  int: number;
  'int?': number | null;
  'float?': number | null;
  string: string;
  'string?': string | null;
  bool: boolean;
  'bool?': boolean | null;
  date: string;
  'date?': string | null;
  'StringValue[]': string[];
}

/** The type of a row, from the `properties` that its schema keeps (written `as const`). */
export type RowOf<Properties> = {
  -readonly [Name in keyof Properties]: Properties[Name] extends keyof Kinds ? Kinds[Properties[Name]] : any;
};

/**
 * A list record: what `DataService` needs to know of one kind of record. Plain ones are an object
 * (`Lease satisfies ListModel<LeaseRow>`), those with variants a function that makes it (`Ticket('OPEN')`).
 * Paths carry no leading "/", except `listUrl`, which is used as it is.
 */
export interface ListModel<Row = any> {
  /** List: "/<baseUrl>/AdvancedFilters"; details: "/<baseUrl>/<id>/". */
  baseUrl: string;
  /** Replaces "/<baseUrl>/AdvancedFilters". */
  listUrl?: string;
  /** Replaces `baseUrl` for details and documents. */
  detailsUrl?: string;
  /** What follows the id of a detail request; null leaves the last "/" out too. */
  urlSuffix?: string | null;
  /** "GET" unless set. */
  detailsMethod?: Method;
  /** The body of a "POST"; unless set, it has neither filters nor a search. */
  detailsBody?: object;
  /** The list's summary figures. */
  dashboardUrl?: string;

  /** Where filters, permissions and details are stored. What has no key is not kept. */
  filtersKey?: string;
  permissionsKey?: string;
  detailsKey?: string;

  /** The server tells the filters and the searched columns; else `getFilterProperties` and `searchParams` do. */
  useMetadata?: boolean;
  /** The texts that label the server's filters, such as "leases.filter"; the searched columns are stored under it. */
  modelKey?: string;
  /** Properties that the list's own filter dialog handles. */
  customFiltersKeys?: string[];
  getFilterProperties?(): FilterProperty[];
  searchParams?: string[];

  /** Required for lists; a record that only has details needs none. */
  schema?: ListSchema;
  /** Query parameters that are added while the filter "isShowCancelled" is on. */
  listParams?: Record<string, unknown>;
  /** 15 rows unless set. */
  pageSize?: number;

  /** Other lists of the same records, each with a copy of its own: what changes here changes there too. */
  alsoIn?(): ListModel[];
  /** The record that a row opens when it is not the row's own, and the row's property that holds its id. */
  opens?: ListModel;
  openedBy?: string;
  getDetailsRoute?(data: any, permissions: any): { route: string; params?: Record<string, any> };
  /** Narrows the rows that are drawn. */
  filter?(rows: Row[], currentFilters: FilterProperty[]): Row[];
}
