import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

async function openList(page: Page, name: string) {
  await signIn(page, 'manager');
  await openPage(page, 'Marketing', name);
}
const row = (page: Page, name: string) => page.getByRole('link').filter({ hasText: name }).first();
const back = (page: Page) => page.getByRole('link', { name: /back$/i }).last().click();

/** Picks one option of a sheet. */
async function choose(page: Page, field: RegExp, option: string) {
  await page.getByRole('button', { name: field }).last().click();
  await page.getByRole('dialog').getByText(option).first().click();
}

test('each lead contact shows and saves its own data', async ({ page }) => {
  await openList(page, 'Leads (Contacts)');
  const jobTitle = page.getByLabel('Job title').last();
  const openInformation = async (name: string) => {
    await row(page, name).click();
    await page.getByRole('tab', { name: 'Information' }).last().click();
  };

  await openInformation('Diego Alvarez');
  await expect(jobTitle).toHaveValue('Teacher');
  await jobTitle.fill('Baker');
  await page.getByLabel('Websites').last().fill('nowhere');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Some fields are invalid')).toBeVisible();
  await expect(jobTitle).toHaveValue('Baker');
  await page.getByLabel('Websites').last().fill('www.baker.test');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden();

  // What is typed survives what loads meanwhile.
  await jobTitle.fill('Chef');
  await page.getByRole('button', { name: 'Add new number' }).click();
  await page.getByLabel('Number', { exact: true }).fill('5145550199');
  await page.getByRole('button', { name: 'Save' }).last().click();
  await expect(page.getByText('+1 514 555-0199')).toBeVisible();
  await expect(jobTitle).toHaveValue('Chef');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(jobTitle).toHaveValue('Baker');
  await back(page);

  await openInformation('Clara Simard');
  await expect(jobTitle).toHaveValue('Nurse');
  await page.getByLabel('Company name').last().fill('Bakery');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Update successful').last()).toBeVisible();
  await page.getByRole('tab', { name: 'Timeline' }).last().click();
  await expect(page.getByText('Clara', { exact: true })).toBeVisible();
  await expect(page.getByText('Baker', { exact: true })).toBeHidden();
  await back(page);

  await openInformation('Diego Alvarez');
  await expect(jobTitle).toHaveValue('Baker');
  await page.getByRole('tab', { name: 'Timeline' }).last().click();
  await expect(page.getByText('Teacher -> Baker')).toBeVisible();
});

test('a summary saves what was changed, and nobody is taken from the team', async ({ page }) => {
  await page.route('**/AssignedTeamMemberOptions*', (route) => route.fulfill({ status: 500, json: {} }));
  await openList(page, 'Leads (Contacts)');
  const washer = page.getByRole('switch', { name: 'Washer', exact: true });
  const openWishes = async (name: string) => {
    await row(page, name).click();
    await page.getByRole('button', { name: 'Lead requests detailed' }).click();
  };
  await openWishes('Diego Alvarez');
  await washer.click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await back(page);
  await openWishes('Clara Simard');
  await expect(washer).not.toBeChecked();
  await back(page);
  await openWishes('Diego Alvarez');
  await expect(washer).toBeChecked();
  await expect(page.getByRole('button', { name: 'Assigned team members: Tom Baker' })).toBeVisible();
});

