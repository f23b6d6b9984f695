import type { Page } from '@playwright/test';

/** The chips above a list move until its filters are there. */
export const filtersLoaded = (page: Page) =>
  page.getByRole('button', { name: 'Filters', exact: true }).filter({ visible: true }).first().waitFor();

/** Searches a list; `chip` is what was searched before. */
export async function search(page: Page, text: string, chip = 'Global search') {
  await filtersLoaded(page);
  await page.getByRole('button', { name: chip, exact: true }).click();
  const field = page.getByRole('dialog').getByPlaceholder('Search');
  await field.fill(text);
  await field.press('Enter');
}
