import type { ViewToken } from '@shopify/flash-list';
import { useRef } from 'react';

/** A long evening of scrolling must not fill the memory. */
const MOST = 2000;

/** Half of a row has to show. */
const viewabilityConfig = { itemVisiblePercentThreshold: 50 };

interface Row {
  id?: string;
  is_draft?: boolean;
}

/** Calls `report` once for each row that is seen, until `forget`. Spread `watch` over the list. */
export function useSeenOnce<Item extends Row>(report: (item: Item) => void) {
  const seen = useRef(new Set<string>());
  return {
    forget: () => seen.current.clear(),
    watch: {
      viewabilityConfig,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
        if (seen.current.size > MOST) seen.current.clear();
        for (const { item } of viewableItems) {
          if (!item?.id || item.is_draft || seen.current.has(item.id)) continue;
          seen.current.add(item.id);
          report(item);
        }
      },
    },
  };
}
