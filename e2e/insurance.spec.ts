import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last();
const title = (page: Page, text: string | RegExp) => page.getByRole('heading', { name: text });
const back = (page: Page) => page.getByLabel(/back$/i).last().click();

async function choose(page: Page, name: string, option: string | RegExp) {
  await button(page, new RegExp(`^${name}: `)).click();
  await page.getByRole('dialog').getByRole('radio', { name: option }).first().click();
}

async function chooseToday(page: Page, name: string) {
  await button(page, new RegExp(`^${name}: `)).click();
  const today = new Date().toLocaleDateString('en-CA', { dateStyle: 'long' });
  await button(page, today).click();
}

async function attachProof(page: Page) {
  await button(page, 'Add a file').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Document', { exact: true }).last().click();
  const buffer = Buffer.from('Insured.');
  await (await chooser).setFiles({ name: 'Proof.txt', mimeType: 'text/plain', buffer });
  await expect(button(page, /Proof\.txt/).first()).toBeVisible();
}

test('a tenant gets a quote for one apartment and proves the insurance of another', async ({
  page,
  context,
}) => {
  await signIn(page, 'tenant');
  await openPage(page, 'Insurance');
  const quote = context.waitForEvent('page');
  await button(page, 'Get your free online quote').click();
  await expect((await quote).getByText('77 Clarence Street, 110')).toBeVisible();

  await button(page, 'Upload proof of insurance').first().click();
  await expect(page.getByText('4120 rue Saint-Denis # 210')).toBeVisible();
  await button(page, 'Send').click();
  await expect(page.getByText('Document is required')).toBeVisible();
  await field(page, 'Policy ID').fill('SQ-77');
  await choose(page, 'Insurance company', 'Other');
  await field(page, 'Other').fill('Mutuelle du quartier');
  await chooseToday(page, 'Policy start date');
  await field(page, 'Liability coverage').fill('499999');
  await attachProof(page);
  await button(page, 'Send').click();
  await expect(page.getByText('The liability coverage amount must be at least 500,000.00.')).toBeVisible();
  await field(page, 'Liability coverage').fill('500000');
  await button(page, 'Send').click();
  await expect(page.getByText('You have to accept the agreement')).toBeVisible();
  await page.getByRole('checkbox').click();
  await button(page, 'Send').click();

  await expect(title(page, '4120 rue Saint-Denis # 210')).toBeVisible();
  await expect(page.getByText('Mutuelle du quartier')).toBeVisible();
  await back(page);
  await expect(button(page, 'Upload proof of insurance')).toHaveCount(1);

  // The home page, loaded before, knows the new policy too.
  await openPage(page, 'Dashboard');
  const policy = page.getByRole('link', { name: /Saint-Denis, 210/ });
  await expect(policy).toBeVisible();
  await goOffline(page, context);
  await policy.click();
  await expect(page.getByText('SQ-77')).toBeVisible();
});

test('each number of the board lists as many policies; one seen before opens offline', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Insurance', 'Policies');
  const numbers = [
    'Active renter policies',
    'Pending verification',
    'Cancelled policies',
    'Expired policies',
    'Policies ending soon',
  ];
  // Hidden cancelled policies come back with the number that counts them.
  await page.getByRole('checkbox', { name: 'Show cancelled items' }).click();
  for (const name of [...numbers, numbers[2]]) {
    const number = button(page, new RegExp(`^${name}`));
    const count = Number(/\d+$/.exec((await number.textContent())!)![0]);
    expect(count).toBeGreaterThan(0);
    const reply = page.waitForResponse(
      (response) =>
        response.url().includes('/Insurance/AdvancedFilters') &&
        response.request().postDataJSON().filters.length > 0,
    );
    await number.click();
    expect((await (await reply).json()).totalCount).toBe(count);
  }

  const policy = page.getByRole('link', { name: /Cancelled/ }).first();
  const detail = page.getByText('Liability coverage').last();
  // The rows of the last number may still take the place of others under the press.
  await expect(async () => {
    await policy.click({ timeout: 1000 }).catch(() => {});
    await expect(detail).toBeVisible({ timeout: 5000 });
  }).toPass();
  await back(page);
  await expect(detail).toBeHidden();
  await goOffline(page, context);
  await policy.click();
  await expect(detail).toBeVisible();
});

async function recordPolicy(page: Page, number: string) {
  await button(page, 'Upload proof of insurance').click();
  await chooseToday(page, 'Policy start date');
  await field(page, 'Policy ID').fill(number);
  await choose(page, 'Insurance company', 'Desjardins');
  // The wrong tenant lives elsewhere: with the unit taken back all tenants can be chosen again.
  await choose(page, 'Tenant name', 'Omar Singh');
  await choose(page, 'Unit name', /./);
  await button(page, /^Unit name: /).click();
  await page.getByRole('dialog').getByRole('radio', { checked: true }).click();
  await button(page, 'Done').last().click();
  await expect(page.getByText('Field is required').first()).toBeVisible();
  await choose(page, 'Tenant name', 'Élise Tremblay');
  await choose(page, 'Unit name', /^110/);
  // This building asks for more.
  await field(page, 'Liability coverage').fill('1000000');
  await attachProof(page);
  await button(page, 'Add').last().click();
  await page.getByRole('textbox', { name: 'Internal notes' }).fill('Seen by Claire');
  await button(page, 'Send').click();
  await button(page, 'Save').click();
}

test('the note of a new policy waits in its editor when the policy can’t be read', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Insurance', 'Policies');
  await page.route(
    /\/Insurance\/\d+\/?\?/,
    (route) => route.fulfill({ status: 500, json: { errorMessage: 'Out of order' } }),
    { times: 1 },
  );
  await recordPolicy(page, 'NOTED-1');
  await expect(page.getByRole('textbox', { name: 'Edit a note' })).toHaveText('Seen by Claire');
  await button(page, 'Send').last().click();
  await expect(title(page, 'Edit a note')).toBeHidden();
  await expect(page.getByText('Seen by Claire')).toBeVisible();
});

test('a manager records a policy with a note, edits and cancels it; the tenant sees it', async ({
  page,
  browser,
  server,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Insurance', 'Policies');
  await recordPolicy(page, 'NEW-1');
  await expect(title(page, 'Policy detail')).toBeVisible();
  await expect(page.getByText('Seen by Claire')).toBeVisible();
  await button(page, 'Edit').first().click();
  await field(page, 'Policy ID').fill('NEW-2');
  await page.getByRole('radio', { name: 'Verified' }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await expect(page.getByText('NEW-2').last()).toBeVisible();
  await expect(page.getByText('Seen by Claire')).toBeVisible();

  await button(page, 'Edit').first().click();
  await button(page, 'Cancel policy').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Manually terminated by management').last()).toBeVisible();

  const home = await browser.newPage({ baseURL: server });
  await signIn(home, 'tenant');
  await openPage(home, 'Insurance');
  await expect(home.getByRole('link', { name: /Clarence Street, 110.*Cancelled/ })).toBeVisible();
});
