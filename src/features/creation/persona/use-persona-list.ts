import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { appEvents } from '@/core/app-events';

import { isInOpenChat, loadPersonas } from './personas';

/** The user's personas, and which of them is marked. Each load moves the mark to the one of the conversation. */
export function usePersonaList({ roleId, convId }: { roleId?: string; convId?: string }) {
  const [list, setList] = useState<Awaited<ReturnType<typeof loadPersonas>>>();
  const [chosenId, choose] = useState<string | null>();
  const [refreshing, setRefreshing] = useState(true);
  const loads = useRef(0);

  const fetchData = () => {
    const load = ++loads.current;
    return loadPersonas({ roleId, convId }).then((loaded) => {
      if (load !== loads.current) return;
      setRefreshing(false);
      if (!loaded) return;
      setList(loaded);
      choose(loaded.selectedId);
      // Before its first message a conversation takes the default or the newest persona, which may just have changed.
      if (convId && loaded.selectedId && !isInOpenChat(loaded.selectedId)) appEvents.emit('refresh-persona');
    });
  };
  const refresh = () => {
    setRefreshing(true);
    return fetchData();
  };
  const open = useEffectEvent(() => {
    void fetchData();
    return appEvents.on('persona-refresh', refresh);
  });
  useEffect(() => open(), []);

  return { list, chosen: list?.rows.find(({ id }) => id === chosenId), choose, refreshing, refresh };
}
