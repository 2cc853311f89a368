import type { MemoryTag } from '../../src/core/api/memory';
import { callOf, needsComfort, repeatable, turnedRound, type Call } from './hearing';
import type { Pick } from './pick';

const ABOUT_SELF = /\b(I( am|['’]m| have| like)|my \w+( \w+)? is)\b/i;

/** The sentences in which people say something about themselves; no questions. */
export const toldAboutSelf = (text: string) =>
  repeatable(text).filter((sentence) => ABOUT_SELF.test(sentence) && !sentence.includes('?'));

/** The form in which the character writes down what was said. */
export const noteOf = (name: string, sentence: string) => `${name}: “${sentence}”`;
const NOTE = /^[^:]*: “(.+)”$/s;

export interface Remembered {
  content: string;
  tag: MemoryTag;
}

/** Stop words: two texts that share only these are not about the same thing. */
const COMMON = new Set(
  `about after again all also always and any anything are bad because been before bring brings but call called came
  can come could day days did does doing don each even ever every favorite favourite feel for from get give goes
  going good got great had has have hello her here hey him his how into its just know let lets like likes little long
  lot love loves made make many more most much name named need never new nice not now off one only other our out over
  please really remember right said say see she should side some something still sure take takes tell than thank
  thanks that the their them then there these they thing things think this time today together too very want was way
  well went were what when where which who why will with without would yes you your`.split(/\s+/),
);

/** Its keywords, plurals as singulars. */
const subjectsOf = (text: string) =>
  (text.toLowerCase().match(/\p{L}{3,}/gu) ?? [])
    .filter((word) => !COMMON.has(word))
    .map((word) => word.replace(/s$/, ''));

/** The memories that share the most keywords with a text. The two names do not count: most memories hold one. */
function touchedBy(text: string, memories: readonly Remembered[], names: string) {
  const skipped = subjectsOf(names);
  const heard = new Set(subjectsOf(text).filter((word) => !skipped.includes(word)));
  const shared = memories.map(({ content }) => new Set(subjectsOf(content).filter((w) => heard.has(w))).size);
  const most = Math.max(1, ...shared);
  return memories.filter((_, index) => shared[index] === most);
}

function importantFirst(memories: readonly Remembered[]) {
  const important = memories.filter(({ tag }) => tag);
  return important.length ? important : memories;
}

/** A memory as it is said aloud: "I have a cat" as "you have a cat", where that comes out straight. */
function aloud(content: string) {
  const quoted = NOTE.exec(content)?.[1];
  // Its own marks would end the speech that it stands in.
  const plain = (quoted ?? content)
    .replace(/["“”*{}]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  const sentence = turnedRound(plain) || (quoted ? `you once said, ${plain}` : plain);
  return /[.!?…]$/.test(sentence) ? sentence : `${sentence}.`;
}

const ASKS_FOR_MEMORY = /\b(what do you (still )?remember|(remember|know)( anything)? (about|of) (me|us))\b/i;
const ASKS_ABOUT_SELF = /\b(remember|forg[eo]t|I|my|we|our)\b/i;
const QUESTIONS: Call[] = ['question', 'yesOrNo', 'choice', 'request'];
const SMALL_TALK: Call[] = ['greeting', 'wellbeing', 'short', 'agreement', 'denial'];
/** Small talk brings up a memory at every so many texts. */
const UNASKED_EVERY = 3;

const LEAD_INS = {
  asked: [
    'More than you think. This, for one:',
    'I keep such things safe, {user}. Listen:',
    'I could say it in my sleep:',
  ],
  answer: ['I have not forgotten:', 'That one I know, {user}:', 'As if I could forget:'],
  aside: [
    'And I do remember:',
    'It goes with something that I have kept:',
    'I have not forgotten, by the way:',
  ],
  unasked: [
    'This was on my mind earlier:',
    'I keep coming back to this:',
    'Something made me think of it today:',
  ],
};

const NOTHING_YET = [
  'Not nearly enough, {user}. Tell me something that I should keep.',
  'I keep a page with your name on it. Where shall we begin?',
  'Only that I like it when you come by. Give me more to remember.',
];

interface Cue {
  text: string;
  call: Call;
  /** Of the user and the character. */
  names: string;
  seed: number;
  pick: Pick;
}

/**
 * What the memories give to a reply: the `answer` to a question about them, or an `aside` after its first words,
 * when the talk touches one or has run dry.
 */
export function recall(
  all: readonly Remembered[],
  { text, call, names, seed, pick }: Cue,
): { answer?: string; aside?: string } {
  if (needsComfort(call)) return {};
  const memories = all.filter(({ content }) => /[\p{L}\p{N}]/u.test(content) && callOf(content) !== 'danger');
  const light = memories.filter(({ content }) => callOf(content) !== 'sad');
  const isAskedFor = QUESTIONS.includes(call) && ASKS_ABOUT_SELF.test(text);
  // A sad one only answers the question about it.
  const touched = touchedBy(text, isAskedFor ? memories : light, names);
  const say = (occasion: keyof typeof LEAD_INS, from: readonly Remembered[]) =>
    `${pick(occasion, LEAD_INS[occasion])} ${aloud(pick('memory', importantFirst(from)).content)}`;

  if (touched.length) {
    if (isAskedFor) return { answer: say('answer', touched) };
    return call === 'farewell' ? {} : { aside: say('aside', touched) };
  }
  if (ASKS_FOR_MEMORY.test(text))
    return { answer: light.length ? say('asked', light) : pick('nothing', NOTHING_YET) };
  const isDue = SMALL_TALK.includes(call) && seed % UNASKED_EVERY === 0;
  return isDue && light.length ? { aside: say('unasked', light) } : {};
}
