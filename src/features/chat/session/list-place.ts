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
  private putBack: (() => void) | undefined;

  constructor(private reachedTop: () => void) {}

  attach = (list: ScrollView | null) => void (this.list = list);

  /** Before rows come below: the end will be in view with the frame that shows them. */
  holdEnd = () => void (this.isHeld = true);

  /** Before rows come on top: what is on screen stays where it is. */
  holdPlace = () => void (this.putBack = holdPlace(this.list));

  /** Before a reply comes: it is read from its beginning, so the list moves on by a few lines only. */
  showReply = () => {
    const from = this.offset;
    this.isHeld = false;
    const lines = 3 * lineHeightOf(store.getState().chat.textSize);
    setTimeout(() => this.list?.scrollTo({ y: from + 16 + lines, animated: true }), 300);
  };

  scrollToEnd = (animated = true) => this.list?.scrollToEnd({ animated });

  /** The new rows stand, but are not painted yet. */
  onDrawn = () => {
    this.putBack?.();
    this.putBack = undefined;
    this.onGrown();
  };

  onGrown = () => {
    if (this.isHeld) this.scrollToEnd(false);
  };

  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // A covered screen has no size in the browser, and no place either.
    if (!layoutMeasurement.height) return;
    const isUpward = contentOffset.y < this.offset;
    this.offset = contentOffset.y;
    this.isHeld = contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END;
    if (isUpward && contentOffset.y <= NEAR_TOP) this.reachedTop();
  };
}
