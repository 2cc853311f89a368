/*
 * Builds pictures from SVG path data, each one a single path string together with the box it
 * occupies. draw joins its parts without a separator, so a part written out by hand starts with a
 * capital M: a small m would count from where the previous part ended. The box is left, top, right
 * and bottom and is typed in, not measured, so it must be changed along with the path. The first
 * pictures are shapes to fill, the ones after the Lines heading are strokes.
 */
import * as lucide from '@/icons/lucide-pictures';
import { circle, crossHole, dot, roundedBox, slit, tickHole, type Box, type Picture } from '@/icons/picture';

/**
 * Drawn by hand beside the library's pictures, on the same grid of 24: lines two units wide with round ends, nothing
 * nearer than one unit to the edge. A dot is a line of no length.
 */
const draw = (box: Box, ...parts: string[]): Picture => ({ d: parts.join(''), box });

/**
 * Five points, mirrored about x = 12 and lying between y = 6 and 12.69, which keeps it clear of
 * the notch in RIBBON.
 */
const STAR = 'M12 6l1.03 2.28 2.49.28-1.86 1.68.51 2.45L12 11.45l-2.17 1.24.51-2.45-1.86-1.68 2.49-.28z';
/**
 * Spans x from 5 to 19; the notch at the bottom rises to y = 17.2.
 */
const RIBBON =
  'M7 2h10a2 2 0 0 1 2 2v16.5a1 1 0 0 1-1.6.8L12 17.2l-5.4 4.1A1 1 0 0 1 5 20.5V4a2 2 0 0 1 2-2z';
/**
 * The lower right corner has a radius of 8 against 3 at the others, like a turned page.
 */
const SHEET = 'M6 2h12a3 3 0 0 1 3 3v9a8 8 0 0 1-8 8H6a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z';
/**
 * Its rim is at y = 12, with a notch 3 deep between x = 7 and 17.
 */
const TRAY = 'M2 12v6.5A2.5 2.5 0 0 0 4.5 21h15a2.5 2.5 0 0 0 2.5-2.5V12h-5l-2 3H9l-2-3z';

// Filled, with what is cut out running the other way round.
export const tickedDisc = draw([2, 2, 22, 22], circle(12, 12, 10), tickHole(7.8, 12.4, 2.8, 5.8, 2));
/**
 * Differs from tickedDisc in the last number alone, 1.1 instead of 2, so the tick keeps its place.
 */
export const thinTickedDisc = draw([2, 2, 22, 22], circle(12, 12, 10), tickHole(7.8, 12.4, 2.8, 5.8, 1.1));
export const crossedDisc = draw([2, 2, 22, 22], circle(12, 12, 10), crossHole(12, 12, 3, 2));
/**
 * The tick has the same numbers as in tickedDisc, so it sits at the same spot of the grid.
 */
export const tickedSquare = draw(
  [3, 3, 21, 21],
  roundedBox(3, 3, 18, 18, 2),
  tickHole(7.8, 12.4, 2.8, 5.8, 2),
);
/**
 * The triangle goes down its left edge first, against the clock, and is thereby cut out of the
 * disc. Reversed, it would vanish into the fill.
 */
export const playDisc = draw(
  [2, 2, 22, 22],
  circle(12, 12, 10),
  'M9.5 8.6v6.8a1 1 0 0 0 1.53.85l5.4-3.4a1 1 0 0 0 0-1.7l-5.4-3.4A1 1 0 0 0 9.5 8.6z',
);
/**
 * The bell ends at y = 17 and the clapper starts at 19; this gap of 2 is what keeps them apart
 * once filled.
 */
export const bellWithTick = draw(
  [3, 2, 21, 22],
  'M12 2a6.7 6.7 0 0 1 6.7 6.7c0 4.1 1.2 5.6 2.1 6.6a1 1 0 0 1-.74 1.7H3.94a1 1 0 0 1-.74-1.7c.9-1 2.1-2.5 2.1-6.6A6.7 6.7 0 0 1 12 2z',
  'M9 19h6a3 3 0 0 1-6 0z',
  tickHole(8.6, 10.3, 2.3, 4.6, 1.7),
);
export const paperPlane = draw(
  [2, 2, 22, 22],
  'M14.536 21.686l-3.18-7.932a2 2 0 0 0-1.112-1.11l-7.93-3.18a.5.5 0 0 1 .024-.937l19-6.5a.496.496 0 0 1 .635.635l-6.5 19a.5.5 0 0 1-.937.024z',
  slit(11.6, 12.4, 4.4, 1.5),
);
/**
 * No hole is cut here: the heart is two closed pieces, and the pulse is the empty space between
 * them. At the sides it runs from y = 11.25 to 12.95, so moving one piece alone changes the
 * thickness of the pulse.
 */
