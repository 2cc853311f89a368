import { refreshAppUser } from '@/actions/user';
import type { AskReply } from '@/core/api/chat-records';
import type { ChatMessage } from '@/core/chat-lists';
import type { ApiResponse } from '@/core/endpoint';
import { store } from '@/state/store';

import type { ChatSession } from './chat-session';
import { newestPage } from './history';
import { isLocalId } from './local-messages';

/**
 * Looks at the service for a message whose answer never arrived: one with the same text that this device does not
 * know yet, after the last one that stood before it. Gives what the lost answer would have said.
 */
export async function findLostReply(
  session: ChatSession,
  sent: ChatMessage,
): Promise<ApiResponse<AskReply> | undefined> {
  const { isOpen } = session.bind();
  const { code, data } = await newestPage(session);
  if (code !== 0 || !isOpen()) return undefined;

  const shown = store.getState().chat.chatLists;
  const known = new Set(shown.map(({ msg_id }) => msg_id));
  const before = shown
    .slice(
      0,
      shown.findIndex(({ msg_id }) => msg_id === sent.msg_id),
    )
    .findLast(({ msg_id }) => !isLocalId(msg_id));
  const history = data?.chat_history ?? [];
  const start = history.findIndex(
    ({ msg_id, role, content }, index) =>
      role === 'user' &&
      content === sent.content &&
      !known.has(msg_id) &&
      index > history.findIndex((one) => one.msg_id === before?.msg_id),
  );
  const answer = history.slice(start, start + 2);
  if (start < 0 || answer[1]?.role !== 'char') return undefined;
  await refreshAppUser();
  const kivo_num = store.getState().user.user?.messages;
  return { code: 0, msg: '', data: { chat_history: answer, total_score: data?.total_score, kivo_num } };
}
