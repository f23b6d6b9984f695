import type { Page, Route } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).last();

async function openInquiry(page: Page, name: string) {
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
  await signIn(page, 'manager');
  await openInquiry(page, 'Diego Alvarez');
  await chooseSubStatus(page, 'Toured');
  // A colleague has written a note meanwhile.
  const internalNotes = '<p>Call first.</p>';
  await page.route(/Inquiries\/\d+\/\?/, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { ...reply.data, internalNotes } } });
  });
  const put = () => page.waitForRequest((request) => request.method() === 'PUT');
  const first = put();
  await save(page);
  expect((await first).postDataJSON()).toMatchObject({ internalNotes, inquirySubStatus: '4' });
  await expect(page.getByText('Updated inquiry successfully!')).toBeVisible();
  await expect(button(page, 'Inquiry sub-status: Toured')).toBeVisible();
  await page.unrouteAll();

  await goOffline(page, context);
  await radio(page, 'Closed').click();
  await save(page);
  await chooseSubStatus(page, 'Too expensive');
  await save(page);

  const sent = put();
  await context.setOffline(false);
  expect((await sent).postDataJSON()).toMatchObject({ inquiryStatus: 'Closed', inquirySubStatus: '7' });
});

test('what the server refuses stays in the form, and the rest is saved', async ({ page }) => {
  await signIn(page, 'manager');
  await openInquiry(page, 'Diego Alvarez');
  const team = button(page, /^Team members involved/);
  await team.click();
  await page.getByRole('checkbox', { name: 'Tom Baker' }).click();
  await page.getByRole('checkbox', { name: 'Priya Raman' }).click();
  await button(page, /^(Done|Confirm|Ok)$/i).click();
  await chooseSubStatus(page, 'Schedule showing');

  const refuse = (route: Route) =>
    route.request().method() === 'PUT' ? route.fulfill({ status: 500, json: {} }) : route.continue();
  await page.route('**/LeadContacts/*/Summary*', refuse);
  await button(page, 'Save').click();
  await expect(page.getByText('Unexpected Error')).toBeVisible();
  await expect(team).toHaveAccessibleName(/Priya Raman/);
  await page.unroute('**/LeadContacts/*/Summary*', refuse);
  await save(page);
  await expect(page.getByText('Updated inquiry successfully!')).toBeVisible();
  await page.reload();
  await openInquiry(page, 'Diego Alvarez');
  await expect(team).toHaveAccessibleName('Team members involved: Priya Raman');
  await expect(button(page, 'Inquiry sub-status: Schedule showing')).toBeVisible();
});

test('a lead contact is linked to a tenant, and a picture among the documents is removed as one', async ({
  page,
}) => {
  await signIn(page, 'manager');
  await openInquiry(page, 'Diego Alvarez');
  await button(page, 'Link to tenant').click();
  await page.getByText('Marcus Gagnon').click();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('link', { name: 'Marcus Gagnon' })).toBeVisible();
  await button(page, 'Unlink').click();
  await expect(page.getByText('No tenant is linked to this lead')).toBeVisible();

  await button(page, 'Images (2)').click();
  await expect(button(page, 'Pay slip.pdf')).toBeHidden();
  await button(page, 'Remove').click();
  await page.getByRole('button', { name: 'OK' }).last().click();
  await expect(button(page, 'Images (1)')).toBeVisible();
  await expect(button(page, 'Kitchen wishes.png')).toBeVisible();
  await expect(button(page, 'Files (1)')).toBeVisible();
});
