/*
 * Builds the small pictures from the same paints, mascot and hearts as the scenes, as flat lists
 * from back to front. Most layers use coordinates of the whole square, and `place` or `heart` sets
 * the movable parts. The order of the layers does real work in `link`: the sky ring comes first,
 * the rose ring over it, and then one long side of the sky ring again with the same placement,
 * which makes the two look interlocked. Changing one sky placement means changing the other.
 */
import { HEART, mascot, place, sparkle, type Drawing, type Layer, type Paint } from '@/icons/mascot';

/**
 * A circle around (32, 32) with a radius of 30, so it leaves 2 units free on each side of the
 * square. It gives back one layer, not a list, and goes into a sticker without being spread.
 */
const disc = (fill: Paint): Layer => ({ d: 'M2 32a30 30 0 1 0 60 0a30 30 0 1 0-60 0z', fill });

/**
 * The heart and its gloss share one transform, so the gloss stays on the upper left lobe at any
 * turn, and its line scales along: at 0.72 it is about 1.9 wide instead of 2.6. The position is
 * the heart's origin, with the tip 14 units below: size 1.1 at a height of 40 puts the tip at
 * 55.4. `fill` comes after `turn`, so an upright heart in another paint has to pass 0 first.
 */
const heart = (x: number, y: number, size: number, turn = 0, fill: Paint = 'rose') =>
  place(
    [
      { d: HEART, fill },
      { d: 'M-9.5-5q.5-4.5 4.5-5', stroke: 'paper', line: 2.6, opacity: 0.7 },
    ],
    x,
    y,
    size,
    turn,
  );

/**
 * Already in coordinates of the whole square, so it is spread in without `place`. In `hearts7` it
 * has to follow the hearts to make them look as if they rise out of it: the front heart's tip is
 * at 28 + 14 * 0.7 = 37.8, behind the lid band that starts at 30 and the box that starts at 32.
 */
const CHEST: Drawing = [
  { d: 'M10 32h44v20a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4z', fill: 'wood' },
  { d: 'M8 30h48v7H8z', fill: 'gold' },
  { d: 'M28 33h8v10a4 4 0 0 1-8 0z', fill: 'gold' },
  { d: 'M32 39v3', stroke: 'ink', line: 2.5 },
];

