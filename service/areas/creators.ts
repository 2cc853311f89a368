/*
 * Answers requests about creators and the people who follow them: whose characters to list, whom a
 * user follows or blocks, and how creators rank. Follows and blocks are rows whose key reads
 * `user>target`, so one lookup tells whether somebody follows or blocks another, and the direction
 * matters. The paged lists are filtered and sorted in full before `pageOf` cuts them. Ranks are
 * not stored but worked out from the records on each request.
 */
import type { CreatorRow } from '../../src/core/api/creator-records';
import { getFollowedCreatorRoleListApi } from '../../src/core/api/role';
import {
  blockUserApi,
  followUserApi,
  getFollowedCreatorListApi,
  getUserProfileRoleCardListApi,
  getUserRankingApi,
} from '../../src/core/api/user';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { collectedBy } from '../records/collects';
import { draftsTile } from '../records/role-drafts';
import { pendingEdits, roles, type Role } from '../records/roles';
import { blocks, followers, follows, users, type User } from '../records/users';
import { compact } from '../rules/counts';
import { follow } from '../rules/fans';
import { publicRoles, roleCard } from '../rules/role-cards';
import { talkedSince } from '../rules/talked-since';
import { sampleCreators } from '../sample/creators';
import type { State } from '../state';
import { userNamed } from '../testing/test-door';

const SUGGESTED = 8;
const RANKED = 20;

/** Ids of the followed creators, the last one followed first. */
const followedBy = (state: State, userId: string) =>
  [...follows(state).values()]
    .filter((row) => row.userId === userId)
    .map((row) => row.targetId)
    .reverse();

/**
 * Filters the whole public list on each call, and `suggestions` and `ranking` call it for one
 * creator after another.
 */
const rolesOf = (call: UserCall, creator: User): Role[] =>
  publicRoles(call).filter((role) => role.creator_id === creator.id);

const creatorRow = (call: UserCall, creator: User): CreatorRow => ({
  id: creator.id,
  creator_id: creator.id,
  creator_name: creator.user_name,
  creator_avatar_full: call.picture(creator.user_avatar),
  follower_num_string: compact(followers(call.state, creator)),
  character_num_string: compact(rolesOf(call, creator).length),
  is_followed: follows(call.state).has(`${call.user.id}>${creator.id}`),
});

/** A character as its maker's list shows it. */
const ownCard = (role: Role, call: UserCall) => ({
  ...roleCard(role, call),
  is_pending: pendingEdits(call.state).has(role.id),
  creator_recommend: role.show_recommend ? 'yes' : '',
});

/** Creators with something to show, the best known first. */
function suggestions(call: UserCall): User[] {
  const { state, user } = call;
  return [...users(state).values()]
    .filter(({ id, user_status }) => id !== user.id && user_status === 'authenticated')
    .filter(({ id }) => !follows(state).has(`${user.id}>${id}`) && !blocks(state).has(`${user.id}>${id}`))
    .filter((creator) => rolesOf(call, creator).length)
    .sort((a, b) => followers(state, b) - followers(state, a))
    .slice(0, SUGGESTED);
}

const another = ({ state, user }: UserCall, id: unknown): User => {
  const target = users(state).get(text(id)) ?? refuse(404, 'There is no such user.');
  return target.id === user.id ? refuse(400, 'That is you.') : target;
};

/** A creator shows the chats that the chosen list goes by: of the last day where it is about trends, else all. */
export function ranking(call: UserCall, type: string) {
  const days = type === 'week_msg' ? 1 : Infinity;
  // Any type but 'total_follower' ranks by chats, so an unknown one goes by the chats of all time.
  const by = type === 'total_follower' ? 'fans' : 'chats';
  // Chats are rounded after adding up, so fractions are not lost per character: 2.4 and 2.4 give
  // 5, not 4. The sort is stable and ranks are positions, so creators with equal counts get
  // successive ranks in the order of the records.
  const entries = [...users(call.state).values()]
    .map((creator) => ({ creator, own: rolesOf(call, creator) }))
    .filter(({ creator, own }) => creator.user_status === 'authenticated' && own.length)
    .map(({ creator, own }) => ({
      creator,
      characters: own.length,
      chats: Math.round(own.reduce((sum, role) => sum + talkedSince(call, role, days), 0)),
      fans: followers(call.state, creator),
    }))
    .sort((a, b) => b[by] - a[by])
    .map(({ creator, characters, chats, fans }, index) => ({
      id: creator.id,
      user_name: creator.user_name,
      user_avatar_full: call.picture(creator.user_avatar),
      rank_str: String(index + 1),
      ...rankChange(creator, index),
      chat_num_str: compact(chats),
      role_num_str: compact(characters),
      follower_num_str: compact(fans),
    }));
  // `self` is looked up in the uncut list, so somebody in place 37 still learns their rank. It is
  // undefined for users who are not ranked at all.
  return { items: entries.slice(0, RANKED), self: entries.find(({ id }) => id === call.user.id) };
}

