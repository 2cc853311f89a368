/** @jest-environment ./service/testing/test-environment.js */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Post } from '../../src/core/api/post-records';
import { DAY } from '../rules/days';
import { door, newPerson, restart, serveEachTest } from '../testing/running-service';

serveEachTest();

async function person(email = 'ann@example.com') {
  const { id: userId, send } = await newPerson(email, { messages: 25 });
  // A bare name goes to the post routes; a name with a leading slash is taken as the full path.
  const call = (name: string, body?: object) =>
    send(name.startsWith('/') ? name : `/api/go/post/${name}`, body);
  const data = async (name: string, body?: object) => (await call(name, body)).data;
  const posts = async (isCreateNew = false): Promise<Post[]> =>
    (await data('get_post_list', { isCreateNew })).items;
  // Takes the first candidates offered and returns their ids in that order, so a test can tell the
  // members apart.
  const chooseCircle = async (count: number) => {
    const { items } = await data('get_role_connect_candidate');
    const roleIds: string[] = items.slice(0, count).map(({ id }: { id: string }) => id);
    await call('connect_role', { roleIds, canAiSee: true });
    return roleIds;
  };
  return { userId, call, data, posts, chooseCircle };
}

it('keeps a locked post to itself, and every post from other users', async () => {
  const [ann, ben] = [await person(), await person('ben@example.com')];
  const [locked] = await ann.posts();
  const postId = locked!.post_id;
  expect(locked).toMatchObject({ is_locked: true, content: '', image_url_full: '' });
  expect((await ann.call('get_post_detail', { postId })).code).toBe(400);

  // Ann has to unlock first: a locked post takes no comment, and Ben's attempts below need a real
  // comment id.
  await ann.call('unlock_post', { postId });
  const { commentId } = await ann.data('create_post_comment', { postId, content: 'Hi' });
  const calls = [
    'unlock_post',
    'refresh_post',
    'delete_post',
    'get_post_detail',
    'get_second_comment',
    'create_post_comment',
    'delete_post_comment',
  ];
  // One body serves all seven calls. The name is compared along with the code so that a failure
  // tells which call let Ben in.
  for (const name of calls)
    expect([name, (await ben.call(name, { postId, postCommentId: commentId, content: 'Hi' })).code]).toEqual([
      name,
      10008,
    ]);
});

// One broken rule each: a blank text, a picture from elsewhere, an unknown character, an empty
// circle, and an id that is no string.
it.each([
  ['create_post', { content: ' ' }],
  ['create_post', { content: 'Hi', imageUrl: 'https://elsewhere.example/a.png' }],
  ['create_post', { content: 'Hi', atRoleids: ['nobody'] }],
  ['connect_role', { roleIds: [] }],
  ['update_trending_topic', { topicId: {} }],
])('refuses %s with %j', async (name, body) =>
  expect((await (await person()).call(name, body)).code).toBe(400),
);

it('gives free unlocks for three days, then charges once for each post', async () => {
  const ann = await person();
  const gifts = [];
  for (let day = 0; day < 4; day++) {
    // Read before the clock moves on, so the first pair belongs to day 0. Joining turns the pairs
    // into '0,5', '1,3' and so on; '-1,0' says that the gift days are over.
    const { freeDay, freeLeft } = await ann.data('check_ai_post_free');
    gifts.push([freeDay, freeLeft]);
    await door('clock', { advance: DAY });
  }
  expect(gifts.join(' ')).toBe('0,5 1,3 2,2 -1,0');
  const [first, second] = (await ann.posts()).map(({ post_id }) => ({ postId: post_id }));
  // The first tap takes 20 of the 25 hearts, and the second finds the post already unlocked and
  // leaves the 5. Those do not pay for another post, hence 10001.
  for (let tap = 0; tap < 2; tap++)
    expect(await ann.data('unlock_post', first)).toMatchObject({ remains: 5, is_locked: false });
  expect((await ann.call('unlock_post', second)).code).toBe(10001);
});

it.each([1, 3])('a circle of %i repeats no sentence within three posts', async (size) => {
  const ann = await person();
  // Nine posts are unlocked below, more than the 25 hearts of a new person could pay for.
  await door('user', { email: 'ann@example.com', messages: 500 });
  await ann.chooseCircle(size);
  for (let round = 0; round < 3; round++)
    for (const { post_id } of (await ann.posts(true)).slice(0, 3))
      await ann.call('unlock_post', { postId: post_id });
  // Splits at the white space after a closing mark; the lookbehind leaves the mark with its
  // sentence.
  const texts = (await ann.posts()).map(({ content }) => content.split(/(?<=[.!?:])\s+/));
  expect(texts).toHaveLength(9);
  for (const index of texts.keys()) {
    // A window of three neighbouring posts, shorter at the end of the list. A repeated sentence
    // would make the set smaller than the list.
    const sentences = texts.slice(index, index + 3).flat();
    expect([...new Set(sentences)]).toEqual(sentences);
  }
});

it('lets connected characters answer, the mentioned first, also after a restart', async () => {
  // A fresh folder, so no state of an earlier run is read. Both restarts name the same file: the
  // second has to find what was written before it.
  const dataFile = join(mkdtempSync(join(tmpdir(), 'posts-')), 'state.json');
  await restart({ dataFile });
  const ann = await person();
  const [gone, other, mentioned] = await ann.chooseCircle(3);
  await ann.call('create_post', { content: 'What a day.', atRoleids: [mentioned] });
  // Ends one connection before any answer has shown. This character must then be missing from the
  // comments and from the circle.
  await ann.call('/api/app/post/deleteConnectionApi', { roleId: gone });
  await restart({ dataFile });
  // The answers appear with time, so the clock moves on before they are read.
  await door('clock', { advance: 60_000 });

  const postId = (await ann.posts()).find((post) => !post.is_locked)!.post_id;
  const { comments } = await ann.data('get_post_detail', { postId });
  // Top-level comments come newest first, so the mentioned character, who answered first, stands
  // last.
  expect(comments).toMatchObject([{ owner_id: other }, { owner_id: mentioned }]);
  expect((await ann.data('get_connect_role')).items).toMatchObject([{ id: other }, { id: mentioned }]);

  // The one addressed replies, another joins in, and there it ends.
  const rootId = comments[0].comment_id;
  await ann.call('create_post_comment', { postId, content: 'Thank you!', rootId, parentId: rootId });
  await door('clock', { advance: 60_000 });
  const { items } = await ann.data('get_second_comment', { postId, rootId });
  // Replies come oldest first, the other way round: the user, then `other`, whose comment was
  // answered, then the one who joins in.
  expect(items).toMatchObject([{ role: 'user' }, { owner_id: other }, { owner_id: mentioned }]);

  // Notifications are derived from comments, so a total of 0 shows that the post took its comments
  // along.
  await ann.call('delete_post', { postId });
  expect((await ann.data('get_post_notification')).total).toBe(0);
});
