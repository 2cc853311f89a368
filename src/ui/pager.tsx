import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useWindowSize } from '@/platform/window';

import { useScreenFocused } from './screen-focus';

interface PagerProps {
  /** The page that shows. */
  index: number;
  /** A swipe came to rest on another page. */
  onIndexChange: (index: number) => void;
  scrollEnabled?: boolean;
  /** Of a page, where the pager is narrower than the window. */
  pageWidth?: number;
  children: ReactNode[];
}

/** The browser tells of no end of a swipe; the last movement lies this far back. */
const REST = 120;

/** Pages side by side, each as wide as the window. */
export function Pager({ index, onIndexChange, scrollEnabled = true, pageWidth, children }: PagerProps) {
  const windowSize = useWindowSize();
  const width = pageWidth ?? windowSize.width;
  const focused = useScreenFocused();
  const row = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Android jumps to every new `contentOffset`, and nothing would be left to slide.
  const [start] = useState({ x: index * width, y: 0 });
  const shown = useRef({ index: -1, width: 0 });

  useEffect(() => {
    if (!focused) return;
    const isMove = shown.current.index >= 0 && shown.current.width === width;
    shown.current = { index, width };
    row.current?.scrollTo({ x: index * width, animated: isMove });
  }, [index, width, focused]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const settle = (x: number) => {
    const next = Math.round(x / width);
    // Between two pages a finger is only resting, or a scroll is held up.
    const isOnPage = Math.abs(x - next * width) < 2;
    if (focused && isOnPage && next !== index && next < children.length) onIndexChange(next);
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const { x } = nativeEvent.contentOffset;
        clearTimeout(rest.current);
        rest.current = setTimeout(() => settle(x), REST);
      }}
      style={styles.fill}
    >
      {children.map((page, place) => (
        <View key={place} aria-hidden={place !== index} style={{ width, height: '100%' }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
