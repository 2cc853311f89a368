/*
 * Lets a user draw dream cards in a conversation, in two steps. Catching picks a kind, takes the
 * price if no free draw is left, and stores a dream with empty content; generating then fills in
 * the text. Until that has happened the dream counts as unfinished, and a further catch hands it
 * out again instead of drawing a new one. The number of free draws and the newest-first order both
 * come from the stored dreams of the conversation, so they have to be added in order of time.
 */
import { randomInt, randomUUID } from 'node:crypto';

import {
  catchDreamApi,
  checkDreamFreeApi,
  DREAM_CARD_APPEAR_PERCENT,
  DREAM_FREE_PLAY_NUM,
  DREAM_PLAY_COST,
  generateDreamApi,
  getAbnormalDreamApi,
  getDreamDetailApi,
  getDreamListApi,
} from '../../src/core/api/dream';
import { CODES } from '../../src/core/codes';
import { dealDiscount20 } from '../../src/core/discount';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { saidIn, type Conversation } from '../records/conversations';
import { users } from '../records/users';
import { ownConversation, roleNamed } from '../rules/chat-history';
import { DAY } from '../rules/days';
import { balance, charge } from '../rules/ledger';
import { shownTime } from '../rules/list-format';
import { lookBack } from '../rules/looking-back';
import { table, type State } from '../state';
import { conversationNamed } from '../testing/test-door';
import { heardEach } from '../writer/hearing';

/**
 * The owner is copied from the conversation, so a request that brings only a dream id can be
 * checked against the user without looking up the conversation.
 */
interface Dream {
  id: string;
  userId: string;
  convId: string;
  kind: string;
  at: number;
  /** Empty from the catch until the dream is written. */
  content: string;
}

const dreams = table<Dream>('dreams');
/** The kind that a test wants drawn, by conversation. */
const wantedKinds = table<string>('wantedDreamKinds');

/**
 * Keeps the order of the percentage table, which the seed below steps through.
 */
const KINDS = Object.keys(DREAM_CARD_APPEAR_PERCENT);
/** Each kind as often as its percentage says. */
const DECK = Object.entries(DREAM_CARD_APPEAR_PERCENT).flatMap(([kind, times]) =>
  Array<string>(times).fill(kind),
);
/** How many messages of the user a dream goes back to. */
const RECENT_WORDS = 3;

/** Newest first. */
const dreamsIn = (state: State, convId: string) =>
  [...dreams(state).values()].filter((dream) => dream.convId === convId).reverse();

/**
 * Each stored dream uses up a draw, whether it was free, paid for, seeded or still without text.
 * The floor of 0 matters once paid draws go beyond the free number.
 */
const freeLeftIn = (state: State, convId: string) =>
  Math.max(0, DREAM_FREE_PLAY_NUM - dreamsIn(state, convId).length);

const unfinishedIn = (state: State, convId: string) =>
  dreamsIn(state, convId).find(({ content }) => !content);

/**
 * Every request by dream id has to come through here, because the id alone says nothing about who
 * is asking.
 */
function ownDream({ state, user }: UserCall, dreamId: unknown): Dream {
  const dream = dreams(state).get(text(dreamId)) ?? refuse(400, 'There is no such dream.');
  if (dream.userId !== user.id) refuse(CODES.userid_mismatch, 'userid_mismatch');
  return dream;
}

/**
 * Takes an id from outside so that a paid dream can be stored under the same id that its charge
 * was booked with. Nothing is charged here, which the sample and the seed rely on.
 */
function addDream(
  state: State,
  conversation: Conversation,
  kind: string,
  at: number,
  id: string = randomUUID(),
) {
  const dream: Dream = { id, userId: conversation.userId, convId: conversation.id, kind, at, content: '' };
  dreams(state).set(id, dream);
  return dream;
}

/**
 * Must be called only when no unfinished dream exists; the catch answer makes sure of that. The id
 * is made first because the key of the charge contains it, and the charge precedes addDream, so a
 * charge that throws leaves no dream behind.
 */