export const heartbeat = draw(
  [2, 3.98, 22, 21],
  'M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5C22 10.12 21.89 10.7 21.7 11.25h-7.23l-1.35 2.71L10.08 7.6 7.19 11.25H2.3C2.11 10.71 2 10.12 2 9.5z',
  'M20.79 12.95C20.27 13.69 19.64 14.36 19 15l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-.64-.64-1.27-1.31-1.8-2.05h4.81l1.71-2.15 3.36 7.04 2.45-4.89z',
);
/**
 * Bar and dot both run against the clock to be cut out. The bar ends at y = 14 and the dot begins
 * at 15.5.
 */
export const warningDisc = draw(
  [2, 2, 22, 22],
  circle(12, 12, 10),
  'M10.5 7.5v5a1.5 1.5 0 0 0 3 0v-5a1.5 1.5 0 0 0-3 0zM10.3 17.2a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0z',
);
/**
 * The cuff ends at x = 2 + 4.6 = 6.6 and the hand begins at 8.2, leaving a gap of 1.6. The right
 * bound is the knuckle's arc: 14 + 5.83 + 2 = 21.83.
 */
export const thumb = draw(
  [2, 2, 21.83, 22],
  roundedBox(2, 10, 4.6, 12, 1.6),
  'M8.2 11 12 2a3.13 3.13 0 0 1 3 3.88L14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H10a1.8 1.8 0 0 1-1.8-1.8z',
);
/**
 * The two bars overlap the circles, so they run clockwise, against the direction of the cut-outs
 * above. Reversed, the overlaps would become holes.
 */
export const shareDots = draw(
  [2.5, 2.5, 21.5, 21.5],
  circle(6, 12, 3.5),
  circle(18.7, 5.3, 2.8),
  circle(18.7, 18.7, 2.8),
  'M5.5 11.2 18.3 4.4l.8 1.6L6.4 12.8z',
  'M6.4 11.2l12.7 6.8-.8 1.6L5.5 12.8z',
);
export const triangleDown = draw(
  [2, 3, 22, 21],
  'M10.27 20a2 2 0 0 0 3.46 0l8-14A2 2 0 0 0 20 3H4a2 2 0 0 0-1.73 3z',
);
/**
 * The balls set the bounds: 2.6 − 1.6 = 1 at the left, 21.4 + 1.6 = 23 at the right and 3.8 − 1.8
 * = 2 at the top.
 */
export const crownWithBalls = draw(
  [1, 2, 23, 22],
  circle(12, 3.8, 1.8),
  circle(2.6, 7.2, 1.6),
  circle(21.4, 7.2, 1.6),
  'M12 6.6l4.1 5.5 5.1-2.9-1.6 7.1a1 1 0 0 1-1 .8H5.4a1 1 0 0 1-1-.8L2.8 9.2l5.1 2.9z',
  roundedBox(4.4, 19, 15.2, 3, 1.5),
);
export const bittenApple = draw(
  [3.4, 1.6, 20.4, 22.4],
  'M12.2 7.3c1-.3 2.2-1.1 3.9-1.1 1.6 0 3 .8 3.9 2.1a4.7 4.7 0 0 0-2.3 4c0 1.9 1.1 3.5 2.7 4.2-.9 2.7-2.9 5.9-5 5.9-1.3 0-1.9-.8-3.4-.8s-2.2.8-3.4.8c-2.5 0-5.2-4.7-5.2-9 0-4.2 2.6-7 5.5-7 1.5 0 2.6.7 3.3.9z',
  'M12 5.6c0-2.3 1.6-4 3.7-4 .1 2.2-1.5 4-3.7 4z',
);

// The four arcs of the sign-in mark, each on the whole grid.
const GRID: Box = [0, 0, 24, 24];
/**
 * All four arcs keep the whole grid as their box, so that they fall into place when laid over one
 * another; tight boxes would lose their positions. The ring lies between radius 9.6 and 5.7,
 * making it 3.9 thick.
 */
