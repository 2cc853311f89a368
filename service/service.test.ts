/** @jest-environment ./service/testing/test-environment.js */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { AuthClient } from '@supabase/auth-js';
import { io } from 'socket.io-client';

import { users } from './records/users';
import { startService } from './service';
import { State } from './state';

/**
 * Only a type: the global itself has to exist when the tests run, or the first call throws.
 */
declare const nodeFetch: typeof fetch;

type Running = Awaited<ReturnType<typeof startService>>;
/**
 * Either may be missing, so that a test can send one token without the other.
 */
type Tokens = { access_token?: string; refresh_token?: string };

/**
 * In milliseconds, the unit in which the test door moves the clock.
 */
const HOUR = 3600_000;
const EMAIL = 'ann.lee@example.com';
const USER = '/api/app/user';

/**
 * Shared by the tests of this file and reset before each. Tests about files or shutdown start one
 * of their own.
 */
let service: Running;
/**
 * Not emptied between tests: whoever compares it has to clear it first.
 */
const lines: string[] = [];
beforeAll(async () => {
  service = await startService({ testDoor: true, say: (line) => lines.push(line) });
});
beforeEach(() => service.reset());
afterAll(() => service.close());

/**
 * Gives the raw response, for tests that look at the HTTP status. Missing tokens go out as empty
 * headers. A session of the auth client fits as the last argument, since it has both fields.
 */
const send = (path: string, body: object = {}, { access_token = '', refresh_token = '' }: Tokens = {}) =>
  nodeFetch(service.url + path, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'Authorization-Token': access_token,
      'Refresh-Token': refresh_token,
    },
    body: JSON.stringify(body),
  });
/**
 * Keeps only the body, whose `code` is the app's own result and not the HTTP status. It rejects
 * when the connection drops.
 */
const call = async (...args: Parameters<typeof send>) => (await send(...args)).json();
/**
 * Without a body, `undefined` is passed on and `send` falls back to `{}`.
 */
const door = (name: string, body?: object) => call(`/test-door/${name}`, body);

/**
 * Each client keeps its session in memory only, so steps that build on one sign-in need the same
 * client. Without automatic renewal, tokens really grow old when a test moves the clock.
 */
const client = () =>
  new AuthClient({
    url: `${service.url}/auth/v1`,
    fetch: nodeFetch,
    autoRefreshToken: false,
    persistSession: false,
  });

/**
 * The balance of 100 is what later tests count from. Calling it twice signs the same address in
 * twice, which gives two sessions.
 */
async function signedIn() {
  const { id } = await door('user', { email: EMAIL, password: 'secret', messages: 100 });
  const { data } = await client().signInWithPassword({ email: EMAIL, password: 'secret' });
  return { id, session: data.session! };
}

test('a device gets the notices of a user only until that user signs out', async () => {
  const { id, session } = await signedIn();
  // A function, so that each check reads the record as it is at that moment.
  const device = () => users(service.state).get(id)?.push_token;
  await call('/api/app/notification/getTokenApi', { token: 'phone' }, session);
  expect(device()).toBe('phone');
  // Without a scope, the auth client asks to end all sessions of the user.
  await client().admin.signOut(session.access_token);
  expect(device()).toBe('');
});

test('a sign-out can end its own session and no other', async () => {
  // The array is filled in order, so `old` is the earlier session.
  const [old, { id, session }] = [await signedIn(), await signedIn()];
  // Both sessions register the same phone. Ending the old one must not take the phone from the one
  // that stays.
  for (const tokens of [old.session, session])
    await call('/api/app/notification/getTokenApi', { token: 'phone' }, tokens);
  await client().admin.signOut(old.session.access_token, 'local');
  expect((await call(`${USER}/getUserMealApi`, {}, old.session)).code).toBe(401);
  expect((await call(`${USER}/getUserMealApi`, {}, session)).code).toBe(0);
  expect(users(service.state).get(id)?.push_token).toBe('phone');
});

