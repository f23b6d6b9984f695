import { defineConfig } from '@playwright/test';

const port = Number(process.env.PORT ?? 8090);

export default defineConfig({
  testDir: 'e2e',
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['json'], ['line']] : 'line',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
  },
  webServer: {
    command: 'tsx sample-server/serve.ts',
    port,
    env: { PORT: String(port) },
    reuseExistingServer: false,
  },
});
