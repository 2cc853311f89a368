/*
 * Asks for confirmation before the open conversation is reset, in a countdown dialog that shows
 * while a flag in the chat slice is set. Cancelling clears the flag here, while confirming hands
 * over to the session's `resetConv`.
 */
import { useLocalize } from '@/i18n/use-localize';
import { updateShowResetPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { CountdownDialog } from '@/ui/popups/countdown-dialog';

import { useChat } from '../session/use-chat';

export function ResetPopup() {
  const localize = useLocalize();
  const { resetConv } = useChat();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showResetPopup);
  // Chooses the wording only. A missing user and every group but `B` get the dialog's own text.
  const group = useAppSelector(({ user }) => user.user?.phone_group);
  return (
    <CountdownDialog
      visible={visible}
      title={localize('dialog.chatReset.title')}
      cancel={{
        title: localize('dialog.chatReset.button1'),
        onPress: () => store.dispatch(updateShowResetPopup(false)),
      }}
      confirm={{ title: localize('dialog.chatReset.button2'), onPress: resetConv }}
    >
      {localize(group === 'B' ? 'chat.resetChatHistory' : 'dialog.chatReset.label1')}
    </CountdownDialog>
  );
}
