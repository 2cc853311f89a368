/*
 * Generates, sells and lists looks into a character's phone. Agreeing to the price stores a short
 * permit in the user's `Looks`; `generate` then charges, uses up the permit and stores the phone,
 * which raises the count that `priceOf` reads. A paid phone therefore needs the check first and
 * the generation second. Phones are grouped by conversation, but free looks and the permit are
 * shared by all conversations of a user.
 */
import { randomUUID } from 'node:crypto';

import {
  checkPhoneFreeApi,
  checkPhoneKivoApi,
  generateAndGetPhoneContentApi,
  getPhoneHistoryApi,
} from '../../src/core/api/chat';
import type { PhoneRecord } from '../../src/core/api/phone-records';
import { CHECK_PHONE_COST, CODES } from '../../src/core/codes';
import { dealDiscount20 } from '../../src/core/discount';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { saidIn, type Conversation } from '../records/conversations';
import { readBy } from '../records/reading';
import { meantConversation, ownConversation, personaIn, roleNamed } from '../rules/chat-history';
import { DAY } from '../rules/days';
import { balance, charge } from '../rules/ledger';
import { table, type State } from '../state';
import { conversationNamed, userNamed } from '../testing/test-door';
import { heardLast } from '../writer/hearing';
import { writePhone } from '../writer/phone';

/**
 * Looks 1 and 2 cost nothing; from a count of 2 on, `priceOf` asks the full or discounted price.
 */
const FREE_LOOKS = 2;
/** A forgotten permit must not let a link to the phone spend hearts days later. */
const PERMIT_MS = 10 * 60_000;

/**
 * `userId` guards opening by id, `convId` groups the history and `at`, in milliseconds, orders it.
 * The content is stored and not rebuilt, so opening a phone again shows the same.
 */
interface Phone {
  id: string;
  userId: string;
  convId: string;
  at: number;
  record: PhoneRecord;
}

const phones = table<Phone>('phones');

/** The newest first. */
const phonesIn = (state: State, { id }: Conversation) =>
  [...phones(state).values()].filter(({ convId }) => convId === id).sort((a, b) => b.at - a.at);

interface Looks {
  /** Phones generated for this user, with whichever character. */
  count: number;
  /** The user has agreed to the price of one phone, until then. */
  permitUntil?: number;
}

const phoneLooks = table<Looks>('phoneLooks');

/**
 * Makes the row at first use. Callers change the result in place, so it has to be the stored
 * object and not a copy.
 */
function looksOf({ state, user }: UserCall): Looks {
  if (!phoneLooks(state).has(user.id)) phoneLooks(state).set(user.id, { count: 0 });
  return phoneLooks(state).get(user.id)!;
}

const priceOf = (call: UserCall) =>
  looksOf(call).count < FREE_LOOKS ? 0 : dealDiscount20(CHECK_PHONE_COST, call.user.newyear_group);

/**
 * Writes and stores a phone and counts the look. It tests neither permit nor balance: `generate`
 * does that before, while samples and seeds skip it on purpose.
 */
function addPhone(call: UserCall, conversation: Conversation, id: string = randomUUID()): Phone {
  const { state, user, now, timeZone } = call;
  const moment = new Date(now);
  // The 'en-GB' time has 24 hours and leads with them: '14:05:09' gives 14 and 5, so `minute`
  // becomes 845. The seconds are dropped. Without the user's time zone, the phone would show the
  // server's hour.
  const [hours, minutes] = moment.toLocaleTimeString('en-GB', { timeZone }).split(':').map(Number);
  const record = {
    date: moment.toLocaleDateString('en', { timeZone, weekday: 'long', month: 'long', day: 'numeric' }),
    ...writePhone({
      seed: id,
      read: readBy(call),
      minute: hours! * 60 + minutes!,
      userName: personaIn(call, conversation)?.persona_name ?? user.user_name,
      heard: heardLast(saidIn(conversation.messages)),
    }),
  };
  const phone = { id, userId: user.id, convId: conversation.id, at: now, record };
  phones(state).set(id, phone);
  looksOf(call).count += 1;
  return phone;
}

/**
 * Charges, stores and uses up the permit in one step. Without a new check the conversation's last phone comes again,
 * free: its reply may have been lost.
 */
