import { keep, test } from '../support/kivotalk';
import type { Tools } from '../support/steps';
import { cutTexts, prepareLanguageSwitch } from './language';

const FOLDER = process.env.SHOTS ?? 'shots';
const LANGUAGE = process.env.SHOTS_LANGUAGE;
const NARROW = { width: 360, height: 780 };

/**
 * Takes one picture in each theme of whatever `arrange` leaves on the screen. In another language it is one picture,
 * on a narrow phone, and the texts that are cut only in that language are printed.
 */
export function scene(name: string, arrange: (tools: Tools) => Promise<unknown>) {
  for (const theme of LANGUAGE ? ['pink'] : ['pink', 'dark'])
    test(`${theme} ${name}`, async ({ page, signedIn, door }) => {
      await keep(page, { app_theme: theme });
      const switchLanguage = await prepareLanguageSwitch(page);
      if (LANGUAGE) await page.setViewportSize(NARROW);
      await arrange({ page, signedIn, door });
      // Pictures fade in and lists settle.
      await page.waitForTimeout(1800);
      if (LANGUAGE) {
        const cutAnyway = await cutTexts(page);
        await switchLanguage(LANGUAGE);
        await page.waitForTimeout(400);
        for (const text of await cutTexts(page))
          if (!cutAnyway.includes(text)) console.log(`Cut in "${name}": ${text.slice(0, 80)}`);
      }
      await page.screenshot({ path: `${FOLDER}/${theme}/${name}.png` });
    });
}
