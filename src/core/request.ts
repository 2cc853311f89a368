import { settings } from '@/platform/settings';

import { CODES } from './codes';
import type { ApiRequest, ApiResponse } from './endpoint';
import { createDefaultHeaders } from './headers';
import { getCurrentPageUrl, isSignInPage } from './page-path';
import { createApiErrorResponse } from './reports';
import { sessionNumber, storedSession } from './session';

/** How long calls stay refused after a forced sign-out, so that the closing screens cannot start another one. */
const REARM_MS = 1000;

const BLOCKED = '请求被拦截：已检测到401错误';

let endSessionAbove: () => unknown = () => {};

/** The app above says how a session ends; it is called when the service no longer knows it. */
export function setSessionEndHandler(handler: () => unknown) {
  endSessionAbove = handler;
}

let pendingLogout: Promise<void> | undefined;

/** One sign-out for all calls that were refused; each of them waits for it. */
function handleForceLogout(): Promise<void> {
  return (pendingLogout ??= (async () => {
    try {
      await endSessionAbove();
    } catch {
      // The refused call must come back all the same.
    }
    setTimeout(() => (pendingLogout = undefined), REARM_MS);
  })());
}

/** Any answer but a JSON object with a code counts as none: a hotel's login page, for example. */
async function readEnvelope(reply: Response): Promise<ApiResponse | undefined> {
  try {
    const body = (await reply.json()) as ApiResponse | null;
    return typeof body?.code === 'number' ? body : undefined;
  } catch {
    return undefined;
  }
}

async function send({ method, data, timeout }: ApiRequest, address: string, headers: Record<string, string>) {
  const stop = new AbortController();
  const timer = timeout && setTimeout(() => stop.abort(), timeout);
  try {
    const reply = await fetch(address, {
      method,
      headers,
      signal: stop.signal,
      ...(method === 'POST' && { body: JSON.stringify(data) }),
    });
    return { reply, envelope: await readEnvelope(reply) };
  } finally {
    if (timer) clearTimeout(timer);
  }
}

/** The one road to the backend. Never throws: a failure on the way is `CODES.no_reply`. */
export async function request(call: ApiRequest): Promise<ApiResponse> {
  const apiName = (call.baseURL ?? settings.apiHost) + call.url;
  if (pendingLogout)
    return createApiErrorResponse({ msg: BLOCKED, requestId: 'blocked', diffTime: '0s', apiName });

  const session = sessionNumber();
  const headers = { ...createDefaultHeaders(), ...call.headers };
  try {
    const { reply, envelope } = await send(call, apiName, headers);
    if (reply.status === 401 || envelope?.code === 401) {
      // An answer to somebody who has left, or to nobody, must not throw out who signed in since or is about to.
      const isForNobody =
        !headers['Authorization-Token'] && (storedSession() || isSignInPage(getCurrentPageUrl()));
      if (session === sessionNumber() && !isForNobody) await handleForceLogout();
      else await pendingLogout;
    }
    if (!reply.ok) throw new Error(`HTTP status ${reply.status}`);
    if (!envelope) throw new Error('The answer is no envelope');
    // Late data of a session that is over would end up in the next user's store.
    if (session !== sessionNumber() && envelope.code === 0)
      return { code: CODES.no_reply, msg: 'Signed out', data: null };
    return envelope;
  } catch (error) {
    return createApiErrorResponse({
      msg: error instanceof Error ? error.message : error,
      apiName,
      requestId: headers['Request-Id'] ?? '',
      diffTime: `${(Date.now() - Number(headers['Send-Time'])) / 1000}s`,
    });
  }
}
