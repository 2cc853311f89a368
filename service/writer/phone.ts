import { callName, write, type Heard, type Speaker } from '../writer';
import { mannerOf } from './manner';
import { numberOf, picker } from './pick';

const PLACES = [
  'Home',
  'Old Harbour',
  'Flower market',
  'Night bakery',
  'Central Library',
  'River steps',
  'Little cinema',
  'Tram depot',
  'Observatory Hill',
];

const PURCHASES = [
  {
    location_emoji: '🥐',
    location: 'Night bakery',
    amount: '-6.40',
    reason: 'Two croissants. One was meant for {user}',
  },
  {
    location_emoji: '📚',
    location: 'Second-hand books',
    amount: '-11.00',
    reason: 'A book because of its first sentence',
  },
  { location_emoji: '🌷', location: 'Flower market', amount: '-8.50', reason: 'Tulips, no occasion' },
  {
    location_emoji: '☕',
    location: 'Corner café',
    amount: '-4.20',
    reason: 'Coffee, the table by the window',
  },
  {
    location_emoji: '🎟️',
    location: 'Little cinema',
    amount: '-18.00',
    reason: 'Two tickets, to be on the safe side',
  },
  { location_emoji: '🧦', location: 'Wool and Sons', amount: '-9.90', reason: 'Socks with foxes' },
  { location_emoji: '🎁', location: 'Paper shop', amount: '-14.75', reason: 'Wrapping paper for a secret' },
  {
    location_emoji: '💌',
    location: 'Anonymous',
    amount: '+20.00',
    reason: 'For the ice cream, you know why',
  },
];

const SEARCHES = [
  'how long is it polite to wait before answering a message',
  'what does it mean when somebody remembers my favourite tea',
  'can you be early to a place by accident every day',
  'presents for somebody who says they need nothing',
  'how to keep a plant alive, urgent',
  'constellation that looks like a spoon',
  'is it normal to smile at a phone',
  'soup recipe for two that looks like no effort',
  'how to spell nonchalant',
];

const NOTES = [
  'Ask {user} about that story again. I like how it is told.',
  'Buy milk. Buy candles. Do not buy another cactus.',
  'Things that made me laugh this week: three. Two of them were {user}.',
  'Idea: say it simply. Do not rehearse it in the lift.',
  'If it rains on Sunday: blankets, the old film, the good cups.',
  'Learn one card trick. Only one. It has to look casual.',
];

/** Talks with people from the character's life: their line, then the owner's, in turns. */
const TALKS = [
  {
    contact: 'Grandma Ilse',
    lines: [
      'Did you wear the scarf?',
      'Yes.',
      'Your face says no.',
      'You cannot see my face, Grandma.',
      'I do not have to.',
    ],
  },
  {
    contact: 'Theo (downstairs)',
    lines: [
      'Was that you singing at midnight?',
      'Depends. Was it good?',
      'The dog howled along.',
      'Then it was a duet.',
    ],
  },
  {
    contact: 'Best Friend Forever',
    lines: [
      'You have talked about {user} for nine minutes.',
      'I have not.',
      'I set a timer.',
      'It is called being friendly.',
      'It is called blushing.',
    ],
  },
  {
    contact: 'Library',
    lines: [
      'Your book is eleven years overdue.',
      'I am a slow reader.',
      'We made a small shrine where it used to stand.',
      'I will bring it on Monday.',
    ],
  },
  {
    contact: 'Unknown number',
    lines: [
      'The package has arrived.',
      'Who is this?',
      'Sorry! Wrong person. It is cheese.',
      'Now I am a little sad that it is not for me.',
    ],
  },
];

/** A few neighbours out of a list, so that nothing stands twice. */
const some = <Item>(from: readonly Item[], count: number, start: number) =>
  Array.from({ length: count }, (_, index) => from[(start + index) % from.length]!);

const clock = (minutes: number) =>
  `${String(Math.floor(minutes / 60) % 24).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;

/** What the character's own phone holds; the caller adds date and time. */
export function writePhone(speaker: Speaker, heard: Heard, seed: number) {
  const pick = picker(`${speaker.name} phone`, seed);
  const start = numberOf(speaker.name) + seed * 3;
  const user = heard.from?.trim() || 'somebody';
  const named = (text: string) => text.replace(/\{user\}/g, () => user);
  const trips = some(PLACES, 4, start);
  const purchases = some(PURCHASES, 4, start);
  const tale = pick('tale', mannerOf(speaker).tales);
  return {
    maps: {
      record: trips.slice(1).map((destination, index) => ({
        time: clock(8 * 60 + 25 + index * 205 + (start % 30)),
        duration: `${9 + ((start + index * 7) % 28)} min`,
        source: trips[index]!,
        destination,
      })),
    },
    notes: {
      record: [tale, ...some(NOTES, 3, start)].map((content, index) => ({
        content: named(content),
        time: clock(23 * 60 + 40 - index * 190),
      })),
    },
    wallet: {
      balance: (120 + (start % 700) + 0.35).toFixed(2),
      record: purchases.map((purchase, index) => ({
        ...purchase,
        reason: named(purchase.reason),
        time: clock(20 * 60 + 12 - index * 145),
      })),
    },
    message: {
      record: [
        ...some(TALKS, 2, start).map(({ contact, lines }, index) => ({
          contact,
          time: clock(21 * 60 + 5 - index * 130),
          conversations: lines.map((content, line) => ({
            role: line % 2 ? 'char' : 'contact',
            content: named(content),
          })),
        })),
        {
          contact: 'Notes to self',
          time: clock(7 * 60 + 30),
          conversations: [
            { role: 'char', content: write(speaker, 'thought', heard, seed) },
            { role: 'char', content: `Be normal today, ${callName(speaker.name)}.` },
          ],
        },
      ],
    },
    browser: { record: some(SEARCHES, 5, start).map((content) => ({ content })) },
  };
}
