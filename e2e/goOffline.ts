import type { BrowserContext, Page } from '@playwright/test';
import { expect } from './test';

/** Nothing reaches the server any more; the app itself still starts, as on a phone. */
export async function goOffline(page: Page, context: BrowserContext) {
  await context.route(
    (url) => !url.pathname.startsWith('/api'),
    (route) =>
      route
        .fetch()
        .then((response) => route.fulfill({ response }))
        // A page that has gone takes its requests along.
        .catch(() => {}),
  );
  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
}
