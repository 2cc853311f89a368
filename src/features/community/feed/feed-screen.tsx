/*
 * Lays out the community tab: header, banner, the paged list of posts, the button to the create
 * page and the popups. useFeed owns the loading and hands over the list. The list's reload and the
 * banner both end in askForNewPosts; they differ in the event they log and in the banner's jump to
 * the top. The view ref serves that jump and useScrollToPost alike. PostConfirms takes no props,
 * as the cards open its questions through the store.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { Post } from '@/core/api/post-records';
import { POST_REFRESH, POST_REFRESH_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon404, Icon407 } from '@/icons/icon-set';
import { Icon96 } from '@/icons/icon-set-2';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { LoadingRotate } from '../loading-rotate';
import { FeedHeader } from './feed-header';
import { PostConfirms } from './feed-popups';
import { LockedCard, OpenCard } from './post-card';
import { useFeed, useScrollToPost } from './use-feed';
import { WelcomeGiftPopup } from './welcome-gift-popup';

// Outside the screen: a new function at each drawing would redraw every card.
const renderPost = ({ item }: { item: Post }) =>
  item.is_locked ? <LockedCard post={item} /> : <OpenCard post={item} />;
/**
 * FlashList reuses the views of a row for rows of the same type, so a locked card is not made out
 * of an open one, whose layout differs.
 */
const kindOfPost = (post: Post) => (post.is_locked ? 'locked' : 'open');

/** The community tab: the user's private feed. */
export function CommunityFeed() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { list, isBusy, askForNewPosts } = useFeed();
  const view = useRef<FlashListRef<Post>>(null);
  useScrollToPost(view);

  // Stands in for the list's own reload, except in the phase firstFailed: a retry there loads the
  // feed without asking for new posts.
  const onPull = () => {
    void triggerEvent(POST_REFRESH);
    return askForNewPosts();
  };
  const onBanner = () => {
    void triggerEvent(POST_REFRESH_CLICK);
    // That is where the new posts arrive.
    view.current?.scrollToOffset({ offset: 0, animated: false });
    return askForNewPosts();
  };

  // The banner is left out while there are no rows.
  return (
    <>
      <FeedHeader />
      {list.items.length > 0 && <Banner isBusy={isBusy} onPress={onBanner} />}
      <PagedList
        ref={view}
        list={list.phase === 'firstFailed' ? list : { ...list, reload: onPull }}
        renderItem={renderPost}
        getItemType={kindOfPost}
        empty={
          <View style={styles.empty}>
            <EmptyState picture={<Illustration name="posts" />} text={localize('community.empty.label')} />
          </View>
        }
        footer={<View style={styles.belowButton} />}
      />
      <IconButton
        label={localize('createPost.pageTitle')}
        onPress={() => openPage('/create-post')}
        style={styles.create}
      >
        <Icon96 width={50} height={50} color={theme.colors.brandFill} />
      </IconButton>
      <PostConfirms />
      <WelcomeGiftPopup />
      <MsgLimitPopup />
    </>
  );
}

/**
 * Reads hasNewPosts itself, so a change of the flag redraws the banner without the screen. While
 * the flag is false the banner is a plain line that cannot be pressed.
 */
function Banner({ isBusy, onPress }: { isBusy: boolean; onPress: () => unknown }) {
  const { theme } = useTheme();
  const { brand, brandSoft, muted, soft } = theme.colors;
  const localize = useLocalize();
  const hasNewPosts = useAppSelector(({ post }) => post.hasNewPosts);
  if (!hasNewPosts)
    return (
      <View style={[styles.banner, { backgroundColor: soft }]}>
        <Icon407 width={16} color={muted} />
        <Font style={[theme.font.font14, theme.fontColor.color6, styles.tip]}>
          {localize('createPost.nonewPostTips')}
        </Font>
      </View>
    );
  // Switched off during a load: askForNewPosts would ignore the press, but onBanner would still
  // log it and jump to the top.
  return (
    <Press disabled={isBusy} onPress={onPress} style={[styles.banner, { backgroundColor: brandSoft }]}>
      <LoadingRotate isLoading={isBusy}>
        <Icon404 width={16} height={16} color={brand} />
      </LoadingRotate>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1, styles.tip]}>
        {localize('createPost.newPostTips')}
      </Font>
    </Press>
  );
}

/**
 * The create button is taken out of the layout and floats over the list. belowButton adds 64 of
 * empty space after the last card, so that card can be scrolled further up from behind the button.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  tip: { flexShrink: 1 },
  empty: { paddingTop: 100 },
  belowButton: { height: 64 },
  create: {
    position: 'absolute',
    right: 20,
    bottom: 25,
    borderRadius: 25,
    boxShadow: '0 4px 14px rgba(20,12,18,0.25)',
  },
});