function generate(call: UserCall, conversation: Conversation): Phone {
  const { state, user, now } = call;
  const looks = looksOf(call);
  // A permit ends at its very millisecond, and a missing one counts as 0, long past.
  const isAllowed = (looks.permitUntil ?? 0) > now;
  const last = phonesIn(state, conversation)[0];
  // This comes before the price, so it holds for free looks too: once a conversation has a phone,
  // a further one needs a check even while looks are free.
  if (!isAllowed && last) return last;

  // Chosen before the charge, so that the ledger key `phone:<id>` names the very phone stored
  // below.
  const id = randomUUID();
  const amount = priceOf(call);
  // A price of 0 skips permit and ledger: the first phone of a conversation may come without a
  // check while looks are free.
  if (amount) {
    if (!isAllowed) refuse(400, 'The phone has to be checked first.');
    const reason = `Phone of ${roleNamed(call, conversation.roleId).role_name}`;
    charge(state, user.id, { key: `phone:${id}`, amount, reason, at: now });
  }
  // Follows the charge: if that refuses, the permit is still there and no phone has been stored.
  // With 0 the next unchecked call returns this phone.
  looks.permitUntil = 0;
  return addPhone(call, conversation, id);
}

/**
 * An unknown id gives 400, another user's phone a mismatch. The record leaves here only after both
 * tests.
 */
function ownPhone({ state, user }: UserCall, phoneId: unknown): Phone {
  const phone = phones(state).get(text(phoneId)) ?? refuse(400, 'There is no such phone.');
  if (phone.userId !== user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  return phone;
}

/** Looks into a character's phone. Hearts are due only for a phone that was really generated. */
export const phoneList: Area = {
  answers: [
    answer(checkPhoneFreeApi, (_body, call) => ({ isNotFree: priceOf(call) > 0 })),

    answer(checkPhoneKivoApi, (_body, call) => {
      // Nothing is charged yet. A free look skips the balance test but still gets its permit,
      // which `generate` wants once the conversation has a phone.
      const price = priceOf(call);
      if (price && balance(call.state, call.user.id) < price)
        refuse(CODES.no_message, 'You are out of hearts.');
      looksOf(call).permitUntil = call.now + PERMIT_MS;
      return null;
    }),

    answer(generateAndGetPhoneContentApi, (body, call) => {
      // A `phoneId` opens a stored phone without touching permit or hearts. Otherwise a phone is
      // generated, and the balance is read afterwards, so it already includes the charge.
      const { record } = text(body.phoneId)
        ? ownPhone(call, body.phoneId)
        : generate(call, meantConversation(call, body));
      return { ...record, kivo_num: balance(call.state, call.user.id) };
    }),

    answer(getPhoneHistoryApi, (body, call) => {
      const { state, timeZone } = call;
      const all = phonesIn(state, ownConversation(call, body.convId));
      return {
        items: pageOf(all, body).map(({ id, at }) => ({
          id,
          date: new Date(at).toLocaleString('en', {
            timeZone,
            dateStyle: 'medium',
            timeStyle: 'short',
            hourCycle: 'h23',
          }),
        })),
        total: all.length,
      };
    }),
  ],
  sample(call, [chat]) {
    // Dated by the conversation's last message instead of the present. It counts as one of the
    // user's looks.
    if (chat) addPhone({ ...call, now: chat.last_at }, chat);
  },
  seeds: { phones: seedPhones },
};

/** `count` looks of a user. With `convId` they are phones of that conversation, a day apart, `record` laid over each. */
function seedPhones(...given: Parameters<DoorCall>) {
  const [body, service, doorCall] = given;
  const call = { ...doorCall, user: userNamed(body, service) };
  const count = whole(body.count, 1);
  if (body.convId)
    for (let daysAgo = 0; daysAgo < count; daysAgo++) {
      // With `count` 3 the phones date from now, one day ago and two days ago.
      const phone = addPhone({ ...call, now: call.now - daysAgo * DAY }, conversationNamed(...given));
      Object.assign(phone.record, body.record);
    }
  // Set last, because `addPhone` has raised the count for each phone. Without `convId` this is all
  // that happens: a `count` of 2 uses up the free looks.
  looksOf(call).count = count;
}
