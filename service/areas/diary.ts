/*
 * Serves a diary kept per conversation, in which a day is either written, locked until paid for,
 * or not to be had. The list and the unlock both take a day's state from markerOf, so the price is
 * asked for the same days that the list shows as locked. The detail answer reads a written day and
 * clears its unread mark in the shared state. Unlocking, the sample and the seed all write through
 * writeEntry. The last two first place messages in the past with talkEarlier, because an unwritten
 * day depends on the talk of the day before.
 */
import {
  DIARY_UNLOCK_COST,
  getDiaryDetailApi,
  getDiaryListApi,
  unlockDiaryApi,
  type DiaryDayMarker,
  type DiaryType,
} from '../../src/core/api/diary';
import { dealDiscount20 } from '../../src/core/discount';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { talk, type Conversation } from '../records/conversations';
import { diaryDay } from '../records/diary';
import { users } from '../records/users';
import { ownConversation, roleNamed } from '../rules/chat-history';
import { DAY, dayAfter, dayOf } from '../rules/days';
import { diaryRound, sentOn, writeEntry } from '../rules/diary-writing';
import { balance, charge } from '../rules/ledger';
import { conversationNamed, userNamed } from '../testing/test-door';

/** "2026-12-26" of three numbers; refuses those that make no date. */
function dateIn(body: { year?: unknown; month?: unknown; day?: unknown }) {
  // Padding gives the fixed width that the pattern below asks for, and that lets dates be compared
  // as plain strings further down: 2026, 3 and 7 become "2026-03-07".
  const date = [body.year, body.month, body.day]
    .map((part) => String(whole(part)).padStart(2, '0'))
    .join('-');
  // The pattern checks the shape and limits years to 2000 to 2999. Going zero days ahead must give
  // the same text back, which turns down a day that dayAfter would shift to another one.
  const isDate = /^2\d{3}-\d\d-\d\d$/.test(date) && dayAfter(date, 0) === date;
  return isDate ? date : refuse(400, 'There is no such day.');
}

/**
 * A written day wins over everything else; messages matter only while nothing is written. There is
 * no check against today here, so callers have to rule out future days themselves.
 */
function markerOf(call: UserCall, conversation: Conversation, date: string): DiaryDayMarker {
  const day = diaryDay(call.state, conversation.id, date);
  if (day) {
    // One entry of another type is enough to make the whole day special, however many normal ones
    // stand beside it.
    const isSpecial = day.entries.some(({ diary_type }) => diary_type !== 'normal');
    return { date, type: isSpecial ? 'special' : 'normal', show_red_dot: day.isUnread };
  }
  // A diary day looks back on the day before: 2026-12-26 can be unlocked if something was sent on
  // 2026-12-25.
  const hasTalked = sentOn(call, conversation, dayAfter(date, -1)).length > 0;
  return { date, type: hasTalked ? 'locked' : 'not_unlockable', show_red_dot: false };
}

export const diary: Area = {
  answers: [
    answer(getDiaryListApi, (body, call) => {
      const conversation = ownConversation(call, body.convId);
      // The 1 comes after the spread, so a day sent along in the body has no effect.
      const begin = dateIn({ ...body, day: 1 });
      // The copy of a conversation is younger than its messages.
      const since = Math.min(conversation.created_at, conversation.messages[0]?.at ?? Infinity);
      // Both limits are days in the user's time zone, the same zone that decides what today is
      // when unlocking.
      const [first, today] = [dayOf(since, call.timeZone), dayOf(call.now, call.timeZone)];
      // Takes 31 days from the first and drops those that run into the next month: for February
      // 2026 the last three are 1 to 3 March and fail the prefix test.
      const dates = Array.from({ length: 31 }, (_, days) => dayAfter(begin, days)).filter(
        (date) => date.startsWith(begin.slice(0, 7)) && date >= first && date <= today,
      );
      return { items: dates.map((date) => markerOf(call, conversation, date)) };
    }),

    answer(getDiaryDetailApi, (body, call) => {
      const day = diaryDay(call.state, ownConversation(call, body.convId).id, dateIn(body));
      if (!day) return { items: [] };
      // Changes the stored day, so the next list shows it without its red dot.
      day.isUnread = false;
      // A date without a time is parsed as midnight UTC. Formatting it in UTC keeps the day, while
      // a zone further west would name the one before. 2026-12-26 reads "Saturday, December 26,
      // 2026".
      const date = new Date(day.date).toLocaleDateString('en', { timeZone: 'UTC', dateStyle: 'full' });
      return { items: day.entries.map((entry) => ({ ...entry, date })) };
    }),

    answer(unlockDiaryApi, (body, call) => {
      const { state, user, now } = call;
      const conversation = ownConversation(call, body.convId);
      const date = dateIn(body);
      const { type } = markerOf(call, conversation, date);
      // Talk of today makes tomorrow "locked" in markerOf, hence the separate test for days still
      // to come.
      if (type === 'not_unlockable' || date > dayOf(now, call.timeZone))
        refuse(400, 'This day cannot be unlocked.');
      // A day that is already written passes by both steps and just gets the balance, so a
      // repeated request is not charged.
      if (type === 'locked') {
        // The charge stands before the entry, so that a charge that throws leaves the day locked.
        // The key is the same for the same conversation and day.
        charge(state, user.id, {
          key: `diary:${conversation.id}:${date}`,
          amount: dealDiscount20(DIARY_UNLOCK_COST, user.newyear_group),
          reason: `Diary of ${roleNamed(call, conversation.roleId).role_name}`,
          at: now,
        });
        writeEntry(call, conversation, date, { isUnread: false });
      }
      return { remains: balance(state, user.id) };
    }),
  ],
  jobs: [diaryRound],
  sample,
  seeds: { diary: seedDay },
  door: {
    /** Today's round for one user, now. */
    diaryRound: (body, service, call) =>
      diaryRound.run(dayOf(call.now, call.timeZone), { ...call, user: userNamed(body, service) }),
  },
};

