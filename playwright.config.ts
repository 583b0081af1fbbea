import { defineConfig } from '@playwright/test';
import { findChromium, TEST_CHROMIUM_ARGUMENTS } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A test waits for part of its time, on the app's transitions and timers, so there are more workers than cores.
  workers: Number(process.env.WORKERS) || '125%',
  // On a busy machine a test may be overtaken by the clock. One that needed its second try is listed as flaky.
  retries: 1,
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
    launchOptions: { executablePath: findChromium(), args: TEST_CHROMIUM_ARGUMENTS },
  },
  projects: [
    { name: 'journeys', testMatch: '**/*.journey.ts' },
    { name: 'tour', testMatch: '**/*.tour.ts' },
  ],
});