test('sign-up by code, password, then sign-in with it', async () => {
  const auth = client();
  await auth.signInWithOtp({ email: EMAIL });
  const [{ code }] = await door('mail', { to: EMAIL });
  // Should the real code happen to be 000000, another wrong one is sent.
  const wrong = await auth.verifyOtp({
    email: EMAIL,
    token: code === '000000' ? '1' : '000000',
    type: 'email',
  });
  expect(wrong.error?.status).toBe(403);
  expect(wrong.data.session).toBeNull();
  const { data } = await auth.verifyOtp({ email: EMAIL, token: code, type: 'email' });
  // The first success uses the code up.
  expect((await auth.verifyOtp({ email: EMAIL, token: code, type: 'email' })).error).toBeTruthy();
  // Five characters are too few, six are enough. The call works because `auth` holds the session
  // from `verifyOtp`.
  expect((await auth.updateUser({ password: '12345' })).error?.status).toBe(422);
  expect((await auth.updateUser({ password: '123456' })).error).toBeNull();

  // A verified address has no profile yet; there is one after `createKivoUserApi`.
  expect((await call(`${USER}/getUserInfoApi`, { userId: '', email: EMAIL }, data.session!)).data).toBeNull();
  // The balance sent along is ignored: the profile below shows 500, not 9999.
  await call(`${USER}/createKivoUserApi`, { ...data.user, messages: 9999 }, data.session!);
  const again = await client().signInWithPassword({ email: EMAIL, password: '123456' });
  const info = await call(`${USER}/getUserInfoApi`, { userId: data.user!.id }, again.data.session!);
  expect(info.data).toMatchObject({ id: data.user!.id, user_name: 'Ann', chat_ad_group: 'B', messages: 500 });
  expect(info.data.newyear_group).toBe('B');
  expect((await client().signInWithPassword({ email: EMAIL, password: '1234567' })).error?.status).toBe(400);
});

test('a code is good for five tries and ten minutes', async () => {
  const auth = client();
  const mailed = async () => {
    // An address gets one code a minute, so without this step the second request would be refused.
    await door('clock', { advance: 60_000 });
    await auth.signInWithOtp({ email: EMAIL });
    // Relies on the newest mail coming first: otherwise the third call would return the first code
    // again and the last check would fail.
    return (await door('mail', { to: EMAIL }))[0].code as string;
  };
  const check = async (token: string) =>
    !(await auth.verifyOtp({ email: EMAIL, token, type: 'email' })).error;
  const first = await mailed();
  // Five wrong tries spoil the code, so that even the right one fails as the sixth.
  for (let time = 0; time < 5; time++) await check('none');
  expect(await check(first)).toBe(false);
  const second = await mailed();
  // 3,600,000 / 6 = 600,000 ms, which is ten minutes.
  await door('clock', { advance: HOUR / 6 });
  expect(await check(second)).toBe(false);
  // A fresh code works at once: the failures before it block the code, not the address.
  expect(await check(await mailed())).toBe(true);
});

test('an address gets one code a minute, and all together thirty an hour', async () => {
  const ask = async (email: string) => (await client().signInWithOtp({ email })).error;
  const refusal = { status: 429, code: 'over_email_send_rate_limit' };
  expect(await ask(EMAIL)).toBeNull();
  // Capitals make no new address.
  expect(await ask(EMAIL.toUpperCase())).toMatchObject(refusal);
  // 29 more addresses, with the first one thirty. The refused request above does not count, or the
  // last of these would fail.
  for (let number = 1; number < 30; number++) expect(await ask(`${number}@example.com`)).toBeNull();
  // Now the minute of this address is over, so the refusal that follows can only come from the
  // hourly limit.
  await door('clock', { advance: 60_000 });
  expect(await ask(EMAIL)).toMatchObject(refusal);
  await door('clock', { advance: HOUR });
  expect(await ask(EMAIL)).toBeNull();
});

