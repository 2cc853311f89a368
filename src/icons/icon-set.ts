/*
 * Builds a large set of icons, with one icon() call per constant when the module loads; no
 * constant depends on another. Each call pairs a picture from the drawn or lucide module with the
 * grid it is laid out on, and often a size, colour and line width. Line and margin are in grid
 * units, so they must be rescaled whenever the grid changes: 1.28 on 16, 1.6 on 20 and 1.92 on 24
 * are all 8% of the grid. Entries in over are further layers placed on top of the first picture,
 * with their own margin, line, paint or opacity.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export const Icon1 = icon({ grid: [23, 25], size: [45, 50], picture: lucide.house, line: 2.5, margin: 0 });
/**
 * The grid doubles exactly into the size, 26 to 52 and 25 to 50, so a line of 2.5 comes out 5
 * wide.
 */
export const Icon2 = icon({
  grid: [26, 25],
  size: [52, 50],
  picture: lucide.messageCircle,
  line: 2.5,
  margin: 0,
});
/**
 * A square grid goes into a box that is not square: 52 / 25 is 2.08 across but 50 / 25 is 2 down,
 * so the sizing mode matters here and in Icon4.
 */
export const Icon3 = icon({
  grid: 25,
  size: [52, 50],
  sizing: 'crop',
  picture: lucide.plus,
  line: 2.5,
  margin: 0,
});
export const Icon4 = icon({
  grid: 25,
  size: [52, 50],
  sizing: 'crop',
  picture: lucide.circleUserRound,
  line: 2.5,
  margin: 0,
});
export const Icon6 = icon({ grid: [49, 50], size: [49, 50], picture: lucide.settings, line: 3.9, margin: 0 });
/**
 * The grid height of 25.6 is a little short of the box height of 26, while the widths match at 20.
 */
export const Icon7 = icon({
  grid: [20, 25.6],
  size: [20, 26],
  sizing: 'crop',
  picture: drawn.enter,
  line: 2,
  margin: 0,
});
export const Icon17 = icon({ grid: 50, size: [20, 26], picture: lucide.search, line: 4, margin: 0 });
export const Icon23 = icon({
  grid: 50,
  size: [20, 26],
  picture: lucide.messageCircleMore,
  line: 5,
  margin: 0,
});
export const Icon36 = icon({
  grid: [18, 30],
  size: [18, 30],
  picture: lucide.chevronRight,
  line: 5,
  margin: 0,
});
export const Icon37 = icon({
  grid: [18, 30],
  size: [18, 30],
  picture: lucide.chevronLeft,
  line: 5,
  margin: 0,
});
export const Icon38 = icon({
  grid: [30, 18],
  size: [18, 30],
  color: '#ACACAC',
  emptyIsMissing: true,
  picture: lucide.chevronUp,
  line: 5,
  margin: 0,
});
export const Icon39 = icon({
  grid: [30, 18],
  size: [30, 18],
  color: '#ACACAC',
  emptyIsMissing: true,
  picture: lucide.chevronDown,
  line: 5,
  margin: 0,
});
export const Icon43 = icon({ grid: 50, size: 18, picture: lucide.x, line: 6, margin: 0 });
export const Icon48 = icon({ grid: 50, size: 50, picture: lucide.pencil, line: 4, margin: 0 });
export const Icon52 = icon({ grid: [69, 50], size: 50, picture: lucide.check, line: 9, margin: 0 });
export const Icon55 = icon({
  grid: 1024,
  size: [14, 13],
  color: 'black',
  picture: lucide.arrowRight,
  line: 85,
  margin: 100,
});
export const Icon56 = icon({ grid: 24, size: 24, color: '#ffffff', picture: lucide.trash, line: 2 });
export const Icon57 = icon({ grid: 15, size: 15, picture: lucide.pencil, line: 1.2, margin: 0 });
export const Icon58 = icon({
  grid: [25, 20],
  size: [25, 20],
  color: '#F0849D',
  picture: drawn.heartbeat,
  margin: 0,
});
export const Icon59 = icon({ grid: 11, size: 11, picture: lucide.plus, line: 1.3, margin: 0 });
export const Icon60 = icon({ grid: 1024, size: 24, color: 'black', picture: lucide.circleCheck, line: 85 });
/**
 * Margin 0 is written out here but left off in Icon60, so the two round icons do not share the
 * same inset even though grid, size and line agree.
 */
