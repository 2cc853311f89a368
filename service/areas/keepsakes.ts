/*
 * Gives back what a user can reread of a conversation: collections of saved messages, and the
 * thoughts behind the character's replies. Collections live in a table of their own and are
 * reached through ownCollection, which checks the owner before anything is shown or deleted.
 * Thoughts have no table; they are read out of the messages of the conversation, which
 * ownConversation supplies. Opening a collection needs both, because saved messages are rendered
 * in the setting of their conversation. The seeds fill the same two places, the collections table
 * and the message array.
 */
import {
  deleteCollectChatMessages,
  getCollectChatMessagesDetail,
  getCollectChatMessagesListApi,
  getInnerThoughtDetail,
  getInnerThoughtList,
} from '../../src/core/api/chat';
import { CODES } from '../../src/core/codes';
import { answer, type UserCall } from '../answer';
import type { Area } from '../areas';
import { messageReply, ownConversation } from '../chat-history';
import { pageOf, pageSize, text, whole } from '../input';
import { addCollection, collections, type Collection } from '../records/collections';
import { conversations, newMessage, type Message } from '../records/conversations';
import { refuse } from '../refusal';
import { shownText, shownTime } from '../shown';
import type { DoorCall } from '../test-door';

/** Messages in the first reply about a thought. */
const AROUND = 10;

/**
 * Separates two failures: an id that is not in the table is a bad request, while a collection of
 * another user is refused with the mismatch code. Callers can use the result without checking the
 * owner again.
 */
function ownCollection({ state, user }: UserCall, collectId: unknown): Collection {
  const collection = collections(state).get(text(collectId)) ?? refuse(400, 'There is no such collection.');
  if (collection.userId !== user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  return collection;
}

type Place = Partial<Record<'current_msg_id' | 'before_msg_id' | 'after_msg_id' | 'limit', unknown>>;

/**
 * Cuts one page out of the chat around a named message. The three ids are tried in the order
 * before, after, current, and an id that is not among the messages is refused rather than answered
 * with an empty page.
 */
function messagesAt(messages: Message[], place: Place): Message[] {
  const named = text(place.before_msg_id ?? place.after_msg_id ?? place.current_msg_id);
  const index = messages.findIndex(({ msg_id }) => msg_id === named);
  if (index < 0) refuse(400, 'There is no such message.');
  const limit = pageSize(place.limit, AROUND);
  // Paging back ends right before the named message, so pages do not overlap. Index 25 with a
  // limit of 10 gives 15 to 24.
  if (place.before_msg_id) return messages.slice(Math.max(0, index - limit), index);
  // The screen opens at its top and marks nothing, so a thought comes right after the words that it is about.
  const start = place.after_msg_id ? index + 1 : Math.max(0, index - 1);
  // With current_msg_id at index 7 and a limit of 10 this gives 6 to 15; with after_msg_id at 7 it
  // gives 8 to 17. Near the end slice simply returns fewer.
  return messages.slice(start, start + limit);
}

/** What is read again of a conversation: the messages that the user saved, and what the character thought. */
export const keepsakes: Area = {
  answers: [
    answer(getCollectChatMessagesListApi, (body, call) => {
      // A Map keeps the order of insertion, so reversing puts the collection added last on top.
      const own = [...collections(call.state).values()]
        .filter(({ userId, convId }) => userId === call.user.id && convId === text(body.convId))
        .reverse();
      return {
        collect_messages_list: pageOf(own, body).map(({ id, title, show_text, at, messages }) => ({
          id,
          title,
          show_text: shownText(show_text),
          created_at: shownTime(at, call),
          length: messages.length,
        })),
      };
    }),

    answer(getCollectChatMessagesDetail, ({ collectId }, call) => {
      const { convId, messages } = ownCollection(call, collectId);
      const conversation = ownConversation(call, convId);
      // A message still in the chat is shown as it stands there now, and one that has been deleted
      // from the chat falls back to the saved one. The Map spares a search through the
      // conversation for each saved message.
      const live = new Map(conversation.messages.map((message) => [message.msg_id, message]));
      return {
        collect_messages: messages.map((saved) =>
          messageReply(live.get(saved.msg_id) ?? saved, conversation, call),
        ),
      };
    }),

    answer(deleteCollectChatMessages, ({ collectId }, call) => {
      // The owner check runs while the argument is worked out, so a refusal comes before the
      // delete.
      collections(call.state).delete(ownCollection(call, collectId).id);
      return null;
    }),

    answer(getInnerThoughtList, (body, call) => {
      const thoughts = ownConversation(call, body.convId)
        .messages.flatMap(({ msg_id, at, content_list, content_id }) => {
          // content_id picks the variant now shown. Replies without a thought there yield an empty
          // array, which flatMap removes, so total counts thoughts and not messages.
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
  seeds: { collections: seedCollections, thoughts: seedThoughts },
};

/**
 * Looks a conversation up by id without asking whose it is, since a door call brings no signed-in
 * user; the seeds take the owner from the conversation itself.
 */
const conversationNamed = (...[{ convId }, { state }]: Parameters<DoorCall>) =>
  conversations(state).get(text(convId)) ?? refuse(404, 'There is no such conversation.');

/** "Collection 1" and on, each with all messages of the conversation `convId`. */
function seedCollections(...given: Parameters<DoorCall>) {
  const [body, { state, clock }] = given;
  const { id: convId, userId, messages } = conversationNamed(...given);
  // An empty conversation still gives collections, with an empty preview.
  const show_text = messages[0]?.content ?? '';
  return Array.from({ length: whole(body.count, 1) }, (_, index) => {
    const title = `Collection ${index + 1}`;
    return addCollection(state, { userId, convId, title, show_text, messages, at: clock.now() }).id;
  });
}

/** Adds turns to the conversation `convId`: "Question 1", and "Answer 1" which hides "Thought 1". */
function seedThoughts(...given: Parameters<DoorCall>) {
  const [body, { clock }] = given;
  const { messages } = conversationNamed(...given);
  for (let number = 1; number <= whole(body.count, 1); number++) {
    const reply = newMessage('char', `Answer ${number}`, clock.now());
    reply.content_list[0]!.inner_thought = `Thought ${number}`;
    // The question goes in ahead of its answer, so that the detail, which starts one message
    // early, opens with it.
    messages.push(newMessage('user', `Question ${number}`, clock.now()), reply);
  }
}
