/** Draws the pictures of a character's phone: the banners of three apps, and the hills of its wallpaper. */
import { writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

const BLUSH = '#F9C6D2';
const ROSE = '#D64A70';
const INK = '#A3254A';
const PAPER = '#FFFAF8';
const EDGE = '#E6D2D6';
const GOLD = '#F2B84B';
const SKY = '#7FA6E8';
const LEAF = '#4FA77E';

const HEART = 'M0 9C-7 4-10 1-10-3.5a5.2 5.2 0 0 1 10-2 5.2 5.2 0 0 1 10 2C10 1 7 4 0 9z';
const SPARK = 'M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10z';
/**
 * Only 15 wide but 20 high, so the size given to at() is its height. At 58 the tip is 29 below the
 * given point.
 */
const PIN = 'M0 10C-5 4-7.5 1-7.5-2.5a7.5 7.5 0 0 1 15 0C7.5 1 5 4 0 10z';

const at = (d, x, y, size, fill) =>
  `<path d="${d}" transform="translate(${x} ${y}) scale(${size / 20})" fill="${fill}"/>`;
const shape = (d, fill) => `<path d="${d}" fill="${fill}"/>`;
const line = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/**
 * The edge is 1.5 thick and lies half outside, so a box with an edge looks 0.75 larger on each
 * side.
 */
const box = (x, y, width, height, radius, fill, edge = 'none') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" stroke="${edge}" stroke-width="1.5"/>`;
const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const turned = (angle, x, y, ...parts) => `<g transform="rotate(${angle} ${x} ${y})">${parts.join('')}</g>`;
/**
 * The point is the top of the trunk, not its foot; the crown covers the joint.
 */
const tree = (x, y) => line(`M${x} ${y}v10`, '#C98A5E', 2.5) + disc(x, y - 2, 7, LEAF);

/**
 * Needs the folder assets/phone, since writing does not create it. No ground is painted, so what
 * the parts leave free stays transparent. Pictures come out at three times the drawn size: 196 by
 * 120 gives 588 by 360.
 */
function draw(name, width, height, ...parts) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`;
  writeFileSync(
    `assets/phone/${name}.png`,
    new Resvg(svg, { fitTo: { mode: 'zoom', value: 3 } }).render().asPng(),
  );
}

// The bar on top has to cover the edge as well: it starts at 24 - 0.75 = 23.25, and its corners
// have a radius of 12 + 0.75 = 12.75.
draw(
  'browser',
  196,
  120,
  box(24, 8, 140, 98, 12, PAPER, EDGE),
  shape('M23.25 20a12.75 12.75 0 0 1 12.75-12.75h116a12.75 12.75 0 0 1 12.75 12.75v8H23.25z', SKY),
  ...[37, 47, 57].map((x) => disc(x, 18, 3, PAPER)),
  box(70, 13, 82, 10, 5, PAPER),
  box(36, 39, 44, 38, 7, BLUSH),
  disc(68, 50, 5, GOLD),
  shape('M40 73l12-16 9 10 5-4 10 10z', ROSE),
  line('M90 43h58M90 54h40M90 65h22M38 87h70M38 96h44', EDGE, 4),
  line('M160 96l17 17', INK, 9),
  disc(143, 79, 25, ROSE),
  disc(143, 79, 19, '#FFEFF2'),
  at(HEART, 143, 79.5, 21, ROSE),
  at(SPARK, 181, 30, 18, GOLD),
  at(SPARK, 11, 78, 13, GOLD),
  disc(12, 40, 3, BLUSH),
);

// Three panels, folded at 71 and 125. Round ends turn the short dashes of the route into dots. It
// begins at the blue dot and ends at (146, 66), just below the pin's tip at (147, 64).
draw(
  'maps',
  196,
  124,
  shape('M18 40l53-12v80l-53 12z', '#CFE9D8'),
  shape('M71 28l54 12v80l-54-12z', '#B4DCC3'),
  shape('M125 40l53-12v80l-53 12z', '#CFE9D8'),
  shape('M125 120l53-12V84c-20 2-34 10-53 22-10 5-18 6-28 7.8z', '#A9C5F2'),
  line('M20 66l51-8 54 10 51-12M98 36l-6 74', PAPER, 5),
  line('M42 98c18 4 22-18 40-14s30 10 42-2 18-10 22-16', ROSE, 3, 'stroke-dasharray="1 7"'),
  tree(36, 47),
  tree(54, 42),
  tree(111, 49),
  disc(41, 98, 8, PAPER),
  disc(41, 98, 5, '#3279D2'),
  at(PIN, 147, 35, 58, ROSE),
  at(HEART, 147, 28, 20, PAPER),
  at(SPARK, 100, 13, 16, GOLD),
  at(SPARK, 187, 16, 11, GOLD),
  disc(24, 22, 3, BLUSH),
);

// Each thing is drawn upright and then turned around a point near its middle, so its parts can be
// placed on straight coordinates.
draw(
  'notes',
  196,
  131,
  turned(-12, 56, 74, box(20, 36, 72, 76, 8, BLUSH), line('M31 54h30M31 66h24M31 78h28', PAPER, 4)),
  turned(
    5,
    106,
    68,
    box(64, 14, 86, 108, 10, PAPER, EDGE),
    shape('M63.25 24a10.75 10.75 0 0 1 10.75-10.75h66a10.75 10.75 0 0 1 10.75 10.75v10H63.25z', GOLD),
    line('M82 8v13M99 8v13M116 8v13M133 8v13', INK, 3.5),
    line('M94 52h42M94 73h34M94 94h24', EDGE, 4),
    line('M76 52l4 4 6-8M76 73l4 4 6-8', LEAF, 3),
    at(HEART, 81, 94, 13, ROSE),
  ),
  turned(
    32,
    160,
    80,
    box(154, 40, 13, 20, 4, BLUSH),
    box(154, 50, 13, 52, 0, ROSE),
    shape('M154 102h13l-6.5 15z', '#EBC9A5'),
    shape('M158.3 112h4.4l-2.2 5z', INK),
  ),
  at(SPARK, 174, 18, 16, GOLD),
  at(SPARK, 30, 18, 12, GOLD),
  disc(180, 112, 3, BLUSH),
);

// Each hill runs down to 360 and overlaps those behind it, so the white adds up towards the
// bottom: 0.3, then 0.51, then about 0.68.
draw(
  'hills',
  330,
  360,
  `<g opacity=".55">${[
    [40, 40, 12],
    [286, 22, 16],
    [232, 74, 8],
    [104, 12, 7],
  ]
    .map(([x, y, size]) => at(SPARK, x, y, size, '#fff'))
    .join('')}</g>`,
  `<g opacity=".3">${shape('M0 130c50-44 96-40 150-6s110 6 180-34v270H0z', '#fff')}</g>`,
  `<g opacity=".3">${shape('M0 190c70 24 110 20 170-8s110-18 160 8v170H0z', '#fff')}</g>`,
  `<g opacity=".35">${shape('M0 286c60-36 130-30 190-8s100 14 140-6v88H0z', '#fff')}</g>`,
);
