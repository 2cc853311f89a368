import { checkPhoneFreeApi, checkPhoneKivoApi, setEnableVoiceApi } from '../../src/core/api/chat';
import { scoreApi } from '../../src/core/api/user';
import { CHECK_PHONE_COST, CODES } from '../../src/core/codes';
import { dealDiscount20 } from '../../src/core/discount';
import type { Area } from '../area';
import { answer, type UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { chatSettings } from '../records/chat-settings';
import { ownConversation } from '../rules/chat-history';
import { balance } from '../rules/ledger';
import { table } from '../state';
import { userNamed } from '../testing/test-door';

const FREE_LOOKS = 2;

/** How many phones of characters were generated for somebody. */
const phoneLooks = table<{ count: number }>('phoneLooks');

const ratings = table<{ userId: string; convId: string; score: number; detail: string; at: number }>(
  'ratings',
);

const isNotFree = ({ state, user }: UserCall) => (phoneLooks(state).get(user.id)?.count ?? 0) >= FREE_LOOKS;

/** What the sheets around a chat ask for: voice mode, the way into the phone, the rating of a talk. */
export const chatExtras: Area = {
  answers: [
    answer(setEnableVoiceApi, ({ enable_voice }, { state, user }) => {
      chatSettings(state, user.id).enable_voice = enable_voice === true;
      return null;
    }),

    answer(checkPhoneFreeApi, (_body, call) => ({ isNotFree: isNotFree(call) })),

    // Takes nothing: hearts are due only for a phone that was really generated.
    answer(checkPhoneKivoApi, (_body, call) => {
      const { state, user } = call;
      if (isNotFree(call) && balance(state, user.id) < dealDiscount20(CHECK_PHONE_COST, user.newyear_group))
        refuse(CODES.no_message, 'You are out of hearts.');
      return null;
    }),

    answer(scoreApi, (body, call) => {
      const { id: convId, userId } = ownConversation(call, body.convId);
      const rating = { userId, convId, score: whole(body.score), detail: text(body.detail), at: call.now };
      ratings(call.state).set(crypto.randomUUID(), rating);
      return null;
    }),
  ],
  seeds: {
    phones: (body, service) =>
      void phoneLooks(service.state).set(userNamed(body, service).id, { count: whole(body.count) }),
  },
};
