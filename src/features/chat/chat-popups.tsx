/*
 * Gathers what can lie over the chat as siblings in one fragment. Most take no props and need
 * nothing from here. The inner thought reports its mode, so that the footer can make way while it
 * is edited. The two signs of waiting have different sources: `loading` comes from the store,
 * `working` from the page of this session.
 */
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useAppSelector } from '@/state/hooks';
import { Loading, LoadingOverlay } from '@/ui/loading';

import { AffinityPopup } from './affinity/affinity-popup';
import { ConnectedPopup } from './affinity/connected-popup';
import { InnerThoughtPopup } from './affinity/inner-thought-popup';
import { FeedbackPopup } from './feedback/feedback-popup';
import { BatchDeletePopup } from './menu/batch-delete-popup';
import { CollectPopup } from './menu/collect-popup';
import { EditPopup } from './menu/edit-popup';
import { Preview } from './menu/preview';
import { ReactionMask } from './menu/reaction-mask';
import { useChat, useChatPage } from './session/use-chat';
import { AppStorePopup } from './sheets/app-store-popup';
import { ChatModePopup } from './sheets/chat-mode-popup';
import { CheckPhonePopup } from './sheets/check-phone-popup';
import { HistoryLimitPopup } from './sheets/history-limit-popup';
import { ModelScorePopup } from './sheets/model-score-popup';
import { MorePopup } from './sheets/more-popup';
import { ResetPopup } from './sheets/reset-popup';
import { SubscriptionPopup } from './sheets/subscription-popup';
import { TextSizePopup } from './sheets/text-size-popup';
import { VoiceToast } from './voice/voice-toast';

/**
 * Everything that can lie over a chat, the later above the earlier. Each shows itself from its own flag in the
 * store, so raising one draws nothing else again.
 */
export function ChatPopups() {
  // `InnerThoughtPopup` writes `footerVisible` through this: the mode 'edit' gives false and takes
  // the composer and the action bar away, and a change to another mode gives true and allows them
  // again.
  const { setPage } = useChat();
  const loading = useAppSelector(({ chat }) => chat.loading);
  // Both signs of waiting stand late in the list, so they cover the popups before them; batch
  // deletion, text size and feedback come after and stay above.
  const working = useChatPage((page) => page.working);
  return (
    <>
      <ReactionMask />
      <HistoryLimitPopup />
      <CheckPhonePopup />
      <VoiceToast />
      <MsgLimitPopup />
      <ChatModePopup />
      <ResetPopup />
      <AppStorePopup />
      <ModelScorePopup />
      <EditPopup />
      <AffinityPopup />
      <MorePopup />
      <SubscriptionPopup />
      <ConnectedPopup />
      <CollectPopup />
      <Preview />
      <InnerThoughtPopup onModeChange={(mode) => setPage({ footerVisible: mode !== 'edit' })} />
      <Loading visible={loading} />
      <LoadingOverlay visible={working} />
      <BatchDeletePopup />
      <TextSizePopup />
      <FeedbackPopup />
    </>
  );
}
