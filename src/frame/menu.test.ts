import { Menu } from './menu';

/** The flags that are on, as "feature.flag". */
const shown = (items?: Parameters<typeof Menu.fromJson>[0]) =>
  Object.entries(Menu.fromJson(items)).flatMap(([feature, flags]) =>
    Object.entries(flags).flatMap(([flag, isOn]) => (isOn ? `${feature}.${flag}` : [])),
  );

test.each([
  ['nothing without a menu', null, []],
  ['one page', [{ key: 'Leases' }], ['leases.displayList']],
  ['only exact keys', [{ key: 'leases' }], []],
  [
    'two pages of one key',
    [{ key: 'IssuesCurrent' }],
    ['openTickets.displayList', 'ticketRatings.displayList'],
  ],
  [
    'list and detail of one key',
    [{ key: 'tenant-insurance' }],
    ['tenantInsurance.displayList', 'tenantInsurance.displayDetail'],
  ],
  ['tenant pages by name', [{ name: 'Amenities', mpId: '7' }], ['tenantAmenities.displayList']],
  ['past reservations too', [{ name: 'ReservationsPast' }], ['tenantReservations.displayList']],
  ['no tenant page for "-1"', [{ name: 'Amenities', mpId: '-1' }], []],
])('the menu shows %s', (_, items, flags) => {
  expect(shown(items)).toEqual(flags);
});
