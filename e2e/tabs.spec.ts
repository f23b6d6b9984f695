import { openPage } from './openPage';
import { filtersLoaded } from './search';
import { signIn } from './signIn';
import { expect, test } from './test';

test('a tab keeps its search while another tab or page covers it, and the Tab key stays out of it', async ({
  page,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  // Where hidden parts count, its icon is a part of its name.
  const search = page.getByRole('button', { name: /serrure$/, includeHidden: true });

  await tab('Archived ticket');
  await filtersLoaded(page);
  await page.getByRole('button', { name: 'Global search' }).click();
  await page.getByPlaceholder('Search').fill('serrure');
  await page.getByText('Done').click();
  await expect(search).toBeVisible();

  await tab('Tickets');
  await page.getByText('Sofia Haddad').click();
  await expect(page.getByText('Ticket created')).toBeVisible();
  const sort = page.getByRole('button', { name: /Sort by/, includeHidden: true }).first();
  await sort.evaluate((button) => button.focus());
  await expect(sort).not.toBeFocused();
  await page.getByRole('link', { name: /back$/i }).click();
  await search.evaluate((button) => button.focus());
  await expect(search).not.toBeFocused();

  await tab('Archived ticket');
  await expect(search).toBeVisible();
});

test.describe("in a phone's browser", () => {
  test.use({ isMobile: true });

  test('many tabs leave the page as wide as the screen, so that questions stand in its middle', async ({
    page,
  }) => {
    await signIn(page, 'manager');
    await openPage(page, 'Tenants & Leases', 'Leases');
    await page.getByText('Le Tilleul 202').click();
    await expect(page.getByRole('tab')).toHaveCount(5);
    await expect(page.getByRole('tab').last()).not.toBeInViewport();
    expect(await page.evaluate(() => innerWidth)).toBe(390);
  });
});
