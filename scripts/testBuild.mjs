import { execSync } from 'node:child_process';
import { readdirSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './chromium.mjs';
import './ready.mjs';
import { sampleSettings } from './settings.mjs';

/** The browser build that tests run. `dist/web` may be one for a real server, to which no test may ever write. */
export const TEST_BUILD = 'dist/test';

export const testSettings = () => ({ ...sampleSettings(), CI: '1' });

function lastChange(path) {
  const entry = statSync(path, { throwIfNoEntry: false });
  const inside = entry?.isDirectory() ? readdirSync(path).map((name) => lastChange(join(path, name))) : [];
  return Math.max(entry?.mtimeMs ?? 0, ...inside);
}

const sources = 'src assets index.ts app.config.ts babel.config.js metro.config.js package-lock.json'.split(
  ' ',
);

/** Playwright calls it before the first test: one file alone then tests the app of today too. */
export default function prepare() {
  const page = `${TEST_BUILD}/index.html`;
  if (Math.max(...sources.map(lastChange)) > lastChange(page)) {
    console.log('Building the app …');
    const started = new Date();
    execSync(`npx expo export --platform web --output-dir ${TEST_BUILD}`, {
      env: testSettings(),
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    // What changes during a build belongs to the next one.
    utimesSync(page, started, started);
  }
  findChromium();
}
