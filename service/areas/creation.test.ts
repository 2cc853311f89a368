/** @jest-environment ./service/testing/test-environment.js */
import { uploads } from '../records/uploads';
import { growth } from '../rules/creator-figures';
import { WEEK } from '../rules/days';
import { door, newPerson, serveEachTest, service } from '../testing/running-service';

serveEachTest();

/**
 * Several people can act in one test, each through their own `send`. The report test below calls
 * this again with the same name and expects the same account back.
 */
async function person(name: string) {
  const { id, ...user } = await newPerson(`${name}@example.com`);
  const send = (path: string, body?: object) => user.send(`/api/${path}`, body);
  const role = (path: string, body?: object) => send(`go/role/${path}`, body);
  const list = async (type: string) =>
    (await send('app/user/getUserProfileRoleCardListApi', { type })).data.items;
  /** The form's record of a new, complete draft. */
  const draft = async () => {
    const [{ id: draftId }] = await door('seed', { kind: 'drafts', userId: id });
    return (await role('get_role_draft', { draftId })).data;
  };
  const create = async () => (await role('create_role', await draft())).data.role_id as string;
  return { id, send, role, list, draft, create };
}

test('a character takes the place of its draft, once, and keeps its secrets', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  // The name is forty emoji, which JavaScript stores as 80 UTF-16 units, so it passes only where
  // the limit counts characters. The last two fields try to hand the character to Bob and to set
  // its status; neither may have an effect.
  const form = {
    ...(await ann.draft()),
    role_name: '😀'.repeat(40),
    creator_id: bob.id,
    role_status: 'banned',
  };
  expect(await ann.list('role-created')).toMatchObject([{ is_draft: true }]);
  const { role_id: roleId } = (await ann.role('create_role', form)).data;
  // The draft is gone by now, so this send is matched by the `draftId` that the character keeps,
  // and rewrites that character instead of adding one.
  expect((await ann.role('create_role', form)).data.role_id).toBe(roleId);
  expect(await ann.list('role-created')).toMatchObject([{ id: roleId, role_status: 'public' }]);
  expect((await bob.role('get_role_info', { roleId })).data).not.toHaveProperty('personality');
});

test('whatever replies are lost, a form makes one draft and one character', async () => {
  const ann = await person('ann');
  const picture = 'role_avatar/wren.jpg';
  uploads(service.state).set(picture, { userId: ann.id });
  // The id 'new' is one chosen by the app. The seeded draft that supplied the other fields stays
  // under its own id, which is why two drafts are listed further down.
  const form = { ...(await ann.draft()), draftId: 'new', role_avatar: picture, role_avatar_list: [picture] };
  const send = (path: string, role_name: string) => ann.role(path, { ...form, role_name });
  const roleId = (await send('create_role', 'Wern')).data.role_id;
  // The form is saved twice under the same id, as if the reply to `create_role` had been lost, and
  // two weeks pass in all. The second save has to update the draft that the first one made.
  for (const name of ['Wern', 'Wren']) {
    await send('create_update_role_draft', name);
    await door('clock', { advance: WEEK });
  }
  expect((await ann.role('get_role_draft_list')).data.items).toMatchObject([{ id: 'new' }, {}]);
  expect((await send('create_role', 'Wren')).data.role_id).toBe(roleId);
  expect((await ann.role('get_role_draft_list')).data.items).toHaveLength(1);
  // The seeded draft is still there and has its tile at the head of the list, so the characters
  // start at index 1.
  expect((await ann.list('role-created')).slice(1)).toMatchObject([{ role_name: 'Wren' }]);

  await ann.role('delete_role', { roleId });
  // Deleted characters are left out when a resent form looks for its character, so the same
  // `draftId` now makes a new one.
  expect((await send('create_role', 'Wren')).data.role_id).not.toBe(roleId);
});

test.each<[string, object]>([
  ['a long name', { role_name: 'x'.repeat(41) }],
  ['an outside picture', { role_avatar: 'https://example.com/a.png', role_avatar_list: ['sample/kai.jpg'] }],
  ['wrong types', { tag: 'x', npc: [null, 3], gender: {}, role_avatar_list: [[]] }],
])('%s makes a draft, but no character', async (_, fields) => {
  const ann = await person('ann');
  const form = { ...(await ann.draft()), ...fields };
  // A character is held to stricter rules than a draft: 41 letters are one more than a name may
  // have, yet the same form is saved as a draft right afterwards.
  expect((await ann.role('create_role', form)).code).toBe(400);
  expect((await ann.role('create_update_role_draft', form)).code).toBe(0);
});

