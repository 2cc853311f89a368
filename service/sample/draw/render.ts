import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { BANNER, drawBanner } from './banner';
import { banners, portraits } from './portraits';

/**
 * Draws the pictures of the sample data anew: `npx tsx service/sample/draw/render.ts [beginnings of names]`.
 * `CHROMIUM` names the browser to draw with, when Playwright has none of its own.
 * They are kept as files, since a browser takes half a second for each; as JPEG, since posters can draw those.
 */
const FOLDER = join(__dirname, '..', 'pictures');
const fileOf = (name: string) => join(FOLDER, `${name}.jpg`);

const portraitOf = (name: string) =>
  `data:image/jpeg;base64,${readFileSync(fileOf(name)).toString('base64')}`;

const pictures = [
  ...portraits.map(([name, draw]) => {
    const size = name.startsWith('creator-') ? 384 : 768;
    return { name, draw, width: size, height: size };
  }),
  // After the portraits that stand on them.
  ...Object.entries(banners).map(([name, banner]) => ({
    name,
    draw: () => drawBanner(banner, name, portraitOf),
    ...BANNER,
  })),
];

async function render(wanted: string[]) {
  mkdirSync(FOLDER, { recursive: true });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] || undefined });
  const page = await browser.newPage();
  for (const { name, draw, width, height } of pictures) {
    if (wanted.length && !wanted.some((start) => name.startsWith(start))) continue;
    const picture = await page.evaluate(
      async ({ svg, width, height }) => {
        const image = new Image();
        image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
        await image.decode();
        const canvas = document.createElement('canvas');
        Object.assign(canvas, { width, height });
        canvas.getContext('2d')!.drawImage(image, 0, 0, width, height);
        return canvas.toDataURL('image/jpeg', 0.84);
      },
      { svg: draw(), width, height },
    );
    writeFileSync(fileOf(name), Buffer.from(picture.split(',')[1]!, 'base64'));
  }
  await browser.close();
}

void render(process.argv.slice(2));
