import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

test('a task joins a project while the rates of the others stay', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Team', 'Time', 'Projects');
  await page.getByRole('link', { name: /^Maintenance/ }).click();
  await expect(page.getByText('Project summary')).toBeVisible();

  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Add task' }).click();
  await page.getByText('Inspection', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Confirm' }).last().click();
  await page.getByText('Save', { exact: true }).last().click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await expect(page.getByText('Tasks 3')).toBeVisible();
  await page.getByRole('button', { name: /^Repairs/ }).click();
  await expect(page.getByRole('textbox', { name: 'Billable to owner, per hour' })).toHaveValue(/^62/);
});

test('an employee opens from the list and from a ticket', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Team', 'Employees');
  await page.getByRole('link', { name: /^Victor Lemay/ }).click({ position: { x: 60, y: 15 } });
  await expect(page.getByText('Capacity 37.50 hours per week')).toBeVisible();

  await page.goto('/t/tickets/chat/401');
  await page.getByRole('button', { name: 'Ticket Detail' }).click();
  await page.getByRole('button', { name: 'Edit recipients' }).click();
  await page.getByRole('tab', { name: 'Employees' }).click();
  await page.getByRole('link', { name: /^Victor Lemay/ }).click({ position: { x: 60, y: 15 } });
  await expect(page.getByText('Capacity 37.50 hours per week')).toBeVisible();
});

/** On the map; somebody's way has a marker for every report. */
const markers = (page: Page, name: string) => page.locator('.leaflet-marker-icon').and(page.getByTitle(name));

async function chooseEmployee(page: Page, ...names: string[]) {
  await page.getByRole('button', { name: 'Employee name' }).click();
  for (const name of names) await page.getByRole('checkbox', { name }).click();
  await page.getByRole('button', { name: 'Done' }).click();
}

test('the map shows the way of one person, also of one chosen without a connection', async ({
  page,
  context,
}) => {
  await page.route('https://tile.openstreetmap.org/**', (route) => route.abort());
  await signIn(page, 'manager');
  await openPage(page, 'Team', 'Team map');
  await expect(markers(page, 'Priya Raman')).toHaveCount(1);
  await chooseEmployee(page, 'Tom Baker');
  await expect(markers(page, 'Tom Baker')).toHaveCount(6);
  await expect(markers(page, 'Priya Raman')).toHaveCount(0);

  await goOffline(page, context);
  await chooseEmployee(page, 'Tom Baker', 'Priya Raman');
  await context.setOffline(false);
  await expect(markers(page, 'Priya Raman')).toHaveCount(6);
});

test('without a connection a project seen before and the last positions are there', async ({
  page,
  context,
}) => {
  await page.route('https://tile.openstreetmap.org/**', (route) => route.abort());
  await signIn(page, 'manager');
  await openPage(page, 'Team', 'Team map');
  await expect(markers(page, 'Tom Baker')).toHaveCount(1);
  await openPage(page, 'Team', 'Time', 'Projects');
  await page.getByRole('link', { name: /^Toiture/ }).click();
  await expect(page.getByText('Project summary')).toBeVisible();

  await goOffline(page, context);
  await page.reload();
  await openPage(page, 'Team', 'Team map');
  await expect(markers(page, 'Tom Baker')).toHaveCount(1);
  await openPage(page, 'Team', 'Time', 'Projects');
  await page.getByRole('link', { name: /^Toiture/ }).click();
  await expect(page.getByText('Project summary')).toBeVisible();
});

test('a forced employee is held until the position is allowed', async ({ page, context }) => {
  await page.route('**/api/Users/Current*', async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    reply.data.geolocationUserSetting = { forceTracking: true };
    await route.fulfill({ response, json: reply });
  });
  await signIn(page, 'manager');
  const notice = page.getByText('This application requires device location to function.');
  await expect(notice).toBeVisible();
  await context.grantPermissions(['geolocation']);
  await page.getByRole('button', { name: 'Go to settings' }).click();
  await expect(notice).toBeHidden();
});