test("nobody reads or changes another's characters and drafts", async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  const roleId = await ann.create();
  // One body names both a character and a draft of Ann's, so it fits the two groups of paths.
  const form = { ...(await ann.draft()), roleId };
  const ofRoles = ['get_role_backfill', 'update_role', 'create_update_role_audit', 'delete_role'];
  const ofDrafts = ['get_role_draft', 'create_update_role_draft', 'delete_role_draft', 'create_role'];
  for (const path of [...ofRoles, ...ofDrafts])
    expect([path, (await bob.role(path, form)).code]).toEqual([path, 10008]);
});

test('the stored record decides about review and ban', async () => {
  const ann = await person('ann');
  // Seeds a character with the given stored fields and returns its edit form, altered to claim
  // that it is public and free to edit. The calls below thus show which side the service believes.
  const edit = async (fields: object) => {
    const [{ id: roleId }] = await door('seed', { kind: 'characters', userId: ann.id, ...fields });
    const { data } = await ann.role('get_role_backfill', { roleId });
    return { ...data, roleId, edit_status: 'edit', role_status: 'public' };
  };
  await ann.role('update_role', await edit({ role_status: 'banned', show_recommend: false }));
  expect(await ann.list('role-created')).toMatchObject([{ role_status: 'banned' }]);

  const recommended = await edit({ show_recommend: true });
  expect((await ann.role('update_role', recommended)).code).toBe(400);
  expect((await ann.role('delete_role', recommended)).code).toBe(400);
  await ann.role('create_update_role_audit', recommended);
  expect((await ann.list('role-created'))[0]).toMatchObject({ is_pending: true, creator_recommend: 'yes' });
});

test('a deleted character leaves the lists, and not even its maker can connect it', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  const roleId = await ann.create();
  await bob.send('app/role/collectRoleApi', { roleId, action: 'collect' });
  await door('chat', { userId: bob.id, roleId, messages: 3 });
  await ann.role('delete_role', { roleId });
  expect([await ann.list('role-created'), await bob.list('role-collected')]).toEqual([[], []]);
  expect((await bob.send('app/post/getConnectedRolesApi', {})).data.items).toEqual([]);
  expect((await ann.send('app/post/connectRolesApi', { roleIds: [roleId] })).code).toBe(10005);
});

test('a chat with a deleted character goes on', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  const roleId = await ann.create();
  await door('user', { email: 'bob@example.com', messages: 5 });
  const { conv_id: convId } = await door('chat', { userId: bob.id, roleId, messages: 3 });
  await ann.role('delete_role', { roleId });
  expect((await bob.send('app/chat/getContextApi', { roleId, convId })).code).toBe(0);
  expect((await bob.send('go/chat/ask', { roleId, convId, finalInput: 'Still there?' })).code).toBe(0);
});

test('a report counts what others did in a finished week', async () => {
  const roleId = await (await person('ann')).create();
  const overview = async () => (await (await person('ann')).send('go/user/get_user_overview')).data;
  // One week on, the week in which the character was made is the last finished one. Reports begin
  // with the week after it, so there is no range yet.
  await door('clock', { advance: WEEK });
  expect((await overview()).week_range_short_str).toBe('');
  const bob = await person('bob');
  await bob.role('get_role_info', { roleId });
  await bob.send('app/role/collectRoleApi', { roleId, action: 'collect' });
  await door('chat', { userId: bob.id, roleId, messages: 3 });
  await door('clock', { advance: WEEK });

  expect(await overview()).toMatchObject({
    chat_inc_str: '+3',
    chat_cent_str: '200.0%',
    follower_cent_str: '0.0%',
  });
  // An empty date asks for the newest report. The character was made a week before the reported
  // one, so it counts neither as a gain in characters nor as a newcomer for the trend fields.
  expect((await (await person('ann')).send('go/user/get_week_report', { date: '' })).data).toMatchObject({
    favourite_inc_str: '+1',
    user_inc_str: '+1',
    view_inc_str: '+1',
    role_inc_str: '0',
    top3_roles: [{ role_id: roleId, chat_num_str: '3' }],
    trend_role_id: '',
  });
});

// The values fit the difference divided by the mean of both counts: (3 - 1) / 2 is 100%, (0 - 2) /
// 1 is -200%. The last row falls by about 0.001%, which has to come out as zero without a minus
// sign.
test.each([
  [3, 1, '100.0%'],
  [0, 2, '-200.0%'],
  [99_999, 100_000, '0.0%'],
])('%d after %d is a growth of %s', (now, before, text) => expect(growth(now, before)).toBe(text));
