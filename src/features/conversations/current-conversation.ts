import { currentUserId } from '@/actions/user';
import type { InConversation } from '@/core/api/fields';
import { store } from '@/state/store';

/** Collections and thoughts belong to the chat that stands open below their screens. */
export function currentConversation(): InConversation {
  const { chat, role } = store.getState();
  return { userId: currentUserId(), roleId: role.roleInfo?.id ?? '', convId: chat.convId };
}
