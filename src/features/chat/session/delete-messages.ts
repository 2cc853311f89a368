import { getTalkLists } from '@/actions/conversations';
import { changeMessages } from '@/actions/messages';
import { optimistic } from '@/actions/optimistic';
import { putBack } from '@/core/chat-lists';
import type { ApiResponse } from '@/core/endpoint';
import { CHAT_PREFIX } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

import { isLocalId } from './local-messages';
import type { StepSession } from './step-session';

/**
 * Takes messages out at once. `call` gets the ids that the service knows; when it refuses, the messages come back:
 * nobody may believe that something private is gone while it is not.
 */
export async function deleteMessages(
  session: StepSession,
  msgIds: string[],
  call: (storedIds: string[]) => Promise<ApiResponse>,
) {
  const { convId, isOpen } = session.bind();
  const before = store.getState().chat.chatLists;
  const taken = new Set(msgIds);
  const isDone = await optimistic(
    () => changeMessages((list) => list.filter(({ msg_id }) => !taken.has(msg_id))),
    () => call(msgIds.filter((id) => !isLocalId(id))),
    () => isOpen() && changeMessages((list) => putBack(list, before, taken)),
  );
  if (!isDone) return;
  void getTalkLists();
  // The unsent text of the conversation was that of a message that is gone now.
  if (msgIds.some(isLocalId)) storage.remove(CHAT_PREFIX + convId);
}
