import { leaveToLogin } from '@/core/navigation';
import { ROLE_STATUS } from '@/core/codes';
import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { store } from '@/state/store';

import { askForPersona, hasPersona } from './persona';
import type { StepSession } from './step-session';

export const isBannedNow = () => store.getState().role.roleInfo?.role_status === ROLE_STATUS.banned;

export const sayBanned = () => showToast({ type: 'bannedToast', text1: localize('role.bannedRole') });

/** Whatever keeps the character from answering at all; tells whether something did. `again` runs if it proves unfounded. */
export function isRefused(session: StepSession, again: () => unknown): boolean {
  const { chat, user } = store.getState();
  if (isBannedNow()) sayBanned();
  else if (!user.user) leaveToLogin();
  // Without a conversation nobody knows whether there is a persona. What was typed stays.
  else if (!session.page.isLoaded) void (chat.loading || session.fetchData());
  else if (!hasPersona()) void askForPersona(session, again);
  else return false;
  return true;
}

/** One send, regenerate or continue at a time. */
export function isBusy(): boolean {
  const { msgSendingLocked, loading } = store.getState().chat;
  if (msgSendingLocked) showToast({ type: 'info', text1: localize('chat.replyToast') });
  return msgSendingLocked || loading;
}
