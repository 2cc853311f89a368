/*
 * Shows two tabs, one with posts the user has sent and one with favourites, each a paged list that
 * takes its pages through forumPage. Only the sent list can delete. There a long press marks a row
 * and lays a delete button over it, the button turns the mark into a target, and the target opens
 * a popup whose confirmation removes the row. Mark and target are separate states, so the veil is
 * gone while the popup asks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { deleteForumPostApi, getCollectedForumPostApi, getMyForumPostApi } from '@/core/api/forum';
import type { ForumPostItem } from '@/core/api/forum-records';
import { FORUM_MYFAVORPOST_CLICK, FORUM_MYPOST_DELETE } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon371 } from '@/icons/icon-set';
import { handleHapticsV2 } from '@/platform/haptics';
import { IconButton } from '@/ui/button';
import { removeRow } from '@/ui/lists/remove-row';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { TabList } from '@/ui/tab-list';

import { forumPage, pageRequest } from '../paging';
import { ForumDeletePopup } from '../popups';
import { postId, PostRow } from '../post-row';
import { CARD_RADIUS } from '../shadow';
import { HomeList } from './home-list';

/**
 * The page number is used twice: to build the request, and in forumPage to work out whether this
 * page is the last one.
 */
const getMyForumPost = async (page: number) => forumPage(page, await getMyForumPostApi(pageRequest(page)));

const getCollectedForumPost = async (page: number) =>
  forumPage(page, await getCollectedForumPostApi(pageRequest(page)));

/** The user's own posts and favourites, from all forums. */
export function AppForumMine() {
  const localize = useLocalize();
  // Any value other than 'sent' shows the favourites. Changing tabs unmounts the other list, so a
  // mark or an open question there is dropped with it.
  const [active, setActive] = useState('sent');
  return (
    <>
      <TabList
        tabList={localize('forum.tabList')}
        tabType={active}
        onTabClick={({ value }) => {
          setActive(value);
          if (value !== 'sent') void triggerEvent(FORUM_MYFAVORPOST_CLICK);
        }}
        showLine={false}
        showShadow={false}
        tabContainerStyle={styles.tabs}
        rowStyle={styles.tabRow}
        tabItemStyle={styles.tab}
      />
      {active === 'sent' ? <ForumMineSent /> : <ForumMineFavorite />}
    </>
  );
}

function ForumMineFavorite() {
  const list = usePagedList({ load: getCollectedForumPost, idOf: postId });
  return <HomeList list={list} renderItem={({ item }) => <PostRow post={item} type="favorite" />} />;
}

function ForumMineSent() {
  const localize = useLocalize();
  const list = usePagedList({ load: getMyForumPost, idOf: postId });
  // Compared by identity: a reload brings new rows, and so takes the mark off.
  const [marked, setMarked] = useState<ForumPostItem>();
  // The post that the popup asks about. The popup is visible exactly as long as this is set, so
  // clearing it is what closes the popup.
  const [target, setTarget] = useState<ForumPostItem>();

  // There is one mark for the whole list, so marking a second row takes the veil off the first.
  const mark = (post: ForumPostItem) => {
    handleHapticsV2();
    setMarked(post);
  };
  const ask = () => {
    setTarget(marked);
    setMarked(undefined);
  };
  // Clearing the target closes the popup at once, without waiting for the server. The call below
  // can still use target, because this closure keeps the value from its own render.
  const onDelete = () => {
    if (!target) return;
    setTarget(undefined);
    void triggerEvent(FORUM_MYPOST_DELETE);
    void removeRow(list, target, () => deleteForumPostApi({ forumPostId: target.forum_post_id }));
  };
  // Only a touch that no row takes gets here. It is not claimed, so the list still scrolls.
  const unmark = () => {
    setMarked(undefined);
    return false;
  };

  // The veil is laid beside the row's Press, not inside it, so a touch on the veil next to the
  // button does not open the post. It goes up to the outer View, which takes the mark off.
  return (
    <>
      <View onStartShouldSetResponder={unmark} style={styles.fill}>
        <HomeList
          list={list}
          renderItem={({ item }) => (
            <PostRow post={item} type="sent" onLongPress={() => mark(item)}>
              {item === marked && (
                <View style={[StyleSheet.absoluteFill, styles.veil]}>
                  <IconButton label={localize('forum.deleteBtn')} onPress={ask} style={styles.delete}>
                    <Icon371 width={26} height={26} color="#fff" />
                  </IconButton>
                </View>
              )}
            </PostRow>
          )}
        />
      </View>
      <ForumDeletePopup visible={!!target} onCancel={() => setTarget(undefined)} onConfirm={onDelete} />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { marginBottom: 8, backgroundColor: 'transparent' },
  tabRow: { flexGrow: 1 },
  tab: { flex: 1, alignItems: 'center' },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CARD_RADIUS,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  delete: { width: 64, height: 64, borderRadius: 32, backgroundColor: '#F42A2A' },
});
