import { triggerEvent } from '@/core/analytics';
import { PERSONA_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { store } from '@/state/store';

/** To the choice of a persona, or to the form while the conversation has none. `source`: what was tapped. */
export function toPersona(source: 'chat' | 'avatar') {
  void triggerEvent(PERSONA_CLICK, { source });
  const { chat, role } = store.getState();
  if (chat.currentPersona?.persona_id)
    openPage('/persona', { roleId: role.roleInfo?.id, convId: chat.convId, source: 'chat' });
  else openPage('/create-persona');
}
