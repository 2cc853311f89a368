/** The local service as tests use it, whichever runner they are in. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

import type { Mail } from '../../service/context';
import type { Report } from '../../service/servers/log-server';
import type { SeenCall } from '../../service/testing/fault-injector';
import type { Endpoint } from '../../src/core/endpoint';
import type { EventRow } from '../../src/core/track-queue';

interface Replies {
  user: { id: string; user_email: string; user_name: string; messages: number; invite_code: string };
  sample: { roleId: string; uid: string };
  chat: { conv_id: string };
  mail: Mail[];
  calls: SeenCall[];
  traces: string[];
}

/** Everything that the service's test door can do, see `service/testing/test-door.ts`. */
export interface Door {
  (call: 'received', body: { kind: 'events' }): Promise<EventRow[]>;
  (call: 'received', body: { kind: 'reports' }): Promise<Report[]>;
  <Name extends keyof Replies>(call: Name, body?: object): Promise<Replies[Name]>;
  <Reply = unknown>(call: string, body?: object): Promise<Reply>;
}

const PASSWORD = 'a long password';

/** Notices that come once on a new device and would stand in the way of every other test. */
export const SEEN = {
  HAS_SHOW_CHECK_AGE_MODAL: 'Y',
  CHAT_MODE_POPUP_SHOWN: 'true',
  AFFINITY_ENABLE_DEFAULT: 'false',
  has_jump_pay_in_chat: 'Y',
};

/** Starts a service on a free port. Through the IPC channel it notices when a runner is killed, and ends too. */
export async function launchService(env: Record<string, string> = {}) {
  const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, PORT: '0', DATA_FILE: '', TEST_DOOR: '1', FAKE_STORE: '1', ...env },
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const ended = once(child, 'close');
  const firstLine = String(await Promise.race([once(child.stdout!, 'data'), ended]));
  child.stdout!.resume();
  const address = firstLine.match(/http:\S+/)?.[0];
  if (!address) throw new Error(`The service did not start: ${firstLine}`);
  const stop = async () => {
    child.kill();
    await ended;
  };
  return { address, stop };
}

async function post(address: string, body: object, headers = {}) {
  const reply = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
  const text = await reply.text();
  if (!reply.ok) throw new Error(`${address}: ${reply.status} ${text}`);
  return text ? JSON.parse(text) : undefined;
}

export const doorOf =
  (address: string): Door =>
  (call: string, body = {}) =>
    post(`${address}/test-door/${call}`, body);

/** Calls an endpoint of the backend as the person who signed in. */
export type Ask = <Body, Data>(endpoint: Endpoint<Body, Data>, body: Body) => Promise<Data>;

/** Makes a person who needs no onboarding and signs them in. `onDevice` is what the app would have stored. */
export async function signIn(address: string, email: string, fields = {}) {
  const user = await doorOf(address)('user', { email, password: PASSWORD, ...fields });
  const session = await post(`${address}/auth/v1/token?grant_type=password`, { email, password: PASSWORD });
  const ask: Ask = async ({ path }, body) => {
    const reply = await post(address + path, body ?? {}, { 'Authorization-Token': session.access_token });
    if (reply.code !== 0) throw new Error(`${path}: ${reply.code} ${reply.msg}`);
    return reply.data;
  };
  const onDevice = {
    SUPABASE_STORAGE_KEY: JSON.stringify({
      expires_at: Math.floor(Date.now() / 1000) + session.expires_in,
      ...session,
    }),
    kivotalk_user_infos: JSON.stringify(user),
    'X-Client-Unique-Key': email,
    'X-Auth-Method': 'email',
    ...SEEN,
  };
  return { id: user.id, email, password: PASSWORD, origin: address, ask, onDevice };
}

export type Person = Awaited<ReturnType<typeof signIn>>;
