import { writeComment, writePost } from './forum';

const slots = {
  topic: 'Tea\n$& {hero}',
  description: 'No milk first.\nSecret',
  hero: 'Aria',
  persona: 'Annie',
};
const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

it.each([0, 7, 4_000_000_001])(
  'repeats no title in a forum and no comment in a thread (seed %d)',
  (forumSeed) => {
    const titles = upTo(100).map((place) => writePost(forumSeed, place, slots).title);
    expect(new Set(titles).size).toBe(100);
    for (const place of [undefined, 0, 3, 5]) {
      const thread = upTo(200).map((turn) => writeComment({ forumSeed, place }, turn, slots).content);
      expect(new Set(thread).size).toBe(200);
    }
  },
);

it('quotes the topic whole and only the first line of the description', () => {
  expect(writePost(0, 0, slots).content).toMatch(
    /^Welcome to “Tea \$& \{hero\}”\. .* “No milk first\.” Beyond/,
  );
});

it('jokes about no sad topic', () => {
  const sad = { ...slots, topic: 'My dog died', description: 'He had cancer.' };
  const texts = upTo(40).map((place) => JSON.stringify(writePost(3, place, sad)));
  expect(texts.join()).not.toMatch(/dog died|cancer/);
});

it('answers the user’s next posts with other comments', () => {
  const comments = upTo(4).flatMap((ownPlace) =>
    upTo(6).map((turn) => writeComment({ forumSeed: 7, ownPlace }, turn, slots).content),
  );
  expect(new Set(comments).size).toBe(24);
});
