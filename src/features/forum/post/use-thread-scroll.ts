import { useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NAVIGATION_HEIGHT } from '@/ui/navigation-bar';

const NEAR_END = 100;
/** Kept free below a tapped "reply". */
const CLEARANCE = 24;

/** Pages the thread near its end, and keeps what the user writes about in view when the keyboard comes. */
export function useThreadScroll(onNearEnd: () => void) {
  const { top } = useSafeAreaInsets();
  const ref = useRef<ScrollView>(null);
  const sizes = useRef({ offset: 0, content: 0, visible: 0 });
  /** The height within the content that has to stay in view; undefined for its end. */
  const anchor = useRef<number>(undefined);
  const awaitsRows = useRef(false);

  const measured = (change: Partial<typeof sizes.current>) => {
    const { offset, content, visible } = Object.assign(sizes.current, change);
    if (visible && content && content - offset - visible < NEAR_END) onNearEnd();
  };

  const showAnchor = () => {
    const { offset, visible } = sizes.current;
    if (anchor.current === undefined) ref.current?.scrollToEnd();
    else if (anchor.current - visible > offset) ref.current?.scrollTo({ y: anchor.current - visible });
  };

  const showEnd = () => {
    anchor.current = undefined;
    showAnchor();
  };

  /** For rows that have not been laid out yet. */
  const showNextRows = () => {
    awaitsRows.current = true;
    showEnd();
  };

  const keepInView = (pageY: number) => {
    anchor.current = sizes.current.offset + pageY - top - NAVIGATION_HEIGHT + CLEARANCE;
  };

  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }) => measured({ offset: nativeEvent.contentOffset.y }),
    onContentSizeChange: (_width, content) => {
      // A thread shorter than the window never scrolls.
      measured({ content });
      if (awaitsRows.current) showEnd();
      awaitsRows.current = false;
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      const hasShrunk = layout.height > 0 && layout.height < sizes.current.visible;
      measured({ visible: layout.height });
      if (hasShrunk) showAnchor();
    },
  };
  return { scroller: ref, scrollProps, showEnd, showNextRows, keepInView };
}
