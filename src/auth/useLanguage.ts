import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { strings } from '#/core/texts/strings';

/**
 * The active language, for a screen that keeps what was typed while the language changes. Such a screen
 * starts with 'use no memo': compiled, it would keep its old texts.
 */
export function useLanguage() {
  'use no memo';
  useSelector(({ global }: RootState) => global.languageChange);
  return strings.getLanguage();
}
