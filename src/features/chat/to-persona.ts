import { triggerEvent } from '@/core/analytics';
import { PERSONA_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';

import { askForPersona, hasPersona } from './session/persona';
import type { StepSession } from './session/step-session';

/** To the choice of a persona, or to the form while the conversation has none. `source`: what was tapped. */
export function toPersona(session: StepSession, source: 'chat' | 'avatar') {
  void triggerEvent(PERSONA_CLICK, { source });
  const toChoice = () => {
    const { roleId, convId } = session.chatIds();
    openPage('/persona', { roleId, convId, source: 'chat' });
  };
  if (hasPersona()) toChoice();
  else void askForPersona(session, toChoice);
}
