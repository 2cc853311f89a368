/*
 * Builds the list of chats and a character's history from the stored conversations, and handles
 * removing, copying, renaming and deleting them. The chats tab shows one row for each character,
 * while the history shows each conversation. Removing a row only notes a time up to which it stays
 * hidden; deleting a conversation erases it from the state. Pins and removals share one key made
 * of user and character, so both apply to a character and not to a single conversation.
 */
import { randomUUID } from 'node:crypto';

import {
  deleteChatApi,
  deleteUserChatListApi,
  duplicateChatApi,
  getUserChatListApi,
  getUserChatListByRoleApi,
  updateConvReadApi,
  updateConvTitleApi,
} from '../../src/core/api/chat';
import type { ConversationItem } from '../../src/core/api/chat-records';
import { getFavouriteRoleListApi } from '../../src/core/api/role';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { list, text } from '../http/input';
import { refuse } from '../http/refusal';
import { collectedBy, collects } from '../records/collects';
import {
  conversations,
  conversationsWith,
  lastSaid,
  openConversation,
  pins,
  talk,
  type Conversation,
} from '../records/conversations';
import { copyMemories } from '../records/memories';
import { copyDiary } from '../records/diary';
import { roles } from '../records/roles';
import { ownConversation, refuseOneTooMany } from '../rules/chat-history';
import { shownText, shownTime } from '../rules/list-format';
import { forgetOrphans } from '../rules/orphaned-roles';
import { ownRow } from '../rules/own-row';
import { table } from '../state';
import { someRoles } from '../testing/test-door';

/**
 * Holds for renamed titles and for those of copies, which must fit their suffix into it.
 */
const LONGEST_TITLE = 50;

/** Characters taken off the chats tab, under "user>character": the row returns with anything said after `until`. */
const removed = table<{ userId: string; until: number }>('removedChats');

/**
 * Must keep the same form as the key under which pins are stored, or `tabRows` would not find
 * them.
 */
const keyOf = ({ userId, roleId }: Conversation) => `${userId}>${roleId}`;

const lastMessage = (conversation: Conversation) => shownText(lastSaid(conversation)?.content ?? '');

/** The latest conversation with each character, in the order that the app gives them after a pin. */
function tabRows(call: UserCall): ConversationItem[] {
  const { state, user } = call;
  // Pins come in the order they were set, so a later pin has a higher index. With pins x and y, y
  // ranks 1, x ranks 0 and every unpinned row -1, which puts y first, then x, then the rest by
  // time.
  const pinned = [...pins(state).keys()];
  const pinRank = (row: Conversation) => pinned.indexOf(keyOf(row));
  const own = [...conversations(state).values()].filter(({ userId }) => userId === user.id);
  // Sorted oldest first on purpose: a Map keeps the last value given for a key, so the latest
  // conversation with each character remains.
  const latest = new Map(own.sort((a, b) => a.last_at - b.last_at).map((row) => [row.roleId, row]));
  return [...latest.values()]
    .filter((row) => row.last_at > (removed(state).get(keyOf(row))?.until ?? 0))
    .sort((a, b) => pinRank(b) - pinRank(a) || b.last_at - a.last_at)
    .flatMap((row) => {
      // A conversation whose character no longer exists gives no row.
      const role = roles(state).get(row.roleId);
      if (!role) return [];
      return {
        conv_id: row.id,
        role_id: role.id,
        role_name: role.role_name,
        role_avatar_full: call.picture(role.pictures[0]),
        role_status: role.role_status,
        is_pinned: pinRank(row) >= 0,
        is_read: row.is_read,
        time: shownTime(row.last_at, call),
        last_time: new Date(row.last_at).toISOString(),
        last_message: lastMessage(row),
      };
    });
}

function duplicate(original: Conversation, call: UserCall) {
  // Checked before anything is copied, so a refusal leaves no half-made conversation behind.
  refuseOneTooMany(call, original.roleId);
  // Just behind the original, which stays the one that the chats tab opens.
  const copy = {
    ...structuredClone(original),
    id: randomUUID(),
    created_at: call.now,
    last_at: original.last_at - 1,
  };
  // The suffix has 7 characters, so a title of 50 is cut to 43 and ends at 50 again. An empty
  // title stays empty, and the history then shows a numbered name instead.
  copy.title &&= `${copy.title.slice(0, LONGEST_TITLE - 7)} (copy)`;
  copy.is_read = true;
  // The clone would otherwise share its message ids with the original. It is a deep copy, so the
  // original's messages keep theirs.
  for (const message of copy.messages) message.msg_id = randomUUID();
  conversations(call.state).set(copy.id, copy);
  copyDiary(call.state, original.id, copy.id);
  copyMemories(call.state, original.id, copy);
}

