/** @jest-environment ./service/testing/test-environment.js */
import { CODES } from '../../src/core/codes';
import { door, newPerson, serveEachTest } from '../testing/running-service';

serveEachTest();

/** Somebody with 200 hearts and a conversation, whose two free phones are used up. */
async function person(name: string) {
  const { id: userId, ...user } = await newPerson(`${name}@example.com`, { messages: 200 });
  const { roleId } = await door('sample');
  const { conv_id: convId } = await door('chat', { userId, roleId });
  await door('seed', { kind: 'phones', userId, count: 2 });
  // `body` is spread last, so a test can replace or blank the usual conversation, as `generate({
  // convId: '' })` does.
  const send = (path: string, body?: object) => user.send(`/api/${path}Api`, { convId, roleId, ...body });
  return {
    send,
    roleId,
    check: () => send('go/phone/checkPhoneKivo'),
    generate: (body?: object) => send('go/phone/generateAndGetPhoneContent', body),
  };
}

test('hearts go once for each check, and never without a recent one', async () => {
  const { check, generate, send, roleId } = await person('ann');
  expect((await generate()).code).toBe(400);
  await check();
  // Eleven minutes outlast the ten of a permit, so the next call counts as unchecked. This
  // conversation has no phone yet that could come again instead.
  await door('clock', { advance: 11 * 60_000 });
  expect((await generate()).code).toBe(400);

  // Two checks in a row renew one permit and do not add up: a single phone is paid, 200 - 60 =
  // 140, and the second call gets the same phone back without a charge.
  await check();
  await check();
  const first = await generate();
  expect(first.data.kivo_num).toBe(140);
  expect(await generate({ convId: '' })).toEqual(first);
  await check();
  const second = await generate();
  expect(second.data.kivo_num).toBe(80);

  // Its reply may have been lost: it comes again for nothing, also after a look into another phone.
  const { conv_id: convId } = (await send('app/chat/newChat')).data;
  // The new conversation pays for a phone of its own, 80 - 60 = 20. The old one then still returns
  // its own last phone, with today's balance in `kivo_num`.
  await check();
  expect((await generate({ convId, roleId })).data.kivo_num).toBe(20);
  expect((await generate()).data).toEqual({ ...second.data, kivo_num: 20 });
});

test('phones and memories of somebody else are refused', async () => {
  const [ann, bob] = [await person('ann'), await person('bob')];
  await ann.send('app/memory/createMemory', { content: 'Secret' });
  const memoryId = (await ann.send('app/memory/getMemoryListBySort')).data.items[0].id;
  await ann.check();
  await ann.generate();
  const phoneId = (await ann.send('go/phone/getPhoneHistory')).data.items[0].id;
  // Bob names ids that do exist, so the replies have to be about ownership and not about a missing
  // row.
  const replies = await Promise.all([
    bob.generate({ phoneId }),
    ...['editMemory', 'deleteMemory', 'changeMemoryImportant'].map((name) =>
      bob.send(`app/memory/${name}`, { memoryId, content: 'Mine', tag: null }),
    ),
  ]);
  expect(replies.map(({ code }) => code)).toEqual(Array(4).fill(CODES.userid_mismatch));
});
