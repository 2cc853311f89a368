/*
 * Builds a street interview of ten questions from fixed exchanges, the facts about the user and
 * two longer texts from write. The facts are first boiled down to a table of strings in which an
 * empty one means missing. Exchanges that need a missing fact drop out, and general questions fill
 * the gap, so the count has to be taken after the personal ones are settled. The result is a
 * place, the questions and answers in turns, and an afterword.
 */
import { write } from '../writer';
import { quotable } from './hearing';
import { picker, type Read } from './pick';
import type { Speaker } from './scene';

/** What an interview may bring up. A question whose fact is missing is not asked. */
export interface InterviewFacts {
  /**
   * Blank is allowed: “my friend” then stands in, so {user} can be used anywhere without a check.
   */
  user: string;
  /**
   * Left out as a whole when longer than 140 characters, never cut, and the opening question goes
   * with it.
   */
  tagline: string;
  tag: string;
  /** Since the first conversation. */
  days: number;
  /** What the user has written to the character. */
  said: string[];
}

/**
 * One answer is drawn from the rest of the tuple, so each must fit the question by itself.
 */
type Exchange = [question: string, ...answers: string[]];

/**
 * Not passed through fill: a slot in one of these would be printed with its braces.
 */
const LOCATIONS = [
  'On the bridge by the old harbour',
  'In front of the flower market',
  'At tram stop 7, in light rain',
  'On the steps of the little cinema',
];

/** Facts stand in quotation marks, so that no grammar depends on them. */
const OPENING: Exchange = [
  'Excuse me, do you have a minute? How would you introduce yourself?',
  'Others put it this way: “{tagline}” I would not argue.',
  'Somebody once wrote this about me: “{tagline}” I keep it in my pocket.',
  'I have heard it said like this: “{tagline}” The rest you have to find out.',
];

/**
 * Their answers come from write, not from a list. Exactly two are expected, as they are unpacked
 * by position: the first comes early in the talk, the second after the personal questions. A third
 * would be counted but never placed.
 */
const LIFE = [
  'Tell us something about your life that nobody would guess.',
  'Is there something that you have never said into a microphone?',
];

/**
 * Each hangs on one fact of its own, {tag}, {said} or {days}, so between none and three of them
 * are asked.
 */
const PERSONAL: Exchange[] = [
  [
    'People tend to file you under “{tag}”. Is that fair?',
    'Fair, but it is only the cover. {user} has read a few pages more.',
    'On most days. On the others, ask {user}.',
    'I have been called worse, and rarely anything so tidy.',
  ],
  [
    'Is there a sentence that has stayed with you?',
    '“{said}” That was {user}, just in passing. I still have it.',
    '{user} once told me: “{said}” It was not so much the words as who said them.',
    'This one: “{said}” Do not tell {user} that I know it by heart.',
  ],
  [
    'How long have you known {user}?',
    'For {days} days. Not that I am counting.',
    'The calendar says {days} days. It feels longer, in the good way.',
    'It has been {days} days, and I have not been bored on one of them.',
  ],
];

/**
 * These fill the places that are left and may use no slot but {user}. They are picked after the
 * count is made, so one that dropped out for a missing fact would leave the interview short.
 */
const GENERAL: Exchange[] = [
  [
    'What does a perfect day look like to you?',
    'No plans, good bread, and {user} turning up a little earlier than promised.',
    'It starts slowly and ends with a talk that neither of us wants to finish.',
    'I only ever notice afterwards. Lately I notice quite often.',
  ],
  [
    'How do you show somebody that you like them?',
    'I remember things. What they drink, what they were worried about on Tuesday.',
    'Badly. I go quiet and then fix something of theirs.',
    'I make time, and pretend that I had it anyway.',
  ],
  [
    'Who gets your last biscuit?',
    '{user}. May I say that on camera? Too late.',
    'Half of it goes to {user}. The bigger half, if nobody is looking.',
    'Ask {user}. No, please do not ask {user}.',
  ],
  [
    'What do people get wrong about you?',
    'They think that I always know what to say. I just practise on the way.',
    'That I do not get nervous. Look at my hands.',
    'Most of it. I only correct the ones I want to keep.',
  ],
  [
    'Flowers or a letter?',
    'A letter. Flowers cannot be read again at three in the morning.',
    'Flowers, picked on the way and a bit squashed.',
    'A letter with a flower in it. I do not see why I should choose.',
  ],
  [
    'What did you first notice about {user}?',
    'The way {user} waits for the answer. Hardly anybody does.',
    'That I was standing up straighter than usual.',
    'The timing. I needed company and had not even noticed.',
  ],
  [
    'What makes you jealous?',
    'Nothing at all. Why, what have you heard?',
    'Whoever gets to hear {user} laugh first thing in the morning.',
    'Pets. They are allowed to just lean on people.',
  ],
  [
    'Where would you take somebody on a first date?',
    'On a walk with no end in mind. You learn a lot at the crossroads.',
    'Somewhere with bad music, so that we have to talk.',
    'To the highest place in town, with something warm to drink.',
  ],
  [
    'What is love, in one sentence?',
    'Wanting to hear the same story again.',
    'Leaving the light on.',
    'Having something happen and knowing at once whom you will tell.',
  ],
  [
    'What are you still hoping for this year?',
    'One evening on which nobody has to leave early.',
    'The courage to say a certain thing without a microphone.',
    'More of the same, honestly. It has been a good start.',
  ],
];

