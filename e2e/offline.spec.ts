import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const openTickets = (page: Page) => openPage(page, 'Communication', 'Open tickets');

async function scrollTo(page: Page, text: string) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(page.getByText(text)).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [50] });
}

test('a list shows its kept rows before the server answers, and all pages without it', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openTickets(page);
  const first = page.getByText('Two of the four washing machines');
  await expect(first).toBeVisible();
  await scrollTo(page, '#T-402');

  // A second tab can't open the database; it must not take it from this one either.
  const tab = await context.newPage();
  await signIn(tab, 'tenant');
  await expect(tab.getByText('Plumbing').first()).toBeVisible();

  // A page in the background doesn't move, so its menu would never open.
  await page.bringToFront();
  await page.route('**/api/**', () => {});
  await page.reload();
  await openTickets(page);
  await expect(first).toBeVisible();

  await goOffline(page, context);
  await page.reload();
  await openTickets(page);
  await expect(first).toBeVisible();
  await scrollTo(page, '#T-402');
});

test('what is written without a connection survives a restart and arrives once', async ({
  page,
  context,
}) => {
  const text = `The bulb is broken again. ${Date.now()}`;
  const sent: string[] = [];
  context.on('request', (request) => {
    if (request.postData()?.includes(text)) sent.push(request.url());
  });
  const ticket = page.getByText('Electrical').filter({ visible: true });
  await signIn(page, 'tenant');
  await openPage(page, 'Tickets');
  await ticket.click();
  await expect(page.getByText('Parfait, merci!')).toBeVisible();

  await goOffline(page, context);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await page.getByRole('textbox').fill(text);
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await page.reload();
  await openPage(page, 'Tickets');
  await ticket.click();
  await expect(page.getByLabel('Waiting for network connection.')).toBeVisible();
  expect(sent).toHaveLength(0);

  await context.setOffline(false);
  await expect(page.getByLabel('Waiting for network connection.')).toBeHidden();
  await page.reload();
  await openPage(page, 'Tickets');
  await ticket.click();
  await expect(page.getByText(text)).toHaveCount(1);
  expect(sent).toHaveLength(1);
});

test('a refused login leads to the login screen, and a new one on', async ({ page }) => {
  await signIn(page, 'manager');
  await openTickets(page);
  await page.route('**/Issues/410/**', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await page.getByText('Two of the four washing machines').click();
  await expect(page.getByText('Access denied')).toBeVisible();
  await signIn(page, 'manager');
});
