/** @jest-environment ./service/testing/test-environment.js */
import { conversations } from '../records/conversations';
import { diaryOf } from '../records/diary';
import { momentOf } from '../rules/days';
import { door, newPerson, serveEachTest, service } from '../testing/running-service';

const HOUR = 3600_000;

serveEachTest();

/** Somebody with 100 hearts and a conversation. */
async function person(email = 'ann@example.com') {
  const { id: userId, send } = await newPerson(email, { messages: 100 });
  const { roleId } = await door('sample');
  const chat = async (fields = {}): Promise<string> =>
    (await door('chat', { userId, roleId, ...fields })).conv_id;
  const convId = await chat();
  // `convId` is a default here: a body with its own replaces it, which lets a person ask about
  // another conversation.
  const call = (path: string, body: object = {}) => send(`/api/go/${path}`, { convId, ...body });
  return { userId, convId, chat, call };
}

const DAY = { year: 2026, month: 1, day: 31 };

test('a locked day gives no text until it is paid for, once', async () => {
  const { convId, call } = await person();
  await door('seed', { kind: 'diary', convId, date: '2026-01-31' });
  expect((await call('diary/get_diary_list', DAY)).data.items).toMatchObject([
    { date: '2026-01-30', type: 'not_unlockable' },
    { date: '2026-01-31', type: 'locked' },
  ]);
  // Asking for a locked day is not an error; it gives an empty list.
  expect((await call('diary/get_diary_detail', DAY)).data.items).toEqual([]);
  const unlock = async () => (await call('diary/unlock_diary', DAY)).data.remains;
  // The entry costs 20 of the 100 hearts. The second call starts after the first has finished and
  // takes nothing more.
  expect([await unlock(), await unlock()]).toEqual([80, 80]);
  expect((await call('diary/get_diary_detail', DAY)).data.items).toHaveLength(1);
});

test('days that cannot be unlocked are refused, and cost nothing', async () => {
  const { convId, call } = await person();
  await door('seed', { kind: 'diary', convId, date: '2999-01-31' });
  // In turn: a day without an entry, a day in the far future that does have one, 31 February, and
  // values of the wrong types.
  for (const day of [DAY, { ...DAY, year: 2999 }, { ...DAY, month: 2 }, { year: {}, month: -1, day: 'x' }])
    expect((await call('diary/unlock_diary', day)).code).toBe(400);
  expect((await door('user', { email: 'ann@example.com' })).messages).toBe(100);
});

test('the round comes at ten, for the liveliest conversation that has no entry yet', async () => {
  const { chat, call } = await person();
  const [paid, second, third] = [
    await chat({ messages: 17 }),
    await chat({ messages: 15 }),
    await chat({ messages: 13 }),
  ];
  await call('chat/ask', { finalInput: 'Good night, then.' });
  const tomorrow = new Date(Date.now() + 24 * HOUR).toISOString().slice(0, 10);
  // With 17 messages this conversation is the liveliest of the three, but the entry it already has
  // for that day makes the round pass it over for the one with 15.
  await door('seed', { kind: 'diary', convId: paid, date: tomorrow, sent: 0, types: ['normal'] });
  const written = () =>
    [paid, second, third].map(
      (convId) => diaryOf(service.state, convId).flatMap((day) => day.entries).length,
    );

  // Moves the clock to nine in the morning UTC of the next day, whatever the time is now. At nine
  // only the seeded entry exists; two hours later the round has passed and has written one entry,
  // not one for each conversation.
  await door('clock', { advance: Date.parse(tomorrow) + 9 * HOUR - Date.now() });
  expect(written()).toEqual([1, 0, 0]);
  await door('clock', { advance: 2 * HOUR });
  expect(written()).toEqual([1, 1, 0]);
  expect(conversations(service.state).get(second)!.is_read).toBe(false);
});

test('five messages are too few for a free entry', async () => {
  const { userId, convId } = await person();
  await door('seed', { kind: 'diary', convId, sent: 5 });
  await door('diaryRound', { userId });
  expect(diaryOf(service.state, convId)).toEqual([]);
});

test('a level that is lost and won again gets no second entry', async () => {
  const { chat, call } = await person();
  const convId = await chat({ total_score: 99, enable_affinity: true });
  const specials = [];
  // The messages go out one after the other, since each starts from the score the last one left.
  // From 99 the first reaches a level and brings its entry, the second loses the level and the
  // third wins it back.
  for (const finalInput of ['Hello there.', 'How boring.', 'I love it.'])
    specials.push((await call('chat/ask', { convId, finalInput })).data.special_diary?.diary_type);
  expect(specials).toEqual(['crush', undefined, undefined]);
});

// Tokyo is nine hours ahead of UTC, so ten is 01:00Z. Los Angeles turns its clocks forward that
// very morning: at ten it is seven hours behind, giving 17:00Z, while the offset from before the
// change would give 18:00Z.
test.each([
  ['2026-01-31', 'Asia/Tokyo', '2026-01-31T01:00Z'],
  ['2026-03-08', 'America/Los_Angeles', '2026-03-08T17:00Z'],
])('ten in the morning of %s in %s', (date, zone, moment) =>
  expect(momentOf(date, '10:00', zone)).toBe(Date.parse(moment)),
);

test('an unfinished dream is caught again for nothing, and shows no kind', async () => {
  const { convId, call } = await person();
  await door('seed', { kind: 'dreams', convId, count: 3 });
  const first = (await call('dream/catch_dream')).data;
  expect(first.remains).toBe(70);
  // A catch costs 30 hearts. The second one returns the same dream with the same 70 remaining.
  expect((await call('dream/catch_dream')).data).toEqual(first);
  expect((await call('dream/get_dream_detail', { dreamId: first.id })).data).toEqual({ id: first.id });
});

test("nobody reaches another person's diary or dreams", async () => {
  const { convId } = await person();
  const [dreamId] = await door('seed', { kind: 'dreams', convId });
  // Bob has a conversation of his own, but the calls below send Ann's ids in its place.
  const { call } = await person('bob@example.com');
  const paths = [
    ...['get_diary_list', 'get_diary_detail', 'unlock_diary'].map((name) => `diary/${name}`),
    ...[
      'check_dream_free',
      'get_abnormal_dream',
      'catch_dream',
      'generate_dream',
      'get_dream_detail',
      'get_dream_list',
    ].map((name) => `dream/${name}`),
  ];
  for (const path of paths)
    expect([path, (await call(path, { ...DAY, convId, dreamId })).code]).toEqual([path, 10008]);
});
