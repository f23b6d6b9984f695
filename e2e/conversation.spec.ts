import type { Page } from '@playwright/test';
import { hold } from './hold';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const openTicket = (page: Page, user: string, id: number) => signIn(page, user, `/t/tickets/chat/${id}`);

/** A text that no earlier run has left in the conversation. */
const unique = (text: string) => `${text} ${Date.now()}`;

async function write(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await page.getByRole('button', { name: 'Send' }).click();
}

async function attachPicture(page: Page) {
  await page.getByRole('button', { name: 'Add a File' }).click();
  await page.getByText('Upload an image').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library...').click();
  await (await chooser).setFiles('assets/images/icon.png');
}

test('a long conversation opens at its newest message, goes back to the first and on to a new one', async ({
  page,
}) => {
  const text = unique('Written from far above.');
  await page.route('**/Issues/401/WithAttachments*', async (route) => {
    const reply = await (await route.fetch()).json();
    const all: any[] = reply.data.messagesActivities;
    const made = Array.from({ length: 500 }, (_, index) => ({
      ...all[index % 20],
      id: index + 1,
      dateSubmitted: new Date(Date.now() - (500 - index) * 3_600_000).toISOString(),
      ...((index === 0 || index === 499) && { messageEventType: null, text: `Message ${index}` }),
    }));
    reply.data.messagesActivities = [...made, ...all.filter((one) => one.text === text)];
    await route.fulfill({ json: reply });
  });
  await openTicket(page, 'manager', 401);
  await expect(page.getByText('Message 499')).toBeInViewport();
  await page.getByText('Message 499').hover();
  await expect(async () => {
    await page.mouse.wheel(0, -10_000);
    await expect(page.getByText('Message 0')).toBeInViewport({ timeout: 100 });
  }).toPass();
  await write(page, text);
  await expect(page.getByText(text)).toBeInViewport();
});

test('a message of several lines is typed without a break', async ({ page }) => {
  await openTicket(page, 'tenant', 401);
  const text = 'The second washer leaks at its back hose. I have closed the valve and put a bucket below.';
  await page.getByRole('textbox').pressSequentially(text, { delay: 20 });
  await expect(page.getByRole('textbox')).toHaveValue(text);
});

test('a manager writes to tenants, sees who has read it, and takes it back', async ({ page }) => {
  await openTicket(page, 'manager', 402);
  await page.getByRole('tab', { name: 'To Employees and Tenants' }).click();
  await page.getByRole('button', { name: 'Add a File' }).click();
  await page.getByText('Message template').click();
  await page.getByRole('button', { name: 'Insert We are on our way' }).click();
  await expect(page.getByRole('textbox')).toHaveValue('Hello,\nour technician is on the way to you.');
  const text = unique('Tom is on the way.');
  await page.getByRole('textbox').fill(text);

  const upload = hold();
  await page.route('**/Resources/image/temporary', async (route) => {
    await upload.held;
    await route.continue();
  });
  await attachPicture(page);
  const send = page.getByRole('button', { name: 'Send' });
  await expect(send).toBeDisabled();
  upload.release();
  await send.click();

  await expect(page.getByText(text)).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Image' }).locator('img').last()).toBeVisible();
  // Back closes the picture, not the conversation below it.
  await page.getByRole('button', { name: 'Image' }).last().click();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
  await close.waitFor();
  await page.goBack();
  await expect(close).toBeHidden();
  await expect(page.getByText(text)).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'To Employees ', exact: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );

  await page.getByRole('button', { name: 'Message read status: 0/2' }).last().click();
  await page.getByRole('tab', { name: 'Tenants' }).click();
  await expect(page.getByText('Élise Tremblay').last()).toBeVisible();
  await page.getByRole('button', { name: 'Hide message from tenants' }).click();
  await expect(page.getByText('Message no longer visible to tenants')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Tenants' })).toBeHidden();
});

test('a manager answers one message of a tenant', async ({ page }) => {
  await openTicket(page, 'manager', 403);
  await page.getByRole('button', { name: 'Direct reply to Élise Tremblay' }).last().click();
  const text = unique('You are welcome.');
  await write(page, text);
  await expect(page.getByText(text)).toBeInViewport();
  await expect(page.getByText('Direct reply to Élise Tremblay').last()).toBeVisible();
});

