import type { Page } from '@playwright/test';
import { hold } from './hold';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option }).click();
}

async function chooseBuilding(page: Page, name: string) {
  await page.getByRole('button', { name: /^Building/ }).click();
  await page.getByPlaceholder('Search').fill(name);
  const row = page.getByRole('radio', { name });
  // While the list follows the search, the row may move away under the press.
  await expect(async () => {
    if (await row.isVisible()) await row.click({ timeout: 3000 });
    await expect(row).toBeHidden({ timeout: 3000 });
  }).toPass();
}

async function pick(page: Page, button: string, person: string) {
  await press(page, button);
  await page.getByRole('checkbox', { name: person }).click();
  await press(page, 'Confirm');
}

/** Opens the manager's form and fills in all but the place. */
async function startTicket(page: Page, kind: string) {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  // It covers the button.
  await expect(page.getByText('Logged in successfully')).toBeHidden();
  await page.getByTestId('fab').last().click();
  await page.getByText(kind).click();
  await page.getByRole('textbox').fill('The water is off tomorrow.');
  await choose(page, 'Category', 'Plumbing');
}

const collectBodies = (page: Page) => {
  const bodies: any[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/api/Issues'))
      bodies.push(request.postDataJSON());
  });
  return bodies;
};

test('a refused ticket stays as it was written; only people of its place get it', async ({ page }) => {
  const bodies = collectBodies(page);
  await page.route(
    '**/api/Issues',
    (route) => route.fulfill({ status: 400, json: { errorMessage: 'The office is closed.' } }),
    { times: 1 },
  );
  await startTicket(page, 'Talk with tenants');
  await chooseBuilding(page, 'Maple Court');
  await press(page, 'Next');
  await pick(page, 'Add/Remove tenants', 'Élise Singh');
  await page.goBack();

  await chooseBuilding(page, 'Le Tilleul');
  await page.getByRole('tab', { name: 'Unit' }).click();
  await choose(page, 'Unit', '101');
  await press(page, 'Next');
  await press(page, 'Next');
  await expect(page.getByText('At least one recipient should be added.')).toBeVisible();
  await pick(page, 'Add/Remove tenants', 'Élise Tremblay');
  await press(page, 'Next');

  await press(page, 'Save');
  await expect(page.getByText('The office is closed.')).toBeVisible();
  await press(page, 'Save');
  // The list below shows it too.
  await expect(page.getByText('The water is off tomorrow.').last()).toBeInViewport();
  expect(bodies).toHaveLength(2);
  expect(bodies[1]).toEqual(bodies[0]);
  expect(bodies[1].recipientIds).toEqual([2001]);
});

test('the form never offers units of the building chosen before', async ({ page }) => {
  // Units of the first ten buildings are there from the start.
  await page.route('**/CreateOptions/Buildings?*', async (route) => {
    const { list } = await (await route.fetch()).json();
    const others = Array.from({ length: 10 }, (_, index) => ({ id: list[3].id, name: `Other ${index}` }));
    await route.fulfill({ json: { list: [...others, ...list] } });
  });
  const lateAnswer = hold();
  await page.route('**/Buildings/2/Units*', async (route) => {
    await lateAnswer.held;
    await route.continue();
  });
  await startTicket(page, 'Talk with tenants');
  await page.getByRole('tab', { name: 'Unit' }).click();
  await chooseBuilding(page, 'Maple Court');
  await chooseBuilding(page, 'Le Tilleul');
  await expect(page.getByRole('button', { name: 'Unit: Unit (required)' })).toBeEnabled();
  const answer = page.waitForResponse('**/Buildings/2/Units*');
  lateAnswer.release();
  await answer;
  await choose(page, 'Unit', '101');
  await expect(page.getByRole('button', { name: 'Unit (required): 101' })).toBeVisible();
});

test('late in the evening the next start is tomorrow; what is sent now is sent once', async ({ page }) => {
  const bodies = collectBodies(page);
  await startTicket(page, 'Talk with your team');
  await chooseBuilding(page, 'Le Tilleul');
  await press(page, 'Next');
  await pick(page, 'Add/Remove Employees', 'Priya Raman');

  const now = Date.now();
  // As the browser counts: its time zones may be newer than those of the tests.
  const [evening, tomorrow] = await page.evaluate(() => {
    const date = new Date();
    const time = date.setHours(23, 50, 0, 0);
    return [time, new Date(time + 3_600_000).toLocaleDateString('en-CA')] as const;
  });
  await page.clock.setFixedTime(evening);
  await page.getByRole('tab', { name: 'Send later' }).click();
  await page.getByRole('button', { name: 'Send time' }).click();
  await press(page, 'Confirm');
  await expect(page.getByRole('button', { name: `Send date: ${tomorrow}` })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send time: 00:00' })).toBeVisible();

  // The login is of the real time.
  await page.clock.setSystemTime(new Date(now));
  await page.getByRole('switch').click();
  await page.getByRole('tab', { name: 'Send now' }).click();
  await press(page, 'Save');
  // The list below shows it too.
  await expect(page.getByText('The water is off tomorrow.').last()).toBeInViewport();
  expect(bodies).toMatchObject([
    { isScheduledIssue: false, startDateDto: null, isRecurringIssue: false, endDateDto: null },
  ]);
});

test('a tenant’s report without a connection arrives once', async ({ page, context }) => {
  const bodies = collectBodies(page);
  await signIn(page, 'tenant');
  await openPage(page, 'Tickets');
  await press(page, 'New ticket');
  await page.getByRole('textbox').fill('No light in the garage.');
  await choose(page, 'Category', 'Heating');
  await chooseBuilding(page, 'Le Tilleul');
  await choose(page, 'Area', 'Common Area');
  await choose(page, 'Common Area (required)', 'Garage');
  await context.setOffline(true);
  await press(page, 'Submit');
  await expect(page.getByText('1 ticket created offline')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('1 ticket created offline')).toBeHidden();
  expect(bodies).toHaveLength(1);
});

test('a tenant hears when the answer about entering the unit was lost; the ticket opens', async ({
  page,
}) => {
  await page.route('**/UnitEntry*', (route) =>
    route.fulfill({ status: 500, json: { errorMessage: 'The answer was not saved.' } }),
  );
  await signIn(page, 'tenant');
  await press(page, 'New ticket');
  await page.getByRole('textbox').fill('The tap drips day and night.');
  await choose(page, 'Category', 'Plumbing');
  await chooseBuilding(page, 'Le Tilleul');
  await choose(page, 'Area', '101');
  await press(page, 'Submit');
  await press(page, 'YES - Grant Access');
  await expect(page.getByText('The answer was not saved.')).toBeVisible();
  await expect(page.getByText('The tap drips day and night.')).toBeInViewport();
});
