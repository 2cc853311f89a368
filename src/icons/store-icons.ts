/*
 * Builds a small set of icons as the module loads, each from a picture of one of two collections
 * plus a few measures. No state is kept here.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

const ROSE = '#F0849D';

export const IconHeart = icon({ grid: 24, size: 24, color: ROSE, picture: drawn.heartbeat });
export const IconStar = icon({ grid: 7, size: 14, color: ROSE, picture: drawn.fourPointedStar, margin: 0 });
export const IconChecked = icon({
  grid: 30,
  size: 14,
  color: ROSE,
  picture: lucide.circleCheck,
  line: 2.5,
  opacity: 0.75,
});
export const IconClaimed = icon({
  grid: 14,
  size: 14,
  color: ROSE,
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.check, line: 1.4, margin: 3.5, paint: 'white' }],
});
/**
 * Has the grid, size and margin of IconClaimed, so one can take the other's place.
 */
export const IconUnclaimed = icon({
  grid: 14,
  size: 14,
  color: '#FEF9FA',
  picture: lucide.circle,
  margin: 0,
});
