/*
 * Turns ids from a request into stored rows and stored rows into replies. The lookups and checks
 * end in `refuse` when a row is missing, belongs to somebody else or may not be used, so callers
 * need no check of their own. The reply builders swap stored paths for what `call.picture` makes
 * of them, and `conversationReply` builds on `personaIn` and `messageReply`.
 */
import type { ConversationReply } from '../../src/core/api/chat-records';
import type { ChatMessage } from '../../src/core/chat-lists';
import { CODES } from '../../src/core/codes';
import type { Call, UserCall } from '../http/answer';
import { text } from '../http/input';
import { refuse } from '../http/refusal';
import {
  conversations,
  conversationsWith,
  hasRoomForConversation,
  type Conversation,
  type Message,
} from '../records/conversations';
import { personas, personasOf } from '../records/personas';
import { roles, type Role } from '../records/roles';
import { DAY } from './days';
import { ownRow } from './own-row';

/** A conversation of the caller. One of somebody else is refused, whatever the request says. */
export const ownConversation = (call: UserCall, convId: unknown): Conversation =>
  ownRow(call, conversations(call.state), convId) ?? refuse(400, 'There is no such conversation.');

/** For pages beside a chat: an empty `convId` means the latest conversation with the character. */
export function meantConversation(
  call: UserCall,
  { convId, roleId }: { convId?: unknown; roleId?: unknown },
) {
  // Both ways end in `ownConversation`, so an id found here passes the same ownership check as one
  // that was sent.
  return ownConversation(
    call,
    text(convId) || conversationsWith(call.state, call.user.id, text(roleId))[0]?.id,
  );
}

export const roleNamed = ({ state }: Call, roleId: unknown): Role =>
  roles(state).get(text(roleId)) ?? refuse(400, 'There is no such character.');

/** Old conversations go on. A private character begins new ones with its maker only, a deleted one with nobody. */
export function refuseClosed({ user }: UserCall, role: Role) {
  // Every status but "public" and "deleted", "banned" included, still lets the maker through.
  if (role.role_status === 'deleted' || (role.role_status !== 'public' && role.creator_id !== user.id))
    refuse(CODES.un_dialog, 'This character cannot start a new chat.');
}

export function refuseOneTooMany({ state, user }: UserCall, roleId: string) {
  if (!hasRoomForConversation(state, user.id, roleId)) refuse(CODES.new_chat_limit, 'new_chat_limit');
}

/** Whom the user plays: the one of this conversation, else the default, else the newest. */
export function personaIn({ state, user }: UserCall, conversation: Conversation) {
  // Newest first, so `find` takes the newest default and `own[0]` is the newest of all, or
  // undefined for a user without personas.
  const own = personasOf(state, user.id).sort((a, b) => b.created_at - a.created_at);
  return personas(state).get(conversation.persona_id) ?? own.find((one) => one.is_default) ?? own[0];
}

export function messageReply(message: Message, conversation: Conversation, call: Call): ChatMessage {
  // Takes out `at` and the stored paths, so that the spread below cannot send them.
  const { at: _, picture, voice_path, content_list, ...fields } = message;
  return {
    ...fields,
    conv_id: conversation.id,
    content_list: content_list.map((variant) => ({ ...variant, msg_id: message.msg_id })),
    ...(picture && { image_url: call.picture(picture) }),
    ...(voice_path && { voice_url: call.picture(voice_path) }),
  };
}

/**
 * `messages` may be a part of the history; the score, days and persona still describe the whole
 * conversation.
 */
export function conversationReply(
  conversation: Conversation,
  call: UserCall,
  messages = conversation.messages,
): ConversationReply {
  const persona = personaIn(call, conversation);
  const known = conversationsWith(call.state, call.user.id, conversation.roleId);
  // Counts from the oldest conversation with the character, so a new one does not start the days
  // again. They are spans of 24 hours, not calendar days: 23 hours give 1, 25 hours give 2.
  const since = Math.min(...known.map(({ created_at }) => created_at));
  return {
    conv_id: conversation.id,
    chat_history: messages.map((message) => messageReply(message, conversation, call)),
    total_score: conversation.total_score,
    enable_affinity: conversation.enable_affinity,
    connected_days: Math.floor((call.now - since) / DAY) + 1,
    persona_info: persona
      ? {
          persona_id: persona.id,
          persona_name: persona.persona_name,
          persona_avatar_full: call.picture(persona.persona_avatar),
        }
      : null,
  };
}
