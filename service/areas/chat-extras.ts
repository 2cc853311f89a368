/*
 * Stores a user's voice mode in the chat settings and files each rating of a talk as a row of its
 * own.
 */
import { setEnableVoiceApi } from '../../src/core/api/chat';
import { scoreApi } from '../../src/core/api/user';
import type { Area } from '../area';
import { answer } from '../http/answer';
import { text, whole } from '../http/input';
import { chatSettings } from '../records/chat-settings';
import { ownConversation } from '../rules/chat-history';
import { table } from '../state';

const ratings = table<{ userId: string; convId: string; score: number; detail: string; at: number }>(
  'ratings',
);

/** What the sheets around a chat ask for: voice mode, the rating of a talk. */
export const chatExtras: Area = {
  answers: [
    answer(setEnableVoiceApi, ({ enable_voice }, { state, user }) => {
      // Only a literal true turns voice on; a missing value or the text 'true' turns it off.
      chatSettings(state, user.id).enable_voice = enable_voice === true;
      return null;
    }),

    answer(scoreApi, (body, call) => {
      // The ids are taken from the conversation that was found, not from the request.
      const { id: convId, userId } = ownConversation(call, body.convId);
      const rating = { userId, convId, score: whole(body.score), detail: text(body.detail), at: call.now };
      // The key is random, so rating the same talk twice keeps both ratings.
      ratings(call.state).set(crypto.randomUUID(), rating);
      return null;
    }),
  ],
};
