/*
 * Asks for a yes before the selected messages are deleted, and shows from its own flag in the
 * store. The way back and the quiet button both run `cancel`, which only lowers that flag.
 * Confirming calls the session's `deleteBatchMsg` and does not itself lower the flag.
 */
import { useLocalize } from '@/i18n/use-localize';
import { updateShowBatchDeletePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { Dialog } from '@/ui/popups/dialog';

import { useChat } from '../session/use-chat';

/** Asks before the selected messages go. */
export function BatchDeletePopup() {
  const localize = useLocalize();
  // It goes to the button without its object, so it must work without `this`.
  const { deleteBatchMsg } = useChat();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showBatchDeletePopup);
  const cancel = () => store.dispatch(updateShowBatchDeletePopup(false));
  return (
    <Dialog
      visible={visible}
      onBack={cancel}
      title={localize('chat.batchDeletePopup.title')}
      buttons={[
        { title: localize('chat.batchDeletePopup.cancel'), kind: 'quiet', onPress: cancel },
        { title: localize('chat.batchDeletePopup.confirm'), onPress: deleteBatchMsg },
      ]}
    >
      {localize('chat.batchDeletePopup.content')}
    </Dialog>
  );
}
