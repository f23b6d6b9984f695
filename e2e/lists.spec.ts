import { hold } from './hold';
import { openPage } from './openPage';
import { search } from './search';
import { signIn } from './signIn';
import { expect, test } from './test';

test('the rows of a list are those of the search and the filters above it', async ({ page, context }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  const laundry = page.getByText('Two of the four washing machines');
  const key = page.getByText('Ma clé s’est cassée');
  await expect(laundry).toBeVisible();

  await search(page, 'serrure');
  await expect(key).toBeVisible();
  await expect(laundry).toBeHidden();

  await page.route('**/AdvancedFilters*', (route) => route.fulfill({ status: 500, json: {} }));
  await search(page, 'washing', 'serrure');
  await expect(page.getByText('The list could not be loaded.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'serrure', exact: true })).toBeVisible();
  await expect(key).toBeVisible();
  await page.unroute('**/AdvancedFilters*');

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server')).toBeVisible();
  await search(page, 'washing', 'serrure');
  await expect(laundry).toBeVisible();
  await expect(key).toBeHidden();
  await context.setOffline(false);
  await expect(page.getByText('Unable to reach server')).toBeHidden();
  await expect(laundry).toBeVisible();
  await expect(key).toBeHidden();

  const clear = page.getByRole('button', { name: 'Clear all' }).first();
  await clear.click();
  // The next button takes its place.
  await expect(clear).toBeHidden();
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Priority' }).click();
  await page.getByRole('dialog').getByRole('checkbox', { name: 'Urgent' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).last().click();
  await expect(laundry).toBeHidden();
  await expect(page.getByText('Urgent', { exact: true }).first()).toBeVisible();
});

test('the kept rows of a list stay where they are when its figures come, also after a new start', async ({
  page,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Documents');
  const figures = page.getByText('Total space used');
  const row = page.getByText('Uploaded on').first();
  await figures.hover();
  // The next card is higher.
  await page.mouse.wheel(390, 0);
  await expect(page.getByText('Document type overview')).toBeInViewport();
  await openPage(page, 'Owners', 'Individual owners');
  await page.reload();

  const answer = hold();
  await page.route('**/Documents/**', async (route) => {
    await answer.held;
    await route.continue();
  });
  await openPage(page, 'Documents');
  await expect(row).toBeVisible();
  await expect(figures).toBeHidden();
  const place = await row.boundingBox();
  answer.release();
  await expect(figures).toBeVisible();
  expect(await row.boundingBox()).toEqual(place);
});

test('a filter scrolls to the last of its options', async ({ page }) => {
  const list = Array.from({ length: 40 }, (_, index) => `Option ${index + 1}`);
  await page.route('**/QueryOptions*', (route) => route.fulfill({ json: { list } }));
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  await page.getByRole('button', { name: 'Filters', exact: true }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Priority' }).click();
  await sheet.getByRole('checkbox', { name: 'Option 1', exact: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(sheet.getByRole('checkbox', { name: 'Option 40' })).toBeInViewport({ timeout: 200 });
  }).toPass();
});

test('a list rests while another page covers it, and stays where it was', async ({ page }) => {
  let asked = 0;
  let first: { id: number };
  // As many leases as one likes. Each opens the first one's page.
  await page.route('**/Leases/AdvancedFilters*', async (route) => {
    asked += 1;
    const { list, ...reply } = await (await route.fetch()).json();
    first ??= list[0];
    const start = Number(new URL(route.request().url()).searchParams.get('page')) * 15;
    const ids = Array.from({ length: 15 }, (_, index) => start + index);
    await route.fulfill({
      json: { ...reply, list: ids.map((id) => ({ ...first, id, name: `Lease no. ${id}` })) },
    });
  });
  await page.route(/\/Leases\/\d+\/\?/, async (route) => {
    const { origin, search } = new URL(route.request().url());
    await route.fulfill({
      response: await route.fetch({ url: `${origin}/api/Leases/${first.id}/${search}` }),
    });
  });
  await signIn(page, 'manager');
  await openPage(page, 'Tenants & Leases', 'Leases');
  const row = page.getByText('Lease no. 40', { exact: true });
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 400);
    await expect(row).toBeInViewport({ timeout: 100 });
  }).toPass();
  const before = asked;
  await row.click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await expect(page.getByText('Balance tracking').last()).toBeVisible();
  await page.getByLabel(/back$/i).last().click();
  await expect(row).toBeInViewport();
  expect(asked).toBe(before);
});
