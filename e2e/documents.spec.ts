import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

async function openLease(page: Page, name: string) {
  await openPage(page, 'Tenants & Leases', 'Leases');
  await page.getByText(name).first().click();
}

async function writeNote(page: Page, lines: string[]) {
  await page.getByRole('button', { name: 'Edit' }).first().click();
  const note = page.getByRole('textbox', { name: 'Edit a note' });
  // All of the white page takes a press, not its first lines alone.
  await note.locator('..').click();
  await page.keyboard.press('ControlOrMeta+A');
  for (const [index, line] of lines.entries()) {
    if (index) await page.keyboard.press('Enter');
    await page.keyboard.type(line);
  }
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(note).toBeHidden();
}

test('a document goes from the library to its lease, where it is changed, opened and deleted', async ({
  page,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Documents');
  const size = page.getByText(/^\d.* MB$/);
  const formerSize = (await size.textContent())!;

  await page.getByRole('button', { name: 'Upload document' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Field is required')).toHaveCount(2);
  await page.getByRole('button', { name: /^Document category/ }).click();
  await page.getByText('Lease', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Search Lease' }).click();
  await page.getByText('Le Tilleul 202').first().click();
  await page.getByRole('button', { name: 'Add a file' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Document', { exact: true }).last().click();
  await (await chooser).setFiles({
    name: 'Pets.txt',
    mimeType: 'text/plain',
    buffer: Buffer.from('One cat'),
  });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(size).not.toHaveText(formerSize);

  await page.getByRole('link', { name: 'See parent list Pets.txt' }).click();
  await expect(page.getByRole('tab', { name: 'Documents' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('button', { name: 'Edit Pets.txt' }).click();
  await page.getByRole('switch', { name: 'Share document with tenants' }).click();
  await page.getByRole('textbox', { name: 'Internal notes:' }).fill('Agreed by phone');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Agreed by phone')).toBeVisible();
  await page.getByRole('button', { name: 'Edit Pets.txt' }).click();
  await expect(page.getByRole('switch', { name: 'Share document with tenants' })).toBeChecked();
  // A colleague hides it from the tenants meanwhile.
  await page.route(/Leases\/\d+\/\?/, async (route) => {
    const response = await route.fetch();
    const { data, ...reply } = await response.json();
    const documents = data.documents.map((document: object) => ({ ...document, visibleToTenants: false }));
    await route.fulfill({ response, json: { ...reply, data: { ...data, documents } } });
  });
  await page.getByRole('textbox', { name: 'Internal notes:' }).fill('Agreed by mail');
  const put = page.waitForRequest((request) => request.method() === 'PUT');
  await page.getByRole('button', { name: 'Save' }).click();
  expect((await put).postDataJSON()).toMatchObject({
    documentComment: 'Agreed by mail',
    visibleToTenants: false,
  });
  await expect(page.getByText('Agreed by mail')).toBeVisible();
  await page.unrouteAll();

  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download Pets.txt' }).last().click();
  expect((await file).suggestedFilename()).toBe('Pets.txt');
  await page.getByRole('button', { name: 'Remove Pets.txt' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Document has been successfully deleted')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove Pets.txt' })).toBeHidden();
});

test('a note keeps its lines; one written without a connection arrives once and stays', async ({
  page,
  context,
}) => {
  const sent: string[] = [];
  context.on('request', (request) => {
    if (request.method() === 'PUT' && request.url().endsWith('/Comments')) sent.push(request.postData()!);
  });
  await signIn(page, 'manager');
  await openLease(page, 'Le Tilleul 303');
  await writeNote(page, ['Has two cats.', 'Call her first.']);
  await expect(page.getByText('Has two cats.\nCall her first.')).toBeVisible();
  await page.getByRole('tab', { name: 'Documents' }).click();
  await expect(page.getByText(/^Lease 30/)).toBeVisible();

  await goOffline(page, context);
  await page.getByRole('tab', { name: 'Informations' }).click();
  await writeNote(page, ['Has three cats.']);
  await page.reload();
  await openLease(page, 'Le Tilleul 303');
  await expect(page.getByText('Has three cats.')).toBeVisible();
  await page.getByRole('tab', { name: 'Documents' }).click();
  await expect(page.getByText(/^Lease 30/)).toBeVisible();
  expect(sent).toHaveLength(1);

  await context.setOffline(false);
  await expect.poll(() => sent).toHaveLength(2);
  await page.reload();
  await openLease(page, 'Le Tilleul 303');
  await expect(page.getByText('Has three cats.')).toBeVisible();
  expect(sent.map((body) => JSON.parse(body).comments)).toEqual([
    'Has two cats.<br>Call her first.',
    'Has three cats.',
  ]);
});

test('a tenant sees the documents that are hers', async ({ page }) => {
  await signIn(page, 'tenant');
  await openPage(page, 'Documents');
  await expect(page.getByText('Lease 3001.pdf')).toBeVisible();
  await expect(page.getByText(/^Credit check/)).toBeHidden();
  await expect(page.getByRole('button', { name: /^Edit / })).toBeHidden();
});

test('a finished export is fetched', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Documents exported');
  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download Now' }).click();
  expect((await file).suggestedFilename()).toMatch(/\.txt$/);
});
