import { write, type Speaker } from '../writer';
import { PHRASES, TEMPERS } from './manner';
import { picker } from './pick';

const MEMBERS = [
  'mothlight',
  'Penny Dreadful',
  'soup_enthusiast',
  'Juniper',
  'two left socks',
  'Kasimir',
  'lofi lighthouse',
  'Aunt Vera',
  'static_owl',
  'Rosalind K.',
  'nightbus 42',
  'Bartholomew',
  'tiny trumpet',
];

/** A made-up member of a forum. */
export function passerBy(seed: number): Speaker {
  const temper = TEMPERS[seed % TEMPERS.length]!;
  const { gestures, tales } = PHRASES[temper];
  return { name: MEMBERS[seed % MEMBERS.length]!, manner: { temper, gestures, tales } };
}

const TITLES = [
  'I have to get this off my chest',
  'Is it just me?',
  'A small update that nobody asked for',
  'You were right, all of you',
  'Help, I think this is a sign',
  'Today’s sighting',
  'Long-time reader, first-time writer',
];

const ON_TOPIC = [
  'I have been thinking about “{topic}” all day, and this is as far as I got.',
  'Since everybody here talks about “{topic}”, here is my part of it.',
  'Is this still the right place for “{topic}”? Good.',
  'My neighbour asked me what “{topic}” is about. I talked for an hour. She brought biscuits.',
];

const POLLS = [
  {
    content: 'It is raining and somebody knocks. What do you do?',
    options: ['Open at once', 'Ask who it is', 'Pretend to be furniture', 'Put the kettle on first'],
  },
  {
    content: 'Who would you want beside you on a night train?',
    options: ['Somebody who talks', 'Somebody who sleeps', 'Somebody with snacks'],
  },
  {
    content: 'You find a letter that is not for you. Well?',
    options: ['Deliver it', 'Read one line', 'Read all of it and cry', 'Answer it'],
  },
  {
    content: 'What gives a person away at once?',
    options: ['How they laugh', 'How they treat waiters', 'Their bookshelf', 'Their socks'],
  },
];

export type ForumPost = { type: 'text' | 'poll'; title: string; content: string; options: string[] };

/** Every fourth post is a poll. */
export function writeForumPost(speaker: Speaker, topic: string, seed: number): ForumPost {
  const pick = picker('forum', seed);
  const title = pick('title', TITLES);
  if (seed % 4 === 3) return { type: 'poll', title, ...pick('poll', POLLS) };
  const opening = pick('topic', ON_TOPIC).replace('{topic}', () => topic);
  return {
    type: 'text',
    title,
    content: `${opening}

${write(speaker, 'post', {}, seed)}`,
    options: [],
  };
}
