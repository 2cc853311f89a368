/** @jest-environment ./service/testing/test-environment.js */
import type { FastifyRequest } from 'fastify';

import type { Answer } from './http/answer';
import { Refusal } from './http/refusal';
import { conversations } from './records/conversations';
import { emailUser } from './records/users';
import { credit } from './rules/ledger';
import { startService } from './service';
import { accounts } from './sign-in/accounts';
import { people } from './sign-in/test-accounts';

type Body = Record<string, unknown>;

const WRONG_TYPES: unknown[] = [
  ...[null, true, -1, 0, 1.5, 1e15, 1e308, '', '__proto__', 'constructor', '%([\\*\ud800', '2026-13-45'],
  ...[[], [null], [[]], [{}], [-1, 'x'], {}, { toString: 1, length: 1e9 }],
];
/** Good for many fields: they get a call past its first checks, to the code behind them. */
const PLAIN_VALUES = ['Some words', 1, ['Some words'], '2026-01-15', 'Female', 'de', [{ role: 'user' }]];
/** Fields that are only right together. */
const FIRST_BODY = { year: new Date().getFullYear(), month: new Date().getMonth() + 1, day: 1 };
const MOST_BODIES = 8;

let service: Awaited<ReturnType<typeof startService>>;
const said: string[] = [];
beforeAll(async () => {
  service = await startService({ fakeStore: true, say: (line) => said.push(line) });
});
afterAll(() => service.close());

/** From each table one id of that person's, or of nobody's. */
function idsOf(userId: string): string[] {
  const chat = [...conversations(service.state).values()].find((row) => row.userId === userId)!;
  const ids = service.state.tableNames().flatMap((name) => {
    const rows = [...service.state.rows(name).values()] as Body[];
    const row = rows.find((one) => Object.values(one).includes(userId)) ?? rows[0];
    return typeof row?.id === 'string' ? row.id : [];
  });
  return [...ids, chat.roleId, chat.messages.at(-1)!.msg_id];
}

/** Fresh sample data, and a call of a sample person who has hearts enough. */
function freshCall() {
  service.reset();
  const { state } = service;
  const user = emailUser(state, people[0]!.email)!;
  credit(state, user.id, { key: 'plenty', amount: 1e9, reason: 'Test', at: 0 });
  const request = { headers: { timezone: 'GMT+05:30' }, protocol: 'http', host: 'localhost' };
  return {
    ...service.callOf(request as unknown as FastifyRequest),
    user,
    account: accounts(state).get(user.id),
  };
}

/** Ids that stand in no table, such as those of banners: what two fresh services both put into a reply. */
async function builtInIds() {
  async function listed() {
    const call = freshCall();
    const ids: string[] = [];
    for (const { handle } of service.answers.filter(({ path }) => /get/i.test(path))) {
      const reply = await Promise.resolve()
        .then(() => handle({}, call))
        .catch(() => null);
      ids.push(
        ...[...JSON.stringify(reply ?? null).matchAll(/"id":"([^"]+)"/g)].slice(0, 6).map(([, id]) => id!),
      );
    }
    return ids.filter((id) => !call.state.tableNames().some((name) => call.state.rows(name).has(id)));
  }
  const [first, second] = [await listed(), await listed()];
  return first.filter((id) => second.includes(id));
}

/**
 * Tries every value in every field that the handler reads. A body that gets an answer not seen before has got further,
 * and is tried in the same way. Gives what was thrown that is no refusal.
 */
async function faultsOf({ path, handle, to }: Answer, builtIn: string[]) {
  const call = freshCall();
  const { user, account: _, ...anybody } = call;
  const stranger = emailUser(call.state, people[1]!.email)!;
  const ids = [...new Set([...idsOf(user.id), ...idsOf(stranger.id), ...builtIn])];
  // The words in the handler's own code: the kinds and actions that it tells apart.
  const words = [...String(handle).matchAll(/['"]([\w-]{1,24})['"]/g)].map(([, word]) => word);
  const values = [...PLAIN_VALUES, ...words, ...WRONG_TYPES, ...ids, ids];

  const faults = new Map<string, string>();
  async function attempt(body: Body, caller = call as typeof anybody) {
    const read = new Set<string>();
    const watched = new Proxy(body, { get: (_, field) => (read.add(String(field)), body[String(field)]) });
    let outcome = 'done';
    try {
      JSON.stringify(await handle(watched, caller));
    } catch (problem) {
      outcome = String(problem);
      if (!(problem instanceof Refusal))
        faults.set(outcome, `${path} ${JSON.stringify(body).slice(0, 300)}: ${outcome}`);
    }
    return { body, read: [...read], outcome: `${outcome} after ${[...read].sort().join()}` };
  }

  const found = [await attempt(FIRST_BODY)];
  for (let next = 0; next < Math.min(found.length, MOST_BODIES); next++)
    for (const field of found[next]!.read)
      for (const value of values) {
        const result = await attempt({ ...found[next]!.body, [field]: value });
        // Tried next, since it has got further than those that wait.
        if (!found.some(({ outcome }) => outcome === result.outcome)) found.splice(next + 1, 0, result);
      }
  if (to === 'anybody') for (const { body } of found) await attempt(body, anybody);
  service.jobs.runEarly();
  return [...faults.values(), ...said.splice(0).map((line) => `${path}: ${line}`)];
}

test('no handler breaks on wrong types or foreign ids, and no job that it leaves', async () => {
  const faults = [];
  const builtIn = await builtInIds();
  for (const answer of service.answers) faults.push(...(await faultsOf(answer, builtIn)));
  expect(faults).toEqual([]);
}, 300_000);