export const Icon61 = icon({
  grid: 1024,
  size: 24,
  color: 'black',
  picture: lucide.circleX,
  line: 85,
  margin: 0,
});
export const Icon62 = icon({
  grid: 19,
  size: 19,
  sizing: 'fixed',
  picture: lucide.heartPlus,
  line: 2,
  paint: '#F0849D',
});
export const Icon63 = icon({
  grid: 1024,
  size: 24,
  color: 'black',
  picture: lucide.circleExclamationPoint,
  line: 85,
});
export const Icon64 = icon({
  grid: [57, 50],
  size: 24,
  color: '#ACACAC',
  emptyIsMissing: true,
  picture: lucide.heart,
  margin: 0,
});
export const Icon65 = icon({ grid: [19, 18], size: 24, picture: drawn.paperPlane, margin: 0 });
/**
 * A margin of 3.2 on both sides leaves 20 - 6.4 = 13.6 units for the dots, the same layout as
 * Icon375.
 */
export const Icon66 = icon({ grid: 20, size: 24, picture: lucide.ellipsisVertical, line: 1.6, margin: 3.2 });
/**
 * Only the third side keeps a margin, one unit out of 15 or 18; the other three sides touch the
 * edge of the grid.
 */
export const Icon67 = icon({
  grid: [18, 15],
  size: 24,
  picture: lucide.heart,
  line: 2,
  margin: [0, 0, 1, 0],
});
export const Icon68 = icon({
  grid: 20,
  color: '#F0849D',
  takesStyle: true,
  picture: lucide.squarePen,
  line: 1.6,
});
export const Icon69 = icon({
  grid: 1024,
  color: '#F0849D',
  takesStyle: true,
  picture: lucide.copy,
  line: 85,
});
export const Icon70 = icon({ grid: 1024, size: 32, color: 'black', picture: lucide.refreshCw, line: 85 });
export const Icon71 = icon({ grid: 1024, color: '#d4237a', picture: drawn.tickedDisc });
export const Icon72 = icon({ grid: 1024, color: '#d4237a', picture: lucide.circle, line: 85 });
export const Icon73 = icon({
  grid: 1024,
  sizing: 'fixed',
  picture: lucide.lockKeyhole,
  line: 85,
  paint: '#ffffff',
});
/**
 * One picture carries one paint, so a mark in four colours is split into four pictures. They share
 * the grid and margin 0, and changing the margin of one part alone would shift or scale it away
 * from its neighbours.
 */
export const Icon74 = icon({
  grid: 24,
  picture: drawn.markTop,
  margin: 0,
  paint: '#F14336',
  over: [
    { picture: drawn.markLeft, margin: 0, paint: '#FBBB00' },
    { picture: drawn.markBottom, margin: 0, paint: '#28B446' },
    { picture: drawn.markRight, margin: 0, paint: '#518EF8' },
  ],
});
export const Icon75 = icon({ grid: 24, color: '#d4237a', picture: drawn.bittenApple });
export const Icon76 = icon({ grid: 24, color: '#d4237a', picture: lucide.mail, line: 1.92 });
export const Icon77 = icon({ grid: 20, color: '#d4237a', picture: lucide.lock, line: 1.6 });
/**
 * Leaving out line gives the solid star; Icon79 is the same star with a line of 2.5, so it is
 * drawn as an outline. Icon93 and Icon94 form the same kind of pair, as do Icon354 and Icon353
 * with the heart.
 */
export const Icon78 = icon({ grid: 52, size: 52, color: '#d4237a', picture: lucide.star });
export const Icon79 = icon({ grid: 52, size: 52, color: '#d4237a', picture: lucide.star, line: 2.5 });
export const Icon80 = icon({
  grid: 62,
  size: 62,
  sizing: 'fixed',
  picture: lucide.userX,
  line: 5,
  paint: '#ACACAC',
});
/**
 * The warning disc sits in one corner: margins of 32 and 3 on opposite sides leave 62 - 35 = 27
 * units each way, so it stays square. Moving it means trading the large and small values without
 * changing their sum.
 */
export const Icon81 = icon({
  grid: 62,
  size: 62,
  sizing: 'fixed',
  picture: drawn.peopleInDoubt,
  line: 5,
  paint: '#ACACAC',
  over: [{ picture: drawn.warningDisc, margin: [32, 32, 3, 3], paint: '#ACACAC' }],
});
export const Icon82 = icon({ grid: 1024, color: '#d4237a', picture: lucide.square, line: 85 });
export const Icon83 = icon({ grid: 1024, color: '#d4237a', picture: drawn.tickedSquare });
export const Icon84 = icon({ grid: 18, picture: lucide.fastForward, line: 1.6 });
/**
 * The disc has to come first and the white pencil second, or the disc would cover it. Margin 7.5
 * on both sides leaves 15 of 30 units, so the pencil spans half the disc.
 */
export const Icon85 = icon({
  grid: 30,
  size: 30,
  sizing: 'fixed',
  picture: lucide.circle,
  margin: 0,
  paint: '#F0849D',
  over: [{ picture: lucide.pencil, line: 1.6, margin: 7.5, paint: 'white' }],
});
/**
 * The uneven margins leave 15 - 2.4 - 1.5 = 11.1 units between the first and third sides and 15 -
 * 5.7 - 2.2 = 7.1 between the other two, the wide, low shape of a downward chevron.
 */
