/** @jest-environment ./service/testing/test-environment.js */
import { roles } from '../records/roles';
import { sampleBanners } from '../sample/banners';
import { door, newPerson, serveEachTest, service } from '../testing/running-service';
import { writeInterview } from '../writer/interview';

serveEachTest();

/** Somebody with 100 hearts and one character. */
async function person(email: string) {
  // The character starts with `show_recommend` off, so a test can see when an approval turns it
  // on.
  const { id: userId, send, hearts } = await newPerson(email, { messages: 100 });
  const [{ id: roleId }] = await door('seed', { kind: 'characters', userId, show_recommend: false });
  const call = (path: string, body: object) => send(`/api/${path}`, body);
  return {
    userId,
    roleId,
    call,
    // Asks for 9999 hearts each time, so a reward taken from the request would show in the
    // balance. Gives only the code of the reply.
    submit: async (taskType: string, detail: unknown) =>
      (await call('app/task/submitApi', { taskType, detail, reward: 9999 })).code,
    hearts,
  };
}

test('a character can be sent in by its owner only, and again only after a rejection', async () => {
  const [ann, bob] = [await person('ann@example.com'), await person('bob@example.com')];
  const recommend = (by = ann) => by.submit('recommend_character', { role_id: ann.roleId });
  // The three run one after the other: Bob is not the owner (403), Ann's first goes through (0),
  // and her second meets the one still waiting (10018).
  expect([await recommend(bob), await recommend(), await recommend()]).toEqual([403, 0, 10018]);
  // The rejection is made through the test door; it leaves the character off the recommendations
  // and clears the way for the next attempt.
  await door('review', { userId: ann.userId, approve: false });
  expect(roles(service.state).get(ann.roleId)!.show_recommend).toBe(false);
  expect(await recommend()).toBe(0);
  // Nobody reviews this one: 61 seconds later it has been approved by itself.
  await door('clock', { advance: 61_000 });
  expect(roles(service.state).get(ann.roleId)!.show_recommend).toBe(true);
  // That reward waits in the notice.
  expect(await ann.hearts()).toBe(100);
});

test('an entry is paid once, as configured, and a private one is not listed', async () => {
  const { userId, roleId, call, submit, hearts } = await person('ann@example.com');
  // Private, so it may take part and be paid but must not appear in the public list of entries.
  roles(service.state).get(roleId)!.role_status = 'private';
  const bannerId = sampleBanners.find(({ type }) => type === 'event_detail')!.id;
  const entry = {
    bannerId,
    roleId,
    detail: { role_id: roleId },
    taskType: 'recommend_character',
    reward: 9999,
  };
  expect((await call('go/role/submit_banner_role', entry)).code).toBe(0);
  // The same character handed in directly counts as a repeat, although the entry above was sent
  // under another `taskType`.
  expect(await submit('night_market', entry.detail)).toBe(10018);
  const { data } = await call('go/role/get_banner_role', { bannerId, sort: 'latest' });
  // With the latest first, a listed entry would be on top. Reading `items[0].id` also needs the
  // list to have other entries.
  expect(data.items[0].id).not.toBe(roleId);
  await door('review', { userId });
  await door('jobs');
  // The 100 from the start and one reward of 200: neither the 9999 that was asked for nor a second
  // payment.
  expect(await hearts()).toBe(300);
});

test('made-up submissions are refused', async () => {
  const { submit } = await person('ann@example.com');
  const shared = { link: 'https://a.example/', views: 'under 100' };
  // "constructor" is a property that every plain object inherits, so a careless lookup of the task
  // type would find something. The others lack the details altogether or show a picture from a
  // foreign host whose path looks like an upload.
  for (const [taskType, detail] of [
    ['constructor', shared],
    ['share_post', null],
    ['share_post', { ...shared, screenshot: 'https://elsewhere.example/files/role_avatar/a.png' }],
  ] as const)
    expect(await submit(taskType, detail)).toBe(10020);
});

test('an interview needs a conversation, and only its owner reads it', async () => {
  const [ann, bob] = [await person('ann@example.com'), await person('bob@example.com')];
  const generate = () => ann.call('go/role/generate_interview', { roleId: ann.roleId });
  // Ann owns the character but has not talked with it yet, which gives 404; the three messages
  // below change that.
  expect((await generate()).code).toBe(404);
  await door('chat', { userId: ann.userId, roleId: ann.roleId, messages: 3 });
  const interviewId = (await generate()).data.interview_id;
  const read = async (by = ann) => (await by.call('go/role/get_interview', { interviewId })).code;
  // Bob gets 404, so the reply does not tell him that the interview exists.
  expect([await read(), await read(bob)]).toEqual([0, 404]);
});

test('a deleted character is interviewed no more, but an interview with it stays in reach', async () => {
  const [ann, bob] = [await person('ann@example.com'), await person('bob@example.com')];
  // Both have talked with the character, but only Bob makes an interview before Ann deletes it;
  // the rest of the test compares the two.
  for (const { userId } of [ann, bob]) await door('chat', { userId, roleId: ann.roleId, messages: 3 });
  const generate = (by = bob) => by.call('go/role/generate_interview', { roleId: ann.roleId });
  const { interview_id } = (await generate()).data;
  await ann.call('go/role/delete_role', { roleId: ann.roleId });
  const candidates = async (by = bob) => (await by.call('go/role/get_interview_candidate', {})).data.items;
  // Bob still finds his interview in the list. Ann's is empty, since a conversation alone no
  // longer makes the deleted character a candidate.
  expect([await candidates(), await candidates(ann)]).toMatchObject([[{ interview_id }], []]);
  // Bob's second request leads to the interview he has, with the same id; Ann would need a new one
  // and gets 404.
  expect([(await generate()).data.interview_id, (await generate(ann)).code]).toEqual([interview_id, 404]);
});

// One case has no facts at all, the other has a name with `$&`, which a plain string replacement
// would turn back into the text it replaced.
test.each([
  { user: '', tagline: '', tag: '', days: 0, said: [] },
  { user: 'Ann $&', tagline: 'A cold surgeon.', tag: 'Gruff', days: 5, said: ['I found my keys.'] },
])('an interview has ten different questions and no gaps: %j', (facts) => {
  for (let seed = 0; seed < 12; seed++) {
    const { qa } = writeInterview({ name: 'Juno' }, facts, seed);
    // Ten questions and ten answers make 20 texts; any repetition would leave the set smaller.
    expect(new Set(qa.map(({ content }) => content)).size).toBe(20);
    // Left-over braces, empty quotation marks or "undefined" would mean that a sentence was used
    // without the fact it needs.
    expect(qa.map(({ content }) => content).join()).not.toMatch(/[{}]|“”|undefined/);
  }
});
