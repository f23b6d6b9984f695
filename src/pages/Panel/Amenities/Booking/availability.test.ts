import { strings } from '#/core/texts/strings';
import {
  buildAvailableSlots,
  buildClosureCreateData,
  buildEmployeeReservationCreateData,
  buildTenantReservationCreateData,
  getDurationOptions,
} from './availability';

beforeAll(() => strings.setLanguage('en'));

test.each([
  { step: 30, minimum: 30, maximum: 120, names: ['30 Minutes', '1 Hours', '1:30 Hours', '2 Hours'] },
  { step: 15, minimum: 60, maximum: 70, names: ['1 Hours'] },
  { step: 30, minimum: 120, maximum: 60, names: [] },
  { step: 0, minimum: 45, maximum: 180, names: ['45 Minutes'] },
  { step: undefined, minimum: 65, maximum: 180, names: ['1:05 Hours'] },
  { step: -30, minimum: 60, maximum: 180, names: ['1 Hours'] },
])('from $minimum to $maximum minutes by $step', ({ step, minimum, maximum, names }) => {
  expect(getDurationOptions(step, minimum, maximum).map(({ name }) => name)).toEqual(names);
});

test('only starts for this length and so many guests are offered', () => {
  const possibleStartTimes = [0, 719, 720, 1019, 1020].map((startTimeInMinutes) => ({ startTimeInMinutes }));
  const options = [
    { duration: 60, guestNumber: 3, possibleStartTimes: [{ startTimeInMinutes: 600 }] },
    { duration: 60, guestNumber: 2, possibleStartTimes },
  ];
  const shown = (guests?: number) =>
    buildAvailableSlots(options, 60, guests).map(({ slotType, text }) => `${slotType} ${text}`);
  expect(shown(2)).toEqual([
    'morning 12:00 am',
    'morning 11:59 am',
    'afternoon 12:00 pm',
    'afternoon 4:59 pm',
    'evening 5:00 pm',
  ]);
  expect(shown(4)).toEqual([]);
  // Closures have no guests.
  expect(shown()).toEqual(['morning 10:00 am']);
});

const booking = { amenityId: 7, day: '2024-06-03', start: 1020, duration: 60, guestNumber: 2 };
const at = (day: number, hour: number, minute = 0) => ({
  year: 2024,
  month: 6,
  day,
  hour,
  minute,
  second: 0,
});

test('a manager books for somebody, a tenant for nobody else', () => {
  const forSomebody = {
    ...booking,
    notesToBooker: 'Key at the desk',
    bookerType: 'Employee',
    bookerId: 41,
    confirmationStatus: 'Confirmed',
    internalNotes: 'VIP',
    tags: ['Party'],
  };
  const shared = {
    amenityId: 7,
    reservationDateDto: { year: 2024, month: 6, day: 3 },
    startTimeDto: at(3, 17),
    durationInMinutes: 60,
    guestNumber: 2,
    notesToBooker: 'Key at the desk',
  };
  expect(buildEmployeeReservationCreateData(forSomebody)).toEqual({
    ...shared,
    bookerType: 'Employee',
    bookerId: 41,
    confirmationStatus: 'Confirmed',
    internalNotes: 'VIP',
    tags: ['Party'],
  });
  expect(buildTenantReservationCreateData(forSomebody)).toEqual({ ...shared, bookerType: 'Occupant' });
});

const range = { startDate: '2024-06-03', startTime: 0, endDate: '2024-06-05', endTime: 1050 };

test.each([
  ['a slot', 90, { day: '2024-06-03', start: 570 }, false, at(3, 9, 30), at(3, 11)],
  ['a slot that ends after midnight', 60, { day: '2024-06-30', start: 1410 }, false, at(30, 23, 30), null],
  ['some days', null, range, true, at(3, 0), at(5, 17, 30)],
] as const)('closes for %s', (_, duration, when, isTimeRange, startTimeDto, stopTimeDto) => {
  const notes = { publicNotes: 'Paint', internalNotes: '', tags: [] };
  expect(buildClosureCreateData({ amenityId: 7, duration, ...notes }, when)).toEqual({
    amenityId: 7,
    ...notes,
    isTimeRange,
    durationInMinutes: duration,
    startTimeDto,
    stopTimeDto: stopTimeDto ?? { ...at(1, 0, 30), month: 7 },
    cancelExistingReservations: true,
  });
});