export const Icon86 = icon({
  grid: 15,
  size: 15,
  picture: lucide.chevronDown,
  line: 3,
  margin: [2.4, 5.7, 1.5, 2.2],
});
export const Icon87 = icon({ grid: 20, size: 15, picture: lucide.plus, line: 2.4, margin: 0 });
export const Icon88 = icon({
  grid: 1024,
  size: 34,
  color: 'black',
  picture: lucide.circleCheck,
  line: 110,
  margin: 0,
});
export const Icon89 = icon({ grid: 1024, size: 34, color: 'black', picture: drawn.thumb });
export const Icon90 = icon({ grid: 1024, size: 34, color: 'black', picture: lucide.clock3, line: 85 });
export const Icon91 = icon({ grid: [17, 14], size: 34, picture: drawn.heartbeat, margin: 0 });
export const Icon92 = icon({ grid: [14, 11], size: 34, picture: lucide.check, line: 2, margin: 0 });
export const Icon93 = icon({ grid: 18, size: 34, picture: lucide.star });
export const Icon94 = icon({ grid: 18, size: 34, picture: lucide.star, line: 0.85 });
export const Icon95 = icon({ grid: [16, 12], size: 34, picture: lucide.mail, line: 1.2, margin: 0 });
/**
 * The plus gets 50 - 32.5 = 17.5 units, 35% of the disc it lies on.
 */
export const Icon96 = icon({
  grid: 50,
  size: 34,
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.plus, line: 2.5, margin: 16.25, paint: 'white' }],
});
export const Icon97 = icon({ grid: 28, size: 34, picture: lucide.compass, line: 3, margin: 0 });
export const Icon98 = icon({ grid: [16, 15], size: 34, picture: lucide.messageCircle, line: 1.5, margin: 0 });
export const Icon99 = icon({ grid: [17, 15], size: 34, picture: lucide.heart, line: 2, margin: 0 });
export const Icon100 = icon({ grid: 21, size: 34, picture: lucide.userRound, line: 1.7, margin: 0 });
export const Icon101 = icon({ grid: 20, size: 34, picture: drawn.photoPlus, line: 2, margin: 0 });
/**
 * A margin of 14 leaves the bell 60 - 28 = 32 units, a little over half of the disc.
 */
export const Icon102 = icon({
  grid: 60,
  size: 34,
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: drawn.bellWithTick, margin: 14, paint: 'white' }],
});
export const Icon103 = icon({ grid: 18, size: 34, picture: drawn.thinTickedDisc, margin: 0 });
/**
 * The white disc is the backing and the ring goes over it. The ring starts at 0.76 and is 1.3
 * thick, so it covers the disc's edge at 1 and no white shows outside it.
 */
export const Icon104 = icon({
  grid: 19,
  size: 34,
  picture: lucide.circle,
  margin: 1,
  paint: 'white',
  over: [{ picture: lucide.circle, line: 1.3, margin: 0.76 }],
});
export const Icon105 = icon({
  grid: [58, 48],
  size: 34,
  picture: drawn.sheetWithWarning,
  line: 3.8,
  margin: 0,
});
export const Icon106 = icon({ grid: 62, size: 34, picture: lucide.messageCircleX, line: 5, margin: 2 });
export const Icon107 = icon({ grid: 28, size: 34, picture: lucide.share2, line: 2.1 });
/**
 * The lower heart is set in by 0.5, half of the outline's line of 1, so its fill does not reach
 * past the outline. Its paint names color2, which this call leaves unset, so the fill colour is
 * not fixed here.
 */
export const Icon108 = icon({
  grid: 12,
  size: 34,
  picture: lucide.heart,
  margin: 0.5,
  paint: 'color2',
  over: [{ picture: lucide.heart, line: 1, margin: 0 }],
});
export const Icon109 = icon({
  grid: 1024,
  size: 34,
  color: 'black',
  takesStyle: true,
  picture: drawn.bin,
  line: 86,
});
export const Icon220 = icon({ grid: 1024, size: 34, color: 'black', picture: lucide.cloudUpload, line: 85 });
export const Icon221 = icon({ grid: 1024, size: 34, color: 'black', picture: drawn.playDisc });
/**
 * Uses paint for the grey, where the Icon222 in icon-set-2 gives color 'black'; the picture, grid,
 * size and line are the same.
 */
