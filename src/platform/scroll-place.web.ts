import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

/** The browser would keep the place too, but not at the very top, where older rows are asked for. */
export const KEEPS_PLACE: ScrollViewProps = { style: { overflowAnchor: 'none' } as ViewStyle };

/** Called before rows come on top; what it gives puts the list back in place once they stand. */
export function holdPlace(list: ScrollView | null) {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  const fromEnd = node ? node.scrollHeight - node.scrollTop : 0;
  return () => {
    if (node) node.scrollTop = node.scrollHeight - fromEnd;
  };
}

/** Here they stand as soon as they are drawn. */
export const onceRowsStand = (move: () => void) => move();
