import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function choose(page: Page, name: RegExp, option: string) {
  await button(page, name).click();
  await page.getByRole('radio', { name: option }).click();
}

const sent = (page: Page, path: RegExp) =>
  page.waitForRequest((request) => request.method() === 'POST' && path.test(request.url()));

/** A caretaker starts a timer. Gives its bar. */
async function startTimer(page: Page) {
  await signIn(page, 'caretaker');
  await openPage(page, 'Start a timer');
  await choose(page, /^Project/, 'Maintenance');
  await choose(page, /^Task/, 'Cleaning');
  await button(page, 'Start a timer').click();
  const bar = button(page, /^Maintenance.*Cleaning/s);
  await expect(bar).toBeVisible();
  return bar;
}

test('a caretaker starts a timer from the menu and stops it without a connection', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 45.5, longitude: -73.6 });
  const report = page.waitForRequest(
    (request) => /\/geolocation$/i.test(request.url()) && request.postDataJSON()?.geolocationEventType === 6,
  );
  const bar = await startTimer(page);
  expect((await report).postDataJSON()).toMatchObject({ latitude: 45.5, longitude: -73.6 });

  await goOffline(page, context);
  await bar.click();
  await button(page, 'Stop the timer').click();
  await expect(bar).toBeHidden();

  const stop = sent(page, /Timer\/action\/Stop/i);
  await context.setOffline(false);
  expect((await stop).postDataJSON()).toMatchObject({
    employeeId: 1004,
    stopTime: { second: expect.any(Number) },
  });
  await openPage(page, 'Team', 'Time', 'Employee time');
  await expect(page.getByText('Cleaning', { exact: true }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Stop the timer' })).toHaveCount(0);
});

test('a timer that was stopped in the list leaves the screen, also when nobody tells that none runs', async ({
  page,
}) => {
  const bar = await startTimer(page);
  await openPage(page, 'Team', 'Time', 'Employee time');
  await page.route('**/GetOngoingTimer*', (route) => route.abort());
  await button(page, 'Stop the timer').click();
  await expect(page.getByText('The timer has been stopped')).toBeVisible();
  await expect(bar).toBeHidden();
});

for (const place of ['bar', 'list'])
  test(`a timer that is stopped from the ${place} is corrected without a question, also when the server has another time`, async ({
    page,
  }) => {
    const bar = await startTimer(page);
    await page.route(/Timer\/action\/Stop/i, (route) => {
      const body = route.request().postDataJSON();
      const stopTime = { ...body.stopTime, second: (body.stopTime.second + 2) % 60 };
      return route.continue({ postData: { ...body, stopTime } });
    });
    if (place === 'list') {
      await openPage(page, 'Team', 'Time', 'Employee time');
      await page
        .getByRole('button', { name: /Cleaning/ })
        .first()
        .click();
    } else await bar.click();
    await button(page, 'Stop the timer').click();
    await page.getByLabel('Hours', { exact: true }).last().fill('20');
    await button(page, 'Save').click();
    await expect(page.getByText(/^(Time entry saved\.|Update successful)$/).last()).toBeVisible();
  });