export const Icon222 = icon({ grid: 1024, size: 34, picture: drawn.translate, line: 85, paint: '#5e5e5e' });
export const Icon223 = icon({ grid: 1024, size: 34, color: 'black', picture: lucide.refreshCw, line: 68 });
export const Icon224 = icon({
  grid: 1024,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.x,
  line: 120,
  margin: 0,
});
export const Icon300 = icon({
  grid: [16, 20],
  size: 34,
  color: '#5e5e5e',
  picture: drawn.bell,
  line: 1.3,
  margin: 0,
});
export const Icon310 = icon({
  grid: 20,
  size: 34,
  color: '#5e5e5e',
  picture: drawn.globe,
  line: 2,
  margin: 0,
});
/**
 * A grid wider than it is tall goes with a single size of 34, so check the proportions on screen
 * after changing either grid number.
 */
export const Icon311 = icon({
  grid: [22, 20],
  size: 34,
  color: '#5e5e5e',
  picture: drawn.maleAndFemale,
  line: 1.6,
  margin: 0,
});
export const Icon312 = icon({
  grid: 20,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.circleQuestionMark,
  line: 1.6,
});
export const Icon313 = icon({
  grid: [22, 19],
  size: 34,
  color: '#5e5e5e',
  picture: drawn.twoPeoplePlus,
  line: 2,
  margin: 0,
});
/**
 * Margin 2.25 on both sides leaves 13.5 of 18 units, three quarters of the grid.
 */
export const Icon314 = icon({
  grid: 18,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.ellipsisVertical,
  line: 1.5,
  margin: 2.25,
});
export const Icon315 = icon({
  grid: 18,
  size: 34,
  color: '#5e5e5e',
  picture: drawn.thinTickedDisc,
  margin: 0,
});
export const Icon316 = icon({
  grid: 18,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.circle,
  line: 1.5,
  margin: 0,
});
export const Icon317 = icon({
  grid: 26,
  size: 26,
  color: '#F0849D',
  picture: drawn.sheetWithClock,
  line: 1.8,
});
export const Icon318 = icon({
  grid: 23,
  size: 23,
  color: '#ACACAC',
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.pencil, line: 1.4, margin: 5.5, paint: '#ACACAC' }],
});
/**
 * The outlined half of a pair: Icon320 repeats the grid, size, colour and picture without a line
 * and so gives the solid bookmark.
 */
export const Icon319 = icon({
  grid: [23, 22],
  size: 23,
  color: '#ffffff',
  picture: lucide.bookmark,
  line: 1.2,
});
export const Icon320 = icon({ grid: [23, 22], size: 23, color: '#ffffff', picture: lucide.bookmark });
export const Icon321 = icon({ grid: 20, size: 23, color: '#F0849D', picture: drawn.paperPlane });
export const Icon322 = icon({
  grid: 28,
  size: 23,
  color: '#F0849D',
  picture: drawn.widePlusInCircle,
  line: 2,
  margin: 0,
});
export const Icon323 = icon({ grid: 30, size: 23, color: '#F0849D', picture: drawn.photoPlus, line: 2.5 });
export const Icon324 = icon({ grid: 30, size: 23, color: '#F0849D', picture: drawn.thoughtCloud, line: 3 });
export const Icon325 = icon({
  grid: 30,
  size: 23,
  color: '#F0849D',
  picture: drawn.starredBookmark,
  line: 2.2,
});
export const Icon326 = icon({ grid: 30, size: 23, color: '#F0849D', picture: drawn.chatClock, line: 2.5 });
export const Icon327 = icon({
  grid: 20,
  size: 23,
  color: '#F0849D',
  takesStyle: true,
  picture: drawn.starredBookmark,
  line: 1.47,
});
export const Icon328 = icon({ grid: 20, size: 23, color: '#F0849D', picture: lucide.share2, line: 1.52 });
export const Icon329 = icon({
  grid: 20,
  size: 23,
  color: '#ffffff',
  picture: drawn.thickPin,
  line: 4,
  margin: 0,
});
export const Icon330 = icon({ grid: 25, size: 23, color: '#ffffff', picture: drawn.trayWithSheet, line: 2 });
export const Icon331 = icon({ grid: 20, size: 23, color: '#ffffff', picture: lucide.save, line: 1 });
export const Icon332 = icon({
  grid: [11, 13],
  size: [11, 13],
  color: '#ACACAC',
  picture: drawn.leaningPin,
  line: 2,
  margin: 0,
});
export const Icon333 = icon({ grid: 20, size: 23, color: '#ffffff', picture: lucide.eye, line: 1 });
export const Icon334 = icon({
  grid: 18,
  size: 23,
  color: '#ffffff',
  takesStyle: true,
  picture: drawn.checklist,
  line: 1.75,
});
export const Icon335 = icon({
  grid: 25,
  size: 25,
  color: '#ffffff',
  picture: drawn.starredBookmark,
  line: 1.8,
});
export const Icon336 = icon({ grid: 25, size: 25, color: '#ffffff', picture: lucide.trash, line: 2.1 });
export const Icon337 = icon({ grid: 25, size: 25, color: '#ffffff', picture: lucide.download, line: 2.4 });
/**
 * The square grid shrinks by 18 / 25 = 0.72 across and 19 / 25 = 0.76 down, so the line of 1.9
 * ends up near 1.4.
 */
