import { randomUUID } from 'node:crypto';

import type { CreatorRow } from '../../src/core/api/creator-records';
import { getFollowedCreatorRoleListApi } from '../../src/core/api/role';
import {
  blockUserApi,
  followUserApi,
  getFollowedCreatorListApi,
  getUserProfileRoleCardListApi,
  getUserRankingApi,
} from '../../src/core/api/user';
import { answer, type UserCall } from '../answer';
import type { Area } from '../areas';
import { compact } from '../counts';
import { pageOf, text } from '../input';
import { collectedBy } from '../records/collects';
import { notices } from '../records/notices';
import { roles, type Role } from '../records/roles';
import { blocks, follows, users, type User } from '../records/users';
import { refuse } from '../refusal';
import { publicRoles, roleCard } from '../role-cards';
import { sampleCreators } from '../sample/creators';
import type { State } from '../state';
import { talkedSince } from '../talked-since';

const SUGGESTED = 8;
const RANKED = 20;

const followers = (state: State, { id, outside_followers }: User) =>
  outside_followers + [...follows(state).values()].filter((row) => row.targetId === id).length;

/** Ids of the followed creators, the last one followed first. */
const followedBy = (state: State, userId: string) =>
  [...follows(state).values()]
    .filter((row) => row.userId === userId)
    .map((row) => row.targetId)
    .reverse();

const rolesOf = (call: UserCall, creator: User): Role[] =>
  publicRoles(call, roles(call.state).values()).filter((role) => role.creator_id === creator.id);

const creatorRow = (call: UserCall, creator: User): CreatorRow => ({
  id: creator.id,
  creator_id: creator.id,
  creator_name: creator.user_name,
  creator_avatar_full: call.picture(creator.user_avatar),
  follower_num_string: compact(followers(call.state, creator)),
  character_num_string: compact(rolesOf(call, creator).length),
  is_followed: follows(call.state).has(`${call.user.id}>${creator.id}`),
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

function follow(call: UserCall, creator: User) {
  const { state, user, now, emitTo } = call;
  const id = `${user.id}>${creator.id}`;
  if (follows(state).has(id)) return;
  follows(state).set(id, { userId: user.id, targetId: creator.id, at: now });
  const notice = {
    id: randomUUID(),
    userId: creator.id,
    type: 'Followers' as const,
    title: 'New follower',
    content: `*${user.user_name}* follows you now.`,
    from_user_id: user.id,
    at: now,
    is_read: false,
  };
  notices(state).set(notice.id, notice);
  emitTo(creator.id, 'newNotification', { type: notice.type });
}

const another = ({ state, user }: UserCall, id: unknown): User => {
  const target = users(state).get(text(id)) ?? refuse(404, 'There is no such user.');
  return target.id === user.id ? refuse(400, 'That is you.') : target;
};

/** How many talks, or followers, put a creator where they stand. */
const SCORES: Record<string, (call: UserCall, creator: User) => number> = {
  total_msg: (call, creator) => talked(call, creator, Infinity),
  week_msg: (call, creator) => talked(call, creator, 1),
  total_follower: ({ state }, creator) => followers(state, creator),
};

const talked = (call: UserCall, creator: User, days: number) =>
  rolesOf(call, creator).reduce((sum, role) => sum + talkedSince(call, role, days), 0);

function ranking(call: UserCall, type: string) {
  const score = SCORES[type] ?? SCORES.total_msg!;
  const ranked = [...users(call.state).values()]
    .filter((creator) => creator.user_status === 'authenticated' && rolesOf(call, creator).length)
    .map((creator) => ({ creator, points: score(call, creator) }))
    .sort((a, b) => b.points - a.points);
  const entries = ranked.map(({ creator }, index) => {
    const before = sampleCreators.find(({ id }) => id === creator.id);
    const own = rolesOf(call, creator);
    return {
      id: creator.id,
      user_name: creator.user_name,
      user_avatar_full: call.picture(creator.user_avatar),
      rank_str: String(index + 1),
      rank_change_type: before?.rank_change_type ?? 'new',
      rank_change: before?.rank_change ?? 0,
      chat_num_str: compact(Math.round(own.reduce((sum, role) => sum + role.chat_num, 0))),
      role_num_str: compact(own.length),
      follower_num_str: compact(followers(call.state, creator)),
    };
  });
  return { items: entries.slice(0, RANKED), self: entries.find(({ id }) => id === call.user.id) };
}

export const creators: Area = {
  answers: [
    answer(getUserProfileRoleCardListApi, (body, call) => {
      const { state, user } = call;
      const all = roles(state);
      if (body.type === 'role-collected') {
        const kept = collectedBy(state, user.id).flatMap((id) => all.get(id) ?? []);
        return { items: pageOf(kept, body).map((role) => roleCard(role, call)) };
      }
      const owner = text(body.targetUserId) || user.id;
      const made = [...all.values()]
        .filter((role) => role.creator_id === owner)
        .filter(
          ({ role_status }) => role_status === 'public' || (owner === user.id && role_status !== 'deleted'),
        )
        .sort((a, b) => b.created_at.localeCompare(a.created_at));
      return { items: pageOf(made, body).map((role) => roleCard(role, call)) };
    }),

    answer(followUserApi, (body, call) => {
      const creator = another(call, body.targetUserId);
      if (body.action === 'follow') follow(call, creator);
      else follows(call.state).delete(`${call.user.id}>${creator.id}`);
      return null;
    }),

    answer(blockUserApi, (body, call) => {
      const { state, user, now } = call;
      const { id } = another(call, body.blockUserId);
      blocks(state).set(`${user.id}>${id}`, { userId: user.id, targetId: id, at: now });
      follows(state).delete(`${user.id}>${id}`);
      return null;
    }),

    answer(getFollowedCreatorListApi, (body, call) => {
      const followed = followedBy(call.state, call.user.id).flatMap((id) => users(call.state).get(id) ?? []);
      return { items: pageOf(followed, body).map((creator) => creatorRow(call, creator)) };
    }),

    answer(getFollowedCreatorRoleListApi, (body, call) => {
      const followed = new Set(followedBy(call.state, call.user.id));
      const made = publicRoles(call, roles(call.state).values())
        .filter((role) => followed.has(role.creator_id))
        .sort((a, b) => b.created_at.localeCompare(a.created_at));
      return {
        items: pageOf(made, body).map((role) => roleCard(role, call)),
        recommends: suggestions(call).map((creator) => creatorRow(call, creator)),
      };
    }),

    answer(getUserRankingApi, ({ type }, call) => ranking(call, text(type))),
  ],
};
