import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TEST_BUILD, testSettings } from './testBuild.mjs';

const reports = mkdtempSync(join(tmpdir(), 'velto-'));
const total = { passed: 0, failed: 0 };

/** Runs one command and prints all it said once it has ended, so that steps side by side stay readable. */
function run(name, command, env = {}) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn('npx', command.split(' '), {
      env: { ...testSettings(), NO_COLOR: '1', ...env },
    });
    let said = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (said += text));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code ? 'FAILED' : 'passed'}  ${name} (${seconds} s)`);
      if (code) console.log(said);
      resolve(code === 0);
    });
  });
}

/** A step that counts as one test. */
async function step(name, command, env) {
  const passed = await run(name, command, env);
  total[passed ? 'passed' : 'failed'] += 1;
  return passed;
}

/** A test runner that counts its own tests; one that failed without a failed test counts as one. */
async function suite(name, command, env, count) {
  const passed = await run(name, command, env);
  let counted = { passed: 0, failed: 0 };
  try {
    counted = count();
  } catch {
    // It ended before it wrote its report.
  }
  total.passed += counted.passed;
  total.failed += counted.failed || (passed ? 0 : 1);
}

const report = (file) => JSON.parse(readFileSync(join(reports, file), 'utf8'));

let isBuilt = false;
await Promise.all([
  step('types', 'tsc -p .'),
  step('types of the browser build', 'tsc -p tsconfig.web.json'),
  step('lint', 'biome ci --error-on-warnings'),
  suite('unit tests', `jest --json --outputFile=${join(reports, 'unit.json')}`, {}, () => {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = report('unit.json');
    return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
  }),
  (async () => {
    isBuilt = await step('browser build', `expo export --platform web --output-dir ${TEST_BUILD}`);
    await step('phone bundles', 'expo export --platform android --platform ios --output-dir dist/phones');
  })(),
]);

// Alone: on a busy machine pages draw too late for them.
if (isBuilt) {
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: join(reports, 'browser.json') };
  await suite('browser tests', 'playwright test', env, () => {
    const { expected, flaky, unexpected } = report('browser.json').stats;
    return { passed: expected + flaky, failed: unexpected };
  });
}

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