export const Icon338 = icon({
  grid: 25,
  size: [18, 19],
  color: '#ffffff',
  picture: lucide.share2,
  line: 1.9,
});
export const Icon339 = icon({
  grid: 40,
  size: 40,
  color: '#ffffff',
  picture: drawn.trayWithSheet,
  line: 3.2,
});
export const Icon340 = icon({
  grid: 29,
  size: 29,
  picture: drawn.pinTakenOut,
  line: 2.4,
  margin: 1.5,
  paint: 'white',
});
export const Icon341 = icon({ grid: 1024, size: 40, color: '#ffffff', picture: drawn.diaryBook, line: 100 });
/**
 * From here on most icons give no size, so the line has to be judged as a share of the grid: 1.6 /
 * 20 is 8%.
 */
export const Icon342 = icon({ grid: 20, color: '#d4237a', picture: lucide.mail, line: 1.6 });
export const Icon343 = icon({ grid: 30, color: '#d4237a', picture: drawn.phone, line: 3.3 });
export const Icon344 = icon({ grid: 1024, color: '#d4237a', picture: drawn.cloudX, line: 85 });
export const Icon345 = icon({ grid: 1024, color: '#d4237a', picture: drawn.cloudBrokenByX, line: 85 });
export const Icon346 = icon({ grid: 30, color: '#d4237a', picture: drawn.bulbWithBolt, line: 2.8 });
export const Icon347 = icon({ grid: 20, color: '#d4237a', picture: drawn.starredBookmark, line: 1.45 });
export const Icon348 = icon({
  grid: [14, 13],
  color: '#d4237a',
  picture: drawn.searchInList,
  line: 1.1,
  margin: 0,
});
export const Icon349 = icon({ grid: 1024, color: '#d4237a', picture: drawn.personWithHeart, line: 85 });
export const Icon350 = icon({ grid: 1024, color: '#d4237a', picture: lucide.triangle });
/**
 * The CSS top property moves an element only when it is positioned, so this nudge depends on the
 * element not being static.
 */
export const Icon351 = icon({ grid: 1024, color: '#d4237a', picture: drawn.triangleDown, style: { top: 1 } });
export const Icon352 = icon({
  grid: [1138, 1024],
  color: '#d4237a',
  picture: drawn.crownWithBalls,
  margin: 0,
});
export const Icon353 = icon({ grid: 18, color: '#d4237a', picture: lucide.heart, line: 1.5 });
export const Icon354 = icon({ grid: 20, color: '#d4237a', picture: lucide.heart });
export const Icon355 = icon({ grid: 16, color: '#d4237a', picture: drawn.bars, line: 1.28, opacity: 0.55 });
/**
 * Has the same options as Icon355 but is a constant of its own, so an edit to one leaves the other
 * as it was. Icon358 with Icon359, Icon374 with Icon379 and Icon388 with Icon389 are paired in the
 * same way.
 */
export const Icon356 = icon({ grid: 16, color: '#d4237a', picture: drawn.bars, line: 1.28, opacity: 0.55 });
export const Icon357 = icon({ grid: 20, color: '#d4237a', picture: lucide.messageSquareMore, line: 1.6 });
export const Icon358 = icon({ grid: 20, color: '#d4237a', picture: lucide.bookmark, line: 1.6 });
export const Icon359 = icon({ grid: 20, color: '#d4237a', picture: lucide.bookmark, line: 1.6 });
export const Icon360 = icon({
  grid: 40,
  color: '#d4237a',
  picture: drawn.forumBubbles,
  line: 2.8,
  margin: 6,
});
export const Icon361 = icon({
  grid: 16,
  color: '#d4237a',
  picture: drawn.exchange,
  line: 1.6,
  opacity: 0.35,
});
export const Icon362 = icon({ grid: 16, color: '#d4237a', picture: lucide.x, line: 1.6, margin: 2.4 });
export const Icon363 = icon({ grid: 20, color: '#d4237a', picture: lucide.search, line: 2, opacity: 0.55 });
/**
 * Shares its proportions with Icon369 and Icon370: line is 10% of the grid and margin 7%, giving
 * 2.8 and 1.96 on 28, 2.4 and 1.68 on 24, and 1.6 and 1.12 on 16. The opacity is what tells them
 * apart, besides the grid.
 */
export const Icon364 = icon({
  grid: 28,
  color: '#d4237a',
  picture: lucide.plus,
  line: 2.8,
  margin: 1.96,
  opacity: 0.35,
});
export const Icon365 = icon({ grid: 16, color: '#d4237a', picture: drawn.sheet, line: 1.28, opacity: 0.55 });
/**
 * The circle is a faint tint at opacity 0.2 over the outlined planet. Its uneven margins still
 * leave it nearly round: 38 - 2.3 - 15 = 20.7 units one way and 38 - 9 - 8 = 21 the other.
 */
