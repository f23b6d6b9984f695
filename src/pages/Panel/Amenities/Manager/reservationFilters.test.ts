import { dateLocale } from '#/core/dates';
import { customFilterBody } from '#/core/filters/filterBody';
import type { ReservationChoices } from './reservationFilters';
import { toReservationFilters } from './reservationFilters';

const DAY = 86_400;
/** The start of a day, in seconds of the wall clock. */
const on = (day: string) => Date.parse(`${day}T00:00:00Z`) / 1000;

// A Wednesday.
beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2024, 4, 15, 13) });
  dateLocale.setWeekStart(1);
});
afterAll(() => jest.useRealTimers());

test.each<[string, NonNullable<ReservationChoices['date']>, number, number]>([
  ['the week that the list begins with', { option: 'WEEK' }, on('2024-05-12'), on('2024-05-19') - 1],
  ['a chosen week', { option: 'WEEK', day: '2024-05-15' }, on('2024-05-13'), on('2024-05-19')],
  ['the week that a Sunday ends', { option: 'WEEK', day: '2024-05-19' }, on('2024-05-13'), on('2024-05-19')],
  ['a month', { option: 'MONTH', day: '2024-02-10' }, on('2024-02-01'), on('2024-02-29')],
  ['a day', { option: 'DAY', day: '2024-05-20' }, on('2024-05-20'), on('2024-05-20') + DAY - 1],
  ['an exact date', { option: 'CUSTOM', day: '2024-05-20' }, on('2024-05-20'), on('2024-05-20') + DAY - 1],
  ['a range', { option: 'CUSTOM', day: '2024-05-20', to: '2024-06-02' }, on('2024-05-20'), on('2024-06-02')],
])('the dates of %s', (_, date, from, to) => {
  const { filters, plainFilters } = toReservationFilters({ date });
  expect(customFilterBody(filters)).toEqual([
    { operator: 'Between', propertyName: 'reservationDate', type: 'dateTime', from, to },
  ]);
  expect(plainFilters).toEqual({ date });
});

test('one choice can stand for two statuses', () => {
  const choices = { status: 'InProgressOrUpcoming', subStatus: 'Pending' };
  expect(toReservationFilters(choices).filters).toMatchObject([
    { propertyName: 'status', value: ['InProgress', 'Upcoming'] },
    { propertyName: 'subStatus', value: ['Pending'] },
  ]);
  expect(toReservationFilters({}).filters).toEqual([]);
});