test('an account of the picker signs in; a changed or old token does not', async () => {
  const people = await (await nodeFetch(`${service.url}/test-accounts`)).json();
  const signIn = (token: string) => client().signInWithIdToken({ provider: 'google', token });
  const { data } = await signIn(people[0].id_token);
  expect(data.user?.email).toBe(people[0].email);
  // A token is head, content and signature, joined by dots. The content is swapped while the old
  // signature stays, and its far expiry rules out age as the reason for the refusal.
  const [head, , seal] = people[0].id_token.split('.');
  const forged = Buffer.from(JSON.stringify({ email: EMAIL, aud: 'x', exp: 9e9 })).toString('base64url');
  expect((await signIn(`${head}.${forged}.${seal}`)).error).toBeTruthy();
  // The service's own access tokens carry the same signature.
  expect((await signIn(data.session!.access_token)).error).toBeTruthy();
  // After an hour, the untouched token that worked above is refused too.
  await door('clock', { advance: HOUR });
  expect((await signIn(people[0].id_token)).error).toBeTruthy();
});

test('who is signed in', async () => {
  const { id, session } = await signedIn();
  // By default the body names the signed-in user, so that only the tokens decide.
  const code = async (tokens: Tokens, body: object = { userId: id }) =>
    (await call(`${USER}/getUserMealApi`, body, tokens)).code;
  const { access_token, refresh_token } = session;

  expect(await code(session)).toBe(0);
  expect(await code(session, { userId: 'somebody-else' })).toBe(10008);
  expect((await call(`${USER}/getUserInfoApi`, { email: 'other@example.com' }, session)).code).toBe(10008);
  expect(await code({})).toBe(401);
  // A refresh token alone signs nobody in.
  expect(await code({ refresh_token })).toBe(401);

  // Long enough for the access token to run out. Alone it is refused, but together with its
  // refresh token the call still passes.
  await door('clock', { advance: 2 * HOUR });
  expect(await code({ access_token })).toBe(401);
  expect(await code(session)).toBe(0);

  const renewed = (await client().refreshSession({ refresh_token })).data.session!;
  expect(renewed.refresh_token).not.toBe(refresh_token);
  // A call that was on its way when the tokens changed.
  expect(await code(session)).toBe(0);
  // The old pair outlives a renewal only briefly: it passes right after it and fails 20 seconds
  // later, when its refresh token cannot be traded in again either.
  await door('clock', { advance: 20_000 });
  expect(await code(session)).toBe(401);
  expect((await client().refreshSession({ refresh_token })).error?.status).toBe(400);

  await client().admin.signOut(renewed.access_token);
  expect(await code(renewed)).toBe(401);
});

// The app sends whatever tokens it has, even stale ones. These endpoints have to ignore them.
test('a 401 never reaches calls that run without a sign-in', async () => {
  const old = { access_token: 'old', refresh_token: 'old' };
  expect(await call(`${USER}/allowRegisterApi`, { user_email: EMAIL }, old)).toMatchObject({ code: 0 });
  const config = await nodeFetch(`${service.url}/api/app/common/new-ad-config`, {
    headers: { 'Authorization-Token': 'old' },
  });
  // The same settings are in the reply twice, under `config` and under `data`.
  const { data } = await config.json();
  expect(data.config.android).toEqual(data.data.android);
});

test('an endpoint that nobody wrote yet says so, and one line tells whoever runs the service', async () => {
  const { session } = await signedIn();
  // Cleared in place, because the service goes on pushing into this very array. The check below
  // then proves that exactly one line was said.
  lines.length = 0;
  expect(await call('/api/app/nothing/here', {}, session)).toMatchObject({ code: 501, data: null });
  expect(lines).toEqual(['Not there yet: POST /api/app/nothing/here']);
});

test('a deleted account is gone and its address blocked for a week', async () => {
  const { id, session } = await signedIn();
  expect((await call(`${USER}/deleteUserApi`, { userId: id }, session)).code).toBe(0);
  // The tokens end with the account: the answer is 401, not an empty profile.
  expect((await call(`${USER}/getUserInfoApi`, { userId: id }, session)).code).toBe(401);
  // Written with capitals, unlike the deleted address, so the block has to ignore case.
  const blocked = async () =>
    (await call(`${USER}/allowRegisterApi`, { user_email: 'Ann.Lee@example.com' })).code;
  expect(await blocked()).toBe(10015);
  await door('clock', { advance: 7 * 24 * HOUR });
  expect(await blocked()).toBe(0);
  // The end of the block brings no account back.
  expect((await call(`${USER}/getUserByEmail`, { email: EMAIL })).data).toBeNull();
});

