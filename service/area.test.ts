/** @jest-environment ./service/testing/test-environment.js */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { areas } from './areas';
import type { UserCall } from './http/answer';
import { refuse } from './http/refusal';
import { schedule, type Job } from './jobs';
import { conversations } from './records/conversations';
import { notices } from './records/notices';
import { ownUpload } from './records/uploads';
import { createOnce } from './rules/create-once';
import { people } from './sign-in/test-accounts';
import { table } from './state';
import { door, newPerson, restart, serveEachTest, service } from './testing/running-service';

declare const nodeFetch: typeof fetch;

const HOUR = 3600_000;

/** A small area that uses everything that the service offers to one. */
const notes = table<{ id: string; userId: string; convId?: string; at?: number }>('notes');
/**
 * The id decides what a run does: "broken" throws before it writes, "question" writes and then
 * schedules "answer" for an hour later, and any other id only writes its row.
 */
const writeNote: Job<string> = {
  kind: 'note',
  run(id, call) {
    if (id === 'broken') throw new Error('Broken');
    // Keeps the time that the job itself was given, so that a test can tell the due time from the
    // time of the clock.
    notes(call.state).set(id, { id, userId: call.user.id, at: call.now });
    if (id === 'question') schedule(call, writeNote, 'answer', { delay: HOUR });
  },
};
/**
 * The latest call that reached `/api/call`. It lets the tests hand a real UserCall to functions
 * such as `schedule` and `createOnce` without a handler in between.
 */
let lastCall: UserCall;
// Pushed while the module loads, before any test starts a service. Jest gives each test file its
// own modules, so the other files do not see this area.
areas.push({
  answers: [
    {
      path: '/api/call',
      method: 'POST',
      to: 'user',
      handle: (_, call) => void (lastCall = call as UserCall),
    },
  ],
  jobs: [writeNote],
  // The key differs for each person but the id is the same, so the rows can be counted by person
  // and still be left out by `written`.
  sample: ({ state, user }, [chat]) =>
    void notes(state).set(`sample:${user.id}`, { id: 'sample', userId: user.id, convId: chat!.id }),
});

serveEachTest();

/**
 * Ids in the order in which the rows were first written, which is how the tests see the order of
 * the jobs.
 */
const written = () => [...notes(service.state).values()].map(({ id }) => id).filter((id) => id !== 'sample');

/**
 * Makes a user with 100 hearts and sends one request with their headers, so that `lastCall` is
 * theirs. It is copied into the result at once, because the next person's request replaces it.
 */
async function person(name: string, TimeZone = 'Asia/Tokyo') {
  const { id, headers, ...user } = await newPerson(`${name}@example.com`, { messages: 100 }, { TimeZone });
  const send = (path: string, body?: object) => user.send(`/api/${path}`, body);
  await send('call');
  return { ...user, id, headers, send, call: lastCall };
}

test.each([
  ['Asia/Tokyo', 'Asia/Tokyo'],
  ['Moon/Base', 'UTC'],
  ['', 'UTC'],
])('the time zone "%s" counts as %s', async (sent, used) => {
  // A name that is no time zone, or an empty one, must not reach the date functions; it becomes
  // UTC.
  expect((await person('ann', sent)).call.timeZone).toBe(used);
});

test('an upload counts for its owner and its folder only', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  // The form is written by hand: the boundary in the header has to match the `--edge` lines, and
  // the content starts with the signature of a GIF, so that it passes for a picture.
  const reply = await nodeFetch(`${service.url}/uploadApi?dirName=user_avatar`, {
    method: 'POST',
    headers: { ...(await ann.headers()), 'Content-Type': 'multipart/form-data; boundary=edge' },
    body: '--edge\r\nContent-Disposition: form-data; name="file"; filename="a"\r\n\r\nGIF89a\r\n--edge--\r\n',
  });
  const { fullPath, url } = (await reply.json()).data;
  // Both the URL and the path lead to the stored path. Under another folder the same file gives an
  // empty string. The last argument is the value in use now, which may stay although this user
  // never uploaded it.
  expect(ownUpload(ann.call, 'user_avatar', url)).toBe(fullPath);
  expect(ownUpload(ann.call, 'posts', fullPath)).toBe('');
  expect(ownUpload(ann.call, 'user_avatar', 'sample/kai.jpg', 'sample/kai.jpg')).toBe('sample/kai.jpg');
  // Both send Ann's path, but only her own profile takes it; Bob's picture stays empty.
  // `call.user` is the row that the handler changes, so the result can be read from it afterwards.
  for (const { send } of [ann, bob]) await send('app/user/updateUserInfoApi', { userAvatar: fullPath });
  expect([ann.call.user.user_avatar, bob.call.user.user_avatar]).toEqual([fullPath, '']);
});

