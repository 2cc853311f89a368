import type { Server as HttpServer } from 'node:http';

import { Server } from 'socket.io';

import { text } from '../http/input';
import { mayCall } from '../http/origins';
import { sessionIdOf, whoIs } from '../sign-in/sessions';
import type { State } from '../state';

/** Pushes events to users. Everybody hears their own only: the tokens have to be those of the named user. */
export function openSocketServer(server: HttpServer, state: State, now: () => number, listensOn: string) {
  const io = new Server(server, {
    path: '/socket',
    cors: { origin: '*' },
    allowRequest: ({ headers }, done) => done(null, mayCall(headers, listensOn)),
    serveClient: false,
  });
  io.use((socket, next) => {
    const { accessToken, refreshToken } = socket.handshake.auth;
    const account = whoIs(state, text(accessToken), text(refreshToken), now());
    if (!account || account.id !== socket.handshake.query.userId) return next(new Error('Not signed in'));
    void socket.join([account.id, sessionIdOf(state, text(accessToken))]);
    next();
  });
  return {
    emitTo: (userId: string, event: string, data: unknown) => void io.to(userId).emit(event, data),
    /** Those of a user or of a session; without an id, all. */
    disconnect: (id?: string) => (id ? io.in(id) : io).disconnectSockets(true),
    close: () => io.close(),
  };
}