test('hours are entered for a ticket and counted; a week is approved and exported', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager', '/t/tickets/chat/406');
  await page.getByRole('heading', { name: 'T-406' }).waitFor();
  await button(page, 'Start a timer').click();
  await expect(page.getByText('T-406', { exact: true }).last()).toBeVisible();
  await choose(page, /^Project/, 'Maintenance');
  await choose(page, /^Task/, 'Cleaning');
  await button(page, '+15 min').click();
  const saved = sent(page, /TimeEntries$/i);
  await button(page, 'Save').click();
  expect((await saved).postDataJSON()).toMatchObject({
    issueId: 406,
    totalTimeInMinutes: 15,
    billableType: 'NonBillable',
  });
  await button(page, 'Ticket Detail').click();
  await button(page, 'Time entries').click();
  await expect(page.getByText('00:15', { exact: true }).last()).toBeVisible();

  await page.goto('/');
  await openPage(page, 'Team', 'Time', 'Time entries');
  const total = page.getByText('Total worked hours').last().locator('..');
  await expect(total).toContainText('00:15');
  await goOffline(page, context);
  await button(page, 'Back').click();
  await expect(total).toContainText('–');
  await context.setOffline(false);

  await page.goto('/');
  await openPage(page, 'Team', 'Time', 'Team time');
  await button(page, 'Back').click();
  await button(page, /Victor Lemay/).click();
  await page.getByRole('tab', { name: 'Week' }).last().click();
  await button(page, 'Approve week').click();
  await expect(button(page, 'Cancel week approvals')).toBeVisible();

  await page.goto('/');
  await openPage(page, 'Team', 'Time', 'Timesheets');
  await button(page, 'Back').click();
  await button(page, 'Export: Victor Lemay').click();
  await button(page, 'Export').click();
  await expect(page.getByText('Pick at least 1')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Summary page' }).click();
  const exported = sent(page, /ExportEmployeeTimeSheet/i);
  await page.getByRole('button', { name: 'Export', exact: true }).last().click();
  expect((await exported).postDataJSON()).toMatchObject({ employeeId: 1002, displaySummaryPage: true });
});

test('an entry saved without a connection shows and arrives once; it is changed and deleted', async ({
  page,
  context,
}) => {
  const created: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && /TimeEntries$/i.test(request.url())) created.push(request.url());
  });
  await signIn(page, 'caretaker');
  await openPage(page, 'Team', 'Time', 'Employee time');
  await button(page, 'Add time entry').click();
  await choose(page, /^Project/, 'Maintenance');
  await choose(page, /^Task/, 'Inspection');
  const hours = page.getByLabel('Hours', { exact: true }).last();
  await hours.fill('130');
  await goOffline(page, context);
  await button(page, 'Save').click();
  const entry = button(page, /Inspection/);
  const waiting = page.getByText('Waiting for network connection.');
  await expect(waiting).toBeVisible();
  await expect(page.getByText('01:30', { exact: true })).toBeVisible();
  expect(created).toHaveLength(0);
  await context.setOffline(false);
  await expect(waiting).toBeHidden();
  await entry.click();
  await expect(hours).toHaveValue('1:30');
  expect(created).toHaveLength(1);

  await hours.fill('45');
  await button(page, 'Save').click();
  await expect(entry).toContainText('00:45');
  await entry.click();
  await button(page, 'Delete entry').click();
  await button(page, 'OK').click();
  await expect(entry).toBeHidden();
});

test('a week is taken back and handed in again; approved hours tell by whom', async ({ page }) => {
  await signIn(page, 'caretaker');
  await openPage(page, 'Team', 'Time', 'Employee time');
  await page.getByRole('tab', { name: 'Week' }).click();
  await button(page, 'Back').click();
  await button(page, 'Unsubmit the week').click();
  await expect(page.getByText('Week unsubmitted', { exact: true }).first()).toBeVisible();
  // A tap right after another one doesn't count.
  await expect(async () => {
    await button(page, 'Submit week for approval')
      .click({ timeout: 1000 })
      .catch(() => {});
    await expect(page.getByText('Pending review')).toBeVisible({ timeout: 1000 });
  }).toPass();

  await button(page, 'Back').click();
  await button(page, /^Monday/).click();
  await button(page, /Le Tilleul/).click();
  await expect(page.getByRole('dialog')).toContainText('Approved byClaire Fontaine');
});

test('the bar of a running timer covers no button that creates a row', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Start a timer');
  await choose(page, /^Project/, 'Maintenance');
  await choose(page, /^Task/, 'Cleaning');
  await button(page, 'Start a timer').click();
  await expect(button(page, /Maintenance.*Cleaning/s)).toBeVisible();
  for (const [group, list, create] of [
    ['Marketing', 'Leads (Contacts)', 'Create lead contact'],
    ['Marketing', 'Leads (legacy)', 'Create lead'],
    ['Marketing', 'Inquiries (Chat)', 'Create Inquiry'],
    ['Marketing', 'Showings', 'Schedule showing'],
    ['Applications', 'Applications', 'Start application'],
  ]) {
    await openPage(page, group, list);
    await page.getByRole('button', { name: create, exact: true }).last().click({ trial: true });
  }
});
