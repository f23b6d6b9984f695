import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

async function openList(page: Page) {
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', 'Inquiries (Chat)');
}
const row = (page: Page, name: string) => page.getByRole('link').filter({ hasText: name }).first();
const back = (page: Page) => page.getByRole('link', { name: /back$/i }).last().click();

test('the list keeps to its own filters until they are cleared', async ({ page }) => {
  await openList(page);
  const filters = page.getByRole('button', { name: 'Custom filters' });
  const choose = async (field: string, option: string) => {
    await page.getByRole('button', { name: field }).click();
    await page.getByText(option, { exact: true }).last().click();
  };
  await expect(row(page, 'Diego Alvarez')).toContainText('Tom Baker: Unit 107 is free.');
  await expect(filters).toContainText('1');
  await filters.click();
  await expect(page.getByRole('button', { name: 'Last 120 days' })).toBeVisible();
  await choose('Inquiry status', 'Closed');
  await choose('Converted status', 'Not Converted');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(filters).toContainText('3');
  await expect(row(page, 'Closed')).toBeVisible();
  await expect(row(page, 'Diego Alvarez')).toBeHidden();

  // They outlast the page.
  await openPage(page, 'Leads (Contacts)');
  await openPage(page, 'Inquiries (Chat)');
  await filters.click();
  await expect(page.getByRole('button', { name: 'Not Converted' })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Clear' }).first().click();
  await expect(filters).not.toContainText('3');
  await expect(row(page, 'Diego Alvarez')).toBeVisible();
});

test('a lead contact gets an answer once, also when it was refused before', async ({ page }) => {
  await openList(page);
  await row(page, 'Diego Alvarez').click();
  const field = page.getByRole('textbox').last();
  const send = page.getByRole('button', { name: 'Send' });
  await expect(send).toBeDisabled();
  await page.getByRole('tab', { name: 'Lead & employees' }).click();
  await field.fill('Come on Monday.');
  await page.getByRole('switch', { name: 'Notify team' }).click();

  await page.route('**/CreateMessage', (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await send.click();
  await expect(field).toHaveValue('Come on Monday.');
  const sent = page.waitForRequest('**/CreateMessage');
  await send.click();
  expect((await sent).postDataJSON()).toEqual({
    messageContents: 'Come on Monday.',
    isNotifyLeadContact: true,
    isNotifyEmployee: true,
    leadContactEmail: 'diego.alvarez@example.com',
    attachmentsTemporaryIds: [],
  });
  await expect(page.getByText('Come on Monday.', { exact: true })).toBeInViewport();
  await expect(page.getByText('Come on Monday.', { exact: true })).toHaveCount(1);
  await expect(page.getByRole('tab', { name: 'Employees only' })).toHaveAttribute('aria-selected', 'true');

  // The conversation is lost on its way back.
  const conversation = /Inquiries\/\d+\/\?/;
  await page.route(conversation, (route) => route.abort());
  await field.fill('He needs parking.');
  await send.click();
  await expect(page.getByText('Visible to employees', { exact: true })).toBeVisible();

  // It comes with the next message, of which the server has yet to say that it has it.
  const isAskedAgain = new Promise<void>((resolve) =>
    page.route('**/CreateMessage', async (route) => {
      const response = await route.fetch();
      const told = page.waitForResponse(conversation);
      await page.unroute(conversation);
      await told;
      await page.route(conversation, () => resolve());
      await route.fulfill({ response });
    }),
  );
  // As high as the keyboard of a phone leaves it.
  await page.setViewportSize({ width: 390, height: 500 });
  await field.fill('He has a cat.');
  await send.click();
  await isAskedAgain;
  await expect(page.getByText('He has a cat.', { exact: true })).toHaveCount(1);
  await expect(page.getByText('He has a cat.', { exact: true })).toBeInViewport();
  await back(page);
  await expect(row(page, 'Diego Alvarez')).toContainText('Internal notes: He has a cat.');
});

test('a picture that is sent to a lead contact is in sight at once', async ({ page }) => {
  // As high as the keyboard of a phone leaves it.
  await page.setViewportSize({ width: 390, height: 500 });
  await openList(page);
  await row(page, 'Diego Alvarez').click();
  await page.getByRole('button', { name: 'Add a File' }).click();
  await page.getByText('Upload an image').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library...').click();
  await (await chooser).setFiles('assets/images/icon.png');
  await page.getByRole('textbox').last().fill('The kitchen');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('button', { name: 'icon.jpg' })).toBeInViewport({ ratio: 1 });
});

test('every kind of entry shows in the conversation, and the tapped picture opens', async ({ page }) => {
  const file = (fileName: string, more = {}) => ({
    fileName,
    fileExtension: fileName.slice(fileName.indexOf('.')),
    fileId: '1',
    url: `/api/${fileName}`,
    ...more,
  });
  const entry = (activityType: string, more = {}) => ({
    activityType,
    timeSubmitted: '2026-03-04T10:00:00',
    ...more,
  });
  const tour = { showingData: { quorvaneId: '/77' } };
  await page.route(/\/Inquiries\/\d+\//, async (route) => {
    const reply = await (await route.fetch()).json();
    reply.data.inquiryActivities = [
      entry('NewInquiryConversation', {
        activityContent: '&lt;b&gt;Free?&lt;/b&gt;',
        creatorType: 'LeadContact',
      }),
      entry('DocumentUploaded', {
        creatorName: 'Ann Roy',
        fileList: [
          file('gone.png', { fileId: 'deleted' }),
          file('one.PNG'),
          file('two.Jpg'),
          file('clip.mov'),
          file('note.pdf', { fileType: 'document' }),
        ],
      }),
      entry('ShowingCreated', { activityContent: 'At noon', ...tour }),
      entry('ShowingCreated', { activityContent: 'Elsewhere', ...tour, quorvaneAddressMismatchData: {} }),
      entry('SomethingNew', { activityContent: 'Not for people' }),
    ];
    await route.fulfill({ json: reply });
  });
  await openList(page);
  await row(page, 'Diego Alvarez').click();
  await expect(page.getByText('Free?', { exact: true })).toBeVisible();
  await expect(page.getByText('Image deleted gone.png')).toBeVisible();
  await expect(page.getByRole('button', { name: 'clip.mov' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'note.pdf' })).toBeVisible();
  await expect(page.getByText('Sent by Ann Roy (Employee)')).toBeVisible();
  await expect(page.getByText('Sent by Employee (Employee)')).toHaveCount(3);
  await expect(page.getByText('View linked tour')).toHaveCount(1);
  await expect(page.getByText('Not for people')).toBeHidden();
  await page.getByRole('button', { name: 'two.Jpg' }).click();
  await expect(page.getByText('2 / 2')).toBeVisible();
});
