/** Draws the pictures of a character's ID card: its back, panel and header, and the frame that it is shown in. */
import { readFileSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

/**
 * The one font the renderer gets. System fonts are off, so the header's lettering doesn't depend
 * on the machine.
 */
const FONT = 'node_modules/@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf';
/**
 * Like the spark below, drawn around 0,0 and 20 wide, which is what the division in at() relies
 * on.
 */
const HEART = 'M0 9C-7 4-10 1-10-3.5a5.2 5.2 0 0 1 10-2 5.2 5.2 0 0 1 10 2C10 1 7 4 0 9z';
const SPARK = 'M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10z';
/**
 * Without its svg tags the drawing can sit inside a group and be scaled there.
 */
const mark = readFileSync('assets/app/mark.svg', 'utf8').replace(/<\/?svg[^>]*>/g, '');

/**
 * The scale applies before the shift, so x and y are the shape's middle in the picture's own
 * units. A size of 9 scales by 0.45. The paint is a string of ready attributes.
 */
const at = (d, x, y, size, paint) =>
  `<path d="${d}" transform="translate(${x} ${y}) scale(${size / 20})" ${paint}/>`;
/**
 * The stops are spread evenly: three colours lie at 0, 0.5 and 1. It needs at least two, as one
 * would divide zero by zero. From and to are fractions of the painted shape's box, not units of
 * the picture.
 */
const gradient = (id, from, to, ...stops) =>
  `<linearGradient id="${id}" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}">${stops
    .map((colour, index) => `<stop offset="${index / (stops.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;
/** The same scatter every time. */
function scatter(count, seed, draw) {
  // The state stays between 1 and 2147483646, so the numbers lie between 0 and 1 and reach
  // neither. A seed of 0 would give zeros for ever. The products are small enough to stay exact.
  let state = seed;
  const next = () => (state = (state * 16807) % 2147483647) / 2147483647;
  // The drawings share one run of numbers. A further call of next in one of them would move
  // everything drawn after it.
  return Array.from({ length: count }, () => draw(next)).join('');
}

/**
 * The width is in pixels and the box in units; the height follows from the box. The back, 308 by
 * 194 at 616, comes out 388 high, twice its units.
 */
function draw(name, width, box, content) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box.join(' ')}" preserveAspectRatio="none">${content}</svg>`;
  const font = { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Open Sans' };
  writeFileSync(
    `assets/id-card/${name}.png`,
    new Resvg(svg, { fitTo: { mode: 'width', value: width }, font }).render().asPng(),
  );
}

draw(
  'back',
  616,
  [0, 0, 308, 194],
  `<defs>${gradient('g', [0, 0], [1, 1], '#F2668C', '#F08DB4', '#B79BF2')}</defs>
  <rect width="308" height="194" rx="16" fill="url(#g)"/>`,
);

// The lines and the mat lie where the card puts its rows and its portrait.
const wave = (y) => `M0 ${y}${Array.from({ length: 8 }, () => 'q9.25-9 18.5 0t18.5 0').join('')}`;
// The box starts at -1.4, so the row line at 57.3 lies 58.7 below the top edge. A wave is eight
// times 37 long, exactly the width of 296. The last waves fall below the panel and are clipped.
// The mark's white turns red, or it would vanish on the pale ground.
draw(
  'panel',
  605,
  [0, -1.4, 296, 168.8],
  `<defs>${gradient('g', [0, 0], [1, 1], '#FFFFFF', '#FFF6F8', '#F6F0FF')}
    <clipPath id="c"><rect y="-1.4" width="296" height="168.8" rx="12"/></clipPath></defs>
  <g clip-path="url(#c)"><rect y="-1.4" width="296" height="168.8" fill="url(#g)"/>
    <g fill="none" stroke="#F2668C" stroke-opacity=".09" stroke-width=".7">
      ${Array.from({ length: 22 }, (_, index) => `<path d="${wave(8 + index * 8)}"/>`).join('')}</g>
    <g transform="translate(176 18) scale(.115)" opacity=".07">${mark.replaceAll('#fff', '#CB3A62')}</g></g>
  <rect x="4.5" y="24.5" width="97" height="97" rx="11" fill="#fff" stroke="#F7B3C6" stroke-width=".8"/>
  <path d="M111.5 57.3h172M111.5 72.3h172M111.5 87.3h172" stroke="#F2A5BA" stroke-width=".6" stroke-dasharray="1.2 2"/>
  <path d="M112 32h70M214 32h70" stroke="#F2A5BA" stroke-width=".8" stroke-linecap="round"/>
  ${at(HEART, 198, 32, 9, 'fill="#F2668C"')}${at(SPARK, 188.5, 32, 6, 'fill="#F2A5BA"')}${at(SPARK, 207.5, 32, 6, 'fill="#F2A5BA"')}`,
);

