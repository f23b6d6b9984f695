import { toCustomFilters } from './customFilters';

/** The start of a local day, read as if it were UTC. */
const stamp = (day: string) => Date.parse(`${day}T00:00:00Z`) / 1000;
const fields = { status: 'inquiryStatus', date: 'created' };
const created = { propertyName: 'created', type: 'dateTime' };

test.each([
  [{}, []],
  [{ date: 'LAST_90_DAYS' }, [{ ...created, operator: 'Between', preset: 'LAST_90_DAYS' }]],
  [{ date: '2026-03-08' }, [{ ...created, operator: 'Equals', value: [stamp('2026-03-08')] }]],
  [
    { date: ['2026-03-01', '2026-03-09'] as [string, string] },
    [{ ...created, operator: 'Between', from: stamp('2026-03-01'), to: stamp('2026-03-09') }],
  ],
  [
    { isConverted: false, status: 'Closed' },
    [
      { propertyName: 'inquiryStatus', type: 'string', operator: 'In', value: ['Closed'] },
      { propertyName: 'isConverted', type: 'boolean', operator: 'Equals', value: [false] },
    ],
  ],
])('%j', (choices, filters) =>
  expect(toCustomFilters(choices, fields)).toEqual({ filters, plainFilters: choices }),
);
