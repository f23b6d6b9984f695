import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });
const back = (page: Page) => page.getByLabel(/back$/i).last().click();
const status = (page: Page) => page.getByRole('status').filter({ visible: true }).last();

const openLease = (page: Page) =>
  page
    .getByTestId('lease-card')
    .first()
    .click({ position: { x: 20, y: 10 } });

test('a tenant reads what became of each payment, also offline, and gets to the payment page', async ({
  page,
  context,
}) => {
  await signIn(page, 'tenant');
  await openLease(page);
  await link(page, /Failed/)
    .first()
    .click();
  await expect(status(page)).toHaveText(/Payment failed/);
  await expect(status(page)).toHaveCSS('background-color', 'rgb(255, 99, 0)');
  await back(page);

  // The payment that was given back is eight days old.
  const day = new Date(Date.now() - 8 * 86_400_000).toLocaleDateString('en-US', { dateStyle: 'medium' });
  await link(page, new RegExp(`${day}.*Credit card`))
    .first()
    .click();
  await expect(page.getByText('Payment refunded')).toBeVisible();
  await expect(status(page)).toHaveText(/Completed/);
  await link(page, /^R-/).click();
  await expect(page.getByRole('heading', { name: 'Refund receipt' })).toBeVisible();
  await expect(page.getByText('Refund status')).toBeVisible();
  await back(page);
  await button(page, 'Resend by e-mail').click();
  await expect(page.getByText('E-mail sent successfully')).toBeVisible();
  await back(page);

  await link(page, /Rent - Unit/)
    .first()
    .click();
  await expect(page.getByText('Gestion Laurier inc.')).toBeVisible();
  await back(page);
  await button(page, 'Make payment').last().click();
  await expect(page.frameLocator('iframe').getByText('Choose a lease to pay.')).toBeVisible();

  await openPage(page, 'Dashboard');
  await goOffline(page, context);
  await page.reload();
  await openLease(page);
  await expect(page.getByText('Recent charges')).toBeVisible();
  await link(page, /Failed/)
    .first()
    .click();
  await expect(status(page)).toHaveText(/Payment failed/);
});

test('a tenant finds the building, a perk and a moving quote', async ({ page, context }) => {
  await signIn(page, 'tenant');
  await openPage(page, 'Building information');
  await link(page, /Le Tilleul/)
    .last()
    .click();
  await button(page, 'Waste collection hours').click();
  await expect(page.getByText('07:00 to 09:00').first()).toBeVisible();
  await back(page);

  await openPage(page, 'Resident perks');
  const offer = context.waitForEvent('page');
  await button(page, 'Get the offer').first().click();
  await expect((await offer).getByText('Café Colline')).toBeVisible();

  await openPage(page, 'Moving');
  await button(page, 'Get your free online quote').last().click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('77 Clarence Street, Ottawa, Ontario')).toBeInViewport();
  // The second address must be complete.
  await button(page, 'Confirm').click();
  await expect(page.getByText('Field is required').first()).toBeVisible();
  await page.getByPlaceholder('Search places').fill('Harbour');
  await page.getByText('510 Harbour Road, Halifax').click();
  await page.getByPlaceholder('Unit').fill('7');
  await page.getByPlaceholder('Floor').fill('2');
  await button(page, 'Confirm').click();
  await page.getByRole('checkbox').click();
  const booking = context.waitForEvent('page');
  await button(page, 'Get your free online quote').last().click();
  await expect((await booking).getByText('From 110 to 7')).toBeVisible();
});

test('a tenant without insurance is invited until asked to stop', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Username').fill('uninsured@sample.test');
  await page.getByLabel('Password', { exact: true }).fill('sample');
  await button(page, 'Sign In').click();
  const invitation = page.getByRole('dialog').getByText("Don't ask me again");
  await invitation.click();
  await expect(invitation).toBeHidden();
  await page.reload();
  await expect(button(page, 'Upload proof of insurance').first()).toBeVisible();
  await expect(invitation).toBeHidden();
});
