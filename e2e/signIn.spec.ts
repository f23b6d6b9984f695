import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { fillLogin, signIn } from './signIn';
import { expect, test } from './test';

/** Whether a text can be read anywhere in the browser's database, also where it was deleted. */
const isStored = (page: Page, text: string) =>
  page.evaluate(async (text) => {
    const search = async (folder: FileSystemDirectoryHandle): Promise<boolean> => {
      for await (const entry of folder.values()) {
        const isFound =
          entry.kind === 'directory'
            ? await search(entry)
            : new TextDecoder('latin1').decode(await (await entry.getFile()).arrayBuffer()).includes(text);
        if (isFound) return true;
      }
      return false;
    };
    return search(await navigator.storage.getDirectory());
  }, text);

test('a wrong password says so; the right one opens the panel, which a restart keeps open, until the sign-out', async ({
  page,
}) => {
  await page.goto('/');
  await fillLogin(page, 'manager', 'wrong');
  await expect(page.getByText('The user name or password is incorrect.')).toBeVisible();
  await signIn(page, 'manager');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Menu' }).first()).toBeVisible();
  // While the app writes, its files can't be read.
  await expect(async () => expect(await isStored(page, 'Fontaine')).toBe(true)).toPass();
  await openPage(page, 'Profile settings');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByLabel('Username')).toBeVisible();
  await expect(async () => expect(await isStored(page, 'Fontaine')).toBe(false)).toPass();
});

test('someone with several accounts chooses one by its company or home', async ({ page }) => {
  await page.goto('/');
  await fillLogin(page, 'many');
  await expect(page.getByRole('button', { name: 'Priya Raman, Employee, Gestion Laurier' })).toBeVisible();
  await page.getByRole('button', { name: /^Julien Haddad, Tenant, .+, \d+$/ }).click();
  await expect(page.getByRole('button', { name: 'Menu' }).first()).toBeVisible();
});

test('a tenant accepts the terms of service before the panel opens', async ({ page }) => {
  // On a small phone the terms fill the dialog.
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/');
  await fillLogin(page, 'terms');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('You must accept to receive communications.')).toBeInViewport({ ratio: 1 });
  await page.getByText('I accept to receive communications').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: 'Menu' }).first()).toBeVisible();
});

test('a tenant without a login gets one by phone', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Activate my account').click();
  await page.getByPlaceholder('Phone number').fill('5145551049');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByText('Our system will send you a text message').click();
  // Zeros of an Arabic keyboard.
  await page.getByPlaceholder('Enter the code').fill('٠٠٠٠٠٠');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('Sorry, your code is incorrect')).toBeVisible();
  await page.getByPlaceholder('Enter the code').fill('123456');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByPlaceholder('E-mail').fill('new.tenant@sample.test');
  await page.getByRole('button', { name: 'Verify my e-mail' }).click();
  await expect(page.getByText('Go to your e-mail inbox')).toBeVisible();
});

test('a tenant agrees to new terms, changes the language and, offline, how to be told', async ({
  page,
  context,
}) => {
  await signIn(page, 'news');
  await page.getByRole('button', { name: 'I agree' }).click();
  await expect(page.getByText('have been updated')).toBeHidden();
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByRole('button', { name: 'Profile settings' }).click();
  await page.getByText('English').click();
  await page.getByText('Français').click();

  // A refused save keeps what was chosen.
  const refusal = { status: 400, json: { errorMessage: 'Not now.' } };
  await page.route('**/api/Users/Current/Tenant', (route) => route.fulfill(refusal), { times: 1 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await page.getByRole('button', { name: 'Sauvegarder' }).click();
  await expect(page.getByText('Profil mis à jour')).toBeVisible();

  await context.setOffline(true);
  await page.getByRole('checkbox', { name: /SMS/ }).click();
  await page.getByRole('button', { name: 'Sauvegarder' }).click();
  await expect(page.getByText('Action réussie. Elle sera envoyée au serveur')).toBeVisible();
  const sent = page.waitForResponse((reply) => reply.request().method() === 'PUT' && reply.ok());
  await context.setOffline(false);
  await sent;

  await page.reload();
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByRole('button', { name: 'Paramètres de profil' }).click();
  await expect(page.getByRole('checkbox', { name: /SMS/ })).toBeChecked();
  await page.getByRole('button', { name: 'Déconnexion' }).last().click();
  await expect(page.getByLabel("Nom d'utilisateur")).toBeVisible();
});
