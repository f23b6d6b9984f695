import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const title = (page: Page, text: string) => page.getByRole('heading', { name: text });
const times = (page: Page) => page.getByRole('radio', { name: /^\d+:\d\d [ap]m$/ });

async function choose(page: Page, field: RegExp, option: RegExp) {
  await button(page, field).click();
  await page.getByRole('dialog').getByRole('radio', { name: option }).first().click();
}

/** Picks a day some weeks ahead, on which nobody has booked anything yet. */
async function pickQuietDay(page: Page) {
  const now = new Date();
  const date = new Date(now.getFullYear(), now.getMonth() + 2, 10);
  const day = button(page, date.toLocaleDateString('en-US', { dateStyle: 'long' }));
  await page.getByText('View amenity details').waitFor();
  while (!(await day.isVisible())) await button(page, /^[A-Z][a-z]+ \d{4}$/).click();
  await day.click();
}

test('a tenant books an amenity, sees that its time is taken, and cancels', async ({ page }) => {
  await signIn(page, 'tenant');
  await openPage(page, 'Amenities');
  await page.getByRole('button', { name: 'Learn more' }).first().click();
  await button(page, 'Book this amenity').click();
  const time = (await times(page).first().textContent())!;
  await times(page).first().click();
  await button(page, 'Book amenity').click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your reservation request has been submitted')).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();

  await expect(page.getByText('Pending')).toBeVisible();
  await button(page, 'Book this amenity').click();
  await times(page).first().waitFor();
  await expect(page.getByRole('radio', { name: time, exact: true })).toBeHidden();
  await page.getByRole('button', { name: /close/i }).last().click();

  await button(page, 'Cancel reservation').click();
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await page.getByLabel(/back$/i).last().click();
  await openPage(page, 'Reservations');
  await page.getByRole('tab', { name: 'Past' }).click();
  await expect(page.getByRole('link', { name: /Party room.*Cancelled/ }).first()).toBeVisible();
});

test('a booking that is made offline arrives once', async ({ page, context }) => {
  await signIn(page, 'tenant');
  await openPage(page, 'Reservations');
  const pending = page.getByRole('link', { name: /Pool.*Pending/ });
  await expect(page.getByRole('link').first()).toBeVisible();
  const before = await pending.count();
  await button(page, 'Make new reservation').click();
  await page.getByRole('button', { name: 'Book amenity' }).nth(1).click();
  await times(page).first().click();
  await goOffline(page, context);
  await button(page, 'Book amenity').click();
  await expect(page.getByText('It will be sent to server when online')).toBeVisible();
  await expect(page.getByText('has been submitted')).toBeHidden();
  await context.setOffline(false);
  await openPage(page, 'Reservations');
  await expect(pending).toHaveCount(before + 1);
});

test('a manager reserves, changes and cancels; a closure takes the times away', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Amenities', 'Reservations');
  await button(page, 'Amenity reservation').click();
  await page.getByText('Reserve Amenity').last().click();
  await choose(page, /^Pick an amenity/, /Party room/);
  await choose(page, /Occupant$/, /Marcus/);
  await pickQuietDay(page);
  await button(page, 'Guests +1').click();
  // A typed count takes the place of the one that stands there.
  const guests = page.getByLabel('Guests', { exact: true });
  await guests.click();
  await guests.pressSequentially('2', { delay: 100 });
  await expect(guests).toHaveValue('2');
  await page.getByRole('radio', { name: 'Confirmed' }).click();
  await page.getByRole('radio', { name: '9:00 am' }).click();
  await expect(page.getByText('9:00 am to 10:00 am')).toBeVisible();
  await button(page, 'Book amenity').click();
  await expect(page.getByText('Reservation successfully created')).toBeVisible();

  // It lies weeks ahead, and the list begins with this week.
  await page.getByRole('button', { name: /Custom filters/ }).click();
  await button(page, 'Reservation date: Week').click();
  await page.getByRole('radio', { name: 'All', exact: true }).last().click();
  await button(page, 'Done').click();
  const reservation = page.getByRole('link', { name: /Party room.*Confirmed.*09:00 - 10:00.*Marcus/ });
  await expect(reservation).toBeVisible();
  await reservation.click();

  await expect(title(page, 'Edit amenity reservation')).toBeVisible();
  await expect(page.getByText('9:00 am to 10:00 am')).toBeVisible();
  await page.getByRole('radio', { name: '11:00 am' }).click();
  await button(page, 'Update').click();
  await expect(page.getByText('Update successful')).toBeVisible();
  await expect(page.getByText('11:00 am to 12:00 pm')).toBeVisible();
  await button(page, 'Cancel reservation').click();
  await button(page, 'OK').click();
  await expect(
    page.getByRole('link', { name: /Party room.*Cancelled.*11:00 - 12:00.*Marcus/ }),
  ).toBeVisible();

  await button(page, 'Amenity reservation').click();
  await page.getByText('Schedule Closure').last().click();
  await choose(page, /^Pick an amenity/, /Party room/);
  await page.getByRole('radio', { name: 'Slot' }).click();
  await pickQuietDay(page);
  await page.getByRole('radio', { name: '9:00 am' }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('Closure scheduled')).toBeVisible();
  await button(page, 'Amenity reservation').click();
  await page.getByText('Reserve Amenity').last().click();
  await choose(page, /^Pick an amenity/, /Party room/);
  await pickQuietDay(page);
  await expect(page.getByRole('radio', { name: '10:00 am' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '9:00 am' })).toBeHidden();
});
