/*
 * Lists the thoughts hidden in the replies of one conversation, and opens the chat around a
 * thought picked from that list. Both answers go through ownConversation first, then read the
 * messages in their stored order. The list turns that order round, while the detail cuts a window
 * out of it with messagesAt and renders it with messageReply. The seed pushes question and answer
 * pairs straight into the same message array, so both answers see them at once.
 */
import { getInnerThoughtDetail, getInnerThoughtList } from '../../src/core/api/chat';
import type { Area, DoorCall } from '../area';
import { answer } from '../http/answer';
import { pageOf, pageSize, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { newMessage, type Message } from '../records/conversations';
import { messageReply, ownConversation } from '../rules/chat-history';
import { shownTime } from '../rules/list-format';
import { conversationNamed } from '../testing/test-door';

/** Messages in the first reply about a thought. */
const AROUND = 10;

type Place = Partial<Record<'current_msg_id' | 'before_msg_id' | 'after_msg_id' | 'limit', unknown>>;

function messagesAt(messages: Message[], place: Place): Message[] {
  // The id in before_msg_id wins over after_msg_id, and current_msg_id counts when neither is
  // given.
  const named = text(place.before_msg_id ?? place.after_msg_id ?? place.current_msg_id);
  const index = messages.findIndex(({ msg_id }) => msg_id === named);
  if (index < 0) refuse(400, 'There is no such message.');
  const limit = pageSize(place.limit, AROUND);
  // Takes the messages just ahead of the named one and leaves that one out. With a limit of 10,
  // index 12 gives 2 to 11; index 4 gives 0 to 3, as Math.max stops a negative start from counting
  // from the end.
  if (place.before_msg_id) return messages.slice(Math.max(0, index - limit), index);
  // The screen opens at its top and marks nothing, so a thought comes right after the words that it is about.
  const start = place.after_msg_id ? index + 1 : Math.max(0, index - 1);
  return messages.slice(start, start + limit);
}

/** What the character thought behind its replies. */
export const innerThoughts: Area = {
  answers: [
    answer(getInnerThoughtList, (body, call) => {
      const thoughts = ownConversation(call, body.convId)
        .messages.flatMap(({ msg_id, at, content_list, content_id }) => {
          // Looks at the chosen variant alone, so a thought in another variant of the reply is not
          // listed.
          const inner_thought = content_list[content_id]?.inner_thought;
          return inner_thought ? { msg_id, at, inner_thought } : [];
        })
        .reverse();
      return {
        inner_thought_list: pageOf(thoughts, body).map(({ at, ...row }) => ({
          ...row,
          time: shownTime(at, call),
        })),
        total: thoughts.length,
      };
    }),

    answer(getInnerThoughtDetail, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      const messages = messagesAt(conversation.messages, body as Place);
      return { messages: messages.map((message) => messageReply(message, conversation, call)) };
    }),
  ],
  seeds: { thoughts: seedThoughts },
};

/** Adds turns to the conversation `convId`: "Question 1", and "Answer 1" which hides "Thought 1". */
function seedThoughts(...given: Parameters<DoorCall>) {
  const [body, { clock }] = given;
  const { messages } = conversationNamed(...given);
  for (let number = 1; number <= whole(body.count, 1); number++) {
    const reply = newMessage('char', `Answer ${number}`, clock.now());
    reply.content_list[0]!.inner_thought = `Thought ${number}`;
    messages.push(newMessage('user', `Question ${number}`, clock.now()), reply);
  }
}
