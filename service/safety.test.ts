/** @jest-environment ./service/testing/test-environment.js */
import { mkdtempSync } from 'node:fs';
import { request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { deleteChatApi } from '../src/core/api/chat';
import { collectRoleApi, searchRolesApi } from '../src/core/api/role';
import { submitSurveyApi } from '../src/core/api/support';
import { createPosterApi } from '../src/core/api/user';
import { areas } from './areas';
import type { UserCall } from './http/answer';
import { refuse } from './http/refusal';
import { roles } from './records/roles';
import { users } from './records/users';
import { balance, charge, credit } from './rules/ledger';
import { people } from './sign-in/test-accounts';
import { door, restart, serveEachTest, service } from './testing/running-service';

/**
 * The declaration creates nothing at run time, so this global has to exist before a test calls it.
 */
declare const nodeFetch: typeof fetch;

const USER = '/api/app/user';
const POSTER = createPosterApi.path;
const JSON_BODY = { 'Content-Type': 'application/json' };
/**
 * The boundary named here has to match the "--edge" that opens `PICTURE`, or the server finds no
 * part in the body.
 */
const FORM = { 'Content-Type': 'multipart/form-data; boundary=edge' };
const EVENTS = '/create_tracking_event_async';
const PACKED = { 'Content-Type': 'application/octet-stream' };
/**
 * 20,000 lists inside each other are only about 40 kB of text, so the depth has to be refused and
 * not the size.
 */
const DEEP = `{"a":${'['.repeat(20_000)}${']'.repeat(20_000)}}`;
/**
 * The closing "--edge--" is left out on purpose: as it stands this is an upload cut short, and the
 * test of the deleted account appends the ending to get a complete one.
 */
const PICTURE = '--edge\r\nContent-Disposition: form-data; name="file"; filename="a"\r\n\r\nGIF89a';

/**
 * `content` travels as a string inside the JSON, so its depth or length shows only when that
 * string is parsed in its turn.
 */
const form = (content: string) => JSON.stringify({ type: 'report', content });

/** Charges, waits while another call books a gift, and then fails. */
areas.push({
  answers: [
    {
      path: '/api/failing',
      method: 'POST',
      to: 'user',
      // Both bookings come from this one handler, 30 charged before the await and 5 credited after
      // it, so the failure comes when the call has already given up its turn once.
      async handle(body, call) {
        const { state, user, now } = call as UserCall;
        charge(state, user.id, { key: 'work', amount: 30, reason: 'Work', at: now });
        await Promise.resolve();
        credit(state, user.id, { key: 'gift', amount: 5, reason: 'Gift', at: now });
        // The presence of the key decides, not its value: with it the call ends in a deliberate
        // refusal, without it in an unexpected error.
        if ('isRefused' in body) refuse(400, 'No.');
        throw new Error('Broken');
      },
    },
  ],
});

serveEachTest();

/**
 * Headers that are passed replace the default instead of adding to it, so a caller who still wants
 * JSON has to spread `JSON_BODY` in again.
 */
const send = (
  path: string,
  body: string | Buffer<ArrayBuffer>,
  headers: Record<string, string> = JSON_BODY,
) => nodeFetch(service.url + path, { method: 'POST', headers, body });

/**
 * Signs in as the account at this position of the picker, trading its id token for an access
 * token. A test that calls it again with the same number gets the same person with a new sign-in.
 */
async function samplePerson(number: number) {
  const { id_token } = (await (await nodeFetch(`${service.url}/test-accounts`)).json())[number];
  const login = JSON.stringify({ provider: 'google', id_token });
  const { access_token, user } = await (await send('/auth/v1/token?grant_type=id_token', login)).json();
  const token = { 'Authorization-Token': access_token as string };
  // Returns only the parsed body. A refused call does not throw here, so a test has to look at the
  // result or at the state to notice it.
  const call = async (path: string, body = {}) =>
    (await send(path, JSON.stringify(body), { ...JSON_BODY, ...token })).json();
  return { id: user.id as string, token, call };
}

test('another address of this machine is answered only when the host is opened', async () => {
  const answers = () =>
    new Promise((done) => {
      // The port is read from `service.url` at each try, because the service may have another one
      // after a restart.
      const socket = connect(Number(new URL(service.url).port), '127.0.0.2');
      // `destroy` closes the probe at once and returns the socket, which the double negation turns
      // into true.
      socket.on('error', () => done(false)).on('connect', () => done(!!socket.destroy()));
    });
  expect(await answers()).toBe(false);
  // Only there does the whole of 127.x lead to this machine.
  if (process.platform !== 'linux') return;
  await restart({ host: '0.0.0.0' });
  expect(await answers()).toBe(true);
});

// The third row is the address under which an Android emulator reaches its host. The fifth only
// begins like localhost, so comparing the start of a name is not enough. The last sends no origin,
// which leaves the host as the reason for its 403.
test.each([
  [{}, 200],
  [{ origin: 'http://localhost:8081' }, 200],
  [{ origin: 'http://10.0.2.2:4100', host: '10.0.2.2:4100' }, 200],
  [{ origin: 'https://elsewhere.example' }, 403],
  [{ origin: 'http://localhost.elsewhere.example' }, 403],
  [{ origin: 'null' }, 403],
  [{ host: 'rebound.example:4100' }, 403],
])('a call and a socket with the headers %j get the status %i', async (headers, status) => {
  // `resume` throws the body away so that the connection can end, and returns the reply, whose
  // status is all that counts here.
  const statusOf = (path: string) =>
    new Promise((done) =>
      request(service.url + path, { headers, family: 4 }, (reply) => done(reply.resume().statusCode)).end(),
    );
  expect(await statusOf('/test-accounts')).toBe(status);
  // Engine.IO opens a polling connection with a plain GET, so the socket's check can be tested
  // without a socket client.
  expect(await statusOf('/socket/?EIO=4&transport=polling')).toBe(status);
});

test.each([[{}], [{ isRefused: true }]])(
  'a handler that fails leaves no charge behind (%j)',
  async (body) => {
    const { id, call } = await samplePerson(0);
    const before = balance(service.state, id);
    await call('/api/failing', body);
    // Starting from 500, the result has to be 505: the charge of 30 is undone and the gift of 5
    // stays. 475 would mean that the charge was kept, 500 that the gift was lost with it.
    expect(balance(service.state, id)).toBe(before + 5);
  },
);

test('without the test door nothing is kept of a call', async () => {
  await restart({ testDoor: false });
  await send('/open-apis/bot/v2/hook/a', '{}');
  expect([service.faults.calls, service.logServer.reports]).toEqual([[], []]);
});

// The packed events shrink to a few kB, so their size shows only after unpacking. "__proto__" is a
// name that plain objects inherit, so a bare lookup among the known orders would find something.
test.each([
  ['a body of 2 MB', `${USER}/getUserMealApi`, JSON.stringify({ text: 'x'.repeat(2e6) }), JSON_BODY, 413],
  ['a deep list', `${USER}/getUserMealApi`, DEEP, JSON_BODY, 400],
  ['a deep form', submitSurveyApi.path, form(DEEP), JSON_BODY, 400],
  ['a form of 100 kB', submitSurveyApi.path, form(`{"a":"${'x'.repeat(1e5)}"}`), JSON_BODY, 400],
  ['a deep list of events', EVENTS, gzipSync(DEEP), PACKED, 400],
  ['events of 2 MB, packed', EVENTS, gzipSync(`["${'x'.repeat(2e6)}"]`), PACKED, 400],
  ['a body that is no object', `${USER}/getUserMealApi`, '"text"', JSON_BODY, 400],
  ['an unknown order', searchRolesApi.path, '{"sort":"__proto__"}', JSON_BODY, 400],
  [
    'a report without lines',
    '/open-apis/bot/v2/hook/a',
    '{"content":{"post":{"zh_cn":{"content":5}}}}',
    JSON_BODY,
    400,
  ],
  ['an upload cut short', '/uploadApi?dirName=posts', PICTURE, FORM, 400],
  [
    'an upload without a boundary',
    '/uploadApi?dirName=posts',
    PICTURE,
    { 'Content-Type': 'multipart/form-data' },
    400,
  ],
])('%s is refused with a reason', async (_, path, body, headers, code) => {
  const { token } = await samplePerson(0);
  const reply = await (await send(path, body, { ...headers, ...token })).json();
  // The code is read from the body, where some replies call it `statusCode` and others `code`. The
  // pattern needs at least one word character, so an empty reason fails.
  expect([reply.statusCode ?? reply.code, reply.msg ?? reply.message]).toEqual([
    code,
    expect.stringMatching(/\w/),
  ]);
});

// Both rows send messages of 3,000 characters, but the first is long through wrapped words and the
// second through 1,500 line breaks each.
test.each([
  [20, 'word '.repeat(600)],
  [2, 'a\n'.repeat(1500)],
])(
  'a poster of %i overlong messages is cut',
  async (count, content) => {
    const { call } = await samplePerson(0);
    const { data } = await call(POSTER, { lists: Array(count).fill({ role: 'char', content }) });
    const png = Buffer.from(await (await nodeFetch(data.url)).arrayBuffer());
    // In a PNG the height is the big-endian number at byte 20, after the signature, the chunk
    // header and the width. Uncut, 1,500 lines of 10 pixels would already reach the limit.
    expect(png.readUInt32BE(20)).toBeLessThan(15_000);
  },
  30_000,
);

test('a poster shows the pictures that are kept here', async () => {
  const { call } = await samplePerson(0);
  const sizeWith = async (role_avatar_full: string) => {
    const { data } = await call(POSTER, { lists: [{ role: 'char', content: 'Hi', role_avatar_full }] });
    return (await (await nodeFetch(data.url)).arrayBuffer()).byteLength;
  };
  // The posters differ only in the picture, so the larger file shows that it was drawn. The margin
  // of 3,000 bytes keeps small differences from passing.
  expect(await sizeWith('sample/aria.jpg')).toBeGreaterThan((await sizeWith('')) + 3000);
});

test('pictures come while posters are drawn', async () => {
  const { call } = await samplePerson(0);
  const lists = Array(20).fill({ role: 'char', content: 'word '.repeat(600) });
  const arrived: string[] = [];
  const posters = Array.from({ length: 8 }, () => call(POSTER, { lists }).then(() => arrived.push('poster')));
  // The picture is asked for only after the first poster has arrived, while the other seven are
  // still under way.
  await Promise.race(posters);
  await (await nodeFetch(`${service.url}/files/sample/aria.jpg`)).arrayBuffer();
  arrived.push('picture');
  await Promise.all(posters);
  // At most two posters may come before the picture. If drawing held up the whole service, most of
  // the eight would be ahead of it.
  expect(arrived.indexOf('picture')).toBeLessThan(3);
}, 60_000);

test('of a deleted account nothing stays but a character that others talk to, also after a restart', async () => {
  const dataFile = join(mkdtempSync(join(tmpdir(), 'kivotalk-test-')), 'service.json');
  await restart({ dataFile });
  const [gone, other] = [await samplePerson(0), await samplePerson(1)];
  const { name, email } = people[0]!;
  await gone.call(`${USER}/appFollowApi`, { targetUserId: other.id, action: 'follow' });
  await other.call(`${USER}/appFollowApi`, { targetUserId: gone.id, action: 'follow' });
  await gone.call(`${USER}/comfirmInvitationApi`, {
    invitationCode: users(service.state).get(other.id)!.invite_code,
  });
  const { roleId } = await door('sample');
  const { conv_id: convId } = await door('chat', { userId: other.id, roleId });
  // Gives the deleted person a character that somebody else has a conversation with. The seeded
  // one below is only collected, so it has to vanish completely.
  roles(service.state).get(roleId)!.creator_id = gone.id;
  const [collected] = await door('seed', { kind: 'characters', userId: gone.id });
  await other.call(collectRoleApi.path, { roleId: collected.id, action: 'collect' });
  const upload = await send('/uploadApi?dirName=posts', `${PICTURE}\r\n--edge--\r\n`, {
    ...FORM,
    ...gone.token,
  });
  const files = [await upload.json(), await gone.call(POSTER, { lists: [{ role: 'user', content: 'Hi' }] })];
  const statuses = () => Promise.all(files.map(async ({ data }) => (await nodeFetch(data.url)).status));
  expect(await statuses()).toEqual([200, 200]);

  await gone.call(`${USER}/deleteUserApi`);
  expect(await statuses()).toEqual([404, 404]);
  // Reading the same data file again shows that the deletion was also written down, not just made
  // in memory.
  await restart({ dataFile });
  expect(await door('traces', { of: [gone.id, name, email, collected.id] })).toEqual([]);
  expect(roles(service.state).get(roleId)).toMatchObject({ role_status: 'deleted', creator_id: '' });

  // The conversation was the last thing that kept the character, so deleting it has to remove the
  // record too.
  await (await samplePerson(1)).call(deleteChatApi.path, { convId });
  expect(roles(service.state).has(roleId)).toBe(false);
}, 30_000);
