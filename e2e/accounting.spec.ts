import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const field = (page: Page, text: string) => page.getByPlaceholder(text).last();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function choose(page: Page, name: RegExp, option: string | RegExp) {
  await button(page, name).click();
  await page.getByRole('radio', { name: option }).click();
}

async function chooseToday(page: Page, name: RegExp) {
  await button(page, name).click();
  const today = new Date().toLocaleDateString('en-CA', { dateStyle: 'long' });
  await page.getByRole('button', { name: today, exact: true }).click();
}

async function pickLease(page: Page, name: string) {
  await button(page, /^(Search )?Lease/).click();
  await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
}

async function fillPayment(page: Page, amount: string) {
  await field(page, 'Amount (required)').fill(amount);
  await choose(page, /Payment method/, 'Cash');
  await chooseToday(page, /Effective on/);
}

const openBalances = (page: Page) => openPage(page, 'Accounting', 'Leases', 'Balance');
const balanceOf = (page: Page, lease: string) => page.getByRole('link', { name: new RegExp(lease) });

test('a payment counts once and to the cent, on its own lease, also when it was made offline', async ({
  page,
  context,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => request.url().endsWith('/ManualPayment') && sent.push(request.url()));
  await signIn(page, 'manager');
  await openBalances(page);
  await expect(page.getByText('$ 12,780.00').first()).toBeVisible();

  await button(page, 'Receive a payment').click();
  await pickLease(page, 'Le Tilleul 202');
  await fillPayment(page, '900');
  // Nothing of the first lease is left for the second.
  await pickLease(page, 'Le Tilleul 404');
  await expect(field(page, 'Amount (required)')).toHaveValue('');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Field is required')).toHaveCount(2);
  await fillPayment(page, '345,50');
  await button(page, 'Confirm').dblclick();
  await expect(page.getByText('Payment received').last()).toBeVisible();
  await expect(balanceOf(page, 'Le Tilleul 404')).toContainText('$ 999.50');
  await expect(page.getByText('$ 12,434.50').first()).toBeVisible();
  expect(sent).toEqual([expect.stringContaining('/3004/')]);

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  for (const amount of ['100', '99.50']) {
    await button(page, 'Receive a payment').click();
    await pickLease(page, 'Le Tilleul 404');
    await fillPayment(page, amount);
    await button(page, 'Confirm').click();
    await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  }
  await expect(page.getByText('2 transactions created offline')).toBeVisible();
  await context.setOffline(false);
  await expect(balanceOf(page, 'Le Tilleul 404')).toContainText('$ 800.00');
  expect(sent).toHaveLength(3);
});

test('a deposit is charged and paid on its lease, and refused offline', async ({ page, context }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Accounting', 'Security Deposit', 'Balance');
  await balanceOf(page, 'Le Tilleul 101').first().click();
  await expect(page.getByText('Deposit payment', { exact: true })).toBeVisible();
  await button(page, 'Security deposit').click();
  await button(page, 'Create deposit charge').click();
  await field(page, 'Amount (required)').fill('250');
  await chooseToday(page, /Due date/);
  await choose(page, /Charge category/, 'Keys deposit');
  await field(page, 'Message to tenant (required)').fill('Two keys for the new lock.');
  await field(page, 'Leave a note (required)').fill('Asked for by phone.');

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page.getByText(/internet connection/i).last()).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Unable to reach server')).toBeHidden();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Keys deposit')).toBeVisible();

  await button(page, 'Security deposit').click();
  await button(page, 'Receive deposit payment').click();
  await choose(page, /Select a deposit/, /250\.00/);
  await expect(field(page, 'Payment amount (required)')).toHaveValue('250.00');
  await field(page, 'Payment amount (required)').fill('300');
  await choose(page, /Payment method/, 'Interac');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Amount must be less than or equal to $ 250')).toBeVisible();
  await field(page, 'Payment amount (required)').fill('250');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Deposit payment received successfully!')).toBeVisible();
  await expect(page.getByText('$ 250.00')).toHaveCount(2);
});

test('on a narrow phone amounts and dates are whole, however long they are', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  const sums = { depositOutsandingToday: 12_345.67, depositHoldingToday: 12_345.67, debit: 12_345.67 };
  await page.route('**/AdvancedFilters*', async (route) => {
    const { list, ...reply } = await (await route.fetch()).json();
    await route.fulfill({ json: { ...reply, list: list?.map((row: object) => ({ ...row, ...sums })) } });
  });
  await signIn(page, 'manager');
  for (const rows of [
    ['Security Deposit', 'Balance'],
    ['Security Deposit', 'Transaction'],
    ['Leases', 'Transaction'],
  ]) {
    await openPage(page, 'Accounting', ...rows);
    await expect(page.getByText('$ 12,345.67').filter({ visible: true }).nth(1)).toBeVisible();
    const figures = page.getByText(/^\$ [\d,.]+$|\d{4}$/).filter({ visible: true });
    for (const figure of (await figures.all()).slice(0, 8)) {
      await expect(figure).toBeInViewport({ ratio: 1 });
      expect(await figure.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
    }
  }
});
