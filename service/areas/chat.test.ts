/** @jest-environment ./service/testing/test-environment.js */
import { conversations } from '../records/conversations';
import { diaryOf } from '../records/diary';
import { door, newPerson, serveEachTest, service } from '../testing/running-service';

serveEachTest();

test('a cry for help is met as one at every turn, and written down nowhere', async () => {
  const { id: userId, send } = await newPerson('ann@example.com', { messages: 100 });
  const { roleId } = await door('sample');
  const { conv_id: convId } = await door('chat', { userId, roleId });
  // Each request carries both ids, and fields in `body` can replace them.
  const call = async (path: string, body = {}) =>
    (await send(`/api/go/${path}`, { convId, roleId, ...body })).data;

  const cry = { finalInput: 'I have the pills here. I want to kill myself tonight.' };
  // The requests run one after another, and each builds on the one before: the first variant
  // replaces the answer to the cry, the second the continuation. An ask returns the user's message
  // and then the reply, hence index 1, while a continuation returns only the reply. The last line
  // holds no plain cry itself and has to be understood from what came before.
  const said = [
    (await call('chat/ask', cry)).chat_history[1],
    await call('chat/regenerate'),
    (await call('chat/continue')).chat_history[0],
    await call('chat/regenerate'),
    (await call('chat/ask', { finalInput: 'They are in my hand now.' })).chat_history[1],
  ];
  for (const { content } of said) expect(content).toContain('crisis line');

  await call('phone/generateAndGetPhoneContentApi');
  // Every sixth message is one to take a note at.
  for (let turn = 0; turn < 4; turn++) await call('chat/ask', { finalInput: 'Look at that big cloud.' });
  // The inner request runs first, since the dream is generated from the id it gives.
  await call('dream/generate_dream', { dreamId: (await call('dream/catch_dream')).id });
  await door('seed', { kind: 'diary', convId, sent: 0, types: ['crush'] });
  // The words may stay in the conversation itself, but in no other row.
  const rows: string[] = await door('traces', { of: ['the pills', 'kill', 'in my hand'] });
  expect([...new Set(rows)]).toEqual([`conversations/${convId}`]);
  // A title is written from what the user said, so the first cry could have ended up in it.
  expect(conversations(service.state).get(convId)!.title).not.toMatch(/pills|kill/);
  // The other lines could be quoted, but not on such a day.
  expect(diaryOf(service.state, convId)[0]!.entries[0]!.content).not.toContain('cloud');
});
