/*
 * Draws one forum post as a card that opens the post when pressed. The type of the list decides
 * the look: the flame badge, the height, the number of text lines and the poll mark. The same type
 * goes into the click event, so a new list needs a value of its own. Long press and overlay come
 * from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { triggerEvent } from '@/core/analytics';
import type { ForumPostItem } from '@/core/api/forum-records';
import { FORUMPOST_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon374 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Shadow } from './shadow';
import { ViewsAndTime } from './views-and-time';

/**
 * The ground is the same colour with an alpha of 22 in hex, 34 of 255 or about 13 percent, so the
 * two should be changed together.
 */
const HOT = { word: 'Hot', color: '#FF6A4C', ground: '#FF6A4C22' };
/**
 * Drawn for the 16 by 16 view box used below. To resize the flame, change the width and height of
 * the Svg, not the box.
 */
const FLAME = 'M8 1c.6 3.4 5 4.8 5 9a5 5 0 0 1-10 0c0-1.6.7-2.8 1.7-3.8.2 1 .7 1.7 1.4 2C5.8 5.4 6.4 3 8 1z';

/**
 * The identity of a row for the paged lists.
 */
export const postId = (post: ForumPostItem) => post.forum_post_id;

interface PostRowProps {
  post: ForumPostItem;
  /** The list that it stands in. */
  type: 'hot' | 'new' | 'sent' | 'favorite';
  onLongPress?: () => void;
  /** Lies over the card. */
  children?: ReactNode;
}

export function PostRow({ post, type, onLongPress, children }: PostRowProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const isHot = type === 'hot';
  // For a poll in the hot list, if the translated word is "Poll", the text "Tea?" becomes "【Poll】
  // Tea?". The other lists leave out the space, and the sent list has no mark.
  const mark =
    post.type === 'poll' && type !== 'sent' ? `【${localize('forum.poll')}】${isHot ? ' ' : ''}` : '';

  const toNotesDetail = () => {
    void triggerEvent(FORUMPOST_CLICK, { type });
    openPage('/forum-note-detail', { forumPostId: post.forum_post_id });
  };

  // The children come after Press inside Shadow, so they lie on top of the card and touches on
  // them do not reach its onPress.
  return (
    <Shadow>
      <Press
        testID={`post-${type}`}
        onPress={toNotesDetail}
        onLongPress={onLongPress}
        style={[styles.card, (isHot || type === 'new') && styles.tall]}
      >
        <View style={styles.head}>
          {isHot && (
            <View style={styles.hot}>
              <Svg width={16} height={16} viewBox="0 0 16 16">
                <Path d={FLAME} fill={HOT.color} />
              </Svg>
              <Font style={[theme.fontWeight.semibold, { color: HOT.color }]}>{HOT.word}</Font>
            </View>
          )}
          <Font
            numberOfLines={type === 'new' ? 2 : 1}
            style={[theme.font.font16, theme.fontWeight.semibold, styles.text]}
          >
            {mark + post.content}
          </Font>
        </View>
        <ViewsAndTime row={post} Mark={Icon374} />
      </Press>
      {children}
    </Shadow>
  );
}

/**
 * The fixed height gives hot and new cards the same size whether the text takes one line or two.
 * The space-between setting then keeps the views and time at the bottom.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, justifyContent: 'space-between' },
  tall: { height: 112 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 3,
    paddingLeft: 5,
    paddingRight: 8,
    borderRadius: 8,
    backgroundColor: HOT.ground,
  },
  text: { flex: 1, lineHeight: 23 },
});
