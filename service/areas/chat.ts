/*
 * Carries a conversation from its opening through questions, variants and continuations to a reset
 * or the deletion of messages. A request first finds the conversation or character it means;
 * asking and going on then write a text from what was last heard, make a message of it and add it
 * to the conversation. The conversation record is changed in place and is the state that these
 * requests share. Asking also keeps up the score, notes, title and diary.
 */
import {
  askApi,
  continueResponseApi,
  deleteBatchMsgApi,
  deleteMsgApi,
  getContextApi,
  newChatApi,
  regenerateApi,
  resetConvApi,
} from '../../src/core/api/chat';
import { CODES } from '../../src/core/codes';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageSize, text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { chatSettings, modelOf } from '../records/chat-settings';
import {
  conversations,
  conversationsWith,
  greeting,
  lastSaid,
  newMessage,
  openConversation,
  saidIn,
  type Conversation,
  type Message,
} from '../records/conversations';
import { forgetMemories, takeNote } from '../records/memories';
import { speakerOf, type Role } from '../records/roles';
import { ownUpload } from '../records/uploads';
import {
  conversationReply,
  messageReply,
  ownConversation,
  personaIn,
  refuseClosed,
  refuseOneTooMany,
  roleNamed,
} from '../rules/chat-history';
import { noteMessage } from '../rules/diary-writing';
import { balance } from '../rules/ledger';
import { choose, feel, newReply, writeText } from '../rules/replying';
import { write } from '../writer';
import { heardLast } from '../writer/hearing';
import { isPinned } from './conversations';

/**
 * Counts all texts of a reply, the first one included.
 */
const MOST_VARIANTS = 10;
/** Every so many replies the app may ask how the talk went. */
const RATING_EVERY = 10;

/** The moderation of a stand-in: enough to see what the app does about it. */
const EXPLICIT = /\b(nsfw|porn|nudes?)\b/i;

/** The conversation that a caller means; without one that still exists the latest, or a new one. */
function conversationFor(call: UserCall, roleId: unknown, convId: unknown): Conversation {
  // An id that exists has to be the caller's own; it does not fall through to the latest
  // conversation.
  if (conversations(call.state).has(text(convId))) return ownConversation(call, convId);
  const role = roleNamed(call, roleId);
  const [latest] = conversationsWith(call.state, call.user.id, role.id);
  return latest ?? begin(call, role);
}

function begin(call: UserCall, role: Role) {
  // Only a new conversation is checked here, so one that already exists can still be opened after
  // its character was closed.
  refuseClosed(call, role);
  const { state, user, now } = call;
  return openConversation(state, { role, userId: user.id, userName: user.user_name, now });
}

/** One page of the history, the newest or the one before a given message. */
function pageBefore({ messages }: Conversation, before: string, limit: number): Message[] {
  // With 30 messages, a limit of 10 and `before` at index 20, the page holds indexes 10 to 19. An
  // unknown id gives -1, and the clamps turn that into an empty page; unclamped, a negative index
  // would count from the end.
  const end = before ? messages.findIndex(({ msg_id }) => msg_id === before) : messages.length;
  return messages.slice(Math.max(0, end - limit), Math.max(0, end));
}

/** What the character has in its ear, also when it goes on by itself. */
function lastHeard(messages: Message[]) {
  // The picture counts only if it came with the user's latest message, however many replies
  // followed it.
  const last = messages.findLast(({ role }) => role === 'user');
  return { text: heardLast(saidIn(messages)), picture: Boolean(last?.picture) };
}

function remove(conversation: Conversation, msgIds: string[]) {
  const gone = new Set(msgIds);
  // Ids that are not in the conversation are ignored. The null is what the delete requests answer.
  conversation.messages = conversation.messages.filter(({ msg_id }) => !gone.has(msg_id));
  return null;
}

