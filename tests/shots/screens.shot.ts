import { keep, test } from '../kivotalk';
import { filled, PAGE_NAMES } from '../routes';

/** `ONLY=chat,role npm run shots` takes the pictures of some screens only. */
const only = process.env.ONLY?.split(',');
const addresses = Object.keys(PAGE_NAMES).filter(
  (address) => !only || only.some((part: string) => address.includes(part)),
);

for (const theme of ['pink', 'dark']) {
  for (const address of addresses) {
    const name = address.replace(/[^a-z-]+/gi, ' ').trim() || 'start';
    test(`${theme} ${name}`, async ({ page, signedIn, door }) => {
      await signedIn();
      await keep(page, { app_theme: theme });
      await page.goto(filled(address, await door('sample')));
      // Pictures fade in and lists settle.
      await page.waitForTimeout(2500);
      await page.screenshot({ path: `shots/${theme}/${name}.png` });
    });
  }
}