test('a follower makes one notice, whose highlight no name can break', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  // The asterisks around a name mark the highlight. A name that brings its own must still end up
  // with one pair, not two.
  ann.call.user.user_name = '*Ann*';
  await ann.send('app/user/appFollowApi', { targetUserId: bob.id, action: 'follow' });
  expect([...notices(service.state).values()].filter(({ userId }) => userId === bob.id)).toMatchObject([
    { content: '*Ann* follows you now.', from_user_id: ann.id, is_read: false },
  ]);
});

// From the start, "broken" is due after 1 hour, "question" after 2 and "late" after 9, since the
// second job with the key "daily" replaces the first.
test('jobs run once, in the order and at the time that they are due, past one that fails', async () => {
  const { call } = await person('ann');
  schedule(call, writeNote, 'replaced', { delay: HOUR, key: 'daily' });
  schedule(call, writeNote, 'late', { delay: 9 * HOUR, key: 'daily' });
  schedule(call, writeNote, 'question', { delay: 2 * HOUR });
  schedule(call, writeNote, 'broken', { delay: HOUR });
  // Five hours cover "broken", which fails without stopping the rest, then "question", and also
  // the "answer" that it schedules for 2 + 1 = 3 hours.
  await door('clock', { advance: 5 * HOUR });
  expect(written()).toEqual(['question', 'answer']);
  // The job is told the time it was due, 3 hours, and not the 5 hours to which the clock jumped.
  expect(notes(service.state).get('answer')?.at).toBe(call.now + 3 * HOUR);
  notes(service.state).clear();
  // Another kind leaves "late" waiting. Without a kind the door runs it at once, although it is
  // due only 4 hours from now.
  await door('jobs', { kind: 'other' });
  expect(written()).toEqual([]);
  await door('jobs');
  expect(written()).toEqual(['late']);
});

test('a job survives a restart and runs by itself', async () => {
  const dataFile = join(mkdtempSync(join(tmpdir(), 'kivotalk-test-')), 'service.json');
  // The first restart moves the service to a file of its own; the second has nothing but that file
  // to know the job from.
  await restart({ dataFile });
  schedule((await person('ann')).call, writeNote, 'kept', { delay: 0 });
  await restart({ dataFile });
  // Nothing has run yet right after the start. The loop then only makes harmless requests, which
  // give the service time to run the job on its own; if it never does, the test times out.
  expect(written()).toEqual([]);
  while (!written().length) await door('calls');
  expect(written()).toEqual(['kept']);
});

test('a repeated request gives the first row, for a while and as long as that row exists', async () => {
  const [{ call }, bob] = [await person('ann'), await person('bob')];
  const rows = notes(service.state);
  let count = 0;
  // The text and `after` are what a request is recognised by. The counter shows whether the
  // callback ran: a repeated id means that the first row was given again.
  const create = (by: UserCall, text = 'Hi', after?: string) =>
    createOnce(by, rows, { text, after }, () => {
      const row = { id: String(++count), userId: by.user.id };
      rows.set(row.id, row);
      return row;
    }).id;
  // A creation that is refused leaves nothing behind, so the same request still makes row 1 on the
  // next line.
  expect(() => createOnce(call, rows, { text: 'Hi' }, () => refuse(10001))).toThrow();
  // Another text and another user each make a row of their own; the fourth call repeats the first
  // and gets 1 back.
  expect([create(call), create(call, 'Other'), create(bob.call), create(call)]).toEqual(['1', '2', '3', '1']);
  // Once the row is gone the same request makes a new one, although its minute is not over.
  rows.delete('1');
  expect(create(call)).toBe('4');
  // Row 4 was made at `call.now`: after 59,999 ms it is still given again, at 60,000 ms the
  // request counts as new. Changing `now` in a copy moves the time for this call alone.
  expect([59_999, 60_000].map((ms) => create({ ...call, now: call.now + ms }))).toEqual(['4', '5']);

  // Known by what it comes after it outlasts any outage, and the same words after something else are a new wish.
  const placed = (after: string, ms = 0) => create({ ...call, now: call.now + ms }, 'Hi', after);
  // The same words after "b" make row 7, while "a" still finds row 6 ten hours later, far past the
  // minute that holds without `after`.
  expect([placed('a'), placed('b'), placed('a', 10 * HOUR)]).toEqual(['6', '7', '6']);
});

