/*
 * Answers one person's profile, with its figures counted from the shared tables at the time of the
 * call instead of being stored on the user. The viewer may be missing, and both the follow status
 * and the count of characters depend on who is looking.
 */
import { getUserProfileInfoApi } from '../../src/core/api/user';
import type { Area } from '../area';
import { answerAnybody } from '../http/answer';
import { text } from '../http/input';
import { conversations } from '../records/conversations';
import { roles } from '../records/roles';
import { followers, follows, users } from '../records/users';

/**
 * Walks through the whole table on each call, so the cost grows with all rows and not with this
 * person's.
 */
const count = <Row>(rows: Map<string, Row>, wanted: (row: Row) => boolean) =>
  [...rows.values()].filter(wanted).length;

export const profile: Area = {
  answers: [
    // Also asked by people who open a shared link without being signed in.
    answerAnybody(getUserProfileInfoApi, ({ targetUserId }, { state, user: viewer, picture }) => {
      const user = users(state).get(text(targetUserId));
      if (!user) return null;
      // False for a guest, who then gets the public characters counted. Owners also have their
      // unpublished ones counted, but not those marked 'deleted'.
      const isOwn = viewer?.id === user.id;
      return {
        id: user.id,
        user_name: user.user_name,
        user_avatar: user.user_avatar,
        user_avatar_full: picture(user.user_avatar),
        user_intro: user.user_intro,
        user_gender: user.user_gender,
        user_status: user.user_status,
        follow_status: viewer && follows(state).has(`${viewer.id}>${user.id}`) ? 'follow' : 'unfollow',
        follow_num: followers(state, user),
        following_num: count(follows(state), (row) => row.userId === user.id),
        chats: count(conversations(state), (row) => row.userId === user.id),
        characters: count(
          roles(state),
          (role) =>
            role.creator_id === user.id &&
            role.role_status !== 'deleted' &&
            (isOwn || role.role_status === 'public'),
        ),
      };
    }),
  ],
};