function catchDream(call: UserCall, conversation: Conversation): Dream {
  const { state, user, now } = call;
  const id = randomUUID();
  if (!freeLeftIn(state, conversation.id))
    charge(state, user.id, {
      key: `dream:${id}`,
      amount: dealDiscount20(DREAM_PLAY_COST, user.newyear_group),
      reason: `Dream of ${roleNamed(call, conversation.roleId).role_name}`,
      at: now,
    });
  // A kind set through the test door beats the draw and stays in force for later catches.
  // Otherwise a kind with 5 percent has 5 cards in the deck. The upper bound of randomInt is
  // exclusive, so the index is at most the last card.
  const kind = wantedKinds(state).get(conversation.id) ?? DECK[randomInt(DECK.length)]!;
  return addDream(state, conversation, kind, now, id);
}

function finish(call: UserCall, dream: Dream) {
  const conversation = ownConversation(call, dream.convId);
  // Somebody's words come up in one dream only.
  const told = dreamsIn(call.state, dream.convId)
    .map(({ content }) => content)
    .join();
  // Takes the last three after heardEach has gone through them, so the limit applies to its
  // results and not to the raw messages.
  const said = heardEach(saidIn(conversation.messages)).slice(-RECENT_WORDS);
  // An existing text stays, and lookBack is not even called then. Generating twice therefore keeps
  // the first version.
  dream.content ||= lookBack(call, conversation, 'dream', { kind: dream.kind, said, told });
}

export const dreamCards: Area = {
  answers: [
    answer(checkDreamFreeApi, ({ convId }, call) => ({
      freeLeft: freeLeftIn(call.state, ownConversation(call, convId).id),
    })),

    answer(getAbnormalDreamApi, ({ convId }, call) => {
      // Lets a client pick up a dream that was caught but never written; an empty object means
      // that there is none.
      const dream = unfinishedIn(call.state, ownConversation(call, convId).id);
      return dream ? { id: dream.id, dream_type: dream.kind } : {};
    }),

    answer(catchDreamApi, ({ convId }, call) => {
      const conversation = ownConversation(call, convId);
      // A second press, or one after a lost reply, gets the same dream and pays nothing.
      const { id, kind } = unfinishedIn(call.state, conversation.id) ?? catchDream(call, conversation);
      return { id, dream_type: kind, remains: balance(call.state, call.user.id) };
    }),

    answer(generateDreamApi, ({ dreamId }, call) => {
      finish(call, ownDream(call, dreamId));
      return null;
    }),

    answer(getDreamDetailApi, ({ dreamId }, call) => {
      const { id, kind, content } = ownDream(call, dreamId);
      // Before the text exists the answer is the id alone: spreading an empty string adds no
      // fields.
      return { id, ...(content && { dream_type: kind, content }) };
    }),

    answer(getDreamListApi, (body, call) => ({
      items: pageOf(dreamsIn(call.state, ownConversation(call, body.convId).id), body).map(
        ({ id, kind, at, content }) => ({
          id,
          time: shownTime(at, call),
          created_at: new Date(at).toISOString(),
          ...(content && { dream_type: kind }),
        }),
      ),
    })),
  ],
  // Two, which leaves a free draw to try.
  sample(call, [chat]) {
    if (!chat) return;
    // The older dream is added first, because the list shows the reverse of the order of adding
    // and does not look at the times.
    finish(call, addDream(call.state, chat, 'otherworld', call.now - 3 * DAY));
    finish(call, addDream(call.state, chat, 'purelove', call.now - DAY));
  },
  seeds: { dreams: seedDreams },
  door: {
    // The table's set returns a value, and void keeps that from becoming the answer of the door.
    dreamKind: (body, service, call) =>
      void wantedKinds(service.state).set(conversationNamed(body, service, call).id, text(body.kind)),
  },
};

/** `count` dreams of all kinds in turn, a day apart; with `unfinished` the newest has no text. Answers their ids. */
function seedDreams(...given: Parameters<DoorCall>) {
  const [body, { state }, door] = given;
  const conversation = conversationNamed(...given);
  // The call is made in the name of the conversation's owner, since finish checks whose
  // conversation it is.
  const call = { ...door, user: users(state).get(conversation.userId)! };
  const count = whole(body.count, 1);
  return Array.from({ length: count }, (_, index) => {
    // Counts down to today: three dreams are 2, 1 and 0 days old, so the newest is added last.
    // Beyond the number of kinds the remainder starts again with the first.
    const daysAgo = count - 1 - index;
    const dream = addDream(state, conversation, KINDS[index % KINDS.length]!, call.now - daysAgo * DAY);
    // daysAgo is 0 for the last dream alone, so that is the one "unfinished" can leave without
    // text.
    if (daysAgo || !body.unfinished) finish(call, dream);
    return dream.id;
  });
}
