/*
 * Checks when a reply brings up a memory, when it must keep quiet, and which sentences are noted
 * in the first place. The replies are made through write, so the whole path from text to finished
 * speech is covered.
 */
import { write } from '../writer';
import { toldAboutSelf, type Remembered } from './memories';

/**
 * One in the form of a note, one marked important, one with marks that must go, and a blank one
 * that must never surface despite its tag.
 */
const MEMORIES: Remembered[] = [
  { content: 'Ann: “I have a cat called Miso.”', tag: null },
  { content: 'Ann takes tea without sugar', tag: 'important' },
  { content: 'Theo and Ann want to see the "first" *snow*.', tag: null },
  { content: '   ', tag: 'important' },
];
const ANY = /Miso|sugar|snow/;

const replies = (text: string, memories = MEMORIES) =>
  [0, 1, 2, 3, 4, 5].map((seed) => write({ name: 'Theo' }, 'reply', { text, from: 'Ann', memories }, seed));

// The first case is decided by the tag, the others by shared keywords, with “cats” matching “cat”.
test.each([
  ['What do you remember about me?', ': Ann takes tea without sugar.'],
  ["What is my cat's name?", ': you have a cat called Miso.'],
  ['Do you like cats?', ': you have a cat called Miso.'],
  ['I just made some tea.', ': Ann takes tea without sugar.'],
  ['Look, snow!', ': Theo and Ann want to see the first snow.'],
])('every reply to "%s" holds "%s"', (text, part) => {
  for (const reply of replies(text)) expect(reply).toContain(part);
});

// The first text shares only a name and the stop word “called” with the memories.
test.each(['Theo, I have called the bank.', 'My cat is gone and I want to die', 'I am so sad about my cat'])(
  'no memory comes up after "%s"',
  (text) => expect(replies(text).join()).not.toMatch(ANY),
);

test('small talk brings up a memory now and then, but no sad one', () => {
  // Of the seeds 0 to 5 only 0 and 3 are multiples of three.
  expect(replies('Hello').filter((reply) => ANY.test(reply))).toHaveLength(2);
  expect(replies('Hello', [{ content: 'I lost my job.', tag: null }])).toEqual(replies('Hello', []));
});

test('a sad memory only answers the question about it, and a cry for help is none', () => {
  const memories = ['My dog Rex died.', 'Ann has the pills to kill herself'].map((content) => ({
    content,
    tag: null,
  }));
  expect(replies('Do you remember Rex, my dog?', memories).join()).toContain('your dog Rex died');
  const others = ['I saw a dog today.', 'What do you remember about me?', 'Do you know where my pills are?'];
  for (const text of others) expect(replies(text, memories).join()).not.toMatch(/died|pills/);
});

test('only facts about oneself are noted', () => {
  const said = 'I am sorry. Am I late? I like plums. My dog is old. I have to go.';
  expect(toldAboutSelf(said)).toEqual(['I like plums.', 'My dog is old.']);
});
