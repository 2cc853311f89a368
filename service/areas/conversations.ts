/*
 * Keeps the choices around a conversation: pins, affinity, the model and the length settings. Pins
 * belong to a user and a character, affinity to one conversation, and the model and lengths to the
 * user's chat settings, so they hold for all of that user's chats. The settings and conversation
 * records are changed in place. The door can also build a whole conversation, with generated or
 * given messages.
 */
import {
  canAddNewChatApi,
  getChooseModelListApi,
  getUserChatSettings,
  setChooseModelApi,
  setPinChatApi,
  setUserChatSettings,
  updateEnableAffinityApi,
} from '../../src/core/api/chat';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { list, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { chatSettings, MODELS } from '../records/chat-settings';
import {
  hasRoomForConversation,
  newMessage,
  openConversation,
  pins,
  talk,
  type Message,
} from '../records/conversations';
import { roles } from '../records/roles';
import { ownConversation, roleNamed } from '../rules/chat-history';
import { balance } from '../rules/ledger';
import { userNamed } from '../testing/test-door';

/**
 * The chats tab builds the same key from a conversation, so a change of form has to be made in
 * both places.
 */
const pinKey = ({ user }: UserCall, roleId: string) => `${user.id}>${roleId}`;
export const isPinned = (call: UserCall, roleId: string) => pins(call.state).has(pinKey(call, roleId));

/** What is chosen for a conversation, and whether another may begin. */
export const conversationList: Area = {
  answers: [
    answer(canAddNewChatApi, ({ roleId }, { state, user }) => ({
      status: hasRoomForConversation(state, user.id, text(roleId)) ? 'Y' : 'N',
    })),

    answer(setPinChatApi, ({ roleId, status }, call) => {
      const key = pinKey(call, roleNamed(call, roleId).id);
      // Deleted even when it is pinned again: a Map leaves an existing key in its old place, and
      // the chats tab reads the order of pins from there. Any status other than 'pin' just unpins.
      pins(call.state).delete(key);
      if (status === 'pin') pins(call.state).set(key, { userId: call.user.id });
      return null;
    }),

    answer(updateEnableAffinityApi, ({ convId, enable_affinity }, call) => {
      const conversation = ownConversation(call, convId);
      // Only a literal true switches affinity on. The score itself is not touched and is sent back
      // as it stands.
      conversation.enable_affinity = enable_affinity === true;
      return { total_score: conversation.total_score };
    }),

    answer(getChooseModelListApi, (_body, { state, user }) => ({
      data: MODELS,
      currentModel: chatSettings(state, user.id).modelId,
      messages: balance(state, user.id),
    })),

    answer(setChooseModelApi, ({ modelId }, { state, user }) => {
      // Checked against the list, so an unknown id is refused and the earlier choice stays.
      const model = MODELS.find(({ id }) => id === text(modelId)) ?? refuse(400, 'There is no such model.');
      chatSettings(state, user.id).modelId = model.id;
      return null;
    }),

    answer(getUserChatSettings, (_body, { state, user }) => {
      const { llmMaxToken, historyLength } = chatSettings(state, user.id);
      return { llmMaxToken, historyLength };
    }),

    answer(setUserChatSettings, ({ llmMaxToken, historyLength }, { state, user }) => {
      // Both values are written each time, so a request that leaves one out does not keep the old
      // one.
      const chosen = { llmMaxToken: whole(llmMaxToken), historyLength: whole(historyLength) };
      Object.assign(chatSettings(state, user.id), chosen);
      return null;
    }),
  ],
  door: { chat: seedChat },
};

/** A conversation of so many messages, or of the given ones: texts, or records with `role` and `content`. */
function seedChat(...[body, service]: Parameters<DoorCall>) {
  const { state, clock } = service;
  const user = userNamed(body, service);
  const role = roles(state).get(text(body.roleId)) ?? refuse(404, 'There is no such character.');
  const now = clock.now();
  const conversation = openConversation(state, { role, userId: user.id, userName: user.user_name, now });
  conversation.total_score = whole(body.total_score);
  // Anything but a boolean leaves what `openConversation` set.
  if (typeof body.enable_affinity === 'boolean') conversation.enable_affinity = body.enable_affinity;
  // Given messages replace the greeting that the conversation opened with.
  if (Array.isArray(body.messages))
    conversation.messages = list(body.messages).map((given, index): Message => {
      const fields = typeof given === 'string' ? { content: given } : (given as Partial<Message>);
      // Without a role the speakers alternate by place: index 0 is the user, 1 the character, 2
      // the user again.
      const who = fields.role ?? (index % 2 ? 'char' : 'user');
      // Times lie a millisecond apart to keep the order. The given fields come last, so a record
      // can set its own id or time.
      return { ...newMessage(who, text(fields.content), now + index), ...fields };
    });
  else {
    const wanted = whole(body.messages, 1);
    // The greeting counts towards the wanted number. A talk may add more than one message, so the
    // loop can run past it: adding two at a time, 1 grows to 3 and then 5 when 4 are wanted.
    while (conversation.messages.length < wanted) {
      const turn = conversation.messages.length;
      talk(conversation, role, `This is what I say at turn ${turn}.`, now + turn);
    }
    // Cuts off what the last talk added too much; in that example the fifth message goes.
    conversation.messages.length = Math.min(conversation.messages.length, wanted);
  }
  return { conv_id: conversation.id };
}
