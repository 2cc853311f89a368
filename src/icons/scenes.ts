/*
 * Builds the large pictures once, when the module loads, as flat lists of layers from back to
 * front; the position in a list decides what covers what. Parts drawn around an origin of their
 * own go through `place`, while the others carry coordinates of the whole square. `place` replaces
 * a layer's transform, so its result is spread in as it is and must not be placed again. Order
 * carries meaning in `search`: the lens is filled with the body's paint to hide the mascot's own
 * right eye and mouth, and a larger eye follows on top.
 */
import { BUBBLE, HEART, mascot, place, sparkle, type Drawing, type Layer } from '@/icons/mascot';

/**
 * First in each scene, since it is filled and would cover whatever came before it. The outline
 * runs through (66, 16), (124, 63), (71, 110) and (16, 65), which leaves a margin of about 16 on
 * most sides and more room below, where the shadow goes. `ground` has no entry in PAINTS, so
 * whoever draws the scene has to supply that colour, as with `shade` and `cord`.
 */
const BACKDROP: Layer = {
  d: 'M66 16c33-3 57 18 58 47s-19 46-53 47-54-16-55-45S35 19 66 16z',
  fill: 'ground',
};
/**
 * A flat ellipse around (70, 119), from 30 to 110 across and from 114 to 124 down. It is made of
 * two half arcs because an arc that ends where it starts draws nothing. Its upper edge serves as
 * the floor: a mascot of full size placed at a height of 76 has its tail end near 76 + 38 = 114
 * and just touches it. Moving the shadow therefore means checking the figures that stand on it.
 */
const SHADOW: Layer = { d: 'M30 119a40 5 0 1 0 80 0a40 5 0 1 0-80 0z', fill: 'shade', opacity: 0.6 };

/**
 * Two open zigzags in one path, the second smaller and to the upper right of the first. For (98,
 * 44) the first spans 98 to 106 across and 44 to 53 down, and the second starts at (111, 30) and
 * is 5.5 wide. The position is written into the path data instead of a transform, so the size
 * stays the same wherever it is put. It returns a list and has to be spread into the scene.
 */
const snore = (x: number, y: number): Drawing => [
  { d: `M${x} ${y}h8l-8 9h8M${x + 13} ${y - 14}h5.5l-5.5 6.5h5.5`, stroke: 'cord', line: 2.6, opacity: 0.7 },
];

/**
 * Drawn around its own middle, 58 wide and 64 high, from -29 to 29 and from -32 to 32, so that a
 * turn in `place` spins it on the spot. Whatever lies on the sheet is placed by a separate call
 * and needs the same position, size and turn: in `characters` both the sheet and the figure on it
 * use 56, 66, 1, -6. Changing one call alone makes the figure slide off.
 */
const sheet: Drawing = [
  {
    d: 'M-24-32h48a5 5 0 0 1 5 5v54a5 5 0 0 1-5 5h-48a5 5 0 0 1-5-5v-54a5 5 0 0 1 5-5z',
    fill: 'paper',
    stroke: 'edge',
    line: 2,
  },
];

/**
 * The origin is not quite the middle: the card runs from -17 to 21 down, which leaves 6 units free
 * above the grey picture and 12 below it. The rose clip comes last, to lie over the card, and
 * starts at -22. In `posts` that has to meet the cord: at a height of 56 and a size of 0.95 the
 * clip begins near 56 - 22 * 0.95 = 35.1, and the cord hangs at about 35 there. Move the cord and
 * the photos together.
 */
const photo: Drawing = [
  {
    d: 'M-15-17h30a3 3 0 0 1 3 3v32a3 3 0 0 1-3 3h-30a3 3 0 0 1-3-3v-32a3 3 0 0 1 3-3z',
    fill: 'paper',
    stroke: 'edge',
    line: 2,
  },
  { d: 'M-12-11h24v20h-24z', fill: 'edge' },
  { d: 'M0-22v8', stroke: 'rose', line: 4 },
];