export const Icon367 = icon({
  grid: 38,
  color: '#d4237a',
  picture: drawn.planet,
  line: 3,
  over: [{ picture: lucide.circle, margin: [2.3, 9, 15, 8], opacity: 0.2 }],
});
export const Icon368 = icon({
  grid: 38,
  color: '#d4237a',
  picture: lucide.userRound,
  line: 3,
  opacity: 0.35,
});
export const Icon369 = icon({
  grid: 24,
  color: '#d4237a',
  picture: lucide.plus,
  line: 2.4,
  margin: 1.68,
  opacity: 0.95,
});
export const Icon370 = icon({ grid: 16, color: '#d4237a', picture: lucide.plus, line: 1.6, margin: 1.12 });
export const Icon371 = icon({ grid: 20, color: '#d4237a', picture: lucide.trash, line: 1.6 });
export const Icon372 = icon({ grid: 20, color: '#d4237a', picture: drawn.wholePencilLine, line: 1.6 });
/**
 * Same drawing as Icon372, but with fixed sizing and an opacity of 0.55.
 */
export const Icon373 = icon({
  grid: 20,
  sizing: 'fixed',
  color: '#d4237a',
  picture: drawn.wholePencilLine,
  line: 1.6,
  opacity: 0.55,
});
export const Icon374 = icon({ grid: 16, color: '#d4237a', picture: lucide.eye, line: 1.28, opacity: 0.55 });
export const Icon375 = icon({
  grid: 20,
  color: '#d4237a',
  picture: lucide.ellipsisVertical,
  line: 1.6,
  margin: 3.2,
});
/**
 * A white box lies under the outlined one, set in by half of the outline's line of 1 so that the
 * white stays within the border.
 */
export const Icon376 = icon({
  grid: 16,
  color: '#d4237a',
  picture: drawn.tickBox,
  margin: 0.5,
  paint: 'white',
  over: [{ picture: drawn.tickBox, line: 1, margin: 0 }],
});
/**
 * The box carries its own paint and no color is given, while the tick is white; 16 - 6.8 leaves
 * the tick 9.2 units.
 */
export const Icon377 = icon({
  grid: 16,
  picture: drawn.tickBox,
  margin: 0,
  paint: '#F0849D',
  over: [{ picture: lucide.check, line: 1.6, margin: 3.4, paint: 'white' }],
});
/**
 * The opacity of 0.25 is set on the disc alone, and the white question mark on top has none of its
 * own. The mark gets 16 - 8.4 = 7.6 units.
 */
export const Icon378 = icon({
  grid: 16,
  color: '#d4237a',
  picture: lucide.circle,
  margin: 1.12,
  opacity: 0.25,
  over: [{ picture: drawn.questionMark, line: 1.28, margin: 4.2, paint: 'white' }],
});
export const Icon379 = icon({ grid: 16, color: '#d4237a', picture: lucide.eye, line: 1.28, opacity: 0.55 });
export const Icon380 = icon({ grid: 24, color: '#d4237a', picture: lucide.bookmark });
export const Icon381 = icon({ grid: 16, color: '#d4237a', picture: drawn.heartbeat });
export const Icon382 = icon({
  grid: 24,
  size: 24,
  sizing: 'fixed',
  color: '#d4237a',
  picture: lucide.bookmark,
  line: 1.92,
});
export const Icon383 = icon({
  grid: 24,
  color: '#d4237a',
  picture: lucide.triangleExclamationPoint,
  line: 1.9,
});
export const Icon384 = icon({
  grid: 16,
  color: '#d4237a',
  picture: lucide.chevronsRight,
  line: 1.6,
  margin: 2,
});
export const Icon385 = icon({ grid: 12, color: '#d4237a', picture: lucide.ban, line: 1.2, margin: 0.96 });
export const Icon386 = icon({ grid: 20, color: '#d4237a', picture: lucide.trash, line: 1.6 });
export const Icon387 = icon({ grid: 20, color: '#d4237a', picture: drawn.wholePencilLine, line: 1.6 });
export const Icon388 = icon({ grid: 100, color: '#d4237a', picture: drawn.shareDots });
export const Icon389 = icon({ grid: 100, color: '#d4237a', picture: drawn.shareDots });
export const Icon390 = icon({ grid: 24, color: '#d4237a', picture: lucide.calendar, line: 1.92 });
export const Icon391 = icon({ grid: 24, picture: lucide.circleQuestionMark, line: 1.92, paint: '#F0849D' });
/**
 * The disc is painted with color2, set to white here, and the chevron over it names no paint. The
 * margins leave the chevron 30 - 11.5 - 11 = 7.5 units one way and 30 - 9 - 9 = 12 the other,
 * narrow and tall. They lean by half a unit, and Icon393 swaps the first and third values because
 * its chevron points the other way.
 */
