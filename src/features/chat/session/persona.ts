import { openPage } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { sayFailed } from '@/core/toast';
import { store } from '@/state/store';

import { updatePersona } from './history';
import type { StepSession } from './step-session';

export const hasPersona = () => Boolean(store.getState().chat.currentPersona?.persona_id);

/**
 * For a conversation whose persona is not in the store. Its load may be slow or lost, so the service is asked: with a
 * persona `goOn` runs, and only a plain "none" opens the form.
 */
export async function askForPersona(session: StepSession, goOn: () => unknown) {
  if (session.isAskingPersona) return;
  session.isAskingPersona = true;
  const asked = session.page.isLoaded
    ? updatePersona(session)
    : session.fetchData().then(() => session.page.isLoaded);
  const { isOpen } = session.bind();
  const isAnswered = await withTimeout(asked, false);
  session.isAskingPersona = false;
  if (!isOpen()) return;
  if (hasPersona()) goOn();
  else if (isAnswered) openPage('/create-persona');
  else sayFailed();
}
