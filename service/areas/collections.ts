/*
 * Lists, opens and deletes the sets of messages that a user saved from a conversation. A
 * collection holds its own messages, but opening one goes back to the conversation: the current
 * message is shown where it still exists, and the saved one otherwise. The list is limited to the
 * caller and to one conversation, and the seed fills it through the same table.
 */
import {
  deleteCollectChatMessages,
  getCollectChatMessagesDetail,
  getCollectChatMessagesListApi,
} from '../../src/core/api/chat';
import type { Area, DoorCall } from '../area';
import { answer } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { addCollection, collections } from '../records/collections';
import { messageReply, ownConversation } from '../rules/chat-history';
import { shownText, shownTime } from '../rules/list-format';
import { deleteOwn, ownRow } from '../rules/own-row';
import { conversationNamed } from '../testing/test-door';

/** The messages that a user saved from a conversation. */
export const collectionList: Area = {
  answers: [
    answer(getCollectChatMessagesListApi, (body, call) => {
      // Rows come in the order they were added, so reversing them puts the latest collection
      // first.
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
      const { convId, messages } =
        ownRow(call, collections(call.state), collectId) ?? refuse(400, 'There is no such collection.');
      // Needed to render the messages, and it checks that the conversation is the caller's too.
      const conversation = ownConversation(call, convId);
      // Indexed by id, so a reply changed since it was saved appears as it is now, while a deleted
      // message is still shown from the collection.
      const live = new Map(conversation.messages.map((message) => [message.msg_id, message]));
      return {
        collect_messages: messages.map((saved) =>
          messageReply(live.get(saved.msg_id) ?? saved, conversation, call),
        ),
      };
    }),

    answer(deleteCollectChatMessages, ({ collectId }, call) =>
      deleteOwn(call, collections(call.state), collectId),
    ),
  ],
  seeds: { collections: seedCollections },
};

/** "Collection 1" and on, each with all messages of the conversation `convId`. */
function seedCollections(...given: Parameters<DoorCall>) {
  const [body, { state, clock }] = given;
  const { id: convId, userId, messages } = conversationNamed(...given);
  // The preview is the first message; a conversation without messages gives an empty one.
  const show_text = messages[0]?.content ?? '';
  // The ids are answered in the order of adding, the reverse of what the list shows.
  return Array.from({ length: whole(body.count, 1) }, (_, index) => {
    const title = `Collection ${index + 1}`;
    return addCollection(state, { userId, convId, title, show_text, messages, at: clock.now() }).id;
  });
}