// Fourteen scallops of 22 make up the 308, drawn from right to left because the path arrives at
// the right. They hang at most 4.5 below 30, and the rest down to 40 stays see-through.
draw(
  'header',
  616,
  [0, 0, 308, 40],
  `<defs>${gradient('g', [0, 0], [1, 0], '#D63F6B', '#E8618E', '#B27BE0')}</defs>
  <path d="M0 0h308v30${Array.from({ length: 14 }, () => 'q-11 9-22 0').join('')}z" fill="url(#g)"/>
  <g transform="translate(9 1.5) scale(.0275)">${mark}</g>
  <text x="37" y="21.5" font-family="Open Sans" font-weight="800" font-size="14" letter-spacing=".3" fill="#fff">Kivotalk</text>
  ${at(HEART, 290, 15.5, 12, 'fill="#fff"')}${at(HEART, 274, 15.5, 9, 'fill="#fff" opacity=".75"')}
  ${at(HEART, 261, 15.5, 6.5, 'fill="#fff" opacity=".5"')}`,
);

// The stars keep to the upper 250 units, above the clouds. The two cloud banks are see-through, so
// the sky is palest where they overlap. The corner sparks sit 13 inside the thin frame: 9 becomes
// 22, 366 becomes 353 and 402.5 becomes 389.5.
draw(
  'frame',
  750,
  [0, 0, 375, 411.5],
  `<defs>${gradient('sky', [0, 0], [0.25, 1], '#2A1B4A', '#6B3377', '#D65C86', '#FFB59C')}
    <radialGradient id="glow"><stop offset="0" stop-color="#FFE9DC" stop-opacity=".75"/><stop offset="1" stop-color="#FFB3C6" stop-opacity="0"/></radialGradient></defs>
  <rect width="375" height="411.5" rx="24" fill="url(#sky)"/>
  <ellipse cx="187" cy="206" rx="215" ry="165" fill="url(#glow)"/>
  ${scatter(70, 11, (next) => `<circle cx="${(next() * 375).toFixed(1)}" cy="${(next() * 250).toFixed(1)}" r="${(0.4 + next()).toFixed(2)}" fill="#fff" opacity="${(0.25 + next() * 0.5).toFixed(2)}"/>`)}
  <path d="M0 352c30-26 62-22 82-6 16-26 62-30 84-4 24-22 58-18 76 4 20-24 66-26 84 2 16-12 36-12 49-4v67.500H0z" fill="#fff" opacity=".22"/>
  <path d="M0 378c24-18 50-16 66-4 22-20 60-20 80 2 22-18 56-16 74 4 22-22 62-20 80 0 22-16 52-14 75 0v31.500H0z" fill="#fff" opacity=".34"/>
  <rect x="9" y="9" width="357" height="393.500" rx="17" fill="none" stroke="#FFE3B8" stroke-opacity=".65" stroke-width="1"/>
  ${[
    [9, 9],
    [366, 9],
    [9, 402.5],
    [366, 402.5],
  ]
    .map(([x, y]) => at(SPARK, x === 9 ? 22 : 353, y === 9 ? 22 : 389.5, 14, 'fill="#FFE3B8"'))
    .join('')}
  <g transform="translate(159 27) scale(.055)">${mark}</g>
  ${at(HEART, 138, 58, 9, 'fill="#FFD0DC" opacity=".8"')}${at(HEART, 237, 58, 9, 'fill="#FFD0DC" opacity=".8"')}
  ${at(HEART, 121, 60, 6, 'fill="#FFD0DC" opacity=".5"')}${at(HEART, 254, 60, 6, 'fill="#FFD0DC" opacity=".5"')}`,
);