/** Small things in colour, in the hand of the scenes. On a square of 64. */
export const stickers = {
  gift: [
    { d: 'M10 30h44v23a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4z', fill: 'rose' },
    { d: 'M9 20h46a3 3 0 0 1 3 3v7a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2v-7a3 3 0 0 1 3-3z', fill: 'body' },
    { d: 'M28 20h8v37h-8z', fill: 'gold' },
    { d: 'M32 19c-3-8-9-12-13-9s0 9 13 9c13 0 17-6 13-9s-10 1-13 9z', stroke: 'gold', line: 4.5 },
  ],
  idCard: place(
    [
      {
        d: 'M-22-17h44a5 5 0 0 1 5 5v24a5 5 0 0 1-5 5h-44a5 5 0 0 1-5-5v-24a5 5 0 0 1 5-5z',
        fill: 'paper',
        stroke: 'edge',
        line: 2,
      },
      { d: 'M-22-17h44a5 5 0 0 1 5 5v3h-54v-3a5 5 0 0 1 5-5z', fill: 'rose' },
      { d: 'M-21 3a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0z', fill: 'body' },
      { d: 'M-16 2v.5M-11 2v.5M-15.5 5.5q2 1.8 4 0', stroke: 'ink', line: 1.6 },
      { d: 'M0-2h20M0 4h20M0 10h11', stroke: 'edge', line: 3 },
    ],
    32,
    32,
    1,
    -7,
  ),
  link: [
    ...place([{ d: 'M-9-8H9a8 8 0 0 1 0 16H-9a8 8 0 0 1 0-16z', stroke: 'sky', line: 6.5 }], 42, 23, 1, -42),
    ...place([{ d: 'M-9-8H9a8 8 0 0 1 0 16H-9a8 8 0 0 1 0-16z', stroke: 'rose', line: 6.5 }], 22, 41, 1, -42),
    ...place([{ d: 'M-9 8H9', stroke: 'sky', line: 6.5 }], 42, 23, 1, -42),
  ],
  map: [
    { d: 'M6 18l17-6v40L6 58z', fill: 'leaf' },
    { d: 'M23 12l18 6v40l-18-6z', fill: 'paper' },
    { d: 'M41 18l17-6v40l-17 6z', fill: 'leaf' },
    { d: 'M12 46c6-8 12 2 18-6s8-4 10-8', stroke: 'gold', line: 3 },
    { d: 'M42 38c-8-9-11-13-11-18a11 11 0 0 1 22 0c0 5-3 9-11 18z', fill: 'rose' },
    { d: 'M38 20a4 4 0 1 0 8 0a4 4 0 1 0-8 0z', fill: 'paper' },
  ],
  note: [
    {
      d: 'M14 8h36a4 4 0 0 1 4 4v40a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4z',
      fill: 'paper',
      stroke: 'edge',
      line: 2,
    },
    { d: 'M14 8h36a4 4 0 0 1 4 4v7H10v-7a4 4 0 0 1 4-4z', fill: 'gold' },
    { d: 'M18 28h28M18 36h28M18 44h15', stroke: 'edge', line: 3 },
  ],
  wallet: [
    { d: 'M15 10h32v20H15z', fill: 'leaf', transform: 'rotate(-8 32 20)' },
    { d: 'M12 20h38a6 6 0 0 1 6 6v24a6 6 0 0 1-6 6H12a6 6 0 0 1-6-6V26a6 6 0 0 1 6-6z', fill: 'rose' },
    { d: 'M42 32h16a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H42a6 6 0 0 1 0-12z', fill: 'body' },
    { d: 'M43 38h.01', stroke: 'gold', line: 5 },
  ],
  message: place(mascot('happy'), 32, 29, 0.78),
  globe: [
    disc('sky'),
    {
      d: 'M32 6c-16 16-16 36 0 52 16-16 16-36 0-52zM7 24h50M7 40h50',
      stroke: 'paper',
      line: 3,
      opacity: 0.75,
    },
    { d: 'M34 32l22 9-9 4-4 9z', fill: 'rose', stroke: 'paper', line: 3 },
  ],
  microphone: [
    { d: 'M18 24h28v8a14 14 0 0 1-28 0z', fill: 'rose' },
    { d: 'M18 18a14 14 0 0 1 28 0v6H18z', fill: 'body' },
    { d: 'M25 13h14M23 19h18', stroke: 'rose', line: 2.5, opacity: 0.5 },
    { d: 'M12 30a20 20 0 0 0 40 0M32 50v8M22 59h20', stroke: 'gold', line: 4 },
  ],
  feather: [
    { d: 'M8 58C6 34 22 8 56 6c2 16-4 24-12 28l6 1c-6 10-18 16-30 14z', fill: 'body' },
    {
      d: 'M6 60C16 42 28 28 46 16M24 37l1-10M32 29l1-9M21 42l13 1M30 33l14 1',
      stroke: 'rose',
      line: 2.2,
      opacity: 0.7,
    },
  ],
  calendar: [
    {
      d: 'M13 12h38a6 6 0 0 1 6 6v34a6 6 0 0 1-6 6H13a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6z',
      fill: 'paper',
      stroke: 'edge',
      line: 2,
    },
    { d: 'M13 11h38a7 7 0 0 1 7 7v8H6v-8a7 7 0 0 1 7-7z', fill: 'rose' },
    { d: 'M21 7v9M43 7v9', stroke: 'gold', line: 5 },
    ...heart(32, 41, 0.72),
  ],
  video: [
    { d: 'M23 7l9 9 9-9', stroke: 'gold', line: 3.5 },
    { d: 'M14 16h36a9 9 0 0 1 9 9v22a9 9 0 0 1-9 9H14a9 9 0 0 1-9-9V25a9 9 0 0 1 9-9z', fill: 'violet' },
    { d: 'M27 28l14 8-14 8z', fill: 'paper', stroke: 'paper', line: 4 },
  ],
  heartHug: [
    ...place(mascot('happy'), 30, 27, 0.72),
    ...heart(45, 47, 0.8, 12, 'gold'),
    ...sparkle(57, 9, 0.8, 'paper'),
  ],
  hearts1: [...heart(32, 34, 1.35), ...sparkle(51, 14, 1.1)],
  hearts2: [...heart(42, 25, 0.9, 12, 'body'), ...heart(25, 37, 1.1, -8)],
  hearts3: [...heart(17, 26, 0.78, -14, 'body'), ...heart(47, 26, 0.78, 14, 'body'), ...heart(32, 40, 1.1)],
  hearts4: [
    ...heart(22, 20, 0.74, -12, 'body'),
    ...heart(42, 19, 0.74, 12),
    ...heart(32, 25, 0.74),
    { d: 'M12 30h40l-5 25a4 4 0 0 1-4 3H21a4 4 0 0 1-4-3z', fill: 'gold' },
    { d: 'M17 38h30', stroke: 'paper', line: 3, opacity: 0.6 },
  ],
  hearts5: [
    {
      d: 'M16 16h32v4a8 8 0 0 1 4 7v24a7 7 0 0 1-7 7H19a7 7 0 0 1-7-7V27a8 8 0 0 1 4-7z',
      fill: 'paper',
      stroke: 'edge',
      line: 2,
    },
    ...heart(24, 48, 0.6, -10),
    ...heart(40, 48, 0.6, 10, 'body'),
    ...heart(32, 38, 0.6),
    ...heart(22, 32, 0.5, 8, 'body'),
    ...heart(42, 31, 0.5, -8),
    { d: 'M17 7h30a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H17a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3z', fill: 'rose' },
  ],
  hearts6: [
    { d: 'M23 22C6 32 4 58 18 58h28c14 0 12-26-5-36z', fill: 'wood' },
    { d: 'M20 10q12 6 24 0l-5 12H25z', fill: 'wood' },
    { d: 'M23 22h18', stroke: 'gold', line: 4.5 },
    ...heart(32, 42, 0.9),
    ...heart(54, 48, 0.46, 14),
    ...heart(10, 50, 0.46, -14, 'body'),
  ],
  hearts7: [
    ...heart(18, 24, 0.7, -16),
    ...heart(46, 24, 0.7, 16),
    ...heart(32, 18, 0.9, 0, 'body'),
    ...heart(32, 28, 0.7),
    ...CHEST,
    ...sparkle(10, 10, 0.9),
    ...sparkle(56, 10, 0.7),
  ],
} satisfies Record<string, Drawing>;

/**
 * Names come from the keys, so renaming a sticker breaks its users at compile time. The numbers in
 * `hearts1` to `hearts7` are part of the names, not an index into a list.
 */
export type StickerName = keyof typeof stickers;
