/*
 * Builds the card of a character for lists and picks the characters a caller may find. The numbers
 * on a card are counted afresh from the stored conversations each time, on top of the role's own
 * base numbers. Nothing is cached or changed, but each card walks through all conversations.
 */
import type { RoleCard } from '../../src/core/api/role-records';
import type { OpenCall } from '../http/answer';
import { conversations } from '../records/conversations';
import { roles, type Role } from '../records/roles';
import { blocks, users } from '../records/users';
import type { State } from '../state';
import { compact } from './counts';

/** What was said to a character; sample ones also had talks that nobody stored. */
export function talkOf(state: State, role: Role, since = 0) {
  let chats = 0;
  let messages = 0;
  for (const conversation of conversations(state).values()) {
    if (conversation.roleId !== role.id) continue;
    // Chats count by their last activity, messages by their own time: with since 300, a chat last
    // active at 500 with messages at 100 and 500 gives 1 chat and 1 message.
    if (conversation.last_at >= since) chats += 1;
    messages += conversation.messages.filter((message) => message.at >= since).length;
  }
  return { chats, messages };
}

/**
 * Empty for a character that orphanRolesOf has made nobody's.
 */
export const creatorName = (state: State, role: Role) => users(state).get(role.creator_id)?.user_name ?? '';

/** A character as lists show it. */
export function roleCard(role: Role, { state, picture }: Pick<OpenCall, 'state' | 'picture'>): RoleCard {
  const { chats, messages } = talkOf(state, role);
  return {
    id: role.id,
    role_name: role.role_name,
    role_avatar: role.pictures[0] ?? '',
    role_avatar_full: picture(role.pictures[0]),
    introduction: role.introduction,
    creator_id: role.creator_id,
    creator_name: creatorName(state, role),
    tag: role.tag,
    voice_id: role.voice_id,
    show_recommend: role.show_recommend,
    total_messages_string: compact(role.message_num + messages),
    chat_num: compact(role.chat_num + chats),
    role_status: role.role_status,
  };
}

/** The characters that somebody may find. Those of blocked creators are gone for them. */
export function publicRoles(
  { state, user }: Pick<OpenCall, 'state' | 'user'>,
  all: Iterable<Role> = roles(state).values(),
): Role[] {
  // Only blocks set by the caller count, not those against the caller; without a user there are
  // none to check. The order of `all` is kept.
  return [...all].filter(
    (role) => role.role_status === 'public' && !(user && blocks(state).has(`${user.id}>${role.creator_id}`)),
  );
}
