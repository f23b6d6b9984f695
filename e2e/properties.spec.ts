import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { search } from './search';
import { signIn } from './signIn';
import { expect, test } from './test';

const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).last();

test('a unit keeps its own pictures while its lease and another space lie over it', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Properties', 'Spaces', 'Units');
  await page.getByRole('link', { name: '101 1st Floor Le Tilleul' }).click();

  const picture = (place: string) => page.getByRole('button', { name: place, exact: true });
  await picture('2 / 3').click();
  const order = page.waitForRequest('**/Images/BulkUploadReorder');
  await page.getByRole('button', { name: 'Mark as Featured' }).click();
  const [first, ...others] = (await order).postDataJSON();
  expect([first.id > others[0].id, others.length]).toEqual([true, 2]);
  await expect(page.getByRole('button', { name: 'Featured', exact: true })).toBeVisible();
  await expect(picture('1 / 3')).toHaveAttribute('aria-pressed', 'true');

  await picture('3 / 3').click();
  await page.getByRole('button', { name: 'Delete this picture' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(picture('2 / 2')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add a picture' }).click();
  await page.getByText('Choose from library').click();
  await (await chooser).setFiles('assets/images/icon.png');
  await expect(picture('3 / 3')).toBeVisible();

  await page.getByRole('tab', { name: 'Tenants' }).click();
  await page.getByRole('link', { name: 'Le Tilleul 101' }).first().click();
  await page.getByRole('link', { name: /^P1/ }).click();
  await expect(page.getByText('Parking information')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete this picture' }).last()).toBeHidden();
  await back(page).click();
  await page.getByRole('link', { name: /back$/i }).click();
  await expect(picture('3 / 3')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Featured', exact: true })).toBeVisible();
});

test('a building shows its contacts, its documents and a changed note, also offline', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await page.getByText('Maple Court').click();
  await page.getByRole('tab', { name: 'Contacts' }).click();
  await expect(page.getByText('Emergency contacts')).toBeVisible();
  await page.getByRole('tab', { name: 'Documents' }).click();
  await expect(page.getByText('House rules.pdf')).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('The roof was renewed')).toBeVisible();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const editor = page.getByRole('textbox', { name: 'Edit a note' });
  await editor.fill('The roof leaks.');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(editor).toBeHidden();
  await expect(page.getByText('The roof leaks.')).toBeVisible();
  await back(page).click();

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await page.getByText('Maple Court').click();
  await expect(page.getByText('The roof leaks.')).toBeVisible();
  await page.getByRole('tab', { name: 'Contacts' }).click();
  await expect(page.getByText('Emergency contacts')).toBeVisible();
});

test('each kind of owner is found in its own list, and a statement holds what was chosen', async ({
  page,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Owners', 'Condo associations');
  await search(page, 'quai');
  await expect(page.getByText('Condos Quai 21')).toBeVisible();
  await page.getByRole('tab', { name: 'Corporate owners' }).click();
  await search(page, 'harbour');
  await expect(page.getByText('Harbour Holdings Ltd.').first()).toBeVisible();
  await expect(page.getByText('Immeubles Lambert inc.')).toBeHidden();
  await page.getByRole('tab', { name: 'Individual owners' }).click();
  // Only persons are searched by their address of mail.
  await search(page, 'robert.chen@');
  await expect(page.getByText('Robert Chen')).toBeVisible();
  await expect(page.getByText('Nadia Osei')).toBeHidden();

  await page.getByRole('button', { name: 'Generate statement' }).click();
  const choose = async (field: string, option: string) => {
    await page.getByRole('button', { name: field }).click();
    await page.getByText(option, { exact: true }).last().click();
    await page.getByRole('button', { name: 'Confirm' }).click();
  };
  await choose('Select an owner', 'Robert Chen');
  await choose('Select buildings or units', 'Quai 21 101');
  // What the former owner has is no choice for the next one.
  await choose('Select an owner: Robert Chen', 'Nadia Osei');
  await page.getByRole('button', { name: 'Export', exact: true }).click();
  await expect(page.getByText('Field is required')).toBeVisible();
  await choose('Select buildings or units', 'Maple Court');
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Export', exact: true }).click();
  const file = await readFile(await (await download).path(), 'utf8');
  expect(file).toMatch(/^Statement of Nadia Osei\n.*\nMaple Court$/);
});
