import { defineConfig } from '@playwright/test';
import { CHROMIUM_ARGUMENTS, findChromium } from './scripts/chromium';
import { WORKERS } from './scripts/shell';

// A test is over before optimised code has paid for its compiling.
const NO_OPTIMISER = '--js-flags=--no-maglev --no-turbofan';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: WORKERS,
  // A test that passes only the second time is still listed, as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    timezoneId: 'Asia/Jerusalem',
    // A worker keeps its page, emptied between tests, so that the browser compiles the app once and not for every test.
    reuseContext: true,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), args: [...CHROMIUM_ARGUMENTS, NO_OPTIMISER] },
  },
  projects: [
    { name: 'journeys', testMatch: '**/*.journey.ts' },
    { name: 'tour', testMatch: '**/*.tour.ts' },
  ],
});
