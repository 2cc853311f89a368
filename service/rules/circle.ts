import { NEW_VERSION_POSTS_MAX_CHARACTERS } from '../../src/core/api/post-records';
import type { UserCall } from '../http/answer';
import { connectedTo } from '../records/connections';
import { conversations } from '../records/conversations';
import { feedOf } from '../records/posts';
import { roles, type Role } from '../records/roles';
import { publicRoles } from './role-cards';

/** Banned and deleted characters write nothing. */
export const activeRoles = ({ state }: UserCall, ids: Iterable<string>): Role[] =>
  [...new Set(ids)]
    .flatMap((id) => roles(state).get(id) ?? [])
    .filter(({ role_status }) => role_status === 'public' || role_status === 'private');

/** The latest first. */
const chattedWith = ({ state, user }: UserCall) =>
  [...conversations(state).values()]
    .filter(({ userId }) => userId === user.id)
    .sort((a, b) => b.last_at - a.last_at)
    .map(({ roleId }) => roleId);

export const connectedRoles = (call: UserCall) => activeRoles(call, connectedTo(call.state, call.user.id));

export const knownRoles = (call: UserCall) =>
  activeRoles(call, [...chattedWith(call), ...connectedTo(call.state, call.user.id)]);

export const recommendedRoles = (call: UserCall) => publicRoles(call).filter((role) => role.show_recommend);

/** Who posts in the user's feed. Until a circle is saved, the characters of the latest chats do. */
export function circleOf(call: UserCall): Role[] {
  const connected = connectedRoles(call);
  return activeRoles(call, feedOf(call).roleIds ?? chattedWith(call))
    .filter((role) => connected.includes(role))
    .slice(0, NEW_VERSION_POSTS_MAX_CHARACTERS);
}

export function leaveCircle(call: UserCall, roleId: string) {
  const feed = feedOf(call);
  feed.roleIds = feed.roleIds?.filter((id) => id !== roleId);
}

/** Characters by ids from outside; nothing if the user may not see one of them. */
export function visibleRoles(call: UserCall, ids: string[]): Role[] | undefined {
  const known = knownRoles(call);
  const visible = activeRoles(call, ids).filter(
    (role) => role.role_status === 'public' || role.creator_id === call.user.id || known.includes(role),
  );
  return visible.length === new Set(ids).size ? visible : undefined;
}
