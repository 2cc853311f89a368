/** @jest-environment ./service/testing/test-environment.js */
import { door, newPerson, serveEachTest } from '../testing/running-service';

serveEachTest();

/** Somebody rich with one chat. */
async function customer() {
  const { id: userId, send } = await newPerson('ann@example.com', { messages: 10_000 });
  const { roleId } = await door('sample');
  const { conv_id: convId } = await door('chat', { userId, roleId, messages: 3 });
  // Adds the chat and the character to every call, so the purchases below name only what is
  // special to them; a field in `body` wins over both.
  const buy = async (path: string, body: object = {}) =>
    (await send(`/api/go/${path}`, { convId, roleId, ...body })).data;
  return { convId, roleId, buy };
}

type Customer = Awaited<ReturnType<typeof customer>>;

async function unlockPosts({ buy }: Customer): Promise<string[]> {
  const { items } = await buy('post/get_post_list', { isCreateNew: true });
  // Posts opened in an earlier turn are still in the list. Leaving them out keeps the same post
  // from being counted as a repeat.
  const locked = items.filter((post: { is_locked: boolean }) => post.is_locked);
  const bought = [];
  for (const { post_id: postId } of locked) bought.push((await buy('post/unlock_post', { postId })).content);
  return bought;
}

const drawDream =
  (kind: string) =>
  async ({ convId, buy }: Customer): Promise<string[]> => {
    // Fixes the kind before the dream is caught, so that ten turns draw from the same stock of
    // texts. The text is read from the detail call at the end.
    await door('dreamKind', { convId, kind });
    const { id: dreamId } = await buy('dream/catch_dream');
    await buy('dream/generate_dream', { dreamId });
    return [(await buy('dream/get_dream_detail', { dreamId })).content];
  };

/** Its posts, and the answer to a comment under the first of them. */
async function openForum({ roleId, buy }: Customer, turn: number, roleIds = turn % 2 ? [roleId] : []) {
  // Without a given `roleIds`, odd turns invite the character and even ones nobody: turns 0, 1 and
  // 2 give none, one and none. Both sorts of forum are thus compared with each other.
  const { id: forumId } = await buy('user/create_forum', { topic: 'Tea', description: `${turn}`, roleIds });
  const { hotItems, items } = await buy('user/get_forum_post', { forumId });
  const [{ forum_post_id: forumPostId }] = items;
  const discussion = await buy('user/create_forum_comment', { forumPostId, content: 'I like this.' });
  // What was read in a forum stays read without it.
  await buy('user/delete_forum', { forumId });
  // Both lists go in whole, so a post that appeared among the hot ones and again among the others
  // would fail the test too.
  return [...hotItems, ...items, discussion.items[1]].map(({ content }: { content: string }) => content);
}

const sayAgain = async ({ buy }: Customer): Promise<string[]> => [(await buy('chat/regenerate')).content];

async function lookIntoPhone({ buy }: Customer): Promise<string[]> {
  await buy('phone/checkPhoneKivoApi');
  const { notes } = await buy('phone/generateAndGetPhoneContentApi');
  // The first note is left out of the comparison, so it may be the same in every phone.
  return notes.record.slice(1).map(({ content }: { content: string }) => content);
}

type Sale = [what: string, times: number, buy: (by: Customer, turn: number) => Promise<string[]>];

test.each<Sale>([
  ['posts of one character', 10, unlockPosts],
  ...['purelove', 'memory', 'future', 'otherworld', 'passionate'].map((kind): Sale => [
    `dreams of the kind ${kind}`,
    10,
    drawDream(kind),
  ]),
  ['posts and answers of forums', 3, openForum],
  ['variants of a reply', 9, sayAgain],
  ['notes in phones', 5, lookIntoPhone],
])('%s are sold once', async (_, times, buy) => {
  // One customer makes all the purchases of a row, since the promise is about the same person not
  // getting a text twice.
  const ann = await customer();
  const texts: string[] = [];
  for (let turn = 0; turn < times; turn++) texts.push(...(await buy(ann, turn)));
  // Without this line, purchases that brought no texts would pass, because an empty list has no
  // repeats.
  expect(texts.length).toBeGreaterThanOrEqual(times);
  // Keeps the second and later appearances: a, b, a leaves one a. A failure therefore prints the
  // repeated texts themselves.
  expect(texts.filter((text, index) => texts.indexOf(text) < index)).toEqual([]);
});
