/*
 * Runs what happens inside a forum: reading and writing posts, voting, keeping favourites and
 * commenting. A request first finds its forum, post or comment through a lookup that takes the
 * call, then checks its input, and only then pays. Paid steps run inside createOnce, with the
 * charge in the callback, so a repeated request gets the earlier result without paying again.
 * Answers are built by a few row functions, and the paid ones add what the user has left. Posts
 * written by the user and by other members lie in the same table, and isOwnPost tells them apart.
 */
import {
  addMoreForumCommentApi,
  collectForumPostApi,
  createCorumCommentApi,
  createForumPostApi,
  deleteForumCommentApi,
  deleteForumPostApi,
  getCollectedForumPostApi,
  getForumCommentApi,
  getForumPostApi,
  getForumPostDetailApi,
  getMyForumPostApi,
  likeForumCommentApi,
  refreshForumPostApi,
  voteForumPostApi,
} from '../../src/core/api/forum';
import type { ForumAuthor, ForumComment, ForumPostItem } from '../../src/core/api/forum-records';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { list, pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import {
  forumPosts,
  isOwnPost,
  ownForum,
  postsIn,
  postsWhere,
  visibleComment,
  visiblePost,
  type Comment,
  type Forum,
  type Post,
} from '../records/forums';
import { compact } from '../rules/counts';
import { createOnce } from '../rules/create-once';
import { addComments, addPosts, BATCH, discuss, publish, userAs } from '../rules/forum-life';
import { chargeFor, remains } from '../rules/forum-prices';
import { shownText, shownTime } from '../rules/list-format';
import { ownRow } from '../rules/own-row';
import { userNamed } from '../testing/test-door';
import type { Author } from '../writer/forum/members';

const LONGEST_TITLE = 100;

/**
 * The kind of a post is not stored: having options is what makes it a poll.
 */
const typeOf = (post: Post): ForumPostItem['type'] => (post.options ? 'poll' : 'text');

/**
 * A colour marks an anonymous author, so is_anonymous and avatar_color come from the same field
 * and cannot disagree. Whether the author is the user has to be passed in, as posts and comments
 * record that differently.
 */
const authorFields = (author: Author, isOwn: boolean, { picture }: UserCall): ForumAuthor => ({
  name: author.name,
  avatar_full: picture(author.picture),
  avatar_color: author.color ?? '',
  is_anonymous: !!author.color,
  is_self: isOwn,
});

/**
 * A poll is listed by its content, a text post by its title. A title of nothing but spaces counts
 * as missing, and the content takes its place.
 */
const postRows = (posts: Post[], call: UserCall): ForumPostItem[] =>
  posts.map((post) => ({
    forum_post_id: post.id,
    type: typeOf(post),
    content: shownText(post.options ? post.content : post.title.trim() || post.content),
    view: compact(post.views),
    time_str: shownTime(post.at, call),
  }));

const commentRows = (comments: Comment[], call: UserCall): ForumComment[] =>
  comments.map((comment) => ({
    ...authorFields(comment.author, comment.isOwn, call),
    commentId: comment.id,
    content: comment.content,
    like_num_str: String(comment.likes),
    is_liked: comment.isLiked,
    parent_name: comment.parentName,
  }));

/** Gives the comments that `add` charges for. A retry gets the first of them, and all that has come since. */
function commentOnce(call: UserCall, post: Post, body: Record<string, unknown>, add: () => Comment[]) {
  // This map exists just for the lookup in createOnce. Adding to it would store nothing; `add`
  // itself has to put its comments into post.comments.
  const rows = new Map(post.comments.map((comment) => [comment.id, comment]));
  // `add` must return at least one comment, and the first must be the very object that
  // post.comments holds, since indexOf compares by identity.
  const first = createOnce(call, rows, body, () => add()[0]!);
  // With 7 comments before and 7 new ones, the first new one has index 7, and the answer holds the
  // 8th to the 14th. If two more have come by the time of a retry, it holds 9.
  const added = post.comments.slice(post.comments.indexOf(first));
  return { items: commentRows(added, call), ...remains(call) };
}

function postPage(forum: Forum, paging: Parameters<typeof pageOf>[1], call: UserCall) {
  const all = postsIn(call.state, forum);
  // Hot posts are not paged and come with every page, while the others are cut to the page. The
  // total counts both groups.
  const [hot, others] = [all.filter(({ isHot }) => isHot), all.filter(({ isHot }) => !isHot)];
  return {
    title: forum.topic,
    hotItems: postRows(hot, call),
    items: postRows(pageOf(others, paging), call),
    total: all.length,
  };
}

/** What happens inside a forum: posts, votes, favourites and comments. */
export const forumPostList: Area = {
  answers: [
    answer(getForumPostApi, (body, call) => postPage(ownForum(call, body.forumId), body, call)),

    answer(refreshForumPostApi, (body, call) => {
      const forum = ownForum(call, body.forumId);
      // createOnce keeps one row per request, so the first post stands for the whole batch. Its
      // result is not needed here because the page below is read afresh.
      createOnce(call, forumPosts(call.state), body, () => {
        chargeFor(call, 'refresh');
        return addPosts(call, forum, BATCH)[0]!;
      });
      // The empty paging leaves out whatever page the request named, since the new posts are to be
      // seen from the start.
      return { ...postPage(forum, {}, call), ...remains(call) };
    }),

    answer(createForumPostApi, (body, call) => {
      const forum = ownForum(call, body.forumId);
      const texts = { title: text(body.title), content: text(body.content, Infinity) };
      // Either the title or the content is enough. This test and the one for length stand before
      // createOnce, so a refused post costs nothing.
      if (!(texts.title + texts.content).trim()) refuse(400, 'A post needs some text.');
      if (texts.title.length > LONGEST_TITLE) refuse(400, 'The title is too long.');
      const isAnonymous = body.isAnonymous === true;
      const post = createOnce(call, forumPosts(call.state), body, () => {
        chargeFor(call, 'post');
        return publish(call, forum, texts, isAnonymous);
      });
      // Matters for a retry, where publish does not run again: if the user changed the text or the
      // anonymity before resending, the stored post takes over the change at no further charge.
      Object.assign(post, texts, { author: userAs(call, post, isAnonymous) });
      return { ids: [post.id], ...remains(call) };
    }),

    answer(getForumPostDetailApi, ({ forumPostId }, call) => {
      const post = visiblePost(call, forumPostId);
      // Shows under which name and picture the user would comment here without being anonymous,
      // even if the post itself is anonymous.
      const user = userAs(call, post, false);
      // Every opening counts, also repeated ones and those of the user's own posts.
      post.views += 1;
      return {
        ...authorFields(post.author, isOwnPost(post), call),
        type: typeOf(post),
        title: post.title,
        content: post.content,
        time_str: shownTime(post.at, call),
        is_collected: !!post.collectedAt,
        options: post.options,
        chosen: post.chosen,
        user_name_for_comment: user.name,
        user_avatar_full_for_comment: call.picture(user.picture),
      };
    }),

    answer(voteForumPostApi, ({ forumPostId, chosenId }, call) => {
      const post = visiblePost(call, forumPostId);
      const option =
        post.options?.find(({ id }) => id === chosenId) ?? refuse(400, 'There is no such option.');
      // The same vote again, after a lost reply, is no error.
      if (post.chosen === option.id) return null;
      // A vote is final: once option-1 is chosen, option-2 is refused. Together with the test
      // above, this lets the count rise at most once per post.
      if (post.chosen) refuse(400, 'You have voted already.');
      post.chosen = option.id;
      option.vote_count += 1;
      return null;
    }),

    answer(collectForumPostApi, ({ forumPostId, isCollected }, call) => {
      // The time serves both as the mark and as the order of the favourites. Collecting a post
      // again renews it and brings the post to the top.
      visiblePost(call, forumPostId).collectedAt = isCollected === true ? call.now : undefined;
      return null;
    }),

    answer(deleteForumPostApi, ({ forumPostId }, call) => {
      const post = ownRow(call, forumPosts(call.state), forumPostId);
      // A post that is already gone counts as deleted, so a second request after a lost reply is
      // no error.
      if (!post) return null;
      // Posts of other members also belong to the user's forum and pass ownRow, so authorship
      // needs its own test.
      if (!isOwnPost(post)) refuse(400, 'Only your own posts can be deleted.');
      forumPosts(call.state).delete(post.id);
      return null;
    }),

    answer(getMyForumPostApi, (body, call) => {
      // userId alone would also match what other members wrote in the user's forums.
      const own = postsWhere(call.state, (post) => post.userId === call.user.id && isOwnPost(post));
      return { items: postRows(pageOf(own, body), call) };
    }),

    answer(getCollectedForumPostApi, (body, call) => {
      const kept = postsWhere(call.state, (post) => post.userId === call.user.id && !!post.collectedAt);
      // The filter above has left only posts with a time, which is what the assertions rely on.
      kept.sort((a, b) => b.collectedAt! - a.collectedAt!);
      return { items: postRows(pageOf(kept, body), call) };
    }),

    answer(getForumCommentApi, (body, call) => {
      const { comments } = visiblePost(call, body.forumPostId);
      return { items: commentRows(pageOf(comments, body), call), total: comments.length };
    }),

    answer(createCorumCommentApi, (body, call) => {
      const post = visiblePost(call, body.forumPostId);
      const content = text(body.content);
      if (!content.trim()) refuse(400, 'A comment needs some text.');
      const parent = post.comments.find(({ id }) => id === body.parentId);
      // The parent is looked for in this post alone, so an answer to a comment elsewhere is
      // refused, before anything is charged.
      if (body.parentId && !parent) refuse(404, 'There is no such comment.');
      return commentOnce(call, post, body, () => {
        chargeFor(call, 'comment');
        return discuss(call, post, content, body.isAnonymous === true, parent);
      });
    }),

    answer(addMoreForumCommentApi, (body, call) => {
      // Shares commentOnce with writing a comment, so a retry finds the first comment of its batch
      // and gets that one and those after it.
      const post = visiblePost(call, body.forumPostId);
      return commentOnce(call, post, body, () => {
        chargeFor(call, 'moreComments');
        return addComments(call, post, BATCH);
      });
    }),

    answer(likeForumCommentApi, ({ forumCommentId, isLiked }, call) => {
      // Sets the state instead of switching it, so sending the same like twice leaves it as it is.
      visibleComment(call, forumCommentId).comment.isLiked = isLiked === true;
      return null;
    }),

    answer(deleteForumCommentApi, ({ forumCommentId }, call) => {
      // The request names no post, so all posts of the user are gone through. An unknown id
      // changes nothing, and answers to the deleted comment stay.
      for (const post of postsWhere(call.state, ({ userId }) => userId === call.user.id))
        post.comments = post.comments.filter(({ id }) => id !== forumCommentId);
      return null;
    }),
  ],

  seeds: {
    /** One more post in `forumId`, with `comments` comments; with `votes` it is a poll. Answers its id. */
    'forum-post'(body, service, anybody) {
      const call = { ...anybody, user: userNamed(body, service) };
      const post = addPosts(call, ownForum(call, body.forumId), 1)[0]!;
      const votes = list(body.votes).map((count, index) => ({
        id: `option-${index + 1}`,
        text: `Option ${index + 1}`,
        vote_count: whole(count),
      }));
      // Comments and their counter are emptied before addComments runs, so the comments that the
      // new post came with do not add to the number asked for. Without votes the options become
      // undefined, which makes it a text post.
      Object.assign(post, { comments: [], written: 0, options: votes.length ? votes : undefined });
      addComments(call, post, whole(body.comments, BATCH));
      return { id: post.id };
    },
  },
};
