/** Draws the ornaments of the diary. They have no ground, and suit the paper of both themes. */
import {
  blossom,
  box,
  disc,
  down,
  GILT,
  glow,
  heart,
  leaf,
  line,
  lit,
  mirrored,
  place,
  ring,
  rose,
  savePictures,
  scatter,
  shape,
  slant,
  spark,
  times,
} from './paint/brushes.mjs';

const GREEN = slant('#A9D3A4', '#5E9E7C');
const BRASS = '#DDAE5E';
const RED_ROSE = ['#FF8FA3', '#B81F4B'];
const PALE_ROSE = ['#FFE3E6', '#F0849D'];

/**
 * The gloss is drawn for a heart of size 20, hence size / 20: the lover's heart of 44 places it at
 * 2.2. It takes the same turn as the heart, or the shine would drift off its lobe.
 */
const glossyHeart = (x, y, size, turn, ...colours) =>
  heart(x, y, size, lit(...colours), turn) +
  place(line('M-7.4-3.4q.3-2.8 3-3', '#ffffffcc', 1.1), x, y, size / 20, turn);

/** A banner of 270 by 72: a ribbon with flowers on both sides of an emblem. */
function banner([light, deep, fold], flowers, emblem) {
  // Only the left half is drawn: the tail first, then the fold, then the front band over both. The
  // band starts at 34 and runs 101.5 to the right, so it ends at 135.5, half a unit past the axis,
  // and the two halves overlap without a seam.
  const ribbon =
    shape('M4 42q20-4 44 2v18q-24-6-44-2l9-10z', deep) +
    shape('M34 54l14 8V50z', fold) +
    shape('M34 36q50-8 101.5-8v19q-51 0-101.5 8z', down(light, deep)) +
    line('M38 38.5q48-7.5 97-7.5M38 51.5q48-7.5 97-7.5', '#ffffffaa', 0.6, 'stroke-dasharray="2 2"');
  // The emblem stays outside the mirroring, so it may be lopsided and appears once. Drawn last, it
  // covers the join at 135.
  return (
    mirrored(
      ribbon + flowers + spark(52, 20, 9, BRASS) + spark(98, 9, 6, BRASS) + spark(84, 63, 6, BRASS),
      135,
    ) +
    glow(135, 37, 36, light) +
    emblem
  );
}

const leaves = (x, y, fill) => [-150, -100, 150, 100].map((turn) => leaf(x, y, 21, turn, fill)).join('');

/**
 * The flowers use coordinates of the left half, the emblem those of the whole banner. The letter
 * is drawn around 0,0 so that it tilts about its own middle before it moves to 135,40.
 */
const crush = banner(
  ['#FFD3E0', '#F79BB6', '#D86F92'],
  leaves(88, 38, GREEN) + blossom(70, 43, 17, 20) + blossom(90, 37, 25) + heart(26, 27, 8, '#F79BB6', -20),
  place(
    box(-29, -19, 58, 39, down('#FFFDFB', '#FFE9EC'), 4, 'stroke="#F0849D" stroke-width="1"') +
      line('M-28 18-7 0M28 18 7 0M-28-17 0 6 28-17', '#F3A3B7', 1) +
      glossyHeart(0, 4, 20, 0, '#FF9DB8', '#E0456F'),
    135,
    40,
    1,
    -7,
  ) +
    heart(148, 10, 10, '#F0849D', 14) +
    heart(134, 9, 6, '#F7B3C6', -10),
);

/**
 * The outline appears twice: closed for the fill, open for the stroke, so that no line shows where
 * the wing meets the heart. A change to one path must be made in the other too.
 */
const wing =
  shape('M116 40C104 44 96 38 96 33c-6-1-9-5-8-9-5-3-6-8-4-12 10 8 28 6 34 20z', down('#FFFFFF', '#FFD9E2')) +
  line(
    'M116 40C104 44 96 38 96 33c-6-1-9-5-8-9-5-3-6-8-4-12 10 8 28 6 34 20M96 33l12 1M88 24l16 4',
    '#F0849D',
    0.7,
  );
