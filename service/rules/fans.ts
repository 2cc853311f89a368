/*
 * Records that a user follows a creator or collects a character, and tells the creator. The row's
 * key joins both ids, so a repeated request finds the row and changes nothing.
 */
import type { UserCall } from '../http/answer';
import { collects } from '../records/collects';
import { highlighted, notices, notify } from '../records/notices';
import type { Role } from '../records/roles';
import { follows, type User } from '../records/users';

/**
 * Only the row in `follows` prevents a second notice: once it is gone, following again notifies
 * again.
 */
export function follow(call: UserCall, creator: User) {
  const { state, user, now } = call;
  const id = `${user.id}>${creator.id}`;
  if (follows(state).has(id)) return;
  follows(state).set(id, { userId: user.id, targetId: creator.id, at: now });
  notify(call, {
    userId: creator.id,
    type: 'Followers',
    title: 'New follower',
    content: `${highlighted(user.user_name)} follows you now.`,
    from_user_id: user.id,
  });
}

/** The creator hears of it once, however often the character is collected and let go. */
export function collect(call: UserCall, role: Role) {
  const { state, user, now } = call;
  const id = `${user.id}>${role.id}`;
  if (collects(state).has(id)) return;
  collects(state).set(id, { userId: user.id, roleId: role.id, at: now });
  // Asks the notices, not `collects`, because letting go removes the row there.
  const wasTold = [...notices(state).values()].some(
    (row) => row.from_user_id === user.id && row.to_role_id === role.id,
  );
  // Comes after the row is stored: creators can collect their own character, just without a
  // notice.
  if (wasTold || role.creator_id === user.id) return;
  notify(call, {
    userId: role.creator_id,
    type: 'Favorites',
    title: 'New favorite',
    content: `${highlighted(user.user_name)} added ${highlighted(role.role_name)} to their favorites.`,
    to_role_id: role.id,
    from_user_id: user.id,
  });
}
