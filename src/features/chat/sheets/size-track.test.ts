/*
 * Checks which text size a drag along the track ends on, at the slots' edges and beyond both ends.
 */
import { draggedSize } from './size-track';

// The slot of 14 reaches from 100 to 136, so a travel of 36 still hits it and 37 falls into the
// gap.
test.each([
  [14, 0, 14],
  [14, 36, 14],
  [14, 37, undefined],
  [14, 100, 16],
  [14, -63, undefined],
  [14, -64, 12],
  [14, -900, 12],
  [12, 300, 18],
  [18, 900, 18],
])('on a track of 300, a drag from %d by %d gives %s', (from, travel, size) => {
  expect(draggedSize(from, travel, 300)).toBe(size);
});
