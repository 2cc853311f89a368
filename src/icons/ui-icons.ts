/*
 * Turns pictures into ready icons as the module loads, with one call of icon for each. One of
 * them, greyChevron, stays private: IconBack04 wraps it and settles the width and height before
 * handing them on.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon, type IconProps } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export const IconBack = icon({
  grid: 24,
  size: 24,
  color: 'red',
  picture: lucide.chevronLeft,
  line: 2,
  margin: 4,
});
export const IconBack01 = icon({
  grid: 16,
  size: 24,
  color: 'red',
  picture: lucide.chevronLeft,
  line: 1.6,
  margin: 3,
});
/**
 * Same measures as IconBack01, but the chevron points right.
 */
export const IconBack02 = icon({
  grid: 16,
  size: 24,
  color: 'red',
  picture: lucide.chevronRight,
  line: 1.6,
  margin: 3,
});
export const IconBack03 = icon({
  grid: 24,
  size: 24,
  color: 'red',
  picture: lucide.circle,
  margin: 0,
  opacity: 0.1,
  over: [{ picture: lucide.chevronLeft, line: 2, margin: 6, paint: 'white' }],
});
const greyChevron = icon({
  grid: 20,
  size: 20,
  paint: '#A6A1A2',
  takesStyle: true,
  picture: lucide.chevronLeft,
  line: 1.6,
  margin: 4,
});
/**
 * The size fills in whichever of width and height is undefined: size 24 with width 30 gives 30 by
 * 24. With none of the three, both go on as undefined. Apart from the two lengths and the style,
 * nothing is passed to greyChevron.
 */
export const IconBack04 = ({ size, width = size, height = size, style }: IconProps & { size?: number }) =>
  greyChevron({ width, height, style });

export const HelpIcon = icon({
  grid: 12,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.circleQuestionMark,
  line: 1,
});
export const IconUser = icon({ grid: 20, size: 20, color: '#F0849D', picture: lucide.userRound });
export const CloseIcon = icon({ grid: 50, size: 34, color: '#5e5e5e', picture: lucide.x, line: 6 });
export const FlameIcon = icon({ grid: 16, size: 34, color: '#5e5e5e', picture: lucide.flame });
export const HeartOutlineIcon = icon({
  grid: 20,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.heart,
  line: 2,
});
export const SearchIcon = icon({
  grid: [19, 18],
  size: 34,
  color: '#5e5e5e',
  picture: lucide.search,
  line: 1.8,
});
export const ClearIcon = icon({
  grid: 1024,
  size: 16,
  color: '#ACACAC',
  picture: drawn.crossedDisc,
  margin: 0,
});