test('a profile save changes the profile, never balance, plan or groups', async () => {
  const { id, session } = await signedIn();
  // Fields that a client must not set for itself. The save succeeds, and they are left as they
  // were.
  const record = { userId: id, id: 'x', messages: 9999, meal_status: 'ultra', user_group: 'C' };
  await call(
    `${USER}/updateUserInfoApi`,
    { ...record, userName: 'Ann', userGender: 3, userIntro: 'Hi' },
    session,
  );
  const { data } = await call(`${USER}/getUserInfoApi`, { userId: id }, session);
  expect(data).toMatchObject({ id, user_name: 'Ann', user_gender: 3, user_intro: 'Hi' });
  expect(data).toMatchObject({ messages: 100, meal_status: 'none', user_group: '' });
});

test('an invitation counts once', async () => {
  const { session } = await signedIn();
  const friend = await door('user', { email: 'friend@example.com', messages: 0 });
  const enter = async (code: string) =>
    (await call(`${USER}/comfirmInvitationApi`, { invitationCode: code }, session)).data;
  expect(await enter('nothing')).toMatchObject({ status: 'invalid', total: 100 });
  // Both calls are under way at once. The reward of 100 is added one time, so both report 100 +
  // 100 = 200.
  const replies = await Promise.all([enter(friend.invite_code), enter(friend.invite_code)]);
  expect(replies.map((reply) => reply.total)).toEqual([200, 200]);
  // Sorted, since either call may be the one that wins.
  expect(replies.map((reply) => reply.status).sort()).toEqual(['invited', 'success']);
});

test('the test door spoils, loses, keeps back and lists calls', async () => {
  const { session } = await signedIn();
  const path = `${USER}/updateUserAgeApi`;
  const setAge = (userAge: number) => call(path, { userAge }, session);
  const age = async () => (await call(`${USER}/getUserInfoApi`, {}, session)).data.age;

  // Spoils the next two calls to this path; `data` is null in such replies.
  await door('next', { path, code: 10001, msg: 'no', times: 2 });
  expect(await setAge(31)).toEqual({ code: 10001, msg: 'no', data: null });
  expect((await setAge(31)).code).toBe(10001);
  await door('next', { path, status: 500 });
  expect((await send(path, { userAge: 31 }, session)).status).toBe(500);
  // Lost before any work is done: the age stays 25. With `after`, the work is done and only the
  // reply is lost, so the age becomes 31.
  await door('next', { path, drop: 'before' });
  await expect(setAge(31)).rejects.toThrow();
  expect(await age()).toBe(25);
  await door('next', { path, drop: 'after' });
  await expect(setAge(31)).rejects.toThrow();
  expect(await age()).toBe(31);

  // The call is carried out, but its reply waits for `release`.
  await door('hold', { path });
  let isThere = false;
  const reply = setAge(32).then(() => (isThere = true));
  // Asks until the new age shows, which proves that the held call has done its work. The question
  // goes to another path and is not held itself.
  while ((await age()) !== 32);
  expect(isThere).toBe(false);
  await door('release', { path });
  await reply;

  const calls = await door('calls', { path });
  // Two with a code, one with status 500, two dropped and one held: spoiled and lost calls are
  // listed as well.
  expect(calls.map((one: { body: object }) => one.body)).toHaveLength(6);
  // The list over all paths must show neither the access token nor the password.
  expect(JSON.stringify(await door('calls'))).not.toMatch(new RegExp(`${session.access_token}|"secret"`));
});