export const Icon392 = icon({
  grid: 30,
  color: '#d4237a',
  color2: 'white',
  picture: lucide.circle,
  margin: 2.1,
  paint: 'color2',
  over: [{ picture: lucide.chevronRight, line: 1.5, margin: [11.5, 9, 11, 9] }],
});
export const Icon393 = icon({
  grid: 30,
  color: '#d4237a',
  color2: 'white',
  picture: lucide.circle,
  margin: 2.1,
  paint: 'color2',
  over: [{ picture: lucide.chevronLeft, line: 1.5, margin: [11, 9, 11.5, 9] }],
});
export const Icon394 = icon({ grid: [31, 28], color: '#d4237a', picture: lucide.heart, margin: 0 });
/**
 * Uses color for the pink where Icon391 uses paint; picture, grid and line are the same in both.
 */
export const Icon395 = icon({ grid: 24, color: '#F0849D', picture: lucide.circleQuestionMark, line: 1.92 });
export const Icon396 = icon({ grid: 16, color: '#BBBBBB', picture: lucide.x, line: 1.6, margin: 2.5 });
/**
 * Margin 2.4 leaves the cross 11.2 units, a touch more than the 11 that 2.5 leaves in Icon396.
 */
export const Icon397 = icon({ grid: 16, color: '#BBBBBB', picture: lucide.x, line: 1.6, margin: 2.4 });
export const Icon398 = icon({ grid: 36, color: '#BBBBBB', picture: drawn.moonAsleep, line: 3, margin: 5.5 });
export const Icon399 = icon({ grid: 20, color: '#BBBBBB', picture: lucide.refreshCw, line: 1.6 });
export const Icon400 = icon({ grid: 20, color: '#BBBBBB', picture: lucide.trash, line: 1.6 });
export const Icon401 = icon({ grid: 24, color: '#BBBBBB', picture: lucide.flame, line: 2.2 });
export const Icon402 = icon({
  grid: 24,
  size: 24,
  sizing: 'fixed',
  picture: lucide.atSign,
  line: 2.1,
  paint: '#F0849D',
});
/**
 * Margin 3.5 gives the tick 7 of 14 units. The tick discs on smaller grids set their own shares:
 * 5.2 of 10 in Icon411 and 6.2 of 12 in Icon415, with relatively thicker lines of 14% and 13%
 * against 10% here.
 */
export const Icon403 = icon({
  grid: 14,
  color: '#BBBBBB',
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.check, line: 1.4, margin: 3.5, paint: 'white' }],
});
export const Icon404 = icon({ grid: 16, color: '#BBBBBB', picture: lucide.rotateCw, line: 1.28 });
export const Icon405 = icon({ grid: 24, color: '#BBBBBB', picture: lucide.userPlus, line: 1.92 });
export const Icon406 = icon({ grid: 24, color: '#BBBBBB', picture: lucide.mail, line: 1.92 });
export const Icon407 = icon({
  grid: 16,
  sizing: 'square',
  color: '#BBBBBB',
  picture: lucide.lock,
  line: 1.28,
});
export const Icon408 = icon({
  grid: 24,
  size: 24,
  sizing: 'fixed',
  color: '#BBBBBB',
  picture: lucide.userPlus,
  line: 1.92,
});
export const Icon409 = icon({ grid: 16, color: '#BBBBBB', picture: drawn.bars, line: 1.28 });
export const Icon410 = icon({
  grid: 32,
  color: '#BBBBBB',
  picture: lucide.circle,
  line: 2.56,
  opacity: 0.275,
  over: [{ picture: lucide.x, line: 2.56, margin: 10, opacity: 0.55 }],
});
export const Icon411 = icon({
  grid: 10,
  color: '#BBBBBB',
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.check, line: 1.4, margin: 2.4, paint: 'white' }],
});
export const Icon412 = icon({ grid: 20, color: '#BBBBBB', picture: lucide.x, line: 2, margin: 3 });
export const Icon413 = icon({ grid: 20, color: '#BBBBBB', picture: lucide.x, line: 2, margin: 3 });
export const Icon414 = icon({ grid: 20, color: '#BBBBBB', picture: lucide.x, line: 2, margin: 3 });
export const Icon415 = icon({
  grid: 12,
  color: '#BBBBBB',
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.check, line: 1.6, margin: 2.9, paint: 'white' }],
});
export const Icon416 = icon({ grid: 16, color: '#BBBBBB', picture: lucide.circleQuestionMark, line: 1.28 });
/**
 * Margin 3.2 is a fifth of the grid and leaves 9.6 units; Icon418 uses the same inset for the
 * triangle pointing down.
 */
