import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { shareText } from './Owner/shareText';
import { placeOptions, statementBody } from './Owner/statement';
import type { UnitJson } from './Unit';
import { Unit } from './Unit';

beforeEach(() => strings.setLanguage('en'));

test.each([
  ['en', '1', '1st Floor'],
  ['en', '12', '12th Floor'],
  ['en', '0', '0 Floor'],
  ['en', '-1', '-1 Floor'],
  ['en', 'RDC', 'RDC Floor'],
  ['en', null, ''],
  ['fr', '1', '1er Étage'],
  ['fr', '12', '12e Étage'],
])('in "%s" the floor %s reads "%s"', (language, floor, text) => {
  strings.setLanguage(language);
  expect(Unit.textForFloor(floor)).toBe(text);
});

const unit = (fields: Partial<UnitJson>) => ({ id: 1, name: '7', ...fields }) as UnitJson;

test.each<[string, Partial<UnitJson>, string]>([
  [
    'a parking is ready unless told otherwise',
    { spaceType: 'Parking' },
    'Parking name: 7, Renovation status: Ready',
  ],
  ['a storage is not', { spaceType: 'StorageUnit' }, 'Storage name: 7'],
  ['prices need a right', { spaceType: 'StorageUnit', monthlyPrice: 75 }, 'Storage name: 7'],
  [
    'offices have no bedrooms',
    { apartmentType: 'Commercial', numberOfBedrooms: 2, area: 0 },
    'Unit type: Commercial',
  ],
  [
    'a studio has none either',
    { apartmentType: 'Residential', numberOfBedrooms: 0 },
    'Unit type: Residential',
  ],
])('%s', (_, fields, rows) => {
  const card = Unit.unitInfoCard(unit(fields));
  expect(card.map(({ key, value }) => `${key}: ${value}`).join(', ')).toBe(rows);
});

const all = { canViewCurrentPrice: true, canViewEventualPrice: true };

test.each<[string, Partial<UnitJson>, typeof all | undefined, string[]]>([
  [
    'a flat by its square foot and by its period',
    { apartmentType: 'Residential', marketPrice: 1250, currentPrice: 1200, eventualPrice: null },
    all,
    ['Market rent: $ 0.00 / sq.ft / Month, $ 1,250.00 / Month', 'Current rent: $ 0.00 / sq.ft, $ 1,200.00 '],
  ],
  [
    'an office by its gross rent',
    {
      apartmentType: 'Commercial',
      baseRent: 1000,
      eventualPrice: 9,
      eventualPriceLeasePaymentPeriod: 'Daily',
    },
    { ...all, canViewCurrentPrice: false },
    [
      'Market rent: $ 0.00 / Month, $ 1,000.00 / sq.ft / Year',
      'Eventual rent: $ 9.00 / Day, $ 0.00 / sq.ft / Year',
    ],
  ],
  [
    'the market rent alone without rights',
    { apartmentType: 'Residential' },
    undefined,
    ['Market rent: $ 0.00 / sq.ft / Month, $ 0.00 / Month'],
  ],
  ['nothing of a parking', { spaceType: 'Parking', apartmentType: 'Residential' }, all, []],
])('the prices show %s', (_, fields, permissions, texts) => {
  const entries = Unit.priceEntries(unit(fields), permissions);
  expect(
    entries.map(
      ({ title, base, price }) => `${title}: ${base.price} ${base.period}, ${price.price} ${price.period}`,
    ),
  ).toEqual(texts);
});

test('amenities are told in one row a group, by texts that all exist', () => {
  const flags = new Proxy({}, { get: (_, name) => name !== 'furnished' && true });
  const groups = Unit.amnetiesAndUtilitiesCard(flags)!;
  expect(groups.map(({ items }) => String(items[0].value).split(', ').filter(Boolean).length)).toEqual([
    17, 4, 6, 9,
  ]);
});

test.each([
  [0.07, '7 %'],
  [0.5, '50 %'],
  [1 / 3, '33.33333333333333 %'],
  [1e-7, '0.00001 %'],
])('a share of %s reads "%s"', (share, text) => {
  expect(shareText(share)).toBe(text);
});

test('a statement names its places and its month', () => {
  const [building] = placeOptions('building', [{ id: 5, name: 'Maple Court' }]);
  const [condoUnit] = placeOptions('condoUnit', [{ id: 5, name: 'Quai 21 101' }]);
  expect(building.id).not.toBe(condoUnit.id);
  const statement = {
    ownerId: 51,
    places: [condoUnit.id],
    range: null,
    year: 2031,
    month: 3,
    from: null,
    to: dayjs('2026-02-28T17:30'),
    parts: ['includeExpenseDetails' as const],
  };
  const now = dayjs('2026-01-15');
  expect(statementBody(statement, 'OtherMonth', now)).toEqual({
    buildingIds: [],
    condoUnitids: [5],
    dateRangeType: 'OtherMonth',
    startDate: '',
    endDate: { year: 2026, month: 2, day: 28, hour: 0, minute: 0, second: 0 },
    stakeholderId: 51,
    year: 2031,
    month: 3,
    includeSummaryReport: false,
    includeNonLocationReport: false,
    includeTaxesInExpenseAccruals: false,
    includeIncomeAndExpenseSummaryList: false,
    includeExpenseDetails: true,
    includeExpenseInvoiceDetails: false,
  });
  expect(statementBody(statement, 'CurrentMonth', now)).toMatchObject({ year: 2026, month: 1 });
});