/** The rows of the chats tab and of a character's history, and what is done to them. */
export const chatRows: Area = {
  answers: [
    answer(getUserChatListApi, (_body, call) => tabRows(call)),

    answer(getFavouriteRoleListApi, (_body, { state, user, picture }) =>
      collectedBy(state, user.id)
        .flatMap((id) => roles(state).get(id) ?? [])
        .map(({ id, role_name, pictures }) => ({
          role_id: id,
          role_name,
          role_avatar_full: picture(pictures[0]),
        })),
    ),

    answer(deleteUserChatListApi, ({ convId }, call) => {
      // A conversation that is already gone is answered like a successful removal.
      const row = ownRow(call, conversations(call.state), convId);
      if (!row) return null;
      // The limit is the time of the latest conversation with the character, not of the one named;
      // otherwise a newer one would keep the row in the tab. The conversations themselves stay. A
      // copy made afterwards lies one millisecond behind its original, so it does not bring the
      // row back either.
      const [latest = row] = conversationsWith(call.state, row.userId, row.roleId);
      removed(call.state).set(keyOf(row), { userId: row.userId, until: latest.last_at });
      return null;
    }),

    answer(updateConvReadApi, ({ convId, isRead }, call) => {
      // A notice can be older than the deletion of its conversation.
      if (conversations(call.state).has(text(convId)))
        ownConversation(call, convId).is_read = isRead === true;
      return null;
    }),

    answer(getUserChatListByRoleApi, ({ roleId }, call) => {
      const rows = conversationsWith(call.state, call.user.id, text(roleId));
      // Numbers follow the age of the conversations, while the rows keep their own order. They are
      // worked out at each request: when "Chat 1" is deleted, an untitled "Chat 2" becomes "Chat
      // 1". `toSorted` leaves `rows` untouched.
      const byAge = rows.toSorted((a, b) => a.created_at - b.created_at);
      return rows.map((row) => ({
        conv_id: row.id,
        title: row.title || `Chat ${byAge.indexOf(row) + 1}`,
        time: shownTime(row.last_at, call),
        messages_num: row.messages.length,
        last_message: lastMessage(row),
      }));
    }),

    answer(duplicateChatApi, ({ convId }, call) => {
      duplicate(ownConversation(call, convId), call);
      return null;
    }),

    answer(deleteChatApi, ({ convId }, call) => {
      const conversation = ownRow(call, conversations(call.state), convId);
      if (!conversation) return null;
      // The conversation has to go first, so that the search for orphaned characters sees the
      // state without it.
      call.state.forget(conversation.id, 'convId');
      forgetOrphans(call.state);
      return null;
    }),

    answer(updateConvTitleApi, ({ convId, title }, call) => {
      const conversation = ownConversation(call, convId);
      // The limit is inclusive. An empty title is accepted and brings back the numbered name.
      if (text(title).length > LONGEST_TITLE) refuse(400, `A title has at most ${LONGEST_TITLE} characters.`);
      conversation.title = text(title);
      return null;
    }),
  ],
  seeds: { chats: seedChats, favourites: seedFavourites },
};

/** One conversation each with so many characters, hours apart. Answers them latest first; `unread` names places. */
function seedChats(...given: Parameters<DoorCall>) {
  const [{ unread }, { state, clock }] = given;
  const { user, chosen } = someRoles(...given);
  return chosen.map((role, index) => {
    // The first character's talk began 5 hours ago, the second's 10, so the order of `chosen` is
    // already latest first.
    const now = clock.now() - (index + 1) * 5 * 3600_000;
    const conversation = openConversation(state, { role, userId: user.id, userName: user.user_name, now });
    talk(conversation, role, 'How was your day?', now + 1000);
    // Places count from 0: `unread` of [0] marks the latest conversation.
    conversation.is_read = !list(unread).includes(index);
    return { conv_id: conversation.id, role_id: role.id, role_name: role.role_name };
  });
}

/** Answers the names, last collected first. */
function seedFavourites(...given: Parameters<DoorCall>) {
  const [, { state, clock }] = given;
  const { user, chosen } = someRoles(...given);
  for (const { id } of chosen)
    collects(state).set(`${user.id}>${id}`, { userId: user.id, roleId: id, at: clock.now() });
  // The characters are collected in the order of `chosen`, so the last collected is at its end.
  return chosen.map((role) => role.role_name).reverse();
}
