/*
 * Declares icons for browsing and sharing characters. Lucide pictures missing from the shared set
 * are imported one by one and turned into pictures with fromLucide, which is given their bounds;
 * the finished pictures then go to the shared icon function with a grid, color and line.
 */
import IdCard from 'lucide/dist/esm/icons/id-card.mjs';
import Link from 'lucide/dist/esm/icons/link.mjs';
import Quote from 'lucide/dist/esm/icons/quote.mjs';
import Volume from 'lucide/dist/esm/icons/volume-2.mjs';

import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';
import { fromLucide } from '@/icons/picture';

/**
 * The four numbers are the left, top, right and bottom of the drawing on its 24-unit grid, so this
 * one is 20 wide and 16 high.
 */
const volume = fromLucide(Volume, [2, 4, 22, 20]);

/** A character with a voice. */
export const IconVoice1 = icon({ grid: 12, size: 34, color: '#5e5e5e', picture: volume, line: 1 });
export const TrashIcon = icon({ grid: 18, size: 34, color: '#5e5e5e', picture: lucide.trash, line: 1.5 });
/**
 * Shares grid, size, color, picture and margin with IconCollectAfter and differs just in having a
 * line. Keep those equal, or the bookmark will jump when one replaces the other.
 */
export const IconCollectBefore = icon({
  grid: [19.6, 23.5],
  size: 32,
  color: '#ffffff',
  picture: lucide.bookmark,
  line: 2.56,
  margin: 0.2,
});
export const IconCollectAfter = icon({
  grid: [19.6, 23.5],
  size: 32,
  color: '#ffffff',
  picture: lucide.bookmark,
  margin: 0.2,
});
export const IconClock = icon({
  grid: 20,
  color: '#ffffff',
  picture: drawn.clock,
  line: 1.17,
  margin: [4, 4, 3.16, 3.16],
});
/** Unfinished characters. */
export const DraftLogo = icon({
  grid: 16,
  size: 16,
  color: 'black',
  picture: drawn.trayWithSheet,
  line: 1.28,
});
/** Stands before a character's introduction. */
export const QuoteIcon = icon({
  grid: 24,
  size: 24,
  color: '#5e5e5e',
  picture: fromLucide(Quote, [3, 3, 21, 21]),
  line: 2,
  margin: 3,
});
/** The two ways to share a character. */
export const IdCardIcon = icon({
  grid: 24,
  size: 24,
  color: '#5e5e5e',
  picture: fromLucide(IdCard, [2, 5, 22, 19]),
  line: 1.5,
  margin: 1,
});
/**
 * The margin of 2 equals the gap the bounds leave on the 24 grid: 2 at the left and 24 − 22 = 2 at
 * the right.
 */
export const LinkIcon = icon({
  grid: 24,
  size: 24,
  color: '#5e5e5e',
  picture: fromLucide(Link, [2, 2, 22, 22]),
  line: 1.5,
  margin: 2,
});
