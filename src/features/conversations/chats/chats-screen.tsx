/*
 * Builds the chats tab from two lists in the `favorites` slice: favourite characters in a strip on
 * top, conversations below. The screen starts the loads but takes its rows from the store, so a
 * change made there shows without a new load. Language and theme together decide when the lists
 * are loaded again. The red dots are refreshed on mount, and the interview candidates are cleared
 * on each focus.
 */
import { useFocusEffect } from 'expo-router';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getFavouriteRoleList, getTalkLists } from '@/actions/conversations';
import { refreshRedDots } from '@/actions/red-dots';
import { track } from '@/core/analytics';
import { VALENTINE_CLICK } from '@/core/event-names';
import { openPage, replacePage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon55 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { NO_CANDIDATES, updateInterviewCandidatesData } from '@/state/interview';
import { updateTabType } from '@/state/profile';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { useWholeList } from '@/ui/lists/use-whole-list';
import { ConversationList } from './conversation-list';
import { FavoritesStrip } from './favorites-strip';

/** Whom the user may interview follows from these conversations, so that page has to read them anew. */
const forgetCandidates = () => void store.dispatch(updateInterviewCandidatesData(NO_CANDIDATES));

/**
 * The tab is chosen in the store before the navigation, so the profile page can find the choice
 * made when it opens.
 */
function toFavourite() {
  store.dispatch(updateTabType('role-collected'));
  replacePage('/(tabs)/profile');
}

/**
 * The tracking is not awaited and comes after the navigation, so a slow report does not hold up
 * the page.
 */
function toActivityReview() {
  openPage('/activity-review');
  void track(VALENTINE_CLICK);
}

/** The chats tab: the characters that the user keeps, and the latest conversation with each one spoken to. */
export function Message() {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  const { top } = useSafeAreaInsets();
  const favorites = useAppSelector((state) => state.favorites.favoritesLists);
  const items = useAppSelector((state) => state.favorites.chatLists);
  const language = useAppSelector((state) => state.language.appLanguage);
  // Joins both values into one key, so that a change of either counts: 'en false' becomes 'en
  // true' when the dark theme comes on.
  const look = `${language} ${isDarkTheme}`;

  // `useFocusEffect` runs its callback again when the function's identity changes, not just on
  // focus. `forgetCandidates` therefore stands outside the component; a function made in each
  // render would dispatch after each one.
  useFocusEffect(forgetCandidates);
  useEffect(() => void refreshRedDots(), []);
  // The strip and its heading stay away while the store's list is empty, so on a first visit they
  // appear above the chats once this load has filled it.
  useEffect(() => void getFavouriteRoleList(), [look]);
  // `of` takes the same key as the effect above, which ties the conversations to the same language
  // and theme as the favourites.
  const list = useWholeList({ items, idOf: (row) => row.conv_id, load: getTalkLists, of: look });

  return (
    <View style={[styles.page, { paddingTop: top + 20 }]}>
      {favorites.length > 0 && (
        <>
          <Heading title={localize('chatHistory.myFavorites.label')}>
            <Press onPress={toFavourite} style={styles.seeAll}>
              <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
                {localize('chatHistory.seeAll.label')}
              </Font>
              <Icon55 width={20} height={20} color={theme.colors.brand} />
            </Press>
          </Heading>
          <FavoritesStrip items={favorites} />
        </>
      )}
      <Heading title={localize('chatHistory.recentChats.label')} />
      <ConversationList list={list} />
      <Press
        accessibilityLabel={localize('common.spoken.gift')}
        onPress={toActivityReview}
        style={styles.gift}
      >
        <View style={[styles.disc, theme.background.background1]}>
          <Sticker name="gift" size={58} />
        </View>
      </Press>
    </View>
  );
}

/**
 * The title takes the free width, which pushes the optional children to the right end. The least
 * height is 44 with or without them.
 */
function Heading({ title, children }: { title: string; children?: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={styles.heading}>
      <Font accessibilityRole="header" style={[theme.font.font20, theme.fontWeight.semibold, styles.title]}>
        {title}
      </Font>
      {children}
    </View>
  );
}

/**
 * The gift is placed absolutely, so it floats over the list and takes no room from the rows. With
 * its sticker of 58 and a padding of 4 on both sides the disc is 66 across, twice its radius of
 * 33, hence a circle. That is more than the 50 by 50 box around it; being centred, the disc stands
 * out by 8 on each side. A change of the sticker's size has to change the radius with it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { flex: 1 },
  seeAll: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Keeps the gift apart from the text that scrolls under it.
  disc: { padding: 4, borderRadius: 33, boxShadow: '0 4px 14px rgba(20,12,18,0.2)' },
  gift: {
    position: 'absolute',
    right: 20,
    bottom: 48,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
