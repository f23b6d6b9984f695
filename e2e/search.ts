import type { Page } from '@playwright/test';
import { pressUntil } from './pressUntil';

/** Searches a list; `chip` is what was searched before. */
export async function search(page: Page, text: string, chip = 'Global search') {
  const field = page.getByRole('dialog').getByPlaceholder('Search');
  await pressUntil(page.getByRole('button', { name: chip, exact: true }), field);
  await field.fill(text);
  await field.press('Enter');
}
