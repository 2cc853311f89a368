/*
 * Lays out the home tab: a header with tabs and a search button over a pager of three feeds, with
 * the startup prompts beside them. The page in front lives in the store as swiperIndex, which tabs
 * and swipes both write through show and which the feeds read to know whether they are in front.
 * Whether a swipe may turn the page is local state that RecommendFeed switches off and on. Search
 * terms are prepared here too, before the search page is opened.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { loadPopularTerms, restoreSearchHistory } from '@/actions/search-terms';
import { triggerEvent } from '@/core/analytics';
import { HOMEPAGE_SEARCH_CLICK, HOMEPAGE_VIEW } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { SearchIcon } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { updateSwiperIndex } from '@/state/new-search';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Pager } from '@/ui/pager';
import { TabList } from '@/ui/tab-list';

import { CheckAgeModal } from '../prompts/check-age-modal';
import { StartupPopupQueue } from '../prompts/startup-popup-queue';
import { PopularRankings } from '../rankings/popular-rankings';
import { FollowingFeed } from './following-feed';
import { RecommendFeed } from './recommend-feed';

/** Three pages of characters and creators side by side, one tab for each. */
export function HomeScreen() {
  const language = useAppSelector((state) => state.language.appLanguage);
  const index = useAppSelector((state) => state.newSearch.swiperIndex);
  // Passed to RecommendFeed as setSwiperScrollEnabled, which its banners call with false when a
  // touch starts and with true when it ends.
  const [canSwipe, setCanSwipe] = useState(true);
  const show = (page: number) => store.dispatch(updateSwiperIndex(page));

  // The history is restored once for each mount, while the effect below runs again for each new
  // language.
  useEffect(() => restoreSearchHistory(), []);
  // A change of language also sends the view event again, so its count is not the number of times
  // the screen was mounted.
  useEffect(() => {
    void triggerEvent(HOMEPAGE_VIEW, { pagename: 'square' });
    void loadPopularTerms();
  }, [language]);

  return (
    <View style={styles.fill}>
      <Header
        index={index}
        onTab={(page) => {
          // A tap on a tab lifts a lock that a touch on the banners may have left behind;
          // otherwise the next page could not be swiped.
          setCanSwipe(true);
          show(page);
        }}
      />
      <Pager index={index} onIndexChange={show} scrollEnabled={canSwipe}>
        <FollowingFeed />
        <RecommendFeed setSwiperScrollEnabled={setCanSwipe} />
        <PopularRankings />
      </Pager>
      <CheckAgeModal />
      <StartupPopupQueue />
    </View>
  );
}

function Header({ index, onTab }: { index: number; onTab: (page: number) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top } = useSafeAreaInsets();
  // The place of a tab in this localized list is the index of its page, so every language needs
  // the same order as the children of Pager: following, recommended, rankings.
  const tabs = localize('square.home_tabs3');
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <TabList
        tabList={tabs}
        tabType={tabs[index]?.value}
        showLine={false}
        showShadow={false}
        tabContainerStyle={styles.fill}
        rowStyle={styles.tabs}
        onTabClick={(tab, page) => {
          // The event name is built from the tab's value, so a value of 'hot' would send
          // 'hot_click'. Renaming a value in the texts renames the event as well.
          void triggerEvent(`${tab.value}_click`);
          onTab(page);
        }}
      />
      <IconButton
        label={localize('common.search.label')}
        onPress={() => {
          void triggerEvent(HOMEPAGE_SEARCH_CLICK);
          openPage('/search');
        }}
      >
        <SearchIcon width={18} height={18} color={theme.colors.text} />
      </IconButton>
    </View>
  );
}

/**
 * The style fill serves both the whole screen and the tab container, which takes the width that
 * the search button leaves.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
  // They share what room there is: with the usual gaps the last one would be cut off on a narrow phone.
  tabs: { flexGrow: 1, justifyContent: 'space-around', gap: 10, paddingLeft: 8, paddingRight: 0 },
});