export const markTop = draw(GRID, 'M3.3 7.94A9.6 9.6 0 0 1 18.91 5.33L16.1 8.04A5.7 5.7 0 0 0 6.83 9.59z');
/**
 * Shares its end edges with the neighbors: from 3.3 7.94 to 6.83 9.59 with markTop, and from 3.52
 * 16.51 to 6.97 14.68 with markBottom. Move such a point in both arcs, or a gap opens.
 */
export const markLeft = draw(GRID, 'M3.52 16.51A9.6 9.6 0 0 1 3.3 7.94l3.53 1.65a5.7 5.7 0 0 0 .14 5.09z');
export const markBottom = draw(
  GRID,
  'M18.3 19.25A9.6 9.6 0 0 1 3.52 16.51l3.45-1.83A5.7 5.7 0 0 0 15.74 16.3z',
);
/**
 * The crossbar runs from y = 10.1 to 14, the same 3.9 as the thickness of the ring.
 */
export const markRight = draw(
  GRID,
  'M12 10.1h9.41a9.6 9.6 0 0 1-3.11 9.15l-2.56-2.95A5.7 5.7 0 0 0 17.35 14H12z',
);

// Lines.
export const tickBox = draw([3, 3, 21, 21], roundedBox(3, 3, 18, 18, 4.4));
export const widePlusInCircle = draw([2, 2, 22, 22], circle(12, 12, 10), 'M12 7v10M7 12h10');
/**
 * The frame is left open at the upper right, from 12.5 3 round to 21 11.5, so that the plus does
 * not touch it.
 */
export const photoPlus = draw(
  [3, 2, 22, 21],
  'M12.5 3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h12a3 3 0 0 0 3-3v-6.5',
  'M18.5 2v7M15 5.5h7',
  'M3.5 17l3.9-3.9a2 2 0 0 1 2.83 0L14 16.9l1.6-1.6a2 2 0 0 1 2.83 0L21 17.9',
);
/**
 * The tiny h.01 gives the stroke something to put its round ends on, which shows as a dot.
 */
export const thoughtCloud = draw(
  [2, 2, 22, 22],
  'M7 6.2a4 4 0 0 1 6.9-2.7 3.9 3.9 0 0 1 5.6 3.3 3.9 3.9 0 0 1-1.7 7.5 4 4 0 0 1-7 0A4.3 4.3 0 1 1 7 6.2z',
  dot(6.6, 19, 0.6),
  'M2.4 21.6h.01',
);
export const moonAsleep = draw(
  [2, 2, 22, 22],
  'M8.2 6.2a8.1 8.1 0 1 0 9.6 9.6A7.6 7.6 0 0 1 8.2 6.2z',
  'M12.4 6.6h3.8l-3.8 4.6h3.8',
  'M19.2 2H22l-2.8 4H22',
);
/**
 * Adds clock hands to the library's speech bubble and takes over its box, so whatever is added has
 * to stay within that box.
 */
export const chatClock = draw(lucide.messageCircle.box, lucide.messageCircle.d, 'M12 7v5h4');
/**
 * The three rings reach out past the spine at x = 4.5, which is why the box starts at 2.5.
 */
export const diaryBook = draw(
  [2.5, 2, 21, 22],
  roundedBox(4.5, 2, 16.5, 20, 3),
  'M2.5 7h3.2M2.5 12h3.2M2.5 17h3.2',
  'M13.2 6.6h3v1h-3z',
  'M10.6 12.6h5.6M13.2 17h3',
);
export const phone = draw(
  [5, 2, 19, 22],
  roundedBox(5, 2, 14, 20, 3),
  'M10.5 3.2h3M5 15.3h14',
  'M12 18.7h.01',
);
export const bulbWithBolt = draw(
  [5, 2, 19, 22],
  'M9 18v-1.2c0-.9-.6-1.7-1.4-2.4a7 7 0 1 1 8.8 0c-.8.7-1.4 1.5-1.4 2.4V18z',
  'M12.2 5.8 10 9.4h4L11.8 13',
  'M10 22h4',
);
/**
 * The rear bubble is an open line that stops short of the front one, since strokes cannot hide
 * what lies behind them.
 */
