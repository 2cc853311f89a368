import { openChat } from '@/actions/open-chat';
import { returnToTabs } from '@/core/navigation';
import { store } from '@/state/store';

/** Leaves only the tabs and this conversation on the stack. The ids may come from a link. */
export function backToChat(roleId = '', convId?: string, roleName?: string) {
  const { roleInfo } = store.getState().role;
  const known = roleInfo?.id === roleId ? roleInfo : { role_name: roleName };
  returnToTabs();
  if (/^[\w-]+$/.test(roleId)) openChat({ ...known, id: roleId }, convId);
}
