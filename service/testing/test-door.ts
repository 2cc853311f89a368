/*
 * Merges three sources of named calls, the table below, the `seed` call and what the areas bring,
 * into one record and opens a route for each entry. A request first has its address and origin
 * checked. Then its call gets the body, the service and the call object, and what it returns
 * becomes the JSON reply. Most calls just hand over to a part of the service that they share with
 * the code under test, such as its state, clock, jobs or fault injector. A `Refusal` thrown on the
 * way turns into its status and message.
 */
import type { FastifyInstance } from 'fastify';

import type { Area, DoorCall } from '../area';
import type { Service } from '../context';
import type { Call } from '../http/answer';
import { list, text, whole } from '../http/input';
import { isLoopback } from '../http/origins';
import { refuse, Refusal } from '../http/refusal';
import { conversations } from '../records/conversations';
import { roles } from '../records/roles';
import { newUser, userReply, users, type User } from '../records/users';
import { balance, credit } from '../rules/ledger';
import { publicRoles } from '../rules/role-cards';
import { accountOf, addAccount, sameAddress, setPassword } from '../sign-in/accounts';
import type { Rule } from './fault-injector';

type Body = Record<string, unknown>;

export function userNamed({ userId }: Body, { state }: Service): User {
  return users(state).get(text(userId)) ?? refuse(404, `There is no user "${text(userId)}".`);
}

export const conversationNamed = (...[{ convId }, { state }]: Parameters<DoorCall>) =>
  conversations(state).get(text(convId)) ?? refuse(404, 'There is no such conversation.');

/** The user whom a seed is for, and the first `count` characters that this user can find. */
export function someRoles(...[body, service]: Parameters<DoorCall>) {
  const user = userNamed(body, service);
  const all = publicRoles({ state: service.state, user });
  return { user, chosen: all.slice(0, whole(body.count, 1)) };
}

/** Makes or changes an e-mail user who needs no onboarding. */
function makeUser({ email, password, messages, ...fields }: Body, { state, clock }: Service, call: Call) {
  const now = clock.now();
  const account = accountOf(state, text(email)) ?? addAccount(state, text(email), 'email', now);
  account.confirmed_at ||= new Date(now).toISOString();
  // Left alone when no password comes, so that `hearts` in running-service.ts can read a user by
  // e-mail without touching the sign-in.
  if (password) setPassword(account, text(password));
  const user =
    users(state).get(account.id) ??
    newUser({
      id: account.id,
      user_email: account.email,
      user_name: account.email.split('@')[0]!,
      age: 25,
      register_at: new Date(now).toISOString(),
    });
  // All names are checked before any is assigned, so one wrong field leaves the user's record as
  // it was. `id` is refused because the record is kept under the account's id.
  for (const name of Object.keys(fields))
    if (name === 'id' || !(name in user)) refuse(400, `A user has no field "${name}" to set.`);
  users(state).set(user.id, Object.assign(user, fields));
  if (messages !== undefined) {
    // The ledger takes changes, not totals: asking for 10 with a balance of 3 credits 7, and
    // asking for 3 with a balance of 10 credits -7.
    const amount = whole(messages) - balance(state, user.id);
    credit(state, user.id, { key: `test:${crypto.randomUUID()}`, amount, reason: 'Test', at: now });
  }
  return userReply(user, call);
}

/** Ids of a character and its maker, for pages that want them in their address. */
const sample: DoorCall = (_body, { state }) => {
  const role =
    [...roles(state).values()].find(({ role_status }) => role_status === 'public') ??
    refuse(404, 'There is no sample data.');
  return { roleId: role.id, uid: role.creator_id };
};

const calls: Record<string, DoorCall> = {
  reset: (_body, service) => service.reset(),
  user: makeUser,
  sample,
  next: (body, { faults }) => faults.next(body as unknown as Rule),
  hold: ({ path }, { faults }) => faults.hold(text(path)),
  release: ({ path }, { faults }) => faults.release(text(path)),
  clock({ advance }, { clock, jobs }) {
    // The clock moves first, since the jobs are run against its new time.
    clock.advance(whole(advance));
    jobs.runDue(clock.now());
  },
  jobs: ({ kind }, { jobs }) => jobs.runEarly(text(kind)),
  calls: ({ path }, { faults }) => faults.calls.filter((call) => !path || call.path === path),
  mail: ({ to }, { mails }) => mails.filter((mail) => mail.to === sameAddress(text(to))),
  received: ({ kind }, { logServer }) => (kind === 'reports' ? logServer.reports : logServer.events),
  traces: ({ of }, { state, filePaths }) =>
    list(of).flatMap((mark) => [
      ...state.rowsWith(text(mark)),
      ...filePaths().flatMap((path) => (path.includes(text(mark)) ? `file ${path}` : [])),
    ]),
  socket({ userId, event, data }, { state, socket }) {
    // A new diary entry is the one thing that makes a conversation unread.
    const conversation = conversations(state).get(text((data as Body | undefined)?.conv_id));
    if (event === 'updateDiary' && conversation) conversation.is_read = false;
    socket.emitTo(text(userId), text(event), data);
  },
};

/**
 * Lets tests prepare and watch the service: POST, JSON in and out, under "/test-door/".
 * Areas add kinds of `seed` and calls of their own. Nobody but this machine gets in, and no web page of another host.
 */
export function openTestDoor(app: FastifyInstance, service: Service, areas: Area[]) {
  // When two areas share a kind, the later one wins.
  const seeds = Object.assign({}, ...areas.map((area) => area.seeds)) as Record<string, DoorCall>;
  const seed: DoorCall = (body, _service, call) => {
    const kind = text(body.kind);
    if (!Object.hasOwn(seeds, kind))
      refuse(404, `Nothing seeds "${kind}". There is: ${Object.keys(seeds).join(', ')}`);
    return seeds[kind]!(body, service, call);
  };
  // The areas come last, so a call of theirs replaces one of the same name from above.
  const all: Record<string, DoorCall> = Object.assign({}, calls, { seed }, ...areas.map((area) => area.door));

  for (const [name, run] of Object.entries(all))
    app.post<{ Body: Body | null }>(`/test-door/${name}`, async (request, reply) => {
      const { origin, host } = request.headers;
      // Callers that send no origin pass the second check. For a page the port counts too: one
      // from localhost:3000 gets 403 at localhost:8080.
      if (!isLoopback(request.ip) || (origin && new URL(origin).host !== host)) return reply.code(403).send();
      try {
        // The `await` keeps a rejected call inside the `try`. The empty object stands in for no
        // result, because `post` in running-service.ts parses every reply as JSON.
        return (await run(request.body ?? {}, service, service.callOf(request))) ?? {};
      } catch (problem) {
        if (problem instanceof Refusal) return reply.code(problem.code).send({ msg: problem.message });
        throw problem;
      }
    });
}
