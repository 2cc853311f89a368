import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { lineHeightOf } from '@/core/chat-text-size';
import { holdPlace } from '@/platform/scroll-place';
import { store } from '@/state/store';

/** So near to an edge counts as being there. */
const NEAR_TOP = 50;
const NEAR_END = 24;

/** Where the message list stands. It never moves under a thumb: only what the user does moves it. */
export class ListPlace {
  private list: ScrollView | null = null;
  private offset = 0;
  /** The end stays in view while rows are added below. */
  private isHeld = true;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private putBack: (() => void) | undefined;

  constructor(private reachedTop: () => void) {}

  attach = (list: ScrollView | null) => void (this.list = list);

  /** Before rows come below: the end will be in view with the frame that shows them. */
  holdEnd = () => {
    this.stay();
    this.isHeld = true;
  };

  /** Before rows come on top: what is on screen stays where it is. */
  holdPlace = () => void (this.putBack = holdPlace(this.list));

  /** Before a reply comes: it is read from its beginning, so the list moves on by a few lines only. */
  showReply = () => {
    if (!this.isHeld) return;
    this.isHeld = false;
    const lines = 3 * lineHeightOf(store.getState().chat.textSize);
    this.later(300, () => this.list?.scrollTo({ y: this.offset + 16 + lines, animated: true }));
  };

  scrollToEnd = (delay: number) => this.later(delay, () => this.list?.scrollToEnd({ animated: true }));

  /** Drops a move that still waits. */
  stay = () => clearTimeout(this.timer);

  private later(delay: number, move: () => void) {
    this.stay();
    this.timer = setTimeout(move, delay);
  }

  /** The new rows stand, but are not painted yet. */
  onDrawn = () => {
    this.putBack?.();
    this.putBack = undefined;
    this.onGrown();
  };

  onGrown = () => {
    if (this.isHeld) this.list?.scrollToEnd({ animated: false });
  };

  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // A covered screen has no size in the browser, and no place either.
    if (!layoutMeasurement.height) return;
    // The very top can only be reached from below, even when the throttle swallowed the way there.
    const isUpward = contentOffset.y < this.offset || contentOffset.y <= 0;
    this.offset = contentOffset.y;
    // Rows that grew since the last move are no reason to let go of the end; only a move up is.
    if (contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END) this.isHeld = true;
    else if (isUpward) this.isHeld = false;
    if (isUpward && contentOffset.y <= NEAR_TOP) this.reachedTop();
  };
}
