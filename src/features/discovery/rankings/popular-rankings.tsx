/*
 * Puts the popular page together: tabs for the kind of ranking, tabs within that kind, the list,
 * the user's own bar and a popup that explains the ranking. `useRanking` owns the choice and the
 * rows, and this component turns them into rows and passes the presses back. Before each request
 * the hook calls back here, which forgets the rows already seen and scrolls to the top.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { PagedList } from '@/ui/lists/paged-list';

import { reportView } from '../cards/card-source';
import { useSeenOnce } from '../cards/use-seen-once';
import { CharacterItem } from './character-item';
import { CreatorItem, OwnRankBar } from './creator-item';
import { Tab2 } from './kind-tabs';
import { Tab1 } from './pill-tabs';
import { PopupBanner, RankRulePopup } from './ranking-popups';
import { useRanking, type RankRow } from './use-ranking';

/**
 * What differs on screen between the kinds, with the keys of `RankKind`. `as const` keeps the text
 * keys as literals. `tabWidth` is a usual width that `Tab1` may stretch or shrink.
 */
const LOOKS = {
  character: {
    tabs: 'square.cate1.items',
    tabWidth: 64,
    tip: 'square.popupBanner.title',
    Popup: PopupBanner,
  },
  creator: { tabs: 'square.cate3', tabWidth: 96, tip: 'square.rankRules.title', Popup: RankRulePopup },
} as const;

/** The characters that people talk to most, and the creators behind them. */
export function PopularRankings() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const list = useRef<FlashListRef<RankRow>>(null);
  const [isExplaining, setExplaining] = useState(false);
  // Only characters are reported as seen; creator rows pass through without an event.
  const { forget, watch } = useSeenOnce<RankRow>((row) => {
    if ('role' in row) reportView(row.role, 'popular');
  });
  const { kind, tab, rows, self, phase, chooseKind, chooseTab, reload } = useRanking(() => {
    forget();
    list.current?.scrollToOffset({ offset: 0, animated: true });
  });
  // New rows are seen anew, also where they stand in the places of the old ones.
  useEffect(() => list.current?.recomputeViewableItems(), [rows]);

  // The list goes by `place` for its ids, which is unique because it is the index plus 1. The own
  // bar waits for creator rows, so it is absent while a new tab loads.
  const { tabs, tabWidth, tip, Popup } = LOOKS[kind];
  const byFollowers = tab === 'total_follower';
  return (
    <>
      <Tab2 items={localize('square.cate4')} activeValue={kind} onChange={chooseKind} />
      <View style={[styles.sheet, theme.background.background1]}>
        <Tab1
          items={localize(tabs)}
          activeValue={tab}
          onChange={chooseTab}
          tabWidth={tabWidth}
          tipLabel={localize(tip)}
          onTipClick={() => setExplaining(true)}
        />
        <PagedList
          ref={list}
          // A ranking comes whole.
          list={{ items: rows, phase, idOf: (row) => row.place, reload, loadMore: async () => {} }}
          empty={<></>}
          {...watch}
          renderItem={({ item }) =>
            'role' in item ? (
              <CharacterItem role={item.role} place={item.place} />
            ) : (
              <CreatorItem creator={item.creator} place={item.place} byFollowers={byFollowers} />
            )
          }
        />
        {kind === 'creator' && rows.length > 0 && <OwnRankBar self={self} byFollowers={byFollowers} />}
      </View>
      <Popup visible={isExplaining} onClose={() => setExplaining(false)} />
    </>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
