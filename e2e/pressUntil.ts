import type { Locator } from '@playwright/test';

/** Presses, again if need be, until it shows: while a page loads, what is pressed may move away under the finger. */
export async function pressUntil(target: Locator, effect: Locator) {
  const shows = () =>
    effect.waitFor({ timeout: 3000 }).then(
      () => true,
      () => false,
    );
  await target.click();
  while (!(await shows())) await target.click({ timeout: 3000 }).catch(() => {});
}
