/** Draws the pictures of the dream screens: skies, cards and ornaments. */
import {
  around,
  blurred,
  box,
  clipped,
  clouds,
  crescent,
  disc,
  down,
  faded,
  feather,
  GILT,
  glow,
  glowing,
  GOLD,
  heart,
  leaf,
  line,
  lit,
  mirrored,
  oval,
  place,
  ring,
  savePictures,
  shape,
  slant,
  spark,
  stars,
  times,
  twinkle,
  wisp,
} from './paint/brushes.mjs';
import { KINDS } from './paint/dream-kinds.mjs';

const MOONLIGHT = slant('#FFFDF0', '#FFE9B8', '#F0BE78');

/** A corner of a golden frame, 64 on each side. */
const flourish = (() => {
  // The arm runs along the top edge; the side edge reuses it.
  const arm =
    line('M17 5C26 3 30 11 38 8s4-7 1-4M38 8c8-3 14-4 22-3', GOLD, 0.9) +
    leaf(24, 6, 9, 50, GOLD) +
    disc(62, 5, 1, GOLD);
  // The matrix swaps x and y, so a leaf at 24,6 comes again at 6,24. A quarter turn would put the
  // curls on the wrong side. The spark sits on the diagonal and hides the place where the arms
  // meet.
  return `${arm}<g transform="matrix(0 1 1 0 0 0)">${arm}</g>${spark(11, 11, 15, GOLD)}`;
})();

/**
 * The inset counts on both sides, the radius shrinks by half of it: 11 on a card gives a box of
 * 270 by 414 with a radius of 12.5. At inset 0 half of the stroke falls outside and is clipped, so
 * the card's 9 shows as 4.5.
 */
const outline = (width, height, inset, radius, stroke, thickness) =>
  box(
    inset,
    inset,
    width - 2 * inset,
    height - 2 * inset,
    'none',
    radius - inset / 2,
    `stroke="${stroke}" stroke-width="${thickness}"`,
  );

/**
 * Mirroring at 146, half the width, gives the two upper corners, and a half turn about the card's
 * middle gives the lower ones: 13,13 lands on 279,423. The frame follows the content, so no scene
 * can paint over it.
 */
function card(content) {
  const corners = mirrored(place(flourish, 13, 13), 146);
  return clipped(
    box(0, 0, 292, 436, '#000', 20),
    content +
      outline(292, 436, 0, 20, GILT, 9) +
      outline(292, 436, 11, 18, GOLD, 1) +
      corners +
      place(corners, 292, 436, 1, 180),
  );
}

/** The app writes the kind's name onto the plate. */
const face = ([scene, dark]) =>
  card(
    scene +
      box(36, 368, 220, 42, `${dark}EE`, 21, `stroke="${GILT}" stroke-width="1.5"`) +
      mirrored(spark(36, 389, 16, GOLD), 146) +
      spark(146, 27, 20, GOLD),
  );

/**
 * The shift brings the point 146,196 of the scene to the circle's middle at 70,70. At 0.6 the
 * circle of 69 shows what lies within 115 units of that point, so a scene needs its subject there.
 */
const round = ([scene]) =>
  clipped(disc(70, 70, 69, '#000'), place(scene, 70 - 146 * 0.6, 70 - 196 * 0.6, 0.6)) +
  ring(70, 70, 68.5, GILT, 3) +
  ring(70, 70, 64, `${GOLD}99`, 0.6);

/** Dark above and below, where the app writes title and time. */
const tile = ([scene, dark]) =>
  clipped(
    box(0, 0, 110, 154, '#000', 10),
    box(0, 0, 110, 154, dark) +
      place(scene, -2, 8, 0.39) +
      box(0, 0, 110, 62, down(dark, `${dark}DD`, `${dark}88`, `${dark}00`)) +
      box(0, 112, 110, 42, down(`${dark}00`, `${dark}CC`, dark)) +
      outline(110, 154, 0, 10, GILT, 3) +
      outline(110, 154, 4, 9, `${GOLD}66`, 0.5),
  );

/**
 * Nine columns and thirteen rows reach from edge to edge: 8 steps of 36.5 make 292, and 12 of 36.3
 * make 435.6. Odd rows move by half a step, so index 10 lands at 54.75,36.3. What sticks out on
 * the right is clipped by the card.
 */
