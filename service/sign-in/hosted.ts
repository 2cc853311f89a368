/*
 * Serves the sign-in routes under /auth/v1: a password, an identity token, a refresh token or a
 * mailed code is traded for a session, and a signed-in user can read the account, set a password
 * or sign out. A code is made at /otp, kept on the account, mailed, and used up at /verify.
 * Refusals are thrown and turned into replies by one error handler. Accounts and sessions are rows
 * of the shared state that are changed in place, so a hook after each response asks for them to be
 * written.
 */
import { randomInt } from 'node:crypto';

import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { Service } from '../context';
import { text } from '../http/input';
import { users } from '../records/users';
import {
  accountOf,
  accountReply,
  accounts,
  addAccount,
  isPassword,
  sameAddress,
  setPassword,
  type Account,
} from './accounts';
import { endSession, openSession, renewSession, sessionIdOf, sessionIdsOf, whoIs } from './sessions';
import { readTestAccount, testAccounts } from './test-accounts';

/**
 * In milliseconds. The mail text below says ten minutes in words, so the two have to change
 * together.
 */
const CODE_LIFE = 10 * 60_000;
/**
 * Counted down on the code itself, so a new code starts again with all five.
 */
const CODE_TRIES = 5;
const NEXT_CODE_AFTER = 60_000;
const MAILS_PER_HOUR = 30;

/** A refusal in the form that the client library reads. */
class HostedError extends Error {
  constructor(
    readonly statusCode: number,
    readonly errorCode: string,
    message: string,
  ) {
    super(message);
  }
}

type Body = Record<string, unknown> | undefined;

const tokenOf = (request: FastifyRequest) => text(request.headers.authorization).replace(/^Bearer /i, '');

