import { findOut } from '@/actions/paid-call';
import { refreshAppUser } from '@/actions/user';
import type { ChatMessage } from '@/core/chat-lists';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { removeHTMLTags } from '@/core/text/display-html';

import { readHistory } from './history';
import { isLocalId } from './local-messages';
import type { Binding, StepSession } from './step-session';

type Find<Found> = (history: ChatMessage[]) => Found | undefined;

async function look<Found>(binding: Binding, find: Find<Found>) {
  const { code, data } = binding.isSignedIn() ? await readHistory(binding) : NO_REPLY;
  return {
    isKnown: code !== CODES.no_reply,
    found: find(data?.chat_history ?? []),
    total_score: data?.total_score,
  };
}

/**
 * A reply that got lost on the way may have been written, and paid, all the same. Lets `find` look for it in the
 * stored history, which is not shown; with it comes the balance. `isKnown` is false while the network stays away: the
 * search goes on, and what it finds is shown.
 */
export async function lookForLost<Found>(session: StepSession, binding: Binding, find: Find<Found>) {
  const first = await look(binding, find);
  if (first.found) void refreshAppUser();
  if (!first.isKnown && binding.isSignedIn())
    void findOut(async () => {
      const { isKnown, found } = await look(binding, find);
      if (found) await session.reloadIfOpen(binding.convId);
      return isKnown;
    });
  return first;
}

/** The stored copy of a sent message, and its reply: same text, new to this device, after all that stood before. */
export function storedAnswer(history: ChatMessage[], shown: ChatMessage[], sent: ChatMessage) {
  const known = new Set(shown.map(({ msg_id }) => msg_id));
  const place = shown.findIndex(({ msg_id }) => msg_id === sent.msg_id);
  const before = shown.slice(0, place).findLast(({ msg_id }) => !isLocalId(msg_id));
  const later = history.slice(history.findIndex(({ msg_id }) => msg_id === before?.msg_id) + 1);
  const start = later.findIndex(
    ({ msg_id, role, content = '' }) =>
      role === 'user' && !known.has(msg_id) && removeHTMLTags(content) === sent.content,
  );
  return start >= 0 && later[start + 1]?.role === 'char' ? later.slice(start, start + 2) : undefined;
}

/** A reply at the very end that this device does not know. Unknown ones further up are older than those shown. */
export function storedContinuation(history: ChatMessage[], shown: ChatMessage[]) {
  const last = history.at(-1);
  return last?.role === 'char' && !shown.some(({ msg_id }) => msg_id === last.msg_id) ? last : undefined;
}
