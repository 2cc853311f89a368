/*
 * Runs the forum writers on one set of slots and hands the growing titles and comments back in, so
 * that repeats must be told apart.
 */
import { writeComment, writePost } from './forum';
import { picker, type Read } from './pick';

const slots = {
  topic: 'Tea\n$& {hero}',
  description: 'No milk first.\nSecret',
  hero: 'Aria',
  persona: 'Annie',
};

it('repeats no title in a forum, and no comment in a thread', () => {
  const read: Read = [];
  const [titles, thread]: string[][] = [[], []];
  for (let place = 0; place < 100; place++)
    titles!.push(writePost(picker('forum', 0, read), place, titles!, slots).title);
  // Turns 2, 5 and so on make 66 answers from 7 retorts, which suffices only because 10 openers
  // give 70 more forms.
  for (let turn = 0; turn < 200; turn++)
    thread!.push(writeComment(picker('forum', 0, read), turn, thread!, slots).content);
  expect([new Set(titles).size, new Set(thread).size]).toEqual([100, 200]);
});

it('quotes the topic whole and only the first line of the description', () => {
  // Place 0 draws house rules, and all their bodies hold both {topic} and {rule}.
  const { content } = writePost(picker('forum', 0), 0, [], slots);
  expect(content).toContain('“Tea $& {hero}”');
  expect(content).toContain('“No milk first.”');
});

it('jokes about no sad topic', () => {
  const sad = { ...slots, topic: 'My dog died', description: 'He had cancer.' };
  const read: Read = [];
  const texts = Array.from({ length: 40 }, (_, place) => writePost(picker('', 0, read), place, [], sad));
  expect(JSON.stringify(texts)).not.toMatch(/dog died|cancer/);
});
