/*
 * Draws one comment with its author, text, number and actions. A comment without an id is still
 * being sent: its row shows a spinner and has no actions until the id arrives. Reply and more are
 * handed to the parent together with the touch event, whereas a like is handled inside the row.
 * Liking changes local state and goes to the server through toggleOnServer, so the comment object
 * itself is not changed.
 */
import { memo, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { toggleOnServer } from '@/actions/optimistic';
import { triggerEvent } from '@/core/analytics';
import { likeForumCommentApi } from '@/core/api/forum';
import type { ForumComment } from '@/core/api/forum-records';
import { FORUMCOMMENT_LIKE } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon353, Icon354, Icon375 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { AuthorFace } from './author-face';

/**
 * Both get the press event as well as the comment, since the receiver needs to know where on the
 * screen the touch was. Keep the functions stable between renders: memo compares props by
 * identity, and a new function would draw each row again.
 */
export interface CommentActions {
  onReply: (event: GestureResponderEvent, comment: ForumComment) => void;
  onMore: (event: GestureResponderEvent, comment: ForumComment) => void;
}

/** Memoised by hand: the compiler does not reach rows that are made in a loop. */
export const CommentRow = memo(function CommentRow({
  comment,
  number,
  onReply,
  onMore,
}: CommentActions & { comment: ForumComment; number: number }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The like call needs commentId, so the actions must stay hidden until there is one. An updated
  // comment has to arrive as a new object, or memo will skip the row and leave the spinner on.
  const isPending = !comment.commentId;
  return (
    <View testID="comment" aria-busy={isPending} style={styles.row}>
      <AuthorFace author={comment} size={34} isLoading={isPending} />
      <View style={[styles.body, theme.borderColor.borderColor8]}>
        <View style={styles.line}>
          <Font numberOfLines={1} style={[theme.fontWeight.semibold, theme.fontColor.color6, styles.name]}>
            {comment.name}
          </Font>
          {comment.is_self && (
            <Font
              style={[
                theme.font.font10,
                theme.fontWeight.semibold,
                theme.fontColor.color1,
                theme.background.background18,
                styles.me,
              ]}
            >
              {localize('forum.me')}
            </Font>
          )}
        </View>
        <Font style={[theme.font.font14, styles.text]}>
          {!!comment.parent_name && (
            <Font style={[theme.font.font14, theme.fontColor.color16]}>{`@${comment.parent_name}: `}</Font>
          )}
          {comment.content}
        </Font>
        <View style={[styles.line, styles.foot]}>
          <Font style={theme.fontColor.color6}>{`No.${number}`}</Font>
          {!isPending && (
            <>
              <Press hitSlop={4} onPress={(event) => onReply(event, comment)} style={styles.action}>
                <Font style={[theme.fontWeight.semibold, theme.fontColor.color6]}>
                  {localize('forum.replyBtn').toLowerCase()}
                </Font>
              </Press>
              <Like comment={comment} />
              <Press
                accessibilityLabel={localize('common.spoken.more')}
                hitSlop={4}
                onPress={(event) => onMore(event, comment)}
                style={styles.action}
              >
                <Icon375 width={18} height={18} color={theme.colors.muted} />
              </Press>
            </>
          )}
        </View>
      </View>
    </View>
  );
});

/** Holds its own state, so that a like draws nothing else again. */
function Like({ comment: { commentId, is_liked, like_num_str } }: { comment: ForumComment }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The prop is read only on mounting. A later change of is_liked in the same row does not reach
  // this state.
  const [isLiked, setLiked] = useState(is_liked);
  // The event is sent for taking a like back as well as for giving one.
  const onLike = () => {
    void triggerEvent(FORUMCOMMENT_LIKE);
    // The key contains the comment's id, so likes of different comments are kept apart. isOn is
    // the state that is wanted, the opposite of the one shown.
    void toggleOnServer(`forum-like:${commentId}`, {
      isOn: !isLiked,
      show: setLiked,
      // Uses the value handed in, not isLiked from the closure, which still holds the state before
      // the tap.
      call: (isOn) => likeForumCommentApi({ forumCommentId: commentId, isLiked: isOn }),
    });
  };
  const Heart = isLiked ? Icon354 : Icon353;
  const color = isLiked ? theme.colors.brand : theme.colors.muted;
  // The count is computed while drawing, with the user's own like added on top: "4" shows as 5
  // when liked and as 4 when not, so no second state has to follow the toggle. Text that is not a
  // number, such as "1.2k", gives NaN, and that shows as 0.
  return (
    <Press
      accessibilityLabel={localize('common.spoken.like')}
      aria-selected={isLiked}
      hitSlop={4}
      onPress={onLike}
      style={[styles.action, styles.like]}
    >
      <Heart width={18} height={18} color={color} />
      <Font style={{ color }}>{Number(like_num_str) + Number(isLiked) || 0}</Font>
    </Press>
  );
}

/**
 * The foot is as high as an action, 36, so a row does not grow when its actions appear. The
 * automatic left margin of the like pushes it and the button after it to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 12, paddingLeft: 16 },
  body: { flex: 1, paddingRight: 8, borderBottomWidth: StyleSheet.hairlineWidth },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  me: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 8 },
  text: { paddingTop: 3, paddingRight: 8, lineHeight: 21 },
  foot: { minHeight: 36 },
  action: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  like: { minWidth: 56, marginLeft: 'auto' },
});
