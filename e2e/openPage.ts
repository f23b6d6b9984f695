import type { Page } from '@playwright/test';
import { expect } from './test';

/** Opens a page of the side menu, through the groups that it stands in: `openPage(page, 'Communication', 'Open tickets')`. */
export async function openPage(page: Page, ...rows: string[]) {
  const menu = page.getByRole('navigation');
  // After a login a dialog may come up at this moment and take the press.
  await expect(async () => {
    await page
      .getByRole('button', { name: 'Menu', exact: true })
      .first()
      .click({ timeout: 1000 })
      .catch(() => {});
    await expect(menu).toBeInViewport({ ratio: 1, timeout: 3000 });
  }).toPass();
  // A page may be called like its group.
  const row = (name: string) => menu.getByRole('button', { name, exact: true }).last();
  // While a group opens on a slow machine, a row can move away under the press.
  await expect(async () => {
    for (const name of rows.slice(0, -1)) {
      const group = row(name);
      // A menu that closes late has no rows any more.
      const isOpen = await group.getAttribute('aria-expanded', { timeout: 3000 }).catch(() => 'true');
      if (isOpen !== 'true') await group.click({ timeout: 3000 }).catch(() => {});
    }
    await row(rows.at(-1)!)
      .click({ timeout: 3000 })
      .catch(() => {});
    await expect(menu).not.toBeInViewport({ timeout: 3000 });
  }).toPass();
}
