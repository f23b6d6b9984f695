import { strings } from '#/core/texts/strings';
import { wordsOf } from './writes';

test('what others have changed is told in the language of who is asked', () => {
  strings.setLanguage('fr');
  expect(
    wordsOf({ categoryId: 14, category: 'Heating', status: 'Resolved', vendorName: 'Plomberie Roy' }),
  ).toBe('Chauffage, Résolu, Plomberie Roy');
});
