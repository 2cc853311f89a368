import { triggerEvent } from '@/core/analytics';
import { reportFeedback } from '@/core/api/chat';
import { CODES } from '@/core/codes';
import { FEEDBACK_CONFIRM, FEEDBACK_SUCCEED } from '@/core/event-names';
import { sayError, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { store } from '@/state/store';

/** What can be wrong with a reply: the tag that the service gets, and the key of its label. */
export const REASONS = [
  { tag: 'overly_short_response', label: 'overlyShortResponse' },
  { tag: 'failure_to_reply', label: 'failureToReply' },
  { tag: 'nonsense', label: 'nonsense' },
  { tag: 'disorganized_language', label: 'disorganizedLanguage' },
  { tag: 'cut_off', label: 'cutOff' },
  { tag: 'repetitive_content', label: 'repetitiveContent' },
  { tag: 'punctuation_errors', label: 'punctuationErrors' },
  { tag: 'poor_memory', label: 'poorMemory' },
  { tag: 'other', label: 'others' },
] as const;

export type ReportTag = (typeof REASONS)[number]['tag'];

/** Of the user's own description. */
export const LONGEST = 200;

/** Reports the reply whose menu was open, and tells the user what came of it. */
export async function reportReply(roleId: string, reportTag: ReportTag, description: string) {
  void triggerEvent(FEEDBACK_CONFIRM);
  const reply = store.getState().chat.activeMessage;
  if (!reply || !roleId) return;
  if (description.length > LONGEST) return sayError(localize('chat.reportAction.exceeded'));

  const { code, msg } = await reportFeedback({
    roleId,
    convId: reply.conv_id ?? '',
    msgId: reply.msg_id,
    reportTag,
    ...(description && { otherContent: description }),
  });
  if (code === CODES.already_reported) return sayError(msg ?? '');
  if (code !== 0) return sayError(localize('chat.reportAction.failed'));
  showToast({
    type: 'success',
    text1: localize('chat.reportAction.success'),
    text2: localize('chat.reportAction.thanks'),
  });
  void triggerEvent(FEEDBACK_SUCCEED);
}