test('uploads: pictures only, into known folders, by signed-in people', async () => {
  const { session } = await signedIn();
  const png = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGBgAAAABQABh6FO1AAAAABJRU5ErkJggg==',
    'base64',
  );
  // The multipart body is built by hand to send a file name with a path and a false ending. The
  // stored name below takes neither from it.
  const upload = (bytes: Buffer, folder: string, token = session.access_token) =>
    nodeFetch(`${service.url}/uploadApi?dirName=${folder}`, {
      method: 'POST',
      headers: { 'Authorization-Token': token, 'Content-Type': 'multipart/form-data; boundary=edge' },
      body: Buffer.concat([
        Buffer.from('--edge\r\nContent-Disposition: form-data; name="file"; filename="../../x.html"\r\n\r\n'),
        bytes,
        Buffer.from('\r\n--edge--\r\n'),
      ]),
    });
  const { data } = await (await upload(png, 'posts')).json();
  expect(data.fullPath).toMatch(/^posts\/[\w-]+\.png$/);
  expect(Buffer.from(await (await nodeFetch(data.url)).arrayBuffer())).toEqual(png);
  // The file name is the same as in the upload that worked, so it is the bytes that decide.
  expect((await upload(Buffer.from('<script>'), 'posts')).status).toBe(415);
  // A copy, since `png` is uploaded again below.
  const vast = Buffer.from(png);
  // A PNG states its width at byte 16 and its height at byte 20. 12,000 × 12,000 makes 144 million
  // pixels in a file of a few bytes, so its length cannot give it away.
  vast.writeUInt32BE(12_000, 16);
  vast.writeUInt32BE(12_000, 20);
  const refused = await upload(vast, 'posts');
  expect([refused.status, (await refused.json()).msg]).toEqual([413, expect.stringContaining('megapixels')]);
  expect((await upload(png, '../posts')).status).toBe(400);
  expect((await upload(png, 'posts', '')).status).toBe(401);
});

test('the socket tells everybody their own events only', async () => {
  const { id, session } = await signedIn();
  // `forceNew` gives each listener a connection of its own; otherwise the client library may share
  // one for the same address.
  const listen = (userId: string, accessToken: string) =>
    io(service.url, {
      path: '/socket',
      transports: ['websocket'],
      query: { userId },
      auth: { accessToken },
      forceNew: true,
    });
  // The token is valid but belongs to another user than the one named.
  const other = listen('somebody-else', session.access_token);
  await new Promise((done) => other.once('connect_error', done));
  other.close();
  const socket = listen(id, session.access_token);
  await new Promise<void>((done) => socket.once('connect', done));
  // Listens before the event is sent, or it could pass unheard.
  const heard = new Promise((done) => socket.once('newNotification', done));
  await door('socket', { userId: id, event: 'newNotification', data: { id: 1 } });
  expect(await heard).toEqual({ id: 1 });
  socket.close();
});

