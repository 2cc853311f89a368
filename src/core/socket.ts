import { io, type Socket } from 'socket.io-client';

import { onAppState } from '@/platform/app-state';
import { settings } from '@/platform/settings';

import type { PostReplyEvent } from './api/post-records';
import type { DiaryUpdateEvent } from './app-events';
import { storedSession } from './session';

/** A connection that hears nothing for so long is dead. */
const HEARTBEAT_MS = 45_000;

/** The library gives up when the service refuses or ends a connection; by then the tokens may have been renewed. */
const REFUSED_MS = 30_000;

export interface SocketEvents {
  /** A character commented on one of the user's posts. */
  updatePostV2: (event: Partial<PostReplyEvent> | null | undefined) => void;
  newNotification: (event: unknown) => void;
  updateDiary: (event: DiaryUpdateEvent | null | undefined) => void;
}

export type AppSocket = Socket<SocketEvents, Record<string, never>>;

/**
 * Listens to what concerns this user, from `open` to `close`. The tokens show that it is them; they are read anew for
 * each attempt.
 */
export function createConnection(userId: string) {
  const socket: AppSocket = io(settings.socketHost, {
    path: '/socket',
    transports: ['websocket'],
    query: { userId },
    auth: (show) => {
      const session = storedSession();
      show({ accessToken: session?.access_token ?? '', refreshToken: session?.refresh_token ?? '' });
    },
    // Two users in a row must not share one connection.
    forceNew: true,
    autoConnect: false,
  });
  let retry: ReturnType<typeof setTimeout> | undefined;
  const tryAgain = () => {
    if (!socket.active) retry = setTimeout(() => socket.connect(), REFUSED_MS);
  };
  socket.on('connect_error', tryAgain);
  socket.on('disconnect', tryAgain);

  let leftAt = Date.now();
  let stopWatching: (() => void) | undefined;
  const open = () => {
    socket.connect();
    // A phone that slept has lost its connection, but not noticed: it would wait for one more heartbeat.
    stopWatching = onAppState((isActive) => {
      if (!isActive) leftAt = Date.now();
      else if (socket.connected && Date.now() - leftAt > HEARTBEAT_MS) socket.io.engine.close();
    });
  };
  const close = () => {
    stopWatching?.();
    socket.disconnect();
    clearTimeout(retry);
  };
  return { socket, open, close };
}
