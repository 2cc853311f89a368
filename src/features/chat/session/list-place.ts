import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { lineHeightOf } from '@/core/chat-text-size';
import { holdPlace, onceRowsStand } from '@/platform/scroll-place';
import { store } from '@/state/store';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** So near to an edge counts as being there. */
const NEAR_TOP = 50;
const NEAR_END = 24;
/** The typing dots and, above them, the last line of the user's own message. */
const ABOVE_REPLY = 150;

interface OlderRows {
  /** The user has come to the top. */
  reachedTop: () => void;
  /** All rows fit on the screen, so no swipe can ask for older ones. */
  hasRoom: () => void;
}

/** Where the message list stands. It never moves under a thumb: only what the user does moves it. */
export class ListPlace {
  private list: ScrollView | null = null;
  private offset = 0;
  private height = 0;
  private contentHeight = 0;
  /** The end stays in view while rows are added below. */
  private isHeld = true;
  private isDragged = false;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private putBack: (() => void) | undefined;

  constructor(private older: OlderRows) {}

  attach = (list: ScrollView | null) => {
    this.list = list;
    this.offset = this.height = this.contentHeight = 0;
  };

  /** Before rows come below: the end will be in view with the frame that shows them. */
  holdEnd = () => {
    this.stay();
    this.isHeld = true;
    this.isDragged = false;
  };

  /** Before rows come on top: what is on screen stays where it is. */
  holdPlace = () => void (this.putBack = holdPlace(this.list));

  /**
   * Before a reply comes. It is read from its beginning: the list moves on until all of it is seen, but not so far
   * that its first line would leave. Where the keyboard leaves little room, by three lines at least.
   */
  showReply = () => {
    // A covered screen has no size in the browser; it comes back at its end.
    if (!this.isHeld || !this.contentHeight) return;
    this.isHeld = false;
    const oldEnd = this.contentHeight;
    const leastStep = 16 + 3 * lineHeightOf(store.getState().chat.textSize);
    this.later(300, () => {
      const wanted = Math.max(oldEnd - ABOVE_REPLY, oldEnd - this.height + leastStep);
      if (wanted >= this.contentHeight - this.height) this.glideToEnd();
      else this.list?.scrollTo({ y: wanted, animated: true });
    });
  };

  scrollToEnd = (delay: number) => this.later(delay, this.glideToEnd);

  /** Drops a move that still waits. */
  stay = () => clearTimeout(this.timer);

  private later(delay: number, move: () => void) {
    this.stay();
    this.timer = setTimeout(() => this.isDragged || move(), delay);
  }

  private glideToEnd = () => {
    this.isHeld = true;
    this.list?.scrollToEnd({ animated: true });
  };

  private keepEnd() {
    const toEnd = () => this.isHeld && !this.isDragged && this.list?.scrollToEnd({ animated: false });
    toEnd();
    onceRowsStand(toEnd);
  }

  /** The new rows stand, but are not painted yet. */
  onDrawn = () => {
    this.putBack?.();
    this.putBack = undefined;
    this.keepEnd();
  };

  onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.resize(nativeEvent.layout.height, this.contentHeight);

  onContentSizeChange = (_width: number, contentHeight: number) => this.resize(this.height, contentHeight);

  private resize(height: number, contentHeight: number) {
    this.height = height;
    this.contentHeight = contentHeight;
    this.keepEnd();
    if (contentHeight > 0 && contentHeight <= height) this.older.hasRoom();
  }

  /** Scroll events come late: the end is let go as soon as the thumb moves. */
  onScrollBeginDrag = () => {
    this.stay();
    this.isHeld = false;
    this.isDragged = true;
  };

  onScrollEndDrag = (event: ScrollEvent) => {
    this.isDragged = false;
    this.onScroll(event);
  };

  onScroll = ({ nativeEvent }: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // A covered screen has no size in the browser, and no place either.
    if (!layoutMeasurement.height) return;
    // The very top can only be reached from below, even when the throttle swallowed the way there.
    const isUpward = contentOffset.y < this.offset || contentOffset.y <= 0;
    this.offset = contentOffset.y;
    // Rows that grew since the last move are no reason to let go of the end; only a move up is.
    if (contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END) this.isHeld = true;
    else if (isUpward) this.isHeld = false;
    if (isUpward && contentOffset.y <= NEAR_TOP) this.older.reachedTop();
  };
}
