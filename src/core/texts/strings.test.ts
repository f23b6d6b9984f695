import english from './en';
import french from './fr';
import { getText, strings } from './strings';

type Table = { [key: string]: string | Table };

const texts = (table: Table, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : texts(value, `${path + key}.`),
  );

const placeholders = (text = '') => [...new Set(text.match(/\{+\w+\}+/g))].sort().join();

afterEach(() => strings.setLanguage('en'));

test('both languages hold the same texts, with the same placeholders', () => {
  const inFrench = new Map(texts(french));
  const wrong = texts(english).filter(
    ([path, text]) => !inFrench.has(path) || placeholders(inFrench.get(path)) !== placeholders(text),
  );
  expect(wrong).toEqual([]);

  const inEnglish = new Map(texts(english));
  // The English screens show these values of the server as they come.
  expect([...inFrench.keys()].filter((path) => !inEnglish.has(path)).sort()).toEqual([
    'errors.emailRequired',
    'errors.message-to-lead',
    'filterValues.lastRefundTransactionStatus.Expired',
    'filterValues.leaseStatus.Active',
    'filterValues.leaseStatus.Cancelled',
    'filterValues.leaseStatus.Expired',
    'filterValues.leaseStatus.Upcoming',
    'filterValues.priority.High',
    'filterValues.priority.Medium',
    'filterValues.priority.Normal',
    'filterValues.status.Candidate',
    'filterValues.status.Inactive',
    'filterValues.status.Live',
    'filterValues.status.Queued',
    'filterValues.unitType.Commercial',
    'filterValues.unitType.Residential',
  ]);
});

test('reads follow the language at once, and only a language with a table is taken', () => {
  strings.setLanguage('fr');
  expect([strings.getLanguage(), strings.languages.current, strings.common.yes]).toEqual(['fr', 'fr', 'oui']);
  expect(getText('filterValues.priority.Medium')).toBe('Médium');
  strings.setLanguage('toString');
  expect(strings.getLanguage()).toBe('fr');
  strings.setLanguage('en');
  expect([strings.getLanguage(), strings.languages.current, strings.common.yes]).toEqual(['en', 'en', 'yes']);
});

test.each([
  ['enums.paymentMethod-null', 'N/A'],
  ['selectValues.ticketCategories.Water Damage - EMERGENCY', 'Water Damage - EMERGENCY'],
  ['filterValues.buildingOwnerType.', 'None'],
  ['filterValues.priority.Medium', undefined],
  ['noSection.noRecord.noText', undefined],
  ['common.yes.more', undefined],
  ['enums.constructor', undefined],
  ['common', undefined],
])('getText(%j) gives %j', (path, text) => {
  expect(getText(path)).toBe(text);
});

test('formatString fills the numbered places and leaves the others', () => {
  const { deposits } = strings.leases;
  expect(strings.formatString(deposits.explainerText, '$ 10.00', 0)).toContain('owe $ 10.00 for');
  expect(strings.formatString('{1} of {0}, {2}', 'b', 0)).toBe('0 of b, {2}');
});
