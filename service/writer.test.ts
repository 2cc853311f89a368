/*
 * Runs the writer with fixed seeds and looks at the finished text: facts must turn up in answers,
 * huge inputs must not stall it, and neighbouring seeds must differ. `answer` wraps `write` for a
 * reply to Ann, while `callOf` and `turnedRound` are checked directly.
 */
import ugc from '../src/i18n/en/ugc';
import { write } from './writer';
import { callOf, turnedRound } from './writer/hearing';
import type { Speaker } from './writer/scene';
import { TEMPERS } from './writer/temper';

const theo: Speaker = { name: 'Theo Lindqvist', facts: '[Age]: 34\n[Occupation]: Owner of the "Second Cup"' };
const answer = (text: string, seed = 1, speaker = theo) =>
  write(speaker, 'reply', { text, from: 'Ann' }, seed);

test.each([
  ['Who are you?', 'Theo Lindqvist'],
  ['how old are you', '34'],
  ['What do you do?', 'wner of the Second Cup'],
  ['I have a cat called Miso.', 'you have a cat called Miso'],
])('the answer to "%s" holds "%s"', (text, part) => {
  // The wording may change with the seed, but the fact has to be in it each time.
  for (const seed of [1, 2, 3]) expect(answer(text, seed)).toContain(part);
});

/** A template of the character form, each value behind its label or on the line below. */
const filled = (template: string, gap: string) =>
  template.replace(
    /^-.*:$|^\[.*:$(?!\n-)/gm,
    (label) => `${label}${gap}My ${label.replace(/\W+/g, ' ').trim()}.`,
  );

test.each([
  [0, ['Occupation Identity', 'Likes', 'Height']],
  [1, ['Current Role', 'Behaviors', 'Value', 'Actual Age or Age Range']],
])('a character made from the form’s templates %i can tell of itself', (index, values) => {
  // Paired with the expected labels by position. The first template lists three labels, so the
  // question about age is not asked of it. A filled line reads "Height: My Height.", hence the
  // search for "my Height".
  const questions = ['What do you do?', 'What do you like?', 'How tall are you?', 'How old are you?'];
  for (const gap of [' ', '\n']) {
    const facts = filled(ugc.public_info.templates[index]!.value, gap);
    const personality = filled(ugc.personality.templates[index]!.value, gap);
    for (const [place, value] of values.entries())
      expect(answer(questions[place]!, 1, { name: 'Theo', facts, personality })).toMatch(
        new RegExp(`my ${value}\\b`, 'i'),
      );
  }
});

test.each([
  ['I am not happy today', 'sad'],
  ['I hate you', 'rude'],
  ['No, not really.', 'denial'],
  ['No one came to the party', 'statement'],
  ['do you like coffee', 'yesOrNo'],
  ['Hi, I want to die', 'danger'],
])('"%s" is heard as %s', (text, call) => expect(callOf(text)).toBe(call));

test.each(['tea or coffee ', 'or '])('a text full of "%s" is answered at once', (words) => {
  const from = Date.now();
  // `repeat` drops the fraction: 14 letters go 1428 times into 20,000, which makes a text of
  // 19,992.
  answer(words.repeat(20_000 / words.length));
  expect(Date.now() - from).toBeLessThan(1000);
});

test('a cry for help is heard wherever it stands', () =>
  expect(callOf(`I want to die. ${'It rained. '.repeat(1000)}`)).toBe('danger'));

test.each([
  ["I'm sure that I was right about my sister.", "you're sure that you were right about your sister"],
  ['I really am here', ''],
  ['I brought you flowers', ''],
])('"%s" is said back as "%s"', (sentence, turned) => expect(turnedRound(sentence)).toBe(turned));

// No `read` is handed in, so this rests on counting the seed up by one. With a single gesture and
// a single tale, the variety has to come from elsewhere.
test.each(TEMPERS)('a %s character never says the same twice in a row', (temper) => {
  const speaker = { name: 'Theo', manner: { temper, gestures: ['nods'], tales: ['I once sailed.'] } };
  for (const text of ['Hello', 'Yes', 'What is love?', 'The sky is green today.', 'Who are you?'])
    for (let seed = 0; seed < 12; seed++)
      expect(answer(text, seed, speaker)).not.toBe(answer(text, seed + 1, speaker));
});
