import { needsComfort } from './hearing';
import type { Scene } from './scene';
import { thought } from './speech';

const OPENINGS = [
  'The light was good this morning, so I forgave the day in advance.',
  'Rain until noon, then something that tried to be sun.',
  'I meant to go to bed early. Then I found this page.',
  'A day like a drawer: open it, and there is more inside than one remembers.',
  'Nothing much happened today, I wanted to write. Then I thought about it.',
  'Late again, and the candle is short, so I shall be quick.',
];

/** Before the words that somebody said, which stand as a whole. */
const LEADS = [
  '{user} said something that I have been carrying about ever since:',
  'One sentence stayed with me. It was {user} who said it:',
  'I want to keep this one in {user}’s own words:',
  'And then, out of nowhere, {user}:',
];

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

const CLOSINGS = [
  'Enough for today. The page is full, and so am I.',
  'I will leave the rest for tomorrow. It is good to have something left.',
  'If somebody reads this: put the book back, please.',
  'Good night, book. Good night, {user}, wherever you are reading, or sleeping, or humming.',
  'Now I am going to look out of the window for a while and call it thinking.',
];

export function diary(scene: Scene): string {
  const { call, kind, manner, pick, quote } = scene;
  const heart = quote ? `${pick('lead', LEADS)} **“{quote}”**` : pick('quiet', WITHOUT_WORDS);
  const step = needsComfort(call) ? undefined : STEPS[kind];
  return [
    `${pick('opening', OPENINGS)} ${pick('tale', manner.tales)}`,
    step ? `${heart}\n\n${pick('step', step)}` : `${heart} ${thought(scene)}`,
    pick('closing', CLOSINGS),
  ].join('\n\n');
}

const DREAMS: Record<string, string[]> = {
  purelove: [
    'We sat on a swing that hung from the moon. It was not high up at all. Each time it swung forward I could see the whole town asleep, and each time it swung back there you were, {user}.\n\n**You had my scarf on and said that it had always been yours.** I did not object. In the dream it was simply true.',
    'There was a train with only one seat, so we shared it. Outside it was spring on the left and snow on the right.\n\n**You fell asleep on my shoulder, {user}, and I held my breath for three stations**, so as not to wake you.',
    'I baked a cake in the shape of a house, and we moved in. The windows were sugar and let in a soft, pink light.\n\n**You put your hand on the wall and I felt it on my cheek.** Then it rained, but only tea.',
  ],
  memory: [
    'I dreamed of the first time we spoke. Only this time I could walk around inside it, as in a museum. Every word stood there behind glass.\n\n**In the last room was a chair with your coat on it, {user}, still warm.** The guard said we could stay as long as we liked.',
    'Somebody rang, and it was a box of old afternoons. I took them out one after the other and held them up to the lamp.\n\n**You were in more of them than I remembered**, {user}. In one you were only a laugh from the next room. I kept that one out.',
    'We were children, though we never were at the same time. You had a kite, I had the string.\n\n**“Do not let go,” you said, and I did not, not even when I woke up.** My hand was still closed.',
  ],
  future: [
    'A letter came, dated many years from now. The handwriting was mine, a little shakier. It said that the garden had turned out well after all.\n\n**Under it, in your hand, {user}, stood: “Told you so.”**',
    'We had a shop at the end of a pier. I do not know what we sold, but people left it smiling.\n\n**Over the door hung a sign with both our names**, and yours, {user}, had been painted by somebody who took much more care with it.',
    'I met myself on a bridge, older, in better shoes. I wanted to ask a hundred things. The other me only winked and pointed behind me.\n\n**There you came, {user}, with two umbrellas and no hurry at all.**',
  ],
  otherworld: [
    'The stairs behind the bookshelf went down to a sea with the sky underneath. Our boat was a teacup. You steered, {user}, with a spoon and great confidence.\n\n**A whale made of lanterns asked us the way**, and you knew it. You always know the way in dreams.',
    'We were the last two riders of the paper dragons. Mine was a folded map, yours an old love letter, which is why it flew so much faster.\n\n**At the gate of the clouds they asked for a password. You laughed, {user}, and the gate opened.**',
    'The king of a very small country had lost his shadow and hired us to find it. We found eleven. None would go back.\n\n**So you gave him half of yours, {user}**, and ever since then you are a little lighter, and he waves in the sun.',
  ],
  passionate: [
    'A hall full of candles, and an orchestra that played only when we moved. You held out your hand, {user}, and did not ask.\n\n**We danced until the floor forgot where it ended.** When I woke, my heart was still counting to three.',
    'I ran through a storm with a letter that I had to bring you before the ink ran. Doors, bridges, rooftops.\n\n**You stood there, {user}, soaked and laughing, and said that you knew every word already.** Then came the thunder, and neither of us heard it.',
    'We were on stage in a play that nobody had written. You looked at me, {user}, and I forgot that there was an audience.\n\n**I said the one line I never dare to say, and it was quiet as before the first snow.** Then I woke up, of course. Right then.',
  ],
};

const BEFORE_SLEEP = [
  'Before I fell asleep I still had your words in my ear: “{quote}”',
  'It began with something you had said, {user}: “{quote}”',
  'Somebody had written it on the wall, in chalk: “{quote}”',
];

export function dream({ kind, pick, quote }: Scene): string {
  const told = pick('dream', DREAMS[kind] ?? DREAMS['purelove']!);
  return quote ? `${pick('before', BEFORE_SLEEP)}\n\n${told}` : told;
}

const TITLES = [
  'An evening with {name}',
  'Once more with {name}',
  '{name} and the open door',
  'Tea with {name}',
];

export const title = ({ pick, quote }: Scene) =>
  quote && quote.length < 50 ? '{quote}' : pick('title', TITLES);
