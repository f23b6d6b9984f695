import type { Page } from '@playwright/test';
import { goOffline } from './goOffline';
import { openPage } from './openPage';
import { signIn } from './signIn';
import { expect, test } from './test';

const cardOf = (page: Page, id: number) => page.getByRole('button', { name: `#T-${id}` });

/** The number on the card, which shows also where the card can't be opened. */
const numberOf = (page: Page, id: number) => page.getByText(`#T-${id}`, { exact: true }).first();

/** Brings the card to the middle of the screen; a list draws its cards only when they come near. */
async function scrollTo(page: Page, id: number) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    if (!(await numberOf(page, id).count())) await page.mouse.wheel(0, 600);
    await numberOf(page, id).evaluate((number) => number.scrollIntoView({ block: 'center' }), null, {
      timeout: 100,
    });
  }).toPass({ intervals: [0] });
}

/** Pulls the card to one side and presses what lies under it. */
async function quickEdit(page: Page, id: number, side: 'left' | 'right' = 'left') {
  await scrollTo(page, id);
  const number = numberOf(page, id);
  // Waits until the card stands still and nothing covers it.
  await number.hover();
  const { x, y } = (await number.boundingBox())!;
  const way = side === 'left' ? -1 : 1;
  await page.mouse.move(200, y + 5);
  await page.mouse.down();
  await page.mouse.move(200 + way * 100, y + 5, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => (await number.boundingBox())!.x).toBe(x + way * 80);
  await page.mouse.click(side === 'left' ? 340 : 50, y + 5);
}

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option }).click();
}

test('tickets come in the chosen order, page after page, also offline', async ({ page, context }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  await choose(page, 'Sort by:', 'Oldest first');
  await expect(cardOf(page, 420)).toBeInViewport();
  // Not on the first page.
  await scrollTo(page, 415);

  await page.reload();
  await openPage(page, 'Communication', 'Open tickets');
  await choose(page, 'Sort by: Oldest first', 'Earliest due date');
  await expect(cardOf(page, 410)).toBeInViewport();
  await goOffline(page, context);
  await choose(page, 'Sort by:', 'Oldest first');
  await expect(numberOf(page, 420)).toBeInViewport();
});

test('a finger scrolls the tickets, though it can pull each to a side', async ({ page, context }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  await numberOf(page, 410).hover();
  const { y } = (await numberOf(page, 410).boundingBox())!;
  const finger = await context.newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await move('touchStart', [{ x: 200, y }]);
  await move('touchMove', [{ x: 200, y: y - 60 }]);
  await move('touchMove', [{ x: 200, y: y - 200 }]);
  // A finger that rests first doesn't throw the list further, past the card.
  await page.waitForTimeout(200);
  await move('touchEnd', []);
  await expect.poll(async () => (await numberOf(page, 410).boundingBox())!.y).toBeLessThan(y - 100);
});

test('a quick edit changes what was tapped, and nothing when it is refused', async ({ page }) => {
  const bodies: any[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT' && request.url().endsWith('/408/General'))
      bodies.push(request.postDataJSON());
  });
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  await quickEdit(page, 408);

  await page.getByRole('tab', { name: 'Resolve' }).click();
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'In progress' })).toHaveAttribute('aria-selected', 'true');
  expect(bodies).toEqual([]);

  await page.getByRole('tab', { name: 'Resolve' }).click();
  await page.getByRole('radio', { name: 'Repairs completed' }).click();
  await page.getByRole('checkbox', { name: 'Lock ticket' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await choose(page, 'Priority: Serious', 'Normal');
  await expect(cardOf(page, 408)).toContainText(/ResolvedRepairs completed.*Normal/);
  await expect
    .poll(() => bodies)
    .toMatchObject([
      { status: 'Resolved', forceResolve: true, muteTenantNotifications: false, priority: 'Serious' },
      { status: 'Resolved', subStatus: 'RepairsCompleted', priority: 'Normal' },
    ]);

  await page.route('**/408/General', (route) =>
    route.fulfill({ status: 400, json: { errorMessage: 'Somebody else has this ticket.' } }),
  );
  await choose(page, 'Priority: Normal', 'Urgent');
  await expect(page.getByText('Somebody else has this ticket.')).toBeVisible();
  await expect(cardOf(page, 408)).toContainText(/Repairs completed.*Normal/);

  // The sheet stays where its handle is pulled to, and goes when that is far enough down.
  const handle = page.getByRole('button', { name: 'Close', exact: true });
  const pull = async (distance: number) => {
    // Waits until nothing covers it.
    await handle.hover();
    const { y } = (await handle.boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(195, y + distance, { steps: 50 });
    await page.mouse.up();
  };
  const start = (await handle.boundingBox())!.y;
  await pull(-200);
  await expect.poll(async () => (await handle.boundingBox())!.y).toBeLessThan(start - 100);
  await pull(500);
  await expect(handle).toBeHidden();
});

test('tickets cleared without a connection are cleared on the server afterwards', async ({
  page,
  context,
}) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Open tickets');
  await quickEdit(page, 404);
  await expect(page.getByRole('button', { name: 'Priority: Serious' })).toBeVisible();
  await page.goBack();

  await goOffline(page, context);
  await quickEdit(page, 404, 'right');
  await choose(page, 'Priority: Serious', 'Urgent');
  await choose(page, 'Category: Noise', 'Smoking');
  await expect(cardOf(page, 404)).toContainText(/Smoking.*Urgent/);
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  // This one was never opened: it waits for the connection.
  await quickEdit(page, 407);
  await expect(page.getByText('Check your Internet connection')).toBeVisible();
  const sent = page.waitForResponse((reply) => reply.url().endsWith('/404/General') && reply.ok());
  await context.setOffline(false);
  await sent;
  await expect(page.getByRole('button', { name: 'Priority: Serious' })).toBeVisible();

  await page.reload();
  await openPage(page, 'Communication', 'Open tickets');
  await scrollTo(page, 404);
  await expect(cardOf(page, 404)).toContainText(/Smoking.*Urgent/);
});

test('a tap on a score lists its ratings', async ({ page }) => {
  await signIn(page, 'manager');
  await openPage(page, 'Communication', 'Ticket ratings');
  // The best one.
  await page.getByRole('button', { name: /\d+%$/ }).first().click();
  await expect(page.getByText('Très rapide, merci!')).toBeVisible();
  await expect(page.getByText('The camera was off.')).toBeHidden();
  await page.getByRole('link', { name: 'T-420' }).click();
  await expect(page.getByRole('heading', { name: 'T-420' })).toBeVisible();
});