export const Icon417 = icon({ grid: 16, color: '#F0849D', picture: lucide.triangle, margin: 3.2 });
export const Icon418 = icon({ grid: 16, color: '#C9C9C9', picture: drawn.triangleDown, margin: 3.2 });
export const Icon419 = icon({ grid: 30, color: '#C9C9C9', picture: lucide.heart, line: 2.4 });
export const Icon420 = icon({
  grid: 30,
  size: 30,
  sizing: 'fixed',
  picture: drawn.starOnStick,
  line: 1.8,
  paint: '#F4A3B5',
});
export const Icon421 = icon({ grid: 20, color: '#C9C9C9', picture: lucide.chevronRight, line: 1.2 });
export const Icon422 = icon({ grid: 16, color: '#C9C9C9', picture: drawn.barChart, line: 1.28 });
export const Icon423 = icon({ grid: 30, color: '#C9C9C9', picture: lucide.plus, line: 3, margin: 1.5 });
export const Icon424 = icon({ grid: 30, color: '#C9C9C9', picture: drawn.trayWithCard, line: 2.4 });
export const Icon425 = icon({ grid: 30, color: '#C9C9C9', picture: drawn.sheet, line: 2.4 });
export const Icon426 = icon({ grid: 16, color: '#F0849D', picture: lucide.chevronRight, line: 1.28 });
export const Icon427 = icon({ grid: 16, color: '#C9C9C9', picture: lucide.messageCircle, line: 1.28 });
export const Icon428 = icon({ grid: 16, color: '#C9C9C9', picture: lucide.bookmark, line: 1.28 });
export const Icon429 = icon({ grid: 30, color: '#C9C9C9', picture: drawn.starWand, line: 2.4 });
export const Icon430 = icon({
  grid: 16,
  sizing: 'square',
  color: '#C9C9C9',
  picture: lucide.circleQuestionMark,
  line: 1.28,
});
/**
 * Pairs with Icon432, which points down; keep line and margin equal so that swapping one for the
 * other does not change the apparent size.
 */
export const Icon431 = icon({ grid: 20, color: '#C9C9C9', picture: lucide.chevronUp, line: 1.6, margin: 3 });
export const Icon432 = icon({
  grid: 20,
  color: '#C9C9C9',
  picture: lucide.chevronDown,
  line: 1.6,
  margin: 3,
});
export const Icon433 = icon({ grid: 16, color: '#C9C9C9', picture: drawn.enlarge, line: 1.28 });
export const Icon434 = icon({ grid: 20, color: '#C9C9C9', picture: lucide.plus, line: 2, margin: 1.3 });
/**
 * The disc is painted with bgColor, which this call leaves unset, unlike Icon437 where it is
 * given. The cross gets 20 - 12 = 8 units on top.
 */
export const Icon435 = icon({
  grid: 20,
  color: '#C9C9C9',
  picture: lucide.circle,
  margin: 0,
  paint: 'bgColor',
  over: [{ picture: lucide.x, line: 1.2, margin: 6 }],
});
export const Icon436 = icon({
  grid: 30,
  color: '#C9C9C9',
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.star, margin: 7.2, paint: 'white' }],
});
/**
 * The opacity of 0.5 is given to the backing disc and not to the star. The star takes 20 - 9.6 =
 * 10.4 units, 52% of the grid, the same share as the 15.6 of 30 in Icon436, though here it is an
 * outline.
 */
export const Icon437 = icon({
  grid: 20,
  color: '#C9C9C9',
  bgColor: '#0D0C0C',
  picture: lucide.circle,
  margin: 0,
  paint: 'bgColor',
  opacity: 0.5,
  over: [{ picture: lucide.star, line: 1, margin: 4.8 }],
});
export const Icon438 = icon({ grid: 26, color: '#C9C9C9', picture: lucide.camera, line: 2.08 });
/**
 * Shares its grid, colour and line with Icon433, so the enlarge and collapse pictures match in
 * weight when one replaces the other.
 */
export const Icon439 = icon({ grid: 16, color: '#C9C9C9', picture: drawn.collapse, line: 1.28 });
export const Icon440 = icon({ grid: 16, color: '#C9C9C9', picture: drawn.sheet, line: 1.28 });
export const Icon441 = icon({ grid: 16, color: '#A6A1A2', picture: lucide.x, line: 1.6, margin: 2.4 });
/**
 * Keeps the same options as Icon443 apart from the direction of the arrow, so the two match side
 * by side.
 */
export const Icon442 = icon({ grid: 16, color: '#A6A1A2', picture: lucide.arrowDownToLine, line: 1.28 });
export const Icon443 = icon({ grid: 16, color: '#A6A1A2', picture: lucide.arrowUpToLine, line: 1.28 });
