import { readDate } from '#/core/dates';
import { daysOf } from '#/core/filters/dateRangeFilters';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { plain } from '#/core/text';
import type { ListSchema } from './ListModel';

type Row = Record<string, any>;
type Matches = (own: any) => boolean;

const isGiven = (value: unknown) => value !== null && value !== undefined && value !== '';

/** How each kind of filter reads a row's value. Kinds that are missing here don't narrow the rows. */
const matchers: Record<string, (filter: FilterProperty) => Matches> = {
  BOOL:
    ({ value }) =>
    (own) =>
      own === Boolean(value),

  LIST: ({ value }) => {
    const wanted = new Set(['all', ...value.map((one: unknown) => plain(one ?? 'none'))]);
    return (own) => {
      const given = [own].flat().filter(isGiven);
      return given.length ? given.some((one) => wanted.has(plain(one))) : wanted.has('none');
    };
  },

  NUMBER_RANGE: ({ value, transform }) => {
    const [low, high] = value.map((bound: unknown) =>
      isGiven(bound) ? Number(bound) * (transform ?? 1) : Number.NaN,
    );
    return (own) => isGiven(own) && !(own <= low) && !(own >= high);
  },

  DATE: ({ value }) => {
    const [from, to] = daysOf(value);
    const start = isGiven(from) ? readDate(from).startOf('day').valueOf() : Number.NEGATIVE_INFINITY;
    const end = isGiven(to) ? readDate(to).endOf('day').valueOf() : Number.POSITIVE_INFINITY;
    return (own) => {
      const time = readDate(own).valueOf();
      return isGiven(own) && time >= start && time <= end;
    };
  },
};

/** The rows that a search text and filters select, much as the server would. */
export function filterRows(
  rows: Row[],
  properties: ListSchema['properties'],
  search = '',
  filters: FilterProperty[] = [],
): Row[] {
  const texts = Object.keys(properties).filter((key) =>
    /^(string\??|StringValue\[\])$/.test(properties[key]!),
  );
  const wanted = texts.length ? plain(search) : '';
  // A list can be filtered by more than its rows hold.
  const conditions = filters
    .filter((filter) => filter.key in properties && FilterProperty.isSet(filter) && filter.type in matchers)
    .map((filter) => ({ key: filter.key, matches: matchers[filter.type]!(filter) }));

  const fits = (row: Row) =>
    conditions.every(({ key, matches }) => matches(row[key])) &&
    (!wanted || plain(texts.flatMap((key) => row[key] ?? []).join('\n')).includes(wanted));

  const ofLines = Object.keys(properties).find((key) => properties[key]!.endsWith('SubList[]')) ?? '';
  return rows.flatMap((row) => {
    const lines: Row[] | null | undefined = row[ofLines];
    if (!lines?.length) return fits(row) ? row : [];
    // Of a row that is made of lines those stay that fit.
    const fitting = lines.filter((line) => fits({ ...row, ...line }));
    return fitting.length ? { ...row, [ofLines]: fitting } : [];
  });
}
