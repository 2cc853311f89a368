import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, type ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RoleCard } from '@/core/api/role-records';
import { PagedGrid } from '@/ui/lists/paged-grid';
import type { PagedRows } from '@/ui/lists/use-paged-list';

import { CardSkeletons } from './card-skeleton';
import { isCardSource, reportPlainView, reportView } from './card-source';
import { DraftTile } from './draft-tile';
import { TouchItem, type TouchItemProps } from './touch-item';
import { useSeenOnce } from './use-seen-once';

/** The tile of the drafts is no character and has no id. */
export const cardId = (card: RoleCard) => card.id || 'drafts';

interface WaterFallProps extends Omit<TouchItemProps, 'item' | 'cardStyle'> {
  list: PagedRows<RoleCard>;
  empty: ReactElement;
  header?: ReactElement;
  footer?: ReactElement;
}

/** The one grid of characters: it reports which cards were seen, and its `source` decides where a tap leads. */
export function WaterFall({ list, empty, header, footer, ...card }: WaterFallProps) {
  const { source = '', searchType = '' } = card;
  const { bottom } = useSafeAreaInsets();
  const grid = useRef<FlashListRef<RoleCard>>(null);
  const { forget, watch } = useSeenOnce<RoleCard>((role) => {
    if (isCardSource(source)) reportView(role, source);
    else if (source !== 'my-create') reportPlainView(role);
  });

  const isReloading = list.phase === 'refreshing' || list.phase === 'first';
  const startOver = useEffectEvent(forget);
  useEffect(() => {
    if (isReloading) startOver();
    // What stands there when the reload has ended is seen anew, also where nothing moved.
    else grid.current?.recomputeViewableItems();
  }, [isReloading]);
  useEffect(() => {
    startOver();
    grid.current?.recomputeViewableItems();
    grid.current?.scrollToOffset({ offset: 0, animated: true });
  }, [searchType]);

  return (
    <PagedGrid
      ref={grid}
      list={list}
      empty={empty}
      header={header}
      footer={footer}
      waiting={<CardSkeletons />}
      contentContainerStyle={{ padding: 3, paddingTop: 6, paddingBottom: bottom }}
      {...watch}
      renderItem={({ item }) =>
        item.is_draft ? <DraftTile item={item} /> : <TouchItem item={item} cardStyle={CARD} {...card} />
      }
    />
  );
}

const CARD = { margin: 3 };