/** The hosted sign-in, in the wire form of its client library. */
export function serveHostedSignIn(app: FastifyInstance, service: Service) {
  const { state, clock } = service;

  const sessionOf = (account: Account) => {
    // Opening the session also stamps last_sign_in_at, so it has to come before accountReply reads
    // the account.
    const { userId: _, ...session } = openSession(state, account, clock.now());
    return { ...session, user: accountReply(account) };
  };

  /** Each new code brings new guesses, so without this limit the one on guesses would mean nothing. */
  const limitMails = (email: string) => {
    // Both limits read the service's list of mails. The one-minute wait looks at this address
    // alone, the hourly count at mail to everybody: after 30 mails within an hour, the next
    // request is refused whatever its address.
    const within = (ms: number) => service.mails.filter(({ at }) => at > clock.now() - ms);
    const isTooSoon = within(NEXT_CODE_AFTER).some(({ to }) => to === sameAddress(email));
    if (isTooSoon || within(3600_000).length >= MAILS_PER_HOUR)
      throw new HostedError(429, 'over_email_send_rate_limit', 'Too many codes were asked for. Please wait.');
  };

  const signedIn = (request: FastifyRequest) => {
    // The empty refresh token matches no session, so an expired access token is refused here,
    // though whoIs would accept it beside a live refresh token.
    const account = whoIs(state, tokenOf(request), '', clock.now());
    if (!account) throw new HostedError(403, 'bad_jwt', 'The access token is not valid.');
    return account;
  };

  // The keys are the grant_type values of the wire, so adding a method here opens a new grant.
  const grants: Record<string, (body: NonNullable<Body>) => unknown> = {
    password({ email, password }) {
      const account = accountOf(state, text(email));
      // An unknown address, an account without a password and a wrong password all get the same
      // answer.
      if (!account || !isPassword(account, text(password)))
        throw new HostedError(400, 'invalid_credentials', 'Invalid login credentials');
      // Checked after the password, so only somebody who knows it learns that the address is
      // unconfirmed.
      if (!account.confirmed_at) throw new HostedError(400, 'email_not_confirmed', 'Email not confirmed');
      return sessionOf(account);
    },
    id_token({ provider, id_token }) {
      // With test accounts switched off this is false, and every identity token is refused.
      const person = service.options.testAccounts && readTestAccount(state, text(id_token), clock.now());
      if (provider !== 'google' || !person)
        throw new HostedError(400, 'bad_id_token', 'The identity token is not valid.');
      // An account first made by mail is found by its address and keeps its id, so records under
      // that id still belong to it.
      const account =
        accountOf(state, person.email) ?? addAccount(state, person.email, 'google', clock.now());
      account.provider = 'google';
      account.confirmed_at ||= new Date(clock.now()).toISOString();
      return sessionOf(account);
    },
    refresh_token({ refresh_token }) {
      // A replaced token still works for ten seconds. If A was traded for B, sending A again four
      // seconds later returns B once more, and after ten seconds it is refused.
      const renewed = renewSession(state, text(refresh_token), clock.now());
      if (!renewed)
        throw new HostedError(
          400,
          'refresh_token_not_found',
          'Invalid Refresh Token: Refresh Token Not Found',
        );
      const { userId, ...session } = renewed;
      // The account must exist while its session does; state.forget removes both in one go.
      return { ...session, user: accountReply(accounts(state).get(userId)!) };
    },
  };

  if (service.options.testAccounts) app.get('/test-accounts', async () => testAccounts(state, clock.now()));

  app.register(
    async (hosted) => {
      hosted.setErrorHandler((problem, _request, reply) => {
        // An error without these fields, such as one thrown by a library, is answered as 500 with
        // its own message.
        const { statusCode = 500, errorCode = 'unexpected_failure', message } = problem as HostedError;
        return reply.code(statusCode).send({ code: statusCode, error_code: errorCode, msg: message });
      });
      // Refused calls count as well, since a wrong code uses up a try that has to be kept.
      hosted.addHook('onResponse', async () => state.changed());

      hosted.post<{ Querystring: { grant_type?: string }; Body: Body }>('/token', async (request) => {
        const kind = text(request.query.grant_type);
        // Looks at own keys only, so an inherited name such as toString is not taken for a grant.
        if (!Object.hasOwn(grants, kind))
          throw new HostedError(400, 'validation_failed', 'Unknown grant type');
        return grants[kind]!(request.body ?? {});
      });

      hosted.post<{ Body: Body }>('/otp', async ({ body }) => {
        const email = text(body?.email);
        if (!/^\S+@\S+$/.test(email.trim()))
          throw new HostedError(400, 'validation_failed', 'Unable to validate email address: invalid format');
        const known = accountOf(state, email);
        if (!known && !body?.create_user)
          throw new HostedError(422, 'otp_disabled', 'Signups not allowed for otp');
        // Comes before addAccount, so a refused request leaves no new account behind.
        limitMails(email);
        const account = known ?? addAccount(state, email, 'email', clock.now());
        // Padded to keep six digits: 427 becomes 000427.
        const code = String(randomInt(1_000_000)).padStart(6, '0');
        // Replaces any earlier code, so only the newest mail works.
        account.code = { text: code, until: clock.now() + CODE_LIFE, tries: CODE_TRIES };
        service.mail({
          to: account.email,
          subject: 'Your Kivotalk code',
          text: `Your code is ${code}. It is good for ten minutes.`,
          code,
        });
        return {};
      });

      hosted.post<{ Body: Body }>('/verify', async ({ body }) => {
        const account = accountOf(state, text(body?.email));
        const code = account?.code;
        // The try is taken before the comparison. Five wrong guesses bring tries from 5 to 0, and
        // a sixth call fails even with the right code.
        const isGood =
          code && code.tries-- > 0 && code.until > clock.now() && code.text === text(body?.token);
        if (!account || !isGood) throw new HostedError(403, 'otp_expired', 'Token has expired or is invalid');
        account.code = undefined;
        account.confirmed_at ||= new Date(clock.now()).toISOString();
        return sessionOf(account);
      });

      hosted.get('/user', async (request) => accountReply(signedIn(request)));

      hosted.put<{ Body: Body }>('/user', async (request) => {
        const account = signedIn(request);
        const password = text(request.body?.password);
        if (password.length < 6)
          throw new HostedError(422, 'weak_password', 'Password should be at least 6 characters.');
        // An account without a password gives false here, so a first password goes through.
        if (isPassword(account, password))
          throw new HostedError(
            422,
            'same_password',
            'New password should be different from the old password.',
          );
        setPassword(account, password);
        return accountReply(account);
      });

      hosted.post<{ Querystring: { scope?: string } }>('/logout', async (request, reply) => {
        const { id: userId } = signedIn(request);
        const user = users(state).get(userId);
        const isLocal = request.query.scope === 'local';
        // Local scope ends just the session of this access token; any other scope ends all
        // sessions of the user, this one included.
        for (const id of isLocal ? [sessionIdOf(state, tokenOf(request))] : sessionIdsOf(state, userId)) {
          endSession(state, id);
          service.socket.disconnect(id);
          // The next person on that phone must not get this one's notices.
          if (user?.push_session === id) user.push_token = '';
        }
        return reply.code(204).send();
      });
    },
    { prefix: '/auth/v1' },
  );
}