export const forumBubbles = draw(
  [2, 2, 22, 22],
  'M5 7.5h9.5a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H8.5L5 22v-3.5a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3z',
  'M7 4.5A3 3 0 0 1 9.8 2H19a3 3 0 0 1 3 3v5.5a3 3 0 0 1-1.3 2.47',
  dot(6, 13, 0.5),
  dot(9.8, 13, 0.5),
  dot(13.6, 13, 0.5),
);
export const starredBookmark = draw([5, 2, 19, 21.5], RIBBON, STAR);
export const bin = draw(
  [3, 3, 21, 21],
  'M3 6.5h18M9 6.5V4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2.5',
  'M5 6.5V18a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3V6.5',
  'M8.7 11v5.5M12 11v5.5M15.3 11v5.5',
);
/**
 * Rows lie 7 apart at y = 5, 12 and 19; each tick reaches 1.5 above and below its row, hence the
 * bounds 3.5 and 20.5.
 */
export const checklist = draw(
  [2, 3.5, 22, 20.5],
  'M2 5l1.5 1.5 3-3M2 12l1.5 1.5 3-3M2 19l1.5 1.5 3-3',
  'M11.5 5H22M11.5 12H22M11.5 19H22',
);
/**
 * The two arrows are the same shape turned half round about 12 12, so a change to one needs its
 * mirror in the other.
 */
export const translate = draw(
  [2, 2, 22, 22],
  'M2 11.4A10 10 0 0 1 19.2 5L22 7.6M22 2.6v5h-5',
  'M22 12.6A10 10 0 0 1 4.8 19L2 16.4M2 21.4v-5h5',
  'M9.2 15.2 12 7.8l2.8 7.4M10.2 13.4h3.6',
);
/**
 * Has coordinates of its own, from 0 to 9, and not the 24-unit grid of its neighbors.
 */
export const leaningPin = draw(
  [0, 0, 9, 9],
  'M5.8 0 9 3.2M6.2.7 3.7 3.3l-2.4.5 3.9 3.9.5-2.4 2.6-2.5',
  'M7.2 1.8 0 9M3.2 3.9l1.9 1.9',
);
/**
 * Bounds of 4 to 16 and 2 to 18 center on 10 10, the middle of a 20-unit grid.
 */
export const thickPin = draw([4, 2, 16, 18], 'M5.6 2h8.8M6.7 2v5.4L4 12h12l-2.7-4.6V2M10 12v6');
export const pinTakenOut = draw(
  [2, 2, 22, 22],
  'M7.5 2h9M9.2 2v3.6M14.8 2v3.6M2 9.4h20',
  'M9.2 9.4v.6a2 2 0 0 1-.8 1.6l-2 1.5a2.3 2.3 0 0 0-.9 1.8v.6a1 1 0 0 0 1 1h11a1 1 0 0 0 1-1v-.6a2.3 2.3 0 0 0-.9-1.8l-2-1.5a2 2 0 0 1-.8-1.6v-.6',
  'M12 16.5V22',
);
export const twoPeoplePlus = draw(
  [2, 3, 22, 21],
  circle(12.5, 7.2, 4.2),
  'M5.5 20.5a7.2 7.2 0 0 1 9.3-6.7',
  'M5.8 3.7a4.2 4.2 0 0 0-.4 7M2 19a7.2 7.2 0 0 1 2-5',
  'M19 15v6M16 18h6',
);
/**
 * The sheet's outline breaks off at 19 8.5 and 8.5 21. The clock begins at 17 − 5 = 12 in both
 * directions, which leaves 3.5 free above it and beside it.
 */
export const sheetWithClock = draw(
  [3, 3, 22, 22],
  'M19 8.5V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3.5',
  'M7 7.5h8M7 11.5h3.5',
  circle(17, 17, 5),
  'M17 14.5V17l1.7 1.2',
);
export const wholePencilLine = draw(lucide.pencilLine.box, lucide.pencilLine.d, 'M17.5 17H21');
export const bell = draw(
  [3, 1.5, 21, 22.5],
  'M12 1.5v2.3M12 3.8a6.3 6.3 0 0 0-6.3 6.3c0 4-1.2 5.5-2.4 6.7a.7.7 0 0 0 .5 1.2h16.4a.7.7 0 0 0 .5-1.2c-1.2-1.2-2.4-2.7-2.4-6.7A6.3 6.3 0 0 0 12 3.8z',
  'M9.2 21.3a3 3 0 0 0 5.6 0',
);
export const starWand = draw(
  [2.3, 2.6, 21.4, 21.7],
  'M15 2.6l1.65 3.54 3.89-.34L18.3 9l2.24 3.2-3.89-.34L15 15.4l-1.65-3.54-3.89.34L11.7 9 9.46 5.8l3.89.34z',
  'M10 12.2 2.82 19.4a1.7 1.7 0 0 0 2.4 2.4l7.4-7.4',
);
/**
 * The middle bar's sides at x = 9.2 and 14.8 also serve as the inner sides of the outer bars.
 */
