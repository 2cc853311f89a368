/*
 * Defines the hearts of the diary calendar and of the closeness levels, each a call of `icon` with
 * a base picture and, for some, smaller pictures in `over`.
 */
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

/**
 * Written out here, so a change in the palette does not reach them, although `RED` equals its
 * `brandFill`.
 */
const GREY = '#5e5e5e';
const ROSE = '#F0849D';
const RED = '#CB3A62';
const GOLD = '#E8A93A';

/**
 * The arc has a radius of 3, so it is 6 wide, and with legs of 1 it is 4 high: exactly the box.
 */
const SHACKLE = { d: 'M0 4V3a3 3 0 0 1 6 0v1', box: [0, 0, 6, 4] } as const;

/** Days of the diary calendar. */
export const IconNormalDay = icon({ grid: 36, size: 34, color: GREY, picture: lucide.heart });
export const IconLockedDay = icon({
  grid: 36,
  size: 34,
  color: GREY,
  picture: lucide.heart,
  margin: [2, 8, 2, 0],
  opacity: 0.6,
  over: [{ picture: SHACKLE, line: 3, margin: [11, 1, 11, 25], opacity: 0.6 }],
});
/**
 * Also exported as `IconUnlockedDay`, so a change here alters the legend too.
 */
export const IconDaySpecial2 = icon({
  grid: 36,
  size: 34,
  paint: RED,
  picture: lucide.heart,
  margin: [2, 6, 2, 0],
  over: [{ picture: lucide.crown, paint: GOLD, margin: [11, 0, 11, 26] }],
});
/** Stands for a special day in the calendar's legend. */
export const IconUnlockedDay = IconDaySpecial2;

/** How close the two are by the diary. The first takes a colour, the others are small pictures. */
export const IconNormal = icon({ grid: 24, size: 34, color: GREY, picture: lucide.heart, margin: 1 });
/**
 * Drawn at 24, where the other three levels are 34. The white quarter circle is a glint on the
 * heart.
 */
export const IconCrush = icon({
  grid: 24,
  size: 24,
  paint: ROSE,
  picture: lucide.heart,
  margin: 1,
  over: [
    {
      picture: { d: 'M0 4a4 4 0 0 1 4-4', box: [0, 0, 4, 4] },
      line: 1.8,
      margin: [5, 6, 14, 13],
      paint: 'white',
    },
  ],
});
export const IconLover = icon({
  grid: 24,
  size: 34,
  paint: ROSE,
  picture: lucide.heart,
  margin: [0, 1, 6, 5],
  over: [{ picture: lucide.heart, margin: [11, 12, 0, 1], paint: RED }],
});
export const IconPartner = icon({
  grid: 24,
  size: 34,
  paint: RED,
  picture: lucide.heart,
  margin: [2, 6, 2, 0],
  over: [{ picture: lucide.crown, margin: [6, 0, 6, 16], paint: GOLD }],
});
