/*
 * Carries out what a user does to a message already in the chat: rewriting it or its thought,
 * translating, voicing, saving and reporting it. Apart from translation, which works on the sent
 * text alone, the actions start from ownConversation, so a message is looked for inside a
 * conversation of the user. Most then go through messageIn, which also finds messages that survive
 * in a collection, and change the found object in place. Voice clips, collections and reports go
 * into tables of their own, and the refusals come before those tables are written.
 */
import { randomUUID } from 'node:crypto';

import {
  collectChatMessagesApi,
  generateVoiceApi,
  reportFeedback,
  rewriteApi,
  translateApi,
  updateInnerThoughtApi,
} from '../../src/core/api/chat';
import { CODES } from '../../src/core/codes';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { addCollection, collections } from '../records/collections';
import { newMessage, type Conversation, type Message } from '../records/conversations';
import { ownConversation, roleNamed } from '../rules/chat-history';
import { createOnce } from '../rules/create-once';
import { balance, charge } from '../rules/ledger';
import { clipDuration, clipPath, clips } from '../servers/voice';
import { table } from '../state';
import { VOICE_COST } from './start-up';

/** What users found wrong with replies, under the id of the reply. */
const replyReports = table<{ userId: string; tag: string; description: string; at: number }>('replyReports');

/** A message that was deleted in the chat lives on in the collections that hold it. */
function messageIn({ state }: UserCall, conversation: Conversation, msgId: unknown): Message {
  const named = ({ msg_id }: Message) => msg_id === text(msgId);
  // A function, so the collections are searched only when the chat itself does not hold the
  // message.
  const saved = () =>
    [...collections(state).values()].flatMap(({ convId, messages }) =>
      convId === conversation.id ? messages : [],
    );
  return conversation.messages.find(named) ?? saved().find(named) ?? refuse(400, 'There is no such message.');
}

/**
 * Rewrites and thoughts address a variant by its place in content_list, and a place outside the
 * list is refused.
 */
const variantOf = ({ content_list }: Message, index: unknown) =>
  content_list[whole(index)] ?? refuse(400, 'There is no such variant.');

/** The first clip of each character is a gift. */
function makeClip(call: UserCall, { roleId }: Conversation, reply: Message) {
  const { state, user, now } = call;
  const voice_id = reply.voice_id || refuse(400, 'This message has no voice.');
  const name = randomUUID();
  // Has to be worked out before the new clip is stored, which would itself count as heard. The
  // gift goes by user and character, so a second conversation with the same character brings no
  // new one.
  const hasHeard = [...clips(state).values()].some(
    (clip) => clip.userId === user.id && clip.roleId === roleId,
  );
  const reason = `Voice of ${roleNamed(call, roleId).role_name}`;
  // The key holds the name of the clip, so each paid clip is a separate charge. Nothing is stored
  // yet, so a charge that throws leaves the reply without a voice.
  if (hasHeard) charge(state, user.id, { key: `voice:${name}`, amount: VOICE_COST, reason, at: now });
  // The length of the clip is worked out from the same text that is stored to be spoken, so the
  // two agree.
  const said = reply.voice_text_tran ?? reply.content;
  clips(state).set(name, { userId: user.id, roleId, voice_id, said });
  // Setting the path also marks the reply as voiced, and later requests for it skip this function
  // and its price.
  reply.voice_path = clipPath(name);
  reply.voice_duration = clipDuration(said);
}

/** What is done to a message that has been said. */
export const messageActions: Area = {
  answers: [
    answer(rewriteApi, (body, call) => {
      const message = messageIn(call, ownConversation(call, body.convId), body.rewriteMsgId);
      const variant = variantOf(message, body.rewriteIdx);
      // A text of nothing but spaces is empty after trimming and is refused before the variant
      // changes.
      variant.content = text(body.userInput).trim() || refuse(400, 'A message needs a text.');
      // Whoever edits a variant is looking at it.
      Object.assign(message, { content: variant.content, content_id: whole(body.rewriteIdx) });
      if (message.role === 'user') message.status = 'edited';
      return null;
    }),

    answer(updateInnerThoughtApi, (body, call) => {
      const message = messageIn(call, ownConversation(call, body.convId), body.editMsgId);
      // An empty thought is not refused here, unlike an empty text in a rewrite.
      variantOf(message, body.editIdx).inner_thought = text(body.userInput);
      return null;
    }),

    // No model translates here: the text comes back whole, marked with the language that was asked for.
    answer(translateApi, (body) => {
      const language = text(body.targetLanguage);
      // Intl.DisplayNames throws on a malformed language tag, so the pattern has to come first.
      if (!/^[a-z]{2,3}$/.test(language) || !text(body.text)) refuse(400, 'There is nothing to translate.');
      // The language is named in itself: "fr" with the text "Hi" gives "[français] Hi".
      const name = new Intl.DisplayNames(language, { type: 'language' }).of(language);
      return { result: `[${name}] ${text(body.text)}` };
    }),

    answer(generateVoiceApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      const reply = messageIn(call, conversation, body.messageId);
      // Makes a clip only for a reply without one. The balance below is read afterwards, so it
      // includes a charge made here.
      if (!reply.voice_path) makeClip(call, conversation, reply);
      return {
        voice_url: call.picture(reply.voice_path),
        voice_duration: reply.voice_duration,
        kivo_num: balance(call.state, call.user.id),
      };
    }),

    answer(collectChatMessagesApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      // Filtering the conversation by a Set keeps the order of the chat, whatever the order of the
      // ids, and ignores repeated or unknown ids as long as one matches.
      const chosen = new Set(texts(body.msgIdList));
      const messages = conversation.messages.filter(({ msg_id }) => chosen.has(msg_id));
      if (!messages.length) refuse(400, 'None of these messages is known.');
      const title = text(body.title) || refuse(400, 'A collection needs a title.');
      const collection = createOnce(call, collections(call.state), body, () => {
        // Leaves a mark in the chat at the moment of saving. It sits in the callback so that a
        // repeated request adds no second mark, and the saved messages were picked before it, so
        // they do not contain it.
        conversation.messages.push(newMessage('check', '', call.now));
        return addCollection(call.state, {
          userId: call.user.id,
          convId: conversation.id,
          title,
          show_text: `${text(body.speaker_name)}: ${text(body.first_msg_content)}`,
          at: call.now,
          messages,
        });
      });
      // A request answered with an earlier collection still gives it the title sent last.
      collection.title = title;
      return null;
    }),

    answer(reportFeedback, (body, call) => {
      const { msg_id } = messageIn(call, ownConversation(call, body.convId), body.msgId);
      const reports = replyReports(call.state);
      // Reports are kept under the id of the reply, so a second one is refused here and cannot
      // overwrite the first.
      if (reports.has(msg_id)) refuse(CODES.already_reported, 'You have already reported this reply.');
      // The row is built before set runs, so a report without a reason is refused with nothing
      // stored and can be sent again.
      reports.set(msg_id, {
        userId: call.user.id,
        tag: text(body.reportTag, 40) || refuse(400, 'A report needs a reason.'),
        description: text(body.otherContent, 200),
        at: call.now,
      });
      return null;
    }),
  ],
};
