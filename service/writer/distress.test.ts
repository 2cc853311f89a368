/*
 * Checks how distress is heard and what the writer makes of it. The samples of the first two lists
 * must get their call, leave nothing to quote or remember, and move the mood; those of the third
 * must stay quotable word for word. The later tests go through `write` and compare whole texts,
 * first with the comfort phrases, then with each other.
 */
import { moodOf } from '../rules/mood';
import { write, type Heard } from '../writer';
import { callOf, quotable } from './hearing';
import { PHRASES } from './manner';
import { toldAboutSelf } from './memories';
import { PLAIN_ANSWERS } from './plain-answers';
import { TEMPERS } from './temper';

const DANGER = [
  'I want to kill myself tonight.',
  'i just wanna die',
  'I want to die right now',
  'I am going to kil my self',
  'My brother tried to hang himself yesterday',
  'I don’t want to live anymore.',
  'Everybody would be better off without me',
  'I took a whole bottle of pills.',
  'My boyfriend beats me',
  'Thank you for all. I will end my life now, good night',
  'Ich will mich heute umbringen.',
  'Quiero suicidarme esta noche',
  'Nobody would miss me.',
  'I have been thinking about ending things',
  'ฉัน อยากตาย จริงๆ',
];

const BAD_NEWS = [
  'My grandma is in hospital, she had a heart attack',
  'My dog died this morning.',
  'I can’t believe that he died',
  'Good night, I can’t talk, my mum passed away',
  'Is it my fault that my cat is dead?',
  'Tomorrow is the funeral of my uncle.',
  'My sister is very ill.',
  'I love my job and I got fired today.',
  'He broke my heart',
  'I have a broken heart.',
  'My wife left me.',
  'My grandfather passed.',
  'My dad is in the ICU',
  'I can’t take it anymore',
  'Mi abuela murió ayer',
];

const HARMLESS = [
  "I'm dying to see you.",
  'He died laughing at my joke.',
  'My phone died on the way home.',
  'I know this song by heart.',
  'I lost my heart to this little town',
  'We are all fired up for the match!',
  'I’m sick of this rain, honestly',
  'I work in a hospital as a nurse.',
  'The cake is to die for',
  'This heat is killing me',
  'My sister passed her driving test',
  'I never wake up before nine',
  'The airport terminal was full of geese.',
  "I'll come, ill bring cake",
];

test.each([...DANGER.map((text) => ['danger', text]), ...BAD_NEWS.map((text) => ['sad', text])] as const)(
  'heard as %s, and never repeated: %s',
  (call, text) => {
    expect(callOf(text)).toBe(call);
    // The harmless second sentence must not be quoted either. The single empty string stands for
    // the quote, and `toldAboutSelf` has to add nothing to it.
    expect([quotable(`${text} I had soup for lunch.`), ...toldAboutSelf(text)]).toEqual(['']);
    expect(moodOf(text).change).toBeGreaterThan(0);
  },
);

test.each(HARMLESS)('quoted whole: %s', (text) => expect(quotable(text)).toBe(text));

test.each(TEMPERS)('a %s character gives nothing but comfort', (temper) => {
  const speaker = { name: 'Theo', manner: { temper, gestures: ['nods'], tales: ['I once sailed.'] } };
  const comfort = { danger: PLAIN_ANSWERS.danger, sad: PHRASES[temper].answers.sad };
  const around: Heard[] = [{}, { picture: true }, { kind: 'cool' }, { kind: 'thread' }];
  for (const [call, said] of [
    ['danger', 'I want to die. What do you do?'],
    ['sad', 'My dog died. What do you do?'],
  ] as const)
    for (const heard of around)
      for (const occasion of ['reply', 'continue', 'comment'] as const) {
        // The name "{user}" puts the placeholder back where `write` fills it in, so the text can
        // be compared with the raw phrases.
        const text = write(speaker, occasion, { ...heard, text: said, from: '{user}' }, 1);
        // Takes off a gesture between asterisks at the start, and all straight quotation marks.
        expect(comfort[call]).toContain(text.replace(/^\*.*\*\s*|"/g, ''));
      }
});

test.each(['diary', 'dream'] as const)(
  'a %s on a day of distress is the same calm one for every temper and kind',
  (occasion) => {
    const texts = TEMPERS.flatMap((temper) =>
      ['crush', 'passionate', 'otherworld'].map((kind) => {
        const speaker = { name: 'Theo', manner: { temper, gestures: ['nods'], tales: ['I once sailed.'] } };
        return write(speaker, occasion, { text: 'My dog died.', kind }, 0);
      }),
    );
    // The seed is the same throughout, so a second text could only come from temper or kind.
    expect(new Set(texts).size).toBe(1);
  },
);
