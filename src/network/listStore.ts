import { FilterProperty } from '#/core/filters/FilterProperty';
import { createTurns } from '#/core/inTurn';
import { stringToArray } from '#/core/text';
import { all, run } from '#/platform/database';
import type { ListSchema, SortParams } from './ListModel';
import { filterRows } from './offlineFilters';

type Row = Record<string, any>;

export interface CachedList {
  /** Its table and the path that it came from: lease 2 never shows the bills of lease 1. */
  name: string;
  schema: ListSchema;
}

interface Page {
  offset?: number;
  count: number;
  search?: string;
  filters?: FilterProperty[];
  /** Rows come as the server sent them when absent, or when they lack what it sorts by. */
  sort?: Partial<SortParams>;
}

const toTexts = (value: any) => (Array.isArray(value) ? value : stringToArray(value));

/** The rows as lists use them: only what the schema names, and lists of texts always as lists. */
export const toValidJsonArray = (rows: Row[], properties: ListSchema['properties']): Row[] =>
  rows.map((row) =>
    Object.fromEntries(
      Object.entries(properties).map(([key, type]) => [
        key,
        type === 'StringValue[]' ? toTexts(row[key]) : row[key],
      ]),
    ),
  );

/** Rows kept under another schema are not read: after an update the app may expect more of a row. */
const fingerprint = ({ schema: { primaryKey, properties } }: CachedList) =>
  [...JSON.stringify([primaryKey, properties])].reduce(
    (hash, letter) => (Math.imul(hash, 31) + letter.charCodeAt(0)) | 0,
    0,
  );

/** One after the other: a reader finds all that was written before, and never half of it. */
const inTurn = createTurns();

async function lastPlace(list: CachedList) {
  const [row] = await all<{ place: number | null }>(
    'select max(place) as place from list_rows where list = ?',
    [list.name],
  );
  return row?.place ?? 0;
}

/** New rows follow after `place`. Known ones stay where they are, unless `moves`. */
const write = (list: CachedList, rows: Row[], place: number, moves = false) =>
  run(
    `insert into list_rows (list, key, schema, place, row)
     select ?1, json_extract(value, ?2), ?3, ?4 + 1 + key, value from json_each(?5)
     where json_extract(value, ?2) is not null
     on conflict do update set schema = excluded.schema, row = excluded.row,
       place = iif(?6, excluded.place, place)`,
    [
      list.name,
      `$."${list.schema.primaryKey}"`,
      fingerprint(list),
      place,
      JSON.stringify(toValidJsonArray(rows, list.schema.properties)),
      moves ? 1 : 0,
    ],
  );

async function find(list: CachedList, key: string | number): Promise<Row | undefined> {
  const [found] = await all<{ row: string }>('select row from list_rows where list = ? and key = ?', [
    list.name,
    String(key),
  ]);
  return found && JSON.parse(found.row);
}

/** The rows of every list, kept on the device. */
export const listStore = {
  read: (list: CachedList, { offset = 0, count, search, filters = [], sort }: Page): Promise<Row[]> =>
    inTurn(async () => {
      const isPlain = !search && !filters.some(FilterProperty.isSet);
      const { sortField = '', sortOrder } = sort ?? {};
      const column = list.schema.sortColumns?.[sortField] ?? sortField;
      const direction = sortOrder === 'descend' ? 'desc' : 'asc';
      // Only names of the schema get into the statement.
      const order =
        column in list.schema.properties ? `row ->> '${column}' collate nocase ${direction} nulls last,` : '';
      const found = await all<{ row: string }>(
        `select row from list_rows where list = ? and schema = ? order by ${order} place limit ? offset ?`,
        [list.name, fingerprint(list), isPlain ? count : -1, isPlain ? offset : 0],
      );
      const rows: Row[] = found.map(({ row }) => JSON.parse(row));
      if (isPlain) return rows;
      return filterRows(rows, list.schema.properties, search, filters).slice(offset, offset + count);
    }),

  /** Puts a fresh first page in place of all rows. Those are removed last, so that a failure loses nothing. */
  replace: (list: CachedList, rows: Row[]) =>
    inTurn(async () => {
      const place = await lastPlace(list);
      await write(list, rows, place, true);
      await run('delete from list_rows where list = ? and place <= ?', [list.name, place]);
    }),

  upsert: (list: CachedList, rows: Row[]) => inTurn(async () => write(list, rows, await lastPlace(list))),

  find: (list: CachedList, key: string | number) => inTurn(() => find(list, key)),

  /** The changed row, or just the changes when it is not kept. */
  patch: (list: CachedList, key: string | number, changes: Row): Promise<Row> =>
    inTurn(async () => {
      const found = await find(list, key);
      if (!found) return changes;
      const row = { ...found, ...changes };
      await write(list, [row], 0);
      return row;
    }),

  clearAll: () => inTurn(() => run('delete from list_rows')),
};
