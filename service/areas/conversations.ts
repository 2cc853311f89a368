import {
  canAddNewChatApi,
  getChooseModelListApi,
  getUserChatListApi,
  getUserChatListByRoleApi,
  setChooseModelApi,
  setPinChatApi,
  updateConvReadApi,
  updateEnableAffinityApi,
} from '../../src/core/api/chat';
import type { ConversationItem } from '../../src/core/api/chat-records';
import { answer, type UserCall } from '../answer';
import type { Area } from '../areas';
import { ownConversation, roleNamed } from '../chat-history';
import { list, text, whole } from '../input';
import { balance } from '../ledger';
import { chatSettings, MODELS } from '../records/chat-settings';
import {
  conversations,
  conversationsWith,
  newMessage,
  openConversation,
  pins,
  talk,
  type Conversation,
  type Message,
} from '../records/conversations';
import { addPersona } from '../records/personas';
import { roles } from '../records/roles';
import { refuse } from '../refusal';
import { userNamed, type DoorCall } from '../test-door';

/** With one character. */
export const MOST_CONVERSATIONS = 3;

const pinKey = ({ user }: UserCall, roleId: string) => `${user.id}>${roleId}`;
export const isPinned = (call: UserCall, roleId: string) => pins(call.state).has(pinKey(call, roleId));

/** One line, without the marks of actions. */
const lastMessage = ({ messages }: Conversation) =>
  (messages.at(-1)?.content ?? '').replace(/\*/g, '').replace(/\s+/g, ' ').slice(0, 200);

/** The time today, the day before that. */
function shownTime(at: number, { now, timeZone }: UserCall) {
  const day = (time: number) => new Date(time).toLocaleDateString('en', { timeZone, dateStyle: 'medium' });
  return day(at) === day(now)
    ? new Date(at).toLocaleTimeString('en-GB', { timeZone, timeStyle: 'short' })
    : day(at);
}

/** The latest conversation with each character, pinned characters first. */
function chatRows(call: UserCall): ConversationItem[] {
  const latest = new Map<string, Conversation>();
  for (const row of conversations(call.state).values())
    if (row.userId === call.user.id && row.last_at >= (latest.get(row.roleId)?.last_at ?? 0))
      latest.set(row.roleId, row);
  return [...latest.values()]
    .sort((a, b) => b.last_at - a.last_at)
    .flatMap((row) => {
      const role = roles(call.state).get(row.roleId);
      if (!role) return [];
      return {
        conv_id: row.id,
        role_id: role.id,
        role_name: role.role_name,
        role_avatar_full: call.picture(role.pictures[0]),
        role_status: role.role_status,
        is_pinned: isPinned(call, role.id),
        is_read: row.is_read,
        time: shownTime(row.last_at, call),
        last_time: new Date(row.last_at).toISOString(),
        last_message: lastMessage(row),
      };
    })
    .sort((a, b) => Number(b.is_pinned) - Number(a.is_pinned));
}

/** Conversations as lists, and what is chosen for them. */
export const conversationList: Area = {
  answers: [
    answer(getUserChatListApi, (_body, call) => chatRows(call)),

    answer(getUserChatListByRoleApi, ({ roleId }, call) =>
      conversationsWith(call.state, call.user.id, text(roleId)).map((row) => ({
        conv_id: row.id,
        title: row.title || 'New chat',
        time: shownTime(row.last_at, call),
        messages_num: row.messages.length,
        last_message: lastMessage(row),
      })),
    ),

    answer(canAddNewChatApi, ({ roleId }, { state, user }) => ({
      status: conversationsWith(state, user.id, text(roleId)).length < MOST_CONVERSATIONS ? 'Y' : 'N',
    })),

    answer(updateConvReadApi, ({ convId, isRead }, call) => {
      ownConversation(call, convId).is_read = isRead === true;
      return null;
    }),

    answer(setPinChatApi, ({ roleId, status }, call) => {
      const key = pinKey(call, roleNamed(call, roleId).id);
      if (status === 'pin') pins(call.state).set(key, { userId: call.user.id });
      else pins(call.state).delete(key);
      return null;
    }),

    answer(updateEnableAffinityApi, ({ convId, enable_affinity }, call) => {
      const conversation = ownConversation(call, convId);
      conversation.enable_affinity = enable_affinity === true;
      return { total_score: conversation.total_score };
    }),

    answer(getChooseModelListApi, (_body, { state, user }) => ({
      data: MODELS,
      currentModel: chatSettings(state, user.id).modelId,
      messages: balance(state, user.id),
    })),

    answer(setChooseModelApi, ({ modelId }, { state, user }) => {
      const model = MODELS.find(({ id }) => id === text(modelId)) ?? refuse(400, 'There is no such model.');
      chatSettings(state, user.id).modelId = model.id;
      return null;
    }),
  ],
  door: { chat: seedChat },
  seeds: { personas: seedPersona },
};

/** A conversation of so many messages, or of the given ones: texts, or records with `role` and `content`. */
function seedChat(...[body, service]: Parameters<DoorCall>) {
  const { state, clock } = service;
  const user = userNamed(body, service);
  const role = roles(state).get(text(body.roleId)) ?? refuse(404, 'There is no such character.');
  const now = clock.now();
  const conversation = openConversation(state, { role, userId: user.id, userName: user.user_name, now });
  conversation.total_score = whole(body.total_score);
  if (typeof body.enable_affinity === 'boolean') conversation.enable_affinity = body.enable_affinity;
  if (Array.isArray(body.messages))
    conversation.messages = list(body.messages).map((given, index): Message => {
      const fields = typeof given === 'string' ? { content: given } : (given as Partial<Message>);
      const who = fields.role ?? (index % 2 ? 'char' : 'user');
      return { ...newMessage(who, text(fields.content), now + index), ...fields };
    });
  else {
    const wanted = whole(body.messages, 1);
    while (conversation.messages.length < wanted) {
      const turn = conversation.messages.length;
      talk(conversation, role, `This is what I say at turn ${turn}.`, now + turn);
    }
    conversation.messages.length = Math.min(conversation.messages.length, wanted);
  }
  return { conv_id: conversation.id };
}

function seedPersona(...[body, service]: Parameters<DoorCall>) {
  const user = userNamed(body, service);
  const persona_name = text(body.persona_name) || user.user_name;
  return Array.from({ length: whole(body.count, 1) }, (_, index) =>
    addPersona(service.state, {
      userId: user.id,
      persona_name: index ? `${persona_name} ${index + 1}` : persona_name,
      persona_gender: '',
      persona_avatar: '',
      persona_prompt: '',
      is_default: index === 0,
      created_at: service.clock.now() + index,
    }),
  );
}
