import { LANGUAGE_KEYS } from '../../src/i18n/language-keys';
import { keep, test } from '../support/kivotalk';
import type { Tools } from '../support/steps';
import { cutTexts, prepareLanguageSwitch } from './language';

const FOLDER = process.env.SHOTS ?? 'shots';
/** Codes with commas between them. "all" among them checks the other languages too, without pictures. */
const NAMED = process.env.SHOTS_LANGUAGE?.split(',');
const LANGUAGES = NAMED?.includes('all') ? LANGUAGE_KEYS : NAMED;
const NARROW = { width: 360, height: 780 };

/**
 * Takes one picture in each theme of whatever `arrange` leaves on the screen. With languages it is one picture in each
 * of them, on a narrow phone, and the translated texts that are cut are printed. Each theme or language has a folder.
 */
export function scene(name: string, arrange: (tools: Tools) => Promise<unknown>) {
  for (const theme of LANGUAGES ? ['pink'] : ['pink', 'dark'])
    test(`${theme} ${name}`, async ({ page, signedIn, door }) => {
      const shoot = (folder: string) => page.screenshot({ path: `${FOLDER}/${folder}/${name}.png` });
      await keep(page, { app_theme: theme });
      const switchLanguage = await prepareLanguageSwitch(page);
      if (LANGUAGES) await page.setViewportSize(NARROW);
      await arrange({ page, signedIn, door });
      // Pictures fade in and lists settle.
      await page.waitForTimeout(1800);
      if (!LANGUAGES) return void (await shoot(theme));

      test.slow();
      const cut: [language: string, text: string][] = [];
      for (const language of LANGUAGES) {
        await switchLanguage(language);
        await page.waitForTimeout(150);
        for (const text of await cutTexts(page)) cut.push([language, text]);
        if (NAMED?.includes(language)) await shoot(language);
      }
      // Names and introductions are meant to be cut. They are what stays when the language changes.
      await switchLanguage('en');
      const untranslated = (await page.textContent('body')) ?? '';
      for (const [language, text] of cut)
        if (!untranslated.includes(text)) console.log(`Cut in "${name}", ${language}: ${text.slice(0, 80)}`);
    });
}
