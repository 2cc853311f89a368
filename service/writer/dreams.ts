/*
 * Builds a dream from stock sentences: a place, a middle and an end from one story, then a line
 * about waking up, with the listener's own words in front if there are any to quote. Kind chooses
 * the story and temper the waking lines, but after distress a calm set takes the place of both.
 * The choice within each list is left to the scene's `pick`, which `write` in writer.ts sets up
 * from the speaker, the occasion, the seed and what was read before. The placeholders stay in the
 * result, and `write` fills them in afterwards.
 */
import { needsComfort } from './hearing';
import type { Scene } from './scene';
import type { Temper } from './temper';

/**
 * Where it is, what the listener does there, and how it ends. Within a kind all parts fit together: none names a thing
 * that only one of the others has.
 */
type Story = [places: string[], middles: string[], ends: string[]];

/**
 * Each kind has seven places, five middles and four ends, which makes 140 stories, and any of them
 * may be put together. A new sentence therefore has to fit every sentence of the other two lists.
 * In `memory` the middles speak of "one of them", so each place must bring in a number of things,
 * such as talks, jars or afternoons. In `otherworld` the middles are meetings on a journey, so
 * each place sets the two on their way. Every middle names `{user}`, and no place or end does, so
 * a dream addresses the listener exactly once.
 */
