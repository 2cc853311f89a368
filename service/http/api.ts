/*
 * Puts the handlers behind HTTP routes and wraps what they give into a code, a message and data.
 * Each request passes the same checks in order: account, handler, `userId`, user record. Only then
 * does the handler run, and a `Refusal` that it throws becomes an ordinary reply.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { CODES } from '../../src/core/codes';
import type { Service } from '../context';
import { users } from '../records/users';
import { refundIfThrown } from '../rules/ledger';
import { whoIs } from '../sign-in/sessions';
import type { AccountCall, Answer, OpenCall, UserCall } from './answer';
import { Refusal } from './refusal';

const header = (request: FastifyRequest, name: string) => String(request.headers[name] ?? '');

/** Who sent this request, by its tokens. */
export const callerOf = (service: Service, request: FastifyRequest) =>
  whoIs(
    service.state,
    header(request, 'authorization-token'),
    header(request, 'refresh-token'),
    service.clock.now(),
  );

/** Every reply is HTTP 200 with a code of its own: the app drops the body of any other status. */
async function reply(service: Service, answer: Answer | undefined, request: FastifyRequest) {
  const account = callerOf(service, request);
  // An unknown path has no `to`, so callers who are not signed in get this reply there too.
  if (!account && answer?.to !== 'anybody')
    return { code: CODES.no_login, msg: 'Please sign in.', data: null };
  if (!answer) {
    service.options.say(`Not there yet: ${request.method} ${request.url}`);
    return { code: NOT_THERE_YET, msg: 'Not there yet.', data: null };
  }
  const body = (request.body ?? {}) as { userId?: unknown };
  // Handlers for anybody skip this check, so a `userId` in their body may be somebody else's.
  if (account && answer.to !== 'anybody' && body.userId && body.userId !== account.id)
    return { code: CODES.userid_mismatch, msg: 'userid_mismatch', data: null };
  const user = account && users(service.state).get(account.id);
  if (!user && answer.to === 'user')
    return { code: CODES.user_deleted, msg: 'There is no such user.', data: null };
  // The cast promises more than is certain: for anybody, both `account` and `user` may be
  // undefined.
  const call = { ...service.callOf(request), account, user } as OpenCall & AccountCall & UserCall;
  try {
    const data = await refundIfThrown(service.state, () => answer.handle(body, call));
    return { code: 0, msg: '', data: data ?? null };
  } catch (problem) {
    if (problem instanceof Refusal) return { code: problem.code, msg: problem.message, data: problem.data };
    service.options.say(`${answer.path} failed: ${(problem as Error).stack}`);
    // Passed on to Fastify, which makes the error reply.
    throw problem;
  } finally {
    // Also after a failure, since the handler may have changed rows before it threw.
    service.state.changed();
  }
}

/** What an endpoint answers whose handler is not written. */
export const NOT_THERE_YET = 501;

export function serveApi(app: FastifyInstance, service: Service, answers: Answer[]) {
  for (const answer of answers)
    app.route({
      method: answer.method,
      url: answer.path,
      handler: (request) => reply(service, answer, request),
    });
  // Fastify prefers an exact path to a wildcard, so this gets only unknown paths and known ones
  // called with another method.
  app.all('/api/*', (request) => reply(service, undefined, request));
}
