import { openRole } from '@/core/navigation';
import { store } from '@/state/store';

/** The character's page; its chat button leads back here. */
export function toRole() {
  const { role, user } = store.getState();
  if (role.roleInfo?.id && user.user) openRole(role.roleInfo.id, { delta: '1' });
}
