import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** Picks one option of a sheet. */
async function choose(page: Page, field: RegExp, option: string | RegExp) {
  await button(page, field).click();
  await page.getByRole('dialog').getByText(option).first().click();
}

async function write(page: Page, field: string, text: string) {
  const card = page.getByRole('heading', { name: field, exact: true }).locator('../..');
  await card.getByRole('button').click();
  await page.locator('.ProseMirror').click();
  await page.keyboard.type(text);
  await button(page, 'Close').click();
  await button(page, 'Cancel').click();
  await button(page, 'Send').click();
}

test('an application starts for whom was chosen last, at their own address', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Applications', 'Applications');
  await expect(page.getByText('New 4 | 44.4%')).toBeVisible();
  await expect(page.getByText('Documents received : 5 - 56%')).toBeAttached();
  await button(page, 'Start application').click();
  const start = button(page, 'Start application');
  const email = page.getByLabel('Email');

  await choose(page, /^Application type/, 'Residential');
  await button(page, /^Desired move-in date/).click();
  await button(page, new Date().toLocaleDateString('en-US', { dateStyle: 'long' })).click();
  await button(page, 'Is this applicant a past or current tenant?').click();
  await button(page, /^Find a tenant/).click();
  await page.getByRole('radio', { name: /Marcus Gagnon/ }).click();
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();
  await expect(email).toHaveValue('marcus.gagnon@sample.test');
  await email.fill('marcus');
  await expect(page.getByText('Invalid format')).toBeVisible();
  await expect(start).toBeDisabled();

  // A lead contact without an address takes the tenant's place, and nothing of him.
  await button(page, /^Select applicant: Marcus Gagnon/).click();
  await button(page, '+ Create new lead').click();
  await page.getByLabel('First name').fill('Rosa');
  await page.getByLabel('Last name').fill('Tremblay');
  await button(page, 'Create lead contact').click();
  await expect(button(page, 'Select applicant: Rosa Tremblay')).toBeVisible();
  await expect(email).toHaveValue('');
  await expect(start).toBeDisabled();
  await email.fill('rosa@example.com');
  await start.click();
  await expect(page.getByText('Select at least one space')).toBeVisible();

  await button(page, 'Add unit').click();
  await button(page, /^Buildings/).click();
  await page.getByRole('radio', { name: 'Maple Court' }).click();
  await button(page, /^Please select a space/).click();
  await page.getByRole('radio', { name: /^101/ }).click();
  await button(page, 'Save').click();
  await start.click();
  await expect(page.getByText('Created successfully!')).toBeVisible();
  await expect(page.getByText('Rosa Tremblay')).toBeVisible();
  await expect(page.getByText('101, Maple Court')).toBeVisible();
  await expect(page.getByText('New 5 | 50.0%')).toBeVisible();

  await button(page, 'Start application').click();
  await choose(page, /^Select applicant/, 'Rosa Tremblay, rosa@example.com');
});

test('a message goes into the chosen conversation, once; a new inquiry may wait for the connection', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', 'Inquiries (Chat)');
  await button(page, 'Create Inquiry').click();
  const create = button(page, 'Create Inquiry');

  // The notes of one are never sent to another.
  await choose(page, /^Lead:/, 'Zoé Girard');
  await expect(button(page, /^Interested unit: \d/)).toBeDisabled();
  await choose(page, /^Lead:/, 'Clara Simard');
  await expect(button(page, /^Recent conversation.*Maple Court/)).toBeVisible();
  await choose(page, /^Recent conversation/, /Le Tilleul|Quai 21/);
  await create.click();
  await expect(page.getByText('Min 10 characters are required for message.')).toBeVisible();
  await write(page, 'Message to lead', 'It is free from May on.');
  await write(page, 'Internal notes', 'Has asked twice.');

  const sent: string[] = [];
  page.on('request', (request) => request.url().endsWith('CreateMessage') && sent.push(request.url()));
  await page.route('**/Inquiries/*', (route) =>
    route.request().method() === 'PUT' ? route.fulfill({ status: 500, json: {} }) : route.fallback(),
  );
  await create.click();
  await expect(page.getByText('Unexpected Error')).toBeVisible();
  await page.unroute('**/Inquiries/*');
  await create.click();
  await expect(page.getByText('Message sent successfully!')).toBeVisible();
  await expect(page.getByText('It is free from May on.').last()).toBeVisible();
  expect(sent).toHaveLength(1);
  await page.getByRole('link', { name: /back$/i }).last().click();

  await create.click();
  await choose(page, /^Lead:/, 'Zoé Girard');
  await choose(page, /^Recent conversation/, 'Create new conversation');
  await choose(page, /^Interested building/, 'Maple Court');
  await page.getByRole('switch', { name: 'Send message to lead' }).click();
  await goOffline(page, context);
  await create.click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  const row = page.getByRole('link').filter({ hasText: 'Zoé Girard' });
  await expect(row).toHaveCount(1);
  await context.setOffline(false);
  await expect(row).toHaveCount(2);
});
