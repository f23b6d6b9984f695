import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const row = (page: Page, name: string) => page.getByRole('link').filter({ hasText: name }).first();
const back = (page: Page) => page.getByRole('link', { name: /back$/i }).last().click();

async function openShowings(page: Page, user = 'manager') {
  await signIn(page, user);
  await openPage(page, 'Marketing', 'Showings');
}

async function chooseLead(page: Page, name: string) {
  await button(page, /^Lead/).click();
  await page.getByRole('dialog').getByText(name).first().click();
}

async function chooseTime(page: Page, field: RegExp, hour: string, minute: string) {
  await button(page, field).click();
  await page.getByLabel('Hours').getByRole('radio', { name: hour, exact: true }).click();
  await page.getByLabel('Minutes').getByRole('radio', { name: minute, exact: true }).click();
  await button(page, 'Confirm').click();
}

test('a visit is scheduled, changed offline, and cancelled', async ({ page, context }) => {
  await openShowings(page);
  await button(page, 'Schedule showing').click();
  await chooseLead(page, 'Mei Chen');
  await expect(button(page, /^Interested building/)).toBeDisabled();
  await chooseLead(page, 'Clara Simard');
  await button(page, /^Date/).click();
  const nextMonth = new Date();
  nextMonth.setDate(1);
  nextMonth.setMonth(nextMonth.getMonth() + 1);
  const month = nextMonth.toLocaleString('en', { month: 'long' });
  await button(page, `${month} ${nextMonth.getFullYear()}`).click();
  await button(page, `${month} 15, ${nextMonth.getFullYear()}`).click();
  const schedule = button(page, 'Schedule showing');
  await expect(schedule).toBeDisabled();
  await chooseTime(page, /^Start/, '23', '30');
  await expect(button(page, 'End: 23:59')).toBeVisible();
  await chooseTime(page, /^Start/, '09', '15');
  await expect(button(page, 'End: 10:15')).toBeVisible();
  await schedule.click();
  await expect(page.getByText('Showing created successfully')).toBeVisible();

  const visit = page
    .getByRole('link')
    .filter({ hasText: `${month} 15` })
    .filter({ hasText: 'Clara Simard' });
  await expect(visit).toContainText('9:15 AM');
  await visit.click();
  await expect(button(page, 'Save')).toBeVisible();

  // Two edits and a cancellation wait; none undoes another.
  await goOffline(page, context);
  await page.getByRole('radio', { name: 'Confirmed' }).click();
  await button(page, 'Save').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await chooseTime(page, /^Start/, '11', '00');
  await button(page, 'Save').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await back(page);
  await expect(visit).toContainText('Confirmed');
  await expect(visit).toContainText('11:00 AM');
  await visit.click();
  await button(page, 'Cancel showing').click();
  await button(page, 'Submit').click();
  await expect(visit).toContainText('Cancelled');

  await context.setOffline(false);
  await expect(page.getByText('Unable to reach server')).toBeHidden();
  await page.reload();
  await openPage(page, 'Marketing', 'Showings');
  await expect(visit).toContainText('Cancelled');
  await expect(visit).toContainText('11:00 AM');
  await expect(visit).toContainText('Confirmed');
  await visit.click();
  await expect(button(page, 'Showing result: Cancelled by agent')).toBeVisible();
  await expect(button(page, 'Cancel showing')).toBeHidden();
});

test('who may not see the list of visits changes one that a lead contact leads to', async ({ page }) => {
  await page.route(/\/showings\/AdvancedFilters/i, (route) =>
    route.fulfill({ status: 403, json: { errorMessage: 'Access denied' } }),
  );
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', 'Leads (Contacts)');
  await row(page, 'Zoé Girard').click();
  await page.getByText('Bring the keys').click();
  await chooseTime(page, /^Start/, '11', '00');
  await button(page, 'Save').click();
  await expect(page.getByText('Update successful')).toBeVisible();
});

test('visits that are booked on the platform are confirmed and cancelled there', async ({ page }) => {
  await openShowings(page, 'leasing');
  await button(page, 'Schedule showing').click();
  await button(page, /^Building/).click();
  await expect(page.getByRole('dialog').getByText('Harbour House')).toBeHidden();
  await page.getByRole('dialog').getByText('Maple Court').click();
  await expect(page.frameLocator('iframe').getByText('Book a tour of Maple Court')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, /^Building/)).toBeVisible();
  await button(page, 'Close').click();

  await row(page, 'Jade Pelletier').click();
  await expect(button(page, /^Start/)).toBeDisabled();
  await page.getByRole('radio', { name: 'Confirmed' }).click();
  await button(page, 'Confirm').click();
  await expect(page.frameLocator('iframe').getByText('Your tour is confirmed.')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Confirmed' })).toBeChecked();
  await button(page, 'Cancel showing').click();
  await button(page, 'Submit').click();
  await expect(page.frameLocator('iframe').getByText('Your tour is cancelled.')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Showing result: Cancelled by agent')).toBeVisible();
  await back(page);
  await expect(row(page, 'Jade Pelletier')).toContainText('Cancelled');
});
