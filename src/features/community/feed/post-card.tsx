/*
 * Draws one row of the feed: an open card with text, picture and a preview of the oldest comment,
 * or a locked card with its price and the buttons to unlock, change or delete the post. An open
 * card leads to the detail page. A locked card reads from the store whether its own post is being
 * unlocked or changed, and hands its taps to locked-post-actions, where questions and payment are
 * dealt with. A successful unlock changes the row in the store, and the feed then draws the open
 * card in its place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { Post } from '@/core/api/post-records';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon399, Icon400, Icon407 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Avatar } from '@/ui/pictures/avatar';
import { Face } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { PriceTag } from '@/ui/price-tag';
import { Font } from '@/ui/text/font';

import { LoadingRotate } from '../loading-rotate';
import { PostHead, shownName } from '../post-head';
import { onRefreshPost, onUnlockPost, openDeleteToast } from './locked-post-actions';
import { useUnlockPrice } from './quota';

/**
 * Keeps a long post from filling the list; a tap on the card opens the post itself.
 */
const MAX_LINE_TEXT = 7;

/**
 * The picture and the preview are left out when their fields are empty. The line with the reply
 * count starts at 2, as a single comment is already seen in the preview: a count of 1 shows the
 * preview alone, 3 adds the line.
 */
export function OpenCard({ post }: { post: Post }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press
      testID="post"
      onPress={() => openPage('/post-detail', { postId: post.post_id })}
      style={[styles.card, theme.background.background1]}
    >
      <PostHead post={post} />
      <Font numberOfLines={MAX_LINE_TEXT} style={[theme.font.font14, styles.content]}>
        {post.content}
      </Font>
      {!!post.image_url_full && (
        <Avatar testID="post-picture" source={{ uri: post.image_url_full }} style={styles.picture} />
      )}
      {!!post.oldest_comment_content && (
        <View style={[styles.preview, { backgroundColor: theme.colors.field }]}>
          <Face address={post.oldest_comment_owner_avatar_full} size={24} />
          <Font numberOfLines={1} style={[theme.fontColor.color6, styles.fill]}>
            <Font style={theme.fontWeight.semibold}>{shownName(post.oldest_comment_owner_name)}</Font>
            {`  ${post.oldest_comment_content}`}
          </Font>
        </View>
      )}
      {post.total_reply_count > 1 && (
        <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
          {localize('createPost.viewReplies', { count: post.total_reply_count })}
        </Font>
      )}
    </Press>
  );
}

/** Apart from its card: a free unlock changes the count on all the others. */
const UnlockPrice = () => <PriceTag {...useUnlockPrice()} />;

/**
 * What runs on this post decides which buttons are off: an unlock stops all three, a change stops
 * the change button alone.
 */
export function LockedCard({ post }: { post: Post }) {
  const { theme } = useTheme();
  const { card, brandSoft, muted, faint, onBrand } = theme.colors;
  const localize = useLocalize();
  const id = post.post_id;
  // This selector and the next give a boolean for this id, so a card redraws when its own state
  // turns and not when another's does: setting unlockingId to 'a' redraws card 'a' and leaves 'b'
  // alone.
  const isUnlocking = useAppSelector((state) => state.post.unlockingId === id);
  const isChanging = useAppSelector((state) => state.post.changingIds.includes(id));
  // One element used twice, on either side of the source text. Both lines share the width that the
  // text leaves, up to 94 each.
  const rule = <View style={[styles.rule, { backgroundColor: faint }]} />;
  return (
    <LinearGradient testID="locked-post" colors={[card, brandSoft]} locations={[0.15, 1]} style={styles.card}>
      <PostHead post={post}>
        <View style={styles.actions}>
          <IconButton
            label={localize('createPost.changePopup.button2')}
            disabled={isUnlocking || isChanging}
            onPress={() => onRefreshPost(id)}
          >
            <LoadingRotate isLoading={isChanging}>
              <Icon399 color={muted} />
            </LoadingRotate>
          </IconButton>
          <IconButton
            label={localize('createPost.deletePopup.button2')}
            disabled={isUnlocking}
            onPress={() => openDeleteToast(id)}
          >
            <Icon400 color={muted} />
          </IconButton>
        </View>
      </PostHead>
      <View style={styles.unlock}>
        <Button
          title={localize('createPost.unlockPopup.button2')}
          icon={<Icon407 width={16} color={onBrand} />}
          busy={isUnlocking}
          disabled={isUnlocking}
          hitSlop={4}
          // Not returned: a recycled card would go on showing this post's spinner.
          onPress={() => void onUnlockPost(id)}
          style={styles.button}
          textStyle={theme.font.font14}
        />
        <UnlockPrice />
      </View>
      <View style={styles.source}>
        {rule}
        <Font style={[theme.fontColor.color6, styles.sourceText]}>{localize('community.fromRefresh')}</Font>
        {rule}
      </View>
    </LinearGradient>
  );
}

/**
 * Both kinds of card use the same card style, so a row keeps its margins when it is unlocked. The
 * negative margins of actions let the icon buttons reach into the card's padding, so they do not
 * make the head taller by their full height.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginTop: 12,
    padding: 16,
    borderRadius: 16,
    boxShadow: '0 2px 10px rgba(20,12,18,0.07)',
  },
  content: { lineHeight: 22 },
  picture: { width: 200, height: 200, borderRadius: 12 },
  preview: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  actions: { flexDirection: 'row', marginVertical: -2, marginEnd: -10 },
  unlock: { alignSelf: 'center', minWidth: 183, marginTop: 18 },
  button: { minHeight: 38 },
  source: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  sourceText: { flexShrink: 1, textAlign: 'center' },
  rule: { flex: 1, maxWidth: 94, height: StyleSheet.hairlineWidth },
});