/** The speech bubble in an empty, failed or closed page, each time busy with something else. On a square of 140. */
export const scenes = {
  nothing: [BACKDROP, SHADOW, ...place(mascot('asleep'), 68, 76), ...snore(98, 44)],
  noHearts: [
    BACKDROP,
    SHADOW,
    ...place(mascot('sad'), 62, 76),
    ...place(
      [
        { d: HEART, fill: 'ground' },
        { d: HEART, stroke: 'cord', line: 2.4, dashed: true },
      ],
      106,
      38,
      1.15,
      14,
    ),
    ...sparkle(26, 36, 1),
  ],
  chats: [
    BACKDROP,
    SHADOW,
    ...place(
      [
        { d: BUBBLE, fill: 'paper', stroke: 'edge', line: 3 },
        { d: 'M-14 0h.01M0 0h.01M14 0h.01', stroke: 'edge', line: 8 },
      ],
      102,
      42,
      0.62,
    ),
    ...place(mascot('happy', 'M30-10q12-4 14-16'), 58, 80),
    ...sparkle(30, 34, 1),
  ],
  characters: [
    BACKDROP,
    SHADOW,
    ...place(sheet, 56, 66, 1, -6),
    ...place(
      [{ d: 'M-9-9a9 9 0 1 0 18 0a9 9 0 1 0-18 0zM-18 21a18 15 0 0 1 36 0z', fill: 'edge' }],
      56,
      66,
      1,
      -6,
    ),
    ...place(mascot('watching', 'M-30 10q-9 0-12-6'), 92, 88, 0.78),
    ...sparkle(106, 36, 1.2),
    ...sparkle(22, 30, 0.7, 'rose'),
  ],
  collection: [
    BACKDROP,
    SHADOW,
    { d: 'M98 58c-5 9 3 13-4 24', stroke: 'cord', line: 1.8 },
    ...place(
      [
        { d: HEART, fill: 'rose' },
        { d: 'M-9-6q1-4 5-4', stroke: 'paper', line: 2.6, opacity: 0.7 },
      ],
      99,
      42,
      1.2,
      8,
    ),
    ...place(mascot('happy', 'M32 4q6 0 10-4'), 56, 82, 0.95),
    ...sparkle(34, 32, 0.9),
  ],
  following: [
    BACKDROP,
    SHADOW,
    ...place(mascot('watching', 'M28 10q8 0 12-8'), 54, 82, 0.95),
    ...place(
      [
        { d: 'M-6-5h20v10h-20z', fill: 'ink' },
        { d: 'M13-6.5h18v13h-18z', fill: 'rose' },
        { d: 'M30-8.5h5v17h-5z', fill: 'gold' },
      ],
      76,
      74,
      1,
      -32,
    ),
    ...sparkle(116, 32, 1.5),
    ...sparkle(92, 24, 0.7, 'rose'),
  ],
  drafts: [
    BACKDROP,
    SHADOW,
    ...place(
      [
        {
          d: 'M-38-4h76a3 3 0 0 1 3 3v3a3 3 0 0 1-3 3h-76a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z',
          fill: 'paper',
          stroke: 'edge',
          line: 2,
        },
      ],
      70,
      113,
    ),
    ...place(
      [
        {
          d: 'M-38-4h76a3 3 0 0 1 3 3v3a3 3 0 0 1-3 3h-76a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z',
          fill: 'paper',
          stroke: 'edge',
          line: 2,
        },
      ],
      66,
      104,
      1,
      -2,
    ),
    ...place(mascot('asleep'), 64, 68, 0.9),
    ...place(
      [
        { d: 'M-4-26h8v40l-4 9-4-9z', fill: 'gold' },
        { d: 'M-4-26h8v-4a4 4 0 0 0-8 0z', fill: 'rose' },
        { d: 'M-1.5 18.5L0 23l1.5-4.5z', fill: 'ink' },
      ],
      112,
      92,
      0.9,
      14,
    ),
    ...snore(92, 38),
  ],
  search: [
    BACKDROP,
    SHADOW,
    ...place(mascot('watching'), 60, 72),
    { d: 'M44 84q4 4 8 0', stroke: 'ink', line: 3.4 },
    { d: 'M96 92l16 17', stroke: 'rose', line: 9 },
    { d: 'M58 72a23 23 0 1 0 46 0a23 23 0 1 0-46 0z', fill: 'body', stroke: 'rose', line: 5 },
    { d: 'M69 70a12 12 0 1 0 24 0a12 12 0 1 0-24 0z', fill: 'paper' },
    { d: 'M79 71a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0z', fill: 'ink' },
    { d: 'M66 60q4-7 11-8', stroke: 'paper', line: 3, opacity: 0.7 },
    ...sparkle(112, 36, 1),
  ],
  posts: [
    BACKDROP,
    SHADOW,
    { d: 'M14 26q56 22 112 0', stroke: 'cord', line: 2 },
    ...place(photo, 46, 56, 0.95, 6),
    ...place(photo, 96, 56, 0.95, -7),
    ...place(mascot('amazed', 'M-32 6q-8 0-11-6M32 6q8 0 11-6'), 71, 96, 0.66),
  ],
  comments: [
    BACKDROP,
    SHADOW,
    { d: 'M88 82c12 18 28 2 24-18s-4-24 6-30', stroke: 'cord', line: 2 },
    ...place(mascot('watching', 'M28 10q8 2 12-6'), 54, 80, 0.95),
    ...place(
      [
        { d: 'M-8-9H8V9H-8z', fill: 'rose' },
        { d: 'M-8-9H8v4H-8zM-8 5H8v4H-8z', fill: 'gold' },
      ],
      86,
      76,
      1,
      78,
    ),
    ...place(
      [
        { d: 'M-8-9H8V9H-8z', fill: 'sky' },
        { d: 'M-8-9H8v4H-8zM-8 5H8v4H-8z', fill: 'gold' },
      ],
      116,
      32,
      0.9,
      -30,
    ),
  ],
  memories: [
    BACKDROP,
    SHADOW,
    ...place(mascot('watching', 'M28 12q10 2 14-2'), 48, 78, 0.86),
    {
      d: 'M82 52h36v6a8 8 0 0 1 4 7v42a9 9 0 0 1-9 9H87a9 9 0 0 1-9-9V65a8 8 0 0 1 4-7z',
      fill: 'paper',
      stroke: 'edge',
      line: 2.5,
      opacity: 0.92,
    },
    { d: 'M82 43h36a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H82a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3z', fill: 'rose' },
    { d: 'M85 70v22', stroke: 'edge', line: 3 },
    ...sparkle(104, 98, 1.5),
    ...sparkle(98, 26, 0.8),
  ],
  phone: [
    BACKDROP,
    SHADOW,
    ...place(mascot('watching', 'M30 2q8 2 14-2'), 48, 76, 0.9),
    ...place(
      [
        { d: 'M-17-36h34a7 7 0 0 1 7 7v58a7 7 0 0 1-7 7h-34a7 7 0 0 1-7-7v-58a7 7 0 0 1 7-7z', fill: 'rose' },
        {
          d: 'M-16-31h32a3 3 0 0 1 3 3v56a3 3 0 0 1-3 3h-32a3 3 0 0 1-3-3v-56a3 3 0 0 1 3-3z',
          fill: 'paper',
        },
        { d: 'M-4-27h8', stroke: 'edge', line: 3 },
        { d: 'M-7-8h9l-9 10h9M7-17h5l-5 6h5', stroke: 'edge', line: 3 },
      ],
      94,
      76,
      1,
      7,
    ),
  ],
  diary: [
    BACKDROP,
    SHADOW,
    ...place(mascot('asleep'), 68, 66, 0.92),
    {
      d: 'M70 96c-12-8-28-9-44-7v26c16-2 32-1 44 6 12-7 28-8 44-6V89c-16-2-32-1-44 7z',
      fill: 'paper',
      stroke: 'edge',
      line: 2.5,
    },
    { d: 'M70 96v24M36 98c8-.5 16 .5 24 4M36 106c8-.5 16 .5 24 4', stroke: 'edge', line: 2.5 },
    ...place(
      [
        { d: 'M0 18C-9 4-8-14 5-26 12-12 9 6 0 18z', fill: 'rose' },
        { d: 'M4-18Q-1 0 0 24', stroke: 'paper', line: 1.8 },
      ],
      98,
      80,
      1,
      24,
    ),
    ...snore(98, 38),
  ],
  thoughts: [
    BACKDROP,
    SHADOW,
    {
      d: 'M78 52a13 13 0 0 1 2-25 17 17 0 0 1 31-4 14.5 14.5 0 0 1 3 29z',
      fill: 'paper',
      stroke: 'edge',
      line: 2.5,
    },
    { d: 'M74 58a4 4 0 1 0 8 0a4 4 0 1 0-8 0z', fill: 'paper', stroke: 'edge', line: 2 },
    ...place([{ d: HEART, fill: 'rose' }], 97, 38, 0.62),
    ...place(mascot('watching'), 56, 84, 0.92),
    ...sparkle(30, 36, 0.9),
  ],
  activity: [
    BACKDROP,
    SHADOW,
    { d: 'M12 13q58 26 116 0', stroke: 'cord', line: 2 },
    { d: 'M20 16.3L34 21.0L26.5 31.6zM85 25.1L99 22.8L91.5 37.0z', fill: 'rose' },
    { d: 'M41 22.8L55 25.1L47.5 37.0zM106 21.0L120 16.3L112.5 31.6z', fill: 'gold' },
    { d: 'M63 25.8L77 25.8L69.5 38.8z', fill: 'sky' },
    ...place(mascot('asleep'), 66, 90, 0.86),
    ...place(
      [
        { d: 'M-12 3L0-21 12 3Q0 8-12 3z', fill: 'rose' },
        { d: 'M0-21h.01', stroke: 'gold', line: 7 },
      ],
      73,
      66,
      1,
      9,
    ),
  ],
  creator: [
    BACKDROP,
    SHADOW,
    ...place(mascot('happy', 'M28 8q8 0 13-6'), 48, 78, 0.86),
    { d: 'M94 98h26l-4 19a3 3 0 0 1-3 2h-12a3 3 0 0 1-3-2z', fill: 'rose' },
    { d: 'M92 94h30v6H92z', fill: 'gold' },
    { d: 'M107 94V74', stroke: 'leaf', line: 3.5 },
    { d: 'M107 80c-1-9-7-13-16-13 0 9 6 14 16 13zM107 74c0-9 6-14 15-14 1 9-5 15-15 14z', fill: 'leaf' },
    ...sparkle(106, 40, 1.2),
  ],
  trending: [
    BACKDROP,
    SHADOW,
    { d: 'M22 98h32v22H22zM86 104h32v16H86z', fill: 'edge' },
    { d: 'M54 86h32v34H54z', fill: 'rose' },
    ...place([{ d: 'M-3-7L2-9v17', stroke: 'paper', line: 4 }], 70, 103),
    ...place(mascot('asleep'), 70, 56, 0.84),
    ...sparkle(108, 40, 1.3),
  ],
  offline: [
    BACKDROP,
    SHADOW,
    ...place(mascot('sad'), 66, 66, 0.95),
    { d: 'M8 112c18 8 28-8 44-4', stroke: 'cord', line: 3.5 },
    { d: 'M52 101h8a7 7 0 0 1 0 14h-8zM66 105h6M66 111h6', fill: 'rose', stroke: 'rose', line: 2.5 },
    { d: 'M132 106c-16-8-24 8-40 2', stroke: 'cord', line: 3.5 },
    { d: 'M94 101h-9v14h9a7 7 0 0 0 0-14z', fill: 'rose', stroke: 'rose', line: 2.5 },
  ],
  private: [
    BACKDROP,
    SHADOW,
    ...place(mascot('asleep'), 62, 70, 0.98),
    ...place(
      [
        { d: 'M-9-4v-7a9 9 0 0 1 18 0v7', stroke: 'cord', line: 5 },
        { d: 'M-15-5h30a4 4 0 0 1 4 4v20a4 4 0 0 1-4 4h-30a4 4 0 0 1-4-4V-1a4 4 0 0 1 4-4z', fill: 'gold' },
        { d: 'M0 6h.01M0 7v6', stroke: 'ink', line: 4.5 },
      ],
      98,
      94,
      1,
      6,
    ),
  ],
  banned: [
    BACKDROP,
    SHADOW,
    ...place(mascot('sad'), 70, 62, 0.95),
    { d: 'M34 90v30M106 90v30', stroke: 'cord', line: 5 },
    {
      d: 'M24 84h92a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H24a4 4 0 0 1-4-4V88a4 4 0 0 1 4-4z',
      fill: 'paper',
      stroke: 'edge',
      line: 2,
    },
    { d: 'M36 84h14l-10 20H26zM64 84h14l-10 20H54zM92 84h14l-10 20H82z', fill: 'rose' },
  ],
  deleted: [
    BACKDROP,
    SHADOW,
    ...place(
      [
        { d: BUBBLE, stroke: 'cord', line: 2.6, dashed: true, opacity: 0.7 },
        { d: 'M-17-3q4.5 5 9 0M8-3q4.5 5 9 0M-5 8q5 4 10 0', stroke: 'cord', line: 3.2, opacity: 0.7 },
      ],
      68,
      74,
    ),
    ...sparkle(104, 40, 1.2),
    ...sparkle(116, 58, 0.7, 'rose'),
    ...sparkle(34, 36, 0.7, 'rose'),
  ],
} satisfies Record<string, Drawing>;

/**
 * The union follows the keys, so a new scene is a valid name at once and a removed one fails to
 * compile where it is still used. This works because `satisfies` checks the layers and keeps the
 * exact keys; a Record<string, Drawing> annotation would widen the names to any string.
 */
export type SceneName = keyof typeof scenes;
