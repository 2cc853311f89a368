import type { Pick } from './pick';
import type { Speaker } from './scene';

/** "Carpenter" in the middle of a sentence. */
const lower = (fact: string) => fact.replace(/^\p{Lu}(?=\p{Ll})/u, (letter) => letter.toLowerCase());

interface Topic {
  sign: RegExp;
  /** The field of the character's texts that holds the answer. Left out: the name. */
  label?: string;
  frames: ((fact: string) => string)[];
}

const TOPICS: Topic[] = [
  {
    sign: /\b(your name|who are you|call you)\b/i,
    frames: [
      (name) => `I am ${name}. And you are {user}, I have not forgotten.`,
      (name) => `${name}, in full. You may say {name}.`,
      (name) => `The name is ${name}. I am rather attached to it.`,
    ],
  },
  {
    sign: /\b(what do you do\b(?! (when|if|in|on|for fun))|your (job|work|profession)|where do you work|about yourself)/i,
    label: 'Occupation',
    frames: [
      (work) => `${work}. That is the short version.`,
      (work) => `If I had a card, it would say: ${lower(work)}.`,
      (work) => `${work}, and on most days I would not swap.`,
    ],
  },
  {
    sign: /\b(what do you (like|love|enjoy|do for fun)|your (hobby|hobbies|favou?rite things?)|makes you happy)/i,
    label: 'Likes',
    frames: [
      (likes) => `That is easy: ${likes}.`,
      (likes) => `I keep a list. So far it says: ${likes}.`,
      (likes) => `Let me count: ${likes}. Not always in that order.`,
    ],
  },
  {
    sign: /\b(how old are you|your age)\b/i,
    label: 'Age',
    frames: [
      (age) => `My age? Write down: ${age}.`,
      (age) => `When I last counted: ${age}.`,
      (age) => `The honest answer is: ${age}. Keep it to yourself.`,
    ],
  },
  {
    sign: /\b(how tall are you|your height)\b/i,
    label: 'Height',
    frames: [
      (height) => `When I was last measured: ${height}.`,
      (height) => `My height? Write down: ${height}.`,
      (height) => `The door frame says: ${height}.`,
    ],
  },
];

const UNTOLD = [
  'That is one of the few things that I keep to myself. What would you guess?',
  'Stay a while, and you will find that out by yourself.',
  'I will trade you, {user}: you tell me yours first.',
];

/**
 * The first value of a field such as "[Occupation/Identity]: Postwoman". It may also stand on a line below, there
 * perhaps behind a hint: "-Current Role: Postwoman".
 */
function factIn(text: string, label: string) {
  const field = text.split(/\[(?=[^[\]\n]+\]:)/).find((one) => one.split(/\W/)[0] === label) ?? '';
  const lines = field.slice(field.indexOf(':') + 1).split('\n');
  return lines.map((line) => line.replace(/^\s*-([a-z ]+:)?/i, '').trim()).find(Boolean);
}

/** What the character's creator wrote, for somebody who asks about it; for any other words nothing. */
export function ownAnswer({ name, facts = '', personality = '' }: Speaker, text: string, pick: Pick): string {
  const topic = TOPICS.find(({ sign }) => sign.test(text));
  if (!topic) return '';
  const fact = topic.label ? (factIn(facts, topic.label) ?? factIn(personality, topic.label)) : name;
  // Its own marks would end the speech that it stands in, and the frames have their own full stop.
  return fact ? pick('own', topic.frames)(fact.replace(/["“”*{}]|\.$/g, '').trim()) : pick('untold', UNTOLD);
}