export const chat: Area = {
  answers: [
    answer(getContextApi, (body, call) => {
      const conversation = conversationFor(call, body.roleId, body.convId);
      const before = text(body.before_msg_id);
      const limit = pageSize(body.limit);
      // The character is taken from the conversation, because `convId` may lead to another one
      // than the `roleId` sent along.
      const role = roleNamed(call, conversation.roleId);
      return {
        ...conversationReply(conversation, call, pageBefore(conversation, before, limit)),
        pin_chat: isPinned(call, role.id),
        enable_voice: chatSettings(call.state, call.user.id).enable_voice,
        voice_id: role.voice_id || null,
        request_msg_id: before || null,
      };
    }),

    answer(askApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      // Text that is blank after trimming is refused, even when a picture is sent with it.
      const said = text(body.finalInput).trim() || refuse(400, 'There is nothing to answer.');
      if (EXPLICIT.test(said)) refuse(CODES.content_limit, 'content_limit');
      const { state, user, now } = call;
      const role = roleNamed(call, conversation.roleId);
      const picture = ownUpload(call, 'chat_images', body.imageUrl);
      const own: Message = {
        ...newMessage('user', said, now),
        ...(picture && {
          type: 'image',
          picture,
          image_width: whole(body.imageWidth),
          image_height: whole(body.imageHeight),
        }),
      };
      // The new message is not in the conversation yet, so it is added to a temporary list for the
      // hearing. Nothing is stored until the reply is written, so a refusal in `writeText` leaves
      // the messages as they were.
      const heard = lastHeard([...conversation.messages, own]);
      const variant = writeText(call, conversation, 'reply', heard);

      choose(conversation, body.updateMsgId, body.updateIdx);
      // The persona is settled once and then kept; only an empty one is filled in, as after a
      // reset.
      conversation.persona_id ||= personaIn(call, conversation)?.id ?? '';
      const reply = newReply(call, conversation, variant);
      const level = feel(conversation, own, reply, role.role_name);
      // Both messages have to be in place before the note, the reply count and the diary below,
      // which look at the conversation as a whole.
      conversation.messages.push(own, reply);
      takeNote(call, conversation, personaIn(call, conversation)?.persona_name ?? user.user_name);
      // The first words give the title. A later ask leaves it alone, and so a title that the user
      // chose survives.
      conversation.title ||= write(speakerOf(role), 'title', { text: said }, 0);
      conversation.last_at = reply.at;
      conversation.is_read = true;

      // One is taken off for the greeting: 11 messages of the character are 10 replies, and the
      // app is told to ask for a rating.
      const replies = conversation.messages.filter((message) => message.role === 'char').length - 1;
      return {
        chat_history: [
          messageReply(own, conversation, call),
          { ...messageReply(reply, conversation, call), inner_thought: variant.inner_thought },
        ],
        total_score: conversation.total_score,
        cost: modelOf(state, user.id).cost,
        pop_window: replies % RATING_EVERY === 0 ? 'yes' : 'no',
        kivo_num: balance(state, user.id),
        special_diary: noteMessage(call, conversation, level),
      };
    }),

    answer(regenerateApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      const last = lastSaid(conversation);
      // A lone message is the greeting, which has no variants. Only the last thing said can be
      // changed, and only if the character said it.
      if (last?.role !== 'char' || conversation.messages.length < 2)
        refuse(400, 'There is no reply to change.');
      if (last.content_list.length >= MOST_VARIANTS) refuse(CODES.resend, 'This reply has all its variants.');
      // What stands before the reply decides how it is rewritten: after a user's message it is an
      // answer, after another message of the character a continuation. Messages with the role
      // 'check' are passed over.
      const before = conversation.messages.findLast((one) => one !== last && one.role !== 'check');
      const heard = lastHeard(conversation.messages);
      const occasion = before?.role === 'user' ? 'reply' : 'continue';
      last.content_list.push(writeText(call, conversation, occasion, heard));
      // The new variant becomes the chosen one. `content_id` and `content` must both point at it:
      // with three variants, the index is 2.
      last.content_id = last.content_list.length - 1;
      last.content = last.content_list.at(-1)!.content;
      return { ...messageReply(last, conversation, call), kivo_num: balance(call.state, call.user.id) };
    }),

    answer(continueResponseApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      // Comes before the hearing and the writing, so that the continuation builds on the
      // conversation as `choose` leaves it.
      choose(conversation, body.updateMsgId, body.updateIdx);
      const heard = lastHeard(conversation.messages);
      const reply = newReply(call, conversation, writeText(call, conversation, 'continue', heard));
      conversation.messages.push(reply);
      conversation.last_at = reply.at;
      return {
        chat_history: [messageReply(reply, conversation, call)],
        kivo_num: balance(call.state, call.user.id),
      };
    }),

    answer(newChatApi, (body, call) => {
      const role = roleNamed(call, body.roleId);
      // The number of conversations is checked before `begin`, which would store a new one at
      // once.
      refuseOneTooMany(call, role.id);
      return conversationReply(begin(call, role), call);
    }),

    answer(resetConvApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      // The conversation keeps its id and whatever is not listed here, such as its affinity
      // switch. `satisfies` makes the compiler check the field names, which `Object.assign` alone
      // would not.
      Object.assign(conversation, {
        messages: [greeting(roleNamed(call, conversation.roleId), call.user.user_name, call.now)],
        total_score: 0,
        persona_id: '',
        title: '',
        last_at: call.now,
      } satisfies Partial<Conversation>);
      // Memories are kept apart from the conversation, so replacing its messages does not clear
      // them.
      forgetMemories(call.state, conversation.id);
      return conversationReply(conversation, call);
    }),

    answer(deleteMsgApi, (body, call) => remove(ownConversation(call, body.convId), [text(body.msgId)])),
    answer(deleteBatchMsgApi, (body, call) => remove(ownConversation(call, body.convId), texts(body.msgIds))),
  ],
};
