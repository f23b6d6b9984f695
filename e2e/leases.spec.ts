import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { hold } from './hold';
import { openPage } from './openPage';
import { search } from './search';
import { signIn } from './signIn';
import { expect, test } from './test';

const openList = (page: Page, name: string) => openPage(page, 'Tenants & Leases', name);

const title = (page: Page, text: string | RegExp) => page.getByRole('heading', { name: text });
/** A dialog lies above its page, whose bar saves too. */
const dialogSave = (page: Page) => page.getByRole('button', { name: 'Save' }).last();
const back = (page: Page) => page.getByLabel(/back$/i).last().click();
const row = (page: Page, text: string | RegExp) => page.getByRole('link', { name: text });

async function chooseUnit(page: Page) {
  await page.getByRole('button', { name: 'Add unit' }).click();
  await page.getByRole('button', { name: 'Buildings: Buildings' }).click();
  await page.getByRole('radio', { name: 'Maple Court' }).click();
  await page.getByRole('button', { name: /^Please select a space/ }).click();
  await page.getByRole('radio').first().click();
  await dialogSave(page).click();
}

test('a lease leads to its tenant, who is edited, and back; both also open offline', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openList(page, 'Leases');
  await search(page, 'Amina');
  await expect(row(page, 'Le Tilleul 101')).toBeHidden();
  await row(page, 'Le Tilleul 303').first().click();
  await expect(title(page, 'Lease #3003')).toBeVisible();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await expect(page.getByText('Balance tracking').last()).toBeVisible();
  await page.getByRole('tab', { name: 'Informations' }).click();

  await row(page, /^Amina .* Added on/).click();
  await expect(title(page, "Tenant's Details")).toBeVisible();
  await page.getByRole('button', { name: 'Edit' }).first().click();
  await page.getByLabel('First name').fill('');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Field is required')).toBeVisible();
  await page.getByLabel('First name').fill('Aminata');
  await page.getByLabel('Tenant ID number').fill('AM-7');
  const phone = page.getByLabel('Phone', { exact: true });
  await phone.fill('5145551000');
  for (const key of [...Array(5).fill('ArrowLeft'), 'Backspace', '6']) await phone.press(key);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await expect(page.getByText('Aminata')).toBeVisible();
  await expect(page.getByText('AM-7')).toBeVisible();
  await expect(page.getByText('514 556-1000')).toBeVisible();
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('Invitation sent manually')).toBeVisible();

  await back(page);
  await expect(title(page, 'Lease #3003')).toBeVisible();
  await back(page);

  await goOffline(page, context);
  await row(page, 'Le Tilleul 303').first().click();
  await expect(page.getByText('Lease summary')).toBeVisible();
  await row(page, /^Amina .* Added on/).click();
  await expect(page.getByText('Aminata')).toBeVisible();
});

test('a new tenant gets a lease, which opens at once', async ({ page }) => {
  await signIn(page, 'manager');
  await openList(page, 'Leases');
  await page.getByRole('button', { name: 'Create quick lease' }).click();
  await page.getByRole('button', { name: 'Search tenant' }).click();
  await page.getByRole('checkbox', { name: /^Omar Singh/ }).click();
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByLabel('First name').fill('Ines');
  await page.getByLabel('Last name').fill('Lavoie');
  await page.getByLabel('Email').fill('tenant@sample.test');
  await page.getByLabel('Last name').focus();
  await expect(page.getByText('We found an existing tenant')).toBeVisible();
  await page.getByLabel('Email').fill('ines@sample.com');
  // The check of the address takes its time: what is saved can't be cancelled or changed any more.
  const answer = hold();
  await page.route('**/CheckEmailExistence', async (route) => {
    await answer.held;
    await route.continue();
  });
  await dialogSave(page).click();
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled();
  answer.release();
  // Who was ticked before is still there.
  await expect(page.getByRole('button', { name: /Omar Singh.*Ines Lavoie/ })).toBeVisible();

  await chooseUnit(page);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(title(page, /^Lease #/)).toBeVisible();
  await expect(row(page, /^Ines Lavoie Added on/)).toBeVisible();
});

test('a lease that could not be finished is there all the same, and once', async ({ page }) => {
  await signIn(page, 'manager');
  await openList(page, 'Leases');
  await page.getByRole('button', { name: 'Create quick lease' }).click();
  await page.getByRole('button', { name: 'Search tenant' }).click();
  await page.getByRole('checkbox', { name: /^Omar Singh/ }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await chooseUnit(page);

  let created = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && /\/leases$/.test(request.url())) created++;
  });
  await page.route('**/MarkAsFinal', (route) =>
    route.fulfill({ status: 500, json: { errorMessage: 'Not now.' } }),
  );
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(title(page, 'Leases')).toBeVisible();
  await search(page, 'Omar Singh');
  await expect(row(page, /Pending/)).toHaveCount(1);
  expect(created).toBe(1);
});

test('a tenant made offline is there once when the connection is back', async ({ page, context }) => {
  await signIn(page, 'manager');
  await openList(page, 'Leases');
  await page.getByRole('button', { name: 'Create quick lease' }).click();
  await expect(page.getByText('Add spaces to this lease')).toBeVisible();
  await goOffline(page, context);
  await page.getByRole('button', { name: 'Search tenant' }).click();
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByLabel('First name').fill('Waiting');
  await page.getByLabel('Last name').fill('Person');
  await page.getByLabel('Email').fill('waiting@sample.com');
  await dialogSave(page).click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();

  await context.setOffline(false);
  await expect(page.getByText('Unable to reach server')).toBeHidden();
  await page.getByRole('button', { name: 'Close' }).click();
  await openList(page, 'Tenants');
  await search(page, 'Waiting');
  await expect(row(page, 'Waiting Person')).toHaveCount(1);
});

test('the rent roll of a building is saved', async ({ page }) => {
  await signIn(page, 'manager');
  await openList(page, 'Leases');
  await page.getByRole('button', { name: 'Export rent roll' }).click();
  const ok = page.getByRole('button', { name: 'Ok' });
  await ok.click();
  await page.getByRole('button', { name: 'Buildings', exact: true }).last().click();
  await page.getByRole('checkbox', { name: 'Quai 21' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  const download = page.waitForEvent('download');
  await ok.click();
  const file = await readFile(await (await download).path(), 'utf8');
  expect(file).toContain('Quai 21');
  expect(file).not.toContain('Le Tilleul');
  await expect(ok).toBeHidden();
});
