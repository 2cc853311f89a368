/*
 * Puts together the page of one post: a paged list of comments with the post as its header, a bar
 * to write in, and one menu shared by the post and its comments. The data and the calls to the
 * service live in usePostDetail; the component turns taps into calls on it. The list and the bar
 * are held by ref, since scrolling and starting a reply are commands and not state. Until a first
 * load succeeds there is no post, and the more button, the header and the comment bar wait for it.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { deletePostApi } from '@/core/api/post';
import { MAX_COMMENT_LENGTH, type PostComment } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { NO_REPLY } from '@/core/endpoint';
import { POST_COMMENT_COPY, POST_COPY, POST_DELETE, POST_DETAIL_MORE } from '@/core/event-names';
import { goBack, useLeaveIfOpen } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon371, Icon375, Icon69 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { CommentBar, type CommentBarHandle } from '@/ui/form/comment-bar';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { LoadingOverlay } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Face } from '@/ui/pictures/face';
import { Illustration } from '@/ui/pictures/illustration';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { useBusy } from '@/ui/use-busy';
import { useCopy } from '@/ui/use-copy';

import { shownName } from '../post-head';
import { CommentThread } from './comment-thread';
import { PostSummary } from './post-summary';
import { usePostDetail, type PlacedComment } from './use-post-detail';
import { useReplyScroll } from './use-reply-scroll';

export function CommentPostDetail({ postId }: { postId: string }) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  const avatar = useAppSelector(({ user }) => user.user?.user_avatar_full);
  const { post, list, threads, isSorting, ...detail } = usePostDetail(postId);
  const { isDeleting, deletePost } = useDeletePost(postId);
  // Without a comment the menu is the post's.
  const { chosen, openMenu, menu } = useRowMenu<PlacedComment | undefined>();
  const { toClipboard } = useCopy({});
  const view = useRef<FlashListRef<PostComment>>(null);
  // The comment being answered is not kept in this component's state. It is given to the bar
  // through write, and comes back as the argument `to` of placeholder and onSend; without it the
  // text is a new top-level comment.
  const bar = useRef<CommentBarHandle<PlacedComment>>(null);
  const keepInSight = useReplyScroll(view);

  const onMore = (event: GestureResponderEvent) => {
    void triggerEvent(POST_DETAIL_MORE);
    openMenu(event, undefined);
  };
  const onCopy = () => {
    void triggerEvent(chosen ? POST_COMMENT_COPY : POST_COPY);
    // The chosen comment comes first, then the post.
    return toClipboard((chosen?.comment ?? post)?.content ?? '');
  };
  // Deleting the post shows the overlay and leaves the page. Deleting a comment does neither:
  // usePostDetail takes the row or reply out once the service agrees, and ignores a second delete
  // of the same id until then.
  const onDelete = () => (chosen ? detail.handleDeleteComment(chosen) : deletePost());
  const onReply = ({ nativeEvent }: GestureResponderEvent, to: PlacedComment) => {
    // The height has to be noted before the bar is told to write: useReplyScroll drops it if the
    // keyboard is already up, and uses it once the keyboard has come. A tap at 700 with the
    // keyboard's top at 500 gives 700 - (500 - 84) = 284, the distance that the list then scrolls.
    keepInSight(nativeEvent.pageY);
    bar.current?.write(to);
  };
  const onSend = async (text: string, to?: PlacedComment) => {
    const isSent = await detail.submitComment(text, to);
    // Only a new top-level comment that was taken moves the list to its start. A reply goes into
    // the thread that the user is looking at, and a failed send must not lose their place.
    if (isSent && !to) view.current?.scrollToOffset({ offset: 0, animated: true });
    return isSent;
  };
  const placeholder = (to?: PlacedComment) =>
    to
      ? `${localize('createPost.replyBtn')} @${shownName(to.comment.owner_name)}`
      : localize('createPost.inputPlaceHolder');

  return (
    <>
      <Navigation
        title={localize('posts.pageTitle.label')}
        right={
          post && (
            <IconButton label={localize('common.spoken.more')} onPress={onMore} style={styles.more}>
              <Icon375 width={24} height={24} color={colors.text} />
            </IconButton>
          )
        }
      />
      <PagedList
        ref={view}
        // While the order changes, the rows pale in place of the pull-down's animation.
        list={isSorting ? { ...list, phase: 'idle' } : list}
        header={
          post && <PostSummary post={post} sort={detail.sort} isSorting={isSorting} onSort={detail.sortBy} />
        }
        renderItem={({ item }) => (
          <View pointerEvents={isSorting ? 'none' : 'auto'} style={isSorting && styles.pale}>
            <CommentThread
              root={item}
              thread={threads.threadOf(item)}
              onShow={threads.showSecondComment}
              onHide={threads.hideSecondComment}
              onMenu={openMenu}
              onReply={onReply}
            />
          </View>
        )}
        empty={
          <EmptyState
            picture={<Illustration name="comments" />}
            text={`${localize('role.comment.label')}\n${localize('role.comment.label2')}`}
          />
        }
      />
      {post && (
        <CommentBar
          ref={bar}
          maxLength={MAX_COMMENT_LENGTH}
          leading={<Face address={avatar} size={36} />}
          placeholder={placeholder}
          onSend={onSend}
        />
      )}
      <AnchoredMenu
        {...menu}
        items={[
          {
            label: localize('posts.copyButton.label'),
            icon: <Icon69 color={colors.text} />,
            onPress: onCopy,
          },
          {
            label: localize('forum.deleteBtn'),
            icon: <Icon371 color={colors.bad} />,
            danger: true,
            onPress: onDelete,
          },
        ]}
      />
      <LoadingOverlay visible={isDeleting} />
      <MsgLimitPopup />
    </>
  );
}

/**
 * Gives the delete action and its busy flag, which drives the overlay on the page.
 */
function useDeletePost(postId: string) {
  const leaveIfOpen = useLeaveIfOpen();
  const [isDeleting, run] = useBusy();
  const handleDeletePost = async () => {
    void triggerEvent(POST_DELETE);
    const { code } = await withTimeout(deletePostApi({ postId }), NO_REPLY);
    // On any code but 0 no event goes out and the page stays open, so the delete can be tried
    // again.
    if (code !== 0) return;
    appEvents.emit('post-delete', { postId });
    // The reply may come after the user has left this page, when a plain goBack would close a
    // different one. So goBack is handed over to be run conditionally.
    leaveIfOpen(goBack);
  };
  return { isDeleting, deletePost: () => run(handleDeletePost) };
}

/**
 * A row gets pale together with pointerEvents 'none' while a new order loads: the rows and their
 * open threads are about to be replaced, so taps on them should not start anything.
 */
const styles = StyleSheet.create({ more: { minWidth: 50 }, pale: { opacity: 0.5 } });
