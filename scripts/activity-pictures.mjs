/** Draws the pictures of the street interview: the street by day and by night, and the transcript's ornaments. */
import { writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

/**
 * Relative to the working directory, like the output path in `draw`, so the script has to be
 * started from the project root.
 */
const FONT = 'node_modules/@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf';
const ROSE = '#E8527E';

/**
 * Calls `one` with 0 to count - 1 and joins the SVG pieces into one string.
 */
const times = (count, one) => Array.from({ length: count }, (_, index) => one(index)).join('');

/**
 * The path is about 20 units wide around its own origin, so dividing by 20 makes `size` the width:
 * 32 gives a scale of 1.6. `x` and `y` are the middle, and `turn` is in degrees.
 */
const heart = (x, y, size, fill, turn = 0) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 20})" fill="${fill}"
    d="M0 9C-7 4-10 1-10-3.5a5.2 5.2 0 0 1 10-2 5.2 5.2 0 0 1 10 2C10 1 7 4 0 9z"/>`;

/**
 * Drawn around the origin and then scaled, turned and moved as a group, so the heart on the collar
 * follows along.
 */
const microphone = (
  x,
  y,
  scale,
  turn,
) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">
  <path d="M-5 8h10l-1.500 30a3.500 3.500 0 0 1-7 0z" fill="#5B4468"/>
  <circle cy="-12" r="14" fill="#B79BF2"/>
  <path d="M-12-17h24M-13-10h26M-5-24v24M5-24v24" stroke="#fff" stroke-opacity=".45" stroke-width="1.200" stroke-linecap="round"/>
  <rect x="-11" y="-1" width="22" height="17" rx="4" fill="${ROSE}"/>${heart(0, 7.5, 11, '#fff')}</g>`;

/**
 * Renders the SVG and writes it as a PNG, replacing an older file. The folder must exist, because
 * `writeFileSync` does not create it.
 */
function draw(name, width, height, content) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;
  // System fonts are off, so lettering does not depend on the machine that runs the script.
  const font = { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Open Sans' };
  // Three pixels to a unit: the street, 375 by 391, becomes 1125 by 1173.
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: width * 3 }, font }).render();
  writeFileSync(`assets/activity/${name}.png`, picture.asPng());
}

/** Left edge, width and the height of the eaves. */
const HOUSES = [
  [-6, 66, 132],
  [60, 54, 158],
  [114, 70, 186],
  [184, 72, 178],
  [256, 56, 150],
  [312, 70, 124],
];

/**
 * Builds the scene from a palette, so day and night share one geometry. SVG paints in order, so
 * sky, far blocks, houses, ground and decorations must keep this sequence.
 */
