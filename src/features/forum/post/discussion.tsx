/*
 * Joins the scrolling comments of a post to the bar that writes new ones. A tap on a row's reply
 * passes that comment to the bar as parent, and sending hands text, parent and anonymity to the
 * thread, which owns the comments. What was touched last, kept in a ref, decides whether the view
 * follows the end of the list or stays at the answered row. One menu, opened from a row, serves
 * the whole list for deleting.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type GestureResponderEvent } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { ForumComment, ForumPostDetail } from '@/core/api/forum-records';
import { FORUMPOST_COMMENT } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon371 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { CommentBar, type CommentBarHandle } from '@/ui/form/comment-bar';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { LoadingOverlay } from '@/ui/loading';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';

import { HeartPrice } from '../heart-price';
import { useForumPrices } from '../prices';
import { MaskMark } from './mask-mark';
import { ThreadRows } from './thread-rows';
import type { Thread } from './use-thread';
import { useThreadScroll } from './use-thread-scroll';

interface DiscussionProps {
  post: ForumPostDetail;
  thread: Thread;
  /** Scrolls above the comments. */
  children: ReactNode;
}

/** The comments of a post, and the bar for writing one. */
export function Discussion({ post, thread, children }: DiscussionProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const prices = useForumPrices();
  const bar = useRef<CommentBarHandle<ForumComment>>(null);
  /** Follows what was touched last: a row's "reply" or the field. */
  const commentType = useRef<'comment' | 'reply'>('comment');
  // Nothing resets this after sending, so the choice holds for the following comments until the
  // switch is pressed again.
  const [isAnonymous, setAnonymous] = useState(false);
  // The rows share one menu, and chosen is the comment it was opened for.
  const { chosen, openMenu, menu } = useRowMenu<ForumComment>();
  // A failed page waits for a tap: its notice changes the layout, which would ask again without end.
  const { scroller, scrollProps, showEnd, showNextRows, keepInView } = useThreadScroll(
    () => thread.phase === 'idle' && void thread.loadPage(),
  );

  // The touch position is handed to keepInView so that the answered row can stay visible while the
  // reply is written.
  const onReply = ({ nativeEvent }: GestureResponderEvent, comment: ForumComment) => {
    commentType.current = 'reply';
    keepInView(nativeEvent.pageY);
    bar.current?.write(comment);
  };
  // A parent may still be set when the type turns to 'comment', so the type says nothing about
  // what a comment is attached to. That is decided by the parent given to submitComment.
  const onFieldPress = (parent: ForumComment | undefined) => {
    commentType.current = 'comment';
    // Moving the caret in a reply must not scroll away from what it answers.
    if (!parent) showEnd();
  };
  const onSendPress = () =>
    void triggerEvent(FORUMPOST_COMMENT, {
      isAnonymous: isAnonymous ? 'Y' : 'N',
      commentType: commentType.current,
    });
  const onSend = async (content: string, parent: ForumComment | undefined) => {
    // Read before the await, because the ref may change while the request runs, for example when
    // another row's reply is tapped. Both scroll calls then follow the same decision.
    const followsEnd = commentType.current === 'comment';
    if (followsEnd) showNextRows();
    const isTaken = await thread.submitComment(post, { content, isAnonymous, parent });
    // Asked for a second time because the rows may change again once the server has answered.
    if (followsEnd) showNextRows();
    // The bar gets the result back, as it holds the text that was sent.
    return isTaken;
  };
  const placeholder = (parent: ForumComment | undefined, isSending: boolean) => {
    if (isSending) return localize('forum.replying');
    return parent ? `@${parent.name}: ` : localize('forum.noteSendInputPlaceholder');
  };

  const { bad, brandFill, field, muted, onBrand } = theme.colors;
  // With taps persisting as "handled", a press on a row's button works while the keyboard is open.
  // By default the first tap would only close the keyboard.
  return (
    <>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" {...scrollProps}>
        {children}
        <ThreadRows thread={thread} onReply={onReply} onMore={openMenu} />
      </ScrollView>
      <CommentBar
        ref={bar}
        placeholder={placeholder}
        replyColor={theme.fontColor.color16.color}
        onFieldPress={onFieldPress}
        onSendPress={onSendPress}
        onSend={onSend}
        badge={<HeartPrice cost={prices.comment} />}
        leading={
          <Press
            accessibilityRole="switch"
            accessibilityLabel={localize('forum.noteAnonymouslySubmitButton')}
            aria-checked={isAnonymous}
            hitSlop={4}
            onPress={() => setAnonymous(!isAnonymous)}
            style={[styles.mask, { backgroundColor: isAnonymous ? brandFill : field }]}
          >
            <MaskMark size={24} color={isAnonymous ? onBrand : muted} />
          </Press>
        }
      />
      <AnchoredMenu
        {...menu}
        items={[
          {
            label: localize('forum.deleteBtn'),
            icon: <Icon371 color={bad} />,
            danger: true,
            // Without a chosen comment the press does nothing.
            onPress: () => chosen && thread.onDelete(chosen),
          },
        ]}
      />
      <LoadingOverlay visible={thread.isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  mask: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
