import { useAppSelector } from '@/state/hooks';
import { Loading, LoadingOverlay } from '@/ui/loading';

import { useChatPage } from './session/use-chat';

/**
 * Everything that can lie over a chat, the later above the earlier. Each shows itself from its own flag in the
 * store, so raising one draws nothing else again.
 */
export function ChatPopups() {
  const loading = useAppSelector(({ chat }) => chat.loading);
  const working = useChatPage((page) => page.working);
  return (
    <>
      <Loading visible={loading} />
      <LoadingOverlay visible={working} />
    </>
  );
}
