/*
 * Loads a post and shows it with its comments, and handles collecting and voting. The post lives
 * in useLoad and the comments in useThread, both held here so that retry and the loading cover can
 * look at the two together. Collecting and voting write their result into the loaded post through
 * show, and the title bar, text and poll are drawn again from it.
 */
import { StyleSheet, View } from 'react-native';

import { optimistic, toggleOnServer } from '@/actions/optimistic';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { collectForumPostApi, getForumPostDetailApi, voteForumPostApi } from '@/core/api/forum';
import type { ForumPostDetail } from '@/core/api/forum-records';
import { FORUM_VOTE, FORUMPOST_FAVOR } from '@/core/event-names';
import type { RouteParams } from '@/core/routes';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon380, Icon382 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { Discussion } from './discussion';
import { PostBody } from './post-body';
import { useThread } from './use-thread';

/** One post with its comments. */
export function CommentNoteDetail({ forumPostId = '' }: RouteParams<'/forum-note-detail'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // A function rather than a constant, so the user id is read at the moment of each call.
  const onPost = () => ({ forumPostId, userId: currentUserId() });
  const getForumPostDetail = async () => {
    const { code, data } = await getForumPostDetailApi(onPost());
    // A refusal and a reply without data both end as undefined.
    return code === 0 && data ? data : undefined;
  };
  const { data: post, phase, reload, change } = useLoad({ load: getForumPostDetail });
  const thread = useThread(forumPostId);
  // Merges into the post as it is at that moment, so a vote and a collect that overlap do not undo
  // each other's fields.
  const show = (fields: Partial<ForumPostDetail>) => change((now) => ({ ...now, ...fields }));

  // Both requests run side by side. The thread is asked again only if its first page failed, so
  // comments that did load are not requested a second time.
  const retry = () => Promise.all([reload(), thread.phase === 'firstFailed' && thread.loadPage()]);

  const onCollect = () => {
    void triggerEvent(FORUMPOST_FAVOR);
    // The key names the post, which keeps toggles of different posts apart. Both functions use the
    // value passed to them, since post in this closure still has the old one.
    void toggleOnServer(`forum-collect:${forumPostId}`, {
      isOn: !post?.is_collected,
      show: (is_collected) => show({ is_collected }),
      call: (isCollected) => collectForumPostApi({ ...onPost(), isCollected }),
    });
  };

  const onVote = (chosenId: string) => {
    void triggerEvent(FORUM_VOTE);
    // One vote per post: once an option is chosen, a further tap is still reported as an event but
    // changes nothing.
    if (post?.chosen) return;
    // Setting chosen is also what makes PostBody show the shares. Undoing clears it, which is the
    // state before the vote, as the check above lets only an unvoted post through.
    void optimistic(
      () => show({ chosen: chosenId }),
      () => voteForumPostApi({ ...onPost(), chosenId }),
      () => show({ chosen: '' }),
    );
  };

  // The discussion appears as soon as there is a post, but the loading cover stays until the first
  // page of comments has settled too.
  return (
    <View style={[styles.page, theme.background.background1]}>
      <Navigation
        title={post?.title}
        right={
          post && (
            <IconButton
              label={localize('common.spoken.collect')}
              aria-selected={post.is_collected}
              onPress={onCollect}
              style={styles.collect}
            >
              {post.is_collected ? (
                <Icon380 width={24} height={24} color={theme.colors.brand} />
              ) : (
                <Icon382 color={theme.colors.text} />
              )}
            </IconButton>
          )
        }
      />
      {post && (
        <Discussion post={post} thread={thread}>
          <PostBody post={post} onVote={onVote} />
        </Discussion>
      )}
      {phase === 'failed' && <LoadFailed onRetry={retry} />}
      <Loading
        visible={phase === 'loading' || thread.phase === 'first'}
        bgConfig={theme.background.background1}
      />
      <MsgLimitPopup />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, collect: { minWidth: 50, paddingRight: 6 } });
