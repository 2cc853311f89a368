/*
 * Shows the post as a card and, under it, the comment count and a control that steps through the
 * sort orders. It keeps no order of its own: a tap works out the next value and hands it to
 * onSort, and the parent answers with a new sort and isSorting.
 */
import { StyleSheet, View } from 'react-native';

import type { Post } from '@/core/api/post-records';
import { useLocalize } from '@/i18n/use-localize';
import { Icon399, Icon409 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { LoadingRotate } from '../loading-rotate';
import { PostHead } from '../post-head';

const SORT_DELAY_MS = 500;

interface PostSummaryProps {
  post: Post;
  /**
   * While another order loads, the parent already passes that one, so the label changes before the
   * rows do.
   */
  sort: string;
  isSorting: boolean;
  onSort: (sort: string) => unknown;
}

/** The whole post, and below it the number and the order of its comments. */
export function PostSummary({ post, sort, isSorting, onSort }: PostSummaryProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The orders come from the translations: value is compared and sent on, label is shown.
  const sorts = localize('createPost.commentSorts');
  const index = sorts.findIndex(({ value }) => value === sort);
  // Wraps round: with three orders, index 2 gives (2 + 1) % 3 = 0. A sort that is not in the table
  // has index -1, which also leads to 0, and its label stays blank. The table must not be empty,
  // or there is no entry to read.
  const nextSort = useDelayedPress(() => onSort(sorts[(index + 1) % sorts.length]!.value), SORT_DELAY_MS);
  return (
    <>
      <View style={[styles.card, theme.background.background1]}>
        <PostHead post={post} isLinked />
        <Font style={[theme.font.font14, styles.content]}>{post.content}</Font>
        {!!post.image_url_full && <Avatar source={{ uri: post.image_url_full }} style={styles.picture} />}
      </View>
      <View style={styles.row}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.count]}>
          {localize('createPost.totalReplies', { count: post.total_reply_count })}
        </Font>
        <Press onPress={nextSort} style={styles.sort}>
          {isSorting && (
            <LoadingRotate isLoading>
              <Icon399 width={16} height={16} color={theme.colors.brand} />
            </LoadingRotate>
          )}
          <Font style={[theme.font.font14, theme.fontColor.color6]}>{sorts[index]?.label}</Font>
          <Icon409 width={16} height={16} color={theme.colors.muted} />
        </Press>
      </View>
    </>
  );
}

/**
 * The count takes the free width, which pushes the sort control to the end of the row.
 */
const styles = StyleSheet.create({
  card: { gap: 12, margin: 16, marginBottom: 4, padding: 16, borderRadius: 16 },
  content: { lineHeight: 20 },
  picture: { width: 154, height: 154, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  count: { flex: 1 },
  sort: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
