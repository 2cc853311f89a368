import { spawn } from 'node:child_process';
import { once } from 'node:events';

import { test as base, type Page } from '@playwright/test';

import type { Mail } from '../../service/context';
import type { Report } from '../../service/servers/log-server';
import type { SeenCall } from '../../service/testing/fault-injector';
import type { EventRow } from '../../src/core/track-queue';

interface Replies {
  user: { id: string; user_email: string; user_name: string; messages: number; invite_code: string };
  sample: { roleId: string; uid: string };
  chat: { conv_id: string };
  mail: Mail[];
  calls: SeenCall[];
}

/** Everything that the service's test door can do, see `service/testing/test-door.ts`. */
export interface Door {
  (call: 'received', body: { kind: 'events' }): Promise<EventRow[]>;
  (call: 'received', body: { kind: 'reports' }): Promise<Report[]>;
  <Name extends keyof Replies>(call: Name, body?: object): Promise<Replies[Name]>;
  <Reply = unknown>(call: string, body?: object): Promise<Reply>;
}

interface Person {
  id: string;
  email: string;
  password: string;
}

export interface Kivotalk {
  door: Door;
  /** Makes a person who needs no onboarding and signs them in, as after a restart of the app. */
  signedIn: (fields?: { email?: string; [field: string]: unknown }) => Promise<Person>;
}

export const test = base.extend<Kivotalk, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const service = spawn(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'service/main.ts'], {
        env: {
          ...process.env,
          PORT: '0',
          DATA_FILE: '',
          STATIC_DIR: process.env.STATIC_DIR ?? 'dist/web',
          TEST_DOOR: '1',
          FAKE_STORE: '1',
        },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const firstLine = String(await once(service.stdout, 'data'));
      service.stdout.resume();
      const address = firstLine.match(/http:\S+/)?.[0];
      if (!address) throw new Error(firstLine);
      await provide(address);
      service.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ address }, provide) => provide(address),
  door: async ({ address }, provide) => {
    const door: Door = async (call: string, body = {}) => {
      const reply = await fetch(`${address}/test-door/${call}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      });
      const text = await reply.text();
      if (!reply.ok) throw new Error(`${call}: ${reply.status} ${text}`);
      return text ? JSON.parse(text) : undefined;
    };
    await door('reset');
    await provide(door);
  },
  signedIn: async ({ page, door, address }, provide) => {
    await provide(async ({ email = 'ann@example.com', ...fields } = {}) => {
      const password = 'a long password';
      const user = await door('user', { email, password, ...fields });
      const session = await fetch(`${address}/auth/v1/token?grant_type=password`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ email, password }),
      }).then((reply) => reply.json());
      await keep(page, {
        SUPABASE_STORAGE_KEY: JSON.stringify({
          expires_at: Math.floor(Date.now() / 1000) + session.expires_in,
          ...session,
        }),
        kivotalk_user_infos: JSON.stringify(user),
        'X-Client-Unique-Key': email,
        'X-Auth-Method': 'email',
        ...SEEN,
      });
      return { id: user.id, email, password };
    });
  },
});

/** Notices that come once on a new device and would stand in the way of every other journey. */
const SEEN = {
  HAS_SHOW_CHECK_AGE_MODAL: 'Y',
  CHAT_MODE_POPUP_SHOWN: 'true',
  AFFINITY_ENABLE_DEFAULT: 'false',
  has_jump_pay_in_chat: 'Y',
};

/** Puts texts into the device store before the app starts for the first time. */
export async function keep(page: Page, texts: Record<string, string>) {
  await page.addInitScript((entries) => {
    // The script also runs in the app's sandboxed frames, which have no storage.
    if (window !== window.top) return;
    const mark = `prepared ${Object.keys(entries).join()}`;
    if (sessionStorage.getItem(mark)) return;
    sessionStorage.setItem(mark, '1');
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, texts);
}

export { expect } from '@playwright/test';