test('what is kept survives a restart; a broken file is put aside', async () => {
  const dataFile = join(mkdtempSync(join(tmpdir(), 'kivotalk-test-')), 'service.json');
  const start = () => startService({ dataFile });
  const accounts = async (running: Running) => (await nodeFetch(`${running.url}/test-accounts`)).json();

  const first = await start();
  // This token comes from the first run and has to be good in the second, so whatever it is
  // checked against must outlast the restart.
  const [{ id_token }] = await accounts(first);
  await first.close();
  const second = await start();
  const reply = await nodeFetch(`${second.url}/auth/v1/token?grant_type=id_token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ provider: 'google', id_token }),
  });
  expect(reply.status).toBe(200);
  await second.close();

  // JSON that breaks off in the middle. The start has to succeed all the same, keep these bytes
  // under another name and write a readable file.
  writeFileSync(dataFile, '[["users"');
  await (await start()).close();
  expect(readFileSync(`${dataFile}.broken`, 'utf8')).toBe('[["users"');
  expect(JSON.parse(readFileSync(dataFile, 'utf8'))).toBeTruthy();
});

test('a write that fails is told and tried again, also into a folder that is gone', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kivotalk-test-'));
  const dataFile = join(folder, 'service.json');
  const say = jest.fn();
  const running = await startService({ dataFile, say });
  // A folder in the place of the file that is written first makes every write fail.
  mkdirSync(`${dataFile}.new`);
  running.state.save();
  running.state.save();
  // Two failed saves, but one message.
  expect(say.mock.calls).toEqual([[expect.stringContaining('could not be written')]]);
  // Takes the obstacle away and the data folder with it. The test calls `save` no more: the loop
  // ends once the service has made the folder again and written by itself.
  rmSync(folder, { recursive: true });
  while (!existsSync(dataFile)) await nodeFetch(`${running.url}/test-accounts`);
  await running.close();
}, 15_000);

test('a record that cannot be written keeps no other from the disk', () => {
  const dataFile = join(mkdtempSync(join(tmpdir(), 'kivotalk-test-')), 'service.json');
  const say = jest.fn();
  const state = new State(dataFile, say);
  // JSON has no form for a `bigint`, so turning this row into text throws.
  state.rows('notes').set('big', 1n).set('plain', { id: 1 });
  state.save();
  state.save();
  expect(say.mock.calls).toEqual([[expect.stringContaining('big')]]);
  // A second state reads the file back: the plain row is there, the other is left out.
  expect([...new State(dataFile).rows('notes')]).toEqual([['plain', { id: 1 }]]);
});

/**
 * The blank line at the end closes the request head. The key has 22 + 2 = 24 characters, the
 * length of 16 bytes in base64, as the handshake demands.
 */
const HANDSHAKE = `GET /socket/?EIO=4&transport=websocket HTTP/1.1
Host: localhost
Connection: Upgrade
Upgrade: websocket
Sec-WebSocket-Version: 13
Sec-WebSocket-Key: ${'A'.repeat(22)}==

`;

// One peer connects and says nothing, the other asks for a WebSocket and then answers nothing
// more.
test.each([
  ['a connection that a browser keeps in reserve', ''],
  ['a phone asleep', HANDSHAKE],
])(
  '%s does not hold up the end',
  async (_, sent) => {
    const running = await startService();
    const peer = connect(Number(new URL(running.url).port), '127.0.0.1');
    // HTTP ends its lines with CR LF, while the template has bare line feeds.
    peer.write(sent.replaceAll('\n', '\r\n'));
    // A whole round trip, which gives the service time to take the silent peer in before it is
    // closed.
    await nodeFetch(`${running.url}/test-accounts`);
    const from = Date.now();
    await running.close();
    // Far below the time limit of the test, so a slow end fails here with its duration.
    expect(Date.now() - from).toBeLessThan(5000);
    // Only after the measurement: a peer that hung up earlier would prove nothing.
    peer.destroy();
  },
  100_000,
);

test('all is on the disk before the end waits for anything', async () => {
  const dataFile = join(mkdtempSync(join(tmpdir(), 'kivotalk-test-')), 'service.json');
  const running = await startService({ dataFile });
  // Removed so that a file found below must be a new one; `force` allows for there being none yet.
  rmSync(dataFile, { force: true });
  // Not awaited on purpose. The next line runs in the same turn, so the file has to be written
  // before `close` first waits.
  const end = running.close();
  expect(existsSync(dataFile)).toBe(true);
  await end;
});

test('a conversation answers only its owner, and a refused message costs nothing', async () => {
  const { id, session } = await signedIn();
  const { roleId } = await door('sample');
  const stranger = await door('user', { email: 'bob@example.com' });
  const foreign = await door('chat', { userId: stranger.id, roleId, messages: ['A secret'] });
  const own = await door('chat', { userId: id, roleId });
  const ask = (convId: string, finalInput: string) =>
    call('/api/go/chat/ask', { convId, finalInput }, session);

  const paths = ['getContextApi', 'resetConvApi', 'deleteMsgApi'].map((name) => `app/chat/${name}`);
  // Each of these names a conversation of the stranger, and the user's own valid tokens do not
  // help.
  for (const path of ['go/chat/ask', 'go/chat/continue', ...paths])
    expect((await call(`/api/${path}`, { roleId, convId: foreign.conv_id }, session)).code).toBe(10008);

  expect((await ask(own.conv_id, 'nsfw')).code).toBe(10014);
  // 100 - 1 = 99: only this message was paid for. Had the refused one cost something, less would
  // be left.
  expect((await ask(own.conv_id, 'Hi')).data.kivo_num).toBe(99);
});

test('the length and memory of replies are as the user chose them', async () => {
  const { session } = await signedIn();
  const chosen = { llmMaxToken: 300, historyLength: 20 };
  await call('/api/app/chat/setUserChatSettings', chosen, session);
  // Compared as a whole, so the reply may hold these two settings and nothing else.
  expect((await call('/api/app/chat/getUserChatSettings', {}, session)).data).toEqual(chosen);
});
