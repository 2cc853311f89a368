import type { Endpoint } from '../../src/core/endpoint';
import type { User } from '../records/users';
import type { Account } from '../sign-in/accounts';
import type { State } from '../state';

/** What a handler has at hand. */
export interface Call {
  state: State;
  /** The service's time, in milliseconds. */
  now: number;
  headers: Record<string, string | undefined>;
  /** The caller's time zone, always a valid one: where the days of rewards and diaries begin. */
  timeZone: string;
  /** This service's address, as the caller can reach it. */
  origin: string;
  /** The address of a stored picture; empty for none. */
  picture: (path: string | undefined) => string;
  /** Sends a socket event to somebody, on all devices. */
  emitTo: (userId: string, event: string, data: unknown) => void;
  /** Deletes all that is somebody's or names them: rows, files, sessions. */
  forgetUser: (userId: string) => void;
}

/** The user is there, if one is signed in. */
export type OpenCall = Call & { user?: User };
export type UserCall = Call & { user: User };
export type AccountCall = OpenCall & { account: Account };

/** Outside input: the names are those of the endpoint, what they hold has to be looked at (`input.ts`). */
export type Received<Body> = { [Field in keyof NonNullable<Body>]?: unknown };

type Handler<Body, Data, Caller> = (body: Received<Body>, call: Caller) => Data | null | Promise<Data | null>;
export interface Answer {
  path: string;
  method: 'GET' | 'POST';
  /** Whom it answers: users, people with an account but maybe no user record yet, or anybody. */
  to: 'user' | 'account' | 'anybody';
  handle: (body: object, call: Call) => unknown;
}

const answerTo =
  <Caller extends Call>(to: Answer['to']) =>
  <Body, Data>(endpoint: Endpoint<Body, Data>, handle: Handler<Body, Data, Caller>): Answer => ({
    path: endpoint.path,
    method: endpoint.method,
    to,
    handle: handle as Answer['handle'],
  });

/**
 * The handler of an endpoint: gives its data, or calls `refuse(code, message)`.
 * Who calls is known from the token; a foreign `userId` in the body never gets here.
 */
export const answer = answerTo<UserCall>('user');

/** For the few calls between sign-in and the first user record. */
export const answerAccount = answerTo<AccountCall>('account');

/** For calls that also run without a sign-in: never refused with a 401, which would throw the caller out. */
export const answerAnybody = answerTo<OpenCall>('anybody');
