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

test('an employee opens from the list', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Team', 'Employees');
  await page.getByRole('link', { name: /^Victor Lemay/ }).click();
  await expect(page.getByText('Capacity 37.50 hours per week')).toBeVisible();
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
