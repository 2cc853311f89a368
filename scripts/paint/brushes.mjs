/** Shapes for the pictures of diary and dreams, as pieces of SVG. */
import { mkdirSync, writeFileSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { findChromium } from '../chromium.mjs';

/** Both are 20 wide, around the origin. */
export const HEART = 'M0 9.5C-6 5-10 1.2-10-3.4a5.3 5.3 0 0 1 10-2.4 5.3 5.3 0 0 1 10 2.4C10 1.2 6 5 0 9.5z';
const SPARK = 'M0-10C.7-2.5 2.5-.7 10 0 2.5.7.7 2.5 0 10-.7 2.5-2.5.7-10 0-2.5-.7-.7-2.5 0-10z';

/**
 * Filled as a side effect whenever a brush asks for a paint, clip or filter, and written out by
 * savePictures. Content holds only references into it, so a picture must be drawn in full before
 * the saving starts.
 */
const definitions = new Map();
/** Each distinct paint or filter is defined once, and named by this reference. */
function define(tag, attributes, content) {
  // The key is the whole element without its opening bracket. The space after the tag stays even
  // when there are no attributes, because savePictures puts the id in at the first space.
  const key = `${tag} ${attributes}>${content}</${tag}>`;
  if (!definitions.has(key)) definitions.set(key, `d${definitions.size}`);
  return `url(#${definitions.get(key)})`;
}
/**
 * Spreads the colours evenly: three land at 0, 0.5 and 1. It takes at least two, as a single one
 * would divide 0 by 0.
 */
const stops = (colours) =>
  colours
    .map((colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('');

export const down = (...colours) => define('linearGradient', 'x2="0" y2="1"', stops(colours));
export const slant = (...colours) => define('linearGradient', 'x2="1" y2="1"', stops(colours));
export const radial = (...colours) => define('radialGradient', '', stops(colours));
/** A ball that is lit from the upper left. */
export const lit = (...colours) => define('radialGradient', 'cx=".35" cy=".28" r=".85"', stops(colours));

export const GOLD = '#F3D9A0';
export const GILT = slant('#FFF3CF', '#E3B565', '#FFECB8', '#C8944A');

export const times = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');
/**
 * SVG applies these from right to left: scale, then turn, then move. So x and y are in the units
 * of the surrounding drawing, whatever the scale.
 */
export const place = (content, x, y, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;
/**
 * Keeps the content and adds its reflection, which takes x to 2 * axis - x. With the axis at 146,
 * something at 22 appears again at 270.
 */
export const mirrored = (content, axis = 0) =>
  `${content}<g transform="translate(${2 * axis}) scale(-1 1)">${content}</g>`;
export const around = (count, draw) =>
  times(count, (index) => `<g transform="rotate(${(360 / count) * index})">${draw(index)}</g>`);
export const faded = (content, opacity) => `<g opacity="${opacity}">${content}</g>`;
export const clipped = (shape, content) => `<g clip-path="${define('clipPath', '', shape)}">${content}</g>`;
/**
 * The filter area reaches one full box beyond the content on each side. The default margin is a
 * tenth, which would cut a wide blur off with a hard edge.
 */
export const blurred = (content, by) =>
  `<g filter="${define('filter', 'x="-1" y="-1" width="3" height="3"', `<feGaussianBlur stdDeviation="${by}"/>`)}">${content}</g>`;
export const glowing = (content, by = 4) => blurred(content, by) + content;

export const shape = (d, fill) => `<path d="${d}" fill="${fill}"/>`;
export const line = (d, stroke, width = 1, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const disc = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
export const oval = (x, y, rx, ry, fill) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const ring = (x, y, r, stroke, width = 1, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;
export const box = (x, y, width, height, fill, radius = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

/**
 * Two digits of opacity are appended, so the colour must be written as # and six digits. The stops
 * fall from 80% through 33% and 9% to nothing at the rim.
 */
export const glow = (x, y, r, colour) =>
  disc(x, y, r, radial(`${colour}CC`, `${colour}55`, `${colour}18`, `${colour}00`));
export const heart = (x, y, size, fill, turn = 0) => place(shape(HEART, fill), x, y, size / 20, turn);
export const spark = (x, y, size, fill = '#FFF6DC') => place(shape(SPARK, fill), x, y, size / 20);
export const twinkle = (x, y, size) => glow(x, y, size * 0.6, '#FFF1D0') + spark(x, y, size);

/** Draws so many things, handing each a source of chance that is the same at every run. */
export function scatter(count, seed, draw) {
  // Each state follows from the one before, so a seed gives the same row of numbers. Seed 1 starts
  // at 7919, and the first step makes 133094633, a fraction of about 0.062. Seed 0 would stay at 0
  // and yield the least value each time.
  let state = seed * 7919;
  const between = (least, most) =>
    least + ((most - least) * (state = (state * 16807) % 2147483647)) / 2147483647;
  // The items share one row of numbers, so one more call of between, or another order of calls,
  // shifts everything that follows.
  return times(count, (index) => draw(between, index));
}

export const stars = (width, height, count, seed) =>
  scatter(count, seed, (between, index) => {
    const [x, y] = [between(0, width), between(0, height)];
    return index % 14
      ? faded(disc(x, y, between(0.3, 1.1), '#fff'), between(0.25, 0.95))
      : twinkle(x, y, between(5, 11));
  });

/** A bank of clouds across the picture, lit from above. */
export function clouds(width, y, size, seed, [light, shade]) {
  // Two more than fit, and two puffs for each, so that the bank runs past both edges. For a width
  // of 292 and size 34 that is 11, thus 22 puffs about 17 apart, from -34 to 323.
  const count = Math.ceil(width / size) + 2;
  const puffs = scatter(count * 2, seed, (between, index) => {
    const x = (index / 2 - 1) * size + between(-0.2, 0.2) * size;
    // Higher towards the edges, so that the middle stays open.
    const rise = (Math.abs(x - width / 2) / (width / 2)) ** 2 * size * 0.9;
    return `<circle cx="${x}" cy="${y - rise + between(0, 0.7) * size}" r="${between(0.4, 0.85) * size}"/>`;
  });
  const mass = puffs + `<rect x="-60" y="${y + size * 0.3}" width="${width + 120}" height="400"/>`;
  // The mass serves twice: as the outline that clips everything, and as a blurred shade pushed
  // down by 0.42 of the size. Along the tops, where the shade does not reach, the light colour
  // stays.
  return clipped(
    mass,
    box(-20, y - size * 2, width + 40, 600, light) +
      blurred(`<g fill="${shade}" transform="translate(2 ${size * 0.42})">${mass}</g>`, size * 0.26),
  );
}

export const wisp = (x, y, scale, fill) =>
  place(
    shape('M-38 8a8 8 0 0 1 3-15 14 14 0 0 1 22-9A17 17 0 0 1 18-10 11 11 0 0 1 33-4a6 6 0 0 1 3 12z', fill),
    x,
    y,
    scale,
  );

export const crescent = (x, y, r, fill, turn = 0) =>
  place(shape('M0-10A10 10 0 1 0 10 0 7.2 7.2 0 1 1 0-10z', fill), x, y, r / 10, turn);

/** Hangs down from the origin and is 100 long. */
export function feather(light, shade) {
  const vane =
    'M1 12C12 18 17 30 17 44l-6-5 6 12C16 70 8 88-5 100-10 88-15 76-16 62l6-5-7 2C-18 50-17 42-16 37l7-3-6 0C-12 24-7 17 1 12z';
  const barbs = times(24, (index) => {
    const y = 14 + index * 3.3;
    return line(
      `M-20 ${y + 20}Q-8 ${y + 6} ${1.5 - index * 0.12} ${y}Q10 ${y + 6} 20 ${y + 20}`,
      '#ffffff66',
      0.45,
    );
  });
  return (
    shape(vane, down(light, light, shade)) +
    clipped(`<path d="${vane}"/>`, shape('M2 10Q3 60-5 100H-20V10z', `${shade}55`) + barbs) +
    line('M0 0Q4 50-4 94', '#fff', 1.1)
  );
}

export const leaf = (x, y, size, turn, fill) =>
  place(
    shape('M0 0C3-4.5 8-4 12 0 8 4 3 4.5 0 0z', fill) + line('M1 0h8', '#ffffff55', 0.4),
    x,
    y,
    size / 12,
    turn,
  );

/**
 * The stamens get a round of their own, since in a shared round the next petal would cover them.
 */
export const blossom = (x, y, size, turn = 0, [light, deep] = ['#FFE6EE', '#F58FB0']) =>
  place(
    around(5, () => shape('M0 0C-5.5-3-5.5-8.5-1.8-10L0-8.6 1.8-10C5.5-8.5 5.5-3 0 0z', down(light, deep))) +
      around(5, () => line('M0 0l2-3', '#D6487A', 0.35) + disc(2, -3, 0.55, '#F6C457')) +
      disc(0, 0, 1.2, '#E2577F'),
    x,
    y,
    size / 20,
    turn,
  );

export function rose(x, y, size, [light, deep] = ['#FF6B7F', '#8E0F33']) {
  const petal = `<path d="M0 1C-7-1-8-7-4-9.2Q0-10.8 4-9.2C8-7 7-1 0 1z" fill="${down(light, deep, deep)}" stroke="${light}" stroke-width=".25"/>`;
  // From the outside in: scales 1, 0.81, 0.62, 0.43 and 0.24, the last two with three petals
  // instead of five. Adding x to the turn keeps roses at different places from looking alike.
  const whorls = times(5, (whorl) =>
    place(
      around(whorl > 2 ? 3 : 5, () => petal),
      0,
      0,
      1 - whorl * 0.19,
      whorl * 37 + x,
    ),
  );
  return place(whorls + line('M0 0a.5.5 0 0 1 1 0 1 1 0 0 1-2 0', light, 0.3), x, y, size / 20);
}

/** Renders `{ name: [width, height, content] }` into a folder of `assets`. A browser does it, since it writes WebP. */
export async function savePictures(folder, pictures, density = 2.5) {
  // Every definition made so far goes into each picture, used there or not.
  const defs = [...definitions].map(([key, id]) => `<${key.replace(' ', ` id="${id}" `)}`).join('');
  mkdirSync(`assets/${folder}`, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [name, [width, height, content]] of Object.entries(pictures)) {
    const size = { width: Math.round(width * density), height: Math.round(height * density) };
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${width} ${height}"><defs>${defs}</defs>${content}</svg>`;
    const picture = await page.evaluate(
      async ({ svg, size }) => {
        // The colours and references contain #, which would end the data URL if it were not
        // encoded.
        const image = Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(svg)}` });
        await image.decode();
        const canvas = Object.assign(document.createElement('canvas'), size);
        canvas.getContext('2d').drawImage(image, 0, 0);
        return canvas.toDataURL('image/webp', 0.9);
      },
      { svg, size },
    );
    writeFileSync(`assets/${folder}/${name}.webp`, picture.split(',')[1], 'base64');
  }
  await browser.close();
}
