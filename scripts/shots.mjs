/** `npm run shots`: a phone-sized picture of each screen in both themes, and one sheet with all of them. */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

import { findChromium } from './chromium.mjs';
import { installPackages } from './packages.mjs';
import { exportApp, run } from './run.mjs';

installPackages();
const executablePath = findChromium();
if (!process.env.STATIC_DIR) {
  console.log('Exporting the browser build ...');
  const { code, output } = await exportApp('web', 'dist/web', { EXPO_PUBLIC_TEST_ACCOUNTS: '1' });
  if (code) {
    console.error(output);
    process.exit(code);
  }
}
if (!process.env.ONLY) rmSync('shots', { recursive: true, force: true });
const { code } = await run('playwright', ['test', '-c', 'tests/shots/shots.config.ts'], {
  env: { ...(executablePath && { CHROMIUM: executablePath }) },
});

const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath });
const page = await browser.newPage({ viewport: { width: 1640, height: 1000 } });
for (const theme of ['pink', 'dark']) {
  mkdirSync(`shots/${theme}`, { recursive: true });
  const pictures = readdirSync(`shots/${theme}`).filter((name) => name.endsWith('.png'));
  const html = pictures.map(
    (name) => `<figure><img src="${theme}/${name}"><figcaption>${name.slice(0, -4)}</figcaption></figure>`,
  );
  writeFileSync(
    `shots/${theme}.html`,
    `<style>body{display:grid;grid-template-columns:repeat(8,1fr);gap:12px;font:14px sans-serif;background:#888}
figure{margin:0}img{width:100%;display:block}</style>${html.join('')}`,
  );
  await page.goto(`file://${resolve(`shots/${theme}.html`)}`);
  await page.screenshot({ path: `shots/${theme}.png`, fullPage: true });
}
await browser.close();
console.log('Pictures in shots/, all of them on shots/pink.png and shots/dark.png');
process.exitCode = code;
