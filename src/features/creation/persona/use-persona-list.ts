import { useEffect, useEffectEvent, useState } from 'react';

import { appEvents } from '@/core/app-events';
import { useLoad } from '@/ui/lists/use-load';

import { isInOpenChat, loadPersonas } from './personas';

/** The user's personas, and which of them is marked. Each load moves the mark to the one of the conversation. */
export function usePersonaList({ roleId, convId }: { roleId?: string; convId?: string }) {
  const [chosenId, choose] = useState<string | null>();
  const {
    data: list,
    phase,
    reload,
  } = useLoad({
    load: () => loadPersonas({ roleId, convId }),
    onLoaded: ({ selectedId }) => {
      choose(selectedId);
      // Before its first message a conversation takes the default or the newest persona, which may just have changed.
      if (convId && selectedId && !isInOpenChat(selectedId)) appEvents.emit('refresh-persona');
    },
  });
  const onChanged = useEffectEvent(reload);
  useEffect(() => appEvents.on('persona-refresh', () => void onChanged()), []);

  const chosen = list?.rows.find(({ id }) => id === chosenId);
  return { list, chosen, choose, refreshing: phase === 'loading', refresh: reload };
}
