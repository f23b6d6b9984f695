import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Page } from '@playwright/test';
import { chromium } from '@playwright/test';
import { signIn } from '../e2e/signIn';

const { findChromium } = require('./chromium.mjs');

const slower = 4;
const runs = 9;

const build = (folder: string, output: string) =>
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', output], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

/** Milliseconds from the opening of a page to this text, on a slow processor and without an answer from the server. */
async function timeTo(page: Page, address: string, text: string, user?: string) {
  if (user) {
    await signIn(page, user, address);
    await page.getByText(text).first().waitFor();
    // All that is loaded ahead is there.
    await page.waitForLoadState('networkidle');
    await page.route('**/api/**', () => {});
  }
  await page.addInitScript((awaited) => {
    new MutationObserver((_, observer) => {
      if (!document.body?.textContent?.includes(awaited)) return;
      performance.mark('shown');
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  }, text);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });

  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    await page.goto(address);
    await page.waitForFunction(() => performance.getEntriesByName('shown').length);
    times.push(await page.evaluate(() => performance.getEntriesByName('shown')[0]!.startTime));
  }
  return times.sort((a, b) => a - b)[runs >> 1]!;
}

async function measure(root: string, text: string, user?: string) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'sample-server/serve.ts'], {
    env: { ...process.env, DIST: root, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const address = String((await once(server.stdout, 'data'))[0]).trim();
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    return await timeTo(page, address, text, user);
  } finally {
    await browser.close();
    server.kill();
  }
}

/** How long the first kept rows take, and how many times as long as the first text of an empty app. */
export async function benchStart(tell: (name: string, time: number, note?: string) => void) {
  findChromium();
  build('.', 'dist/test');
  build('scripts/emptyApp', '../../dist/empty');
  const empty = await measure('dist/empty', 'Hello');
  tell('Start of an empty app', empty);
  for (const [user, row] of [
    ['manager', 'Le Tilleul'],
    ['tenant', 'Plumbing'],
  ] as const) {
    const time = await measure('dist/test', row, user);
    tell(
      `Start to the first kept rows of a ${user}`,
      time,
      `${(time / empty).toFixed(1)} times an empty app`,
    );
  }
}