const STORIES: Record<string, Story> = {
  purelove: [
    [
      'We sat on a swing that hung from the moon. It was not high up at all, and below us the whole town was asleep.',
      'There was a train with only one seat, so we shared it. Outside it was spring on the left and snow on the right.',
      'I had baked a cake in the shape of a house, and we sat on its doorstep. The sugar windows let out a soft, pink light.',
      'We were in a small boat on a lake without a wind. Nobody had thought of oars, and nobody missed them.',
      'It was raining, so we climbed into a teacup and pulled the saucer over our heads. It was roomier than it looked.',
      'There was a bench on a cloud, just wide enough for two, and the cloud was in no hurry.',
      'We kept a little shop for lost gloves. It was a slow afternoon, so we tried on all the left ones.',
    ],
    [
      '**You had my scarf on, {user}, and said that it had always been yours.** I did not object. In the dream it was simply true.',
      '**You fell asleep on my shoulder, {user}**, and I held my breath so as not to wake you.',
      '**You drew a heart in the air with one finger, {user}, and it stayed there**, glowing like a lamp that somebody has left on.',
      '**You hummed a tune, {user}, and I knew every note before it came**, though nobody has written it yet.',
      '**You asked whether I was cold, {user}**, and before I could answer, the weather said that it was sorry.',
    ],
    [
      'Somewhere a clock struck, thought better of it and took the hour back.',
      'Then it snowed a little, but only petals.',
      'We said nothing for a long time. It was the best talk that we ever had.',
      'I wanted to say something clever, and all that came out was your name.',
    ],
  ],
  memory: [
    [
      'I was in a museum of everything that we have ever said to each other. Each talk stood behind glass, with a little lamp of its own.',
      'Somebody rang, and it was a parcel full of old afternoons. I took them out one by one and held them up to the light.',
      'I was turning the pages of an album, and the pictures in it had not stopped moving.',
      'There was a shop that sold nothing but yesterdays. I said that I was only looking.',
      'I found a drawer that I had never opened. All our evenings lay in it, neatly folded.',
      'In the attic stood long rows of jars, and in each of them was one of our days, like jam.',
      'I was sweeping the stairs, and on every step lay one of our afternoons.',
    ],
    [
      '**Last of all came the day on which we met, {user}**, still warm, as if somebody had only just put it down.',
      '**One of them was laughing, {user}, and it was your laugh.** I had forgotten how it starts, a little before the joke is over.',
      '**I looked for one without you, {user}, and found none.** I did not look very hard.',
      '**Suddenly you stood beside me, {user}, and reached for the very same one.** We agreed to share it.',
      '**One of them has not happened yet, {user}.** I closed my eyes quickly, so as not to spoil it.',
    ],
    [
      'I left a light on, in case one of us wants to go back.',
      'When I asked what it cost, I was told that we had paid long ago.',
      'Nobody hurried us. The past has all the time in the world.',
      'I wanted to put everything back in order, and then I saw that it was.',
    ],
  ],
  future: [
    [
      'I dreamed of a house that neither of us has seen yet. Two cups stood on the table, and both were still warm.',
      'We had a shop at the end of a pier. I do not know what we sold, but people left it smiling.',
      'It was many years from now, and the garden had turned out well after all.',
      'I walked down a street that has not been built yet, and everybody greeted me as if I had always lived there.',
      'It was a Sunday, forty years from now, and it smelled of toast.',
      'I opened the front door in the wrong century, and it was the right house.',
      'There was a party, and the cake had so many candles that nobody could say whose birthday it was.',
    ],
    [
      '**You came round the corner, {user}, with two umbrellas and no hurry at all.** There was not a cloud in the sky. You said that there would be.',
      '**You were telling somebody how we met, {user}, and you told it all wrong.** I would not have changed a word.',
      '**You had grown older, {user}, and your laugh had not.**',
      '**You were looking for your glasses, {user}, and I was wearing them.** It seemed to happen every day.',
      '**On the door hung a note in your writing, {user}: “Told you so.”** I knew at once what you meant.',
    ],
    [
      'I wanted to ask how we had got there. Then I thought: no, let it surprise me.',
      'There was a calendar too, and in every square of it stood the same word: today.',
      'If that is what is coming, I shall be on time.',
      'I looked for the catch, and all that I found was cake.',
    ],
  ],
  otherworld: [
    [
      'The stairs behind the bookshelf went down to a sea with the sky underneath. Our boat was a teacup, and we steered it with a spoon.',
      'We were the last two riders of the paper dragons. Mine was a folded map, yours an old love letter, which is why it flew so much faster.',
      'The king of a very small country had lost his shadow, and he had hired the two of us to find it.',
      'The moon had fallen into a hedge, and we were taking it home in a wheelbarrow.',
      'We had a letter to deliver in a forest where the trees walk about and only the paths stand still.',
      'Somebody had stolen Tuesday, and we followed the tracks through three kingdoms.',
      'We kept the lighthouse at the end of the world. One evening its light ran away, and we went after it.',
    ],
    [
      '**Then came a gate that wanted a password. You laughed, {user}, and it opened.**',
      '**A whale made of lanterns asked us the way, {user}, and you knew it.** You always know the way in dreams.',
      '**A giant stood in our way, and you asked him how his day had been, {user}.** Nobody ever had. He cried a little, and then he carried our bags.',
      '**We came to a bridge that holds only those who tell the truth. You went first, {user}, and said that you were afraid.** It did not even creak.',
      '**The wind wanted to be paid, {user}, so you gave it your hat.** It has blown more politely ever since.',
    ],
    [
      'In the end they offered us half a kingdom. We took two biscuits.',
      'There is a song about it now. It has forty verses, and you are in all of them.',
      'Behind us the whole country closed softly, like a book.',
      'I believe that we are expected back on Thursday.',
    ],
  ],
  passionate: [
    [
      'There was a hall full of candles, and an orchestra that played only when we moved.',
      'We stood on a stage, in a play that nobody had written, and every light was on us.',
      'A storm was shaking the whole town, and each flash of lightning showed me where you were.',
      'It was a masked ball. I knew you at once, by the way you did not look at me.',
      'The last train had left without us, and neither of us had run very fast.',
      'We met on a roof at midnight, and the air was as warm as breath.',
      'It was the last night of the carnival. The crowd carried you off three times and brought you back four.',
    ],
    [
      '**You held out your hand, {user}, and did not ask.** We danced until the floor forgot where it ended.',
      '**You looked at me, {user}, and I forgot every word that I had ever learned**, except for one.',
      '**You came so close, {user}, that I could hear you smile.**',
      '**I said the one line that I never dare to say, {user}.** It was quiet, as before the first snow, and then you said it too.',
      '**Your forehead touched mine, {user}**, and all the clocks in town lost count.',
    ],
    [
      'Then came the thunder, and neither of us heard it.',
      'My heart rang like a bell, and somewhere a dog answered.',
      'What happened next is between the two of us and the moon.',
      'If that was a fire, I did not look for the door.',
    ],
  ],
};

/** Of whatever kind, after a cry for help or bad news. */
const CALM: Story = [
  [
    'We sat by a lake, and it was so quiet that we could hear it snow on the other side.',
    'There was a long road home, and I walked it beside you.',
    'It was night, and we sat in a kitchen with one small lamp.',
    'We were waiting for a train, and nobody asked us where we were going.',
    'It rained, and we stood under one coat until it was over.',
  ],
  [
    '**You said nothing for a long time, {user}, and you did not have to.**',
    '**You leaned your head on my shoulder, {user}, and I did not move.**',
    '**You told me all of it, {user}, and I only listened.**',
    '**Your hands were cold, {user}, so I held them.**',
  ],
  [
    'Nothing was mended, but you were not alone with it.',
    'I stayed until it was light.',
    'I did not want to wake up before I knew that you were warm.',
  ],
];

