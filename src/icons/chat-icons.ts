/*
 * Declares four chat icons by handing a picture and its measurements to the shared icon function.
 * The pictures come from the hand-drawn set or from the Lucide set.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export const Icon1 = icon({
  grid: [25, 20],
  size: 34,
  color: '#5e5e5e',
  picture: drawn.heartbeat,
  margin: 0,
});
/**
 * Two layers: the pink disc is the base picture, and the white check in over comes on top with its
 * own line and margin.
 */
export const IconCheck = icon({
  grid: 18,
  size: 18,
  sizing: 'crop',
  paint: '#F0849D',
  takesStyle: true,
  picture: lucide.circle,
  margin: 0,
  over: [{ picture: lucide.check, line: 1.8, margin: 4.5, paint: 'white' }],
});
export const IconClose = icon({
  grid: 20,
  size: 20,
  sizing: 'crop',
  color: '#736E6F',
  takesStyle: true,
  picture: lucide.x,
  line: 2,
  margin: 3,
  opacity: 0.75,
});
export const IconWarning = icon({
  grid: 18,
  size: 18,
  sizing: 'crop',
  color: '#736E6F',
  takesStyle: true,
  picture: lucide.triangleExclamationPoint,
  line: 1.5,
  margin: 1,
});
