import { defineConfig } from '@playwright/test';

import type { Settings } from './journeys/support/journey';

export default defineConfig<object, Settings>({
  testDir: './journeys',
  testMatch: '**/*.journey.ts',
  outputDir: './test-results/journeys',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  // Once a browser stopped drawing in the middle of a journey. The cause is unknown.
  retries: 1,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env['PLAYWRIGHT_JSON_OUTPUT_FILE'] ? [['line'], ['json']] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    hasTouch: true,
    isMobile: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
  projects: [
    { name: 'korea' },
    // Dates are Korea's wherever the phone is.
    { name: 'west', grep: /@west/, use: { timezoneId: 'America/Los_Angeles' } },
  ],
});
