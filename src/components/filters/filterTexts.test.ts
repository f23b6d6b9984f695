import type { FilterType } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { filterSummary, filterValueName } from './filterTexts';

test.each<[FilterType, unknown, string]>([
  ['NUMBER_RANGE', [null, '5'], 'Less than 5'],
  ['NUMBER_RANGE', ['1', ''], 'More than 1'],
  ['NUMBER_RANGE', [0, 5], 'From 0 to 5'],
  ['NUMBER_RANGE', [null, ''], ''],
  ['LIST', ['A', null], 'A, None'],
  ['LIST', ['A', 'B', 'C'], 'A, B and C'],
  ['LIST', ['A', 'B', 'C', 'D', 'E'], 'A, B and 3 others'],
  ['ENUM', ['Canceled'], 'Cancelled'],
  ['DATE', '2026-03-05', 'March 5, 2026'],
  ['DATE', [null, '2026-03-05'], 'Before March 5, 2026'],
  ['DATE', ['2026-03-05', '2026-03-07'], 'From March 5, 2026 to March 7, 2026'],
  ['DATE', null, ''],
  ['BOOL', true, ''],
])('a %s filter set to %j reads %j', (type, value, text) => {
  strings.setLanguage('en');
  expect(filterSummary('status', type, value)).toBe(text);
});

test('values read in the language of the user, also those that the server names in English', () => {
  strings.setLanguage('fr');
  expect(filterValueName('category', 'Plumbing')).toBe('Plomberie');
  expect(filterValueName('billSubStatus', 'PendingReview')).toBe("En attente d'approbation");
  expect(filterValueName('balanceStatus', 'Owing')).toBe('En souffrance');
  expect(filterValueName('balanceStatus', 'Outstanding')).not.toBe('Outstanding');
  expect(filterValueName('locationBuilding', 'None')).toBe('Aucun');
  expect(filterValueName('locationBuilding', 'Le Tilleul')).toBe('Le Tilleul');
  strings.setLanguage('en');
});
