/*
 * Runs the real start script as a child process, reads the address from its output, and goes
 * through the first sign-in as a newcomer would.
 */
import { spawn } from 'node:child_process';
import { relative } from 'node:path';

import { expect, test } from '@playwright/test';

import { button } from '../support/steps';

test('npm start serves the app, and its first button lets a newcomer in', async ({ page }, { outputDir }) => {
  // The development server builds the app at the first request.
  test.setTimeout(600_000);
  const start = spawn(process.execPath, ['scripts/start.mjs'], {
    env: { ...process.env, BROWSER: 'none', DATA_FILE: relative('.', `${outputDir}/service.json`) },
  });
  try {
    // Output arrives in pieces, so it is collected and searched as a whole. If the process ends
    // before an address is found, the promise fails with all that was printed.
    const address = await new Promise<string>((resolve, reject) => {
      let output = '';
      start.stderr.on('data', (text) => (output += text));
      start.stdout.on('data', (text) => {
        output += text;
        const found = output.match(/Waiting on \S*?(http:\/\/localhost:\d+)/)?.[1];
        if (found) resolve(found);
      });
      start.on('close', () => reject(new Error(output)));
    });
    await page.goto(address);
    await page.getByText('Continue With Google').click();
    await page.locator('dialog').getByRole('button').first().click();
    await expect(page.getByTestId('tab-index')).toBeVisible({ timeout: 60_000 });
    await expect(button(page, 'Juno Park')).toBeAttached({ timeout: 60_000 });
  } finally {
    // Runs after a failure too, so that the server does not outlive the test.
    start.kill();
  }
});
