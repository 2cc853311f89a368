import { openPage, replacePage } from '@/core/navigation';
import { clearConversation, updateRoleIds } from '@/state/chat';
import { replaceRoleInfo, updateRoleInfo, type RoleInfo } from '@/state/role';
import { store } from '@/state/store';

export type Character = RoleInfo & { id: string };

/**
 * Makes a character the current one. Fields that the given record lacks are empty afterwards, and so is the
 * conversation: nothing of the last character may stand under this name. For the same character only the given
 * fields change, and the conversation stays.
 */
export function switchCharacter(character: Character) {
  const isSame = store.getState().role.roleInfo?.id === character.id;
  store.dispatch(isSame ? updateRoleInfo(character) : replaceRoleInfo(character));
  if (!isSame) store.dispatch(clearConversation());
}

interface OpenChatOptions {
  /** Instead of the screen in front, not above it. */
  replace?: boolean;
  /** "1" after the character was made: its ID card is announced. */
  showIdCard?: '1';
}

/**
 * The only way into a chat. Without a conversation the service picks the latest one, or begins one. The page takes
 * the conversation from its address: written into the store here, a chat that closes meanwhile would wipe it out.
 */
export function openChat(
  character: Character,
  convId?: string,
  { replace, showIdCard }: OpenChatOptions = {},
) {
  const { roleIds } = store.getState().chat;
  store.dispatch(replaceRoleInfo(character));
  store.dispatch(clearConversation());
  store.dispatch(updateRoleIds([...roleIds.slice(-1), character.id]));
  const open = replace ? replacePage : openPage;
  open('/chat/[roleId]', { roleId: character.id, convId: convId || undefined, showIdCard });
}
