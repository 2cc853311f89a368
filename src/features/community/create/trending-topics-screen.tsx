/*
 * Lists ready-made post texts by category and sort order, and hands the pressed one to the post
 * form. The screen holds both choices; together they name the list and go into its request. The
 * tabs change the category and the dropdown the order. A pressed card sends its text as an app
 * event, which the form below listens for, and then leaves the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { getTrendingTopicApi, updateTrendingTopicApi } from '@/core/api/post';
import type { TrendingTopic } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { TRENDINGTAB_CHANGE } from '@/core/event-names';
import { goBack } from '@/core/navigation';
import { useLocalize, useTitleCase } from '@/i18n/use-localize';
import { Icon316 } from '@/icons/icon-set-2';
import { FlameIcon } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';
import { TabList } from '@/ui/tab-list';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

/**
 * A fixed place on the screen, not measured from the button, so a change in the height of the
 * parts above calls for a new y.
 */
const MENU_POINT = { x: 0, y: 200 };

/**
 * The report of the chosen topic is not awaited, so a slow answer does not hold up the way back.
 * The event carries the text alone, and the form puts it in place of its own.
 */
function toCreatePost({ id, text }: TrendingTopic) {
  void updateTrendingTopicApi({ topicId: id });
  appEvents.emit('post-update-input', { text });
  goBack();
}

/** Ready-made texts for the post that is being written below this screen. */
export function TrendingTopicsScreen() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // The starting values must occur among the values of the localized categories and sorts.
  // Otherwise no tab matches, and the dropdown's button has no label.
  const [category, setCategory] = useState('Casual');
  const [sort, setSort] = useState('popular');
  const [, run] = useBusy();
  // The name joins both choices, "Casual popular" at first, so changing either one gives a
  // different name. A new choice that enters the request has to enter the name too, or two
  // different lists would share one.
  const list = usePagedList<TrendingTopic>({
    of: `${category} ${sort}`,
    idOf: (topic) => topic.id,
    load: async () => pageOfReply(await getTrendingTopicApi({ sort, category }), true),
  });
  // The label is for the eye, an emoji joined to the name; value is what the state, the request
  // and the analytics event use.
  const tabs = localize('community.trendingCategories').map(({ emoji, name, value }) => ({
    label: emoji + name,
    value,
  }));
  // The event gets the value from the tab, since category still holds the former one within this
  // call.
  const onCategoryChange = ({ value }: { value: string }) => {
    setCategory(value);
    void triggerEvent(TRENDINGTAB_CHANGE, { sortby: value });
  };

  return (
    <>
      <Navigation title={localize('community.trendingTopics')} />
      <TabList
        tabList={tabs}
        tabType={category}
        onTabClick={onCategoryChange}
        showLine={false}
        rowStyle={styles.tabs}
      />
      <TrendingDropdownMenu sort={sort} onChange={setSort} />
      <PagedList
        list={list}
        renderItem={({ item }) => <TopicCard topic={item} onPress={() => run(() => toCreatePost(item))} />}
        empty={<EmptyState picture={<Illustration name="trending" />} />}
        footer={<View style={{ height: bottom }} />}
      />
    </>
  );
}

/**
 * The order belongs to the screen, and only the open state lives here. The choice goes up through
 * onChange and comes back as sort.
 */
function TrendingDropdownMenu({ sort, onChange }: { sort: string; onChange: (sort: string) => void }) {
  const { theme } = useTheme();
  const titleCase = useTitleCase();
  const localize = useLocalize();
  const [isOpen, setOpen] = useState(false);
  // The same items feed the menu and the button, so the button's text is the label of the chosen
  // entry.
  const items = localize('community.trendingSorts').map(({ label, value }) => ({
    label,
    chosen: value === sort,
    onPress: () => onChange(value),
  }));
  // The menu has no separate visible flag: a point opens it, and undefined keeps it closed.
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.sort}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold]}>
          {items.find((item) => item.chosen)?.label}
        </Font>
        <Icon316 width={14} height={14} color={theme.colors.muted} />
      </Press>
      <AnchoredMenu
        at={isOpen ? MENU_POINT : undefined}
        items={items}
        labelStyle={titleCase}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * The whole card is one press target. The badge below the text shows the count followed by a
 * localized word.
 */
function TopicCard({ topic, onPress }: { topic: TrendingTopic; onPress: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press testID="topic" onPress={onPress} style={[styles.card, theme.background.background1]}>
      <Font style={[theme.font.font14, styles.text]}>{topic.text}</Font>
      <View style={[styles.badge, { backgroundColor: theme.colors.brandSoft }]}>
        <FlameIcon width={14} height={14} color={theme.colors.brand} />
        <Font style={theme.fontColor.color1}>{`${topic.talkedCount} ${localize('community.talked')}`}</Font>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, justifyContent: 'space-between', gap: 16 },
  sort: {
    alignSelf: 'flex-start',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 20,
  },
  card: { gap: 8, marginHorizontal: 16, marginBottom: 10, padding: 16, paddingBottom: 12, borderRadius: 16 },
  text: { lineHeight: 22 },
  badge: {
    alignSelf: 'flex-end',
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
