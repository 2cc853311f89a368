import type { ScrollView, ScrollViewProps } from 'react-native';

/** For lists that get rows on top while they are read: the system keeps what is on screen in its place. */
export const KEEPS_PLACE: ScrollViewProps = {
  maintainVisibleContentPosition: { minIndexForVisible: 1 },
  removeClippedSubviews: true,
};

/** Nothing to do here; see the browser's form. */
export const holdPlace = (_list: ScrollView | null) => () => {};

/**
 * Android runs a scroll command before it mounts the rows of the same frame, so a move to new rows stops short. It is
 * made again in the next frame, and once more for a device that was too busy to mount them by then.
 */
export function onceRowsStand(move: () => void) {
  requestAnimationFrame(move);
  setTimeout(move, 300);
}