test('a new lead contact brings its first inquiry, also when it was made offline', async ({
  page,
  context,
}) => {
  await openList(page, 'Leads (Contacts)');
  await expect(row(page, 'Diego Alvarez')).toBeVisible();
  const create = () => page.getByRole('button', { name: 'Create lead contact' }).last().click();
  await create();
  await page.getByLabel('Last name').fill('Tremblay');
  await page.getByLabel('E-mail').fill('diego.alvarez@example.com');
  await page.getByLabel('E-mail').blur();
  await expect(page.getByText('We found an existing lead contact with this email.')).toBeVisible();
  await page.getByLabel('E-mail').fill('');
  await page.getByRole('switch', { name: 'Start new inquiry' }).click();
  await create();
  await expect(page.getByText('Field is required')).toHaveCount(2);
  await page.getByLabel('First name').fill('Rosa');
  await choose(page, /^Interested building/, 'Maple Court');
  await choose(page, /^Interested unit/, '202');
  await choose(page, /^Interested building/, 'Le Tilleul');
  await expect(page.getByRole('button', { name: 'Interested unit: Unit' })).toBeVisible();
  await choose(page, /^Interested unit/, '101');
  await create();
  await expect(page.getByText('Rosa Tremblay').last()).toBeVisible();
  await expect(page.getByText('New inquiry', { exact: true })).toBeVisible();
  await back(page);
  await expect(row(page, 'Rosa Tremblay')).toContainText('101 , Le Tilleul');

  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server')).toBeVisible();
  await create();
  await page.getByLabel('First name').fill('Paul');
  await page.getByLabel('Last name').fill('Offline');
  await create();
  await expect(page.getByText('1 lead created offline')).toBeVisible();
  await row(page, 'Rosa Tremblay').click();
  await expect(page.getByText('Lead Contact Info')).toBeVisible();
  await back(page);
  await context.setOffline(false);
  await expect(row(page, 'Paul Offline')).toBeVisible();
  await expect(page.getByText('1 lead created offline')).toBeHidden();
});

test('a call is heard, closed and linked to another lead', async ({ page }) => {
  await openList(page, 'Calls & Text');
  const call = row(page, '+14385551000');
  await expect(call.getByText('01:15', { exact: true })).toBeVisible();
  await call.getByRole('button', { name: 'Play the recording' }).click();
  await expect(call.getByText('01:14')).toBeVisible();
  await call.getByRole('button', { name: 'Pause the recording' }).click();

  await call.getByText('Received on').click();
  await page.getByRole('tab', { name: 'Closed' }).click();
  await expect(page.getByRole('button', { name: 'Log sub-status: Answered' })).toBeVisible();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Update successful')).toBeVisible();

  await page.getByRole('tab', { name: 'Lead details' }).click();
  await page.getByRole('button', { name: 'Unlink' }).click();
  await page.getByRole('button', { name: 'Unlink' }).last().click();
  await page.getByRole('button', { name: 'Link to lead' }).click();
  await choose(page, /Select lead contact/, 'Clara Simard');
  await page.getByRole('button', { name: 'Link lead' }).click();
  await expect(page.getByText('clara.simard@example.com')).toBeVisible();
  await back(page);
  await expect(call).toContainText('Clara Simard');
  await expect(call).toContainText('Answered');
});

test('a status belongs to its older lead', async ({ page }) => {
  await openList(page, 'Leads (legacy)');
  const close = async (name: string) => {
    await row(page, name).click();
    await page.getByRole('button', { name: 'Edit' }).first().click();
    await page.getByRole('radio', { name: 'Closed' }).click();
    await expect(page.getByText('Status updated')).toBeVisible();
    await back(page);
    await expect(row(page, name)).toContainText('Closed');
  };
  await close('Anne Dion');
  await close('Carole Henry');
  await row(page, 'Anne Dion').click();
  await page.getByRole('button', { name: 'Edit' }).nth(1).click();
  const note = page.getByRole('textbox', { name: 'Edit a note' });
  await note.click();
  await page.keyboard.type(' Moved away.');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(note).toBeHidden();
  await expect(page.getByText('Called twice. Moved away.')).toBeVisible();
  await back(page);
  await expect(row(page, 'Anne Dion')).toContainText('Closed');

  await page.getByRole('button', { name: 'Create lead' }).click();
  await choose(page, /^Building/, 'Quai 21');
  await page.getByLabel('First name').fill('Ines');
  await page.getByLabel('Last name').fill('Moreau');
  await page.getByLabel('Phone number').fill('5145550142');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await expect(page.getByText('Ines', { exact: true })).toBeVisible();
  await back(page);
  await expect(row(page, 'Ines Moreau')).toContainText('New');
});
