import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

test("the browser's Back does what the back key of phones does", async ({ page }) => {
  await page.goto('about:blank');
  await signIn(page, 'manager');
  await openPage(page, 'Vendors', 'Vendors');
  await page.getByRole('button', { name: 'Create vendor' }).click();
  const name = page.getByLabel('Vendor name');
  await name.fill('Plomberie Gagnon');

  // It closes nothing with something typed unasked.
  const question = page.getByRole('dialog', { name: 'Discard unsaved changes?' });
  await page.goBack();
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(name).toHaveValue('Plomberie Gagnon');
  // Nor does a closed tab or a reload, where the browser asks.
  const browserQuestion = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await browserQuestion).dismiss();
  await page.goBack();
  await question.getByRole('button', { name: 'Ok' }).click();
  await expect(name).toBeHidden();

  await page.getByRole('button', { name: 'Menu', exact: true }).first().click();
  const menu = page.getByRole('navigation');
  await expect(menu).toBeInViewport({ ratio: 1 });
  await page.goBack();
  // Else Tab would still lead through its rows.
  await expect(menu).toBeHidden();

  // It leads to the first page, and from there out of the app.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Buildings' })).toBeVisible();
  await expect(async () => {
    await page.goBack();
    expect(page.url()).toBe('about:blank');
  }).toPass();
});
