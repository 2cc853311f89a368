import { defineConfig } from '@playwright/test';

import journeys from '../playwright.config';

/** One measurement at a time, with nothing recorded beside it. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results/bench',
  fullyParallel: false,
  workers: 1,
  retries: 0,
  timeout: 300_000,
  reporter: './table.ts',
  use: { ...journeys.use, trace: 'off' },
});