/**
 * The wing comes last among the flowers, so it lies over the roses, and its root goes under the
 * heart. The pale heart of 38 beneath the one of 34 leaves a rim that parts it from the big heart.
 */
const lover = banner(
  ['#F7849F', '#CB3A62', '#8E1F42'],
  leaves(76, 42, GREEN) + rose(60, 45, 16, PALE_ROSE) + rose(78, 42, 24, PALE_ROSE) + wing,
  glossyHeart(126, 36, 44, -12, '#FF8FA6', '#D62550', '#9A123A') +
    heart(148, 44, 38, '#FFF3F5', 14) +
    glossyHeart(148, 44, 34, 14, '#FFE0E8', '#F7849F', '#E0567C'),
);

/**
 * The gold disc of 29 shows as a rim of 2.5 around the red one of 26.5. The two rings stand 6.5 to
 * either side of 135; with a radius of 10 they overlap and look linked.
 */
const partner = banner(
  ['#FFE9B0', '#DDA84F', '#A8742C'],
  leaves(88, 38, GREEN) +
    leaf(66, 42, 18, 175, GREEN) +
    rose(70, 43, 18, PALE_ROSE) +
    rose(89, 38, 26, RED_ROSE),
  disc(135, 41, 29, GILT) +
    disc(135, 41, 26.5, lit('#E0507C', '#8E1F42')) +
    ring(135, 41, 24, '#FFE9B0', 0.9, 'stroke-dasharray=".1 3"') +
    ring(128.5, 44, 10, GILT, 3) +
    ring(141.5, 44, 10, GILT, 3) +
    shape('M137 29l2-3h5l2 3-4.5 5z', '#EAF9FF') +
    spark(149, 27, 7) +
    shape('M124 15l-3-11 8 5 6-8 6 8 8-5-3 11z', down('#FFE39A', '#D89E3F')) +
    disc(135, 10, 1.7, '#CB3A62'),
);

/**
 * The leaf pairs stand at about 80, 70 and 60 with sizes 10, 9 and 8, so they shrink away from the
 * flower. The heart is added after the mirroring, on the axis itself.
 */
const divider =
  mirrored(
    line('M6 10h44c14 0 20 3 38 0', BRASS, 0.8) +
      disc(3, 10, 1.1, BRASS) +
      times(
        3,
        (index) =>
          leaf(80 - index * 10, 11, 10 - index, -145, GREEN) +
          leaf(76 - index * 10, 11, 9 - index, 150, GREEN),
      ) +
      blossom(84, 10, 11),
    100,
  ) + glossyHeart(100, 10, 15, 0, '#FFA6C1', '#E0567C');

/** Grows out of the lower right corner of a square of 220. */
const BLOOMS = [
  [186, 190, 44],
  [146, 184, 32],
  [192, 140, 36],
  [108, 196, 26],
  [160, 146, 24],
  [180, 98, 28],
  [70, 186, 20],
  [196, 62, 20],
  [128, 124, 22],
  [40, 200, 13],
  [186, 32, 13],
];
/**
 * Branches, leaves and flowers go down in separate passes, or a leaf of one bloom would cover its
 * neighbour's flower. The turns come from the position, which varies them without chance: the
 * bloom at 186,190 has leaves at 36 and 230 degrees.
 */
const blossoms =
  line(
    'M224 214C170 180 110 204 36 196M222 214C180 160 200 100 186 30M206 200C170 160 150 150 126 122',
    '#B98A78',
    2,
  ) +
  BLOOMS.map(
    ([x, y, size]) => leaf(x, y, size, -150 + x, GREEN) + leaf(x, y, size * 0.9, 40 + y, GREEN),
  ).join('') +
  BLOOMS.map(([x, y, size]) => blossom(x, y, size, x + y, ['#FFC9DA', '#F0709A'])).join('') +
  scatter(7, 3, (between) =>
    leaf(between(60, 150), between(60, 160), between(7, 11), between(0, 360), '#F79BB6'),
  );

await savePictures(
  'diary',
  {
    crush: [270, 72, crush],
    lover: [270, 72, lover],
    partner: [270, 72, partner],
    divider: [200, 20, divider],
    blossoms: [220, 220, blossoms],
  },
  3,
);
