/*
 * Photographs the web page view twice, once with a page that loads and once with a page held back
 * for fifteen seconds.
 */
import { webPage } from '../support/web-page-steps';
import { scene } from './scene';

scene('web page', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/webview');
  await page.goto(webPage(new URL('/en/annual-report', page.url()).href));
});

scene('web page slow', async ({ page, signedIn, door }) => {
  await signedIn();
  await door('hold', { path: '/en/news' });
  // Installed before navigation, so the page's timers run on the clock fast-forwarded below.
  await page.clock.install();
  await page.goto('/webview');
  await page.goto(webPage(new URL('/en/news', page.url()).href));
  await page.getByRole('progressbar').waitFor();
  await page.clock.fastForward(15_000);
});
