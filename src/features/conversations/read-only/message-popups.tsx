import { InnerThoughtPopup } from '@/features/chat/affinity/inner-thought-popup';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';

/** What a tap on a read-only bubble can open. The chat below has the same popups, but they show only in front. */
export const MessagePopups = () => (
  <>
    <InnerThoughtPopup />
    <MsgLimitPopup />
  </>
);
