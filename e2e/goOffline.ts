import type { BrowserContext, Page } from '@playwright/test';
import { expect } from './test';

/** Nothing reaches the server any more; the app itself still starts, as on a phone. */
export async function goOffline(page: Page, context: BrowserContext) {
  await context.route(
    (url) => !url.pathname.startsWith('/api'),
    async (route) => route.fulfill({ response: await route.fetch() }),
  );
  await context.setOffline(true);
  await expect(page.getByText('Unable to reach server').last()).toBeVisible();
}
