import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';

export { expect } from '@playwright/test';

/** Every worker has a sample server of its own: what a test writes there disturbs none that runs beside it. */
export const test = base.extend<object, { server: string }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures that are needed from it.
    async ({}, use) => {
      const server = spawn(process.execPath, ['--import', 'tsx', 'sample-server/serve.ts'], {
        env: { ...process.env, PORT: '0' },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const [address] = await once(server.stdout, 'data');
      await use(String(address).trim());
      server.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server),
});
