/*
 * Lays out an event page from the state of `useBannerPage`: the bar, the text, then tabs and a
 * grid of characters, with a button floating over the end. The number of tabs decides the layout,
 * and the presence of a button decides how much room is left below. It keeps no state itself; tab
 * presses go back to the caller and card presses to analytics.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { BANNER_CHAT } from '@/core/event-names';
import { CHARACTER_VIEW_CLICK } from '@/features/discovery/cards/card-source';
import { WaterFall } from '@/features/discovery/cards/water-fall';
import { useWindowSize } from '@/platform/window';
import { EmptyState } from '@/ui/lists/empty-state';
import { Navigation } from '@/ui/navigation-bar';
import { TabList, type TabItem } from '@/ui/tab-list';
import { Markdown } from '@/ui/text/markdown';

import type { OpenBanner } from './use-banner-page';

/** Left free at the end of what scrolls, so that nothing stays hidden under the button. */
const BUTTON_ROOM = 80;

interface BannerViewProps {
  page: OpenBanner;
  /** The event's name in the link that opened it, for analytics. */
  linkTitle?: string;
  /** Without tabs the text fills the page; a single tab has a grid but no bar. */
  tabs: readonly TabItem[];
  onTabPress: (tab: TabItem) => void;
  button?: ReactNode;
}

/** An event's text above the characters entered in it. */
export function BannerView({ page, linkTitle, tabs, onTabPress, button }: BannerViewProps) {
  const { banner, list, sort } = page;
  const { height } = useWindowSize();
  const { bottom } = useSafeAreaInsets();
  const hasGrid = tabs.length > 0;
  // The button floats above the content, so whichever part scrolls last must leave this room: the
  // grid in its footer, or the text in its padding. With a bottom inset of 34 and a button, text
  // without a grid ends with 34 + 80 + 8 = 122.
  const room = button ? BUTTON_ROOM : 0;

  // `bannername` is left out when the link gave no title. `tabname` is the tab's value here,
  // whereas a tab press is reported with its label.
  const reportCard = ({ id, role_name, creator_id }: RoleCard) =>
    void triggerEvent(BANNER_CHAT, {
      ...(linkTitle && { bannername: linkTitle }),
      creatorid: creator_id,
      characterid: id,
      charactername: role_name,
      tabname: sort,
    });

  // Above a grid the text gets at most 35% of the window, 280 of 800, and scrolls within that.
  return (
    <>
      <Navigation title={banner?.title} bottomLine={false} />
      <ScrollView
        style={hasGrid && [styles.limited, { maxHeight: height * 0.35 }]}
        contentContainerStyle={[styles.text, !hasGrid && { paddingBottom: bottom + room + 8 }]}
      >
        <Markdown text={banner?.desc ?? ''} />
      </ScrollView>
      {tabs.length > 1 && <TabList tabList={tabs} tabType={sort} showLine={false} onTabClick={onTabPress} />}
      {hasGrid && (
        <View style={styles.grid}>
          <WaterFall
            list={list}
            source={CHARACTER_VIEW_CLICK.banner}
            searchType={sort}
            options={banner}
            onCardClick={reportCard}
            empty={<EmptyState />}
            footer={<View style={{ height: room }} />}
          />
        </View>
      )}
      {!!button && <View style={[styles.button, { bottom: bottom + 20 }]}>{button}</View>}
    </>
  );
}

/**
 * `limited` switches off growing and shrinking: a short text takes only its own height, and the
 * grid, which fills the rest, cannot squeeze it.
 */
const styles = StyleSheet.create({
  limited: { flexGrow: 0, flexShrink: 0 },
  text: { paddingHorizontal: 16, paddingTop: 8 },
  grid: { flex: 1 },
  button: { position: 'absolute', left: 16, right: 16 },
});