export const barChart = draw(
  [2, 3, 22, 21],
  'M2 21h20M3.5 21v-9.5a1 1 0 0 1 1-1h4.7M9.2 21V4a1 1 0 0 1 1-1h3.6a1 1 0 0 1 1 1v17M14.8 12.5h4.7a1 1 0 0 1 1 1V21',
);
/**
 * The card ends at y = 12, exactly on the rim of TRAY.
 */
export const trayWithCard = draw([2, 3, 22, 21], TRAY, 'M5.5 12V6a3 3 0 0 1 3-3h7a3 3 0 0 1 3 3v6M10 8h4');
/**
 * Writes out the tray without its notched rim, so the sheet can be seen reaching into it down to y
 * = 16.5.
 */
export const trayWithSheet = draw(
  [2, 2, 22, 21],
  'M2 12v6.5A2.5 2.5 0 0 0 4.5 21h15a2.5 2.5 0 0 0 2.5-2.5V12',
  'M5.8 16.5V4.5A2.5 2.5 0 0 1 8.3 2h7.4a2.5 2.5 0 0 1 2.5 2.5v12M9.8 7h4.4M9.8 11.5h2.4',
);
export const sheet = draw([3, 2, 21, 22], SHEET, 'M8 8h8M8 13h4.5');
export const enlarge = draw([3, 3, 21, 21], 'M13.5 3H19a2 2 0 0 1 2 2v5.5M10.5 21H5a2 2 0 0 1-2-2v-5.5');
/**
 * Has the same box as enlarge and uses the same two corners, so one can take the other's place
 * without shifting.
 */
export const collapse = draw([3, 3, 21, 21], 'M14 3v5a2 2 0 0 0 2 2h5M10 21v-5a2 2 0 0 0-2-2H3');
export const exchange = draw([3, 4, 21, 20], 'M21 10H3l6-6M3 14h18l-6 6');
/**
 * The box follows the middle of the lines: the outer strokes lie right on 5.6 and 18.4, so half of
 * their thickness falls outside it.
 */
export const bars = draw([4, 5.6, 20, 18.4], 'M4 5.6h16M4 12h16M4 18.4h16');
export const questionMark = draw([9, 7, 15, 17], 'M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5M12 17h.01');
/**
 * The door frame is open on the left between y = 6 and 18, where the arrow passes through at 12.
 */
export const enter = draw(
  [3, 1, 20, 23],
  'M8 6V4a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v16a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-2M3 12h11M10.5 8l4 4-4 4',
);
/**
 * The box is half a unit wider than the lines on each side: the left circle starts at 6 − 4.5 =
 * 1.5, the box at 1.
 */
export const maleAndFemale = draw(
  [1, 2, 23, 22],
  circle(6, 16, 4.5),
  'M6 11.5V2.5M3 5.5l3-3 3 3',
  circle(18, 8, 4.5),
  'M18 12.5V21.5M15 17.5h6',
);

// Of the spare icons.
export const personWithHeart = draw(
  [2, 3, 22, 21.6],
  circle(10, 8, 5),
  'M2 21a8 8 0 0 1 7.5-8',
  'M17 21.6l-4.2-4.1a2.53 2.53 0 0 1 0-3.6 2.6 2.6 0 0 1 3.65 0l.55.55.55-.55a2.6 2.6 0 0 1 3.65 0 2.53 2.53 0 0 1 0 3.6z',
);
export const peopleInDoubt = draw(
  [2, 3, 22, 21],
  circle(8.5, 8, 5),
  'M2 20.5a7.5 7.5 0 0 1 8.5-7.2M17 3.3a3.7 3.7 0 0 1 0 7.2',
);
/**
 * The two lower lines are 6 long instead of 20 to make room for the lens, which begins at x = 13.
 */
