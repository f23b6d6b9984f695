import { strings } from '#/core/texts/strings';
import { wordsOf } from './writes';

test('what others have changed is told in the language of who is asked', () => {
  strings.setLanguage('fr');
  expect(
    wordsOf({
      categoryId: 14,
      category: 'Heating',
      status: 'Resolved',
      vendorName: 'Plomberie Roy',
      annualIncome: 70000,
      currentAddress: { addressLocation: '12 rue Roy, Laval', city: 'Laval' },
    }),
  ).toBe('Chauffage, Résolu, Plomberie Roy, 70000, 12 rue Roy, Laval');
});
