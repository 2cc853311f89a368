/*
 * Draws the comments of a post and, below them, one of four endings: a retry notice, a spinner, an
 * empty notice or a button that buys more comments. The state of the list comes in with `thread`,
 * the result of `useThread`, and the props beside it pass unchanged to each comment row.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Illustration } from '@/ui/pictures/illustration';
import { Pill } from '@/ui/pill';
import { Font } from '@/ui/text/font';

import { HeartPrice } from '../heart-price';
import { useForumPrices } from '../prices';
import { CommentRow, type CommentActions } from './comment-row';
import type { Thread } from './use-thread';

/**
 * Rows are numbered from 1 by their place. A comment still on its way has an empty id and so an
 * empty key, which stays unique because `useThread` appends at most one such row.
 */
export function ThreadRows({ thread, ...actions }: CommentActions & { thread: Thread }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.thread, { borderColor: theme.colors.field }]}>
      {thread.rows.length > 0 && (
        <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
          {localize('forum.replyBtn')}
        </Font>
      )}
      {thread.rows.map((comment, index) => (
        <CommentRow key={comment.commentId} comment={comment} number={index + 1} {...actions} />
      ))}
      <ThreadEnd thread={thread} />
    </View>
  );
}

function ThreadEnd({ thread }: { thread: Thread }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const prices = useForumPrices();
  // Comes first because the spinner's test below would also catch both failed phases and leave no
  // way to retry.
  if (thread.phase === 'firstFailed' || thread.phase === 'moreFailed')
    return <LoadFailed onRetry={thread.loadPage} />;
  // An idle list with pages still missing keeps the spinner too, so the paid button appears only
  // once the last page has been read.
  if (thread.phase !== 'idle' || !thread.isComplete)
    return <ActivityIndicator color={theme.colors.brand} style={styles.end} />;
  if (!thread.rows.length)
    return (
      <EmptyState
        picture={<Illustration name="comments" />}
        text={`${localize('role.comment.label')}\n${localize('role.comment.label2')}`}
      />
    );
  return (
    <View style={styles.end}>
      <Pill ground={theme.colors.field} onPress={thread.onLoadMore} style={styles.more}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.moreText]}>
          {localize('forum.noteLoadMoreMessages')}
        </Font>
        <HeartPrice cost={prices.moreComments} />
      </Pill>
    </View>
  );
}

const styles = StyleSheet.create({
  thread: { borderTopWidth: 8 },
  title: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 2 },
  end: { minHeight: 80, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  more: { minHeight: 44, gap: 8, borderRadius: 22 },
  moreText: { flexShrink: 1 },
});
