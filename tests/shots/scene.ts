import { keep, test } from '../support/kivotalk';
import type { Tools } from '../support/steps';

const FOLDER = process.env.SHOTS ?? 'shots';

/** Takes one picture in each theme of whatever `arrange` leaves on the screen. */
export function scene(name: string, arrange: (tools: Tools) => Promise<unknown>) {
  for (const theme of ['pink', 'dark'])
    test(`${theme} ${name}`, async ({ page, signedIn, door }) => {
      await keep(page, { app_theme: theme });
      await arrange({ page, signedIn, door });
      // Pictures fade in and lists settle.
      await page.waitForTimeout(1800);
      await page.screenshot({ path: `${FOLDER}/${theme}/${name}.png` });
    });
}