/** No earlier rankings are kept: sample creators bring their move along, everybody else is new. */
function rankChange({ id }: User, above: number) {
  const { rank_change_type = 'new', rank_change = 0 } =
    sampleCreators.find((sample) => sample.id === id) ?? {};
  // Nobody fell further than from the top.
  const isImpossible = rank_change_type === 'down' && rank_change > above;
  // At index 2, two creators stand above: a fall by 2 means coming from the top and is kept, while
  // a fall by 3 becomes 'unchanged'.
  return isImpossible ? { rank_change_type: 'unchanged', rank_change: 0 } : { rank_change_type, rank_change };
}

export const creators: Area = {
  answers: [
    answer(getUserProfileRoleCardListApi, (body, call) => {
      const { state, user } = call;
      const all = roles(state);
      if (body.type === 'role-collected') {
        // An id without a stored character is dropped, and so are characters whose maker the user
        // has blocked. This happens before paging, so neither leaves a gap in a page.
        const kept = collectedBy(state, user.id)
          .flatMap((id) => all.get(id) ?? [])
          .filter((role) => !blocks(state).has(`${user.id}>${role.creator_id}`));
        return { items: pageOf(kept, body).map((role) => roleCard(role, call)) };
      }
      const owner = text(body.targetUserId) || user.id;
      const theirs = [...all.values()].filter((role) => role.creator_id === owner);
      // Makers see everything of theirs that is not deleted, banned characters included; others
      // get what `publicRoles` lets through. Creation times are compared as text, which matches
      // their order in time as long as all are written in the same ISO form.
      const made = (
        owner === user.id
          ? theirs.filter((role) => role.role_status !== 'deleted')
          : publicRoles(call, theirs)
      ).sort((a, b) => b.created_at.localeCompare(a.created_at));
      if (owner !== user.id) return { items: pageOf(made, body).map((role) => roleCard(role, call)) };
      // The tile for drafts goes in front before paging, so where there is one it takes up a place
      // on the first page.
      return { items: pageOf([...draftsTile(call), ...made.map((role) => ownCard(role, call))], body) };
    }),

    answer(followUserApi, (body, call) => {
      const creator = another(call, body.targetUserId);
      // Any other action ends the follow, and ending one that does not exist changes nothing.
      if (body.action === 'follow') follow(call, creator);
      else follows(call.state).delete(`${call.user.id}>${creator.id}`);
      return null;
    }),

    answer(blockUserApi, (body, call) => {
      const { state, user, now } = call;
      const { id } = another(call, body.blockUserId);
      blocks(state).set(`${user.id}>${id}`, { userId: user.id, targetId: id, at: now });
      // A block ends the follow in this direction; whether the other person follows the user is
      // left alone.
      follows(state).delete(`${user.id}>${id}`);
      return null;
    }),

    answer(getFollowedCreatorListApi, (body, call) => {
      const followed = followedBy(call.state, call.user.id).flatMap((id) => users(call.state).get(id) ?? []);
      return { items: pageOf(followed, body).map((creator) => creatorRow(call, creator)) };
    }),

    answer(getFollowedCreatorRoleListApi, (body, call) => {
      const followed = new Set(followedBy(call.state, call.user.id));
      const made = publicRoles(call)
        .filter((role) => followed.has(role.creator_id))
        .sort((a, b) => b.created_at.localeCompare(a.created_at));
      // Suggestions go out with each page, also when nobody is followed yet.
      return {
        items: pageOf(made, body).map((role) => roleCard(role, call)),
        recommends: suggestions(call).map((creator) => creatorRow(call, creator)),
      };
    }),

    answer(getUserRankingApi, ({ type }, call) => ranking(call, text(type))),
  ],

  seeds: {
    /** `userId` follows the first `count` sample creators; answers them, the last one followed first. */
    follows(body, service, { now }) {
      const { id: userId } = userNamed(body, service);
      const followed = sampleCreators.slice(0, whole(body.count, 1));
      // All rows get the same time, so their order rests on insertion, which `followedBy`
      // reverses. The reply is reversed in the same way.
      for (const { id } of followed)
        follows(service.state).set(`${userId}>${id}`, { userId, targetId: id, at: now });
      return followed.map(({ id, user_name }) => ({ id, user_name })).reverse();
    },
  },
};
