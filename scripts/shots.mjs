/**
 * `npm run shots`: a phone-sized picture of each screen and of the gallery in both themes, and one sheet with all of
 * them. `npm run shots -- de` takes the screens in that language, on a narrow phone, and prints the texts that are
 * cut; `-- de,th,all` takes them in two and checks every language.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

import { findChromium } from './chromium.mjs';
import { installPackages } from './packages.mjs';
import { exportOrStop, otherRoutes, run } from './run.mjs';

installPackages();
const executablePath = findChromium();
const language = process.argv[2];

/** Exports one build and takes its pictures; gives the exit code. */
async function takePictures(config, folder, settings) {
  await exportOrStop('web', folder, settings);
  const { code } = await run('playwright', ['test', '-c', `tests/shots/${config}.config.ts`], {
    env: { STATIC_DIR: folder, CHROMIUM: executablePath, SHOTS_LANGUAGE: language },
  });
  return code;
}

rmSync('shots', { recursive: true, force: true });
mkdirSync('shots');
const codes = [
  await takePictures('shots', 'dist/web', { EXPO_PUBLIC_TEST_ACCOUNTS: '1' }),
  language ? 0 : await takePictures('gallery', 'dist/gallery', otherRoutes('gallery/app')),
];

const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath });
const page = await browser.newPage({ viewport: { width: 1640, height: 1000 } });
for (const folder of readdirSync('shots')) {
  const pictures = readdirSync(`shots/${folder}`);
  const html = pictures.map(
    (name) => `<figure><img src="${folder}/${name}"><figcaption>${name.slice(0, -4)}</figcaption></figure>`,
  );
  writeFileSync(
    `shots/${folder}.html`,
    `<style>body{display:grid;grid-template-columns:repeat(8,1fr);gap:12px;font:14px sans-serif;background:#888}
figure{margin:0}img{width:100%;aspect-ratio:390/844;object-fit:cover;object-position:top;display:block}</style>${html.join('')}`,
  );
  await page.goto(`file://${resolve(`shots/${folder}.html`)}`);
  await page.screenshot({ path: `shots/${folder}.png`, fullPage: true });
  console.log(`The pictures in shots/${folder}/ are all on shots/${folder}.png`);
}
await browser.close();
process.exitCode = Math.max(...codes);
