import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const field = (page: Page, text: string) => page.getByPlaceholder(text).last();

async function choose(page: Page, name: RegExp, option: string) {
  await button(page, name).click();
  await page.getByRole('radio', { name: option }).click();
}

/** Ticks an option of a dialog that has to be confirmed. */
async function tick(page: Page, name: RegExp, option: string) {
  const confirms = page.getByRole('button', { name: 'Confirm' });
  const count = await confirms.count();
  await button(page, name).click();
  await page.getByText(option, { exact: true }).last().click();
  await confirms.last().click();
  // The button of the closing dialog would take the next press.
  await expect(confirms).toHaveCount(count);
}

async function chooseToday(page: Page, name: RegExp) {
  await button(page, name).click();
  const today = new Date().toLocaleDateString('en-CA', { dateStyle: 'long' });
  await page.getByRole('button', { name: today, exact: true }).click();
}

async function payInFull(page: Page, meanwhile?: () => Promise<void>) {
  await page.getByRole('checkbox', { name: 'Pay in full' }).click();
  await choose(page, /^Payment method/, 'Interac');
  await chooseToday(page, /^Payment date/);
  await meanwhile?.();
  await button(page, 'Pay').click();
  await expect(page.getByText('Paid', { exact: true }).last()).toBeVisible();
  await expect(button(page, 'Enter payment')).toBeHidden();
}

const goBack = (page: Page) => page.getByRole('link', { name: /back$/i }).last().click();

test('the bill for a ticket is made with its receipt, approved, paid and exported', async ({ page }) => {
  await signIn(page, 'manager', '/t/tickets/chat/406');
  await button(page, 'Ticket Detail').click();
  await button(page, 'Bills').click();
  await button(page, 'Create bill').click();
  await expect(page.getByText('T-406', { exact: true }).last()).toBeVisible();

  await tick(page, /^Select vendor/, 'Plomberie Gravel');
  await chooseToday(page, /^Billing date/);
  await choose(page, /^Category/, 'Maintenance');
  await choose(page, /^Sub-category/, 'Plumbing');
  await button(page, 'Add line items').click();
  await field(page, 'Item').fill('Washer');
  await field(page, 'Quantity').fill('1,5');
  await field(page, 'Price').fill('3');
  await button(page, 'Confirm').click();
  await tick(page, /^Choose tax/, 'GST');
  await expect(page.getByText('Total amount: $ 4.73')).toBeVisible();

  await button(page, 'Add a file').click();
  await page.getByText('Image', { exact: true }).last().click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library...').click();
  await (await chooser).setFiles('assets/images/readme.png');
  const sent = page.waitForRequest(
    (request) => request.method() === 'POST' && /\/bills$/i.test(request.url()),
  );
  await button(page, 'Confirm').click();
  const creation = await sent;
  expect(creation.postDataJSON()).toMatchObject({
    issueId: 406,
    payeeReferenceId: 81,
    tempImagesId: [expect.any(Number)],
    billItems: [{ quantity: 1.5, price: 3, amount: 4.5 }],
  });

  await expect(page.getByText('Approval is pending for this bill')).toBeVisible();
  await button(page, 'Action').click();
  await button(page, 'Approve bill').click();
  await expect(page.getByText('This bill has been approved')).toBeVisible();
  await expect(page.getByText('Receipt', { exact: true })).toBeVisible();

  await button(page, 'Enter payment').click();
  await field(page, 'Amount paid (required)').fill('5');
  await expect(page.getByText('You cannot pay more than the amount owing')).toBeVisible();
  await payInFull(page, async () => {
    // A colleague pays a part.
    const { id } = await (await creation.response())!.json();
    await page.request.post(`${creation.url()}/${id}/Payments`, {
      headers: { authorization: creation.headers().authorization },
      data: { totalAmount: 1, paymentMethod: 'Cash', datePaid: new Date() },
    });
    await button(page, 'Pay').click();
    await expect(page.getByText('This is more than is owed.')).toBeVisible();
    await expect(page.getByLabel('Amount paid').last()).toHaveValue('3.73');
  });

  const exported = page.waitForResponse((reply) => reply.url().includes('/Export/Bills/'));
  await button(page, 'Export bill').click();
  expect((await exported).ok()).toBe(true);

  await goBack(page);
  await goBack(page);
  await expect(page.getByText('PM to vendor:').locator('..')).toContainText('$ 4.73');
});

test("a vendor's balance follows a payment", async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Vendors', 'Vendors');
  const vendor = page.getByRole('link', { name: /Peinture Arc-en-ciel/ });
  await expect(vendor).toBeVisible();
  // The list has brought it along: nobody waits for an answer.
  const lists = '**/Vendors/AdvancedFilters*';
  await page.route(lists, () => {});
  await vendor.click();
  await expect(vendor).toBeHidden();
  const balance = page
    .getByText('Balance', { exact: true })
    .filter({ visible: true })
    .last()
    .locator('../..');
  await expect(balance).toContainText('$ 373.66');
  await page.unroute(lists);
  await page.getByRole('tab', { name: 'Bills' }).click();
  await page.getByRole('link', { name: /B-8035/ }).click();
  await button(page, 'Enter payment').click();
  await payInFull(page);
  await goBack(page);
  await page.getByRole('tab', { name: 'Vendor information' }).click();
  await expect(balance).toContainText('$ 186.83');
});

test('payments and recurring bills are cancelled, and vendors made, also without a connection', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Accounting', 'Expenses', 'Recurring bills');
  await page.getByRole('link', { name: /CoolAir/ }).click();
  await button(page, 'Cancel bill').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Cancelled', { exact: true }).last()).toBeVisible();
  await goBack(page);

  await openPage(page, 'Accounting', 'Expenses', 'Bill payments');
  await page.getByRole('link', { name: /P-9023/ }).click();
  await expect(button(page, 'Cancel payment')).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await button(page, 'Cancel payment').click();
  await button(page, 'OK').click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Cancel payment')).toBeHidden();
  await goBack(page);

  await openPage(page, 'Vendors', 'Vendors');
  await expect(page.getByRole('link', { name: /Plomberie Gravel/ })).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
  await button(page, 'Create vendor').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Field is required')).toBeVisible();
  await field(page, 'Vendor name (required)').fill('Toits Verts');
  await tick(page, /^Service types/, 'Painting');
  await button(page, 'Confirm').click();
  await expect(page.getByText('1 Vendor created offline')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('link', { name: /Toits Verts/ })).toBeVisible();
});

test('an owner sees what is owed and what is still to be billed', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Owners', 'Individual owners');
  await page.getByRole('link', { name: /Nadia Osei/ }).click();
  await page.getByRole('tab', { name: 'Bills' }).click();
  await expect(page.getByText('Billed expenses', { exact: true })).toBeVisible();
  await button(page, /^See all billed/).click();
  const bill = page.getByRole('link', { name: /B-8037/ }).last();
  await expect(bill.getByText('$ 716.66')).toHaveCount(2);
  await bill.click();
  await page.getByRole('tab', { name: 'Worked hours' }).click();
  await page.getByRole('link', { name: /Cleaning/ }).click();
  await expect(page.getByText('04:00', { exact: true })).toBeVisible();
  await expect(page.getByText('$ 180.00').last()).toBeVisible();
});
