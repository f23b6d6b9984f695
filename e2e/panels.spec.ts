import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { fillLogin, signIn } from './signIn';
import { expect, test } from './test';

const sideMenu = (page: Page) => page.getByRole('navigation');

async function openMenu(page: Page) {
  await page.getByRole('button', { name: 'Menu', exact: true }).first().click();
  await expect(sideMenu(page)).toBeInViewport({ ratio: 1 });
}

/** Nothing bars people who use a screen reader, or see less. What a page still fades in is looked at again. */
async function expectAccessible(page: Page) {
  let faults: string[] = [];
  for (let look = 0; look < 5; look++) {
    const audit = new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa']);
    const { violations } = await audit.analyze();
    faults = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
    if (!faults.length) return;
  }
  expect(faults).toEqual([]);
}

for (const [user, known] of [
  ['manager', 'Open tickets'],
  ['tenant', 'Tickets'],
])
  test(`every page in the side menu of a ${user} opens`, async ({ page }) => {
    // As many audits as there are pages: a slow machine needs minutes.
    test.setTimeout(1_200_000);
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));
    page.on('response', (reply) => {
      if (reply.status() >= 400) faults.push(`${reply.status()} ${reply.url()}`);
    });
    await page.goto('/');
    await expect(page.getByLabel('Username')).toBeVisible();
    await expectAccessible(page);
    await fillLogin(page, user);
    await openMenu(page);
    await expectAccessible(page);

    const opened: string[] = [];
    const rows = sideMenu(page).getByRole('button', { includeHidden: true });
    for (let index = 0; index < (await rows.count()); index++) {
      const row = rows.nth(index);
      // A group; its rows come next.
      const isOpen = await row.getAttribute('aria-expanded');
      if (isOpen === 'false') await row.click();
      if (isOpen) continue;

      // The icon comes first.
      const name = (await row.innerText()).split('\n').at(-1)!;
      // This button stands among the pages and opens a form over them.
      if (name === 'Start a timer') continue;
      opened.push(name);
      await row.click();
      await expect(sideMenu(page)).not.toBeInViewport();
      await expect(page.getByRole('heading').first()).toBeVisible();
      // The payment page stands in a frame, whose network may never count as idle.
      await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
      await expect(page.getByRole('button', { name: 'Try again', exact: true })).toBeHidden();
      await expectAccessible(page);
      await openMenu(page);
      await expect(row).toHaveAttribute('aria-current', 'page');
    }
    expect(opened).toEqual(expect.arrayContaining([known, 'Profile settings']));
    expect(faults).toEqual([]);
  });

test('a screen reader tells that a list is loading', async ({ page }) => {
  await page.route('**/Buildings/AdvancedFilters*', () => {});
  await signIn(page, 'manager');
  await expect(page.getByRole('progressbar', { name: 'Please wait' })).toBeVisible();
  await expectAccessible(page);
});

test('the side menu shows what the server allows', async ({ page }) => {
  await page.route('**/api/Menus*', (route) => route.fulfill({ json: [{ key: 'IssuesPast' }] }));
  await signIn(page, 'manager');
  await openMenu(page);
  const rows = sideMenu(page).getByRole('button');
  await expect(rows.nth(0)).toHaveAccessibleName('Communication');
  await expect(rows.nth(1)).toHaveAccessibleName('Archived ticket');
  await expect(rows.getByText('Open tickets')).toBeHidden();
});

test('an accountant who may see nothing of a lease is not led to an empty page', async ({ page }) => {
  await page.route('**/api/Menus*', (route) => route.fulfill({ json: [{ key: 'AccountingBalanceList' }] }));
  await signIn(page, 'manager');
  await expect(page.getByText('Le Tilleul 101')).toBeVisible();
  await expect(page.getByRole('link', { name: /Le Tilleul 101/ })).toBeHidden();
});

test('a link to a ticket waits for the login and then opens its conversation', async ({ page }) => {
  await signIn(page, 'manager', '/communications/issues/405');
  await expect(page.getByRole('heading', { name: 'T-405' })).toBeVisible();
});

test('after a journey an open page tells its times in the new time zone, unless that would cost what is being typed', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', 'Calls & Text');
  const time = page.getByText(/ - \d+:\d\d [ap]m$/).first();
  const atHome = await time.innerText();
  const phone = await context.newCDPSession(page);
  const travel = async (timezoneId: string) => {
    await phone.send('Emulation.setTimezoneOverride', { timezoneId });
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  };
  await travel('Asia/Kathmandu');
  await expect(time).not.toHaveText(atHome);

  await page.goto('/communications/issues/405');
  const message = page.getByRole('textbox');
  await message.fill('Half a');
  await travel('Asia/Tokyo');
  await message.press('End');
  await message.pressSequentially(' message');
  await expect(message).toHaveValue('Half a message');
});
