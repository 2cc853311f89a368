import { sayOutOfHearts } from '@/actions/paid-call';
import type { ApiResponse } from '@/core/endpoint';
import { CODES } from '@/core/codes';
import { getToastMessage } from '@/core/text/toast-message';
import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';

type Asked = 'send' | 'regenerate' | 'continue';

/**
 * What follows from a reply without success.
 * "reload": the conversation changed elsewhere. "refused": the text itself may not be sent, so it is not kept.
 * "failed": it can be tried again.
 */
export function outcomeOf(asked: Asked, code: number): 'reload' | 'refused' | 'failed' {
  if (code === CODES.refresh && asked !== 'regenerate') return 'reload';
  if (code === CODES.content_limit && asked === 'send') return 'refused';
  return 'failed';
}

/** The same in every language. */
export const CHAT_FILTTER_CONFIG = { text: 'Unable to show potentially explicit content.' };

export function showMsgLimitOrToast(reply: ApiResponse) {
  if (reply.code === CODES.no_message) sayOutOfHearts();
  else if (reply.code === CODES.content_limit) sayError(localize('chat.userPolicyText.label'));
  else sayError(getToastMessage(reply));
}
