import { randomBytes, randomUUID } from 'node:crypto';

import { table, type State } from '../state';
import { accounts, type Account } from './accounts';
import { readSigned, sign } from './signed-text';

interface Session {
  userId: string;
  refreshToken: string;
  /** Still good for a moment: the reply with the new one may have been lost, or a call was on its way. */
  previous?: { refreshToken: string; until: number };
}

interface AccessClaims {
  sub: string;
  session_id: string;
  /** Seconds. */
  exp: number;
}

const sessions = table<Session>('sessions');
const keys = table<string>('keys');

const HOUR = 3600;
const GRACE = 10_000;

/** The key that signs this service's tokens: made at the first start, kept with the state. */
export function signingKey(state: State): string {
  const key = keys(state).get('tokens') ?? randomBytes(32).toString('base64url');
  keys(state).set('tokens', key);
  return key;
}

export function openSession(state: State, account: Account, now: number) {
  const id = randomUUID();
  sessions(state).set(id, { userId: account.id, refreshToken: randomBytes(16).toString('base64url') });
  account.last_sign_in_at = new Date(now).toISOString();
  return sessionReply(state, id, now);
}

const isLive = (session: Session, refreshToken: string, now: number) =>
  session.refreshToken === refreshToken ||
  (session.previous?.refreshToken === refreshToken && now < session.previous.until);

/** A new access token for a refresh token, which is used up by it. */
export function renewSession(state: State, refreshToken: string, now: number) {
  const found = [...sessions(state)].find(([, session]) => isLive(session, refreshToken, now));
  if (!found) return undefined;
  const [id, session] = found;
  if (session.refreshToken === refreshToken) {
    session.previous = { refreshToken, until: now + GRACE };
    session.refreshToken = randomBytes(16).toString('base64url');
  }
  return sessionReply(state, id, now);
}

export const sessionIdOf = (state: State, accessToken: string) =>
  readSigned<AccessClaims>(accessToken, signingKey(state))?.session_id ?? '';

export const sessionIdsOf = (state: State, userId: string) =>
  [...sessions(state)].filter(([, session]) => session.userId === userId).map(([id]) => id);

export const endSession = (state: State, id: string) => sessions(state).delete(id);

function sessionReply(state: State, id: string, now: number) {
  const { userId, refreshToken } = sessions(state).get(id)!;
  const claims: AccessClaims = { sub: userId, session_id: id, exp: Math.floor(now / 1000) + HOUR };
  return {
    access_token: sign({ ...claims, aud: 'authenticated', role: 'authenticated' }, signingKey(state)),
    refresh_token: refreshToken,
    token_type: 'bearer',
    expires_in: HOUR,
    userId,
  };
}

/**
 * Who is signed in: by a valid access token, or by an expired one together with a live refresh token of the
 * same session. An app that wakes after an hour calls before its tokens are renewed.
 */
export function whoIs(state: State, accessToken: string, refreshToken: string, now: number) {
  const claims = readSigned<AccessClaims>(accessToken, signingKey(state));
  const session = claims?.session_id && sessions(state).get(claims.session_id);
  if (!claims || !session) return undefined;
  if (claims.exp * 1000 <= now && !isLive(session, refreshToken, now)) return undefined;
  return accounts(state).get(session.userId);
}
