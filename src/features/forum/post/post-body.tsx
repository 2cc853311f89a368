/*
 * Draws the head of a post and below it either its text or its poll, depending on the type. A poll
 * hides its results until the post has a chosen option, and then lays a bar behind each label with
 * the share from pollShares. It keeps no state: a tap only reports the option's id, and the new
 * look comes back through the post.
 */
import { StyleSheet, View } from 'react-native';

import type { ForumPostDetail } from '@/core/api/forum-records';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { AuthorFace } from './author-face';
import { MaskMark } from './mask-mark';
import { pollShares } from './poll-shares';

interface PostBodyProps {
  post: ForumPostDetail;
  onVote: (optionId: string) => void;
}

/** The author, and below the text or the poll. */
export function PostBody({ post, onVote }: PostBodyProps) {
  const { theme } = useTheme();
  // Anything that is not 'text' is drawn as a poll.
  const isText = post.type === 'text';
  // A poll has its question in content, so that becomes the heading. A text post uses title there
  // and shows content below it.
  const heading = isText ? post.title : post.content;
  // The mask beside the name needs both flags, so it appears only to the author of an anonymous
  // post, not to other readers.
  return (
    <View style={styles.post}>
      <View style={styles.head}>
        <AuthorFace author={post} size={42} />
        <View style={styles.fill}>
          <View style={styles.name}>
            <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, styles.shrinks]}>
              {post.name}
            </Font>
            {post.is_anonymous && post.is_self && <MaskMark size={20} color={theme.colors.brand} />}
          </View>
          <Font style={theme.fontColor.color6}>{post.time_str}</Font>
        </View>
      </View>
      {!!heading && <Font style={[theme.font.font18, theme.fontWeight.semibold]}>{heading}</Font>}
      {isText ? (
        !!post.content && <Font style={styles.text}>{post.content}</Font>
      ) : (
        <VoteComponent post={post} onVote={onVote} />
      )}
    </View>
  );
}

function VoteComponent({ post, onVote }: PostBodyProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const options = post.options ?? [];
  // The shares are worked out over the whole list, because the last one depends on the others:
  // votes of 1 and 2 give 33 and then 100 - 33 = 67.
  const shares = pollShares(options.map(({ vote_count }) => vote_count));
  const { brand, line, text: plain } = theme.colors;
  return (
    <View accessibilityRole="radiogroup" style={styles.options}>
      {options.map(({ id, text, vote_count }, index) => {
        const isChosen = id === post.chosen;
        // There is one share for each option, in the same order, so the fallback is there for the
        // type.
        const share = shares[index] ?? 0;
        const color = isChosen ? brand : plain;
        // Options can still be pressed after a vote, so refusing a second one is left to onVote.
        // The bar is drawn before the labels and therefore lies behind them. Its opacity is set on
        // a view of its own, which keeps the text at full strength.
        return (
          <Press
            key={id}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onVote(id)}
            style={[styles.option, { borderColor: isChosen ? brand : line }]}
          >
            {!!post.chosen && (
              <View
                style={[
                  styles.share,
                  { width: `${share}%`, backgroundColor: color, opacity: isChosen ? 0.25 : 0.12 },
                ]}
              />
            )}
            <View style={styles.labels}>
              <Font style={[theme.font.font14, styles.fill, { color }, !post.chosen && styles.centred]}>
                {text}
              </Font>
              {!!post.chosen && (
                <Font style={{ color }}>{`${vote_count} ${localize('forum.votes')} (${share}%)`}</Font>
              )}
            </View>
          </Press>
        );
      })}
    </View>
  );
}

/**
 * The share bar is positioned absolutely to fill the option's height, and the hidden overflow cuts
 * it to the rounded corners.
 */
const styles = StyleSheet.create({
  post: { padding: 16, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  shrinks: { flexShrink: 1 },
  text: { fontSize: 15, lineHeight: 23 },
  options: { gap: 10 },
  option: { borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  share: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  labels: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  centred: { textAlign: 'center' },
});
