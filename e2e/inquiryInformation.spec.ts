import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).last();

async function openInquiry(page: Page, name: string) {
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', 'Inquiries (Chat)');
  await page.getByRole('link').filter({ hasText: name }).first().click();
  await button(page, "Inquiry's Details").click();
  await expect(page.getByText('Inquiry source')).toBeVisible();
}

async function chooseSubStatus(page: Page, name: string) {
  await button(page, /^Inquiry sub-status/).click();
  await radio(page, name).click();
}

/** By the bar at the foot, which then goes; the lead contact's wishes have a button of their own. */
async function save(page: Page) {
  const buttons = page.getByRole('button', { name: 'Save' });
  await buttons.nth(1).click();
  await expect(buttons).toHaveCount(1);
}

test('an inquiry keeps every change, also those made offline one after the other', async ({
  page,
  context,
}) => {
  await openInquiry(page, 'Diego Alvarez');
  await chooseSubStatus(page, 'Toured');
  await save(page);
  await expect(page.getByText('Updated inquiry successfully!')).toBeVisible();
  await expect(button(page, 'Inquiry sub-status: Toured')).toBeVisible();

  await goOffline(page, context);
  await radio(page, 'Closed').click();
  await save(page);
  await chooseSubStatus(page, 'Too expensive');
  await save(page);

  const sent = page.waitForRequest((request) => request.method() === 'PUT');
  await context.setOffline(false);
  expect((await sent).postDataJSON()).toMatchObject({ inquiryStatus: 'Closed', inquirySubStatus: '7' });
});
