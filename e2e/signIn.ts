import type { Page } from '@playwright/test';

/** Opens the app and signs in; ends once the panel is there, or the page that the address names. */
export async function signIn(page: Page, name: string, address = '/') {
  await page.goto(address);
  await fillLogin(page, name);
  await page
    .getByRole('button', { name: /^Menu/ })
    .or(page.getByRole('link', { name: /back$/i }))
    .filter({ visible: true })
    .first()
    .waitFor();
}

export async function fillLogin(page: Page, name: string, password = 'sample') {
  await page.getByLabel('Username').fill(`${name}@sample.test`);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}
