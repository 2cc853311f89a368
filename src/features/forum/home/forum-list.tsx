/*
 * Shows the user's way through the forums on the home screen: a press on a row opens its posts,
 * and the button in its corner opens a menu to edit or delete it. One menu and one confirmation
 * serve all the rows, so both act on the forum that was chosen when the menu opened. Deleting
 * takes two steps, the menu item and then the popup, and the row's removal is tied to the service
 * call.
 */
import { useState } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { deleteForumApi } from '@/core/api/forum';
import type { Forum } from '@/core/api/forum-records';
import { FORUM_DELETE, FORUM_EDIT } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon365, Icon371, Icon372 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { removeRow } from '@/ui/lists/remove-row';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { MoreButton } from '@/ui/more-button';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { ForumDeletePopup } from '../popups';
import { Shadow } from '../shadow';
import { ViewsAndTime } from '../views-and-time';
import { HomeList } from './home-list';
import { useForums } from './use-forums';

export function ForumIndex() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const list = useForums();
  // `chosen` is read again when the popup confirms, after the menu has done its part, so it must
  // still hold the forum by then.
  const { chosen, openMenu, menu } = useRowMenu<Forum>();
  const [asksDelete, setAsksDelete] = useState(false);

  // Passing `forumId` is what makes the editor open this forum instead of starting a new one.
  const onEdit = () => {
    void triggerEvent(FORUM_EDIT);
    if (chosen) openPage('/forum-create', { forumId: chosen.forum_id });
  };
  // The popup is closed first, without waiting for the service. With no forum chosen nothing is
  // removed.
  const onDelete = () => {
    setAsksDelete(false);
    void triggerEvent(FORUM_DELETE);
    // The call is handed over as a function, so `removeRow` decides when it runs and can work on
    // the list around it.
    if (chosen) void removeRow(list, chosen, () => deleteForumApi({ forumId: chosen.forum_id }));
  };

  return (
    <>
      <HomeList list={list} renderItem={({ item }) => <ForumRow forum={item} onMore={openMenu} />} />
      <AnchoredMenu
        {...menu}
        items={[
          {
            label: localize('forum.deleteBtn'),
            icon: <Icon371 color={theme.colors.bad} />,
            danger: true,
            // Asks first; the service is not called until `onDelete` runs.
            onPress: () => setAsksDelete(true),
          },
          { label: localize('forum.editBtn'), icon: <Icon372 color={theme.colors.text} />, onPress: onEdit },
        ]}
      />
      <ForumDeletePopup visible={asksDelete} onCancel={() => setAsksDelete(false)} onConfirm={onDelete} />
    </>
  );
}

interface ForumRowProps {
  forum: Forum;
  /**
   * The press event goes along with the forum, since the shared menu has to learn both from the
   * row.
   */
  onMore: (event: GestureResponderEvent, forum: Forum) => void;
}

/**
 * The button is a sibling laid over the card, not a child of it, so the two have separate press
 * areas. The topic is passed on both as the button's subject and to the posts page.
 */
function ForumRow({ forum, onMore }: ForumRowProps) {
  const { theme } = useTheme();
  return (
    <Shadow>
      <Press
        testID="forum"
        onPress={() => openPage('/forum-notes', { forumTopic: forum.topic, forumId: forum.forum_id })}
        style={styles.card}
      >
        <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.topic]}>
          {forum.topic}
        </Font>
        <ViewsAndTime row={forum} Mark={Icon365} />
      </Press>
      <MoreButton about={forum.topic} onPress={(event) => onMore(event, forum)} style={styles.more} />
    </Shadow>
  );
}

/**
 * `more` is out of the layout, so the topic's right margin of 32 keeps a long title from running
 * under it.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  topic: { marginRight: 32 },
  more: { position: 'absolute', top: 5, right: 0 },
});
