/*
 * Lists the user's post notifications page by page and records the visit. `loadNotifications`
 * feeds the paged list, and the list's phase in turn tells `useVisit` which time to store as the
 * last view before the red dot is updated. A press on a row announces the post on the app's event
 * bus and goes back, which leaves the scrolling to whoever listens there.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPostNotificationApi } from '@/core/api/post';
import type { PostNotification } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { goBack } from '@/core/navigation';
import { LAST_VIEW_TIME } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/state/hooks';
import { updatePostRemindRedDot } from '@/state/red-dot';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { countedPage } from '@/ui/lists/counted-page';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Avatar } from '@/ui/pictures/avatar';
import { Face } from '@/ui/pictures/face';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

const PAGE_SIZE = 20;

/**
 * Any code but 0 gives undefined, which keeps a failure apart from a page without items. The
 * request and `countedPage` share one `paging` object, so both work with the same page number and
 * size.
 */
async function loadNotifications(page: number) {
  const paging = { page, pageSize: PAGE_SIZE };
  const { code, data } = await getPostNotificationApi(paging);
  return code === 0 ? countedPage(paging, data?.items, data?.total) : undefined;
}

/**
 * Going back returns to a screen that is already there, so the post's id travels by event and not
 * as a route parameter.
 */
function toCommunity({ postId }: PostNotification) {
  appEvents.emit('post-scroll', { id: postId });
  goBack();
}

/** The visit puts the red dot out, unless nothing could be shown. */
function useVisit(hasFailed: boolean) {
  const userId = useAppSelector(selectUserId);
  // Read in the state's initializer, so on the first render alone: the effect below overwrites
  // this key, and a later read would give the time of this visit in place of the one before.
  const [lastVisit] = useState(() => storage.get(LAST_VIEW_TIME));
  useEffect(() => {
    // The effect also runs before the first page has come, so a failure has to undo what was
    // stored then. With a last visit at 9:00 and a new one at 10:00, 10:00 is stored at first and
    // 9:00 is put back once the first page has failed. If a retry then clears the failure, the
    // time of that moment is stored.
    const time = hasFailed ? lastVisit : new Date().toISOString();
    // Without an earlier visit there is no time to put back, so the key goes altogether.
    if (time) storage.set(LAST_VIEW_TIME, time);
    else storage.remove(LAST_VIEW_TIME);
    // Dispatched after the write, so that whatever reads the stored time from here on finds the
    // new one. Without a user id nothing is dispatched; when one arrives, the effect runs again.
    if (userId) void store.dispatch(updatePostRemindRedDot(userId));
  }, [hasFailed, lastVisit, userId]);
}

/** What characters have written under the feed's posts. */
export function PostNotificationList() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const [, run] = useBusy();
  const list = usePagedList<PostNotification>({ load: loadNotifications, idOf: (row) => row.id });
  useVisit(list.phase === 'firstFailed');
  return (
    <>
      <Navigation title={localize('assistant.pageTitle.label')} shadow bottomLine={false} />
      <PagedList
        list={list}
        renderItem={({ item }) => <Row row={item} onPress={() => run(() => toCommunity(item))} />}
        empty={
          <EmptyState picture={<Illustration name="comments" />} text={localize('assistant.empty.label')} />
        }
        footer={<View style={{ height: bottom }} />}
      />
    </>
  );
}

/**
 * The time is nested in the text's own `Font`, so it flows on after the last word. A row without
 * an image keeps an empty box of the same 50 by 50, which leaves its text as wide as in the other
 * rows.
 */
function Row({ row, onPress }: { row: PostNotification; onPress: () => void }) {
  const { theme } = useTheme();
  return (
    <Press
      testID="post-notification"
      onPress={onPress}
      style={[styles.row, { borderColor: theme.colors.line }]}
    >
      <Face address={row.avatar_full} size={40} />
      <Font style={[theme.fontWeight.semibold, styles.text]}>
        {row.text} <Font style={[theme.fontColor.color6, styles.time]}>{row.time_string}</Font>
      </Font>
      {row.image_url_full ? (
        <Avatar source={{ uri: row.image_url_full }} style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { flex: 1, lineHeight: 18 },
  time: { fontSize: 11 },
  picture: { width: 50, height: 50, borderRadius: 10 },
});
