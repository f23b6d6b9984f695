import { dayjs } from '../dates';
import { getTimeStampFromValue, getTimeStampValue, getTimeStampValueWithTimeZone } from './dateRangeFilters';
import type { FilterType } from './FilterProperty';
import { FilterProperty } from './FilterProperty';
import { customFilterBody, generateFilterBody, generateSearchBody, getIfShowCancelled } from './filterBody';
import { metadataFilterBuilder } from './metadataFilterBuilder';

const filter = (type: FilterType, value: unknown, more?: Partial<FilterProperty>): FilterProperty => ({
  ...FilterProperty.state('key', 'Label', type),
  value,
  ...more,
});
const midnight = (day: number) => new Date(2024, 2, day).getTime() / 1000;

describe('a filter in the body of a list request', () => {
  test.each<[string, FilterProperty, object | null]>([
    ['BOOL off is a condition', filter('BOOL', false), { operator: 'equals', value: [false] }],
    ['BOOL unset', filter('BOOL', null), null],
    ['one day', filter('DATE', '2024-03-05'), { operator: 'between', from: midnight(5), to: midnight(5) }],
    [
      'two days, read back from the cache',
      filter('DATE', JSON.parse(JSON.stringify([new Date(2024, 2, 5, 17), dayjs('2024-03-07')]))),
      { operator: 'between', from: midnight(5), to: midnight(7) },
    ],
    [
      'an open span',
      filter('DATE', ['2024-03-05', '']),
      { operator: 'between', from: midnight(5), to: null },
    ],
    ['two empty dates', filter('DATE', ['', null]), null],
    [
      'megabytes',
      filter('NUMBER_RANGE', [null, '5'], { transform: 1_048_576 }),
      { operator: 'Between', from: '', to: 5_242_880 },
    ],
    ['from zero', filter('NUMBER_RANGE', [0, null]), { operator: 'Between', from: 0, to: '' }],
    ['an empty range', filter('NUMBER_RANGE', ['', null]), null],
    [
      'LIST, without a value or with "None" as a word of the server’s',
      filter('LIST', [null, 'None']),
      { operator: 'in', value: [null, 'None'] },
    ],
    ['ENUM "None"', filter('ENUM', [null]), { operator: 'in', value: [null] }],
    [
      'ENUM with a chip, "None"',
      filter('ENUM', [null, 'Condo'], { isStick: true }),
      { operator: 'in', value: ['None', 'Condo'] },
    ],
    ['LIST unset', filter('LIST', []), null],
    ['the switch for cancelled items', filter('BOOL', true, { key: 'isShowCancelled' }), null],
  ])('%s', (_, one, entry) => {
    expect(generateFilterBody([one])).toEqual(entry ? [{ propertyName: 'key', ...entry }] : []);
  });

  test('a search and the switch stand apart', () => {
    expect(generateSearchBody('elm', ['name'])).toEqual({ searchColumns: ['name'], targetValue: 'elm' });
    expect(generateSearchBody('', ['name'])).toBeNull();
    expect(getIfShowCancelled([filter('BOOL', true, { key: 'isShowCancelled' })])).toBe(true);
    expect(getIfShowCancelled([filter('BOOL', false, { key: 'isShowCancelled' })])).toBe(false);
    expect(generateFilterBody(null)).toBeNull();
  });
});

test('a preset means the days seen from the request, not from the choice', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 50) });
  const today = filter('DATE', 'DAY');
  const own = { operator: 'Between', propertyName: 'startTime', type: 'dateTime', preset: 'WEEK' };
  expect(generateFilterBody([today])).toMatchObject([{ from: midnight(5), to: midnight(5) }]);
  jest.setSystemTime(new Date(2024, 2, 6, 0, 10));
  expect(generateFilterBody([today])).toMatchObject([{ from: midnight(6), to: midnight(6) }]);
  expect(customFilterBody([own])).toEqual([
    {
      operator: 'Between',
      propertyName: 'startTime',
      type: 'dateTime',
      from: Date.UTC(2024, 2, 3) / 1000,
      to: Date.UTC(2024, 2, 10) / 1000 - 1,
    },
  ]);
  jest.useRealTimers();
});

test('choosing, leaving out and clearing options', () => {
  const both = FilterProperty.setValue(filter('LIST', ['a'], { values: ['a', 'b'] }), true, 'b');
  expect(both.value).toEqual(['a', 'b']);
  expect(FilterProperty.setValue(both, false, 'a').value).toEqual(['b']);
  expect(FilterProperty.clear(both)).toMatchObject({ value: [], values: ['a', 'b'] });
});

test("filters and searched columns from the server's metadata", () => {
  const property = (propertyName: string, typeName: string, filterOrder: number, more = {}) => ({
    propertyName,
    typeName,
    filterOrder,
    filterable: true,
    hidden: false,
    ...more,
  });
  const metadata = [
    property('subStatus', 'enum', 3, { isDefaultFilter: true }),
    property('status', 'enumList', 1, { isDefaultFilter: true, hidden: undefined }),
    property('somethingNew', 'decimal', 2),
    property('secret', 'string', 0, { filterable: false, hidden: true }),
    property('ownDialog', 'dateTime', 4),
  ];
  const filters = metadataFilterBuilder.buildFilters(metadata, 'leases.filter', ['ownDialog']);
  expect(filters.map(({ key, type, isStick }) => [key, type, !!isStick])).toEqual([
    ['status', 'LIST', true],
    ['somethingNew', 'NUMBER_RANGE', false],
    ['subStatus', 'ENUM', false],
  ]);
  expect(filters[1]?.name).toBe('somethingNew');
  expect(metadataFilterBuilder.searchColumns(metadata)).toEqual(['somethingNew', 'subStatus', 'ownDialog']);
});

test('spans begin at local midnight, read as if it were UTC', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 6, 15, 30) });
  const utc = (month: number, day: number) => Date.UTC(2024, month - 1, day) / 1000;
  expect(getTimeStampFromValue('LAST_30_DAYS')).toBe(utc(2, 5));
  expect(getTimeStampFromValue('LAST_3_MONTHS')).toBe(Date.UTC(2023, 11, 6) / 1000);
  expect(getTimeStampFromValue('WEEK')).toBe(utc(3, 3));
  expect(getTimeStampFromValue('MONTH')).toBe(utc(3, 6) + 15.5 * 3600);
  expect(getTimeStampValue()).toBe(utc(3, 6));
  expect(getTimeStampValue('2024-03-05')).toBe(utc(3, 5));
  expect(getTimeStampValueWithTimeZone('2024-03-05')).toBe(midnight(5));
  jest.useRealTimers();
});
