import type { Page } from '@playwright/test';
import { signIn } from './signIn';
import { expect, test } from './test';

async function openDetail(page: Page, user: string, id: number) {
  await signIn(page, user, `/t/tickets/chat/${id}`);
  await page.getByRole('button', { name: 'Ticket Detail' }).click();
  await expect(page.getByText('Ticket properties')).toBeVisible();
}

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option }).click();
}

/** Every change of a ticket's fields that reaches the server. */
function watchUpdates(page: Page) {
  const bodies: any[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT' && request.url().endsWith('/General')) bodies.push(request.postDataJSON());
  });
  return bodies;
}

test('two changes without a connection reach the server as one', async ({ page, context }) => {
  await openDetail(page, 'manager', 406);
  const updates = watchUpdates(page);
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await choose(page, 'Priority: Normal', 'Urgent');
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await choose(page, 'Category: ', 'Elevator');
  await expect(page.getByRole('button', { name: 'Category: Elevator' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Priority: Urgent' })).toBeVisible();

  const sent = page.waitForResponse((reply) => reply.url().endsWith('/Issues/406/General') && reply.ok());
  await context.setOffline(false);
  expect((await sent).request().postDataJSON()).toMatchObject({ priority: 'Urgent', categoryId: 10 });
  expect(updates).toHaveLength(1);
});

test('a manager resolves a ticket without telling its tenants', async ({ page }) => {
  const updates = watchUpdates(page);
  await openDetail(page, 'manager', 407);
  await page.getByRole('tab', { name: 'Resolve' }).click();
  await page.getByRole('radio', { name: 'Repairs completed' }).click();
  await page.getByRole('checkbox', { name: 'Mute tenant notifications' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Resolve reason')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Resolved' })).toHaveAttribute('aria-selected', 'true');
  expect(updates).toEqual([
    expect.objectContaining({
      status: 'Resolved',
      subStatus: 'RepairsCompleted',
      forceResolve: false,
      muteTenantNotifications: true,
    }),
  ]);
});

test('a refused change leaves the ticket as it was and says why', async ({ page }) => {
  await openDetail(page, 'manager', 408);
  await page.route('**/Issues/408/General', (route) =>
    route.fulfill({ status: 400, json: { errorMessage: 'Not on a Sunday.' } }),
  );
  await page.getByRole('tab', { name: 'Announcement' }).click();
  await expect(page.getByText('Not on a Sunday.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'General' })).toHaveAttribute('aria-selected', 'true');
});

test('the export asks for what is ticked and brings a file', async ({ page }) => {
  await openDetail(page, 'manager', 409);
  await page.getByRole('button', { name: 'Export tickets' }).click();
  await page.getByRole('checkbox', { name: 'All', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Internal Messages' }).click();
  await page.getByRole('checkbox', { name: 'Only show tenant(s) in this ticket' }).click();
  const request = page.waitForRequest('**/Issues/409/action/Export');
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Confirm' }).click();
  expect((await request).postDataJSON()).toEqual({
    printExportedBy: true,
    printPriorityLevel: true,
    printTenantReadStatus: true,
    printManagementReadStatus: true,
    printPictureDetails: true,
    onlyShowTenantsInBuilding: true,
    tenantIds: [],
  });
  expect((await download).suggestedFilename()).toMatch(/\.txt$/);
});

test('a tenant sees why a ticket was resolved, and looking changes nothing', async ({ page }) => {
  const updates = watchUpdates(page);
  // One reason only, which a field could choose by itself.
  await page.route('**/Issues/403/WithAttachments*', async (route) => {
    const reply = await (await route.fetch()).json();
    const substatusOptions = [{ key: 'Canceled', value: ['NoLongerNeeded'] }];
    await route.fulfill({ json: { ...reply, data: { ...reply.data, substatusOptions } } });
  });
  await openDetail(page, 'tenant', 403);
  await expect(page.getByText('Repairs completed').last()).toBeVisible();
  for (const tab of await page.getByRole('tab').all())
    await expect(tab).toHaveAttribute('aria-selected', 'false');
  await page.getByRole('tab', { name: 'Cancel ticket' }).click();
  await expect(page.getByRole('radio')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Repairs completed').last()).toBeVisible();
  expect(updates).toEqual([]);
});

test('a tap on a face rates the ticket, a form takes the comment, and managers read both', async ({
  page,
  browser,
}) => {
  await signIn(page, 'tenant', '/t/tickets/chat/403');
  await page.getByRole('radio', { name: 'Neutral' }).click();
  await page.getByPlaceholder('Do you have any feedback?').fill(`Quick and friendly.${'\n'.repeat(40)}`);
  // The field has grown, but not beyond the dialog.
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect(submit).toBeInViewport({ ratio: 1 });
  await page.getByRole('radio', { name: 'Satisfied', exact: true }).last().click();
  await submit.click();
  await expect(page.getByText('Quick and friendly.').last()).toBeVisible();

  const manager = await browser.newPage();
  await signIn(manager, 'manager', '/t/tickets/chat/403');
  await expect(manager.getByText('4.00 / 5 or 80.00%')).toBeVisible();
  await manager.getByRole('button', { name: 'View details' }).click();
  await expect(manager.getByText('Quick and friendly.')).toBeVisible();
  await manager.close();
});

test('a rating given without a connection counts, and a refused one says so', async ({ page, context }) => {
  await page.route('**/Issues/402/WithAttachments*', async (route) => {
    const reply = await (await route.fetch()).json();
    await route.fulfill({ json: { ...reply, data: { ...reply.data, isShowRating: true, rateScore: null } } });
  });
  await signIn(page, 'tenant', '/t/tickets/chat/402');
  // The list that opens first has faces too.
  await expect(page.getByRole('heading', { name: 'T-402' })).toBeVisible();
  await page.route('**/Ratings/Rating', (route) =>
    route.fulfill({ status: 403, json: { errorMessage: 'Too late.' } }),
  );
  await page.getByRole('radio', { name: 'Neutral' }).click();
  await expect(page.getByText('Too late.')).toBeVisible();

  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  // Replies made up here would come without a connection too.
  await page.unrouteAll();
  await page.getByRole('radio', { name: 'Neutral' }).click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await expect(page.getByText('Your ticket rating').last()).toBeVisible();
  await expect(page.getByPlaceholder('Do you have any feedback?')).toBeHidden();
});
