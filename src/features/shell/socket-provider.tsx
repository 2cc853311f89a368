import { createContext, useContext, useEffect, useMemo, type ReactNode } from 'react';

import { createConnection, type AppSocket } from '@/core/socket';
import { useAppSelector } from '@/state/hooks';
import { updateSockketStatus } from '@/state/socket';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';

import { catchUp, followNews } from './socket-news';

interface SocketValue {
  socket: AppSocket | null;
}

const SocketContext = createContext<SocketValue>({ socket: null });

/**
 * The connection on which the service tells of news, null while nobody is signed in. Take off exactly the handlers
 * you put on: other screens listen too.
 */
export const useSocket = () => useContext(SocketContext);

/** Keeps one connection open for the signed-in user. */
export function SocketProvider({ children }: { children: ReactNode }) {
  const userId = useAppSelector(selectUserId);
  const connection = useMemo(() => (userId ? createConnection(userId) : null), [userId]);
  const value = useMemo(() => ({ socket: connection?.socket ?? null }), [connection]);

  useEffect(() => {
    if (!connection) return;
    const { socket, open, close } = connection;
    let isBehind = false;
    const onUp = () => {
      store.dispatch(updateSockketStatus(true));
      if (isBehind) catchUp();
      isBehind = false;
    };
    const onDown = () => {
      store.dispatch(updateSockketStatus(false));
      isBehind = true;
    };
    socket.on('connect', onUp).on('disconnect', onDown).on('connect_error', onDown);
    const stopNews = followNews(socket);
    open();
    return () => {
      close();
      stopNews();
      socket.off('connect', onUp).off('disconnect', onDown).off('connect_error', onDown);
    };
  }, [connection]);

  return <SocketContext value={value}>{children}</SocketContext>;
}