function cardBack() {
  const lattice = times(9 * 13, (index) =>
    spark(
      (index % 9) * 36.5 + (Math.floor(index / 9) % 2) * 18.25,
      Math.floor(index / 9) * 36.3,
      7,
      `${GOLD}30`,
    ),
  );
  // Drawn above the wheel's centre, which is 0,0 here, so that a half turn about that point yields
  // the lower pendant.
  const pendant =
    line('M0-112v-56', GOLD, 1) +
    crescent(0, -140, 11, GILT, -45) +
    spark(0, -176, 22, GOLD) +
    mirrored(disc(30, -146, 4.5, GILT) + ring(54, -138, 3.5, GOLD) + spark(74, -128, 9, GOLD));
  // Each fourth ray reaches 114 instead of 96, which makes twelve long ones. The rays start at 80,
  // just outside the disc.
  const wheel =
    around(48, (ray) => shape(`M-1.6-80 0-${ray % 4 ? 96 : 114} 1.6-80z`, GOLD)) +
    disc(0, 0, 78, lit('#5A45C0', '#1A1555')) +
    ring(0, 0, 78, GILT, 2.5) +
    ring(0, 0, 70, GOLD, 1.6, 'stroke-dasharray=".1 5"') +
    ring(0, 0, 63, `${GOLD}88`, 0.7) +
    glowing(crescent(-2, 2, 46, MOONLIGHT), 6) +
    heart(14, -14, 28, lit('#FFD0E0', '#F0709F'), 12) +
    spark(44, -4, 10) +
    spark(8, -46, 8);
  return card(
    box(0, 0, 292, 436, slant('#2E2380', '#171450', '#3A1F78')) +
      lattice +
      glow(146, 218, 180, '#8F6BFF') +
      place(wheel + pendant + place(pendant, 0, 0, 1, 180), 146, 218),
  );
}

/** The skies are 390 by 844. */
const sky = (seed) =>
  box(0, 0, 390, 844, down('#0A0E26', '#171650', '#35247E', '#6B3FA6', '#B56BB5')) +
  blurred(
    place(
      oval(0, 0, 330, 62, '#6F5BE055') +
        oval(40, 10, 190, 26, '#F08FD044') +
        oval(-120, -20, 130, 30, '#58B8F044'),
      200,
      300,
      1,
      -42,
    ),
    30,
  ) +
  stars(390, 700, 300, seed);

/**
 * Three banks, each lower, darker and drawn over the one before, which gives the depth. From 618
 * they lie at 618, 670 and 742.
 */
const cloudSea = (y) =>
  clouds(390, y, 40, 2, ['#F3C4E4', '#8E63C4']) +
  clouds(390, y + 52, 48, 8, ['#B393E8', '#52389E']) +
  clouds(390, y + 124, 56, 5, ['#6552BC', '#1F1858']);

/**
 * The cord starts at the top edge, so its length is also the height at which the charm hangs. The
 * charm is a function of that end point and is drawn last, over its glow.
 */
const hanging = (x, length, charm) =>
  line(`M${x} 0v${length}`, `${GOLD}77`, 0.7) +
  disc(x, length - 22, 1.6, GOLD) +
  glow(x, length, 26, '#FFE2A8') +
  charm(x, length);
const starCharm = (x, y) => spark(x, y, 24, '#FFF0C4');
/**
 * The moon sits 6 lower than the cord's end, so the cord meets its upper half and not its middle.
 */
const moonCharm = (x, y) => crescent(x, y + 6, 11, MOONLIGHT);

function dreamCatcher() {
  // From the hoop inwards. There is one radius more than levels of web, because each level reaches
  // down to the next. The first, 104, lies under the hoop, which covers 104 to 110.
  const RADII = [104, 88, 70, 53, 38, 26];
  // Twelve knots to a circle, each level turned by another half step: level 0 starts at 0,-104,
  // level 1 at 15 degrees, about 23,-85. Index 12 falls on index 0 again, so the web closes
  // without a special case.
  const knot = (level, index) => {
    const angle = ((index + level / 2) / 12) * 2 * Math.PI;
    return [RADII[level] * Math.sin(angle), -RADII[level] * Math.cos(angle)];
  };
  // Each thread dips from a knot to the next level and rises to the neighbouring knot. A pair put
  // into the path text becomes x,y, which a path accepts. Beads hang on the even levels.
  const web = times(5, (level) =>
    times(
      12,
      (index) =>
        line(`M${knot(level, index)}L${knot(level + 1, index)}L${knot(level, index + 1)}`, '#FFF3DCBB', 0.8) +
        (level % 2 ? '' : disc(...knot(level + 1, index), 1.9, ['#FFB8D8', '#A8DCFF', GOLD][index % 3])),
    ),
  );
  // The root finds the point of a circle of 108 below the centre, so the cord starts on the hoop:
  // at x 92 that is 56.6. An x beyond 108 would give NaN. The beads climb from the lower end and
  // get smaller.
  const strand = (x, length, scale, colours, turn) => {
    const top = Math.sqrt(108 ** 2 - x ** 2);
    return (
      line(`M${x} ${top}v${length}`, GOLD, 1) +
      times(3, (bead) =>
        disc(x, top + length - bead * 9, 3.8 - bead * 0.7, lit('#fff', bead % 2 ? GOLD : colours[1])),
      ) +
      place(glowing(feather(...colours), 5), x, top + length + 2, scale, turn)
    );
  };
  // The web precedes the hoop, which hides its outer ends. The middle strand stays out of the
  // mirroring, or it would be drawn twice. The dashed ring imitates a wound thread and needs butt
  // ends: round ones would add 3 on both sides of a dash of 1 and fill the gaps of 5.
  return (
    line('M0-108V-320', GOLD, 1.4) +
    glow(0, 0, 210, '#B79BFF') +
    disc(0, 0, 106, '#1A155566') +
    web +
    mirrored(
      strand(92, 44, 0.72, ['#E8F6FF', '#7FB8FF'], -5) + strand(50, 44, 0.92, ['#FFEAF4', '#FF8FC0'], -3),
    ) +
    strand(0, 56, 1.15, ['#FFFFFF', '#B79BFF'], 0) +
    glowing(ring(0, 0, 107, GILT, 6), 5) +
    ring(0, 0, 107, '#8A5A2266', 6, 'stroke-dasharray="1 5" style="stroke-linecap:butt"') +
    glowing(
      place(
        shape(
          'M0-10A10 10 0 1 0 10 0C9.8 4 6 7.2 1.4 7.2A8.6 8.6 0 0 1-7.2-1.4C-7.2-6-4-9.8 0-10z',
          MOONLIGHT,
        ),
        0,
        0,
        11.2,
      ),
      8,
    ) +
    glow(0, 0, 56, '#FFB8D8') +
    heart(0, 1, 36, lit('#FFF0F6', '#FF8FB8', '#E0508F')) +
    line('M-13-5q1-5 6-5', '#fff', 1.8) +
    twinkle(76, -76, 40) +
    twinkle(101, -38, 16) +
    disc(0, -114, 6, GILT) +
    disc(0, -127, 4, lit('#fff', '#FF8FC0'))
  );
}