function street({ sky, disc, far, walls, roof, window, ground, cord }) {
  const house = ([x, width, top], index) => {
    // Even panes stand at 0.3 of the width, odd ones at 0.7, with a new row every 30 units. In the
    // first house, pane 3 lands at x 34.2, y 176. Where `at + index` divides by 3, the pane is
    // dimmed, so the lights look uneven.
    const pane = (at) =>
      `<rect x="${x + width * (at % 2 ? 0.7 : 0.3) - 6}" y="${top + 14 + Math.floor(at / 2) * 30}" width="12" height="18" rx="6" fill="${window}" opacity="${(at + index) % 3 ? 1 : 0.4}"/>`;
    // Walls are 200 high and the ground, painted later, starts at 318. Eaves above 118 would leave
    // a house hanging in the air.
    return `<rect x="${x}" y="${top}" width="${width}" height="200" fill="${walls[index % 3]}"/>
      <path d="M${x - 3} ${top + 1}l${width / 2 + 3}-24 ${width / 2 + 3} 24z" fill="${roof}"/>${times(10, pane)}`;
  };
  const pennant = (at) => {
    // Half a step in from the ends, so 11 hearts are evenly spread: heart 5 gives 0.5.
    const along = (at + 0.5) / 11;
    const colour = [ROSE, '#FFC45E', '#B79BF2'][at % 3];
    // Follows the cord drawn below, whose height is 15 + 136t(1 - t), and hangs 7 lower. In the
    // middle the cord is at 49 and the heart at 56, upright. Change the cord's curve and this
    // formula together.
    return heart(along * 375, 22 + 136 * along * (1 - along), 16, colour, 18 - 36 * along);
  };
  const balloon = (x, y, size, fill, turn) =>
    `<path d="M${x} ${y}q-8 34 2 62" fill="none" stroke="${cord}"/>${heart(x, y, size, fill, turn)}`;
  return `<linearGradient id="sky" x2="0" y2=".7"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient>
    <rect width="375" height="391" fill="url(#sky)"/><circle cx="187" cy="140" r="66" fill="${disc}"/>
    ${times(9, (at) => `<rect x="${at * 44 - 8}" y="${150 + ((at * 17) % 40)}" width="40" height="160" rx="3" fill="${far}"/>`)}
    ${HOUSES.map(house).join('')}<rect y="318" width="375" height="73" fill="${ground}"/>
    <path d="M0 15q187.500 68 375 0" fill="none" stroke="${cord}" stroke-width="1.200"/>${times(11, pennant)}
    ${balloon(92, 100, 32, ROSE, -12)}${balloon(286, 92, 26, '#FF9DB8', 14)}
    <path d="M150 104q-10 16 0 32M138 96q-15 24 0 48M228 104q10 16 0 32M240 96q15 24 0 48" fill="none" stroke="${ROSE}" stroke-width="3.500" stroke-linecap="round"/>
    ${microphone(187, 140, 1.75, 6)}`;
}

// Both palettes need the same keys, with three walls and two sky colours; a missing one would be
// written into the SVG as "undefined".
draw(
  'street-light',
  375,
  391,
  street({
    sky: ['#FFD9E4', '#FFEBDD'],
    disc: '#FFFAF2',
    far: '#F8CFD8',
    walls: ['#F6A9BD', '#FBC9A8', '#CDB8F3'],
    roof: '#C2577A',
    window: '#FFF8EC',
    ground: '#F3C3CE',
    cord: '#C2577A',
  }),
);
draw(
  'street-dark',
  375,
  391,
  street({
    sky: ['#261A42', '#7A3A72'],
    disc: '#FFE3D0',
    far: '#4A2B5E',
    walls: ['#6B3564', '#54356F', '#7E3F63'],
    roof: '#2E1D42',
    window: '#FFD28A',
    ground: '#35213F',
    cord: '#D9A2C0',
  }),
);
draw(
  'microphone',
  66,
  76,
  microphone(32, 34, 0.98, 20) + heart(56, 52, 11, '#FF9DB8', 16) + heart(10, 24, 8, '#FFC45E', -16),
);
draw(
  'wave',
  722,
  36,
  times(103, (at) => {
    // Half the bar's height, between 2 and 11, so bars stay inside the 36 units around the middle
    // line at 18. Bar 0 has a sine of 0 and runs from 16 to 20. The last of the 103 bars stands at
    // 718 of 722.
    const half = 2 + 9 * Math.abs(Math.sin(at * 0.9) * Math.cos(at * 0.23));
    return `<path d="M${4 + at * 7} ${18 - half}v${2 * half}" stroke="${ROSE}" stroke-opacity=".4" stroke-width="3" stroke-linecap="round"/>`;
  }),
);
draw(
  'wave-line',
  150,
  20,
  `<path d="M1 10h40l5-7 7 14 6-11 4 4h62" fill="none" stroke="${ROSE}" stroke-width="1.500" stroke-linecap="round" stroke-linejoin="round"/>${heart(136, 10, 13, ROSE)}`,
);
draw(
  'interviewer',
  36,
  36,
  `<circle cx="18" cy="18" r="18" fill="#FFD9E4"/>${microphone(18.5, 16, 0.42, 18)}`,
);
// The one picture with lettering, and so the one that needs the font file.
draw(
  'logo',
  116,
  24,
  `${heart(12, 12, 18, ROSE)}<text x="27" y="18.500" font-family="Open Sans" font-weight="800" font-size="19" fill="${ROSE}">Kivotalk</text>`,
);