/**
 * Needs only {user}, which is never empty, so the talk always has its ending.
 */
const CLOSING: Exchange = [
  'The last word is yours. Anything for {user}?',
  '{user}, if you are reading this: I meant all of it. Come by later.',
  'Thank you for turning up, {user}, again and again. It matters more than I let on.',
  'Happy Valentine’s Day, {user}. The rest I will tell you when the microphone is off.',
];

/**
 * Filled without the check for missing facts, so any slot but {user} could leave a hole in the
 * sentence.
 */
const AFTERWORDS = [
  'Then the light turned green, and our guest walked off humming. We looked after them for quite a while.',
  'The microphone was off when our guest said it once more, quietly: tell {user} hello.',
  'We had planned two minutes. It became twenty, and nobody minded.',
];

/** As many as the event's rules promise. */
const QUESTIONS = 10;
/**
 * The names here must match the keys of `known`. The shared g flag does no harm with matchAll and
 * replace, but test or exec would carry a position over from one call to the next.
 */
const PLACEHOLDER = /\{(user|tagline|tag|days|said)\}/g;

/** A street interview: questions and answers in turns. The same arguments give the same text. */
export function writeInterview(speaker: Speaker, facts: InterviewFacts, seed: number, read: Read = []) {
  const pick = picker(`${speaker.name} interview`, seed, read);
  // An empty string marks a fact as missing. Days count from 2 on, which spares the answers a “1
  // days”, and `said` is the quotable sentence of the latest text that has one.
  const known: Record<string, string> = {
    user: facts.user.trim() || 'my friend',
    tagline: facts.tagline.length <= 140 ? facts.tagline.trim() : '',
    tag: facts.tag,
    days: facts.days >= 2 ? String(facts.days) : '',
    said: facts.said.map(quotable).findLast(Boolean) ?? '',
  };
  // A function as replacement puts the fact in literally, even if it contains a “$”, and slots
  // inside a fact are not filled in turn.
  const fill = (text: string) => text.replace(PLACEHOLDER, (_, key: string) => known[key]!);
  // The question and all its answers are searched together, so one missing fact drops the whole
  // exchange, even if another answer could do without it. Filtering comes before picking; the
  // chosen answer is therefore always complete.
  const ask = (exchanges: Exchange[]) =>
    exchanges
      .filter((exchange) => [...exchange.join().matchAll(PLACEHOLDER)].every(([, key]) => known[key!]))
      .map(([question, ...answers]) => [fill(question), fill(pick(question, answers))]);

  const [tale, secret] = LIFE.map((question) => [question, write(speaker, 'interview', { read }, seed)]);
  const [opening, personal, closing] = [ask([OPENING]), ask(PERSONAL), ask([CLOSING])];
  // With every fact known this is 10 - 2 - 1 - 3 - 1 = 3; with none it is 10 - 2 - 0 - 0 - 1 = 7.
  // It never falls below the two that are unpacked next.
  const left = QUESTIONS - LIFE.length - opening.length - personal.length - closing.length;
  const [one, two, ...more] = ask(Array.from({ length: left }, () => pick('question', GENERAL)));
  const talk = [...opening, tale!, one!, two!, ...personal, secret!, ...more, ...closing];
  return {
    location: pick('location', LOCATIONS),
    qa: talk.flatMap(([question, answer]) => [
      { role: 'question', content: question! },
      { role: 'answer', content: answer! },
    ]),
    afterword: fill(pick('afterword', AFTERWORDS)),
  };
}