test('what a tenant writes without a connection stays and arrives once, in order', async ({
  page,
  context,
}) => {
  const texts = [unique('It is cold here.'), unique('Very cold.')] as const;
  const sent: string[] = [];
  page.on('request', (request) => {
    if (/Issues\/403\/Messages$/.test(request.url())) sent.push(request.postDataJSON().messageText);
  });
  await signIn(page, 'tenant');
  await openPage(page, 'Tickets');
  const ticket = page.getByText('Electrical').filter({ visible: true });
  await ticket.click();
  await expect(page.getByText('Parfait, merci!')).toBeVisible();

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await write(page, texts[0]);
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await write(page, texts[1]);
  await page.getByRole('button', { name: 'Add a File' }).click();
  await page.getByText('Upload an image').click();
  await expect(page.getByText('Internet connection required')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();

  await page.getByRole('link', { name: /back$/i }).click();
  await ticket.click();
  const waiting = page.getByLabel('Waiting for network connection.');
  await expect(waiting).toHaveCount(2);
  const second = hold();
  await page.route('**/Issues/403/Messages', async (route) => {
    if (route.request().postDataJSON().messageText === texts[1]) await second.held;
    await route.continue();
  });
  await context.setOffline(false);
  await expect(waiting).toHaveCount(1);
  await expect(page.getByText(texts[1])).toBeVisible();
  second.release();
  await expect(waiting).toHaveCount(0);
  for (const text of texts) await expect(page.getByText(text)).toHaveCount(1);
  expect(sent).toEqual(texts);
});

test('the name of the tenant who wrote leads to what the manager may see of the tenant', async ({ page }) => {
  await page.route(/\/Tenants\/\d/, async (route) => {
    const response = await route.fetch();
    const permissions = { canViewDocuments: false };
    await route.fulfill({ response, json: { ...(await response.json()), permissions } });
  });
  await openTicket(page, 'manager', 424);
  await page
    .getByRole('button', { name: /^Amina/ })
    .first()
    .click();
  await page.getByRole('link', { name: /^Amina/ }).click();
  await expect(page.getByRole('heading', { name: "Tenant's Details" })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Documents' })).toHaveCount(0);
});

test('a refused message comes back to be sent again, before what was written meanwhile', async ({ page }) => {
  const answer = hold();
  await page.route('**/Issues/402/Messages', async (route) => {
    await answer.held;
    await route.fulfill({ status: 400, json: { errorMessage: 'Not today.' } });
  });
  await openTicket(page, 'tenant', 402);
  await write(page, 'Is anybody there?');
  await expect(page.getByText('Is anybody there?')).toBeInViewport();
  await page.getByRole('textbox').fill('Hello?');
  answer.release();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue('Is anybody there?\nHello?');
  await expect(page.getByText('Is anybody there?')).toHaveCount(1);
});

test('a picture for employees stays among them when a refused message to tenants comes back', async ({
  page,
}) => {
  const answer = hold();
  await page.route('**/Issues/402/Messages', async (route) => {
    await answer.held;
    await route.fulfill({ status: 400, json: { errorMessage: 'Not today.' } });
  });
  await openTicket(page, 'manager', 402);
  await page.getByRole('tab', { name: 'To Employees and Tenants' }).click();
  await write(page, 'Tom is on the way.');
  await attachPicture(page);
  await expect(page.getByRole('button', { name: /^Remove/ })).toBeVisible();
  answer.release();
  await expect(page.getByRole('textbox')).toHaveValue('Tom is on the way.');
  const employees = page.getByRole('tab', { name: 'To Employees ', exact: true });
  await expect(employees).toHaveAttribute('aria-selected', 'true');
});

test('a message that fails once its writer has left is named, and waits in its conversation', async ({
  page,
}) => {
  const answer = hold();
  await page.route('**/Issues/403/Messages', async (route) => {
    await answer.held;
    await route.fulfill({ status: 503, json: {} });
  });
  await signIn(page, 'tenant');
  await openPage(page, 'Tickets');
  const ticket = page.getByText('Electrical').filter({ visible: true });
  await ticket.click();
  await write(page, 'Is anybody there?');
  await page.getByRole('link', { name: /back$/i }).click();
  await expect(page.getByRole('textbox')).toBeHidden();
  answer.release();
  await expect(page.getByText('T-403 Is anybody there?')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await ticket.click();
  await expect(page.getByRole('textbox')).toHaveValue('Is anybody there?');
});
