import { conversations } from '../records/conversations';
import { comments, posts } from '../records/posts';
import { roles, type Role } from '../records/roles';
import type { State } from '../state';

/** Before an account is deleted: its characters become nobody's, so that those who chat with them can go on. */
export function orphanRolesOf(state: State, userId: string) {
  for (const role of roles(state).values())
    if (role.creator_id === userId)
      Object.assign(role, {
        role_status: 'deleted',
        creator_id: '',
        creator_note: '',
        pictures: [],
        grid: [],
      } satisfies Partial<Role>);
}

/** Deletes those that no chat and nothing in a feed names any more. A favourite alone keeps none. */
export function forgetOrphans(state: State) {
  const named = new Set([
    ...[...conversations(state).values(), ...posts(state).values()].map(({ roleId }) => roleId),
    ...[...comments(state).values()].flatMap(({ roleId, parentRoleId }) => [roleId, parentRoleId]),
  ]);
  for (const { id, creator_id } of roles(state).values()) if (!creator_id && !named.has(id)) state.forget(id);
}
