import type { FilterProperty } from '#/core/filters/FilterProperty';
import { filterRows } from './offlineFilters';

const properties = {
  id: 'int',
  name: 'string?',
  units: 'StringValue[]',
  status: 'string?',
  isLate: 'bool?',
  rent: 'float?',
  size: 'int?',
  start: 'date?',
};

const rows = [
  { id: 1, name: 'ÉLISE Smith', units: ['101'], status: 'Active', isLate: true, rent: 900, size: 3_000_000 },
  {
    id: 2,
    name: 'Marcus',
    units: ['Blacksmith'],
    status: 'All',
    isLate: false,
    rent: 1000,
    start: '2024-03-05',
  },
  { id: 3, name: null, units: [], status: null, isLate: null, rent: null, start: '2024-03-05T23:59:59' },
  { id: 4, name: 'Omar', units: ['101', '102'], status: 'Past', rent: 1100, start: '2024-03-06T00:00:00' },
];

const filter = (key: string, type: string, value: unknown, transform?: number) =>
  ({ key, type, value, transform }) as FilterProperty;

test.each<[string, string, FilterProperty[], number[]]>([
  ['nothing asked', '', [], [1, 2, 3, 4]],
  ['a search in texts and lists of texts', 'smi ', [], [1, 2]],
  ['accents and case', 'élise', [], [1]],
  ['no accents', 'ELISE', [], [1]],
  ['options, where "All" fits any', '', [filter('status', 'LIST', ['Past'])], [2, 4]],
  ['options in a list of texts', '', [filter('units', 'LIST', ['102', '7'])], [4]],
  ['"None"', '', [filter('units', 'LIST', ['None'])], [3]],
  ['"None" as the server names it', '', [filter('status', 'LIST', [null])], [2, 3]],
  ['no', '', [filter('isLate', 'BOOL', false)], [2]],
  ['a range without its bounds', '', [filter('rent', 'NUMBER_RANGE', ['900', '1100'])], [2]],
  ['a range open below', '', [filter('rent', 'NUMBER_RANGE', ['', 1000])], [1]],
  ['a range in megabytes', '', [filter('size', 'NUMBER_RANGE', [2, 4], 1048576)], [1]],
  ['a whole day', '', [filter('start', 'DATE', '2024-03-05')], [2, 3]],
  ['days from one on', '', [filter('start', 'DATE', ['2024-03-06', null])], [4]],
  ['a range that is not set', '', [filter('rent', 'NUMBER_RANGE', [null, null])], [1, 2, 3, 4]],
  ['what the rows do not hold', '', [filter('city', 'LIST', ['Ottawa'])], [1, 2, 3, 4]],
  ['a search among filtered rows', '10', [filter('status', 'LIST', ['Past'])], [4]],
])('%s', (_, search, filters, ids) => {
  expect(filterRows(rows, properties, search, filters).map(({ id }) => id)).toEqual(ids);
});

test('of a row that is made of lines those stay that fit', () => {
  const weeks = [
    { id: 1, lines: [{ name: 'Anna' }, { name: 'Omar' }] },
    { id: 2, lines: [{ name: 'Omar' }] },
    { id: 3, lines: null },
  ];
  const of = { id: 'int', name: 'string?', lines: 'WorkedHoursSubList[]' } as const;
  const anna = [{ id: 1, lines: [{ name: 'Anna' }] }];
  expect(filterRows(weeks, of, '', [filter('name', 'LIST', ['Anna'])])).toEqual(anna);
  expect(filterRows(weeks, of, 'anna')).toEqual(anna);
  expect(filterRows(weeks, of)).toEqual(weeks);
});