/**
 * The clouds come before the dream catcher, so its feathers hang in front of them. The last
 * twinkle covers the cut end of the cord at 92.
 */
const home =
  sky(3) +
  hanging(34, 190, starCharm) +
  hanging(84, 128, moonCharm) +
  hanging(306, 136, starCharm) +
  hanging(356, 204, moonCharm) +
  wisp(40, 420, 1.2, '#B9A0F044') +
  wisp(362, 380, 0.9, '#B9A0F044') +
  glow(195, 640, 260, '#FFB8D8') +
  cloudSea(618) +
  // Keeps the cord from crossing the title.
  clipped(box(0, 92, 390, 752, '#000'), place(dreamCatcher(), 195, 284, 1.04)) +
  twinkle(195, 94, 22);

/**
 * Eye lines, cheek and heart are set by hand for this moon at 195,146 and must move with it. The
 * last two wisps lie over its lower rim, which is at about 204.
 */
const history =
  sky(9) +
  faded(cloudSea(730), 0.6) +
  glow(195, 150, 150, '#C9AEFF') +
  hanging(40, 168, starCharm) +
  hanging(92, 116, moonCharm) +
  hanging(300, 124, starCharm) +
  hanging(350, 176, moonCharm) +
  glowing(crescent(195, 146, 58, MOONLIGHT, -8), 8) +
  line('M148 146q6 7 13 2M162 170q6 5 12 2', '#A8743A', 1.6) +
  oval(153, 164, 5.5, 3.5, '#FF9CB877') +
  heart(212, 128, 28, lit('#FFE0EC', '#F0709F'), 12) +
  twinkle(250, 102, 16) +
  wisp(150, 204, 1.2, down('#F3E4FF', '#9C82E0')) +
  wisp(238, 206, 1.4, down('#FFEFF8', '#B08CE4'));

/**
 * Drawn at a card's size, because the tile scales any scene by 0.39: 292 becomes about 114 and
 * still covers the tile's width of 110.
 */
const failedScene =
  box(0, 0, 292, 436, down('#2A2A52', '#3A3668', '#22203F')) +
  stars(292, 436, 50, 5) +
  crescent(146, 160, 52, '#8F8AB8') +
  wisp(166, 204, 1.9, down('#77729F', '#4B4776'));

// Each kind yields three pictures from one scene. The kinds are spread in last, so one called back
// or failed would replace the picture of that name above.
await savePictures('dream', {
  home: [390, 844, home],
  night: [390, 844, sky(6) + cloudSea(690)],
  history: [390, 844, history],
  'card-back': [292, 436, cardBack()],
  'tile-failed': [110, 154, tile([failedScene, '#22203F'])],
  corner: [64, 64, flourish],
  feather: [114, 140, place(glowing(feather('#FFFFFF', '#C4B0FF'), 2.5), 24, 128, 1.3, 212)],
  star: [72, 72, glow(36, 36, 15, '#E9DCFF') + spark(36, 36, 34, '#FFF9E8')],
  ...Object.fromEntries(
    Object.entries(KINDS).flatMap(([name, kind]) => [
      [`card-${name}`, [292, 436, face(kind)]],
      [`round-${name}`, [140, 140, round(kind)]],
      [`tile-${name}`, [110, 154, tile(kind)]],
    ]),
  ),
});
