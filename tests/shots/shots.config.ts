import { defineConfig } from '@playwright/test';

import journeys from '../../playwright.config';

/** Pictures to look at; they check nothing, so they stay out of `npm test`. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: '*.shot.ts',
  outputDir: '../../test-results/shots',
  retries: 0,
  use: { ...journeys.use, deviceScaleFactor: 2, trace: 'off' },
});