/**
 * Used in place of the temper's own lines, so that a joke about cheese never follows news of a
 * death. With five places, four middles, three ends and these three lines, there are 180 calm
 * dreams. They take no account of temper or kind, and distress.test.ts holds them to that: the
 * same seed must give the same text for all of them.
 */
const CALM_WAKING = [
  'I woke up and thought of you at once. Come by whenever you like.',
  'If it gets too heavy, please tell somebody who is near you. And then tell me.',
  'How are you today? You need not say “fine”.',
];

/**
 * Keyed by `Temper`, so a new temper does not compile until it has its lines here, whereas the
 * kinds above are plain strings and are not checked. These lines can follow a story of any kind,
 * so they speak of sleeping, waking or the dream as a whole and must not lean on a thing that one
 * kind alone brings in. With three for each temper, the 140 stories of a kind make 420 dreams.
 */
const WAKING: Record<Temper, string[]> = {
  gentle: [
    'I woke up slowly and lay still for a while, so as not to spill any of it.',
    'I hope that you slept well, wherever you really were.',
    'It was still there at breakfast, like a warm stone in a pocket.',
  ],
  playful: [
    'Then I woke up, which I thought was very rude.',
    'I have asked for a second part.',
    'Ten out of ten, would sleep again.',
  ],
  proud: [
    'If anybody asks, I dreamed of victory.',
    'I never oversleep. This morning I tried to.',
    'I do not share my dreams with everybody. Kindly look honoured.',
  ],
  dreamy: [
    'A part of me has not come back yet.',
    'I woke up from the edges inwards, and the middle is still asleep.',
    'Perhaps you were really there. Were you?',
  ],
  gruff: [
    'That was it. I blame the cheese.',
    'Not that I dream, as a rule.',
    'Woke up. Turned over to see the rest. Nothing.',
  ],
  curious: [
    'I woke up with eleven questions and no wish to have them answered.',
    'I have written down the hour and what I had for supper, in case it can be repeated.',
    'More research is needed. I am going to bed early.',
  ],
};

/**
 * Each line carries its own curly quotation marks around the placeholder, so the quote goes in
 * bare: It began with something that you had said: “My phone died on the way home.” They make
 * sense only with a quote, which is why `dream` leaves them out when there is none.
 */
const BEFORE_SLEEP = [
  'Before I fell asleep I still had your words in my ear: “{quote}”',
  'It began with something that you had said: “{quote}”',
  'I lay awake for a while and thought of what you had told me: “{quote}”',
];

/**
 * Gives three paragraphs parted by blank lines: the place, the middle together with the end, and
 * the waking. A quote adds a fourth in front. The scene's ready-made phrases and its `own` answer
 * are not used here; of the manner just the temper counts.
 */
export function dream({ call, kind, manner, pick, quote }: Scene): string {
  // Goes by the call and not by the text. `write` leaves a call of distress in place even when a
  // picture came with it, so a picture does not bring the usual dreams back.
  const isCalm = needsComfort(call);
  // Calm is decided before the kind is looked at, so even a `passionate` dream gives way to it. A
  // kind without an entry, such as `crush`, falls back to `purelove` instead of failing, so a
  // misspelt kind shows up as the wrong sort of dream and not as an error.
  const story = isCalm ? CALM : (STORIES[kind] ?? STORIES['purelove']!);
  // `map` keeps the order of the tuple, so the three names fit only while `Story` runs places,
  // middles, ends. Each part is picked from its own list without regard to the other two, and this
  // is what the rule about matching parts rests on.
  const [place, middle, end] = story.map((parts) => pick('dream', parts));
  // The middle and the end share a paragraph because the end follows straight on from what the
  // listener did, while place and waking stand apart. The asterisks in the middles are passed on
  // as they are.
  const told = `${place}\n\n${middle} ${end}\n\n${pick('waking', isCalm ? CALM_WAKING : WAKING[manner.temper])}`;
  // The quote serves here only to tell whether there is one; its words come in through the
  // placeholder. After distress the tests expect an empty quote, so a calm dream opens with its
  // place and does not hold the bad news up to the listener again.
  return quote ? `${pick('before', BEFORE_SLEEP)}\n\n${told}` : told;
}