// Each line names the endpoint, the table that it fills and the field that takes the word.
test.each([
  ['app/chat/createPersonaApi', 'personas', 'persona_name'],
  ['app/chat/collectChatMessagesApi', 'collections', 'title'],
  ['app/memory/createMemoryApi', 'memories', 'content'],
  ['go/post/create_post', 'posts', 'content'],
  ['go/user/create_forum', 'forums', 'topic'],
  ['go/user/create_forum_post', 'forumPosts', 'content'],
])(
  '%s: a form sent again later, with a corrected word, makes and costs nothing new',
  async (path, rows, field) => {
    const { id: userId, send, hearts } = await person('ann');
    const { conv_id: convId } = await door('chat', { userId, ...(await door('sample')), messages: 3 });
    const [forumId] = await door('seed', { kind: 'forums', userId });
    const msgIdList = conversations(service.state)
      .get(convId)!
      .messages.map(({ msg_id }) => msg_id);
    const balances = new Set<number>();
    for (const word of ['Frist', 'First']) {
      // One form with the fields of all six endpoints. What makes the two requests one is
      // `formId`, since the word changes and an hour passes in between.
      const form = { formId: 'form', persona_gender: 'Female', convId, forumId, msgIdList };
      expect((await send(path, { ...form, [field]: word })).code).toBe(0);
      // Read after each request, so the price of the first is in both values; a second payment
      // would give the set two entries.
      balances.add(await hearts());
      await door('clock', { advance: HOUR });
    }
    const texts = [...service.state.rows(rows).values()].map(
      (row) => (row as Record<string, unknown>)[field],
    );
    // The table may hold other rows, so only the two words count. A single "First" shows that the
    // second request corrected the row instead of adding one.
    expect(texts.filter((text) => text === 'Frist' || text === 'First')).toEqual(['First']);
    expect(balances.size).toBe(1);
  },
);

// The requests carry no body, so there is nothing to find, and the reply has to be a success all
// the same.
test.each([
  ...['app/chat/deleteChatApi', 'app/chat/deleteUserChatListApi', 'app/chat/deletePersonaApi'],
  ...['app/chat/deleteCollectChatMessages', 'app/memory/deleteMemoryApi', 'go/role/delete_role_draft'],
  ...['go/post/delete_post', 'go/post/delete_post_comment'],
  ...['go/user/delete_forum', 'go/user/delete_forum_post', 'go/user/delete_forum_comment'],
])('%s takes what is gone for deleted, since its first reply may have been lost', async (path) =>
  expect((await (await person('ann')).send(path)).code).toBe(0),
);

test('the rows of a conversation are deleted with it', async () => {
  const { id: userId, send } = await person('ann');
  const { roleId } = await door('sample');
  // Both conversations are with the same character, so only `convId` can tell which note belongs
  // to the deleted one. The notes area itself has no code for deletions.
  const [gone, kept] = [await door('chat', { userId, roleId }), await door('chat', { userId, roleId })];
  notes(service.state).set('gone', { id: 'gone', userId, convId: gone.conv_id });
  notes(service.state).set('kept', { id: 'kept', userId, convId: kept.conv_id });
  await send('app/chat/deleteChatApi', { convId: gone.conv_id });
  expect(written()).toEqual(['kept']);
});

test('an area adds its sample rows for each sample person, also after a reset', async () => {
  // Emptied first, so that the rows counted below can only come from the reset.
  notes(service.state).clear();
  await door('reset');
  expect(notes(service.state).size).toBe(people.length);
});
