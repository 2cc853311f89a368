import type { DiaryType } from '../../src/core/api/diary';
import type { DiaryUpdateEvent } from '../../src/core/app-events';
import type { UserCall } from '../http/answer';
import { schedule, type Job } from '../jobs';
import { conversations, saidIn, type Conversation } from '../records/conversations';
import { diaryDay, diaryOf, keepDiaryDay } from '../records/diary';
import { heardEach } from '../writer/hearing';
import { roleNamed } from './chat-history';
import { dayAfter, dayOf, momentOf, partsOfDay } from './days';
import { lookBack } from './looking-back';

/** The day's free entry takes more messages than this on the day before. */
const FREE_ABOVE_MESSAGES = 5;
const ROUND_TIME = '10:00';

/** What the user sent on a day. */
export function sentOn({ timeZone }: UserCall, { messages }: Conversation, date: string) {
  const [from, to] = [momentOf(date, '00:00', timeZone), momentOf(dayAfter(date), '00:00', timeZone)];
  return messages.filter(({ role, at }) => role === 'user' && at >= from && at < to);
}

/** Adds an entry to a day. An ordinary one looks back at the day before, a special one at the day itself. */
export function writeEntry(
  call: UserCall,
  conversation: Conversation,
  date: string,
  { kind = 'normal', isUnread = true }: { kind?: DiaryType; isUnread?: boolean } = {},
) {
  const { id: convId, userId } = conversation;
  const earlier = diaryDay(call.state, convId, date)?.entries ?? [];
  const sent = sentOn(call, conversation, kind === 'normal' ? dayAfter(date, -1) : date);
  const content = lookBack(call, conversation, 'diary', { kind, said: heardEach(saidIn(sent)) });
  const entries = [{ diary_type: kind, content }, ...earlier];
  keepDiaryDay(call.state, { userId, convId, date, entries, isUnread });
}

/** Gives the day's free entry to the liveliest conversation of the day before that has none yet. */
export const diaryRound: Job<string> = {
  kind: 'diary',
  run(date, call) {
    const [first] = [...conversations(call.state).values()]
      .filter(({ id, userId }) => userId === call.user.id && !diaryDay(call.state, id, date))
      .map((conversation) => ({ conversation, sent: sentOn(call, conversation, dayAfter(date, -1)).length }))
      .filter(({ sent }) => sent > FREE_ABOVE_MESSAGES)
      .sort((a, b) => b.sent - a.sent);
    if (!first) return;
    const { conversation } = first;
    const role = roleNamed(call, conversation.roleId);
    writeEntry(call, conversation, date);
    conversation.is_read = false;
    call.emitTo(call.user.id, 'updateDiary', {
      conv_id: conversation.id,
      role_id: role.id,
      role_name: role.role_name,
      role_avatar_full: call.picture(role.pictures[0]),
      toast_string: 'I wrote about you in my diary today.',
      ...partsOfDay(date),
    } satisfies DiaryUpdateEvent);
  },
};

/**
 * What a sent message means for the diary: tomorrow's round is due, and a level that it reached for the first time
 * gets its special entry, which is given back for the reply.
 */
export function noteMessage(call: UserCall, conversation: Conversation, level?: DiaryType) {
  const today = dayOf(call.now, call.timeZone);
  const tomorrow = dayAfter(today);
  const delay = momentOf(tomorrow, ROUND_TIME, call.timeZone) - call.now;
  schedule(call, diaryRound, tomorrow, { delay, key: tomorrow });

  const entries = () => diaryOf(call.state, conversation.id).flatMap((day) => day.entries);
  if (!level || entries().some(({ diary_type }) => diary_type === level)) return null;
  writeEntry(call, conversation, today, { kind: level });
  return { diary_type: level, ...partsOfDay(today) };
}
