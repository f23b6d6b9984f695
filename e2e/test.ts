import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';
import { missingOnPhones } from '../test/phoneEngine';

export { expect } from '@playwright/test';

/** Before a page starts: what the app must not lean on, as phones lack it. */
function takeAway(paths: string[]) {
  for (const path of paths) {
    const holders = path.split('.');
    const name = holders.pop()!;
    const holder = holders.reduce((found, part) => found?.[part], globalThis as any);
    if (holder) delete holder[name];
  }
}

export const test = base.extend<{ server: string }>({
  browser: [
    async ({ browser }, use) => {
      const open = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await open(options);
        await context.addInitScript(takeAway, missingOnPhones);
        return context;
      };
      await use(browser);
    },
    { scope: 'worker' },
  ],
  /** Every test has a sample server of its own: what it writes there disturbs none that comes after or runs beside it. */
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures that are needed from it.
  async server({}, use) {
    const server = spawn(process.execPath, ['--import', 'tsx', 'sample-server/serve.ts'], {
      env: { ...process.env, PORT: '0' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const [address] = await once(server.stdout, 'data');
    await use(String(address).trim());
    server.kill();
  },
  baseURL: ({ server }, use) => use(server),
});
