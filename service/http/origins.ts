import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';

import type { FastifyInstance } from 'fastify';

export const isLoopback = (host: string) => /^(localhost|\[?::1\]?|(::ffff:)?127\.\d+\.\d+\.\d+)$/.test(host);

const parsed = (address: string) => (URL.canParse(address) ? new URL(address) : undefined);

/**
 * Sign-in needs no password here, so no web page may call but the service's own and those of this machine. On
 * loopback a foreign host name is refused too: by DNS rebinding it would pass for the service's own origin.
 */
export function mayCall({ origin, host = '' }: IncomingHttpHeaders, listensOn: string): boolean {
  const own = parsed(`http://${host}`);
  if (!own || (isLoopback(listensOn) && !isLoopback(own.hostname) && !isIP(own.hostname))) return false;
  if (origin === undefined) return true;
  const page = parsed(origin);
  return !!page && (page.host === own.host || isLoopback(page.hostname));
}

/** The browser build may come from another port, and sends some twenty headers of its own. */
export function allowOwnPages(app: FastifyInstance, listensOn: string) {
  app.addHook('onRequest', async (request, reply) => {
    if (!mayCall(request.headers, listensOn))
      return reply.code(403).send({ code: 403, msg: 'Only pages of this machine may call.', data: null });
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT, OPTIONS');
    reply.header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
    reply.header('Access-Control-Max-Age', '600');
    return reply.code(204).send();
  });
}
