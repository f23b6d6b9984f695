import { dayjs } from '#/core/dates';
import { quickLeaseBody } from './quickLease';
import type { RentRoll } from './rentRoll';
import { changeRentRoll, isCsvOnly, rentRollBody, tickedParts } from './rentRoll';

const report: RentRoll = {
  buildingIds: [1],
  isCurrentMonth: true,
  year: 2031,
  month: 3,
  parts: ['unitRentRoll', 'storageRentRoll'],
  format: 'PDF',
  useLinkedChargeDueDate: false,
};
const tenBuildings = Array.from({ length: 10 }, (_, id) => id);

test.each<[string, Partial<RentRoll>[], RentRoll['format'], boolean]>([
  ['nine buildings', [{ buildingIds: tenBuildings.slice(1) }], 'PDF', false],
  ['ten buildings', [{ buildingIds: tenBuildings }], 'CSV', true],
  ['ten, then nine', [{ buildingIds: tenBuildings }, { buildingIds: tenBuildings.slice(1) }], 'CSV', false],
  [
    'ten, and the lease rent roll ticked and unticked',
    [{ buildingIds: tenBuildings }, { parts: ['leaseRentRoll'] }, { parts: [] }, { format: 'Excel' }],
    'CSV',
    true,
  ],
])('the format of a rent roll with %s', (_, changes, format, isLocked) => {
  const form = changes.reduce(changeRentRoll, report);
  expect([form.format, isCsvOnly(form)]).toEqual([format, isLocked]);
});

test('only a CSV file has the storages', () => {
  expect(tickedParts(report)).toEqual(['unitRentRoll']);
  expect(tickedParts({ ...report, format: 'CSV' })).toEqual(['unitRentRoll', 'storageRentRoll']);
});

test.each([
  [true, { isCurrentMonth: true, month: 12, year: 2026 }],
  [false, { isCurrentMonth: false, month: 3, year: 2031 }],
])('the month of a rent roll, the current one: %s', (isCurrentMonth, expected) => {
  expect(rentRollBody({ ...report, isCurrentMonth }, dayjs('2026-12-05'))).toMatchObject(expected);
});

test.each([
  ['today', false, { startDateMode: 'Today', startDate: undefined }],
  ['on a chosen day', true, { startDateMode: 'Custom', startDate: '2026-12-24T12:00:00.000Z' }],
])('a lease that starts %s', (_, isCustomStart, expected) => {
  const space = { buildingId: 1, buildingName: 'A', unitId: 7, unitName: '101', price: '0', key: '1Unit7' };
  const body = quickLeaseBody({
    tenantIds: [9, 4],
    isCustomStart,
    startDate: '2026-12-24T21:30:00',
    spaces: [{ ...space, spaceType: 'Unit' }],
    comments: '',
  });
  expect(body).toMatchObject({
    ...expected,
    tenants: [
      { id: 9, isLessee: true },
      { id: 4, isLessee: false },
    ],
    leaseClauses: [{ unitId: 7, start: expected.startDate }],
  });
});
