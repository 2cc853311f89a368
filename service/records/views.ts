import type { OpenCall } from '../http/answer';
import { weekOf } from '../rules/days';
import { table } from '../state';
import type { Role } from './roles';

/** How often a character was shown to others in one week, under "character>week". `userId` is its creator. */
export const views = table<{ userId: string; roleId: string; at: number; count: number }>('views');

export function countViews({ state, user, now }: OpenCall, shown: Role[]) {
  for (const { id: roleId, creator_id: userId } of shown) {
    if (userId === user?.id) continue;
    const key = `${roleId}>${weekOf(now)}`;
    views(state).set(key, { userId, roleId, at: now, count: (views(state).get(key)?.count ?? 0) + 1 });
  }
}