export const searchInList = draw(
  [2, 4, 22, 21],
  'M2 4h20M2 9.5h20M2 15h6M2 20.5h6',
  circle(16, 16, 3),
  'M18.5 18.5 21 21',
);
/**
 * Takes just the box from the library's globe; the lines are its own, with the parallels 3.7 above
 * and below the middle.
 */
export const globe = draw(
  lucide.globe.box,
  circle(12, 12, 10),
  'M12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20M3.3 8.3h17.4M3.3 15.7h17.4',
);
export const sheetWithWarning = draw(
  [3, 2, 22, 22],
  'M17 22H5a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8l5 5v2.5M13 2v5h5',
  'M21.5 12.5v5M21.5 21.5h.01',
);
export const cloudX = draw(lucide.cloud.box, lucide.cloud.d, 'M10.2 11.4l4 4M14.2 11.4l-4 4');
/**
 * Unlike in cloudX, the outline stays open at the bottom, so the larger cross stands in the gap
 * and not on top of the cloud.
 */
export const cloudBrokenByX = draw(
  [2, 4, 22, 21],
  'M7 17.8A7 7 0 1 1 15.71 9h1.79a4.5 4.5 0 0 1 1 8.88',
  'M9 13.5l7.5 7.5M16.5 13.5 9 21',
);
/**
 * The ring is one open line passing in front of the ball; the part behind is simply not drawn.
 */
export const planet = draw(
  [1.5, 3, 22.5, 21],
  circle(12, 12, 7),
  'M18 8.5c2.7-.1 4.4.3 4.5 1.2.2 1.7-5 4.4-10.8 5.7-5.4 1.2-10 1-10.2-.6-.1-1 1.5-2.2 3.8-3.3',
);
export const starOnStick = draw(
  [2, 2, 22, 22],
  'M15.5 5l1.3 2.5 2.8-.5-1.3 2.5 2 2-2.8.5-.4 2.8-2-2-2.5 1.2 1.2-2.5-2-2 2.8-.4z',
  'M12.3 12.3 2.5 22M15.5 2h.01M22 8.5v.01M20.5 4l-.7.7M9 4.5l.7.7M20 16l-.7-.7',
);
export const threePeople = draw(
  [1.5, 3.5, 22.5, 20.5],
  circle(12, 9, 3.8),
  'M5.5 20.5a6.5 6.5 0 0 1 13 0',
  'M6.2 4a3.4 3.4 0 0 0-.9 6.3M1.5 17.5a6 6 0 0 1 2.2-4M17.8 4a3.4 3.4 0 0 1 .9 6.3M22.5 17.5a6 6 0 0 0-2.2-4',
);

/**
 * Drawn from 2 to 18, which centers it on a 20-unit grid.
 */
export const personTickBold = draw(
  [2, 2, 18, 18],
  circle(8.5, 5, 3),
  'M2 18a6.5 6.5 0 0 1 5-6.3M11.2 15.8l2.2 2.2 4.6-5.2',
);

// For the small icons that features keep beside the two sets.
export const openBook = draw(
  [2, 4, 22, 20.5],
  'M12 6.5C10 4.8 7 4 3 4a1 1 0 0 0-1 1v12.5a1 1 0 0 0 1 1c4 0 7 .5 9 2 2-1.5 5-2 9-2a1 1 0 0 0 1-1V5a1 1 0 0 0-1-1c-4 0-7 .8-9 2.5zV20.5',
  'M5.7 8.5c1 .1 2 .3 2.8.6M5.7 12.5c1 .1 2 .3 2.8.6M18.3 8.5c-1 .1-2 .3-2.8.6M18.3 12.5c-1 .1-2 .3-2.8.6',
);
/**
 * Four curves of the same shape, each turned a quarter, put the tips 10 units from the center.
 */
export const fourPointedStar = draw(
  [2, 2, 22, 22],
  'M12 2c1 6.5 3.5 9 10 10-6.5 1-9 3.5-10 10-1-6.5-3.5-9-10-10 6.5-1 9-3.5 10-10z',
);
/**
 * Both hands are one stroke bent at the center, so they meet without a gap.
 */
export const clock = draw([2, 2, 22, 22], circle(12, 12, 10), 'M12 5.8V12l3.2 3.2');
