/*
 * Writes a page of the character's diary and a title. Both work from a Scene, whose call, kind and
 * quote decide which lists pick draws from. The slots {user}, {name} and {quote} stay in the
 * returned text. A hard day is dealt with first and leaves out everything light.
 */
import { needsComfort } from './hearing';
import type { Scene } from './scene';
import { thought } from './speech';
import { tale } from './tales';

/**
 * The tale follows in the same paragraph, so each of these has to end as a full sentence.
 */
const OPENINGS = [
  'The light was good this morning, so I forgave the day in advance.',
  'Rain until noon, then something that tried to be sun.',
  'I meant to go to bed early. Then I found this page.',
  'A day like a drawer: open it, and there is more inside than one remembers.',
  'Nothing much happened today, I wanted to write. Then I thought about it.',
  'Late again, and the candle is short, so I shall be quick.',
  'I sharpened the pencil three times before I knew how to begin.',
  'It was a short day, but it had a good middle.',
  'Somebody had left the window open, and the whole evening came in.',
];

/** Before the words that somebody said, which stand as a whole. */
const LEADS = [
  '{user} said something that I have been carrying about ever since:',
  'One sentence stayed with me. It was {user} who said it:',
  'I want to keep this one in {user}’s own words:',
  'And then, out of nowhere, {user}:',
  'If I may keep only one thing of this day, then what {user} said:',
];

/**
 * Used when there is no quote. Each has its own bold passage, just as the quote would be bold, so
 * the middle of the page keeps its emphasis.
 */
const WITHOUT_WORDS = [
  '**I looked up at every sound today**, and hoped each time that it was {user}.',
  'I caught myself looking at the door. **{user} has that effect on doors.**',
  '**I thought of {user} at odd moments**: on the stairs, over the tea, between two lines of a book.',
];

/** Entries that mark a step in how the character feels. */
const STEPS: Record<string, string[]> = {
  crush: [
    '**I laughed too loudly at something {user} said, and I knew.** I have been tidying the same shelf for an hour.',
    'My heart does a small, silly jump when {user} arrives. **It did it again today.** I shall have to speak to it.',
    '**I wrote {user}’s name in the margin** and then drew a tree over it. It is a very suspicious tree.',
  ],
  lover: [
    '**I told {user} the truth today**, and the sky stayed where it was. It even looked pleased.',
    'We sat there and said nothing, and **I have never been so well understood.**',
    '**{user} reached for my hand as if it had always been there.** I will remember the hour, the weather and the cold tea.',
  ],
  partner: [
    'There are two cups on the shelf now, and **nobody asks which one is {user}’s.**',
    '**Home is a person. I always thought that was a thing people say.** Then {user} fell asleep in the middle of a sentence.',
    'We argued about the window, open or shut. **I want to argue about that window with {user} for the next fifty years.**',
  ],
};

/**
 * Stands as a paragraph of its own, whatever the page was about, so it should refer to nothing
 * particular above.
 */
const CLOSINGS = [
  'Enough for today. The page is full, and so am I.',
  'I will leave the rest for tomorrow. It is good to have something left.',
  'If somebody reads this: put the book back, please.',
  'Good night, book. Good night, {user}, wherever you are reading, or sleeping, or humming.',
  'Now I am going to look out of the window for a while and call it thinking.',
  'That is all. It is rather a lot, now that I look at it.',
  'I shall put a ribbon in at this page.',
];

/** The page of a day on which {user} was in distress: nothing else is told there. */
const HARD_DAYS = [
  'The pencil has been lying here for an hour.',
  'There is not much to write about me today.',
  'I sat by the window until it was dark.',
  'Today was a hard day, and it was not mine.',
];

/**
 * Picked under the same key as the usual closings, as HARD_DAYS is under that of the openings.
 */
const VIGILS = [
  'The lamp stays on tonight.',
  'No more for today. I want to listen, in case {user} comes by.',
  'I will be here tomorrow, and the day after.',
];

export function diary(scene: Scene): string {
  const { call, kind, phrases, pick, quote } = scene;
  // Returns before the quote, the tale and the steps are touched, so none of them can slip into
  // such a page. The two calls of thought make two separate picks, the first of them in bold.
  if (needsComfort(call))
    return `${pick('opening', HARD_DAYS)}\n\n**${thought(scene)}** ${thought(scene)}\n\n${pick('closing', VIGILS)}`;
  const heart = quote ? `${pick('lead', LEADS)} **“{quote}”**` : pick('quiet', WITHOUT_WORDS);
  // Undefined for any kind other than the three above, although the type does not say so; the
  // check below relies on it. A step gets its own paragraph and makes four in all; without one, a
  // thought joins the middle paragraph and there are three.
  const step = STEPS[kind];
  return [
    `${pick('opening', OPENINGS)} ${tale(scene)}`,
    step ? `${heart}\n\n${pick('step', step)}` : `${heart} ${pick('thought', phrases.thoughts)}`,
    pick('closing', CLOSINGS),
  ].join('\n\n');
}

const TITLES = [
  'An evening with {name}',
  'Once more with {name}',
  '{name} and the open door',
  'Tea with {name}',
];

/**
 * A quote of up to 49 characters becomes the title itself, as a slot. A longer or empty one gives
 * way to the list.
 */
export const title = ({ pick, quote }: Scene) =>
  quote && quote.length < 50 ? '{quote}' : pick('title', TITLES);
