/*
 * Draws one top-level comment with its replies nested below it, and the row that shows or hides
 * them. Both levels go through the same inner component, so a reply has the same menu and Reply
 * button as its root, and a tap on either is passed up as a pair of comment and root. Replies are
 * listed flat, one level deep; the name before the text tells whom a reply answers. Whether the
 * thread is open, loading or filled comes in from the parent, which changes it when asked through
 * onShow and onHide.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { PostComment } from '@/core/api/post-records';
import { POST_COMMENT_VIEW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon375, Icon399 } from '@/icons/icon-set';
import { KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { LoadingRotate } from '../loading-rotate';
import { OwnerLink, shownName } from '../post-head';
import type { PlacedComment } from './use-post-detail';
import type { Thread } from './use-threads';

interface CommentActions {
  onMenu: (event: GestureResponderEvent, placed: PlacedComment) => void;
  /**
   * The event goes along because the detail screen reads the height of the tap from it, to keep
   * the row above the keyboard.
   */
  onReply: (event: GestureResponderEvent, placed: PlacedComment) => void;
}

interface CommentThreadProps extends CommentActions {
  root: PostComment;
  thread: Thread;
  onShow: (root: PostComment) => unknown;
  onHide: (root: PostComment) => void;
}

/** A top-level comment with its replies. */
export function CommentThread({ root, thread, onShow, onHide, ...actions }: CommentThreadProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // count can be larger than replies.length: until the replies are fetched it is the comment's own
  // reply_count. With 3 replies not yet fetched, the toggle shows 3 and there are no rows.
  const { replies, count, isOpen, isLoading } = thread;
  // Only opening is reported to analytics. The promise of onShow is handed back to Press.
  const toggle = () => {
    if (isOpen) return onHide(root);
    void triggerEvent(POST_COMMENT_VIEW);
    return onShow(root);
  };
  return (
    <View style={styles.thread}>
      <Comment comment={root} root={root} {...actions}>
        {isOpen &&
          replies.map((reply) => <Comment key={reply.comment_id} comment={reply} root={root} {...actions} />)}
        {count > 0 && (
          <Press hitSlop={8} onPress={toggle} style={styles.toggle}>
            {isLoading && (
              <LoadingRotate isLoading>
                <Icon399 width={14} height={14} color={theme.colors.brand} />
              </LoadingRotate>
            )}
            <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
              {localize(isOpen ? 'createPost.hideReplies' : 'createPost.viewReplies', { count })}
            </Font>
          </Press>
        )}
      </Comment>
    </View>
  );
}

/**
 * For the top-level comment, comment and root are the same object and children holds the replies
 * with their toggle. A reply gets no children, so its indented box stays empty.
 */
function Comment({
  comment,
  root,
  onMenu,
  onReply,
  children,
}: PlacedComment & CommentActions & { children?: ReactNode }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const openMenu = (event: GestureResponderEvent) => {
    // Compared by identity, which works because CommentThread passes one object for both props of
    // the root.
    if (comment === root) void triggerEvent(POST_COMMENT_VIEW);
    onMenu(event, { comment, root });
  };
  return (
    <View>
      <View testID="comment" style={styles.comment}>
        <OwnerLink owner={comment} size={24} />
        <View style={styles.body}>
          <Font numberOfLines={1} style={[theme.fontWeight.semibold, theme.fontColor.color1, styles.name]}>
            {shownName(comment.owner_name)}
          </Font>
          <Font style={[theme.font.font14, styles.content]}>
            {!!comment.parent_id && (
              <Font style={[theme.font.font14, theme.fontColor.color6]}>
                {`${localize('createPost.replyTo')} ${shownName(comment.parent_owner_name)}: `}
              </Font>
            )}
            {comment.content}
          </Font>
          <View style={styles.foot}>
            <Font style={theme.fontColor.color6}>{comment.time_string}</Font>
            <Press {...KEEPS_FOCUS} hitSlop={14} onPress={(event) => onReply(event, { comment, root })}>
              <Font style={[theme.fontWeight.semibold, theme.fontColor.color6]}>
                {localize('createPost.replyBtn')}
              </Font>
            </Press>
          </View>
        </View>
        <IconButton label={localize('common.spoken.more')} onPress={openMenu} style={styles.more}>
          <Icon375 width={16} height={16} color={theme.colors.muted} />
        </IconButton>
      </View>
      <View style={styles.replies}>{children}</View>
    </View>
  );
}

/**
 * The 34 before the replies is the owner picture's 24 plus the row's gap of 10, which lines them
 * up with the text of their root. The more button is positioned absolutely and takes no room in
 * the row, so the name leaves 28 free at its end.
 */
const styles = StyleSheet.create({
  thread: { paddingStart: 20, paddingEnd: 4 },
  comment: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, paddingVertical: 10 },
  body: { flex: 1, gap: 4, paddingEnd: 16 },
  name: { marginEnd: 28, lineHeight: 22 },
  content: { lineHeight: 20 },
  foot: { flexDirection: 'row', gap: 16, marginTop: 2 },
  more: { position: 'absolute', top: 0, right: 0 },
  replies: { marginStart: 34 },
  toggle: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingEnd: 16,
    paddingBottom: 6,
  },
});
