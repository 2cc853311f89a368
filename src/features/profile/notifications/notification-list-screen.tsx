/*
 * Shows one user's notifications as a paged list under a row of tabs that pick the type. The list
 * is keyed by user and tab, and its pages come from the notification service. While the screen is
 * mounted it also listens for claimed rewards and patches the matching notices in place, without
 * fetching them again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getNotificationApiV2, type NotificationRecord } from '@/core/api/notification';
import { appEvents, type AppEvents } from '@/core/app-events';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { updateNotificationRedDot } from '@/state/red-dot';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { countedPage } from '@/ui/lists/counted-page';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { TabList } from '@/ui/tab-list';

import { NoticeRow } from './notice-row';

const PAGE_SIZE = 10;

export function NotificationListScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const userId = useAppSelector(selectUserId);
  const [type, setType] = useState('All');
  // The key joins the user and the tab, as in "7 All", so a change of either one names a different
  // list.
  const list = usePagedList<NotificationRecord>({
    of: `${userId} ${type}`,
    idOf: ({ id }) => id,
    // A code other than 0 gives undefined instead of a page, which keeps a failed request distinct
    // from a page without notices.
    async load(page) {
      const body = { userId, page, pageSize: PAGE_SIZE, type };
      const { code, data } = await getNotificationApiV2(body);
      return code === 0 ? countedPage(body, data?.data, data?.total) : undefined;
    },
  });

  // An effect event sees the list of the latest render, although the listener is registered just
  // once; a plain closure would go on searching the items of the first render. Spreading
  // task_detail keeps the task's other fields.
  const markClaimed = useEffectEvent(({ submissionId, rewardStatus }: AppEvents['update-reward-status']) => {
    for (const notice of list.items)
      if (notice.type === 'System' && notice.task_detail?.id === submissionId)
        list.change(notice.id, { task_detail: { ...notice.task_detail, reward_status: rewardStatus } });
  });
  // Runs on mount, not on a change of tab. What appEvents.on returns becomes the effect's cleanup,
  // so it has to be returned here.
  useEffect(() => {
    store.dispatch(updateNotificationRedDot(false));
    return appEvents.on('update-reward-status', (claim) => markClaimed(claim));
  }, []);

  return (
    <>
      <Navigation title={localize('notification.pageTitle.label')} bottomLine={false} />
      <TabList
        tabList={localize('notification.tabs')}
        tabType={type}
        onTabClick={({ value }) => setType(value)}
        showShadow={false}
        tabContainerStyle={theme.background.background1}
        rowStyle={styles.tabs}
      />
      <PagedList
        list={list}
        getItemType={(notice) => notice.type}
        renderItem={({ item }) => <NoticeRow notice={item} />}
        contentContainerStyle={{ paddingBottom: bottom }}
        empty={<EmptyState text={localize('notification.empty.label')} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, justifyContent: 'space-around', gap: 20 },
});