/** Lets the user have said these lines at an earlier time. */
function talkEarlier(call: UserCall, conversation: Conversation, lines: string[], at: number) {
  // last_at is read before talk runs and put back at the end, so lines added in the past do not
  // make the conversation look recently used.
  const { messages, last_at } = conversation;
  conversation.created_at = Math.min(conversation.created_at, at - 1);
  // The first message moves along with the start of the conversation, at least 1 ms before the new
  // lines, and so stays first after the sort.
  if (messages[0]) messages[0].at = conversation.created_at;
  const role = roleNamed(call, conversation.roleId);
  for (const [turn, line] of lines.entries()) talk(conversation, role, line, at + turn * 2);
  // New lines may be older than messages already there. The list answer takes messages[0] as the
  // earliest, so the order by time has to be restored.
  messages.sort((a, b) => a.at - b.at);
  conversation.last_at = last_at;
}

/** What a sample person said so many days ago. */
const EARLIER_LINES: [daysAgo: number, line: string][] = [
  [7, 'I took the long way home, only to see the river.'],
  [6, 'Somebody was playing the piano behind an open window.'],
  [4, 'I saved the last piece of cake for you.'],
  [2, 'Talking to you is my favourite part of the day.'],
  [1, 'I would like to watch the first snow with you.'],
];

/** The latest conversation gets a week with every kind of day. */
function sample(call: UserCall, [chat]: Conversation[]) {
  if (!chat) return;
  const dateOf = (daysAgo: number) => dayOf(call.now - daysAgo * DAY, call.timeZone);
  for (const [daysAgo, line] of EARLIER_LINES) talkEarlier(call, chat, [line], call.now - daysAgo * DAY);
  // Entries 6, 3 and 0 days ago follow the lines said 7, 4 and 1 days ago. The lines from 6 and 2
  // days ago get no entry, which leaves the days 5 and 1 days ago locked.
  writeEntry(call, chat, dateOf(6), { isUnread: false });
  writeEntry(call, chat, dateOf(3), { isUnread: false });
  writeEntry(call, chat, dateOf(2), { kind: 'crush' });
  writeEntry(call, chat, dateOf(0));
}

/** A day (`date`, else today) with `sent` messages on the day before and an entry of each of `types`. */
function seedDay(...given: Parameters<DoorCall>) {
  const [body, { state }, door] = given;
  const conversation = conversationNamed(...given);
  const call = { ...door, user: users(state).get(conversation.userId)! };
  const date = text(body.date) || dayOf(call.now, call.timeZone);
  const lines = Array.from({ length: whole(body.sent, 1) }, () => `I thought of you before ${date}.`);
  // Midnight UTC less half a day is noon UTC on the day before, which is still that day in zones
  // from 12 hours behind UTC to just under 12 hours ahead.
  talkEarlier(call, conversation, lines, Date.parse(date) - DAY / 2);
  for (const kind of texts(body.types).reverse())
    writeEntry(call, conversation, date, { kind: kind as DiaryType, isUnread: body.isUnread === true });
}
