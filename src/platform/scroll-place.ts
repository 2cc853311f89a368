import type { ScrollView, ScrollViewProps } from 'react-native';

/** For lists that get rows on top while they are read: the system keeps what is on screen in its place. */
export const KEEPS_PLACE: ScrollViewProps = {
  maintainVisibleContentPosition: { minIndexForVisible: 1 },
  removeClippedSubviews: true,
};

/** Nothing to do here; see the browser's form. */
export const holdPlace = (_list: ScrollView | null) => () => {};
